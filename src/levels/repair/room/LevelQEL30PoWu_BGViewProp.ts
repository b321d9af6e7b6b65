import type { Node, Point } from '#engine';
import type { LevelJeftBase } from '../../base/LevelJeftBase.ts';

declare global {
  interface NodeData {
    dataMgr?: LevelQEL30PoWu_BGViewProp;
    canMove?: boolean;
    _occupy?: boolean;
  }
}

/** What is known of a thing in the room that can be lifted. It is its node's `data.dataMgr`. */
export class LevelQEL30PoWu_BGViewProp {
  readonly level: LevelJeftBase;
  readonly node: Node;
  /** Where in its home it goes back to, if not to where it was taken. */
  prePos?: Point;
  #canTouch = true;
  #canMove = true;
  #angleInTemp?: number;

  constructor(level: LevelJeftBase, node: Node) {
    this.level = level;
    this.node = node;
    node.data.dataMgr = this;
  }

  canTouch(): boolean {
    return this.#canTouch;
  }
  openCanTouch(): void {
    this.#canTouch = true;
  }
  closeCanTouch(): void {
    this.#canTouch = false;
  }
  canMove(): boolean {
    return this.#canMove;
  }
  openCanMove(): void {
    this.#canMove = true;
  }
  closeCanMove(): void {
    this.#canMove = false;
  }
  /** How it is turned in the hand. */
  setAngleInTemp(angle: number): void {
    this.#angleInTemp = angle;
  }
  getAngleInTemp(): number {
    return this.#angleInTemp ?? this.node.data.preAngle ?? 0;
  }
  hideByOpacity(): void {
    this.node.opacity = 0;
  }
  showByOpacity(): void {
    this.node.opacity = 255;
  }
}

export const propOf = (node: Node): LevelQEL30PoWu_BGViewProp | undefined => node.data.dataMgr;
