/*
 * Collects what the features ask the player for and answers what is still missing. The lists are
 * saved under the key of whoever asked, and `#needs` is a sum per item made from them after
 * loading and after each change, then announced by `ShoppingListRefresh`. Shops and draws use the
 * answers to pick a guaranteed item, and the weighted draws here can leave out task items that the
 * player already has.
 */
import type { Conditions, DrawRow } from '#data';
import { DataLemb, Item2DUtils, ItemConst, idOf, Log, listOf, qel, Random2DUtils, tupleOf, WEvent } from '#framework';

declare global {
  interface GameEvents {
    ShoppingListRefresh: [];
    /** After a change in the bag: everything that this manager can give is there. */
    ShoppingListFinishedList: [mgrName: string];
  }
}

export interface Need {
  id: number;
  amount: number;
}

/** What the player needs at the moment: one list from each who asks for something. */
export class ShoppingListMgr extends DataLemb {
  /**
   * Item id to the amount asked for over all lists. It isn't saved, and stays empty until
   * `GameInitReadyFinish`, while `getShoppingList` reads the saved lists directly.
   */
  #needs = new Map<number, number>();

  onMade(): void {
    this.init('ShoppingListMgr');
    this.eventOn(WEvent.GameInitReadyFinish, this.#sum);
  }
  get #info(): { shoppingList: [key: string, items: Need[]][] } {
    const needs = listOf({ id: idOf('ItemTable'), amount: 1 });
    return this.getValue('info', { shoppingList: listOf(tupleOf('', needs)) });
  }

  /** The first list under a key stays until it is cleared. */
  setShoppingList(key: string, items: Need[]): void {
    if (!key) return Log.error('ShoppingListMgr key == null');
    // A repeated call is ignored even with other items; to change a list, clear its key first.
    if (this.#info.shoppingList.some(([own]) => own === key)) return;
    this.#info.shoppingList.push([key, items]);
    this.saveData();
    // After the change to the list, because it adds up what is stored and its event makes
    // listeners read the new state.
    this.#sum();
    for (const { id } of items) qel.IconMgr.preloadIcon(id);
  }
  clearShoppingList(key: string): void {
    if (!key) return Log.error('ShoppingListMgr key == null');
    this.#info.shoppingList = this.#info.shoppingList.filter(([own]) => own !== key);
    this.saveData();
    this.#sum();
  }
  #sum(): void {
    // Has to start from nothing, since the loop adds to what is there. Lists asking for 2 and 3 of
    // one item give 5.
    this.#needs.clear();
    for (const { id, amount } of this.getShoppingList()) this.#needs.set(id, this.getItemNeedAmount(id) + amount);
    qel.EventLemb.emit('ShoppingListRefresh');
  }

  getShoppingList(): Need[] {
    return this.#info.shoppingList.flatMap(([, items]) => items);
  }
  /** What of it a manager's feature can give. */
  getShoppingListFrom(mgrName: string): Need[] {
    // The name comes in as text, so it may match no manager: that gives a warning and an empty
    // list. A manager that exists must have `getCareItemIdList`, or the call throws.
    const giver = (qel as Record<string, any>)[mgrName] as { getCareItemIdList(): number[] } | undefined;
    if (!giver) Log.warn('ShoppingListMgr 没有找到管理器', mgrName);
    const given = giver?.getCareItemIdList() ?? [];
    return this.getShoppingList().filter(({ id }) => given.includes(id));
  }
  hasNeedItem(): boolean {
    return this.getShoppingList().length > 0;
  }
  isItemNeeded(id: number): boolean {
    return this.#needs.has(id);
  }
  getItemNeedAmount(id: number): number {
    return this.#needs.get(id) ?? 0;
  }
  isItemEnough(id: number): boolean {
    // Measured against the sum of all lists: with 2 and 3 asked for, 4 held are not enough.
    return qel.ItemGameMgr.isItemEngouht(id, this.getItemNeedAmount(id));
  }

  /** What a paid draw gives for sure: the first that is still missing. */
  getCertainObtainItemId(rows: readonly { itemId: number }[]): number | null {
    return this.getOneCertainObtainItemIdThatIHasNone(rows.map(row => row.itemId));
  }
  getOneCertainObtainItemIdThatIHasNone(ids: readonly number[]): number | null {
    // The order of the ids decides. An item nobody needs is passed over even if none is held, and
    // null means that nothing needed is missing.
    return ids.find(id => this.isItemNeeded(id) && !this.isItemEnough(id)) ?? null;
  }

  getMatchConditionVOList<Row extends { conditionList: Conditions }>(rows: readonly Row[]): Row[] {
    return rows.filter(row => qel.ConditionMgr.isConditionEnoughtWithConditionList(row.conditionList));
  }
  /** Different rows, by chance. */
  getVOListByWeight<Row extends DrawRow>(
    rows: readonly Row[],
    field: 'weight' | 'adWeight' = 'weight',
    count = 1,
  ): Row[] {
    return Random2DUtils.randomVOListByVOList(rows, field, count);
  }
  /** Of task items one is enough. */
  getVOListByWeightIgnoreOwnTaskItem<Row extends DrawRow>(
    rows: readonly Row[],
    field?: 'weight' | 'adWeight',
    count?: number,
    ignoredItemId?: number,
  ): Row[] {
    // Only task items drop out once held; goods of other kinds can be drawn again.
    const isOwnTaskItem = (id: number) =>
      Item2DUtils.getConfig(id)?.type === ItemConst.ItemType.TaskItem && qel.ItemGameMgr.isItemEngouht(id, 1);
    // Without an `ignoredItemId` the comparison with undefined shuts out no row. Filtering comes
    // before the draw, so the weights count among the rows that are left.
    const left = rows.filter(({ itemId }) => itemId !== ignoredItemId && !isOwnTaskItem(itemId));
    // `field` or `count` left undefined falls back to the defaults there: one row, by `weight`.
    return this.getVOListByWeight(left, field, count);
  }
  getVOListByWeightIgnoreOwnTaskItemAndIgnoreOneItemId<Row extends DrawRow>(
    rows: readonly Row[],
    field: 'weight' | 'adWeight' | undefined,
    count: number | undefined,
    itemId: number,
  ): Row[] {
    return this.getVOListByWeightIgnoreOwnTaskItem(rows, field, count, itemId);
  }
}
