import { type AssetKind, type AssetTypes, assets, type Bundle, type Done } from '#engine';
import { Log } from './Log.ts';
import { Singleton } from './Singleton.ts';
import { tryLater } from './tryLater.ts';

/** The one loader of bundles and of what they hold. What is already loaded is handed over within the call. */
export class BundleLemb extends Singleton {
  getBundle(name: string): Bundle | null {
    return assets.bundle(name);
  }
  isBundleHadLoad(name: string): boolean {
    return !!assets.bundle(name);
  }

  /** Tries until it succeeds; one that the game doesn't have never comes. */
  loadBundle(name: string, cb: (error: null, bundle: Bundle) => void, tries = 0): void {
    if (!(name in assets.bundles)) return Log.error(`BundleLemb Load in package nameOrUrl = ${name || null}`);
    const held = assets.bundle(name);
    if (held) return cb(null, held);
    assets.loadBundle(name, (error, bundle) => {
      if (bundle) return cb(null, bundle);
      Log.error('BundleLemb [Load in package]load-on _boundle_ fail  = ', name, error);
      tryLater(tries, next => this.loadBundle(name, cb, next));
    });
  }

  loadBundleListOneByOne(names: readonly string[] = [], startIndex = 0, done?: () => void): void {
    if (startIndex >= names.length) return done?.();
    this.loadBundle(names[startIndex], () => this.loadBundleListOneByOne(names, startIndex + 1, done));
  }

  loadBundleInnerRes<K extends AssetKind>(bundle: Bundle, path: string, type: K, cb: Done<AssetTypes[K]>): void {
    if (!path) return Log.error('Load in package url == null');
    const held = bundle.get(path, type);
    if (held) return cb(null, held);
    bundle.load(path, type, (error, asset) => {
      if (error) Log.error('BundleLemb', `${bundle.name}/${path}`, error);
      cb(error, asset);
    });
  }
  loadBundleInnerResByBundleName<K extends AssetKind>(
    bundleName: string,
    path: string,
    type: K,
    cb: Done<AssetTypes[K]>,
  ): void {
    this.loadBundle(bundleName, (_, bundle) => this.loadBundleInnerRes(bundle, path, type, cb));
  }

  /** Every asset of one kind in a folder. */
  loadBundleInnerDirByName<K extends AssetKind>(
    bundleName: string,
    dir: string,
    type: K,
    cb?: Done<AssetTypes[K][]>,
  ): void {
    this.loadBundle(bundleName, (_, bundle) => bundle.loadFolder(dir, type, cb));
  }

  /** Warms an asset; the callback comes only when it is there. */
  preloadBundleInnerResByBundleName(bundleName: string, path: string, type: AssetKind, cb?: () => void): void {
    this.loadBundleInnerResByBundleName(bundleName, path, type, (_, asset) => asset && cb?.());
  }
}
