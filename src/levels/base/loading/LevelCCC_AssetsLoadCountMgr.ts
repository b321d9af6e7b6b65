import type { Subscriber } from '../../mixins/Subscriptions.ts';
import type { LevelCCC_AssetsLoadCache } from './LevelCCC_AssetsLoadCache.ts';
import { LevelCCC_BundleMgr } from './LevelCCC_BundleMgr.ts';

declare global {
  interface GameEvents {
    'LevelCCC_AssetsLoadCountMgr.AllLoadFinish': [level: unknown];
  }
}

/** Tells its level the first time that none of its loads is under way any more; later loads are not its business. */
export class LevelCCC_AssetsLoadCountMgr {
  static readonly EventName = { AllLoadFinish: 'LevelCCC_AssetsLoadCountMgr.AllLoadFinish' } as const;

  loadCount = 0;
  isFinish = false;

  constructor(level: Subscriber, cache: LevelCCC_AssetsLoadCache) {
    const counts = (whose: unknown) => whose === level && !this.isFinish;
    level.eventOn(LevelCCC_BundleMgr.EventName.LoadAssetsStart, (_, whose) => {
      if (counts(whose)) this.loadCount++;
    });
    level.eventOn(LevelCCC_BundleMgr.EventName.LoadAssetsFinish, (asset, info, whose) => {
      if (!counts(whose)) return;
      cache.pushAsset(asset, info);
      this.isFinish = --this.loadCount === 0;
      if (this.isFinish) level.emit(LevelCCC_AssetsLoadCountMgr.EventName.AllLoadFinish, level);
    });
  }
}
