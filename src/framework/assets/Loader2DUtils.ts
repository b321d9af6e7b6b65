import { type AssetKind, type AssetTypes, assets, type Component, clock, type Done, make, type Node } from '#engine';
import { Log } from '../core/Log.ts';
import { LoaderUtils } from './LoaderUtils.ts';

type Owner = Node | Component | null;
type Prefab = AssetTypes['prefab'];

const { loadPrefab, loadRemote } = LoaderUtils;

const loadPrefabSuc = (bundleName: string, path: string, cb: (prefab: Prefab) => void, owner?: Owner): void =>
  loadPrefab(bundleName, path, (_, prefab) => {
    if (!owner || owner.isValid) cb(prefab);
    else Log.warn('Loader2DUtils loadPrefabSuc 检测到回调的组件已经销毁,不再回调');
  });

/** The newer twin of `LoaderUtils`: a load may have an owner, without whom nobody is called back. */
export const Loader2DUtils = {
  loadPrefab,
  loadRemote,
  loadPrefabSuc,
  loadPrefabSucCallbackNode: (bundleName: string, path: string, cb: (node: Node) => void, owner?: Owner): void =>
    loadPrefabSuc(bundleName, path, prefab => cb(make(prefab.data)), owner),
  /** From the bundle "resources". */
  load<K extends AssetKind>(path: string, type: K, cb: Done<AssetTypes[K]>, tries = 5, delay = 0.5): void {
    assets.load(`resources/${path}`, type, (error, asset) => {
      if (asset || tries <= 1) cb(error, asset);
      else clock.after(delay * 1000, () => Loader2DUtils.load(path, type, cb, tries - 1, delay));
    });
  },
  preload<K extends AssetKind>(path: string, type: K, cb: Done<AssetTypes[K]>): void {
    assets.load(`resources/${path}`, type, cb);
  },
};
