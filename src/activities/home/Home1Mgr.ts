/*
 * Keeps how far each chore has got in one saved record and answers the room's questions from it. A
 * request writes the record, saves it and sends an event, on which the parts of the room read it
 * again. Chores that use up an item finish only after the item has been taken from the bag.
 * Whether the room is warm is not stored but worked out from the window and the bed.
 */
import { DataLemb, ItemConst, qel, StdBool, tbl, ViewInfo, WEvent } from '#framework';
import { HomeConst, type HomeEvent } from './HomeConst.ts';

const { NoTrigger, Trigger, Finish } = HomeConst.TaskState;
const { BabyBed, LightGlass, Vase } = ItemConst.ItemId;

/** The chores of the first room: bed, window, stove, watch and radio. */
export class Home1Mgr extends DataLemb {
  onMade(): void {
    this.init('Home1Mgr');
    // taken from the room; a later sale finds it set already
    this.eventOn(WEvent.BagItemBNChange, ({ id }) => {
      if (id === Vase) this.#change({ TVHadFetch: StdBool.True }, 'Home1FetchVase');
    });
  }
  get #info() {
    return this.getValue('info', {
      windowState: NoTrigger as number,
      lightState: NoTrigger as number,
      TVState: NoTrigger as number,
      bedState: NoTrigger as number,
      TVHadFetch: StdBool.False as number,
      babyBedState: NoTrigger as number,
    });
  }
  /**
   * The event goes out last, so a listener that asks this manager already gets the new state.
   */
  #change(change: Partial<Record<string, number>>, event: HomeEvent): void {
    Object.assign(this.#info, change);
    this.saveData();
    qel.EventLemb.emit(event);
  }

  requireTriggerWarming(): void {
    this.#change({ windowState: Trigger }, 'Home1TriggerWarming');
  }
  /**
   * The window goes back to Trigger in the same change, so the bed has to come before the window:
   * after requireCloseWindow this would open the window chore again.
   */
  requireShowGoodBed(): void {
    this.#change({ bedState: Finish, windowState: Trigger }, 'Home1ShowGoodBed');
  }
  requireCloseWindow(): void {
    this.#change({ windowState: Finish }, 'Home1CloseWindow');
  }
  requireTriggerChangeLight(): void {
    this.#change({ lightState: Trigger }, 'Home1TriggerChangeLight');
  }
  requireChangeLight(): void {
    if (this.#take(LightGlass)) this.#change({ lightState: Finish }, 'Home1ChangeLight');
  }
  requireTriggerSellTV(): void {
    this.#change({ TVState: Trigger }, 'Home1TriggerSellVase');
  }
  /**
   * Changes no state itself: TVHadFetch is set by the bag listener in onMade, once a change of
   * Vase is reported.
   */
  requireFetchTV(): void {
    qel.PopupLemb.showView(ViewInfo.AcceptPropView, [{ id: Vase, num: 1 }]);
  }
  requireTriggerBuyBabyBed(): void {
    this.#change({ babyBedState: Trigger }, 'Home1TriggerBuyBabyBed');
  }
  requireUseBabyBed(): void {
    if (this.#take(BabyBed)) this.#change({ babyBedState: Finish }, 'Home1UseBabyBed');
  }
  /**
   * Nothing is removed when the check fails, and the caller finishes its chore only if the removal
   * succeeds too.
   */
  #take(item: number): boolean {
    return qel.ItemGameMgr.isItemEngouhtAndNotify(item, 1) && qel.ItemGameMgr.requireRemoveItem(item, 1);
  }

  isWindowHadClose(): boolean {
    return this.#info.windowState === Finish;
  }
  isBedGood(): boolean {
    return this.#info.bedState === Finish;
  }
  isWarming(): boolean {
    return this.isWindowHadClose() && this.isBedGood();
  }
  isBeforeTriggerWarming(): boolean {
    return this.#info.windowState === NoTrigger;
  }
  /**
   * Window 1 with bed 2 is still under way, and 2 with 2 is over. With the window at 0 it has not
   * begun, whatever the bed says.
   */
  isTriggerWarming(): boolean {
    return !this.isBeforeTriggerWarming() && !this.isWarming();
  }
  isLightTrigger(): boolean {
    return this.#info.lightState === Trigger;
  }
  isLightFinish(): boolean {
    return this.#info.lightState === Finish;
  }
  hasLightToChange(): boolean {
    return qel.ItemGameMgr.isItemEngouht(LightGlass, 1);
  }
  isVaseHadFetch(): boolean {
    return this.#info.TVHadFetch === StdBool.True;
  }
  isSellVaseTrigger(): boolean {
    return this.#info.TVState === Trigger;
  }
  isUseBabyBed(): boolean {
    return this.#info.babyBedState === Finish;
  }

  isShowBtnTips(): boolean {
    return this.isTriggerWarming();
  }
  getTipsStr(): string | undefined {
    return this.isTriggerWarming() ? tbl.TipsTable.findById('HomeTipsWarning')?.word : undefined;
  }
}
