import { type Container, Matrix } from 'pixi.js';
import type { Body } from 'planck';
import type { View } from '../display/view.ts';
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
  #view: View;
  /** The renderer's count of changes to the node; most of the time it alone tells that there was none. */
  #change = -1;
  #parent: Container | null = null;
  #above: Place | null = null;
  #turn = 0;
  #movedIn = 0;
  /** x, y, rotation and both scales. */
  #seen = new Float64Array(5);
  #world = new Matrix();
  #worldIn = 0;

  constructor(node: Node) {
    this.node = node;
    this.#view = node.view;
  }

  /** False when the game has moved the node in its parent, or to another one. */
  get #isAsSeen(): boolean {
    const view = this.#view;
    if (view.parent !== this.#parent) return false;
    if (view._didContainerChangeTick === this.#change) return true;
    const { position, rotation, scale } = view;
    const [x, y, turn, scaleX, scaleY] = this.#seen;
    const isSame =
      position.x === x && position.y === y && rotation === turn && scale.x === scaleX && scale.y === scaleY;
    if (isSame) this.#change = view._didContainerChangeTick;
    return isSame;
  }

  /** Takes the node's place as it is. Answers the last turn in which that changed. */
  look(turn: number): number {
    if (this.#turn === turn) return this.#movedIn;
    this.#turn = turn;
    const isAsSeen = this.#isAsSeen;
    if (!isAsSeen) this.#see();
    const aboveMovedIn = this.#above?.look(turn) ?? 0;
    if (!isAsSeen || aboveMovedIn > this.#movedIn) {
      this.#movedIn = turn;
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
      this.#movedIn = turn;
    }
    return this.#movedIn;
  }

  /** From the node's space to the world. */
  get world(): Matrix {
    if (this.#worldIn !== this.#movedIn) {
      this.#worldIn = this.#movedIn;
      this.#view.updateLocalTransform();
      this.#world.appendFrom(this.#view.localTransform, this.#above?.world ?? Matrix.IDENTITY);
    }
    return this.#world;
  }

  #see(): void {
    const { parent, position, rotation, scale } = this.#view;
    this.#parent = parent;
    this.#above = this.node.parent && placeOf(this.node.parent);
    this.#seen.set([position.x, position.y, rotation, scale.x, scale.y]);
  }

  #goTo(body: Body): void {
    const view = this.#view;
    const seen = this.#seen;
    const { a, b, c, d, tx, ty } = this.#above?.world ?? Matrix.IDENTITY;
    const area = a * d - b * c;
    // what is scaled to nothing has no place to go to
    if (!area || !seen[3]) return;
    const { p, q } = body.getTransform();
    const x = p.x - tx;
    const y = -p.y - ty;
    const side = Math.sign(seen[3]) / area;
    seen[0] = (d * x - c * y) / area;
    seen[1] = (a * y - b * x) / area;
    seen[2] = Math.atan2((-a * q.s - b * q.c) * side, (d * q.c + c * q.s) * side);
    view.position.set(seen[0], seen[1]);
    view.rotation = seen[2];
    this.#change = view._didContainerChangeTick;
  }
}

const places = new WeakMap<Node, Place>();

export const placeOf = (node: Node): Place => {
  let place = places.get(node);
  if (!place) places.set(node, (place = new Place(node)));
  return place;
};
