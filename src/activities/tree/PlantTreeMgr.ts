/*
 * Keeps three saved counts and works out from them, the tunables and the data tables what a dig
 * needs. Power and income are a start value plus a step per level; a play is paid in the cost
 * item, while rewards and losses go through the output item. For the field,
 * `getAllPlantTreeArticleItemListArr` lists what is buried, and `getPlantTreeArticleItem` draws a
 * single find by depth and weight.
 */
import type { GodTreeEventRow, GodTreeRow, TunableId } from '#data';
import { Array2DUtils, DataLemb, type GBigNum, Log, qel, Random2DUtils, SysCostSysName, tbl } from '#framework';

/**
 * Defaults of the record: one saved without `openBoxTimes` counts it from 0.
 */
const saved = { powerLevel: 0, incomeLevel: 0, openBoxTimes: 0 };

/**
 * Makes a getter that asks the config at each call, not once when the field is made.
 */
const tunable =
  (name: TunableId, fallback = 1) =>
  (): number =>
    qel.PublicMgr.getConfigParam1WithIndex(name, 0, fallback);

/** The numbers and the record of a tree that digs down through buried things. */
export class PlantTreeMgr extends DataLemb {
  /**
   * Held in memory only, as is `#speed`: neither goes into the saved record.
   */
  #hasMaxPower = false;
  #speed = 1;

  onMade(): void {
    this.init('PlantTreeMgr');
  }
  get #info(): typeof saved {
    return this.getValue('info', saved);
  }
  /**
   * Must stand above the three fields made with it, since class fields are set up in order.
   */
  #adder =
    (field: keyof typeof saved) =>
    (count = 1): void => {
      this.#info[field] += count;
      this.saveData();
    };

  requireAddPlantTreePowerLevel = this.#adder('powerLevel');
  requireAddPlantTreeIncomeLevel = this.#adder('incomeLevel');
  requireAddOpenTreasureBoxTimes = this.#adder('openBoxTimes');
  getPlantTreePowerLevel = (): number => this.#info.powerLevel;
  getPlantTreeIncomeLevel = (): number => this.#info.incomeLevel;
  getOpenTreasureBoxTimes = (): number => this.#info.openBoxTimes;

  setMaxPower(): void {
    this.#hasMaxPower = true;
  }
  setGMAddSpeed(factor: number): void {
    this.#speed = factor;
  }
  /**
   * A factor of 0 reads as 1.
   */
  getGMAddSpeed = (): number => this.#speed || 1;

  getPlantTreeInitPower = (): number => (this.#hasMaxPower ? 9999999 : tunable('PlantTreeInitPower', 100)());
  getPlantTreeAddPower = tunable('PlantTreeAddPower');
  getPlantTreeAddPowerMaxTimes = tunable('PlantTreeAddPowerMaxTimes');
  getPlantTreeinitIncome = tunable('PlantTreeinitIncome');
  getPlantTreeAddIncome = tunable('PlantTreeAddIncome');
  getPlantTreeAddIncomeMaxTimes = tunable('PlantTreeAddIncomeMaxTimes');
  getPlantTreeMoveSpeed = tunable('PlantTreeMoveSpeed', 100);
  getPlantTreePlayGameMaxTimes = tunable('PlantTreePlayGameTimes', 3);
  getPlantTreeMoveUsePower = tunable('PlantTreeMoveUsePower');
  getPlantTreePriceRate = tunable('PlantTreePriceRate');
  getPlantTreeTotalEventInfo(): { row: number; col: number; total: number } {
    // By default 5 × 21 is 105, one short of 106; the one over is the treasure box, hence `total -
    // 1` in the list below.
    const [row = 5, col = 21, total = 106] = qel.PublicMgr.getConfigParam1('PlantTreeTotalEventInfo', []);
    return { row, col, total };
  }

  getPlantTreePowerValue(): number {
    return this.getPlantTreeInitPower() + this.getPlantTreeAddPower() * this.#info.powerLevel;
  }
  checkPowerIsOnMaxLevel(): boolean {
    return this.#info.powerLevel >= this.getPlantTreeAddPowerMaxTimes();
  }
  getPlantTreeIncomeValue(): number {
    return this.getPlantTreeinitIncome() + this.getPlantTreeAddIncome() * this.#info.incomeLevel;
  }
  checkIncomeIsOnMaxLevel(): boolean {
    return this.#info.incomeLevel >= this.getPlantTreeAddIncomeMaxTimes();
  }

  getPlantTreeCostItemId = (): number => qel.SysCostMgr.getSysCostItemId(SysCostSysName.PlantTree);
  getPlantTreeOutputItemId = (): number => qel.SysCostMgr.getSysOutputItemId(SysCostSysName.PlantTree);
  getPlantTreePriceBase(): GBigNum {
    return qel.MiniGameJobMgr.getCurLevelPriceBase(this.getPlantTreeOutputItemId());
  }
  /** The price of one play. */
  getPlayGameResoure(): GBigNum {
    return qel.MiniGameJobMgr.getCurLevelPriceBase(this.getPlantTreeCostItemId()).mul(this.getPlantTreePriceRate());
  }
  isCanPlayPlantTree(): boolean {
    return qel.ItemGameMgr.isItemEngouht(this.getPlantTreeCostItemId(), this.getPlayGameResoure());
  }
  requireRemoveGamePresoure(): void {
    if (!this.isCanPlayPlantTree()) return Log.warn('PlantTreeMgr >>>>>>>> 存储的消耗资源不够');
    qel.ItemGameMgr.requireRemoveItem(this.getPlantTreeCostItemId(), this.getPlayGameResoure());
  }
  receiveReward(amount: GBigNum | number): void {
    qel.ItemGameMgr.requireAddItem(this.getPlantTreeOutputItemId(), amount);
  }
  spendMoney(amount: GBigNum | number): void {
    qel.ItemGameMgr.requireRemoveItem(this.getPlantTreeOutputItemId(), amount);
  }

  requireFetchPlantTreeEvent(id: number): GodTreeEventRow | undefined {
    return tbl.GodTreeEventTable.findById(id);
  }
  getPlantTreeTreasureBox(): GodTreeRow | undefined {
    // The first row of weight 0, which is row 13 in `GodTreeConfig`.
    return tbl.GodTreeTable.findFirst(row => !row.randomWeight);
  }
  getPlantTreeArticleItem(depth: number, excluded: readonly number[] = []): GodTreeRow {
    const allowed = tbl.GodTreeTable.findAll(row => !excluded.includes(row.id));
    const inReach = allowed.filter(row => row.minDepth <= depth && row.randomWeight);
    // With nothing in reach, depth no longer counts: at 999 with row 1 excluded this gives row 2,
    // whose `minDepth` is 1000. If all rows are excluded, the table's first is given.
    if (!inReach.length) return allowed[0] ?? tbl.GodTreeTable.VOList[0];
    return Random2DUtils.randomVOListByVOList(inReach, 'randomWeight')[0];
  }
  /** All that lies buried but the treasure, deepest first. */
  getAllPlantTreeArticleItemListArr(): GodTreeRow[] {
    const box = this.getPlantTreeTreasureBox();
    const fillers = tbl.GodTreeTable.findAll(row => row.maxNum <= 0);
    // A `maxNum` of -1 yields no entries, as `Array.from` takes a negative length for 0, and the
    // box's 1 less 1 is 0. Rows 2 to 12 give 34 entries.
    const all = tbl.GodTreeTable.VOList.flatMap(row => Array.from({ length: row.maxNum - +(row === box) }, () => row));
    const { total } = this.getPlantTreeTotalEventInfo();
    // Without fillers there is nothing to draw, so the list stays short. For a total of 90 this
    // adds 89 - 34 = 55.
    while (fillers.length && all.length < total - 1) all.push(Array2DUtils.randomVal(fillers)!);
    return all.sort((a, b) => b.minDepth - a.minDepth);
  }
  shuffleArticleItemListArr<T>(list: T[]): T[] {
    // Swaps within the given list, from the end down; `i + 1` lets an entry stay where it is,
    // which an even shuffle needs.
    for (let i = list.length - 1; i > 0; i--) {
      const other = Math.floor(Math.random() * (i + 1));
      [list[i], list[other]] = [list[other], list[i]];
    }
    return list;
  }
}
