/*
 * Passes calls on to the shared `BundleLemb`, adding checks of the list and a load of several
 * bundles side by side.
 */
import type { AssetKind, AssetTypes, Bundle, Done } from '#engine';
import { BundleConst } from './BundleConst.ts';
import { BundleLemb } from './BundleLemb.ts';
import { Log } from './Log.ts';

/**
 * Asked for at each call rather than kept, so that no replaced instance is held on to.
 */
const loader = () => BundleLemb.getInstance();

type Names = readonly string[] | null;
/**
 * Null and an empty list differ only in the log; both leave nothing to load.
 */
const checked = (names: Names): readonly string[] => {
  if (!names) Log.error('bundleList == null ');
  else if (!names.length) Log.warn('没有包需要加载');
  return names ?? [];
};

/** `BundleLemb` for callers without the registry; it can also load a list all at once. */
export const BundleUtils = {
  getBundle: (name: string): Bundle | null => loader().getBundle(name),
  loadBundle: (name: string, cb: (error: null, bundle: Bundle) => void): void => loader().loadBundle(name, cb),
  loadBundleList(names: Names = [], cb?: () => void): void {
    // Counted in full before the first load, because a held bundle calls back at once. With three
    // names `left` goes 2, 1, 0, and only 0 lets `cb` run.
    let left = checked(names).length;
    if (!left) cb?.();
    for (const name of names ?? []) loader().loadBundle(name, () => --left || cb?.());
  },
  loadBundleListOneByOne: (names: Names = [], cb?: () => void): void =>
    loader().loadBundleListOneByOne(checked(names), 0, cb),
  // Goes straight to the bundle, so failures aren't logged here.
  loadBundleInnerRes: <K extends AssetKind>(bundle: Bundle, path: string, type: K, cb?: Done<AssetTypes[K]>): void =>
    path ? bundle.load(path, type, cb) : Log.error('url == null'),
  loadBundleInnerResByBundleName: <K extends AssetKind>(
    name: string,
    path: string,
    type: K,
    cb?: Done<AssetTypes[K]>,
  ): void => loader().loadBundle(name, (_, bundle) => BundleUtils.loadBundleInnerRes(bundle, path, type, cb)),
  loadBundleLevelExtResResource: <K extends AssetKind>(path: string, type: K, cb?: Done<AssetTypes[K]>): void =>
    BundleUtils.loadBundleInnerResByBundleName(BundleConst.Name.LevelsExtRes, path, type, cb),
};
