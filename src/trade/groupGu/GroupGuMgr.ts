/*
 * Runs the negotiation for the group and the income it yields, on one saved record, #info.
 * requireTalkTo takes the fee and starts the single talk. The tick moves its clock, and free,
 * bought and video events go through _triggerRandomEventByEventTypeList, which stores the event,
 * moves the partner's progress and then tests for the goal. A talk ends by running out short of
 * the goal or, once won, by requireCtrlParner, which hands over the share and reworks the income
 * rate. Views read the getters and hear of changes through events sent after the record has
 * changed.
 */
import type { GroupGuEventRow, GroupGuPartnerRow } from '#data';
import {
  DataLemb,
  GBigNum,
  ItemConst,
  idOf,
  Log,
  listOf,
  qel,
  Random2DUtils,
  savedAmount,
  TipsHelper,
  TipsUtils,
  tbl,
  tupleOf,
  WEvent,
  within,
} from '#framework';
import { type Placement, watchVideo } from '#host';
import { GroupGuConst } from './GroupGuConst.ts';

const { EventType, Goal } = GroupGuConst;
const { Gold } = ItemConst.ItemId;
const anyType = Object.values(EventType);
const hero = '顾冬生';
/** The seconds of a talk at which an event comes for free. */
const freeEventTimes = [0, 50, 100];
/** The row of ranges for what a video brings. */
const rewardedRange = 8888;
/** The talk's clock between talks. */
const cleared = -1;

const partnerId = idOf('GroupGuPartnerTable');
const eventId = idOf('GroupGuEventTable');
/**
 * The record's shape and its starting values. Its freeEventTimes is a count, from 0 to 3, of the
 * free events already given, and serves as the index into the module's list of the same name.
 */
const saved = {
  controlIdList: listOf(partnerId),
  /** At the goal, and not yet taken over. */
  finishIdList: listOf(partnerId),
  /** One at most. */
  talkingIdList: listOf(partnerId),
  curTalkingEventInfoList: listOf(tupleOf<[id: number, change: number, index: number]>(eventId, 0, 0)),
  finishActionEventInfoList: listOf(tupleOf<[id: number, index: number]>(eventId, 0)),
  talkingTime: 0,
  freeEventTimes: within(0, freeEventTimes.length),
  talkingProgress: listOf(tupleOf<[id: number, progress: number]>(partnerId, within(0, Goal))),
  secIncome: savedAmount,
};

export interface EventText {
  id: number;
  desc: string;
  /** It is a rumour, which reads `actionDesc` until it is resolved. */
  isActionBtn: boolean;
  actionDesc?: string;
}

/**
 * An unknown id is logged and gives undefined, so callers bring their own fallback: a price or
 * share of 0, no event groups, or a refusal.
 */
const partnerOf = (id: number): GroupGuPartnerRow | undefined => {
  const row = tbl.GroupGuPartnerTable.findById(id);
  if (!row) Log.error('GroupGuMgr 找不到股东', id);
  return row;
};
const isRumour = (row: GroupGuEventRow): boolean => row.eventType === EventType.Action;

/** The group that the player wins back in timed talks, partner by partner. His share of it earns into a pot. */
export class GroupGuMgr extends DataLemb {
  /**
   * The rate per second as last worked out. It isn't saved, so it has to be refreshed at the start
   * of the game and whenever the share changes.
   */
  #secIncome = new GBigNum();

  onMade(): void {
    this.init('GroupGuMgr');
    this.eventOn(WEvent.GameInitReadyFinish, () => {
      this.refreshSecIncome();
      this.registerTimer(this.#tick, this, 1);
    });
  }
  get #info(): typeof saved {
    return this.getValue('info', saved);
  }
  get #talkingId(): number | undefined {
    return this.#info.talkingIdList[0];
  }
  get #talkLength(): number {
    return qel.PublicMgr.getConfigParam1WithIndex('GroupGuAllTalkingTime', 0, 180);
  }

  /**
   * The talk's clock moves by the time elapsed, but the pot gains one second's income per tick,
   * however long the tick was: after a single tick of 3600 seconds it holds one second more.
   * Without a share the rate is zero, and the pot is left alone.
   */
  #tick(elapsed: number): void {
    if (this.#talkingId) this.#runTalk(this.#talkingId, elapsed);
    if (!this.#secIncome.sign()) return;
    this.#info.secIncome = this.getTotalSecIncome().add(this.getSecIncomeCache()).getMathPowNumber();
    this.saveData();
  }

  // Who owns what, as fractions of the group.
  isControl(id: number): boolean {
    return this.#info.controlIdList.includes(id);
  }
  /**
   * The percents are added first and divided once, so 69 gives exactly 0.69 and no rounding errors
   * build up from adding fractions.
   */
  getMyStockPrecent(): number {
    const won = tbl.GroupGuPartnerTable.findAll(({ id }) => this.isControl(id));
    return won.reduce((sum, row) => sum + row.stockPrecent, 0) / 100;
  }
  getStockPrecent(id: number): number {
    return this.isControl(id) ? 0 : (partnerOf(id)?.stockPrecent ?? 0) / 100;
  }
  /**
   * The first partner in table order whom the player hasn't won, whatever the size of his share.
   * It is undefined once all are won, and then the player leads with a share of 1.
   */
  get #leader(): GroupGuPartnerRow | undefined {
    return tbl.GroupGuPartnerTable.VOList.find(({ id }) => !this.isControl(id));
  }
  getLeaderId(): number | null {
    return this.#leader?.id ?? null;
  }
  getLeaderName(): string {
    return this.#leader?.name ?? hero;
  }
  getLeaderStockPrecent(): number {
    return this.#leader ? this.getStockPrecent(this.#leader.id) : 1;
  }
  IamTheLeader(): boolean {
    return !this.#leader;
  }

  // A talk, from its fee to its end.
  getTalkPrice(id: number): GBigNum {
    return GBigNum.initWithExcelStr(partnerOf(id)?.talkPrice ?? 0);
  }
  /**
   * A bought event costs as much as the talk itself. The method is taken over unbound, which works
   * because getTalkPrice doesn't use `this`.
   */
  getPayEventGold = this.getTalkPrice;
  isEnoughtConditionTalkTo(id: number): boolean {
    const partner = partnerOf(id);
    return !!partner && this.getMyStockPrecent() >= partner.minStockPrecent / 100;
  }
  isEnoughtMoneyTalkTo(id: number): boolean {
    return qel.ItemGameMgr.isItemEngouht(Gold, this.getTalkPrice(id));
  }
  isTalking(id: number): boolean {
    return this.#info.talkingIdList.includes(id);
  }
  isFinishTalk(id: number): boolean {
    return this.#info.finishIdList.includes(id);
  }
  isTalkOver(): boolean {
    return this.getRemainTimeById() <= 0;
  }
  /** Of the one running talk; negative while a won talk waits past its end. */
  getRemainTimeById(): number {
    const { talkingTime } = this.#info;
    return talkingTime === cleared ? 0 : this.#talkLength - talkingTime;
  }
  /** It is kept from one talk to the next. */
  getProgressByPartnerId(id: number): number {
    return this.#progressOf(id)[1];
  }
  /**
   * Makes the entry at the first request, so even reading a progress can write and save. It hands
   * out the list's own entry, because #advance writes the new progress straight into it.
   */
  #progressOf(id: number): [id: number, progress: number] {
    const { talkingProgress } = this.#info;
    const entry = talkingProgress.find(([own]) => own === id);
    if (entry) return entry;
    talkingProgress.push([id, 0]);
    this.saveData();
    return talkingProgress.at(-1)!;
  }

  requireTalkTo(id: number): void {
    const partner = partnerOf(id);
    if (!partner) return;
    if (this.#talkingId) return TipsUtils.showTips('正在和其他股东谈判，专注些吧');
    if (!this.isEnoughtConditionTalkTo(id))
      return TipsUtils.showTips(`股权达到${partner.minStockPrecent}%，可对该股东发起谈判`);
    if (!this.isEnoughtMoneyTalkTo(id)) return TipsUtils.showTips('钱不够，可以去资产交易所看看');
    // The fee goes only after every refusal has been ruled out, and #setTalk then saves the talk
    // it paid for.
    qel.ItemGameMgr.requireRemoveItem(Gold, this.getTalkPrice(id));
    this.#setTalk([id], 0);
    qel.EventLemb.emit('GroupGuEventRequireTalkTo', id);
  }
  #runTalk(id: number, elapsed: number): void {
    const info = this.#info;
    info.talkingTime += elapsed;
    this.saveData();
    // A tick brings one event at most, and the talk can end only on a tick that brings none. If a
    // new talk's first tick lasts 200 seconds, that tick and the next two bring the events due at
    // 0, 50 and 100, and the fourth ends a talk of 180 seconds. After the third event the index
    // finds nothing, and infinity stops further ones.
    if (info.talkingTime >= (freeEventTimes[info.freeEventTimes] ?? Number.POSITIVE_INFINITY)) {
      info.freeEventTimes++;
      this._triggerRandomEventByEventTypeList(anyType);
    } else if (this.isTalkOver() && !this.isFinishTalk(id)) {
      this.#clearTalk(id);
      qel.EventLemb.emit('GroupGuEventClearTalk');
    }
  }
  requireCtrlParner(id: number): void {
    if (!this.isFinishTalk(id)) return TipsUtils.showTips('还没有完成收购');
    const info = this.#info;
    // The partner changes lists before #clearTalk, whose save then covers both changes and whose
    // event finds him already won. The rate comes after, since it is worked out from
    // controlIdList.
    info.controlIdList.push(id);
    info.finishIdList = info.finishIdList.filter(own => own !== id);
    this.#clearTalk(id);
    this.refreshSecIncome();
    qel.EventLemb.emit('GroupGuEventControlParner', id);
    TipsHelper.showWarnView('完成谈判，获得股份', '确定');
  }
  #clearTalk(id: number): void {
    this.#setTalk([], cleared);
    qel.EventLemb.emit('GroupGuEventTalkFinish', id);
  }
  /**
   * Used for the start and the end alike: both drop the events, the resolved rumours and the count
   * of free events. The partners' progress is left as it is.
   */
  #setTalk(talkingIdList: number[], talkingTime: number): void {
    const nothingYet = { curTalkingEventInfoList: [], finishActionEventInfoList: [], freeEventTimes: 0 };
    Object.assign(this.#info, { talkingIdList, talkingTime }, nothingYet);
    this.saveData();
  }
  /** For the talk that runs now: once it has ended the reward is of no use, even if another runs by then. */
  watchVideo(video: Placement, reward: () => void): void {
    // #setTalk puts in a new array for each talk, so the array itself identifies the talk, even
    // against a later one with the same partner. Replacing talkingIdList in the middle of a talk
    // would make its videos worthless.
    const talk = this.#info.talkingIdList;
    watchVideo(video, () => {
      if (talk.length && talk === this.#info.talkingIdList) reward();
    });
  }

  // What happens in a talk. An event is known by its id and its place among the talk's events.
  getEventTextConfigList(): EventText[] {
    // Oldest first, so an entry's position here is the index that isFinishEvent and
    // requireFinishEvent expect.
    return this.#info.curTalkingEventInfoList.map(([id]) => {
      const row = tbl.GroupGuEventTable.findById(id)!;
      return {
        id,
        desc: row.lastDesc,
        isActionBtn: isRumour(row),
        ...(isRumour(row) && { actionDesc: row.actionDesc }),
      };
    });
  }
  /**
   * The same event can come more than once in a talk, so the id alone wouldn't tell which one is
   * meant.
   */
  #eventAt(id: number, index: number) {
    return this.#info.curTalkingEventInfoList.find(([own, , place]) => own === id && place === index);
  }
  getEventChangeProcessById(id: number, index: number): number {
    return this.#eventAt(id, index)?.[1] ?? 0;
  }
  isFinishEvent(id: number, index: number): boolean {
    return this.#info.finishActionEventInfoList.some(([own, place]) => own === id && place === index);
  }

  requirePayEvent(id: number): void {
    // Tested before the fee, so that nothing is paid when there is no talk to bring the event to.
    if (!this.isTalking(id)) return Log.error('GroupGuMgr 没有在和该股东谈判', id);
    const fee = this.getPayEventGold(id);
    if (!qel.ItemGameMgr.isItemEngouhtAndNotify(Gold, fee)) return;
    qel.ItemGameMgr.requireRemoveItem(Gold, fee);
    this._triggerRandomEventByEventTypeList(anyType);
  }
  requirePayEventAd(): void {
    this._triggerRandomEventByEventTypeList([EventType.Add], true);
  }
  /** Resolves a rumour of the running talk, once. */
  requireFinishEvent(id: number, index: number): void {
    const [event, row, partner] = [this.#eventAt(id, index), tbl.GroupGuEventTable.findById(id), this.#talkingId];
    if (!event || !row || !partner || !isRumour(row)) return Log.error('GroupGuMgr 谈判中没有这条消息', id, index);
    if (this.isFinishEvent(id, index)) return;
    // Marked before #advance, which saves the mark together with the progress and tells the views,
    // so they already draw the rumour as resolved.
    this.#info.finishActionEventInfoList.push([id, index]);
    event[1] = this.getEventWillChangeProcess(row, this.getProgressByPartnerId(partner));
    this.#advance(partner, id, event[1]);
    qel.EventLemb.emit('GroupGuEventUpdateEventFinished', id);
    this.#checkFinish(partner);
  }

  _triggerRandomEventByEventTypeList(types: readonly number[], isRewarded = false): void {
    const id = this.#talkingId;
    if (!id) return Log.error('GroupGuMgr 没有正在进行的谈判');
    const groups = partnerOf(id)?.eventGroupList ?? [];
    const rows = tbl.GroupGuEventTable.findAll(row => groups.includes(row.groupId) && types.includes(row.eventType));
    const [row] = Random2DUtils.randomVOListByVOList(rows, 'weight');
    if (!row) return Log.error('GroupGuMgr 没有可触发的事件', id, types);
    const change = isRumour(row) ? 0 : this.getEventWillChangeProcess(row, this.getProgressByPartnerId(id), isRewarded);
    const events = this.#info.curTalkingEventInfoList;
    // The length is read before the push, so the place equals the position in the list: a fourth
    // event gets 3.
    events.push([row.id, change, events.length]);
    this.#advance(id, row.id, change);
    this.#checkFinish(id);
  }
  /** The nearer the goal, the smaller the steps; only what a video brings stays large. */
  getEventWillChangeProcess(row: GroupGuEventRow, progress: number, isRewarded = false): number {
    const isEarned = isRewarded || isRumour(row);
    // The last band that starts at or below the progress wins, so the table has to list its bands
    // in rising order. With a band from 30, a progress of 29.9 still gets the one before and 30
    // gets the new one. A rumour or a video's event skips the bands and takes the rewarded row.
    const band = tbl.GroupGuRangeTable.VOList.findLast(({ id, precent }) =>
      id === rewardedRange ? isEarned : !isEarned && precent <= Math.max(0, progress),
    );
    if (!band) {
      Log.error('GroupGuMgr 找不到进度范围', progress);
      return 0;
    }
    const step = Random2DUtils.randFloat(...band.range);
    return row.eventType === EventType.Sub && !isEarned ? -step : step;
  }
  #advance(id: number, event: number, change: number): void {
    const entry = this.#progressOf(id);
    // Only the progress is clamped; the event keeps its full change. From 98, a step of 5 gives
    // 100 while the event still reads +5.
    entry[1] = Math.min(Goal, Math.max(0, entry[1] + change));
    this.saveData();
    qel.EventLemb.emit('GroupGuEventUpdateEvent', event);
  }
  /**
   * Runs after #advance, so listeners hear of the update before the partner counts as finished. He
   * is listed once, but the event is sent again for each later step that finds him at the goal.
   */
  #checkFinish(id: number): void {
    if (this.getProgressByPartnerId(id) < Goal) return;
    if (!this.isFinishTalk(id)) this.#info.finishIdList.push(id);
    this.saveData();
    qel.EventLemb.emit('GroupGuEventFinishParner', id);
  }

  // What the share earns a second, and the pot.
  getSecIncome(): GBigNum {
    const whole = qel.PublicMgr.getConfigParam2WithIndex('GroupGuSecIncomeParam', 0, '1|10');
    return GBigNum.initWithExcelStr(whole).mul(this.getMyStockPrecent());
  }
  /**
   * A copy, so that a caller's arithmetic can't alter the rate kept here.
   */
  getSecIncomeCache(): GBigNum {
    return this.#secIncome.clone();
  }
  refreshSecIncome(): void {
    this.#secIncome = this.getSecIncome();
    qel.EventLemb.emit('GroupGuEventUpdateSecIncome');
  }
  getTotalSecIncome(): GBigNum {
    return GBigNum.initWithMathPowNumber(this.#info.secIncome);
  }
  requireAcceptTotalSecIncome(): void {
    // a pot that can't be paid stays full
    if (!qel.ItemGameMgr.requireAddItem(Gold, this.getTotalSecIncome())) return;
    this.#info.secIncome = { num: 0, pow: 0 };
    this.saveData();
  }
}
