/*
 * Offers a desktop shortcut, and on KS an entry in the common games, once a randomly drawn task is
 * finished. The server's configuration opens the feature and gives the range to draw from. The
 * saved field of each offer moves from not drawn, to a task number, to offered, and that last
 * state keeps the offer from coming again.
 */
import { DataLemb, Log, qel, Random2DUtils } from '#framework';
import { edition } from '../edition.ts';
import { Platform2DUtils, PlatformUtils } from '../PlatformUtils.ts';
import type { UniqueApi } from './uniqueApi.ts';

type TaskRange = { winCountFrom?: number; winCountTo?: number } | null;

/**
 * Both marks are negative to stay apart from drawn task numbers; they share one saved field with
 * them.
 */
const notDrawn = -1;
const offered = -2;

/** Offers the shortcut once a task is done that chance has drawn; the host's list of common games likewise. */
export class ShortcutAutoLemb extends DataLemb {
  onMade(): void {
    this.init('ShortcutAutoLemb');
  }

  autoAddShortcutOrCommonUse(): void {
    if (qel.ServerLemb.isElderIn()) return Log.warn('ShortcutAutoCtrl >>  审核模式不执行');
    if (Platform2DUtils.isCommonIOS()) return Log.log('ShortcutAutoCtrl >>  IOS不执行');
    const ranges = qel.ServerLemb.getConfigByKey('ComShortcutAuto')?.value;
    if (!ranges?.isOpen) return Log.log('ShortcutAutoCtrl >>  开关没打开不执行');
    const api = this.getUniqueAPIClass();
    // The shortcut is offered only on a clear answer that it does not exist, while the KS offer is
    // made whatever the answer was.
    api?.checkShortcut((_error, result) => {
      if (result && !result.exist)
        this.#offer('ShortcutTaskID', this.getShortcutTaskID(ranges.unComShortcut), () => api.addShortcut());
      if (PlatformUtils.isKS())
        this.#offer('CommonUseTaskID', this.getCommonUseTaskID(ranges.comShortcutForKs), () => this.addSideBar());
    });
  }

  #offer(field: string, task: number, add: () => void): void {
    if (task === offered || !qel.MainTaskMgr.isTaskFinish(task)) return;
    add();
    // Saved right after the call without waiting for its outcome, so a player who declines is not
    // asked again.
    this.setValue(field, offered);
  }
  /** The switch may come without its ranges, or with empty ones. */
  #draw(field: string, range?: TaskRange): number {
    const { winCountFrom: from, winCountTo: to } = range ?? {};
    // Draws once and saves: with 3 to 8 it may store 5, and later calls return 5 even if the range
    // changes. A range with a missing or zero end draws nothing.
    if (from && to && this.getValue(field, notDrawn) === notDrawn) this.setValue(field, this.random(from, to));
    return this.getValue(field, notDrawn);
  }

  getShortcutTaskID(range?: TaskRange): number {
    return this.#draw('ShortcutTaskID', range);
  }
  getCommonUseTaskID(range?: TaskRange): number {
    return this.#draw('CommonUseTaskID', range);
  }
  random(from: number, to: number): number {
    return Random2DUtils.randInt(from, to);
  }
  addSideBar(): void {
    edition.uniqueApi?.addButtonToSideBar?.();
  }
  getUniqueAPIClass(): UniqueApi | undefined {
    return edition.uniqueApi;
  }
}
