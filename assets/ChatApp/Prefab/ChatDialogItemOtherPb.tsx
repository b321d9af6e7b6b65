/*
 * Holder for the friend's item; it draws nothing itself.
 */
import { ChatDialogItemOtherPb } from '#phone/dialog/items/holders.ts';
import { Holder } from '../parts/lines.tsx';

export default (
  <Holder name="ChatDialogItemOtherPb">
    <ChatDialogItemOtherPb />
  </Holder>
);
