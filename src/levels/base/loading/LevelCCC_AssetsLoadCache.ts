/*
 * Keeps a level's loaded assets under their url alone, so a later asset with an equal url replaces
 * the earlier one, whatever its bundle or kind.
 */
import { Log } from '#framework';
import type { LevelAssetKind, LevelAssets, LoadInfo } from './LevelCCC_BundleMgr.ts';

/** What a level has loaded at its start, by path. */
export class LevelCCC_AssetsLoadCache {
  readonly #assets = new Map<string, unknown>();

  pushAsset(asset: LevelAssets[LevelAssetKind], { url }: LoadInfo): void {
    this.#assets.set(url, asset);
  }
  getAsset<K extends LevelAssetKind = 'prefab'>(url: string): LevelAssets[K] | undefined {
    // A miss is logged, and the caller still gets undefined.
    if (!this.#assets.has(url)) Log.error('getAsset error 缓存map里没有该资源==> url', url);
    return this.#assets.get(url) as LevelAssets[K] | undefined;
  }
}
