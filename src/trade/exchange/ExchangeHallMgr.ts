/*
 * Keeps the exchange's saved state: a trend for each market, the list of assets with their prices,
 * and the count of profitable sales. New trends for all markets come at day change, on request, or
 * at the start when one is missing; a video renews a single market. Each renewal draws a trend
 * through ExchangeHallTableCtrl, reprices that market's assets, saves, and then tells the views.
 * Buying and selling in deals.ts write back through setExchangeHallInfoData.
 */
import {
  DataLemb,
  GameClockEvent,
  type GBigNum,
  ItemConst,
  idOf,
  listOf,
  type MathPowNumber,
  mapOf,
  qel,
  savedAmount,
  tbl,
  WEvent,
  within,
} from '#framework';
import { ExchangeHallEvent, ExchangeHallTradeType } from './ExchangeHallConst.ts';

export interface Asset {
  id: number;
  isHas: number;
  /** What it cost; until it is bought, what it costs. */
  buyPrice: MathPowNumber;
  currPrice: MathPowNumber;
  /** Only of one that was never traded. */
  startTime?: null;
}
/**
 * The percent is applied to the base price, so 100 leaves it as it is, and 90 takes a tenth off.
 */
interface Trend {
  id: number;
  percent: number;
  /** Videos that turned this market round. */
  descTimes?: number;
}

const { Gold } = ItemConst.ItemId;
const saved = {
  descMap: mapOf<Trend>({ id: idOf('EHPriceTable'), percent: within(1, 1000, 100) }),
  houseRentalArr: listOf<Asset>({ id: idOf('EHTypeTable'), isHas: 0, buyPrice: savedAmount, currPrice: savedAmount }),
  exchangeTime: within(0, Number.MAX_SAFE_INTEGER),
};

/** Three markets with a trend each, what the player holds in them, and how often he sold at a profit. */
export class ExchangeHallMgr extends DataLemb {
  /** While a trend is drawn for a video. */
  isByVideo = false;

  onMade(): void {
    this.init('ExchangeHallMgr');
    const redraw = () => qel.EventLemb.emit(ExchangeHallEvent.ExchangeHallUpdateInfo);
    this.eventOn(WEvent.GameInitReadyFinish, () => {
      this.isByVideo = false;
      // Trends that were saved survive a restart; if even one market has none, all three are drawn
      // anew.
      if (this.getExchangeHallTypeArr().some(type => !this.#trends[type])) redraw();
    });
    this.eventOn(GameClockEvent.SyncGameDayZero, redraw);
    this.eventOn(ExchangeHallEvent.ExchangeHallUpdateInfo, () => {
      for (const type of this.getExchangeHallTypeArr()) this.updateExchangeHallInfo(type);
    });
  }
  /**
   * Call this rather than reading the value directly when assets are needed. A short list is
   * rebuilt in table order: records found by id are kept, and the others enter unbought at their
   * base price.
   */
  getExchangeHallInfo(): typeof saved {
    const info = this.getValue('info', saved);
    const held = info.houseRentalArr;
    // at first all are missing, and later one that could not be read
    if (held.length < tbl.EHTypeTable.VOList.length)
      info.houseRentalArr = qel.ExchangeHallTableCtrl.initHouseRentalArr().map(
        asset => held.find(({ id }) => id === asset.id) ?? asset,
      );
    return info;
  }
  get #trends(): Record<string, Trend | undefined> {
    return this.getExchangeHallInfo().descMap;
  }

  getExchangeHallTypeArr(): number[] {
    const { Scenery, Mine, Energy } = ExchangeHallTradeType;
    return [Scenery, Mine, Energy];
  }
  /**
   * Hands out the stored record itself, whose price changes with the next trend. Copy it where a
   * quoted price has to last.
   */
  getExchangeHallListDataById(id: number): Asset | null {
    return this.getExchangeHallInfo().houseRentalArr.find(asset => asset.id === id) ?? null;
  }
  /**
   * Replaces the record by a new one with four fields, which drops startTime once an asset has
   * been traded. An unknown id is not added.
   */
  setExchangeHallInfoData(asset?: Asset): void {
    if (!asset) return;
    const { id, isHas, buyPrice, currPrice } = asset;
    const assets = this.getExchangeHallInfo().houseRentalArr;
    const index = assets.findIndex(own => own.id === id);
    if (index >= 0) assets[index] = { id, isHas, buyPrice, currPrice };
    this.saveData();
  }

  /** Sales at a profit. */
  getExchangeTime(): number {
    return this.getValue('info', saved).exchangeTime;
  }
  addExchangeTime(count = 1): void {
    this.getExchangeHallInfo().exchangeTime += count;
    this.saveData();
    qel.EventLemb.emit(ExchangeHallEvent.ExchangeHallExchangeTimeChange);
  }
  /** Answers whether the purse took it. */
  getRent(amount: GBigNum): boolean {
    // A copy goes to the purse because sell still needs the amount for its event and for the
    // profit check.
    return qel.ItemGameMgr.requireAddItem(Gold, amount.clone());
  }
  requireRemoveGold(amount: GBigNum): void {
    qel.ItemGameMgr.requireRemoveItem(Gold, amount);
  }
  /** All in per cent. */
  getExchangeHallSellOutRandomMarkup(): [chance: number, low: number, high: number] {
    // Each value that the configuration lacks falls back on its own: 50 for the chance, 15 and 30
    // for the range of the markup.
    const [chance = 50, low = 15, high = 30] = qel.PublicMgr.getConfigParam1('ExchangeHallSellOutRandomMarkup', []);
    return [chance, low, high];
  }

  requireUpdateInfoByVideo(type: number): void {
    // Must be set before the update, since getEHPriceDataByWeight reads it while drawing.
    this.isByVideo = true;
    this.updateExchangeHallInfo(type);
  }
  /** Prices always start from their base, so trends don't add up. */
  updateExchangeHallInfo(type: number): void {
    const tables = qel.ExchangeHallTableCtrl;
    const row = tables.getEHPriceDataByWeight(type);
    if (!row) return;
    const percent = tables.getEHPPriceRangeById(row.id);
    // The old trend is spread in after the draw, which may just have counted a video; without it
    // descTimes would be lost with each new trend.
    this.#trends[type] = { ...this.#trends[type], id: row.id, percent };
    for (const asset of this.getExchangeHallInfo().houseRentalArr) {
      if (tables.getEHTTypeById(asset.id) !== type) continue;
      // A base of 500 million at 90 per cent gives 500 × 90 / 100 = 450 million.
      asset.currPrice = tables.getEHTPriceBaseById(asset.id).mul(percent).div(100).getMathPowNumber();
      // An unbought asset costs what the market says. A held one keeps the price paid, against
      // which profit is measured.
      if (!asset.isHas) asset.buyPrice = asset.currPrice;
    }
    this.saveData();
    this.isByVideo = false;
    // Sent last, so that listeners read trend and prices that are already complete and saved.
    qel.EventLemb.emit(ExchangeHallEvent.ExchangeHallUpdateInfoFinish);
  }
  getExchangeHallDesc(type: number): string {
    const trend = this.#trends[type];
    const row = trend && qel.ExchangeHallTableCtrl.getEHPriceDataById(trend.id);
    // The text gets the distance from 100: a percent of 120 puts in 20, and 90 puts in -10.
    // Without a trend or its row the text is empty.
    return row ? row.desc.replace('N', String(trend.percent - 100)) : '';
  }
  isCurrEHPercentMoreThan100(type: number): boolean {
    // Exactly 100 counts as rising, and so does a market without a trend.
    return (this.#trends[type]?.percent ?? 100) >= 100;
  }

  getChangeDescTime(type: number): number {
    // A trend starts without this field, so a missing or unreadable count is taken as 0.
    return Number(this.#trends[type]?.descTimes) || 0;
  }
  addChangeDescTime(type: number): void {
    const trend = this.#trends[type];
    if (trend) trend.descTimes = this.getChangeDescTime(type) + 1;
    this.saveData();
  }
  getLimitChangeDescTime(): number {
    return qel.PublicMgr.getConfigParam1WithIndex('ExchangeHallRandomDescTimes', 0, 4) ?? 4;
  }
  isRandomChangeDesc(type: number): boolean {
    // With a limit of 4, counts 0 to 3 answer false, so four videos are sure to turn the market
    // and the fifth is left to chance.
    return this.getChangeDescTime(type) >= this.getLimitChangeDescTime();
  }
}
