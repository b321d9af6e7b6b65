import { EventSingleton, MainTaskConst, PlotID, qel } from '#framework';
import { HomeConst, type HomeInfo } from './HomeConst.ts';

const { Homes } = HomeConst;

/** Which room the player lives in, and how it is fetched ahead. */
export class HomeMgr extends EventSingleton {
  readonly homes = Homes;

  getCurHomePrefabInfo(): HomeInfo {
    const { LoseBaby, TaskDragMoney } = MainTaskConst.TaskId;
    const tasks = qel.MainTaskMgr;
    if (qel.StoryPlotDataMgr.isFinishPlot(PlotID.P201)) return Homes.Home5;
    if (tasks.isCurTaskId(LoseBaby)) return Homes.Home41;
    if (tasks.isTaskIdMoreThan(TaskDragMoney)) return Homes.Home4;
    return tasks.isCurTaskId(TaskDragMoney) ? Homes.Home3 : Homes.Home1;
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
