import { assets, scenes, storage } from '#engine';
import { PlotID } from '../scenes/PlotConst.ts';
import { ScenePlotConst } from '../scenes/SceneConst.ts';
import { parsed } from '../values/parsed.ts';
import { LoadingConst } from './LoadingConst.ts';

/** Whoever needs it tells what is missing. */
const quietly = () => {};

/** What a manager's record holds before there are managers. */
const saved = (key: string): Record<string, any> => parsed(storage.get(key))?.secret?.info ?? {};

/** Fetches what the player will see after the launch picture: the prologue, or the hall with the room at his task. */
export const warmStart = (
  homeAt: (task?: number, hasMoved?: boolean) => { bundleName: string; path: string },
): void => {
  const finished: number[] = [saved('StoryPlotDataMgr').finishArr].flat();
  if (!finished.includes(PlotID.P1)) return warmPrologue();
  const { bundleName, path } = homeAt(saved('MainTaskMgr').taskInfo?.id, finished.includes(PlotID.P201));
  assets.load(`${bundleName}/${path}`, 'prefab', quietly);
  warmHall();
};

const warmPrologue = (): void => {
  const { name, iconInfo } = ScenePlotConst.StoryPlot1;
  scenes.fetch(name).catch(quietly);
  assets.loadBundle(iconInfo.bundle, (_, bundle) => bundle?.loadFolder(iconInfo.path.slice(0, -1), 'frame', quietly));
};

export const warmHall = (): void => {
  for (const name of ['Config', ...LoadingConst.LoadingViewBundleList]) assets.loadBundle(name, quietly);
  assets.loadBundle('LoadingScene', (_, bundle) => bundle?.load('Main2Scene.scene', 'prefab', quietly));
  for (const { bundleName, path, type, isDir } of LoadingConst.FirstSceneResList)
    if (!isDir) assets.load(`${bundleName}/${path}`, type, quietly);
};
