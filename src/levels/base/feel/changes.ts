// How a scene shows that something has changed. Nodes are switched at once; the rest is only seen.
import { animate, copy, type Node, Particles, type Point, to } from '#engine';
import { SlotSkeleton } from '#engine/skeleton';

const bouncing = new WeakSet<Node>();

/** Squashed, stretched, and as before. */
export const bounce = (node: Node): void => {
  if (bouncing.has(node)) return;
  bouncing.add(node);
  const { scaleX, scaleY } = node;
  const shaped = (seconds: number, wide: number, high: number) =>
    to(seconds, { scaleX: scaleX * wide, scaleY: scaleY * high }, 'quadOut');
  animate(node, shaped(0.08, 1.1, 0.86), shaped(0.14, 0.94, 1.12), shaped(0.16, 1, 1), () => bouncing.delete(node));
};

export const hide = (...nodes: Node[]): void => {
  for (const node of nodes) node.active = false;
};

export const reveal = (...nodes: Node[]): void => {
  for (const node of nodes) {
    node.active = true;
    bounce(node);
  }
};

export const swap = (old: Node, fresh: Node): void => {
  hide(old);
  reveal(fresh);
};

/** For what is too large to bounce: walls, a floor. The two have one parent. */
export const dissolve = (old: Node, fresh: Node): void => {
  const fading = fresh.parent!.addChild(copy(old), fresh.siblingIndex + 1);
  fading.name = 'fading';
  hide(old);
  fresh.active = true;
  animate(fading, to(0.6, { opacity: 0 }), () => fading.destroy());
};

/** Sets off the scene's node "puff": a cloud and sparks. */
export const puffAt = (puff: Node, world: Point): void => {
  puff.worldPosition = world;
  puff.active = true;
  puff.getComponentInChildren(SlotSkeleton)!.play('play');
  puff.getComponentInChildren(Particles)!.restart();
};
