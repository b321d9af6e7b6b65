/*
 * Turns a list of prefab names into boards that are linked one after another. The names come from
 * the host or from the defaults and go to the registry, which loads the prefabs and reports back
 * by an event on the level. Each prefab then becomes a node with a board on it, which the scene
 * manager knows by its scene name. The constructor subscribes to that event, so the wrapper has to
 * exist before the loading begins.
 */
import { make } from '#engine';
import { LOEventName } from '../../entry/LevelOutside_Const.ts';
import { LevelOxlo_LevelTopicSceneBase } from './LevelOxlo_LevelTopicSceneBase.ts';
import { LevelOxlo_LevelTopicSceneMgr } from './LevelOxlo_LevelTopicSceneMgr.ts';
import { LevelOxlo_SubLevelInfoMgr, type SubLevelInfo } from './LevelOxlo_SubLevelInfoMgr.ts';
import { LevelOxlo_SubLevelSceneBase } from './LevelOxlo_SubLevelSceneBase.ts';
import type { LevelOxlo42_SubSceneMgr } from './LevelOxlo42_SubSceneMgr.ts';
import type { MainLevel } from './mainLevel.ts';

/** The prefabs of a level's boards, by their numbers from 1. */
export type BoardNames = Record<number, string>;
type Container = MainLevel & {
  boardNames: BoardNames;
  getSceneMgr(): Pick<LevelOxlo42_SubSceneMgr, 'addScene' | 'initStartScene'>;
};

/**
 * Built from the number alone, whatever the prefab is called: board 2 is "LevelOxlo42_115_2".
 */
const sceneNameOf = (index: number): string => `LevelOxlo42_115_${index}`;

/** From the names of a level's boards to its chain. */
export class LevelOxlo_SubLevelInfoMgrWrapper {
  readonly level: Container;
  readonly #registry: LevelOxlo_SubLevelInfoMgr;
  readonly #defaultNames: BoardNames;
  #hasNames = false;

  constructor(level: Container, registry: LevelOxlo_SubLevelInfoMgr, defaultNames: BoardNames) {
    this.level = level;
    this.#registry = registry;
    this.#defaultNames = defaultNames;
    level.eventOn(LevelOxlo_SubLevelInfoMgr.EventName.loadSubPrefabFinish, () => this.handleLoadSubPrefabFinish());
    // A board begun anew is another object, so it takes over the index of the old one, and with it
    // the scene name, the place in the registry and the successor.
    level.eventOn(LevelOxlo_LevelTopicSceneMgr.EventName.refreshCurScene, (old, fresh) =>
      this.resetSceneConfig(old.sceneIndex, fresh),
    );
  }

  getSubLevelPrefabMgr = () => this.#registry;

  /** The host may name the boards; a frame later the level's own are taken. */
  startLoadSubLevelPrefab(): void {
    const { level } = this;
    level.emit(LOEventName.SubLevelPrefabNameList, level.className, names => this.handleSubLevelPrefabNameList(names));
    level.scheduleOnce(() => this.handleSubLevelPrefabNameList(this.#defaultNames));
  }
  handleSubLevelPrefabNameList(names: BoardNames | null): void {
    // An answer of null leaves the flag unset, so the defaults still get their turn. After the
    // first real list later ones are ignored, or the boards would be registered twice.
    if (!names || this.#hasNames) return;
    this.#hasNames = true;
    this.level.boardNames = names;
    for (const [index, name] of Object.entries(names)) this.#registry.addSubLevelPrefabInfo(index, name);
    // Counts the boards that the registry accepted, not the names: of three names, one without a
    // prefab, 2 is sent.
    this.level.emit(LOEventName.SubLevelMaxID, this.#registry.getSubLevelInfoList().length);
  }

  handleLoadSubPrefabFinish(): void {
    for (const info of this.#registry.getSubLevelInfoList()) this.#build(info);
  }
  #build(info: SubLevelInfo): void {
    const { subLevelLayer, nailLiftAim, level_mainLayer } = this.level;
    const node = make(info.subLevelPrefab!.data);
    const board = node.getComponent(LevelOxlo_LevelTopicSceneBase) ?? node.addComponent(LevelOxlo_SubLevelSceneBase);
    // Has to come before `addScene`, which is given the scene name set here.
    this.resetSceneConfig(info.levelIndex, board);
    this.level.getSceneMgr().addScene(board.sceneName, board);
    node.active = info.levelIndex === 1;
    if (node.active) this.level.getSceneMgr().initStartScene(board);
    if (subLevelLayer) subLevelLayer.addChild(node);
    else level_mainLayer.addChild(node, nailLiftAim?.siblingIndex);
  }

  resetSceneConfig(index: number, board: LevelOxlo_LevelTopicSceneBase): void {
    board.level = this.level;
    board.sceneIndex = index;
    board.sceneName = sceneNameOf(index);
    this.#registry.getSubLevelInfoByLevelIndex(index)!.gameScene = board;
    // With boards 1 to 3, board 2 leads to "LevelOxlo42_115_3" and board 3 gets null, which ends
    // the chain.
    board.setNextSceneName(this.#registry.getSubLevelInfoByLevelIndex(index + 1) ? sceneNameOf(index + 1) : null);
  }
}
