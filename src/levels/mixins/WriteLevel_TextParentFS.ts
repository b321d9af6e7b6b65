import { type AssetTypes, make, type Node } from '#engine';
import { Loader2DUtils, qel } from '#framework';
import type { TimedLevel } from '../base/clocks/TimedLevel.ts';
import { MiniGameConst } from '../entry/MiniGameConst.ts';
import { HostedResults } from './HostedResults.ts';
import type { Class } from './mixin.ts';

/** What a family of levels brings along. */
interface Family extends TimedLevel {
  testNextBtn?: Node | null;
}

/**
 * Makes a family play inside the host: its background, its top bar, its panels. It goes on a subclass of the family and
 * takes `initGameOnLoad` for itself.
 */
export const WriteLevel_TextParentFS = <B extends Class<Family>>(Base: B) =>
  class extends HostedResults(Base) {
    initGameOnLoad(): void {
      this.loadLevelBgNode();
      this.eventOn(MiniGameConst.Event.CountDelayTime, this._LevelRequireCountDelayTimeCb);
    }
    loadLevelBgNode(): void {
      const path = 'MiniGameRes/Prefab/MiniGameLevelBg';
      // over the common background, whichever comes first
      const lay = ({ data }: AssetTypes['prefab']) => this.level_background?.addChild(make({ ...data, z: 1 }));
      Loader2DUtils.loadPrefabSuc('AllView', path, lay, this);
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
  };
