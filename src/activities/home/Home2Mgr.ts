/*
 * Runs the treatment from its start to the last remedy and saves each step as a mark of its own.
 * Each request stores its mark before it sends the event, so listeners see the new state.
 * HallTopUIView is closed at the start and shown again by the last remedy or by going back home. A
 * treatment that was begun but not finished counts as not started once the game is ready again.
 */
import { DataLemb, qel, StdBool, tbl, ViewInfo, WEvent } from '#framework';

const { True, False } = StdBool;

interface Info {
  isStartBaoZa: number;
  isFinishBaoZa: number;
  /**
   * The marks of the remedies are missing from a new record; the getters compare with True, so a
   * missing mark reads as unused.
   */
  useShuangYangShui?: number;
  useHongYaoShui?: number;
  useShaBu?: number;
  useYiMiao?: number;
}

/** First aid in the second room: four remedies, one after the other. */
export class Home2Mgr extends DataLemb {
  onMade(): void {
    this.init('Home2Mgr');
    this.eventOn(WEvent.GameInitReadyFinish, () => {
      if (this.isStartBaoZa() && !this.isFinishBaoZa()) this.#change({ isStartBaoZa: False });
    });
  }
  get #info(): Info {
    return this.getValue('info', { isStartBaoZa: False, isFinishBaoZa: False });
  }
  #change(change: Partial<Info>): void {
    Object.assign(this.#info, change);
    this.saveData();
  }

  requireStartBaoZha(): void {
    this.#change({ isStartBaoZa: True });
    qel.EventLemb.emit('Home2StartBaoZha');
    qel.PopupLemb.closeView(ViewInfo.HallTopUIView);
  }
  requireUseShuangYangShui(): void {
    this.#change({ useShuangYangShui: True });
    qel.EventLemb.emit('Home2UseShuangYangShui');
  }
  requireUseHongYaoShui(): void {
    this.#change({ useHongYaoShui: True });
    qel.EventLemb.emit('Home2UseHongYaoShui');
  }
  requireUseShaBu(): void {
    this.#change({ useShaBu: True });
    qel.EventLemb.emit('Home2UseShaBu');
  }
  /**
   * This remedy alone ends the treatment, in the same change as its own mark. The other three are
   * not checked here, so the caller has to keep the order.
   */
  requireUseYiMiao(): void {
    this.#change({ useYiMiao: True, isFinishBaoZa: True });
    // first the room, then the tasks
    qel.EventLemb.emit('Home2FinishBaoZha');
    qel.EventLemb.emit('Home2FinishBaoZhaLazy');
    qel.PopupLemb.showView(ViewInfo.HallTopUIView);
  }
  /** Only for this run: what is saved stays. */
  requireBackHome(): void {
    Object.assign(this.#info, {
      isStartBaoZa: False,
      isFinishBaoZa: False,
      useShuangYangShui: False,
      useHongYaoShui: False,
      useShaBu: False,
      useYiMiao: False,
    });
    qel.EventLemb.emit('Home2BackHome');
    qel.PopupLemb.showView(ViewInfo.HallTopUIView);
  }

  getBaoZaItemIdList(): number[] {
    return [504, 505, 506, 507];
  }
  /** Tells of the first that is missing. */
  canStartBaoZaAndNotify(): boolean {
    // The search stops at the first item that fails, so a player who lacks several gets one
    // notice.
    return this.getBaoZaItemIdList().every(id => qel.ItemGameMgr.isItemEngouhtAndNotify(id, 1));
  }
  isStartBaoZa(): boolean {
    return this.#info.isStartBaoZa === True;
  }
  isFinishBaoZa(): boolean {
    return this.#info.isFinishBaoZa === True;
  }
  isUseShuangYangShui(): boolean {
    return this.#info.useShuangYangShui === True;
  }
  isUseHongYaoShui(): boolean {
    return this.#info.useHongYaoShui === True;
  }
  isUseShaBu(): boolean {
    return this.#info.useShaBu === True;
  }
  getTipsStr(): string | undefined {
    return tbl.TipsTable.findById('HomeTipsBaoZa')?.word;
  }
}
