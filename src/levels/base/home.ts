import type { Node, Point } from '#engine';

declare global {
  interface NodeData {
    preParent?: Node | null;
    prePosition?: Point;
    preWpsPosition?: Point;
    preSiblingIndex?: number;
    preZIndex?: number;
    preAngle?: number;
    preScale?: Pick<Node, 'scaleX' | 'scaleY'>;
  }
}

/** Notes on a thing where it belongs, before it is carried away. */
export const noteHome = (node: Node): void => {
  const { data, parent, position, worldPosition, siblingIndex, zIndex, angle, scaleX, scaleY } = node;
  [data.preParent, data.prePosition, data.preWpsPosition] = [parent, position, worldPosition];
  [data.preSiblingIndex, data.preZIndex, data.preAngle] = [siblingIndex, zIndex, angle];
  data.preScale = { scaleX, scaleY };
};

/** A place at home, as the thing's present parent has it: home may have moved meanwhile. */
export const placeAtHome = ({ data, parent }: Node, position = data.prePosition!): Point =>
  parent!.toLocal(data.preParent!.toWorld(position));

/** A thing that was never carried away only goes to the place. */
export const putHome = (node: Node, position = node.data.prePosition!): void => {
  const { preParent, preSiblingIndex, preZIndex: zIndex, preAngle: angle, preScale } = node.data;
  Object.assign(node, preScale && { ...preScale, zIndex, angle }, { position });
  preParent?.addChild(node, preSiblingIndex);
};
