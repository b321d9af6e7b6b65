import type { Node } from '#engine';
import { DataLemb, GuideConst, mapOf, qel, StdBool, ViewInfo, WEvent } from '#framework';
import { GuideEventMgr } from './GuideEventMgr.ts';
import { formerSteps, type GuideInfo, GuideInfoArr } from './GuideInfoArr.ts';
import type { GuideTaskBase } from './GuideTaskBase.ts';
import { holdsWatch } from './holds.ts';

declare global {
  interface GameEvents {
    /** A button that the guide may point at was tapped. */
    GuideClickGuideBtnWithID: [stepId: number, button?: Node | null];
    GuideFinishGuideWithID: [stepId: number];
  }
}

const { G203, G204, G205, G207, G303, G304, G306, G405 } = GuideConst.ID;
const version = 3;
/** The oldest records name no version. */
const saved = { version: 1, guideMap: mapOf(0), versionMap: mapOf(mapOf(0)), isFinish: StdBool.False as number };

type OnCounted = (isFinished: boolean) => void;

/** How far the guide has come: a count for each step. The last step finishes all. */
export class GuideCtrl extends DataLemb {
  /** The step that was shown last, and how it is shown again after something came between. */
  #current: { id: number; guideCb?: () => void } = { id: -1 };
  readonly #tasks = new Map<number, GuideTaskBase>();

  onMade(): void {
    this.init('GuideCtrl');
    this.#mend();
    // the record may have come from the cloud meanwhile
    this.eventOn(WEvent.GameInitReadyFinish, this.#mend);
    this.eventOn(WEvent.GameInitReadyFinish, this.#leadToStallAgain);
    new GuideEventMgr().listen(this);
  }
  destroy(): void {
    super.destroy();
    for (const task of this.#tasks.values()) task.destroy();
  }
  get #info(): typeof saved {
    return this.getValue('info', saved);
  }

  requireClickGuide(id: number, onCounted?: OnCounted, onFinishedBefore?: () => void): void {
    if (this.isFinisedGuide(id)) return onFinishedBefore?.();
    this.setGuideMapDataById(id, this.getGuideMapDataById(id) + 1);
    const isFinished = this.isFinisedGuide(id);
    onCounted?.(isFinished);
    if (!isFinished) return;
    this.dotGuideByGuideId(id);
    qel.EventLemb.emit('GuideFinishGuideWithID', id);
  }
  /** For steps that show nothing. */
  requireReportGuide = this.requireClickGuide;

  /** Without a report and without an event. */
  requireMakeGuideFinishById(id: number, onCounted?: OnCounted, onFinishedBefore?: () => void): void {
    const row = this.getGuideInfoById(id);
    if (!row) return;
    if (this.isFinisedGuide(id)) return onFinishedBefore?.();
    this.setGuideMapDataById(id, row.times);
    onCounted?.(true);
  }
  requireFinishedAllGuide(): void {
    if (this.isFinishedAll()) return;
    this.#finishAll();
    if (qel.PopupLemb.isViewShowing(ViewInfo.GuideView)) qel.PopupLemb.closeView(ViewInfo.GuideView);
    qel.MainTaskMgr.requireTriggerFirstTask();
  }

  isFinisedGuide(id: number): boolean {
    const row = this.getGuideInfoById(id);
    return this.isFinishedAll() || (!!row && this.getGuideMapDataById(id) >= row.times);
  }
  isFinishedAll(): boolean {
    return this.#info.isFinish === StdBool.True;
  }
  getGuideMapDataById(id: number): number {
    return this.#info.versionMap[version]?.[id] ?? 0;
  }
  setGuideMapDataById(id: number, count = 0): void {
    const { versionMap } = this.#info;
    versionMap[version] = { ...versionMap[version], [id]: count };
    this.saveData();
    if (this.isFinisedGuide(G405)) this.#finishAll();
  }
  getGuideInfoById(id: number): GuideInfo | null {
    return GuideInfoArr.find(row => row.id === id) ?? null;
  }
  getCuideClickMaxTimesById(id: number): number {
    return this.getGuideInfoById(id)?.times ?? 0;
  }
  dotGuideByGuideId(id: number): void {
    const dotID = this.getGuideInfoById(id)?.dotID;
    if (dotID) qel.RecorderLemb.dotGuide('', dotID);
  }

  setCurrGuideData(id: number, guideCb?: () => void): void {
    this.#current = { id, guideCb };
  }
  getCurrGuideData(): { id: number; guideCb?: () => void } {
    return this.#current;
  }
  /** A step goes on hearing its button when its popup is gone; of two, one tap would count twice. */
  keepTask(task: GuideTaskBase): void {
    this.#tasks.get(task.id)?.destroy();
    this.#tasks.set(task.id, task);
  }

  #finishAll(): void {
    this.#info.isFinish = StdBool.True;
    this.saveData();
  }
  #mend(): void {
    this.#migrate();
    if (this.isFinishedAll()) return;
    if (this.isFinisedGuide(G405)) return this.#finishAll();
    // every start is at home: the store has been left, and a way that was begun begins anew
    if (this.isFinisedGuide(G205)) this.requireMakeGuideFinishById(G207);
    else for (const id of [G203, G204]) this.#undo(id);
  }
  /** Until the watch is sold, a new start leads to where it lies, or with it to the stall. */
  #leadToStallAgain(): void {
    if (!this.isFinisedGuide(G306)) this.#undo(holdsWatch() ? G304 : G303);
  }
  #undo(id: number): void {
    if (this.getGuideMapDataById(id)) this.setGuideMapDataById(id, 0);
  }
  #migrate(): void {
    const info = this.#info;
    if (info.version === version) return;
    if ([1, 2].includes(info.version))
      for (const [former, ids] of Object.entries(formerSteps))
        if (info.guideMap[former] > 0) for (const id of ids) this.requireMakeGuideFinishById(id);
    Object.assign(info, { version, guideMap: {} });
    this.saveData();
  }
}
