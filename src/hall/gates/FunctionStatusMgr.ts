/*
 * Binds feature buttons to rows of the function status table and keeps them in step with the
 * player's progress. A binding goes into a list, is applied at once, and is applied again whenever
 * conditions change. A tap passes a fixed chain: status, company offer, conditions, door limit,
 * and only then the caller's callback. The query methods read the same table without touching the
 * buttons.
 */
import type { Conditions, DoorId, FunctionStatusRow } from '#data';
import type { Node } from '#engine';
import { type BaseComponent, EventSingleton, Log, qel, TipsUtils, tbl, ViewInfo, WEvent } from '#framework';

const FunctionOpenStatus = { Close: 0, Open: 1, CloseAndHide: 2, CloseAndClickShowTips: 3 } as const;

interface BoundButton {
  com: BaseComponent;
  btn: Node;
  key: DoorId;
  openClickCallback?: () => void;
  /** In place of the usual refusal. */
  notOpenClickCallback?: () => void;
}

/** The gates in front of the hall's features: who sees their buttons, and what a tap does. */
export class FunctionStatusMgr extends EventSingleton {
  btnInfoList: BoundButton[] = [];

  onMade(): void {
    this.eventOn(WEvent.ConditionChange, () => {
      // Bindings whose component or button is gone drop out first, so the loop touches no
      // destroyed node.
      this.btnInfoList = this.btnInfoList.filter(({ com, btn }) => com.isValid && btn.isValid);
      for (const info of this.btnInfoList) this.#apply(info);
    });
  }

  onClick(
    com: BaseComponent,
    btn: Node,
    key: DoorId,
    openClickCallback?: () => void,
    notOpenClickCallback?: () => void,
  ): void {
    const info = { com, btn, key, openClickCallback, notOpenClickCallback };
    // Binding the same component, button and key again replaces the old entry with its callbacks;
    // a difference in any of the three keeps both.
    const isOther = (own: BoundButton) => own.com !== com || own.btn !== btn || own.key !== key;
    this.btnInfoList = this.btnInfoList.filter(own => own.com.isValid && isOther(own));
    this.btnInfoList.push(info);
    this.#apply(info);
  }

  #apply(info: BoundButton): void {
    const { com, btn, key } = info;
    const row = tbl.FunctionStatusTable.findById(key);
    if (!row) Log.error('FunctionStatusMgr config == null,key = ', key);
    // A missing row counts as not shown. Past the return below the row is therefore known to
    // exist, inside the tap callback too.
    const isShown = !!row && this.isFunctionShow(key);
    btn.active = isShown && row.status !== FunctionOpenStatus.Close;
    if (!isShown) return;
    com.onClick(btn, () => {
      if (row.status === FunctionOpenStatus.Open) this.#enter(info, row);
      else if (row.tipsWord) TipsUtils.showTips(row.tipsWord);
    });
  }

  #enter({ key, openClickCallback, notOpenClickCallback }: BoundButton, row: FunctionStatusRow): void {
    // the offer comes before the feature's own conditions
    if (qel.BuyCompanyMgr.isForSale(key)) return qel.PopupLemb.showView(ViewInfo.BuyCompanyView, key);
    // With task 18 unfinished, a tap on FishView ends here and sends out ['完成任务18'], unless the
    // binding brought its own refusal.
    if (!qel.ConditionMgr.isConditionEnoughtWithConditionList(row.conditionList)) {
      if (notOpenClickCallback) notOpenClickCallback();
      else qel.EventLemb.emit(WEvent.ConditionNotEnough, row.conditionList);
      return;
    }
    // The binding's own refusal plays no part here: a door limit answers with its tip.
    if (row.doorLimit && !qel.DoorLimitMgr.isCanEnterDoor(row.doorLimit)) qel.DoorLimitMgr.showTips(row.doorLimit);
    else openClickCallback?.();
  }

  isFunctionOpen(key: DoorId): boolean {
    return this.#row(key)?.status === FunctionOpenStatus.Open;
  }
  /**
   * Leaves out the company offer and the door limit, so true does not yet mean that a tap gets in.
   */
  isFunctionOpenWithCondition(key: DoorId): boolean {
    const row = this.#row(key);
    return (
      row?.status === FunctionOpenStatus.Open && qel.ConditionMgr.isConditionEnoughtWithConditionList(row.conditionList)
    );
  }
  /**
   * Asks only the show conditions, not the status. A null or empty list counts as met.
   */
  isFunctionShow(key: DoorId): boolean {
    const row = this.#row(key);
    return !!row && qel.ConditionMgr.isConditionEnoughtWithConditionList(row.showConditionList);
  }
  getConditionList(key: DoorId): Conditions {
    return this.#row(key, 'getConditionList')?.conditionList ?? [];
  }
  /**
   * The asker only labels the log line; callers that leave it out are logged as isFunctionOpen.
   */
  #row(key: DoorId, asker = 'isFunctionOpen'): FunctionStatusRow | undefined {
    const row = tbl.FunctionStatusTable.findById(key);
    if (!row) Log.error(`FunctionStatusMgr ${asker} config == null,key = `, key);
    return row;
  }
}
