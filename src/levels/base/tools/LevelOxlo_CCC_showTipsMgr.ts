import { type AssetTypes, animate, Label, make, type Node, type Point, RichText, stopAnimations } from '#engine';
import { atSceneEnd } from '../../mixins/atSceneEnd.ts';
import { highestZ } from '../../mixins/nodes/highestZ.ts';
import { WriteLevel_pool } from '../../mixins/pools/WriteLevel_pool.ts';

export interface TipConfig {
  text: string;
  parent: Node;
  /** Seconds. */
  duration?: number;
  position?: Point;
  zIndex?: number;
}

/** One that is on the screen. */
export interface ShownTip {
  node: Node;
  bgNode: Node;
  labelNode: Node;
  duration: number;
  poolKey: string;
  /** Called when it is hidden. */
  callbackList: (() => void)[];
}

/** Short texts over a level, made from prefabs that hold a "$bg" and a "$text", and used again. */
export class LevelOxlo_CCC_showTipsMgr extends WriteLevel_pool(class {}) {
  readonly curShowTipsInfoList: ShownTip[] = [];
  #config: TipConfig | null = null;
  #prefab: AssetTypes['prefab'] | null = null;

  /** These two hold for the tips that come next. */
  setConfig(config: TipConfig): void {
    this.#config = config;
  }
  setPrefab(prefab: AssetTypes['prefab']): void {
    this.#prefab = prefab;
  }
  getConfig(): TipConfig | null {
    return this.#config;
  }
  getPrefab(): AssetTypes['prefab'] | null {
    return this.#prefab;
  }

  /** What the tips of the prefab are copied from: its pictures may be filled in before the first is shown. */
  getTempNode(): Node {
    const { assetPath, data } = this.#prefab!;
    if (!this.get_nodeMap().has(assetPath)) {
      const template = make(data);
      this.add_node_map(assetPath, template);
      atSceneEnd(() => template.destroy());
    }
    return this.get_nodeMap().get(assetPath) as Node;
  }

  show(shown?: () => void): ShownTip {
    const { text, parent, duration = 3, position = { x: 0, y: 0 }, zIndex = highestZ } = this.#config!;
    const poolKey = this.#prefab!.assetPath;
    this.getTempNode();
    const node = Object.assign(this.get_node_by_pool(poolKey)!, {
      zIndex,
      position,
      opacity: 255,
      active: true,
      parent,
    });
    const [bgNode, labelNode] = [node.find('$bg')!, node.find('$text')!];
    (labelNode.getComponent(Label) ?? labelNode.getComponent(RichText)!).text = text;
    const tip = { node, bgNode, labelNode, duration, poolKey, callbackList: [] };
    this.curShowTipsInfoList.push(tip);
    shown?.();
    animate(node, duration, () => this.hideFn(tip));
    return tip;
  }

  hideFn(tip?: ShownTip): void {
    if (!tip || !this.curShowTipsInfoList.includes(tip)) return;
    this.curShowTipsInfoList.splice(this.curShowTipsInfoList.indexOf(tip), 1);
    stopAnimations(tip.node);
    this.put_node_by_pool(tip.poolKey, tip.node);
    for (const callback of tip.callbackList.splice(0)) callback();
  }

  /** The oldest. */
  getFastShowTipsInfo(): ShownTip | undefined {
    return this.curShowTipsInfoList[0];
  }
  getLastShowTipsInfo(): ShownTip | undefined {
    return this.curShowTipsInfoList.at(-1);
  }
}
