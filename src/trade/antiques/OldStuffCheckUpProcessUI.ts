/*
 * Plays the drawn appraisal back, one step for each accepted tap. A tap locks the panel and has
 * the view brush a layer; then the speaker talks, the price rolls to his bid, and the end of the
 * step unlocks the panel and raises the turn. After the last step the view shows the result. Once
 * two steps are over, a video lets the player settle early at the current price.
 */
import { clock } from '#engine';
import { Action2DUtils, GBigNum, LabelUtils, Log, qel, TipsUtils, tbl, WEvent } from '#framework';
import { AdConst, watchVideo } from '#host';
import { type Appraisal, steps } from './OldStuffCheckUpMgr.ts';
import { OldStuffCheckUpUIBase } from './OldStuffCheckUpUIBase.ts';
import { OldStuffRole } from './OldStuffRole.ts';

const [move, pop, hold] = [0.25, 0.25, 1.2];
const stepsBeforeSale = 2;
const tipGap = 2000;

/** Each tap brushes a layer off; then one of the two appraisers has his say and bids. */
export class OldStuffCheckUpProcessUI extends OldStuffCheckUpUIBase {
  declare dd: Nodes<'OldStuffCheckUpProcessUI'>;

  #info?: Appraisal;
  /** Steps that are over; the left appraiser has the even turns. */
  #turn = 0;
  /**
   * Held from the tap until the appraiser has finished, so two steps can't overlap.
   */
  #isBusy = false;
  #price = new GBigNum();
  /**
   * Lets the first tip through whatever the clock reads.
   */
  #tippedAt = -Infinity;

  onStart(): void {
    const { dd } = this;
    // Must be subscribed before the request below, which sends this event while it runs.
    this.eventOn(WEvent.OldStuffCheckUpInfo, info => {
      this.#info = info;
      LabelUtils.setString(dd.labBuyPrice, info.priceBase.formatString());
    });
    qel.OldStuffCheckUpMgr.requireCheckUpInfo();
    this.showCurrency(dd.buyPriceSprMoney, dd.sprOutputItem);
    this.onClick(dd.btnClickWash, this.#wash);
    this.onClick(dd.btnPreResult, () =>
      watchVideo(AdConst.Type.OldStuffPreSell, () => {
        // Price and turn are read when the video ends. If the result is already up or the view is
        // being left, the answer is dropped.
        if (this.view.phase === 'process') qel.OldStuffCheckUpMgr.requirePreResult(this.#price, this.#turn);
      }),
    );
  }

  #wash(): void {
    if (this.#isBusy) return this.#askToWait();
    if (!this.#info || this.#turn === steps) return Log.log('已经结束了');
    this.#isBusy = true;
    // Steps count from 1 for the manager and the view, while #turn counts from 0.
    qel.OldStuffCheckUpMgr.requireCheckUpStep(this.#turn + 1);
    this.view.brush(this.#turn + 1, () => this.#talk(this.#info!));
  }
  #askToWait(): void {
    // A dropped tip doesn't move the mark: tips asked for at 0, 1500 and 2100 are shown, dropped
    // and shown.
    if (clock.elapsed() - this.#tippedAt < tipGap) return;
    this.#tippedAt = clock.elapsed();
    TipsUtils.showTipsFromTipsConfig('OldStuffCheckUping');
  }

  #talk({ goodInfoList, wordIdList }: Appraisal): void {
    // Turns 0 and 2 go to the left appraiser, 1 and 3 to the right; the same index picks his bid
    // and his phrase.
    const side = this.#turn % 2;
    const speaker = [this.dd.People1, this.dd.People2][side].getComponent(OldStuffRole)!;
    const { isDefective, price } = goodInfoList[this.#turn][side];
    const word = tbl.OldStuffWordTable.findById(wordIdList[this.#turn][side])?.word ?? '';
    // A fake is mocked at the last step alone; earlier it gets doubt or praise like a real one.
    const isExposed = this.#turn === steps - 1 && !this.#info!.isReal;
    speaker.act(isExposed ? 'mock' : isDefective ? 'doubt' : 'praise');
    speaker.outTalk(move, word, pop, hold, () =>
      this.scheduleOnce(() => {
        // Goes first, because the spoken bid is read from #price, which #rollTo sets.
        this.#rollTo(GBigNum.initWithMathPowNumber(price));
        speaker.talkBack(`出价:${this.#price.formatString()}`, hold, pop, move, () => this.#endStep());
      }),
    );
  }
  #rollTo(bid: GBigNum): void {
    const { labPrice, sprUp, sprDown } = this.dd;
    // Compared with the old price, so #price may change only at the end; an equal bid shows as
    // down.
    sprUp.active = bid.warNum(this.#price) > 0;
    sprDown.active = !sprUp.active;
    qel.AudioCtrl.playSound(sprUp.active ? 'OldStuffUp' : 'OldStuffDown');
    Action2DUtils.runLabForGBNum(labPrice, this.#price, bid, 0.25, 1 / 30, () => {
      sprUp.active = sprDown.active = false;
    });
    // Set while the label is still rolling, so an early sale gets the full bid and not a number in
    // between.
    this.#price = bid;
  }
  #endStep(): void {
    this.#isBusy = false;
    this.#turn++;
    this.dd.btnPreResult.active = this.#turn >= stepsBeforeSale;
    // A null price marks the regular end, and the result panel works the price out itself.
    if (this.#turn === steps) this.view.showResult(null, this.#turn);
  }
}
