import { copy, type Node } from '#engine';
import { Log } from '#framework';
import { atSceneEnd } from '../../mixins/atSceneEnd.ts';
import { LevelOxlo_LevelTopicSceneBase } from './LevelOxlo_LevelTopicSceneBase.ts';

type Board = LevelOxlo_LevelTopicSceneBase;

interface BoardInfo {
  node: Node;
  comp: Board;
  /** The board as it was before it woke. */
  prefab: Node;
}

declare global {
  interface GameEvents {
    refreshCurScene: [old: Board, fresh: Board];
  }
}

/** The chain of a level's boards: which is the current one, and how it begins anew. */
export class LevelOxlo_LevelTopicSceneMgr {
  static readonly EventName = { refreshCurScene: 'refreshCurScene' } as const;

  readonly sceneMap = new Map<string, BoardInfo>();
  curSceneName = '';
  curSceneComp: Board | null = null;
  preSceneComp: Board | null = null;
  /** The owner's: how a change of board looks, and what comes after the last one. */
  gotoSceneAnimation: (previous: Board | null, current: Board) => void = () => {};
  showLastSceneFinish: (delay?: number) => void = () => {};

  addScene(name: string, comp: Board): void {
    const info = { node: comp.node, comp, prefab: copy(comp.node) };
    this.sceneMap.set(name, info);
    atSceneEnd(() => {
      info.prefab.destroy();
      // a fresh copy may still wait for its place
      info.node.destroy();
    });
  }
  removeScene(name: string): void {
    this.sceneMap.delete(name);
  }
  removeAllScene(): void {
    this.sceneMap.clear();
  }
  destroyScene(board: Board | null): void {
    if (!board || board.aboutBeDestroyed) return;
    board.node.active = false;
    board.aboutBeDestroyed = true;
    board.destroyBeforeFn();
    board.node.destroy();
  }
  destroyAllScene(): void {
    for (const { comp } of this.sceneMap.values()) this.destroyScene(comp);
  }

  getSceneMap = () => this.sceneMap;
  getSceneCount = () => this.sceneMap.size;
  getSceneInfo(key: string | Node | Board): BoardInfo | undefined {
    return [...this.sceneMap].find(([name, { node, comp }]) => key === name || key === node || key === comp)?.[1];
  }
  getCurScene = () => this.curSceneComp;
  getPreScene = () => this.preSceneComp;

  setCurScene(name: string): void {
    const info = this.sceneMap.get(name);
    if (!info) return Log.pLog('未知场景，并没有通过addScene接口添加到数据中', name);
    [this.preSceneComp, this.curSceneComp] = [this.curSceneComp, info.comp];
    this.showScene();
  }
  showScene(): void {
    const board = this.curSceneComp;
    if (board?.show(this)) this.gotoSceneAnimation(this.preSceneComp, board);
  }
  gotoSceneAnimation_finish(): void {
    if (!this.preSceneComp || !this.curSceneComp) return;
    this.preSceneComp.node.active = false;
    this.curSceneComp.node.active = true;
  }

  /** A fresh copy takes the place of the current board, a frame later. */
  refreshCurScene(): void {
    const info = this.sceneMap.get(this.curSceneName);
    const parent = info?.node.parent;
    // one that has no place yet is as fresh as can be
    if (!info || !parent) return;
    const { comp: old } = info;
    const { siblingIndex } = old.node;
    const node = copy(info.prefab);
    const comp = Object.assign(node.getComponent(LevelOxlo_LevelTopicSceneBase)!, { level: old.level });
    Object.assign(info, { node, comp });
    [this.preSceneComp, this.curSceneComp] = [null, comp];
    old.level.emit(LevelOxlo_LevelTopicSceneMgr.EventName.refreshCurScene, old, comp);
    this.destroyScene(old);
    old.level.scheduleOnce(() => node.isValid && parent.addChild(node, siblingIndex));
    this.showScene();
  }
}
