import { type Box, Graphics, type Node, type Point } from '#engine';
import { NodeUtils } from '../nodes/NodeUtils.ts';

type Pen = Graphics | Node;
const penOf = (pen: Pen): Graphics => (pen instanceof Graphics ? pen : pen.getComponent(Graphics)!);

/** Places and sizes stay those of the world; only the corner moves into the space around the pen. */
const rectangle = (pen: Pen, { x, y, width, height }: Box): Graphics => {
  const graphics = penOf(pen);
  const corner = graphics.node.parent!.toLocal({ x, y });
  return graphics.rectangle(corner.x, corner.y, width, height);
};

/** Drawn marks for whoever builds a level. */
export const DrawUtils = {
  drawPoint(pen: Pen, { x, y }: Point, side = 10): void {
    rectangle(pen, { x: x - side / 2, y: y - side / 2, width: side, height: side })
      .fill()
      .stroke();
  },
  drawNodeRect: (pen: Pen, node: Node): void => DrawUtils.drawWorldRect(pen, NodeUtils.getBoundingBox(node)),
  drawWorldRect(pen: Pen, box: Box): void {
    rectangle(pen, box).stroke();
  },
  clear(pen: Pen): void {
    penOf(pen).clear();
  },
};
