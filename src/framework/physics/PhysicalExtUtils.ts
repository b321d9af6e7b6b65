import { type Node, type Point, stopAnimations } from '#engine';
import { ActionUtils } from '../motion/ActionUtils.ts';
import { Physical2DUtils } from './Physical2DUtils.ts';

export const PhysicalExtUtils = {
  /** Keeps up a velocity. Where only one part of it is given, the other is left to the physics. */
  repeatLinearV(node: Node, velocity: Point): void {
    const { x, y } = velocity;
    ActionUtils.repeat(node, () => {
      if (!x === !y) Physical2DUtils.setLinearV(node, velocity);
      else if (x) Physical2DUtils.setLinearVX(node, x);
      else Physical2DUtils.setLinearVY(node, y);
    });
  },
  stopRepeatLinearV(node: Node): void {
    stopAnimations(node);
    Physical2DUtils.setLinearV(node, { x: 0, y: 0 });
  },
};
