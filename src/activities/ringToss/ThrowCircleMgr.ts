/*
 * Keeps the booth's stock and the paid throws, and leads a play through its stages. requirePlay
 * starts it, requireTouchBegin and requireThrowCircle time the press and let the rings go, and
 * requireThrow draws the prizes once TCVRewardMgr has counted the hits. ThrowCircleRewardFinish
 * then closes the play, and a paid one that was waiting starts at once. The screen follows through
 * events, while #info holds what saveData stores.
 */
import type { DrawRow, TCRewardRow } from '#data';
import { clock } from '#engine';
import {
  Array2DUtils,
  DataLemb,
  GBigNum,
  GMConstKeyConfig,
  GMThrowCircleBlinkBoxType,
  GMThrowCirclePriceType,
  Log,
  listOf,
  qel,
  Random2DUtils,
  RoleEnum,
  SysCostSysName,
  tbl,
  ViewInfo,
  WEvent,
} from '#framework';
import { AdConst } from '#host';
import { ThrowCircleBoxNum, ThrowCircleContainerType, ThrowCirclePlayType } from './ThrowCircleConst.ts';

const placeInfo = { type: 0, containterId: 0, itemId: 0, place: 0, randomBoxId: 0 };
export type PlaceInfo = typeof placeInfo;

/** The container that stands at every place. */
const containerId = 8;
/**
 * Looks are numbered 1 to 5, and TCVItemMgr puts the number into a prefab path, so RewardBox1 to
 * RewardBox5 must exist.
 */
const boxLooks = 5;
const shortestPressMs = 500;
const pearl = 12;
const hitTimes = 'ThrowCircleHitTimes';

/** The ring toss: what stands in the booth, which play is on, and what a hit pays. */
export class ThrowCircleMgr extends DataLemb {
  /**
   * Undefined until a first play starts, and kept after a play ends, so it tells the latest play,
   * not whether one is running; #stage tells that.
   */
  #playType?: number;
  /** A thrown play lasts until its prizes are in the bag. */
  #stage: 'offered' | 'taken' | 'thrown' | 'counted' = 'offered';
  #pressedAt = Number.NEGATIVE_INFINITY;

  onMade(): void {
    this.init('ThrowCircleMgr');
    this.eventOn(WEvent.GameInitReadyFinish, this.requireAddAward);
    this.eventOn('ThrowCircleRewardFinish', this.#finish);
    this.eventOn(WEvent.ShowView, ({ name }) => {
      if (name === ViewInfo.ThrowCircleView.name)
        for (const id of this.getCareItemIdList()) qel.IconMgr.preloadIcon(id);
    });
  }
  get #info() {
    return this.getValue('info', {
      freeTimes: 1,
      hadGiveFreeTimes: true,
      fiveCircleTimes: 0,
      containerInfoList: listOf(placeInfo),
    });
  }

  /**
   * Restocks the booth when the game is ready, replacing the whole list. A place whose container
   * has no prizes gets no entry, so the list may be shorter than nine.
   */
  requireAddAward(): void {
    const { Item, Box } = ThrowCircleContainerType;
    const places = Array.from({ length: ThrowCircleBoxNum }, (_, i) => i + 1);
    this.#info.containerInfoList = places.flatMap(place => {
      const prizes = this.getContainerPrizes(containerId, place);
      if (!prizes.length) return [];
      return {
        type: prizes.length > 1 ? Box : Item,
        containterId: containerId,
        itemId: Array2DUtils.randomVal(prizes)!,
        place,
        randomBoxId: Random2DUtils.randInt(1, boxLooks),
      };
    });
    this.saveData();
    qel.EventLemb.emit('ThrowCircleAddAwardSuc');
  }
  getContainerPrizes(id: number, place: number): readonly number[] {
    const prizes = tbl.TCContainerTable.findById(id)?.rewardIdList ?? [];
    if (!prizes.length) Log.error('ThrowCircleMgr 容器没有奖品', place, id);
    return prizes;
  }
  getAwardInfoList(): PlaceInfo[] {
    // The copy lets a caller walk the list while _removeContainerInfoByPlace splices the stored
    // one; the entries themselves are shared.
    return [...this.#info.containerInfoList];
  }
  _removeContainerInfoByPlace(place: number): void {
    const list = this.#info.containerInfoList;
    const index = list.findIndex(entry => entry.place === place);
    if (index >= 0) {
      list.splice(index, 1);
      qel.EventLemb.emit('ThrowCircleRemoveAward', place);
    }
    this.saveData();
  }

  requireGameReady(): void {
    // Ready goes out before #offer, since #offer may send ThrowCircleGameStart at once. This also
    // resets a play whose rings were lost when the player left: its stage would otherwise stay at
    // thrown and hold back paid throws.
    qel.EventLemb.emit('ThrowCircleGameReady');
    this.#offer();
  }
  /** Five rings, once paid for, wait until the player is at the booth and his last throw is over. */
  requirePlay(playType: number): void {
    if (playType === ThrowCirclePlayType.PlayWithCircle5) {
      this.#info.fiveCircleTimes++;
      this.saveData();
      // The paid play is already counted, so returning loses nothing: #offer starts it after the
      // prizes. Paying twice before a throw gives 2; the throw leaves 1, and #finish starts a
      // second play.
      if (this.#stage === 'thrown' || this.#stage === 'counted') return;
    } else if (this.getFreePlayTimes() <= 0) Log.error('ThrowCircleMgr 没有免费次数');
    this.#start(playType);
  }
  /**
   * Starting takes nothing off the paid count; requireThrowCircle does that, so five rings that
   * are taken but not thrown are offered again on the next visit.
   */
  #start(playType: number): void {
    this.#playType = playType;
    this.#stage = 'taken';
    qel.EventLemb.emit('ThrowCircleGameStart', playType);
  }
  #offer(): void {
    this.#stage = 'offered';
    if (this.getFiveCircleTimes() > 0) this.#start(ThrowCirclePlayType.PlayWithCircle5);
  }
  /** The finds of a search may be taken at any time: they end no play. */
  #finish(): void {
    // ThrowCirclePlayFinish goes out before #offer, which may start the next play straight away;
    // in the other order the end of the old play would wipe the hits and acts of the new one.
    if (this.#stage !== 'counted') return;
    qel.EventLemb.emit('ThrowCirclePlayFinish');
    this.#offer();
  }
  /** Its rings aren't thrown yet. */
  isPlayTaken(): boolean {
    return this.#stage === 'taken';
  }
  getCurPlayType(): number | undefined {
    return this.#playType;
  }
  isFivePlay(): boolean {
    return this.#playType === ThrowCirclePlayType.PlayWithCircle5;
  }
  /** Nothing uses them up: single rings are free without end. */
  getFreePlayTimes(): number {
    return this.#info.freeTimes;
  }
  getFiveCircleTimes(): number {
    return this.#info.fiveCircleTimes;
  }
  /** Five rings are paid for and not thrown yet. */
  hasFiveToThrow(): boolean {
    return this.isFivePlay() && this.getFiveCircleTimes() > 0;
  }

  requireTouchBegin(): void {
    this.#pressedAt = clock.elapsed();
  }
  requireThrowCircle(): void {
    // A press of 499 ms is refused, one of 500 goes through. The refusal changes no stage and
    // spends nothing, so the same play can be thrown again.
    if (clock.elapsed() - this.#pressedAt < shortestPressMs) {
      Log.warn('ThrowCircleMgr 蓄力时间太短');
      return qel.EventLemb.emit('ThrowCircleTimeTooShort');
    }
    this.#stage = 'thrown';
    if (this.isFivePlay()) this.#info.fiveCircleTimes--;
    this.saveData();
    qel.EventLemb.emit('ThrowCircleThrowCircleSuc');
  }

  /** Draws the prizes of a throw. Five rings put first what the shopping list lacks. */
  requireThrow(isFive = false, count = 1): void {
    // Set even for a count of 0: TCVRewardMgr then sends ThrowCircleRewardFinish itself, and
    // #finish acts on it in this stage alone.
    this.#stage = 'counted';
    if (!count) return;
    const list = qel.ShoppingListMgr;
    const rows = list.getMatchConditionVOList(this.getCareVOList());
    // The certain item takes one of the draws. Five rings with two hits come with a count of 3: a
    // certain item plus 2 drawn by adWeight, or 3 drawn if the shopping list gives none.
    const certain = isFive ? list.getCertainObtainItemId(rows) : null;
    const drawn = list.getVOListByWeight(rows, isFive ? 'adWeight' : 'weight', certain ? count - 1 : count);
    const ids = [...(certain ? [certain] : []), ...drawn.map(row => row.itemId)];
    qel.PrizeMgr.requireShow(ids, AdConst.Type.ThrowCircleDoubleFetch);
  }
  getCareVOList(): readonly DrawRow[] {
    return tbl.ThrowCircleTable.VOList;
  }
  getCareItemIdList(): number[] {
    return this.getCareVOList().map(row => row.itemId);
  }
  requireAddHitTimes(n = 1): void {
    qel.CountingLemb.addCountingByName(hitTimes, n);
  }
  getTotalHitTimes(): number {
    return qel.CountingLemb.getCountingByName(hitTimes)!;
  }

  getThrowwCircleOutputItemId(): number {
    return qel.SysCostMgr.getSysOutputItemId(SysCostSysName.ThrowCircle);
  }
  getCostItemId(): number {
    return qel.SysCostMgr.getSysCostItemId(SysCostSysName.ThrowCircle);
  }
  getPayAddPlayTimes(): number {
    return qel.PublicMgr.getConfigParam1WithIndex('ThrowCirclePayAddPlayTimes', 0, 5);
  }
  getPayToAddTimeCost(): GBigNum {
    const ratio = qel.PublicMgr.getConfigParam1WithIndex('ThrowCirclePriceRadio');
    return qel.MiniGameJobMgr.getCurLevelPriceBase(this.getCostItemId()).mul(ratio);
  }
  requirePayToAddPlayTimes(): void {
    const [itemId, cost] = [this.getCostItemId(), this.getPayToAddTimeCost()];
    if (!qel.ItemGameMgr.isItemEngouhtAndNotify(itemId, cost)) return;
    qel.ItemGameMgr.requireRemoveItem(itemId, cost);
    this.#info.freeTimes = this.getPayAddPlayTimes();
    this.saveData();
    qel.EventLemb.emit('ThrowCircleAddFreeTimesSuc');
  }

  #prize(prizeId: number): TCRewardRow | undefined {
    const row = tbl.TCRewardTable.findById(prizeId);
    if (!row) Log.error('ThrowCircleMgr 没有这个奖品', prizeId);
    return row;
  }
  getPriceByItemId(prizeId: number): GBigNum {
    const level = qel.RoleLevelCtrl.getRoleLevel(RoleEnum.Player);
    // Any row at or below the player's level is enough. The row adds no number to the price, which
    // is the base price times the prize's own factor.
    const isPriced = !!tbl.TCPriceTable.findFirst(row => row.clickLevel <= level);
    if (!isPriced) Log.error('ThrowCircleMgr 这个等级没有价格', level);
    const prize = isPriced && this.#prize(prizeId);
    if (!prize) return new GBigNum();
    return qel.MiniGameJobMgr.getCurLevelPriceBase(this.getThrowwCircleOutputItemId()).mul(priceFactor(prize));
  }
  /**
   * Takes the price from the caller: getPriceByItemId may draw its factor anew, so asking again
   * here could pay another sum.
   */
  requireSellItem(price: GBigNum, count: number): void {
    const itemId = this.getThrowwCircleOutputItemId();
    qel.ItemGameMgr.requireAddItemAndNotify(itemId, price.mul(count));
    qel.EventLemb.emit('ThrowCircleSellItemSuc', itemId, count);
  }
  isSupportIntoBag(prizeId: number): boolean {
    return !!this.#prize(prizeId)?.itemId;
  }
  requirePutIntoBag(prizeId: number): void {
    const itemId = this.#prize(prizeId)?.itemId;
    if (!itemId) return Log.error('ThrowCircleMgr 奖品不能放进背包', prizeId);
    qel.ItemGameMgr.requireAddItemAndNotify(itemId, new GBigNum(1));
    qel.EventLemb.emit('ThrowCircleItemPutIntoBagSuc', itemId);
  }
  requireBoxRandomReardId(prizeIds: readonly number[], callback: (prizeId: number) => void): void {
    // This setting passes over prizeIds altogether, so the callback may get a prize that isn't
    // among them.
    if (qel.GMCtrl.getVal(GMConstKeyConfig.CircleBlinkBox) === GMThrowCircleBlinkBoxType.ZhenZhu) {
      Log.warn('ThrowCircleMgr GM设定,必出珍珠 id 固定 12');
      return callback(pearl);
    }
    // Unknown ids are logged and dropped. If no prize can be drawn the callback isn't run, so a
    // caller mustn't count on it.
    const prizes = prizeIds.flatMap(id => this.#prize(id) ?? []);
    const [prize] = Random2DUtils.randomVOListByVOList(prizes, 'weight');
    if (prize) callback(prize.id);
    else Log.error('ThrowCircleMgr 盲盒是空的', prizeIds);
  }
}

/**
 * With a range of 2 to 4 the two settings give exactly 2 or 4, and otherwise the factor is random
 * between them.
 */
const priceFactor = ({ priceMul: [low, high] }: TCRewardRow): number => {
  switch (qel.GMCtrl.getVal(GMConstKeyConfig.CirclePrice)) {
    case GMThrowCirclePriceType.Lowest:
      Log.warn('ThrowCircleMgr GM设定 套圈 最小价格');
      return low;
    case GMThrowCirclePriceType.Hightest:
      Log.warn('ThrowCircleMgr GM设定 套圈 最高价格');
      return high;
    default:
      return Random2DUtils.randFloat(low, high);
  }
};
