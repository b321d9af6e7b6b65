/*
 * Listens to the events by which a level describes itself and holds the answers for whoever asks
 * later. LevelEnter empties the record, so a level has to announce itself after that event. What
 * concerns the top bar's bottom and the tips position is handed on to qel.LevelTopBarData instead.
 */
import { DaskUtils, EventSingleton, Log, qel } from '#framework';

/** What the running level has announced about itself. */
export class LevelTmpDataLemb extends EventSingleton {
  #told: { addTime?: boolean; slots?: number; subLevel?: number; subLevels?: number; tip?: number } = {};

  onMade(): void {
    this.eventOn('LevelEnter', () => {
      Log.log('LevelTmpDataLemb  清理数据');
      this.#told = {};
    });
    this.eventOn('LevelNeedAddTimeBtn', () => {
      Log.log('LevelTmpDataLemb  需要加时');
      this.#told.addTime = true;
    });
    // A level that says false is stored as 0, while undefined means that it has said nothing.
    this.eventOn('LevelSlotBtn', slots => (this.#told.slots = slots || 0));
    this.eventOn('SubLevelID', index => (this.#told.subLevel = index));
    this.eventOn('SubLevelMaxID', count => (this.#told.subLevels = count));
    this.eventOn('IsDaRenWeb', answer => answer?.(DaskUtils.isDaRenWeb()));
    for (const name of ['SetTopBarBottomType', 'SetPoWuTipsPosition'] as const)
      qel.LevelTopBarData.addDataSourcesEvent(name, name);
  }

  needAddTimeBtn(): boolean {
    return !!this.#told.addTime;
  }
  needSlotBtn(): number | undefined {
    return this.#told.slots;
  }
  getSubLevelID(): number {
    return this.#told.subLevel ?? 1;
  }
  getMaxSubLevelID(): number {
    if (this.#told.subLevels === undefined) Log.warn('LevelTmpDataLemb maxSubLevelID == null');
    return this.#told.subLevels ?? 1;
  }
  /**
   * Set by a call and not by an event, yet forgotten at LevelEnter like the rest.
   */
  setSubLevelTipID(id: number): void {
    this.#told.tip = id;
  }
  getSubLevelTipID(): number | undefined {
    return this.#told.tip;
  }
}
