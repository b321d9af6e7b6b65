/*
 * Loads prefabs, puts them under nodes that callers choose and keeps a list of them. `show` checks
 * the list, loads and leaves the rest to `#place`, which adds the node, moves it, starts its
 * script and enters it; `hide` and `destroy` take it out again. Entries are matched by the
 * prefab's name, and an entry may outlive its node when something else destroys that.
 */
import { guarded, type Node, type Point } from '#engine';
import { EventSingleton } from '../core/EventSingleton.ts';
import { Log } from '../core/Log.ts';
import { qel } from '../core/qel.ts';
import { WEvent } from '../core/WEvent.ts';
import { plus } from '../geometry/mathCore.ts';
import type { BaseComponent } from '../ui/BaseComponent.ts';
import { Loader2DUtils } from './Loader2DUtils.ts';

export interface PrefabRow {
  path: string;
  /** Of the script on the prefab's root. */
  name: string;
  bundleName: string;
}
/**
 * `row('JiSuPrefaber', 'JiSuPlate', 'prefab/')` gives the path `prefab/JiSuPrefaber`; with a name
 * alone, bundle, path and script share it.
 */
const row = (name: string, bundleName = name, folder = ''): PrefabRow => ({ path: folder + name, name, bundleName });

/** Prefabs that are shown under any node, outside the screens' layers. */
export const PrefabInfo = {
  LevelLoseTipsPrefaber: row('LevelLoseTipsPrefaber'),
  LevelBgPrefaber: row('LevelBgPrefaber'),
  LevelTopBarDefault: row('LevelTopBar', 'TopBar'),
  LevelTopBar3: row('LevelTopBar3', 'TopBar'),
  LevelTopBar4: row('LevelTopBar4', 'TopBar'),
  JiSuPrefaber: row('JiSuPrefaber', 'JiSuPlate', 'prefab/'),
  JiSuWinPrefaber: row('JiSuWinPrefaber', 'JiSuPlate', 'prefab/'),
  JiSuFinishPrefaber: row('JiSuFinishPrefaber', 'JiSuPlate', 'prefab/'),
};

export interface PrefabRequest {
  prefaberInfo: PrefabRow;
  parent: Node;
  /** Moves it from the prefab's own place. */
  offset?: Point;
  /** What its script's `initialize` gets. */
  args?: unknown[];
  /** 1 allows several at once. */
  repeat?: number;
  relyBundleList?: string[];
}

/** Shows prefabs under nodes that callers name, one of each unless they ask for more. */
export class PrefabShowLemb extends EventSingleton {
  #showing: { node: Node; param: PrefabRequest }[] = [];

  onMade(): void {
    // Only the list is emptied on these events. No node is destroyed here, so a prefab that still
    // stands no longer blocks a new one.
    for (const name of [WEvent.GameEnterAfter, WEvent.EnterBeginScene, WEvent.EnterChapterSelectScene])
      this.eventOn(name, () => (this.#showing = []));
  }

  show(param: PrefabRequest): void {
    const { prefaberInfo, relyBundleList } = param;
    if (param.repeat !== 1) {
      if (this.isShowingByPrefaberInfo(prefaberInfo))
        return Log.warn('PrefabShowLemb 不能重复显示预制体:', prefaberInfo.name);
      // An entry left at this point has a node that was destroyed elsewhere; if it stayed, `find`
      // would keep meeting it before the new one.
      this.removePrefabInfo(prefaberInfo);
    }
    const { bundleName, path } = prefaberInfo;
    qel.BundleLemb.loadBundleListOneByOne(relyBundleList, 0, () =>
      Loader2DUtils.loadPrefabSucCallbackNode(bundleName, path, node => this.#place(node, param), param.parent),
    );
  }

  #place(node: Node, param: PrefabRequest): void {
    const { prefaberInfo, parent, offset, args = [] } = param;
    parent.addChild(node);
    // The offset adds to the prefab's own place: y 0 with an offset of -290 ends at -290.
    if (offset) node.position = plus(node.position, offset);
    const script = node.getComponent(prefaberInfo.name) as BaseComponent | null;
    if (!script) return Log.error('PrefabShowLemb 找不到对应名字的预制体', prefaberInfo.name);
    // A script that throws must not keep the node out of the list, or `hide` would not find it
    // later.
    guarded(`${prefaberInfo.name}.initialize`, () => script.initialize(...args));
    this.#showing.push({ node, param });
  }

  getShowingInfoByPrefaberInfo(info?: PrefabRow | null): { node: Node; param: PrefabRequest } | undefined {
    return this.#showing.find(({ param }) => param.prefaberInfo.name === info?.name);
  }
  isShowingByPrefaberInfo(info: PrefabRow): boolean {
    return !!this.getShowingInfoByPrefaberInfo(info)?.node.isValid;
  }
  /** Forgets it; the node stays. */
  removePrefabInfo(info: PrefabRow): void {
    const entry = this.getShowingInfoByPrefaberInfo(info);
    this.#showing = this.#showing.filter(other => other !== entry);
  }
  /** Called with nothing at all it ends the manager itself. */
  destroy(...rows: (PrefabRow | null | undefined)[]): void {
    // A null passed in counts as an argument, so it finds no entry and doesn't end the manager.
    if (!rows.length) super.destroy();
    const entry = this.getShowingInfoByPrefaberInfo(rows[0]);
    if (entry) this.hide(entry.node);
  }
  hide(node: Node): void {
    // Nodes that weren't entered here are left alone.
    if (!this.#showing.some(entry => entry.node === node)) return;
    this.#showing = this.#showing.filter(entry => entry.node !== node);
    node.destroy();
  }
}
