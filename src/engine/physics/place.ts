import { Matrix } from 'pixi.js';
import type { Body } from 'planck';
import type { Node } from '../node.ts';

/**
 * Where a node stands in the world, as physics last saw or left it. Turns count the looks: one before each step, for
 * what the game has moved, and one after it, for what the bodies have. Matrices have y down, as the renderer's.
 */
export class Place {
  readonly node: Node;
  body: Body | null = null;
  /** The game has moved the node away from its body. */
  isAhead = false;
  #above: Place | null = null;
  #turn = 0;
  #movedIn = 0;
  /** The renderer's count of changes to the node; most of the time it tells that there was none. */
  #change = -1;
  /** x, y, rotation and both scales. One array, since it is written for every body after every step. */
  #seen = new Float64Array(5);
  #world = new Matrix();
  #worldIn = 0;

  constructor(node: Node) {
    this.node = node;
  }

  /** False when the game has moved the node in its parent, or to another one. */
  get #isAsSeen(): boolean {
    const { view, parent } = this.node;
    if ((this.#above?.node ?? null) !== parent) return false;
    if (view._didContainerChangeTick === this.#change) return true;
    this.#change = view._didContainerChangeTick;
    const { position, rotation, scale } = view;
    const seen = this.#seen;
    return (
      position.x === seen[0] &&
      position.y === seen[1] &&
      rotation === seen[2] &&
      scale.x === seen[3] &&
      scale.y === seen[4]
    );
  }

  /** Takes the node's place as it is. Answers the last turn in which that changed. */
  look(turn: number): number {
    if (this.#turn === turn) return this.#movedIn;
    this.#turn = turn;
    const isAsSeen = this.#isAsSeen;
    const { parent } = this.node;
    if (!isAsSeen) this.#above = parent && placeOf(parent);
    const aboveMovedIn = this.#above?.look(turn) ?? 0;
    if (!isAsSeen || aboveMovedIn > this.#movedIn) {
      this.#see(turn);
      this.isAhead = true;
    }
    return this.#movedIn;
  }

  /** Takes the node to its body, after those above it. Answers the same. */
  follow(turn: number): number {
    if (this.#turn === turn) return this.#movedIn;
    this.#turn = turn;
    const { body } = this;
    const aboveMovedIn = this.#above?.follow(turn) ?? 0;
    // what a contact callback has moved is left for the next look
    if ((aboveMovedIn > this.#movedIn || (body?.isAwake() && !body.isStatic())) && this.#isAsSeen) {
      if (body) this.#goTo(body);
      this.#see(turn);
    }
    return this.#movedIn;
  }

  /** From the node's space to the world. */
  get world(): Matrix {
    if (this.#worldIn !== this.#movedIn) {
      this.#worldIn = this.#movedIn;
      const { view } = this.node;
      view.updateLocalTransform();
      this.#world.appendFrom(view.localTransform, this.#above?.world ?? Matrix.IDENTITY);
    }
    return this.#world;
  }

  #see(turn: number): void {
    const { view } = this.node;
    const { position, scale } = view;
    this.#change = view._didContainerChangeTick;
    const seen = this.#seen;
    seen[0] = position.x;
    seen[1] = position.y;
    seen[2] = view.rotation;
    seen[3] = scale.x;
    seen[4] = scale.y;
    this.#movedIn = turn;
  }

  #goTo(body: Body): void {
    const { view } = this.node;
    const { a, b, c, d, tx, ty } = this.#above?.world ?? Matrix.IDENTITY;
    const area = a * d - b * c;
    // what is scaled to nothing has no place to go to
    if (!area || !view.scale.x) return;
    const { p, q } = body.getTransform();
    const x = p.x - tx;
    const y = -p.y - ty;
    view.position.set((d * x - c * y) / area, (a * y - b * x) / area);
    const side = Math.sign(view.scale.x) / area;
    view.rotation = Math.atan2((-a * q.s - b * q.c) * side, (d * q.c + c * q.s) * side);
  }
}

const places = new WeakMap<Node, Place>();

export const placeOf = (node: Node): Place => {
  let place = places.get(node);
  if (!place) places.set(node, (place = new Place(node)));
  return place;
};
