import { animate, Component, forever, type Node, type Point, set, to } from '#engine';
import { plus } from '#framework';

const origin = { x: 0, y: 0 };

/** A plain finger; those below are told their places before they start. */
export class GuideFinger extends Component {
  isInitialized = false;

  start(): void {
    this.isInitialized = true;
  }
}

/** Taps twice on a node, and rests. */
export class GuideFingerClick extends Component {
  #target!: Node;
  #offset: Point = origin;

  initialize(target: Node, offset = origin): void {
    this.#target = target;
    this.#offset = offset;
  }
  start(): void {
    const [down, up] = [to(0.6, { angle: -30 }), to(0.6, { angle: 0 })];
    this.node.worldPosition = plus(this.#target.worldPosition, this.#offset);
    animate(this.node, forever(down, up, down, 1, up));
  }
}

/** Shows a drag between two places of the world. */
export class GuideFingerMove extends Component {
  #from: Point = origin;
  #end: Point = origin;

  initialize(from: Point, end: Point, offset = origin): void {
    this.#from = plus(from, offset);
    this.#end = plus(end, offset);
  }
  start(): void {
    const position = this.node.parent!.toLocal(this.#end);
    animate(this.node, forever(set({ worldPosition: this.#from }), to(0.6, { position }), 0.5));
  }
}
