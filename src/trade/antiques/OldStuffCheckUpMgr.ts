/*
 * Draws a whole appraisal in advance and keeps it for the panels to play back. One draw settles
 * real or fake; then each row of the step table yields a verdict, two bids and two phrases, one
 * for each appraiser. The result is stored and sent as an event, and the later questions about
 * name and price read the stored one, so it must be drawn before a price is asked for. At the end
 * the antique is either sold for Gold or exchanged for its reward item.
 */
import type { OldStuffRow, OldStuffStepRow } from '#data';
import {
  DataLemb,
  GBigNum,
  GMConstKeyConfig,
  GMOldStuffChanceType,
  ItemConst,
  Log,
  qel,
  Random2DUtils,
  RandomUtils,
  tbl,
  Utils,
  WEvent,
} from '#framework';

/**
 * Taken from the event's own argument, so the stored appraisal and what listeners get share one
 * type.
 */
export type Appraisal = GameEvents['OldStuffCheckUpInfo'][0];

/** Each takes off a layer of dirt and brings a bid. */
export const steps = 4;

/**
 * A null id is looked up as 0; a miss is logged with the id as given and returns undefined.
 */
const rowOf = (id: number | null, complaint = 'config == null,id = '): OldStuffRow | undefined => {
  const row = tbl.OldStuffTable.findById(id ?? 0);
  if (!row) Log.error(`OldStuffCheckUpMgr ${complaint}`, id);
  return row;
};

const drawIsReal = (row: OldStuffRow): boolean => {
  // A GM setting overrides the chance; without one, the row's realRate decides.
  const wish = qel.GMCtrl.getVal(GMConstKeyConfig.OldStuffChance);
  if (!wish) return Utils.isHitRate(row.realRate);
  const isReal = wish === GMOldStuffChanceType.Real;
  Log.warn(`OldStuffCheckUpMgr GM 设定 古董 ${isReal ? '真' : '假'}`);
  return isReal;
};

/** A fake is found out only at the step that has a price for fakes. */
const drawVerdict = (row: OldStuffRow, step: OldStuffStepRow, isReal: boolean) => {
  // This goes before the roll, so an exposed fake is defective for certain. At steps without a
  // fakeRange a fake is rolled with the same chances as a real one.
  if (!isReal && step.fakeRange) return { isDefective: true, range: step.fakeRange, words: row.fakeWordIdList };
  return Utils.isHitRate(step.defectiveRate)
    ? { isDefective: true, range: step.defectiveRange, words: row.defectWordIdList }
    : { isDefective: false, range: step.perfactRange, words: row.perfactWordIdList };
};

/** Decides what the bought antique is and what both appraisers say and bid, and pays for it. */
export class OldStuffCheckUpMgr extends DataLemb {
  checkUpStuffInfo: Appraisal | null = null;

  onMade(): void {
    this.init('OldStuffCheckUpMgr');
  }

  requireCheckUpInfo(): void {
    const row = rowOf(qel.OldStuffMgr.getSelectOldStuffId(), 'oldStuffVO == null,checkUpId = ');
    if (!row) return;
    // Drawn once and used for every step, so the verdicts, the name and the final price agree.
    const isReal = drawIsReal(row);
    const priceBase = this.getPriceBase(row.id)!;
    const verdicts = tbl.OldStuffStepTable.VOList.map(step => drawVerdict(row, step, isReal));
    // Each call draws its own factor, so both bids of a step share the verdict but not the price:
    // with a base of 1000 and a range of 0.8 to 1.2 they may be 900 and 1150.
    const bid = ({ isDefective, range }: (typeof verdicts)[number]) => ({
      isDefective,
      price: priceBase.mul(RandomUtils.randFloat(...range)).getMathPowNumber(),
    });
    // Both lists are read as [step][side], with side 0 for the left appraiser. The two phrases of
    // a step are different picks from one list, so the appraisers don't repeat each other.
    this.checkUpStuffInfo = {
      id: row.id,
      isReal,
      priceBase,
      goodInfoList: verdicts.map(verdict => [bid(verdict), bid(verdict)]),
      wordIdList: verdicts.map(({ words }) =>
        Random2DUtils.randTwoDifferentInt(0, words.length - 1).map(i => words[i]),
      ),
    };
    Log.log('OldStuffCheckUpMgr isReal = ', isReal);
    // Sent after storing, so a listener that asks this manager finds the new appraisal.
    qel.EventLemb.emit(WEvent.OldStuffCheckUpInfo, this.checkUpStuffInfo);
  }
  getCheckUpStuffInfo(): Appraisal | null {
    return this.checkUpStuffInfo;
  }
  isCheckUpStuffReal(): boolean {
    return !!this.checkUpStuffInfo?.isReal;
  }
  getCheckUpStuffName(): string {
    // Without an appraisal the miss is logged and the name for an unknown antique is returned.
    const row = rowOf(this.checkUpStuffInfo?.id ?? null);
    return row?.[this.isCheckUpStuffReal() ? 'name' : 'fakeName'] ?? '未知古董';
  }
  getPriceBase(id: number): GBigNum | undefined {
    const row = rowOf(id);
    return row && GBigNum.initWithExcelStr(row.priceBase);
  }

  /** The last bid of whoever spoke before this turn. */
  getCheckUpStuffUpPriceByRandomPeopleTalk(turn: number): GBigNum {
    // The turn counts finished steps. After 4 the index is 1, the right appraiser, who spoke at
    // turn 3; after 3 it is 0, the left one. The price is that of the last step in either case.
    return this.#lastBids()[1 - (turn % 2)];
  }
  /** The better last bid for a real one, the worse for a fake. */
  getCheckUpStuffUpPrice(): GBigNum {
    // The map in #lastBids makes a new array, so sorting it leaves the stored order of the sides
    // alone.
    const [low, high] = this.#lastBids().sort((a, b) => a.warNum(b));
    return this.isCheckUpStuffReal() ? high : low;
  }
  #lastBids(): GBigNum[] {
    // Needs a drawn appraisal; the last step is at index 3.
    return this.checkUpStuffInfo!.goodInfoList[steps - 1].map(({ price }) => GBigNum.initWithMathPowNumber(price));
  }

  requireCheckUpStep(step: number): void {
    this.getValue('OldStuffCheckUpMgr_info', { step: 0 }).step = step;
  }
  requirePreResult(price: GBigNum, turn: number): void {
    // Nothing is paid here; the view listens and opens the result.
    qel.EventLemb.emit(WEvent.OldStuffPreResult, price, turn);
  }
  /** Sells it. */
  requireUpTheCheckUpOldStuff(amount: GBigNum): void {
    const { Gold } = ItemConst.ItemId;
    // The add gets a copy, so the amount announced below can't be altered by it. If the add is
    // refused, no event follows and the result stays open.
    if (!qel.ItemGameMgr.requireAddItem(Gold, amount.clone())) return;
    // The first event takes the view back to the shop, the second makes GameTipsMgr show the gain.
    qel.EventLemb.emit(WEvent.OldStuffUpOldStuffSuccess);
    qel.EventLemb.emit(WEvent.ChatRewardItem, Gold, amount);
  }
  /** Keeps it. */
  requireGetRealOldStuffRewardItem(id: number): void {
    const row = rowOf(id);
    if (row) qel.ItemGameMgr.requireAddItemByExcelAndNotify(row.realRewardItem);
  }
}
