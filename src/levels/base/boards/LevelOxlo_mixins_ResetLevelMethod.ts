/*
 * Changes a level class so that it can be played inside a board. Its results and replay requests
 * go out as events, which `LevelOxlo_NaoDongSubLevelEventListener` turns into moves of the chain.
 * Marks are handed to the level on the canvas, and skeletons and sounds are announced under the
 * class name. The hooks for the top bar are emptied, so calls to them from the inner level have no
 * effect.
 */
import { SlotSkeleton } from '#engine/skeleton';
import { Log, ResRequirer } from '#framework';
import { LOEventName } from '../../entry/LevelOutside_Const.ts';
import type { Class } from '../../mixins/mixin.ts';
import { WriteLevel_Utils_Audio } from '../../mixins/sounds/WriteLevel_Utils_Audio.ts';
import type { LevelJeftBase } from '../LevelJeftBase.ts';
import { LevelOxlo_SubLevelSceneBase } from './LevelOxlo_SubLevelSceneBase.ts';
import { type MainLevel, mainLevel } from './mainLevel.ts';

declare global {
  interface GameEvents {
    SubLevelWin: [delay?: number];
    SubLevelLose: [delay?: number];
    SubLevelReplayLevel: [delay?: number];
  }
}

/** Lets a whole level be one board of another: its results move the chain, and bar, panels and music are the outer one's. */
export const LevelOxlo_mixins_ResetLevelMethod = <B extends Class<LevelJeftBase>>(Base: B) =>
  class extends Base {
    #hasResult = false;

    /**
     * Looked up on each access, so nothing has to be set before the first use.
     */
    get MainLevel(): MainLevel {
      return mainLevel();
    }
    get level(): MainLevel {
      return mainLevel();
    }
    getSubLevelComp(): LevelOxlo_SubLevelSceneBase | null {
      return this.getComponent(LevelOxlo_SubLevelSceneBase);
    }

    onLoadUser(): void {
      if (!this.resUtils[this.className]) Log.warn(this.className, 'needs a picture table: give it a static resUtils');
      // Keeps a table that is already there; an empty one stands in for it otherwise, so that
      // later lookups by class name find an object.
      this.resUtils[this.className] ??= {};
      this.__initDragonBonesAssetsInfo();
    }
    __initDragonBonesAssetsInfo(): void {
      for (const { skeleton } of this.node.getComponentsInChildren(SlotSkeleton))
        if (skeleton) this.emit(LOEventName.PushSubLevelAssets, this.className, skeleton);
    }
    __initMp3AssetsInfo(): void {
      for (const clip of this.getComponent(WriteLevel_Utils_Audio)?.audiosClip ?? [])
        this.emit(LOEventName.PushSubLevelAssets, this.className, clip);
    }
    start(): void {
      // Calls the `start` of `ResRequirer` directly, passing over the one that `Base` would
      // supply.
      ResRequirer.prototype.start.call(this);
    }
    onDestroyUser(): void {}
    setTopBarType(): void {}
    initTopBar(): void {}
    hideTopbar(): void {}

    win(delay?: number): void {
      this.#end(LevelOxlo_mixins_ResetLevelMethod.EventName.SubLevelWin, delay);
    }
    lose(delay?: number): void {
      this.#end(LevelOxlo_mixins_ResetLevelMethod.EventName.SubLevelLose, delay);
    }
    /** The first result is its only one, and stops the board's clock. */
    #end(result: 'SubLevelWin' | 'SubLevelLose', delay?: number): void {
      // Asks a flag of its own and not `gameOver`, which `replayLevel` sets too without giving a
      // result.
      if (this.#hasResult) return;
      this.#hasResult = this.gameOver = true;
      const board = this.getSubLevelComp();
      // The board's `isGameFinish` reads this flag, so it is true already during the delay.
      if (board) board.gameOver = true;
      // `win(1)` sends the event after a second, with 1 as its argument. The chain's listeners
      // take no argument and move at once, so the delay isn't waited for twice.
      this.scheduleOnce(() => this.emit(result, delay), delay);
    }
    replayLevel(delay?: number): void {
      this.gameOver = true;
      // Goes out immediately; the delay is only passed along with the event.
      this.emit(LevelOxlo_mixins_ResetLevelMethod.EventName.SubLevelReplayLevel, delay);
    }

    showErrorSprite(...args: Parameters<MainLevel['showErrorSprite']>): void {
      this.MainLevel.showErrorSprite(...args);
    }
    showRightSprite(...args: Parameters<MainLevel['showRightSprite']>): void {
      this.MainLevel.showRightSprite(...args);
    }
  };
// Kept on the function itself, so that listeners can read the names without building a class.
LevelOxlo_mixins_ResetLevelMethod.EventName = {
  SubLevelWin: 'SubLevelWin',
  SubLevelLose: 'SubLevelLose',
  SubLevelReplayLevel: 'SubLevelReplayLevel',
} as const;
