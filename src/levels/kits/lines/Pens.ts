/*
 * Draws single stretches with the pen of a node and wipes them again. The points come in the space
 * of the level's node and go to the pen as world points, so the pen's node may lie elsewhere in
 * the tree.
 */
import { type Component, Graphics, type Node, type Point } from '#engine';
import type { Class } from '../../mixins/mixin.ts';
import { WriteLevel_Utils_Ctx } from '../../mixins/physics/WriteLevel_Utils_Ctx.ts';

interface Segment {
  graphicsNode: Node;
  /** Both are points of the level's node. */
  prePointPos: Point;
  currentPointPos: Point;
  lineCap?: Graphics['cap'];
  lineJoin?: Graphics['join'];
  strokeColor?: number;
  lineWidth?: number;
}

/** Lines on nodes that have a pen; others are left alone. */
export const Pens = <B extends Class<Component>>(Base: B) =>
  class extends Base {
    drawLine({ graphicsNode, prePointPos, currentPointPos, ...look }: Segment): void {
      const ctx = graphicsNode.getComponent(Graphics);
      if (!ctx) return;
      const { lineCap: cap = 'round', lineJoin: join = 'round', strokeColor: lineColor = 0, lineWidth = 10 } = look;
      // Set anew by each call: one that names no width draws 10 wide, even after one of 20.
      Object.assign(ctx, { cap, join, lineColor, lineWidth });
      const pathArr = [prePointPos, currentPointPos].map(point => this.node.toWorld(point));
      WriteLevel_Utils_Ctx.drawByPath({ ctx, pathArr, isWorldPoint: true });
    }
    clearLine(node: Node): void {
      node.getComponent(Graphics)?.clear();
    }
  };
