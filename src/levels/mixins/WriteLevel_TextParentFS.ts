import { make, type Node } from '#engine';
import { Log, qel } from '#framework';
import type { LevelQELBase } from '../base/LevelQELBase.ts';
import { MiniGameConst, type TopBarArgs } from '../entry/MiniGameConst.ts';
import type { Class } from './mixin.ts';

/** What a family of levels brings along. */
interface Family extends LevelQELBase {
  _gameConfig?: TopBarArgs['gameData'];
  _timeMgr?: { setInitTime(seconds: number): void; stopCount(): void } | null;
  /** Seconds from the winning move to the panel. */
  _winDt: number;
  testNextBtn?: Node | null;
  showBlockNode(): void;
  hideBlockNode(delay: number): void;
}

const { GameWin, GameFail, CountDelayTime } = MiniGameConst.Event;

/**
 * Makes a family play inside the host: its background, its top bar, its panels. It goes on a subclass of the family and
 * takes `initGameOnLoad` for itself.
 */
export const WriteLevel_TextParentFS = <B extends Class<Family>>(Base: B) =>
  class extends Base {
    #hasResult = false;

    initGameOnLoad(): void {
      this.loadLevelBgNode();
      this.eventOn(CountDelayTime, this._LevelRequireCountDelayTimeCb);
    }
    loadLevelBgNode(): void {
      const path = 'MiniGameRes/Prefab/MiniGameLevelBg';
      qel.BundleLemb.loadBundleInnerResByBundleName('AllView', path, 'prefab', (error, prefab) => {
        if (!prefab) Log.error('WriteLevel_TextParentFS 加载关卡背景图失败 error = ', error);
        // over the common background, whichever comes first
        else if (this.isValid) this.level_background?.addChild(make({ ...prefab.data, z: 1 }));
      });
    }
    _LevelRequireCountDelayTimeCb(seconds = 3): void {
      this._timeMgr?.setInitTime(seconds);
    }

    initTopBar(): void {
      this.scheduleOnce(() => qel.LevelGameMgr.showTopBar({ level: this, gameData: this._gameConfig }), 0.12);
    }
    initTestBtn(): void {
      if (this.testNextBtn) this.testNextBtn.active = false;
    }

    showWinView(delay?: number | null): void {
      this.#report(GameWin, delay ?? this._winDt, '胜利');
    }
    showFailView(delay = 3.5): void {
      this.#report(GameFail, delay, '失败');
    }
    /** The first result of a play is its only one. */
    #report(result: typeof GameWin | typeof GameFail, delay: number, word: string): void {
      if (this.#hasResult) return;
      this.#hasResult = true;
      Log.pLog(`LevelQEL30PoWu_Parent >>>>>>>> 显示${word}界面 ------------------------------`);
      this.showBlockNode();
      this.setGameFinish(true);
      this._timeMgr?.stopCount();
      this.scheduleOnce(() => this.emit(result), delay);
      this.hideBlockNode(delay);
    }
  };
