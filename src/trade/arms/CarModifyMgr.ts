/*
 * Holds the saved offers of the arms factory, takes payment for a base and draws the brand of the
 * finished weapon. Each of the positions 1 to 4 carries one offer, which is marked as sold after
 * payment and replaced by a refresh. Brand draws go out as an event and may add an accessory to
 * the bag. The worth of a brand is only a factor; the sale receives a finished amount from its
 * caller.
 */
import type { CarBrandRow } from '#data';
import {
  DataLemb,
  GBigNum,
  ItemConst,
  Log,
  listOf,
  qel,
  Random2DUtils,
  savedAmount,
  tbl,
  WEvent,
  where,
} from '#framework';
import { CarModifyConst } from './CarModifyConst.ts';

declare global {
  interface GameEvents {
    CarModifyBuyCarSucc: [car: CarInfo];
    CarModifyFreshCarSucc: [];
    CarModifyBigBrandSucc: [brandId: number];
    CarModifyAddTimesSucc: [];
  }
}

/** A base on offer: the kit from which one weapon is assembled. */
export interface CarInfo {
  pos: number;
  hadSell: boolean;
  price: { num: number; pow: number };
}

const { Gold } = ItemConst.ItemId;
const positions: readonly number[] = CarModifyConst.Positions;

/** The arms factory: four bases on offer, the brand that decides a weapon's worth, and how many were assembled. */
export class CarModifyMgr extends DataLemb {
  onMade(): void {
    this.init('CarModify');
    this.eventOn(WEvent.GameInitReadyFinish, this.#stock);
  }
  get #info() {
    // A saved position has to be one of the four known ones.
    const car = { pos: where<number>(pos => positions.includes(pos)), hadSell: false, price: savedAmount };
    return this.getValue('info', { carList: listOf<CarInfo>(car), hadGiveDefaultCars: false, modifyTimes: 0 });
  }
  /** At the first start, and for what a damaged record has lost. */
  #stock(): void {
    // With 1, 2 and 4 on record only 3 is added, at the end of the list. The order is therefore
    // not that of the positions, and lookups go by pos, never by index.
    const empty = positions.filter(pos => !this.getCarInfoByPos(pos));
    if (!empty.length) return;
    this.#info.carList.push(...empty.map(pos => ({ pos, ...this.#newOffer() })));
    this.#info.hadGiveDefaultCars = true;
    this.saveData();
  }
  #newOffer(): Omit<CarInfo, 'pos'> {
    return { hadSell: false, price: this.getRandomPricePowNum() };
  }
  getRandomPricePowNum(): CarInfo['price'] {
    const [row] = Random2DUtils.randomVOListByVOList(tbl.CarPriceTable.VOList, 'weight');
    // Stored as plain number and power, which the save can hold, and turned back into a big number
    // on reading.
    return GBigNum.initWithExcelStr(row.price).getMathPowNumber();
  }

  /**
   * Stays silent when nothing is found, since a gap is normal while stocking; the private variant
   * below logs it.
   */
  getCarInfoByPos(pos: number): CarInfo | undefined {
    return this.#info.carList.find(car => car.pos === pos);
  }
  getPriceByPos(pos: number): GBigNum {
    return GBigNum.initWithMathPowNumber(this.#car(pos)?.price);
  }
  isCarHadSellByPos(pos: number): boolean {
    return this.#car(pos)?.hadSell ?? false;
  }
  #car(pos: number): CarInfo | undefined {
    const car = this.getCarInfoByPos(pos);
    if (!car) Log.error('CarModifyMgr 没有这个位置 pos = ', pos);
    return car;
  }

  requireBuyCar(pos: number): void {
    const car = this.getCarInfoByPos(pos);
    if (!car) return;
    if (car.hadSell) return Log.log('CarModifyMgr 这辆车已经被买了');
    const price = this.getPriceByPos(pos);
    // The removal runs only if the check has passed, and if either fails the base stays unsold.
    if (!qel.ItemGameMgr.isItemEngouhtAndNotify(Gold, price) || !qel.ItemGameMgr.requireRemoveItem(Gold, price)) return;
    // Marked and saved before the event, so listeners already see the base as sold.
    car.hadSell = true;
    this.saveData();
    qel.EventLemb.emit('CarModifyBuyCarSucc', car);
  }
  requireRefreshCar(): void {
    // Replaces all offers, sold or not, and keeps only their positions.
    this.#info.carList = this.#info.carList.map(({ pos }) => ({ pos, ...this.#newOffer() }));
    this.saveData();
    qel.EventLemb.emit('CarModifyFreshCarSucc');
  }
  requireSellWithPrice(amount: GBigNum): void {
    qel.ItemGameMgr.requireAddItemAndNotify(Gold, amount);
  }

  getCareVOList(): readonly CarBrandRow[] {
    return tbl.CarBrandTable.VOList;
  }
  getCareItemIdList(): number[] {
    // Brands without an accessory drop out here.
    return this.getCareVOList().flatMap(row => row.itemId ?? []);
  }
  getRandomBrandId(column: 'weight' | 'adWeight' = 'weight'): number {
    // A brand tied to a task can be drawn only while that task is the current one; brands without
    // a task are always in.
    const rows = this.getCareVOList().filter(({ taskId }) => !taskId || qel.MainTaskMgr.isCurTaskId(taskId));
    return Random2DUtils.randomVOListByVOList(rows, column)[0].id;
  }
  requireCommonBrand(): void {
    this.#award(this.getRandomBrandId());
  }
  /** For a video: the first accessory that the shopping list misses, else one of the better brands. */
  requireBigBrand(): void {
    // This choice looks at all brands, so an accessory can come up even if its brand is tied to
    // another task.
    const missing = qel.ShoppingListMgr.getOneCertainObtainItemIdThatIHasNone(this.getCareItemIdList());
    this.#award(missing ? this.getBrandIdByItemId(missing)! : this.getRandomBrandId('adWeight'));
  }
  /** Whichever draw names an accessory that the player lacks also gives it. */
  #award(brandId: number): void {
    // The brand is announced before the accessory reaches the bag, so a listener still sees the
    // bag as it was.
    qel.EventLemb.emit('CarModifyBigBrandSucc', brandId);
    const itemId = this.getItemIdByBrandId(brandId);
    // Nothing is given only if the player has one and the shopping list needs no more; owning one
    // while the list wants two still brings another.
    if (itemId && !(qel.ItemGameMgr.has(itemId) && qel.ShoppingListMgr.isItemEnough(itemId)))
      qel.ItemGameMgr.requireAddItemAndNotify(itemId, new GBigNum(1));
  }

  getBrandIdByItemId(itemId: number): number | undefined {
    // If several brands shared an accessory, the first row would win.
    return this.getCareVOList().find(row => row.itemId === itemId)?.id;
  }
  getItemIdByBrandId(brandId: number): number | undefined {
    return this.getBrandVO(brandId)?.itemId ?? undefined;
  }
  getBrandIcon(brandId: number): string | undefined {
    return this.getBrandVO(brandId)?.icon;
  }
  /** What a weapon of this brand is worth, in prices of its base: by chance within the brand's range. */
  getBrandRadio(brandId: number): number | undefined {
    const range = this.getBrandVO(brandId)?.priceParam;
    // Every call draws anew, so a caller that shows a value and later pays it has to keep the
    // result. An unknown brand gives undefined.
    return range && Random2DUtils.randFloat(range[0], range[1]);
  }
  getBrandVO(brandId: number): CarBrandRow | undefined {
    const row = tbl.CarBrandTable.findById(brandId);
    if (!row) Log.error('CarModifyMgr 没有这个品牌 brandId = ', brandId);
    return row;
  }

  requireAddCarModifyTimes(count = 1): void {
    this.#info.modifyTimes += count;
    // Saved first, so that listeners to the event read the new count.
    this.saveData();
    qel.EventLemb.emit('CarModifyAddTimesSucc');
  }
  getAddCarModifyTimes(): number {
    return this.#info.modifyTimes;
  }
}
