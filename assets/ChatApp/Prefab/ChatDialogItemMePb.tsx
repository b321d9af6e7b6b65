/*
 * Holder for the player's own item; it draws nothing itself.
 */
import { ChatDialogItemMePb } from '#phone/dialog/items/holders.ts';
import { Holder } from '../parts/lines.tsx';

export default (
  <Holder name="ChatDialogItemMePb">
    <ChatDialogItemMePb />
  </Holder>
);
