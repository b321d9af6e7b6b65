import { type AssetTypes, assets, clock, type DataAsset, guarded, http, type SpriteFrame } from '#engine';
import { Log } from '../core/Log.ts';
import { qel } from '../core/qel.ts';

export type RemoteTypes = { frame: SpriteFrame; json: DataAsset };
type RemoteDone<K extends keyof RemoteTypes> = (error: Error | null, asset: RemoteTypes[K] | null) => void;

const limit = 3000;
const texts = new Map<string, DataAsset>();

const fetchJson = async (url: string): Promise<DataAsset> => {
  const { status, text } = await http.request(url);
  if (status !== 200) throw new Error(`There is no JSON at ${url}`);
  const asset = { assetPath: url, data: JSON.parse(text) };
  texts.set(url, asset);
  return asset;
};

/** Loads what lies at addresses, and prefabs by their names. */
export const LoaderUtils = {
  /** Tries again when it fails, but begins no try later than twice the time limit. */
  loadRemote<K extends keyof RemoteTypes>(
    url: string,
    type: K,
    cb: RemoteDone<K>,
    tries = 3,
    deadline = clock.elapsed() + limit,
  ): void {
    const held = (type === 'frame' ? assets.picture(url) : texts.get(url)) as RemoteTypes[K] | undefined;
    if (held) return cb(null, held);
    if (tries <= 0) return cb(new Error(`超出请求次数:${url}`), null);
    if (clock.elapsed() - deadline > limit) return cb(new Error(`超出请求时间:${url}`), null);
    const done: RemoteDone<any> = (_, asset) =>
      asset ? cb(null, asset) : LoaderUtils.loadRemote(url, type, cb, tries - 1, deadline);
    if (type === 'frame') assets.loadPicture(url, done);
    else assets.answer(fetchJson(url), done);
  },

  /** Calls back only with a prefab. What the callback throws is logged. */
  loadPrefab(bundleName: string, path: string, cb: (error: null, prefab: AssetTypes['prefab']) => void): void {
    qel.BundleLemb.loadBundleInnerResByBundleName(bundleName, path, 'prefab', (error, prefab) => {
      if (prefab) guarded(`The callback for ${bundleName}/${path}`, () => cb(null, prefab));
      else Log.error('LoaderUtils 加载预制体失败:', bundleName, path, error);
    });
  },
};
