/*
 * The player's transfer, of money or of a parcel. Both cards take the same spot, and the receipt
 * hangs from the tail's tip rather than from either card, so it fits both.
 */
import { ChatDialogItemMeUploadRewardPbs } from '#phone/dialog/items/transfers.ts';
import { money } from '#skin';
import { Card, cardHeight, Holder, me, Received, Said } from '../parts/lines.tsx';

export default (
  <Holder name="ChatDialogItemMeUploadRewardPbs" height={cardHeight}>
    <ChatDialogItemMeUploadRewardPbs />
    <Said side={me}>
      <Card name="sprUploadBgY" side={me} frame="myMoney" title="转账" icon={['sprMoney', money]} label="labYAmount" />
      <Card name="sprUploadBgG" side={me} frame="myParcel" title="跑腿" icon={['sprGIcon']} label="labGDesc" />
      <Received x={-90} />
    </Said>
  </Holder>
);
