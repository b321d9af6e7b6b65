/*
 * Replaces the current board with a fresh copy of its prefab and moves both down by one screen
 * height. The array in #afterSlide does two jobs: while it exists it bars another refresh, and it
 * collects the calls that have to wait for the slide to end. Top bar input is blocked over the
 * same span.
 */
import { animate, by, copy, screen } from '#engine';
import { LevelOxlo_LevelTopicSceneBase } from '../../base/boards/LevelOxlo_LevelTopicSceneBase.ts';
import { LevelOxlo_LevelTopicSceneMgr } from '../../base/boards/LevelOxlo_LevelTopicSceneMgr.ts';
import { LevelOxlo42_SubSceneMgr } from '../../base/boards/LevelOxlo42_SubSceneMgr.ts';
import { LOEventName } from '../../entry/LevelOutside_Const.ts';
import type { LevelOxlo81_Vrel_subParent as Board } from '../board/LevelOxlo81_Vrel_subParent.ts';
import type { LevelOxlo81_103 } from './LevelOxlo81_103.ts';

/** The old board slides out below while the fresh one comes in from above. */
export class LevelOxlo81_Vrel_SceneMgr extends LevelOxlo42_SubSceneMgr {
  declare readonly level: LevelOxlo81_103;
  /** Only while boards slide. */
  #afterSlide: (() => void)[] | null = null;

  get board(): Board | null {
    return this.getCurScene()?.getComponent('LevelOxlo81_Vrel_subParent') as Board | null;
  }
  /** At once if nothing slides. */
  pushTweenShowFinish(fn: () => void): void {
    if (this.#afterSlide) this.#afterSlide.push(fn);
    else fn();
  }

  refreshCurScene(): void {
    const { level, levelSceneMgr: chain, board } = this;
    if (this.#afterSlide || !board?.game) return;
    const waiting: (() => void)[] = (this.#afterSlide = []);
    // Targets already handed over are kept; otherwise the fresh board gets the old one's targets
    // again.
    level.lvTargetList ??= board.lvTargetList;
    level.emit(LOEventName.TopBarShowBlockInput);
    board.retire();

    const info = chain.getSceneInfo(board.node)!;
    const { comp: old } = info;
    const node = copy(info.prefab);
    const comp = node.getComponent(LevelOxlo_LevelTopicSceneBase)!;
    // The chain's own entry is rewritten in place, so the old component must be read out before
    // this, for the event and for its destruction below.
    Object.assign(info, { node, comp });
    Object.assign(chain, { preSceneComp: old, curSceneComp: comp });
    level.emit(LevelOxlo_LevelTopicSceneMgr.EventName.refreshCurScene, old, comp);
    // it builds itself out of sight
    node.y = screen.height;
    level.subLevelLayer.addChild(node);

    // The step is relative, so one serves both boards: the fresh one goes from the screen height
    // to 0 while the old one leaves by the same distance.
    const slide = by(1, { y: -screen.height }, 'sineInOut');
    animate(old.node, 0.8, slide, () => chain.destroyScene(old));
    animate(node, 0.8, slide, () => {
      // Cleared before the waiting calls run, so that anything they push in turn runs at once and
      // a new refresh is possible again.
      this.#afterSlide = null;
      level.emit(LOEventName.TopBarHideBlockInput);
      for (const fn of waiting) fn();
    });
  }
}
