import { type Animation, animate, type Node, type Point, stopAnimations, to } from '#engine';

const tag = 456;
const glides = new WeakMap<Node, Animation>();

/** A tile goes one way at a time: a new glide ends the one before. */
export const glide = (tile: Node, seconds: number, position: Point): void => {
  stopAnimations(tile, tag);
  glides.set(tile, Object.assign(animate(tile, to(seconds, { position })), { tag }));
};

export const isGliding = (tile: Node): boolean => glides.get(tile)?.done === false;
