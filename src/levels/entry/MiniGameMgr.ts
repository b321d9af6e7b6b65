import { assets, keepLastPicture, make, scenes } from '#engine';
import {
  canvasOf,
  EventSingleton,
  keepTrying,
  Log,
  qel,
  ResRequirer,
  type ShowOptions,
  type UIData,
  ViewDisplaySttgRightNow,
} from '#framework';
import { loadLevelBundles, sceneOf } from './levelFiles.ts';
import { type LevelRow, MiniPanelDefaultRelayBundleList, MiniPanleConfig } from './MiniGameConfig.ts';

declare global {
  interface GameEvents {
    /** The player was told that the level which he asked for doesn't come. */
    LevelIsLate: [];
  }
}

/** The view of a level that is no scene. */
export const viewOf = ({ name, relyBundleList }: LevelRow): UIData => ({
  name,
  path: name,
  bundleName: relyBundleList?.[0] ?? 'AllView',
  parentName: 'MidMiniGame',
  relyBundleList,
});

/** Lies under the bar, over a level that keeps the player waiting. */
const shelter = 'LevelPirn1/TransitionShelterPrefaber/TransitionShelterPrefaber';

/** Answers the level's scene, when all is there that it begins with: without its bar nobody could leave it. */
const fetchLevel = async ({ name, TopBar, relyBundleList = [] }: LevelRow): Promise<string | undefined> => {
  for (const bundle of [...MiniPanelDefaultRelayBundleList, ...relyBundleList])
    if (bundle in assets.bundles) await assets.fetchBundle(bundle);
  const scene = sceneOf(name);
  if (!scene) return;
  const bar = TopBar && MiniPanleConfig[TopBar];
  await Promise.all([
    scenes.fetch(scene),
    bar && assets.fetch(`${bar.bundleName}/${bar.path}`, 'prefab'),
    relyBundleList.includes('LevelPirn1') && assets.want(shelter, 'prefab'),
  ]);
  return scene;
};

/** A new version that is put up while the player is at it takes the files of this one away. */
const fetchPanels = (): void => {
  // who opens one asks again
  for (const { bundleName, path, parentName } of Object.values(MiniPanleConfig))
    if (parentName === 'MidMiniGameUI') assets.fetch(`${bundleName}/${path}`, 'prefab').catch(() => {});
};

const cover = (): void => {
  const prefab = assets.get(shelter, 'prefab');
  if (prefab) canvasOf()?.addChild(make(prefab.data));
};

/** Loads what a level needs and brings it up, one at a time. */
export class MiniGameMgr extends EventSingleton {
  /** What is still to come of a load looks whether this is still its own. */
  #opening: { name: string } | null = null;

  /** A player who asked for a level is still free to do something else. */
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
    keepTrying(
      again =>
        assets.answer(fetchLevel(row), (error, scene) => {
          if (!isWanted()) return;
          if (error) {
            Log.error('MiniGameMgr', error);
            return again();
          }
          this.stopOpening();
          if (!scene) return missing?.();
          // too late to turn back
          canvasOf()!.isTouchable = false;
          qel.SceneMgr.loadScene(scene, () => {
            keepLastPicture(() => this.#isWhole(row), cover);
            assets.afterLoads(fetchPanels);
          });
        }),
      () => qel.EventLemb.emit('LevelIsLate'),
    );
  }

  /** With its pictures and its bar. */
  #isWhole({ TopBar }: LevelRow): boolean {
    const isReady = canvasOf()?.getComponent(ResRequirer)?.isLevelOnReadyAtResRequire() ?? true;
    return isReady && (!TopBar || this.isShowingView(MiniPanleConfig[TopBar]));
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
