import { animate, type Node, stopAnimations, to } from '#engine';
import { BaseComponent } from '../ui/BaseComponent.ts';

/** The base of a list's cells: parts that are drawn in common layers, and a press that makes them jump. */
export class ComTouchItemBase extends BaseComponent {
  isPlayingTouchAnim = false;
  ignoreActionNodeNameArr: string[] = [];

  /** Moves the parts into one layer where those of one name lie on one level, over all cells. */
  filterItemNode(layer: Node, nodeMap: Record<string, Node | null | undefined>, orderNames: string[]): void {
    let count = 0;
    for (const [name, node] of Object.entries(nodeMap)) {
      if (!node) continue;
      node.moveTo(layer);
      node.zIndex = 1000 * (orderNames.indexOf(name) + 1) + ++count;
    }
  }

  setIgnoreActionNode(names: string[]): void {
    this.ignoreActionNodeNameArr = names;
  }
  isIgnoreActionNode(name: string): boolean {
    return this.ignoreActionNodeNameArr.includes(name);
  }

  clickNodeMapWithAnim(nodes: Record<string, Node | null | undefined>): void {
    if (this.isPlayingTouchAnim) return;
    this.isPlayingTouchAnim = true;
    const ready = () => {
      this.isPlayingTouchAnim = false;
    };
    this.scheduleOnce(() => this.scheduleOnce(ready), 0.1);
    for (const node of Object.values(nodes))
      if (node?.isValid && !this.isIgnoreActionNode(node.name)) this.touchAction(node, 0.1, 1.1);
  }
  touchAction(node: Node, sec = 0.1, factor = 1): void {
    const { scale } = node;
    animate(node, to(sec, { scale: scale * factor }), to(sec, { scale }), () => {
      // a second press may have begun from a scale on the way
      stopAnimations(node);
      node.scale = scale;
    });
  }
}
