/*
 * Maps winning, failing and replaying to the level's own calls, with the delays for the first two
 * in fields that a level can change.
 */
import type { LevelJeftBase } from '../../base/LevelJeftBase.ts';
import type { Class } from '../../mixins/mixin.ts';
import { NeftUtils } from './NeftUtils.ts';

/** How the word puzzles end that judge themselves. */
export const Ending = <B extends Class<LevelJeftBase>>(Base: B) =>
  class extends NeftUtils(Base) {
    win_dt = 1;
    fail_dt = 1;

    winFun(): void {
      this.winOverEvent(this.win_dt);
    }
    failFun(): void {
      this.replayLevel_icon(this.fail_dt);
    }
    replayFun(): void {
      this.replayLevel_delayed();
    }
  };
