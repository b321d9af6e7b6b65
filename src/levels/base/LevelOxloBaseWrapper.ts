/*
 * Adds loading to a level. Loads are asked for through the bundle manager, and the counter, which
 * is built on the cache, reports by an event once they have come. The bundle manager and the cache
 * exist from construction, but the counter is made in initGame, so its getter has nothing to give
 * before that.
 */
import { LevelOxloBase } from './LevelOxloBase.ts';
import { LevelCCC_AssetsLoadCache } from './loading/LevelCCC_AssetsLoadCache.ts';
import { LevelCCC_AssetsLoadCountMgr } from './loading/LevelCCC_AssetsLoadCountMgr.ts';
import { LevelCCC_BundleMgr } from './loading/LevelCCC_BundleMgr.ts';
import { LevelCCC_BundleMgrWrapper } from './loading/LevelCCC_BundleMgrWrapper.ts';

/** For levels that load prefabs, sounds and figures of their own while they start. */
export class LevelOxloBaseWrapper extends LevelOxloBase {
  readonly bundleMgr = new LevelCCC_BundleMgrWrapper(new LevelCCC_BundleMgr(this));
  readonly assetsLoadCacheMgr = new LevelCCC_AssetsLoadCache();
  declare assetsLoadCountMgr: LevelCCC_AssetsLoadCountMgr;

  /** All that was asked for at the start lies in the cache. */
  LevelOxloBaseWrapper_allLoadFinishCb(): void {}

  initGame(): void {
    super.initGame();
    this.bindNodes();
    this.autoSetChildrenNodeNameImg(this.level_mainLayer);
    this.assetsLoadCountMgr = new LevelCCC_AssetsLoadCountMgr(this, this.assetsLoadCacheMgr);
    // The event carries the level it is meant for, so one raised for another level is passed over.
    this.eventOn(LevelCCC_AssetsLoadCountMgr.EventName.AllLoadFinish, level => {
      if (level === this) this.LevelOxloBaseWrapper_allLoadFinishCb();
    });
  }

  getBundleMgr(): LevelCCC_BundleMgrWrapper {
    return this.bundleMgr;
  }
  getAssetsLoadCountMgr(): LevelCCC_AssetsLoadCountMgr {
    return this.assetsLoadCountMgr;
  }
  getAssetsCacheMgr(): LevelCCC_AssetsLoadCache {
    return this.assetsLoadCacheMgr;
  }
}
