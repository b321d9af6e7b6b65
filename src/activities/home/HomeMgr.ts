import { EventSingleton, MainTaskConst, PlotID, qel } from '#framework';
import { HomeConst, type HomeInfo } from './HomeConst.ts';

const { Homes } = HomeConst;

/** The room of a player at this task, who may have moved back to the camp. */
export const homeAt = (task: number | null = null, hasMoved = false): HomeInfo => {
  const { LoseBaby, TaskDragMoney } = MainTaskConst.TaskId;
  if (hasMoved) return Homes.Home5;
  if (task === LoseBaby) return Homes.Home41;
  if (!task || task < TaskDragMoney) return Homes.Home1;
  return task === TaskDragMoney ? Homes.Home3 : Homes.Home4;
};

/** Which room the player lives in, and how it is fetched ahead. */
export class HomeMgr extends EventSingleton {
  readonly homes = Homes;

  getCurHomePrefabInfo(): HomeInfo {
    return homeAt(qel.MainTaskMgr.getCurrMainTaskId(), qel.StoryPlotDataMgr.isFinishPlot(PlotID.P201));
  }

  preloadHomePrefab({ bundleName, path }: HomeInfo, done?: () => void): void {
    qel.BundleLemb.preloadBundleInnerResByBundleName(bundleName, path, 'prefab', done);
  }
  /** All at once; `done` doesn't come when a figure fails. */
  preloadHomeRely({ relayResList }: HomeInfo, done?: () => void): void {
    let missing = relayResList.length;
    if (!missing) return done?.();
    const arrived = () => --missing || done?.();
    for (const { bundleName, path, type, isDir } of relayResList)
      if (isDir) qel.BundleLemb.loadBundleInnerDirByName(bundleName, path, type, arrived);
      else qel.BundleLemb.preloadBundleInnerResByBundleName(bundleName, path, type, arrived);
  }
  /** One after the other; what fails is passed over. */
  preloadHomeRelyOneByOne(home: HomeInfo, done?: () => void, index = 0): void {
    const relay = home.relayResList[index];
    if (!relay) return done?.();
    const { bundleName, path, type, isDir } = relay;
    const next = () => this.preloadHomeRelyOneByOne(home, done, index + 1);
    if (isDir) qel.BundleLemb.loadBundleInnerDirByName(bundleName, path, type, next);
    else qel.BundleLemb.loadBundleInnerResByBundleName(bundleName, path, type, next);
  }
}
