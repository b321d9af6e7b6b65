/*
 * Shows text bubbles drawn from the level's node pool. The constructor registers the level's
 * `bubble` under one key, and both taking and giving back go through that key. A bubble from
 * `createAndRemoveBubble` returns by itself; whoever calls `createBubble` directly has to put it
 * back.
 */
import { animate, Label, type Node, type Point } from '#engine';
import type { LevelQEL30PoWu_Parent_Fenk6998 } from './LevelQEL30PoWu_Parent.ts';

const key = 'bubble';

/** Copies of the level's "bubble", as many at once as are asked for. */
export class LevelQEL30PoWu_BubbleMgr {
  readonly level: LevelQEL30PoWu_Parent_Fenk6998;

  constructor(level: LevelQEL30PoWu_Parent_Fenk6998) {
    this.level = level;
    level.add_node_map(key, level.bubble);
  }

  createBubble(text: string, parent: Node, position: Point): Node {
    const bubble = this.level.get_node_by_pool(key)!;
    this.getBubbleLabel(bubble).text = text;
    return Object.assign(bubble, { position, parent, active: true });
  }
  /** 0 is two seconds. */
  createAndRemoveBubble(text: string, parent: Node, position: Point, seconds = 0): void {
    const bubble = this.createBubble(text, parent, position);
    animate(bubble, seconds || 2, () => this.level.put_node_by_pool(key, bubble));
  }
  getBubbleLabel(bubble: Node): Label {
    // The label may sit on the given node itself or below it.
    return (bubble.name === 'bubbleLabel' ? bubble : bubble.find('bubbleLabel')!).getComponent(Label)!;
  }
}
