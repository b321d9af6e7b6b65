/*
 * Connects events on a level with the chain of its boards. Results of a board and requests of the
 * host end in the same two calls, one to go on and one to begin anew. The first listener
 * subscribes in its constructor, the second only when `initMain` is called, which also sets the
 * kind of top bar.
 */
import { LevelConst } from '../../entry/LevelConst.ts';
import { LOEventName } from '../../entry/LevelOutside_Const.ts';
import type { LevelJeftBase } from '../LevelJeftBase.ts';
import { LevelOxlo_mixins_ResetLevelMethod } from './LevelOxlo_mixins_ResetLevelMethod.ts';

interface Chain {
  nextScene(): void;
  refreshCurScene(): void;
}

/** A board's win leads on, its loss begins it anew. */
export class LevelOxlo_NaoDongSubLevelEventListener {
  constructor(level: LevelJeftBase, chain: Chain) {
    const { SubLevelWin, SubLevelLose, SubLevelReplayLevel } = LevelOxlo_mixins_ResetLevelMethod.EventName;
    // The delay that comes with the event is left aside, as the sender has already waited for it.
    level.eventOn(SubLevelWin, () => chain.nextScene());
    level.eventOn(SubLevelLose, () => chain.refreshCurScene());
    level.eventOn(SubLevelReplayLevel, () => chain.refreshCurScene());
  }
}

/** The host's wishes to begin a board anew, or to skip it. */
export class LevelOxlo_TopicSceneEventListener {
  protected readonly topBarType: number = LevelConst.TopBarType.IncreasingDifficulty;
  readonly #level: LevelJeftBase;
  readonly #chain: Chain;

  constructor(level: LevelJeftBase, chain: Chain) {
    this.#level = level;
    this.#chain = chain;
  }
  initMain(): void {
    this.#level.eventOn(LOEventName.LevelRequireRestart, () => this.#chain.refreshCurScene());
    this.#level.eventOn(LOEventName.LevelRequireSkip, () => this.#chain.nextScene());
    this.#level.setTopBarType(this.topBarType);
  }
}

export class LevelOxlo_TopicSceneEventListenerForFimb extends LevelOxlo_TopicSceneEventListener {
  /**
   * Field values of a subclass are set after the base constructor has returned. That works here
   * because `initMain` reads this one later.
   */
  protected readonly topBarType = LevelConst.TopBarType.LuoSiForTarsk;
}
