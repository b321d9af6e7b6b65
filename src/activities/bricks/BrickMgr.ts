/*
 * Holds the price list, the tuning numbers and the saved progress of carrying bricks. The record
 * and the level live in one saved entry and are written out on each set, while the tuning numbers
 * belong to the instance and are not saved. Gold is checked and moved through ItemGameMgr, and
 * buying a level takes separate calls: check, spend, then set the level.
 */
import { DataLemb, GBigNum, ItemConst, qel } from '#framework';

const { Gold } = ItemConst.ItemId;

/**
 * Keys run from 1 to 10: index 1 holds 5, so level 2 costs 5000 with count 2.
 */
const levels = Object.fromEntries(
  [0, 5, 15, 25, 45, 65, 85, 105, 135, 165].map((thousands, i) => [i + 1, { coin: thousands * 1000, count: i + 1 }]),
);

/** The numbers and the record of carrying bricks. */
export class BrickMgr extends DataLemb {
  // biome-ignore format: many on a line
  readonly #data = {
    auto_rate: 0.12, auto_time: 180, carry_time: 0.2, move_time: 0.5, sell_time: 3, sell_money: 100,
    volume_max: 50, volume_less: 1, volume_normal: 20, volume_more: 40,
  };

  onMade(): void {
    this.init('BrickMgr');
  }
  get #info() {
    return this.getValue('info', { brickRecord: 0, brickLevel: 1 });
  }

  getBrickData() {
    return this.#data;
  }
  setAutoTime(seconds: number): void {
    this.#data.auto_time = seconds;
  }
  getAllBrickLevelData() {
    return levels;
  }
  getBrickLevelData(level: number): { coin: number; count: number } | undefined {
    return levels[level];
  }

  isEnoughtBuy(amount: number): boolean {
    return qel.ItemGameMgr.isItemEngouht(Gold, new GBigNum(amount));
  }
  requireSpendMoney(amount: number): void {
    qel.ItemGameMgr.requireRemoveItem(Gold, new GBigNum(amount));
  }
  requireAddMoney(amount: number): void {
    qel.ItemGameMgr.requireAddItem(Gold, new GBigNum(amount));
  }

  getBrickRecord(): number {
    return this.#info.brickRecord;
  }
  setBrickRecord(record: number): void {
    this.#info.brickRecord = record;
    this.saveData();
  }
  getBrickLevel(): number {
    return this.#info.brickLevel;
  }
  setBrickLevel(level: number): void {
    this.#info.brickLevel = level;
    this.saveData();
  }
}
