/*
 * Fetches bundles, then the assets, folders and scenes inside them. The methods that take a
 * bundle's name first go through `loadBundle`, which repeats a failed load, so their next step can
 * count on a bundle. An asset's failure is not repeated here but logged and passed on. Callbacks
 * may run before the call returns, so a caller must have its own state ready first.
 */
import { type AssetKind, type AssetTypes, assets, type Bundle, type Done, scenes } from '#engine';
import { BundleConst } from './BundleConst.ts';
import { Log } from './Log.ts';
import { Singleton } from './Singleton.ts';
import { tryLater } from './tryLater.ts';

const { RESOURCES } = BundleConst.Name;
const kinds = ['frame', 'sound', 'prefab', 'skeleton', 'json'] as const;

/** The one loader of bundles and of what they hold. What is already loaded is handed over within the call. */
export class BundleLemb extends Singleton {
  /** The callers' own notes; no load looks at them. */
  readonly #loading = new Set<string>();

  /**
   * Lookup and load both ask here, so a name changed here stays the same for the two. The notes in
   * `#loading` take names as they come.
   */
  changeBundleName(name: string): string {
    return name;
  }
  isBundleLoading(name: string): boolean {
    return this.#loading.has(name);
  }
  addLoadingBundleName(name: string): void {
    this.#loading.add(name);
  }
  removeLoadingBundleName(name: string): void {
    this.#loading.delete(name);
  }

  getBundle(name: string): Bundle | null {
    return assets.bundle(this.changeBundleName(name));
  }
  isBundleHadLoad(name: string): boolean {
    return !!this.getBundle(name);
  }
  isBundleArrHadLoad(names: readonly string[]): { isok: boolean; failName: string } {
    // The first missing name decides: with "levels_support" loaded and "levels_support_2" not, the
    // answer is `isok: false` and "levels_support_2".
    const failName = names.find(name => !this.isBundleHadLoad(name)) ?? '';
    return { isok: !failName, failName };
  }

  /** Tries until it succeeds; one that the game doesn't have never comes. */
  loadBundle(asked: string, cb: (error: null, bundle: Bundle) => void, tries = 0): void {
    const name = this.changeBundleName(asked);
    // Checked before any attempt, since trying again can't help a name that isn't in the game. The
    // callback is not called.
    if (!(name in assets.bundles)) return Log.error(`BundleLemb Load in package nameOrUrl = ${name || null}`);
    const held = assets.bundle(name);
    if (held) return cb(null, held);
    assets.loadBundle(name, (error, bundle) => {
      if (bundle) return cb(null, bundle);
      Log.error('BundleLemb [Load in package]load-on _boundle_ fail  = ', name, error);
      // The count so far goes in and the next one comes back with the new attempt, which starts
      // from the name as it was asked for.
      tryLater(tries, next => this.loadBundle(asked, cb, next));
    });
  }
  preloadBundle(name: string, cb: (error: null, bundle: Bundle) => void): void {
    this.loadBundle(name, cb);
  }

  loadBundleListOneByOne(names: readonly string[] = [], startIndex = 0, done?: () => void): void {
    // For two names the index runs 0, 1, 2: the first two load, each after the one before has
    // come, and 2 ends the walk with `done`. An empty list is done at once.
    if (startIndex >= names.length) return done?.();
    this.loadBundle(names[startIndex], () => this.loadBundleListOneByOne(names, startIndex + 1, done));
  }
  loadBundleByPromise(name: string): Promise<void> {
    // Has no way to reject: for a name that the game doesn't have it stays pending, and so does
    // whatever awaits it.
    return new Promise(done => this.loadBundle(name, () => done()));
  }
  loadBundleArrByPromiseOneByOne(names: readonly string[]): Promise<void> {
    return new Promise(done => this.loadBundleListOneByOne(names, 0, done));
  }
  async loadBundleArrByPromise(names: readonly string[]): Promise<void> {
    // All loads start together; the slowest decides when this is done.
    await Promise.all(names.map(name => this.loadBundleByPromise(name)));
  }

  load<K extends AssetKind>(path: string, type: K, cb: Done<AssetTypes[K]>): void {
    this.loadBundleInnerResByBundleName(RESOURCES, path, type, cb);
  }
  loadBundleInnerRes<K extends AssetKind>(bundle: Bundle, path: string, type: K, cb: Done<AssetTypes[K]>): void {
    // Without a path there is only the log line; the callback does not come.
    if (!path) return Log.error('Load in package url == null');
    const held = bundle.get(path, type);
    // Answers before the call returns. `playEffectByBundleWithKey` relies on its list being stored
    // under the key before it asks: otherwise a held clip would be taken for a stopped one.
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
    // The error can be ignored, for `loadBundle` calls back only with a bundle.
    this.loadBundle(bundleName, (_, bundle) => this.loadBundleInnerRes(bundle, path, type, cb));
  }

  /** Every asset of one kind in a folder. */
  loadBundleInnerDirByName<K extends AssetKind>(
    bundleName: string,
    dir: string,
    type: K,
    cb?: Done<AssetTypes[K][]>,
  ): void {
    this.loadBundle(bundleName, (_, bundle) => this.loadBundleInnerDir(bundle, dir, type, cb));
  }
  loadBundleInnerDir<K extends AssetKind>(bundle: Bundle, dir: string, type: K, cb?: Done<AssetTypes[K][]>): void {
    bundle.loadFolder(dir, type, cb);
  }
  loadBundleInnerDirAnythingByName(bundleName: string, dir: string, cb?: Done<AssetTypes[AssetKind][]>): void {
    this.loadBundle(bundleName, (_, bundle) => {
      // The result is grouped in the order of `kinds`, frames first and json last. One failed
      // fetch fails the whole `Promise.all`.
      const all = kinds.flatMap(kind => bundle.list(dir, kind).map(path => bundle.fetch(path, kind)));
      assets.answer(Promise.all(all), cb);
    });
  }

  /** Warms an asset; the callback comes only when it is there. */
  preloadBundleInnerResByBundleName(bundleName: string, path: string, type: AssetKind, cb?: () => void): void {
    this.loadBundle(bundleName, (_, bundle) => this.preloadBundleInnerRes(bundle, path, type, cb));
  }
  preloadBundleInnerRes(bundle: Bundle, path: string, type: AssetKind, cb?: () => void): void {
    // A failure is logged by the load itself, but the caller isn't told of it.
    this.loadBundleInnerRes(bundle, path, type, (_, asset) => asset && cb?.());
  }

  preloadBundleInnerSceneByName(bundleName: string, sceneName: string, cb?: () => void): void {
    if (bundleName === RESOURCES) return Log.error('BundleLemb ------------ 255 未兼容');
    // The callback runs only after success; an error ends here unreported.
    this.loadBundle(bundleName, () => scenes.preload(sceneName, error => error || cb?.()));
  }
  preloadBundleScene(bundleName: string, sceneName: string): void {
    this.loadBundle(bundleName, () => scenes.preload(sceneName));
  }
  loadBundleScene(bundleName: string, sceneName: string, cb?: (error: Error | null) => void): void {
    // The scene is opened only once its preload has succeeded. An error of the preload goes to the
    // callback instead, and the scene isn't switched.
    this.loadBundle(bundleName, () =>
      scenes.preload(sceneName, error => (error ? cb?.(error) : scenes.load(sceneName, () => cb?.(null)))),
    );
  }
}
