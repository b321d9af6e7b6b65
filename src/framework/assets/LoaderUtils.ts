import {
  type AssetTypes,
  assets,
  type Component,
  clock,
  type DataAsset,
  type Done,
  guarded,
  http,
  Missing,
  type Node,
  type SpriteFrame,
} from '#engine';
import { Log } from '../core/Log.ts';
import { keepTrying } from '../ui/keepTrying.ts';

export type RemoteTypes = { frame: SpriteFrame; json: DataAsset };
export type Owner = Node | Component | null;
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

  /**
   * Calls back only with a prefab, at once if it is loaded. One that fails is asked for again, for as long as its owner
   * lives; `gone` hears that none will come any more. What the callback throws is logged.
   */
  loadPrefab(
    bundleName: string,
    path: string,
    cb: (error: null, prefab: AssetTypes['prefab']) => void,
    owner?: Owner,
    gone?: () => void,
  ): void {
    const assetPath = `${bundleName}/${path}`;
    keepTrying(again => {
      const done: Done<AssetTypes['prefab']> = (error, prefab) => {
        if (owner && !owner.isValid) {
          Log.warn('LoaderUtils 检测到回调的组件已经销毁,不再回调');
          return gone?.();
        }
        if (prefab) return guarded(`The callback for ${assetPath}`, () => cb(null, prefab));
        Log.error('LoaderUtils 加载预制体失败:', assetPath, error);
        if (error instanceof Missing) gone?.();
        else again();
      };
      const held = assets.get(assetPath, 'prefab');
      if (held) done(null, held);
      else assets.load(assetPath, 'prefab', done);
    });
  },
};
