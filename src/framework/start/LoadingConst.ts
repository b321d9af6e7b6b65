import { type AssetKind, assets } from '#engine';
import { ViewInfo } from '../ui/ViewInfo.ts';

/** One thing, or everything of a kind in a folder. */
export interface ResourceRow {
  bundleName: string;
  path: string;
  type: AssetKind;
  isDir: boolean;
}

const { HallTopUIView, HallHouseView } = ViewInfo;

export const LoadingConst = {
  /** The hall's bundles, in the order in which they load. */
  LoadingViewBundleList: ['Texture', 'Animation', 'Script1', 'AllView'],
  FirstSceneResList: [
    { bundleName: 'Texture', path: 'Common/FimbCommon', type: 'frame', isDir: true },
    // the bars fetch the street, once the room takes taps
    ...[HallTopUIView, HallHouseView].map(
      ({ bundleName, path }): ResourceRow => ({ bundleName, path, type: 'prefab', isDir: false }),
    ),
  ] as ResourceRow[],
};

/** Fetches the hall's files ahead; whoever needs them tells what is missing. */
export const warmHall = (): void => {
  const quietly = () => {};
  for (const name of ['Config', ...LoadingConst.LoadingViewBundleList]) assets.loadBundle(name, quietly);
  assets.loadBundle('LoadingScene', (_, bundle) => bundle?.load('Main2Scene.scene', 'prefab', quietly));
  for (const { bundleName, path, type, isDir } of LoadingConst.FirstSceneResList)
    if (!isDir) assets.load(`${bundleName}/${path}`, type, quietly);
};
