/*
 * Offers prefabs and the assets of the bundle "resources" with simpler callbacks. Prefabs go
 * through `LoaderUtils`, which repeats failed loads and drops the callback once the owner is gone;
 * `load` counts its own tries and reports the last error.
 */
import { type AssetKind, type AssetTypes, assets, clock, type Done, make, type Node } from '#engine';
import { LoaderUtils, type Owner } from './LoaderUtils.ts';

type Prefab = AssetTypes['prefab'];

const { loadPrefab, loadRemote } = LoaderUtils;

const loadPrefabSuc = (bundleName: string, path: string, cb: (prefab: Prefab) => void, owner?: Owner): void =>
  loadPrefab(bundleName, path, (_, prefab) => cb(prefab), owner);

/** The newer twin of `LoaderUtils`: its callbacks get the prefab alone, or what is made of it. */
export const Loader2DUtils = {
  loadPrefab,
  loadRemote,
  loadPrefabSuc,
  // Each call makes a new node, and putting it into the scene is left to the callback.
  loadPrefabSucCallbackNode: (bundleName: string, path: string, cb: (node: Node) => void, owner?: Owner): void =>
    loadPrefabSuc(bundleName, path, prefab => cb(make(prefab.data)), owner),
  /** From the bundle "resources". */
  load<K extends AssetKind>(path: string, type: K, cb: Done<AssetTypes[K]>, tries = 5, delay = 0.5): void {
    assets.load(`resources/${path}`, type, (error, asset) => {
      // With the defaults that is up to five requests with four pauses of 500 ms.
      if (asset || tries <= 1) cb(error, asset);
      else clock.after(delay * 1000, () => Loader2DUtils.load(path, type, cb, tries - 1, delay));
    });
  },
  // One try only, unlike `load`.
  preload<K extends AssetKind>(path: string, type: K, cb: Done<AssetTypes[K]>): void {
    assets.load(`resources/${path}`, type, cb);
  },
};
