/*
 * Money from the friend, to be collected. Unlike the parcel's, its picture is fixed here; the
 * amount goes into `labAmount`.
 */
import { ChatDialogItemOtherRewardMoneyPbs } from '#phone/dialog/items/transfers.ts';
import { money } from '#skin';
import { cardHeight, Gift, Holder } from '../parts/lines.tsx';

export default (
  <Holder name="ChatDialogItemOtherRewardMoneyPbs" height={cardHeight}>
    <ChatDialogItemOtherRewardMoneyPbs />
    <Gift frame="theirMoney" title="转账" icon={['sprMoney', money]} label="labAmount" />
  </Holder>
);
