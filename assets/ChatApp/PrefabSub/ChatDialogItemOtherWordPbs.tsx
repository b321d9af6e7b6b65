/*
 * A text bubble on the friend's side, with its tail to the left.
 */
import { ChatDialogItemOtherWordPbs } from '#phone/dialog/items/words.ts';
import { friend, Holder, Words } from '../parts/lines.tsx';

export default (
  <Holder name="ChatDialogItemOtherWordPbs">
    <ChatDialogItemOtherWordPbs />
    <Words side={friend} />
  </Holder>
);
