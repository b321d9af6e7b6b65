/*
 * Keeps the rank of each industry, turns ranks into income a second, and adds that income to a
 * saved pot. Gold, a video or an unlock leads to a new rank; then the income is reckoned anew and
 * an event goes out, in that order, since listeners read the reckoned number. Ranks and pot live
 * in the saved info, incomes in a cache beside it, and the promotions are read from the
 * configuration once the game is ready.
 */
import type { GroupLiRow } from '#data';
import { DataLemb, GBigNum, ItemConst, Log, mapOf, qel, RoleUtils, savedAmount, tbl, WEvent, where } from '#framework';
import { AdConst, watchVideo } from '#host';
import { GroupLiConst, GroupLiEvent } from './GroupLiConst.ts';

const { Gold } = ItemConst.ItemId;
const saved = { rankMap: mapOf(where<number>(rank => Number.isInteger(rank) && rank >= 0)), totalIncome: savedAmount };

/** Five industries that earn into one pot. Gold or a video raises a rank; every twentieth is a promotion, for a video only. */
export class GroupLiMgr extends DataLemb {
  #maxRank = 200;
  /**
   * Has to ascend by rank, as #reckon and getUpStarIndexByRank walk it in order. It is empty until
   * the game is ready, and until then no rank counts as a promotion.
   */
  #promotions: { rank: number; multiplier: GBigNum }[] = [];
  /** A second, with the prestige of the moment when it was worked out. */
  readonly #incomes = new Map<number, GBigNum>();

  onMade(): void {
    this.init('GroupLiMgr');
    this.eventOn(WEvent.GameInitReadyFinish, () => {
      const { PublicMgr } = qel;
      this.#maxRank = PublicMgr.getConfigParam1WithIndex('GroupLiBaseLevel', 1, this.#maxRank);
      const multipliers = PublicMgr.getConfigParam2('GroupLiUpGrowMultiply', ['5', '10', '20', '40', '80']);
      // Ranks and multipliers are paired by position, so the two lists need the same length. With
      // the defaults 20 goes with 5, and 100 with 80.
      this.#promotions = PublicMgr.getConfigParam1('GroupLiUpGrowMultiply', [20, 40, 60, 80, 100]).map((rank, i) => ({
        rank,
        multiplier: GBigNum.initWithExcelStr(multipliers[i]),
      }));
      this.registerTimer(this.#tick, this, 1);
      // by then the prestige is known
      this.registerTimer(this.#reckonAll, this, 0.6, 1);
    });
  }
  get #info(): typeof saved {
    return this.getValue('info', saved);
  }

  getVOList(): readonly GroupLiRow[] {
    return tbl.GroupLiTable.VOList;
  }
  getVOById(id: number): GroupLiRow | undefined {
    return tbl.GroupLiTable.findById(id);
  }

  // Ranks; 0 is locked.
  getRankById(id: number): number {
    return this.#info.rankMap[id] ?? 0;
  }
  /**
   * Writes the rank and nothing else: the cached income stays as it was and no event goes out.
   * Whoever changes a rank has to follow with #reckon, as requireUnlock and upgradeSuccess do.
   */
  setRankById(id: number, rank = 0, save = true): void {
    this.#info.rankMap[id] = rank;
    if (save) this.saveData();
  }
  isUnLock(id: number): boolean {
    return this.getRankById(id) > 0;
  }
  getUnlockCount(): number {
    return this.getVOList().filter(({ id }) => this.isUnLock(id)).length;
  }
  getMaxRank(): number {
    return this.#maxRank;
  }
  isRankMax(rank: number): boolean {
    return rank >= this.#maxRank;
  }
  isRankMaxWithId(id: number): boolean {
    return this.isRankMax(this.getRankById(id));
  }

  // Promotions.
  isNeedUpStar(id: number): boolean {
    // Looks one rank ahead: with a promotion at 20 this is true at 19 and false again at 20.
    return this.#promotions.some(({ rank }) => rank === this.getRankById(id) + 1);
  }
  getUpStarIndexByRank(rank: number): number {
    // Strictly above the rank, so with the defaults 19 gives index 0 and 20 gives 1. Past the last
    // promotion it is -1, for which getUpStarMulById answers with a fresh zero.
    return this.#promotions.findIndex(promotion => promotion.rank > rank);
  }
  getUpStarIndexById(id: number): number {
    return this.getUpStarIndexByRank(this.getRankById(id));
  }
  getUpStarMulById(id: number): GBigNum {
    return this.#promotions[this.getUpStarIndexById(id)]?.multiplier.clone() ?? new GBigNum();
  }
  /** Whether there is a next rank that is no promotion. */
  hasPlainRankAhead(id: number): boolean {
    return !this.isRankMaxWithId(id) && !this.isNeedUpStar(id);
  }

  // Buying.
  getUpgradeNeedResAmountById(id: number): GBigNum {
    if (this.isRankMaxWithId(id)) {
      Log.error('GroupLiMgr 已经满级', id);
      return new GBigNum();
    }
    const base = GBigNum.initWithExcelStr(this.getVOById(id)?.upGradeCostBaseSE ?? '100');
    // The base is multiplied by the rank aimed at: twice at rank 1, three times at rank 2.
    return RoleUtils.calculateIntUpgrageCost(base.mul(this.getRankById(id) + 1));
  }
  isEngouhtResUpgrade(id: number): boolean {
    return qel.ItemGameMgr.isItemEngouht(Gold, this.getUpgradeNeedResAmountById(id));
  }
  isEnoughtBuyAndNotify(itemId: number, amount: GBigNum): boolean {
    return qel.ItemGameMgr.isItemEngouhtAndNotify(itemId, amount);
  }
  isEnoughtBuyAndNotifyWithRemove(itemId: number, amount: GBigNum, bought: () => void): boolean {
    // The check comes first because it also tells the player what is short. The removal can still
    // refuse, and bought runs after both have agreed.
    const isPaid = this.isEnoughtBuyAndNotify(itemId, amount) && qel.ItemGameMgr.requireRemoveItem(itemId, amount);
    if (isPaid) bought();
    return isPaid;
  }

  /** The caller has seen to the condition. */
  requireUnlock(id: number): void {
    if (this.isUnLock(id)) return Log.log('GroupLiMgr 已经解锁', id);
    this.setRankById(id, 1);
    this.#reckon(id);
    qel.EventLemb.emit(GroupLiEvent.InvestmentItemsUnlock, id);
  }
  /** For Gold while there is enough, else for a video. Answers which it was. */
  requireUpgradeGoldWithAd(id: number, count = 1): number {
    const { Ad, Item, None } = GroupLiConst.UpgradeUseResource;
    if (!this.getVOById(id)) {
      Log.error('GroupLiMgr 没有这个产业', id);
      return None;
    }
    if (!this.hasPlainRankAhead(id)) return None;
    if (this.isEngouhtResUpgrade(id)) {
      this.requireUpgradeWithMulLevel(id, count);
      return Item;
    }
    // Ad means that a video was asked for, not that the rank has risen; the rank waits for the end
    // of the video.
    this.requireAdUpgrade(id);
    return Ad;
  }
  /** As far as the Gold goes, and never into a promotion. */
  requireUpgradeWithMulLevel(id: number, count = 1): void {
    // The conditions are asked again before each purchase, as the price and the next rank have
    // changed. From 17 with a count of 5 and Gold enough it buys 18 and 19, then stops before a
    // promotion at 20.
    for (let left = count; left > 0 && this.hasPlainRankAhead(id) && this.isEngouhtResUpgrade(id); left--) {
      if (!this.getUpgradeNeedResAmountById(id).sign()) return Log.error('GroupLiMgr 升级价格为0', id);
      this.requireUpgrade(id);
    }
  }
  /** The player is told when Gold is short. */
  requireUpgrade(id: number): void {
    if (this.isRankMaxWithId(id)) return Log.error('GroupLiMgr 已经满级', id);
    // Promotions are not looked for here; the caller rules them out first, as the loop above does.
    this.isEnoughtBuyAndNotifyWithRemove(Gold, this.getUpgradeNeedResAmountById(id), () => this.upgradeSuccess(id));
  }
  // The rank may change while a video plays, so both look again when it has ended.
  requireAdUpgrade(id: number): void {
    if (this.isNeedUpStar(id)) return Log.log('GroupLiMgr 需要先晋升', id);
    watchVideo(AdConst.Type.GroupLiItemUpgrade, () => this.hasPlainRankAhead(id) && this.upgradeSuccess(id));
  }
  requireAdUpGrow(id: number): void {
    watchVideo(AdConst.Type.GroupLiItemUpGrow, () => this.isNeedUpStar(id) && this.upgradeSuccess(id));
  }
  upgradeSuccess(id: number, count = 1): void {
    this.setRankById(id, this.getRankById(id) + count);
    // Belongs between the new rank and the event: GroupLiView reads the income while it handles
    // the event, and would show the old one.
    this.#reckon(id);
    qel.EventLemb.emit(GroupLiEvent.InvestmentItemsUpgrade, id);
    qel.AudioCtrl.playSound('LevelUp355');
  }

  // What is earned a second.
  getSecIncomeById(id: number): GBigNum {
    // An id that is not in the cache yet is reckoned on the spot. The clone keeps the cached
    // number apart from whatever a caller does with its own.
    return (this.#incomes.get(id) ?? this.#reckon(id)).clone();
  }
  getTotalSecIncomeSec(): GBigNum {
    return this.#sum(id => this.getSecIncomeById(id));
  }
  /**
   * The same function under a second name. It is not bound, so it has to be called on the manager.
   */
  getSecIncomePerSec = this.getTotalSecIncomeSec;
  /** Without promotions and prestige. */
  getTotalSecIncomeSecWithNoAnyAddition(): GBigNum {
    return this.#sum(id => this.#baseIncome(id).mul(this.getRankById(id)));
  }
  #sum(amountOf: (id: number) => GBigNum): GBigNum {
    return this.getVOList().reduce((sum, { id }) => sum.add(amountOf(id)), new GBigNum());
  }
  #baseIncome(id: number): GBigNum {
    return GBigNum.initWithExcelStr(this.getVOById(id)?.secIncomeSE ?? '0');
  }
  /** A plain rank adds the base once more, and a promotion multiplies all that came before. */
  #reckon(id: number): GBigNum {
    const rank = this.getRankById(id);
    let [factor, last] = [new GBigNum(), 0];
    for (const promotion of this.#promotions.filter(own => own.rank <= rank)) {
      // The promotion's own rank adds no base, hence the minus 1. At rank 40 with the defaults: (0
      // + 20 - 0 - 1) × 5 = 95, then (95 + 40 - 20 - 1) × 10 = 1140.
      factor = factor.add(promotion.rank - last - 1).mul(promotion.multiplier);
      last = promotion.rank;
    }
    const prestige = qel.IQMgr.getCurrAdditionWithSelfRadio();
    // Ranks since the last promotion add one base each, so rank 39 has the factor 95 + 19 = 114.
    // Rank 0 has 0, and a locked industry earns nothing.
    const income = this.#baseIncome(id)
      .mul(factor.add(rank - last))
      .mul(prestige);
    this.#incomes.set(id, income);
    return income;
  }
  #reckonAll(): void {
    for (const { id } of this.getVOList()) this.#reckon(id);
  }

  // What waits in the pot.
  getTotalSecIncome(): GBigNum {
    return GBigNum.initWithMathPowNumber(this.#info.totalIncome);
  }
  requireAcceptTotalSecIncome(): void {
    // The pot is emptied after the purse has taken the amount, so a refusal loses nothing.
    if (qel.ItemGameMgr.requireAddItem(Gold, this.getTotalSecIncome())) this.#setPot(new GBigNum());
  }
  /**
   * Each tick adds the income of one second, however long ago the last tick was. The event goes
   * out even while all industries are locked.
   */
  #tick(): void {
    if (this.getUnlockCount()) this.#setPot(this.getTotalSecIncome().add(this.getTotalSecIncomeSec()));
    qel.EventLemb.emit(GroupLiEvent.InvestmentItemsTotalSecInome, this.getTotalSecIncome());
  }
  #setPot(amount: GBigNum): void {
    // Stored in the form that getTotalSecIncome reads back with initWithMathPowNumber; the two
    // have to change together.
    this.#info.totalIncome = amount.getMathPowNumber();
    this.saveData();
  }
}
