import { Log } from '../core/Log.ts';
import { qel } from '../core/qel.ts';
import { Singleton } from '../core/Singleton.ts';
import { WEvent } from '../core/WEvent.ts';
import { LoadingConst } from './LoadingConst.ts';

/** Loads the tables and the hall; each step adds its weight to the total before it pays it. */
export class LoadingMgr extends Singleton {
  totalWeight = 1;
  curWeight = 1;
  /** Somebody can't go on before the game is ready: the launch picture, or the end of the prologue. */
  isAwaited = false;
  #callbacks: (() => void)[] = [];
  #hasStarted = false;

  loadConfig(done?: () => void): void {
    qel.BundleLemb.loadBundle('Config', () => {
      qel.Tbl.loadConfigByJs();
      done?.();
    });
  }

  /** Calls when the game is ready; not for those who come after that. */
  requireListenerSdkFinish(done: () => void): void {
    this.isAwaited = true;
    qel.EventLemb.once(WEvent.GameInitReadyFinishLazy, done);
  }

  /** With `once`, a run that was started before is not started again. */
  loadResourceToHall(done: () => void, once = true): void {
    this.appendCallback(done);
    if (once && this.#hasStarted) return;
    this.#hasStarted = true;
    const { LoadingViewBundleList: bundles, FirstSceneResList: rows } = LoadingConst;
    // a guard, so that the run cannot end while it is still being asked for
    this.totalWeight += 1 + bundles.length;
    qel.BundleLemb.loadBundleListOneByOne(bundles, 0, () => {
      this.addWeight(bundles.length, 'loadBundleList');
      this.#loadFirstResources(rows, () => this.#loadHome());
      this.addWeight(1, 'loadBundleList');
    });
  }

  /** What fails counts as well: the hall opens without it. */
  #loadFirstResources(rows: typeof LoadingConst.FirstSceneResList, done: () => void): void {
    this.totalWeight += rows.length;
    let left = rows.length;
    for (const { bundleName, path, type, isDir } of rows) {
      const finish = () => {
        if (--left === 0) done();
        this.addWeight(1, bundleName + path);
      };
      if (isDir) qel.BundleLemb.loadBundleInnerDirByName(bundleName, path, type, finish);
      else qel.BundleLemb.loadBundleInnerResByBundleName(bundleName, path, type, finish);
    }
  }

  #loadHome(): void {
    this.totalWeight += 1;
    qel.HomeMgr.preloadHomeRelyOneByOne(qel.HomeMgr.getCurHomePrefabInfo(), () => this.addWeight(1, 'loadHomeTexture'));
  }

  loadFirstHomePrefab(done: () => void): void {
    const { bundleName, path } = qel.HomeMgr.getCurHomePrefabInfo();
    qel.BundleLemb.loadBundleInnerResByBundleName(bundleName, path, 'prefab', done);
  }

  getPrecent(): number {
    return this.curWeight / this.totalWeight;
  }
  appendCallback(done: () => void): void {
    this.#callbacks.push(done);
  }
  addWeight(weight: number, reason = ''): void {
    this.curWeight += weight;
    Log.pLog('LoadingMgr', reason, this.curWeight, this.totalWeight);
    if (this.curWeight >= this.totalWeight) for (const done of this.#callbacks.splice(0)) done();
  }
}
