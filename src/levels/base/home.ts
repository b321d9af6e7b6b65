import type { Node, Point } from '#engine';

declare global {
  interface NodeData {
    preParent?: Node | null;
    prePosition?: Point;
    preSiblingIndex?: number;
    preZIndex?: number;
    preAngle?: number;
  }
}

/** Notes on a thing where it belongs, before it is carried away. */
export const noteHome = ({ data, parent, position, siblingIndex, zIndex, angle }: Node): void => {
  [data.preParent, data.prePosition, data.preSiblingIndex] = [parent, position, siblingIndex];
  [data.preZIndex, data.preAngle] = [zIndex, angle];
};

/** A thing that was never carried away only goes to the place. */
export const putHome = (node: Node, position: Point): void => {
  const { preParent, preSiblingIndex, preZIndex: zIndex = node.zIndex, preAngle: angle = node.angle } = node.data;
  Object.assign(node, { position, zIndex, angle });
  preParent?.addChild(node, preSiblingIndex);
};
