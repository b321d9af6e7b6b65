/*
 * Fetches assets from bundles ahead of their use and keeps no result; the caller only learns that
 * the loader has answered.
 */
import type { AssetKind } from '#engine';
import { EventSingleton } from '../core/EventSingleton.ts';
import { Log } from '../core/Log.ts';
import { qel } from '../core/qel.ts';

export class BasePreloader extends EventSingleton {
  preloadAssetsAtBundle(bundleName: string, path: string, type: AssetKind, callback: () => void): void {
    qel.BundleLemb.loadBundleInnerResByBundleName(bundleName, path, type, callback);
  }
}

/** Loads prefabs ahead; calls back also when there is none. */
export class PrefabPreloader extends BasePreloader {
  preloadAtBundle(bundleName: string, path: string, cb: () => void): void {
    // The answer's error isn't looked at, so a missing prefab ends in the same log line and
    // callback as a loaded one.
    this.preloadAssetsAtBundle(bundleName, path, 'prefab', () => {
      Log.log('PrefabPreloader preloadPrefabAtResources finish:', path);
      cb();
    });
  }
  preloadAtResources(path: string, cb: () => void): void {
    this.preloadAtBundle('resources', path, cb);
  }
}
