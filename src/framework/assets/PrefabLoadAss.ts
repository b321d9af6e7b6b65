/*
 * Puts the loading of a prefab between two bus events that carry the same name. The first goes out
 * before any bundle is asked for, the second when the load ends, with or without a prefab.
 * `loadViewWithBlock` does the work for the other two block loaders; the preloading of a list
 * sends no events.
 */
import type { AssetKind, AssetTypes } from '#engine';
import { qel } from '../core/qel.ts';
import { Singleton } from '../core/Singleton.ts';
import { WEvent } from '../core/WEvent.ts';
import type { UIData } from '../ui/ViewInfo.ts';
import { LoaderUtils, type Owner } from './LoaderUtils.ts';

type Loaded = (prefab: AssetTypes['prefab']) => void;

/** Loads prefabs and tells on the bus when that begins and ends. */
export class PrefabLoadAss extends Singleton {
  loadPrefabWithBlock(bundleName: string, path: string, cb: Loaded, owner?: Owner): void {
    this.loadViewWithBlock({ name: `PrefabLoadAss 加载预制体:${bundleName},${path}`, bundleName, path }, cb, owner);
  }
  loadViewWithBlock({ name, bundleName, path, relyBundleList }: UIData, cb: Loaded, owner?: Owner): void {
    // `done` calls this when the prefab has come; `loadPrefab` gets it too, for the ends at which
    // `done` isn't called.
    const end = () => qel.EventLemb.emit(WEvent.TouchInputBlockRemoveLoading, name);
    const done = (_: null, prefab: AssetTypes['prefab']) => {
      end();
      cb(prefab);
    };
    qel.EventLemb.emit(WEvent.TouchInputBlockLoading, name);
    qel.BundleLemb.loadBundleListOneByOne(relyBundleList, 0, () =>
      LoaderUtils.loadPrefab(bundleName, path, done, owner, end),
    );
  }
  /** With what all levels' panels stand on. */
  loadMiniGameSubLevelViewWithBlock(row: UIData, cb: Loaded, owner?: Owner): void {
    qel.MiniGameMgr.loadPanelBundles(() => this.loadViewWithBlock(row, cb, owner));
  }

  /** All at once; done when each has come or failed. */
  preloadBundlerInnerResList(
    entries: readonly { bundleName: string; path: string; type: AssetKind }[],
    done: () => void,
  ): void {
    let left = entries.length;
    // An empty list brings no answer that could count down to 0, so it ends here.
    if (!left) return done();
    // Three entries count 2, 1, 0, and only the 0 lets `done` run.
    for (const { bundleName, path, type } of entries)
      qel.BundleLemb.loadBundleInnerResByBundleName(bundleName, path, type, () => --left || done());
  }
}
