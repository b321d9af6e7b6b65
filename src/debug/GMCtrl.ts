/*
 * Keeps numeric overrides in memory and opens the testers' panel when the event asks for it and
 * the player's tags allow it.
 */
import { EventSingleton, type GMKey, qel, ViewDisplaySttgRightNow, ViewInfo, WEvent } from '#framework';

/** What testers have overridden, until the next start, and who may open their panel. */
export class GMCtrl extends EventSingleton {
  /**
   * Keyed by name, so two key objects with the same name share one value.
   */
  #overrides = new Map<string, number>();

  onMade(): void {
    this.eventOn(WEvent.ShowGMView, this.showGMView);
  }

  setVal(key: GMKey, value: number): void {
    this.#overrides.set(key.name, value);
  }
  getVal(key: GMKey): number | undefined {
    // `??` lets an override of 0 stand, where `||` would fall back to the default.
    return this.#overrides.get(key.name) ?? key.default;
  }

  isBanShowGMView(): boolean {
    return !qel.SdkTagMgr.isKOL() && !qel.SdkTagMgr.isTester();
  }
  showGMView(): void {
    // A tester passes the first check but is still turned away if `TagLemb` reports a KOL.
    if (this.isBanShowGMView() || qel.TagLemb.isKOL()) return;
    qel.PopupLemb.showView(ViewInfo.GMView, null, { sttg: new ViewDisplaySttgRightNow(0.2) });
  }
}
