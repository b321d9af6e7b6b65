/*
 * A text bubble on the player's side, with its tail to the right.
 */
import { ChatDialogItemMeWordPbs } from '#phone/dialog/items/words.ts';
import { Holder, me, Words } from '../parts/lines.tsx';

export default (
  <Holder name="ChatDialogItemMeWordPbs">
    <ChatDialogItemMeWordPbs />
    <Words side={me} />
  </Holder>
);
