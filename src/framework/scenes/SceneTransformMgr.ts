/*
 * Hands a transition to the popup layer; the view that it opens does the animating and calls back
 * when the hole is shut.
 */
import { EventSingleton } from '../core/EventSingleton.ts';
import { qel } from '../core/qel.ts';
import { ViewInfo } from '../ui/ViewInfo.ts';

export class SceneTransformMgr extends EventSingleton {
  /** A hole closes over the scene; `onDone` then changes it. */
  loadBlackHoleTransform(onDone: () => void, onLoaded?: () => void, delay = 0, duration = 1): void {
    // The view takes these apart by position. A duration is always passed, so the view's own
    // default of 0.5 doesn't apply.
    const args: BlackHoleArgs = [onDone, delay, duration];
    qel.PopupLemb.showView(ViewInfo.SceneTranformBlackHoleView, args, { loadFinishCb: onLoaded });
  }
}

export type BlackHoleArgs = [onDone: () => void, delay?: number, duration?: number];
