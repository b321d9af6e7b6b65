import type { ComposeNumberRow } from '#data';
import { clock } from '#engine';
import { GBigNum, ItemConst, qel, Random2DUtils, Singleton, tbl, WEvent } from '#framework';

export interface Weighted {
  value: number;
  weight: number;
}

/** What all numbers rise by from stage to stage. */
export const stride = 6;
const highestNumber = 999;

/** The numbers, targets, rewards and the deal's price of the current stage. */
export class ComposeNumberSingleton extends Singleton {
  getLevelNumberOffset(): number {
    return (qel.ComposeNumberMgr.getCurrSubLevel() - 1) * stride;
  }
  /** A number of the first stage, as it is in this one. */
  getCountLevelNum(n: number): number {
    return (n + this.getLevelNumberOffset()) % highestNumber || highestNumber;
  }
  getCurrLevelStartNum(): number {
    return this.getCountLevelNum(1);
  }

  getLevelNumInfo(): Weighted[] {
    return tbl.ComposeNumberNumTable.VOList.map(row => ({
      value: this.getCountLevelNum(row.weightNum),
      weight: row.weight,
    }));
  }
  getTotalWeightValue(list: readonly Weighted[]): number {
    return list.reduce((sum, { weight }) => sum + weight, 0);
  }
  getLevelNumberByWeight(list: readonly Weighted[]): number {
    let rest = this.getTotalWeightValue(list);
    const drawn = Random2DUtils.randInt(rest);
    return list.find(({ weight }) => drawn >= (rest -= weight))?.value ?? this.getCurrLevelStartNum();
  }
  /** The numbers of a deal: the stage's first three, later all below the highest card. */
  getLvAreaArr(curMaxLv: number, count: number): number[] {
    const all = this.getLevelNumInfo();
    const isEarly = curMaxLv - this.getCurrLevelStartNum() <= 3;
    const list = isEarly ? all.slice(0, 3) : all.filter(({ value }) => value < curMaxLv);
    return Array.from({ length: count }, () => this.getLevelNumberByWeight(list));
  }

  getLevelList(id: number): ComposeNumberRow | undefined {
    return tbl.ComposeNumberTable.findById(id);
  }
  getNewLvTargetList(): number[] {
    return tbl.ComposeNumberTable.VOList.map(row => this.getCountLevelNum(row.targetNum));
  }
  getTargetLevelNumList(targets: readonly number[], n: number): ComposeNumberRow | undefined {
    return tbl.ComposeNumberTable.VOList[targets.indexOf(n)];
  }
  getItemRewardNum({ param1: [id, amount] }: ComposeNumberRow): { id: number; amount: GBigNum } {
    return { id: Number(id), amount: GBigNum.initWithExcelStr(amount) };
  }
  /** Pays at once, so that nothing is lost with the page; the word of it follows the merge's burst. */
  getTargetLevelNumReward(targets: readonly number[], n: number): void {
    const row = this.getTargetLevelNumList(targets, n);
    if (!row) return;
    qel.ComposeNumberMgr.addScore(row.score);
    const { id, amount } = this.getItemRewardNum(row);
    if (amount.sign() > 0 && qel.ItemGameMgr.requireAddItem(id, amount))
      clock.after(200, () => qel.EventLemb.emit(WEvent.ChatRewardItem, id, amount));
  }

  getSubLevelCost(): { id: number; price: GBigNum } {
    return { id: ItemConst.ItemId.Gold, price: this.getSubLevelPrice() };
  }
  /** Doubles with each point of the score, up to its cap. */
  getSubLevelPrice(): GBigNum {
    const base = qel.PublicMgr.getConfigParam1WithIndex('ComposeNumberUsedResMul', 0, 1);
    const cap = GBigNum.initWithExcelStr(qel.PublicMgr.getConfigParam2WithIndex('ComposeNumberMaxUsedRes', 0, '1|48'));
    const price = Math.max(1, base * 2 ** qel.ComposeNumberMgr.getScore());
    return price < cap.getNormalNumber() ? new GBigNum(price) : cap;
  }
}
