/*
 * Loads the bundles of `PlantTreeViewDefaultRelayBundleList` before it hands a view to the popups.
 * A game view is also preloaded, behind an input block that is lifted when the preload calls back,
 * and until then a second game is refused. Panels need the same bundles but go without preload,
 * block and refusal.
 */
import { Log, qel, type ShowOptions, Singleton, type UIData, WEvent } from '#framework';
import { PlantTreeViewDefaultRelayBundleList } from './PlantTreeConst.ts';

/** Opens the screens of the digging tree. */
export class PlantTreeGameMgr extends Singleton {
  #isOpening = false;

  OpenPanle(view: UIData, args?: unknown, options?: ShowOptions): void {
    this.#loadBundles(() => qel.PopupLemb.show(view, args, options));
  }
  OpenGame(view: UIData, args?: unknown, options?: ShowOptions): void {
    if (this.#isOpening) return Log.log('PlantTreeGameMgr 正在打开游戏中....');
    this.#isOpening = true;
    qel.EventLemb.emit(WEvent.TouchInputBlockLoading, view.name);
    this.preloadPlantTreeGame(view, () => {
      qel.EventLemb.emit(WEvent.TouchInputBlockRemoveLoading, view.name);
      qel.PopupLemb.show(view, args, options);
      // Cleared last, so a game asked for while `show` runs is still refused.
      this.#isOpening = false;
    });
  }
  preloadPlantTreeGame(view: UIData, done: () => void): void {
    this.#loadBundles(() => qel.PopupLemb.preloadView(view, done));
  }
  closePnl(view: UIData): void {
    qel.PopupLemb.closeView(view);
  }
  readonly closeGame = this.closePnl;

  #loadBundles(done: () => void): void {
    qel.BundleLemb.loadBundleListOneByOne(PlantTreeViewDefaultRelayBundleList, 0, done);
  }
}
