/*
 * Looks up assets and trends by id and draws the next trend by weight. An unknown id is logged and
 * answered with a neutral value, so callers go on without checks of their own. The draw also works
 * with ExchangeHallMgr: it reads whether a video asked for it, and counts that video there.
 */
import type { EHPriceRow, EHTypeRow } from '#data';
import { GBigNum, Log, qel, Random2DUtils, Singleton, tbl } from '#framework';
import type { Asset } from './ExchangeHallMgr.ts';

/** The tables of assets (EHT) and of trends (EHP), and the dice that choose a trend. */
export class ExchangeHallTableCtrl extends Singleton {
  /**
   * Every asset starts unbought, with both prices at the base, as if the market stood at 100.
   */
  initHouseRentalArr(): Asset[] {
    return tbl.EHTypeTable.VOList.map(({ id }) => {
      const price = this.getEHTPriceBaseById(id).getMathPowNumber();
      return { id, isHas: 0, startTime: null, buyPrice: price, currPrice: price };
    });
  }

  getEHTypeDataById(id: number): EHTypeRow | undefined {
    const row = tbl.EHTypeTable.findById(id);
    if (!row) Log.error('ExchangeHallMgr 找不到 交易项 配置表:id= ', id);
    return row;
  }
  getEHTypeListByType(type: number): EHTypeRow[] {
    return tbl.EHTypeTable.findAll(row => row.type === type);
  }
  getEHTPriceBaseById(id: number): GBigNum {
    return GBigNum.initWithExcelStr(this.getEHTypeDataById(id)?.priceBase ?? 0);
  }
  getEHTTypeById(id: number): number {
    return this.getEHTypeDataById(id)?.type ?? -1;
  }
  getEHTIconNameById(id: number): string {
    return this.getEHTypeDataById(id)?.icon ?? '';
  }

  getEHPriceDataById(id: number): EHPriceRow | undefined {
    const row = tbl.EHPriceTable.findById(id);
    if (!row) Log.error('ExchangeHallMgr 找不到 行情 配置表:id= ', id);
    return row;
  }
  /** Draws a percentage of that trend. */
  getEHPPriceRangeById(id: number): number {
    const row = this.getEHPriceDataById(id);
    // A missing trend row gives 100, which leaves prices at their base.
    return row ? Random2DUtils.randInt(...row.priceRange) : 100;
  }
  getEHPTypeById(id: number): number {
    return this.getEHPriceDataById(id)?.type ?? 1;
  }
  getEHPWeightById(id: number): number {
    return this.getEHPriceDataById(id)?.weight ?? 0;
  }

  /** A market's first few videos are sure to turn it round. */
  getEHPriceDataByWeight(type: number): EHPriceRow | undefined {
    const { ExchangeHallMgr } = qel;
    let rows = tbl.EHPriceTable.VOList;
    // All markets draw from the same rows. The market matters only here, where rows of its present
    // kind are dropped and the video is counted against its limit.
    if (ExchangeHallMgr.isByVideo && !ExchangeHallMgr.isRandomChangeDesc(type)) {
      ExchangeHallMgr.addChangeDescTime(type);
      const kind = this.getEHPTypeById(ExchangeHallMgr.getExchangeHallInfo().descMap[type]?.id);
      rows = rows.filter(row => row.type !== kind);
    }
    let rest = rows.reduce((sum, row) => sum + row.weight, 0);
    const hit = Random2DUtils.randInt(0, rest - 1);
    // The rest falls row by row until the hit is no longer below it. Weights 1, 5, 25, 25, 5, 1
    // sum to 62, so the hit is 0 to 61. A hit of 60 misses the first row, where 61 are left, and
    // takes the second, where 56 are.
    return rows.find(row => hit >= (rest -= row.weight));
  }
}
