import type { Box, Component, Node, Point } from '#engine';
import { isCrossing, isInBox, Log, MathUtils, minus, PointUtils } from '#framework';
import type { Class } from '../mixin.ts';

interface Nearness {
  targetNode: Node;
  otherNode: Node;
  /** Their places are close, or the other's lies on the target. */
  type?: 'distance' | 'contact';
  /** Close is a share of what the target is larger by, within bounds. */
  disParam?: { proportion: number; minValue: number; maxValue: number };
}

const firstOverlap = (list: readonly Node[], others: readonly Node[], ignoreSame: boolean): [Node, Node] | null => {
  for (const a of list)
    for (const b of others) if (!(ignoreSame && a === b) && isCrossing(a.worldBox, b.worldBox)) return [a, b];
  return null;
};

/** Where nodes are and what they touch. Angles are degrees, counter-clockwise. */
export const Geometry = <B extends Class<Component>>(Base: B) =>
  class extends Base {
    /** The node's place in the space of another. */
    convertToNodeAR(node: Node | null, target = this.node): Point {
      if (node) return target.toLocal(node.worldPosition);
      Log.error('WriteLevel#convertToNodeAR#: elementNode is null');
      return { x: 0, y: 0 };
    }
    getBoundingBoxTransformWorld(node: Node): Box {
      return node.worldBox;
    }
    getBoundingBoxTransformWorld_2(node: Node): Box {
      return node.worldBox;
    }

    isIntersectsRect(list: readonly Node[], others: readonly Node[]): boolean;
    isIntersectsRect(list: readonly Node[], others: readonly Node[], detail: true): [boolean, Node | null, Node | null];
    isIntersectsRect(list: readonly Node[], others: readonly Node[], detail = false) {
      const pair = firstOverlap(list, others, false);
      return detail ? [!!pair, ...(pair ?? [null, null])] : !!pair;
    }
    isIntersectsRect_2(options: { nodeArr1?: Node[]; nodeArr2?: Node[]; ignoreSame?: boolean }) {
      const { nodeArr1 = [], nodeArr2 = nodeArr1, ignoreSame = true } = options;
      const targetNodeArr: Node[] = firstOverlap(nodeArr1, nodeArr2, ignoreSame) ?? [];
      return { result: targetNodeArr.length > 0, targetNodeArr };
    }

    intersectsResult({ targetNode: target, otherNode: other, type = 'distance', disParam }: Nearness): boolean {
      if (type === 'contact') return isInBox(other.worldPosition, target.worldBox);
      const { proportion, minValue, maxValue } = disParam ?? { proportion: 4, minValue: 5, maxValue: 10 };
      const slack = Math.min(target.width - other.width, target.height - other.height) / proportion;
      const distance = PointUtils.getDisatance(this.convertToNodeAR(target), this.convertToNodeAR(other));
      return distance <= MathUtils.fixNumberInRange(slack, [minValue, maxValue]);
    }

    /** Some of it sticks out of the level by more than the margins. */
    isOutScreen(options: { elementNode?: Node; extraArr?: { xValue?: number; yValue?: number } } = {}): boolean {
      const { elementNode: node = this.node, extraArr: { xValue = 0, yValue = 0 } = {} } = options;
      const { x, y } = this.convertToNodeAR(node);
      return (
        Math.abs(x) > (this.node.width - node.width) / 2 + xValue ||
        Math.abs(y) > (this.node.height - node.height) / 2 + yValue
      );
    }

    /** About its middle; 0 leaves a side as it is. */
    changeRectBySizeValue(rect: Box, newWidth = 0, newHeight = 0): Box {
      const [width, height] = [newWidth || rect.width, newHeight || rect.height];
      return { x: rect.x + (rect.width - width) / 2, y: rect.y + (rect.height - height) / 2, width, height };
    }
    changeRectByScaleValue(rect: Box, scaleX = 0, scaleY = 0): Box {
      return this.changeRectBySizeValue(rect, rect.width * scaleX, rect.height * scaleY);
    }

    /** Of the way from `b` to `a`. */
    calculate_Angle(a: Point, b: Point): number {
      return PointUtils.getAngleByVector(minus(a, b));
    }
    calculate_Radian(a: Point, b: Point): number {
      return MathUtils.Angle2Radian(this.calculate_Angle(a, b));
    }
    /** These two also turn the sense. */
    convertToAngle(radians: number): number {
      return -MathUtils.Radian2Angle(radians);
    }
    convertToRadian(degrees: number): number {
      return -MathUtils.Angle2Radian(degrees);
    }
    getNodeAngle(node: Node): number {
      return node.angle;
    }
    setNodeAngle(node: Node, angle: number): void {
      node.angle = angle;
    }
    /** The node stays as it is. */
    addNodeAgnle(node: Node, by: number): number {
      return node.angle + by;
    }
    addNodeAgnleSelf(node: Node, by: number): number {
      return (node.angle += by);
    }
  };
