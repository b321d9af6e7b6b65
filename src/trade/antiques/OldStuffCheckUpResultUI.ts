/*
 * Shows whether the antique was real, the price it fetches and an estimate to compare with, and
 * offers the ways to settle. A plain sale and a sale multiplied by a video both go through the
 * manager, whose success event leads back to the shop. A real one can be kept instead, which leads
 * back directly. The view's phase lets only one of these settle it.
 */
import { type GBigNum, LabelUtils, Log, qel, WEvent } from '#framework';
import { AdConst, watchVideo } from '#host';
import { type Appraisal, steps } from './OldStuffCheckUpMgr.ts';
import { OldStuffCheckUpUIBase } from './OldStuffCheckUpUIBase.ts';
import type { OldStuffCheckUpView } from './OldStuffCheckUpView.ts';

/** What a video makes of the bid. Damages are only for a fake that the appraisers found out. */
const videoOffer = (isExposed: boolean) => {
  // With a bid of 500 the damages come to 50000.
  if (isExposed) return { times: 100, text: '百倍赔偿', video: AdConst.Type.OldStuffFakeSell };
  const times = qel.PublicMgr.getConfigParam1WithIndex('OldStuffResultNMultiple', 0, 2);
  // The label is worded from the same factor that is paid, so the two can't differ.
  return { times, text: `${times}倍收益`, video: AdConst.Type.OldStuffRealSell };
};

/** What the antique turned out to be, and what can be had for it. */
export class OldStuffCheckUpResultUI extends OldStuffCheckUpUIBase {
  declare dd: Nodes<'OldStuffCheckUpResultUI'>;

  initialize(view: OldStuffCheckUpView, earlyPrice: GBigNum | null, turn: number, { id, isReal }: Appraisal): void {
    super.initialize(view);
    const { dd } = this;
    const { OldStuffMgr: shop, OldStuffCheckUpMgr: appraisal } = qel;
    if (earlyPrice) Log.log('OldStuffCheckUpResultUI 提前结算');
    // An early price is the bid the player saw; otherwise the last speaker's final bid counts.
    const price = earlyPrice ?? appraisal.getCheckUpStuffUpPriceByRandomPeopleTalk(turn);
    const estimate = shop.getOldStuffPriceByStepAndReal(shop.getSelectOldStuffIndex()!, turn, isReal);
    // A fake settled early, say at turn 2, isn't exposed yet and gets the ordinary offer.
    const offer = videoOffer(!isReal && turn === steps);

    // Keeping is offered for a real one alone.
    dd.sprReal.active = dd.btnInBag.active = isReal;
    dd.sprFake.active = !isReal;
    LabelUtils.setString(dd.labName, appraisal.getCheckUpStuffName());
    LabelUtils.setString(dd.labUpPrice, price.formatString());
    LabelUtils.setString(dd.labMarketPrice, estimate.formatString());
    LabelUtils.setString(dd.labMultipleIncome, offer.text);
    this.showCurrency(dd.sprOutput1, dd.sprOutput2);

    // while a video is awaited, another button may have settled it
    const sell = (times: number) => view.phase === 'result' && appraisal.requireUpTheCheckUpOldStuff(price.mul(times));
    this.onClick(dd.btnGetIt, () => sell(1));
    // The factor was fixed when the panel opened, so the payment matches the label.
    this.onClick(dd.btnDouble, () => watchVideo(offer.video, () => sell(offer.times)));
    this.onClick(dd.btnInBag, () => {
      appraisal.requireGetRealOldStuffRewardItem(id);
      // This changes the phase, so a video that ends afterwards can't sell what was kept.
      view.backToShop();
    });
    // Serves both sale buttons; a refused payment sends no event, so the player can try again.
    this.eventOn(WEvent.OldStuffUpOldStuffSuccess, () => view.backToShop());
  }
}
