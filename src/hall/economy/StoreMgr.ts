import type { StoreRow } from '#data';
import {
  DataLemb,
  GBigNum,
  Item2DUtils,
  ItemConst,
  idOf,
  listOf,
  MainTaskConst,
  type MathPowNumber,
  qel,
  Random2DUtils,
  savedAmount,
  TipsUtils,
  tbl,
  WEvent,
} from '#framework';

const StoreRefreshType = { None: 0, One: 1, More: 2 } as const;
declare global {
  interface GameEvents {
    StoreUpdateItemInfo: [];
    StoreBuyGoodsSuccess: [];
  }
}

export interface Good {
  /** The item on sale. */
  id: number;
  /** Units that came with the delivery. */
  value: number;
  /** The item it is paid with. */
  type: number;
  /** For one unit. */
  price: MathPowNumber;
  /** Units that are left. */
  times: number;
}

const maxGoods = 9;

/** Takes one row out of the list, by weight. */
const draw = (rows: StoreRow[]): StoreRow => {
  let left = rows.reduce((sum, row) => sum + row.weight, 0);
  const hit = Random2DUtils.randInt(left);
  const index = rows.findIndex(row => (left -= row.weight) <= hit);
  return rows.splice(index, 1)[0];
};
const drawGoods = (rows: StoreRow[], count: number): Good[] =>
  Array.from({ length: Math.min(count, rows.length) }, () => {
    const { itemParam, type, price } = draw(rows);
    const [id, value = 0] = itemParam;
    return { id, value, type, price: GBigNum.initWithExcelStr(price).getMathPowNumber(), times: value };
  });

/** The corner shop's shelf: nine goods until the player asks for a new delivery. */
export class StoreMgr extends DataLemb {
  onMade(): void {
    this.init('StoreMgr');
    this.eventOn(WEvent.GameInitReadyFinish, () => {
      if (this.#info.goodList.length) return;
      this.#info.goodList = drawGoods(tbl.StoreTable.VOList.slice(0, maxGoods), maxGoods);
      this.saveData();
    });
  }
  get #info(): { goodList: Good[] } {
    const good = { id: idOf('ItemTable'), value: 0, type: idOf('ItemTable'), price: savedAmount, times: 0 };
    return this.getValue('info', { goodList: listOf(good) });
  }

  getCurrGoodList(): Good[] {
    return this.#info.goodList;
  }

  /** With specials comes what the current task needs and the player lacks. */
  requireUpdateGoodList(withSpecials = false): void {
    const { None, One, More } = StoreRefreshType;
    const isOffered = ({ refreshType, itemParam: [id, units], conditionList }: StoreRow) =>
      refreshType === None ||
      (withSpecials &&
        qel.ItemGameMgr.lessThan(id, units) &&
        !qel.MarketMgr.isItemSpent(id) &&
        qel.ConditionMgr.isConditionEnoughAnyOnetWithConditionList(conditionList));
    const rows = tbl.StoreTable.findAll(isOffered);
    const ofType = (type: number) => rows.filter(row => row.refreshType === type);
    const goods = drawGoods(ofType(More), maxGoods);
    goods.push(...drawGoods(ofType(One), Math.min(1, maxGoods - goods.length)));
    goods.push(...drawGoods(ofType(None), maxGoods - goods.length));
    this.#info.goodList = goods;
    this.saveData();
    qel.EventLemb.emit('StoreUpdateItemInfo');
  }

  isEnoughtBuyAndNotify(good: Good, units = 1): boolean {
    if (!qel.ItemGameMgr.isItemEngouhtAndNotify(good.type, priceOf(good, units))) return false;
    const isMisspent = this.#isFirewoodMoney(good, units);
    if (isMisspent) TipsUtils.showTips('炉子还空着，留够买柴火的钱吧');
    return !isMisspent;
  }
  /** Nothing earns money before the stove burns: who spent the price of the firewood could never go on. */
  #isFirewoodMoney(good: Good, units: number): boolean {
    const { LightGlass } = ItemConst.ItemId;
    const isWarm = qel.MainTaskMgr.isTaskFinish(MainTaskConst.TaskId.TaskIdChangeLight);
    if (isWarm || good.id === LightGlass || qel.ItemGameMgr.isItemEngouht(LightGlass, 1)) return false;
    const firewood = tbl.StoreTable.findFirst(({ itemParam: [id] }) => id === LightGlass)!;
    const both = priceOf(good, units).add(GBigNum.initWithExcelStr(firewood.price));
    return !qel.ItemGameMgr.isItemEngouht(firewood.type, both);
  }
  isEnoughtBuy(good: Good): boolean {
    return qel.ItemGameMgr.isItemEngouht(good.type, priceOf(good));
  }

  /** The caller has asked whether the player can pay. */
  requireBuyGoods({ id }: Good, units: number): void {
    const good = this.#info.goodList.find(own => own.id === id);
    if (!good) return;
    const count = Math.min(units, good.times);
    qel.ItemGameMgr.requireAddItem(id, count);
    qel.ItemGameMgr.requireRemoveItem(good.type, priceOf(good, count));
    TipsUtils.showTips(`购买${Item2DUtils.getName(id)}成功`);
    good.times -= count;
    this.saveData();
    qel.EventLemb.emit('StoreBuyGoodsSuccess');
  }

  /** Everything that the store ever sells. */
  getCareItemIdList(): number[] {
    return tbl.StoreTable.VOList.map(row => row.itemParam[0]);
  }
  preloadIcon(): void {
    for (const { id } of this.getCurrGoodList()) qel.IconMgr.preloadIcon(id);
  }
}

export const priceOf = (good: Good, units = 1): GBigNum => GBigNum.initWithMathPowNumber(good.price).mul(units);
