import { scenes } from '#engine';
import {
  canvasOf,
  EventSingleton,
  Log,
  qel,
  type ShowOptions,
  tryLater,
  type UIData,
  ViewDisplaySttgRightNow,
} from '#framework';
import { loadLevelBundles, sceneOf } from './levelFiles.ts';
import { type LevelRow, MiniPanelDefaultRelayBundleList, MiniPanleConfig } from './MiniGameConfig.ts';

/** The view of a level that is no scene. */
export const viewOf = ({ name, relyBundleList }: LevelRow): UIData => ({
  name,
  path: name,
  bundleName: relyBundleList?.[0] ?? 'AllView',
  parentName: 'MidMiniGame',
  relyBundleList,
});

/** Loads what a level needs and brings it up, one at a time. */
export class MiniGameMgr extends EventSingleton {
  /** What is still to come of a load looks whether this is still its own. */
  #opening: { name: string } | null = null;

  onMade(): void {
    // the level's own scene, or another that came first
    this.eventOn('SceneLoad', this.stopOpening);
  }

  get isOpening(): boolean {
    return !!this.#opening;
  }
  isOpeningAndWarn(): boolean {
    if (this.#opening) Log.warn('MiniGameMgr 正在打开游戏中....');
    return this.isOpening;
  }
  #begin({ name }: LevelRow): (() => boolean) | null {
    if (this.isOpeningAndWarn()) return null;
    const opening = (this.#opening = { name });
    qel.EventLemb.emit('TouchInputBlockLoading', name);
    return () => this.#opening === opening;
  }
  stopOpening(): void {
    const opening = this.#opening;
    this.#opening = null;
    if (opening) qel.EventLemb.emit('TouchInputBlockRemoveLoading', opening.name);
  }

  OpenGameWithScene(row: LevelRow, missing?: () => void): void {
    const isWanted = this.#begin(row);
    if (!isWanted) return;
    const load = (scene: string, tries = 0): void =>
      scenes.preload(scene, error => {
        if (!isWanted()) return;
        if (error) return tryLater(tries, next => load(scene, next));
        // too late to turn back
        canvasOf()!.isTouchable = false;
        qel.SceneMgr.loadScene(scene);
      });
    loadLevelBundles([...MiniPanelDefaultRelayBundleList, ...(row.relyBundleList ?? [])], () => {
      if (!isWanted()) return;
      const scene = sceneOf(row.name);
      if (!scene) {
        this.stopOpening();
        return missing?.();
      }
      if (row.TopBar) qel.PopupLemb.preloadView(MiniPanleConfig[row.TopBar]);
      load(scene);
    });
  }

  OpenGame(row: LevelRow, args?: unknown): void {
    const isWanted = this.#begin(row);
    if (!isWanted) return;
    this.preloadMiniGame(row, () => {
      if (!isWanted()) return;
      this.stopOpening();
      qel.PopupLemb.show(viewOf(row), args, { sttg: new ViewDisplaySttgRightNow() });
    });
  }
  preloadMiniGame(row: LevelRow, done: () => void): void {
    let coming = 2;
    const came = () => --coming || done();
    this.loadPanelBundles(came);
    qel.PopupLemb.preloadView(viewOf(row), came);
  }
  loadPanelBundles(done: () => void): void {
    loadLevelBundles(MiniPanelDefaultRelayBundleList, done);
  }
  closeGame(row: LevelRow): void {
    this.closePnl(viewOf(row));
  }

  OpenPanle(row: UIData, args?: unknown, options?: ShowOptions): void {
    Log.log('MiniGameMgr 打开界面 ', row.name);
    qel.PopupLemb.show(row, args, options);
  }
  isShowingView(row: UIData): boolean {
    return !!qel.PopupLemb.isViewShowing(row);
  }
  closePnl(row: UIData): void {
    if (this.isShowingView(row)) qel.PopupLemb.closeView(row);
  }
}
