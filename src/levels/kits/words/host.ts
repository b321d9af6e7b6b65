import { copy, Label, type Node } from '#engine';
import type { LevelJeftBase } from '../../base/LevelJeftBase.ts';
import type { DragOptions } from '../../mixins/gestures/Drags.ts';
import type { Heard } from '../../mixins/gestures/touches.ts';

declare global {
  interface NodeData {
    /** A part's place in the frame. */
    mapIndex?: number;
    /** A cell's place and character. */
    rowFlag?: number;
    colFlag?: number;
    str?: string;
  }
}

/** A node that stays where it is and has the finger to itself. */
export const bindStill = (level: LevelJeftBase, elementNode: Node, options: DragOptions): void =>
  level.clickTarget({
    elementNode,
    singlePoint: true,
    limitedRange: 'default',
    moveX: false,
    moveY: false,
    endType: 'userCallback',
    ...options,
  });

/** Every release counts, as long as the level is played. */
export const bindTap = (level: LevelJeftBase, node: Node, tapped: Heard, options?: DragOptions): void =>
  bindStill(level, node, { ...options, endCallback: event => level.gameOver || tapped(event) });

/** A node's own label, or else the first inside. */
export const labelIn = (node: Node): Label => node.getComponentInChildren(Label)!;

/** A shown copy of a template, in the middle of its layer. */
export const addCopy = (template: Node, layer: Node, name = template.name, text?: string): Node => {
  const node = Object.assign(copy(template), { name, active: true, position: { x: 0, y: 0 } });
  if (text !== undefined) labelIn(node).text = text;
  return layer.addChild(node);
};
