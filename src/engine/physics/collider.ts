import { withSettings } from '../component.ts';
import { isInPolygon, type Point, polygonsMeet } from '../geometry.ts';
import type { Contact } from './contact.ts';
import { Part } from './part.ts';
import { physics } from './physics.ts';

/** A shape of its node's body. Without one, or with the world off, it still answers questions of geometry. */
export abstract class Collider extends withSettings(Part, {
  /** From the node's anchor point, in its space. */
  offset: { x: 0, y: 0 },
  /** For the game to tell colliders apart. */
  tag: 0,
  density: 1,
  friction: 0.2,
  /** How much of its speed a bounce keeps, 0 to 1. */
  restitution: 0,
  /** Reports what touches it and lets it pass. */
  sensor: false,
  /** Has no part in the body, only in geometry. */
  plain: false,
}) {
  readonly rank = 1;
  /** With what it touches. */
  readonly contacts = new Map<Collider, Contact>();

  onMade(): void {
    this.node.on('size-changed', this.changed, this);
  }

  /** Its outlines in the node's space, offset included. */
  abstract get outlines(): Point[][];

  get worldOutlines(): Point[][] {
    const { worldMatrix } = this.node;
    return this.outlines.map(outline => outline.map(point => worldMatrix.apply(point)));
  }
  holds(world: Point): boolean {
    const point = this.node.toLocal(world);
    return this.outlines.some(outline => isInPolygon(point, outline));
  }
  meets(other: Collider): boolean {
    const others = other.worldOutlines;
    return this.worldOutlines.some(outline => others.some(another => polygonsMeet(outline, another)));
  }

  build(): boolean {
    physics.bodyOf(this.node)?.takeShape(this);
    return true;
  }
  release(): void {
    physics.bodyOf(this.node)?.dropShape(this);
  }
}
