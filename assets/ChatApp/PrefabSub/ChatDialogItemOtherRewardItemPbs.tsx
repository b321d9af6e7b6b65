/*
 * A parcel from the friend, to be collected. No frame is given for `sprIcon`, since the item
 * varies.
 */
import { ChatDialogItemOtherRewardItemPbs } from '#phone/dialog/items/transfers.ts';
import { cardHeight, Gift, Holder } from '../parts/lines.tsx';

export default (
  <Holder name="ChatDialogItemOtherRewardItemPbs" height={cardHeight}>
    <ChatDialogItemOtherRewardItemPbs />
    <Gift frame="theirParcel" title="跑腿" icon={['sprIcon']} label="labDesc" />
  </Holder>
);
