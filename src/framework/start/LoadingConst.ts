import type { AssetKind } from '#engine';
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
