import { type AssetTypes, assets, type Bundle, type Done, loop, type SpriteFrame } from '#engine';
import { Log, qel, tryLater } from '#framework';

/** The pictures of one recipe, by their names. */
export type Atlas = Record<string, SpriteFrame | undefined>;
export type LevelAssets = AssetTypes & { atlas: Atlas };
export type LevelAssetKind = keyof LevelAssets;

export interface LoadInfo {
  /** Within the bundle. */
  url: string;
  type: LevelAssetKind;
  bundleName: string;
}

declare global {
  interface GameEvents {
    'LevelCCC_BundleMgr.LoadAssetsStart': [info: LoadInfo, level: unknown];
    'LevelCCC_BundleMgr.LoadAssetsFinish': [asset: LevelAssets[LevelAssetKind], info: LoadInfo, level: unknown];
  }
}

const fetchAsset = async (bundle: Bundle, { url, type }: LoadInfo): Promise<LevelAssets[LevelAssetKind]> => {
  if (type !== 'atlas') return bundle.fetch(url, type);
  const paths = bundle.list(url, 'frame');
  if (!paths.length) throw new Error(`There is no atlas "${bundle.name}/${url}"`);
  const frames = await Promise.all(paths.map(path => bundle.fetch(path, 'frame')));
  return Object.fromEntries(paths.map((path, i) => [path.slice(url.length + 1), frames[i]]));
};

/** Loads for a level, and announces the start and the end of each load. Once the level is left, nothing answers. */
export class LevelCCC_BundleMgr {
  static readonly EventName = {
    LoadAssetsStart: 'LevelCCC_BundleMgr.LoadAssetsStart',
    LoadAssetsFinish: 'LevelCCC_BundleMgr.LoadAssetsFinish',
  } as const;

  /** Whose loads they are; without one nobody counts them. */
  readonly level?: { isValid: boolean };

  constructor(level?: { isValid: boolean }) {
    this.level = level;
  }

  getBundle(name: string): Bundle | null {
    return assets.bundle(name);
  }
  /** Tries until it succeeds, and answers all who ask. */
  loadBundleAndFailResetLoad(name: string, callback: (error: null, bundle: Bundle) => void): void {
    qel.BundleLemb.loadBundle(name, callback);
  }

  /** What fails is tried again; only what the bundle doesn't hold comes back as an error. */
  loadAssets<K extends LevelAssetKind>(bundleName: string, url: string, type: K, done?: Done<LevelAssets[K]>): void {
    const { LoadAssetsStart, LoadAssetsFinish } = LevelCCC_BundleMgr.EventName;
    const info: LoadInfo = { url, type, bundleName };
    const asker = this.level ?? loop.scene;
    const load = (bundle: Bundle, tries = 0): void =>
      assets.answer(fetchAsset(bundle, info), (error, asset) => {
        if (!asker?.isValid) return;
        if (asset) qel.EventLemb.emit(LoadAssetsFinish, asset, info, this.level);
        else {
          Log.error('loadAssets 加载失败了 ==》error', error, 'loadAssets 加载失败了 ==》url', url);
          const exists = info.type === 'atlas' ? bundle.list(url, 'frame').length : bundle.has(url, info.type);
          if (exists) return tryLater(tries, next => load(bundle, next));
        }
        done?.(error, asset as LevelAssets[K] | null);
      });
    qel.EventLemb.emit(LoadAssetsStart, info, this.level);
    this.loadBundleAndFailResetLoad(bundleName, (_, bundle) => load(bundle));
  }

  #loader<K extends LevelAssetKind>(type: K) {
    return (bundleName: string, url: string, done?: Done<LevelAssets[K]>) =>
      this.loadAssets(bundleName, url, type, done);
  }
  readonly loadTexture2D = this.#loader('frame');
  readonly loadPrefab = this.#loader('prefab');
  readonly loadJson = this.#loader('json');
  readonly loadSpriteAtlas = this.#loader('atlas');
  readonly loadAudioClip = this.#loader('sound');
  /** A figure of either kind is one asset, and brings its pictures along. */
  readonly loadSpine = this.#loader('skeleton');
  readonly loadDragonBones = this.#loader('skeleton');
}
