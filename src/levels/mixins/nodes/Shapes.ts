import { Graphics, type Mask, Node, type Point, Sprite } from '#engine';
import { ComUtils, plus } from '#framework';
import type { Class } from '../mixin.ts';

interface CircleOptions {
  node: Node;
  radius: number;
  lineWidth: number;
  lineColor: number;
  worldPos?: Point;
  /** In how many ticks it is drawn. */
  rate?: number;
  callback?: () => void;
}

const circleNode = 'graphicsComp_drawCircle';

const cut = (mask: Mask, clear: boolean, ...shapes: NonNullable<Mask['shapes']>): void => {
  mask.shapes = [...(clear ? [] : (mask.shapes ?? [])), ...shapes];
};

/** Shapes that are cut into masks, and a ring drawn around a find. */
export const Shapes = <B extends Class>(Base: B) =>
  class extends Base {
    drawCircleInMask(mask: Mask, world: Point, radius: number, clear = true): void {
      cut(mask, clear, { ...mask.node.toLocal(world), radius });
    }
    drawRectInMask(mask: Mask, world: Point, width: number, height: number, clear = true): void {
      const { x, y } = mask.node.toLocal(world);
      cut(mask, clear, { x: x - width / 2, y: y - height / 2, width, height });
    }
    /** One polygon or, without it, several; around a point of the world, or around the mask's own place. */
    drawPolyInMask(
      mask: Mask,
      world: Point | null = null,
      polygon: readonly Point[] = [],
      clear = true,
      polygons: readonly (readonly Point[])[] = [],
    ): void {
      const centre = world ? mask.node.toLocal(world) : { x: 0, y: 0 };
      const all = polygon.length ? [polygon] : polygons;
      cut(mask, clear, ...all.map(points => points.map(point => plus(point, centre))));
    }

    /** Takes the place of the node's earlier ring. */
    drawCircleAction({ node, radius, lineWidth, lineColor, worldPos, rate = 10, callback }: CircleOptions): void {
      // a node shows one thing only
      const sheet = node.getComponent(Sprite) ? (node.child(circleNode) ?? node.addChild(new Node(circleNode))) : node;
      const pen = Object.assign(ComUtils.touch(sheet, Graphics), { lineWidth, lineColor, join: 'bevel' as const });
      const { x, y } = worldPos ? node.toLocal(worldPos) : { x: 0, y: 0 };
      let ticks = 0;
      const draw = () => {
        if (++ticks > rate) callback?.();
        else
          pen
            .clear()
            .arc(x, y, radius, 0, (360 * ticks) / rate)
            .stroke();
      };
      pen.clear().unscheduleAll();
      pen.schedule(draw, 0.01, rate);
    }
  };
