/*
 * Keeps the buyer's one open request, the raises paid for by videos and the requests already
 * served. Only the id of the request is saved; its goods and texts are looked up in
 * tbl.NPCCollectTable. A new task or the end of a story talk leads to #pick, which opens the first
 * due request not yet served. Whoever changes the open request must call #post afterwards, or the
 * shopping list keeps the old goods.
 */
import type { NPCCollectRow } from '#data';
import {
  DataLemb,
  type GBigNum,
  Item2DUtils,
  ItemConst,
  idOf,
  Log,
  listOf,
  maybe,
  qel,
  tbl,
  WEvent,
  within,
} from '#framework';
import type { Need } from '../shopping/ShoppingListMgr.ts';

declare global {
  interface GameEvents {
    NPCCollectUploadItem: [];
    NPCCollectAdUpPrice: [];
    /** A request was seen for the first time. */
    NPCCollectBtnClick: [];
  }
}

const shoppingKey = 'NPCCollect';
/**
 * Index 0 is the basic raise, 1 the raise for each video and 2 the number of videos allowed.
 */
const tuned = (index: number, fallback: number): number =>
  qel.PublicMgr.getConfigParam1WithIndex('NPCCollectAdUpPrecent', index, fallback);
const isDue = (row: NPCCollectRow): boolean => qel.ConditionMgr.isConditionEnoughtWithConditionList(row.conditionList);

/** The buyer asks for one set of goods at a time, and pays more than they are worth. */
export class NPCCollectMgr extends DataLemb {
  /** By request; forgotten with the run, so that the dot reminds the player. */
  readonly #seen = new Map<number | null, boolean>();

  onMade(): void {
    this.init('NPCCollectMgr');
    this.eventOn(WEvent.GameInitReadyFinishLazy, () => {
      this.#closeOutdated();
      this.#post();
      // only then is the current task known for sure
      this.registerTimer(this.#followTask, this, 0.5, 1);
    });
    this.eventOn('StoryTalkFinish', this.#pick);
    this.eventOn('MainTaskNextTask', this.#followTask);
  }
  get #info() {
    // A collectId of null means that no request is open.
    return this.getValue('info', {
      collectId: maybe(0),
      adTime: within(0, tuned(2, 5)),
      uploadIdList: listOf(idOf('NPCCollectTable')),
    });
  }
  get #request(): NPCCollectRow | undefined {
    return tbl.NPCCollectTable.findFirst(({ id }) => this.isCurCollect(id));
  }

  #followTask(): void {
    this.#closeOutdated();
    this.#pick();
  }
  /** Raises that were paid for stay for the next request. */
  #closeOutdated(): void {
    // An id that no longer has a row in the table counts as outdated too, because #request is then
    // undefined.
    if (this.#info.collectId !== null && !(this.#request && isDue(this.#request))) this.#open(null);
  }
  #pick(): void {
    const { collectId } = this.#info;
    // An open request is never replaced here; it has to be served or closed first.
    if (collectId !== null) Log.warn('NPCCollectMgr 已经触发 收购 ID', collectId);
    else this.#open(tbl.NPCCollectTable.findFirst(row => !this.hadUpload(row.id) && isDue(row))?.id ?? null);
    this.#post();
  }
  #open(id: number | null): void {
    this.#info.collectId = id;
    this.saveData();
  }
  #post(): void {
    // Cleared in any case, so that nothing stays on the list when there is no request.
    qel.ShoppingListMgr.clearShoppingList(shoppingKey);
    if (this.hasNeededItem()) qel.ShoppingListMgr.setShoppingList(shoppingKey, this.getCurNeedItemList());
  }

  getCurrCollectId(): number | null {
    return this.#info.collectId;
  }
  isCurCollect(id: number): boolean {
    return this.#info.collectId === id;
  }
  hadUpload(id: number): boolean {
    return this.#info.uploadIdList.includes(id);
  }
  getExcelItemList(): NPCCollectRow['itemList'] {
    return this.#request?.itemList ?? [];
  }
  getCurNeedItemList(): Need[] {
    // The table holds pairs of id and amount, turned into numbers for the shopping list.
    return this.getExcelItemList().map(([id, amount]) => ({ id: Number(id), amount: Number(amount) }));
  }
  hasNeededItem(): boolean {
    return this.getExcelItemList().length > 0;
  }
  getCurTitle(): string {
    return this.#request?.name ?? '';
  }
  getBubble(): string {
    return this.#request?.bubble ?? '';
  }

  /** 0.5 is half as much again. */
  getUpPrecent(): number {
    // With the fallback values the raise is 0.1 without a video, 0.5 after one and 2.1 after five.
    return tuned(0, 0.1) + tuned(1, 0.4) * this.#info.adTime;
  }
  getCollectPrice(id: number, count: number): GBigNum {
    // Goods worth 100 bring 150 after one video, by the fallback values.
    return Item2DUtils.getSellPrice(id, count).mul(1 + this.getUpPrecent());
  }
  getCurCollectTotalGold(): GBigNum {
    return Item2DUtils.getItemListSellPrice(this.getCurNeedItemList()).mul(1 + this.getUpPrecent());
  }
  canAdUpPrice(): boolean {
    return this.#info.adTime < tuned(2, 5);
  }
  requireAdUpPrice(): void {
    // The view asks before the video and this asks after it, since the limit may have been reached
    // in between.
    if (!this.canAdUpPrice()) return Log.warn('NPCCollectMgr 不能广告升价');
    this.#info.adTime++;
    this.saveData();
    qel.EventLemb.emit('NPCCollectAdUpPrice');
  }

  canUploadItems(): boolean {
    return this.hasNeededItem() && qel.ItemGameMgr.isItemListEoughtWithExcleFormat(this.getExcelItemList());
  }
  requireUploadItem(): void {
    if (!this.canUploadItems()) return;
    // Read before anything changes: once adTime is 0 and the request is closed, the row is gone
    // and the raises no longer count.
    const [{ id, itemList }, total] = [this.#request!, this.getCurCollectTotalGold()];
    qel.ItemGameMgr.requireRemoveItemListWithExcleFormat(itemList);
    qel.ItemGameMgr.requireAddItemAndNotify(ItemConst.ItemId.Gold, total);
    this.#info.uploadIdList.push(id);
    this.#info.adTime = 0;
    // Saves as well, so the served id and the reset raises above must be set before it.
    this.#open(null);
    this.#post();
    qel.EventLemb.emit('NPCCollectUploadItem');
    qel.EventLemb.emit(WEvent.HallTopUIFlyMoney);
  }

  setBtNPCClick(isSeen: boolean): void {
    // Asks whether the request has an entry at all, so even a first call with false counts as the
    // first time. The event follows the set, and listeners read the new state.
    const isFirst = !this.#seen.has(this.#info.collectId);
    this.#seen.set(this.#info.collectId, isSeen);
    if (isFirst) qel.EventLemb.emit('NPCCollectBtnClick');
  }
  isBtnNPCClick(): boolean {
    return this.#seen.get(this.#info.collectId) ?? false;
  }
}
