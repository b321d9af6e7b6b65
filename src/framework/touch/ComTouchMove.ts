/*
 * Adds up the finger's way over a node and lets the subclasses act on its length, one at the
 * release and one during the move.
 */
import type { Node, TouchEvent } from '#engine';
import { NodeUtils } from '../nodes/NodeUtils.ts';
import { QComponent } from '../ui/QComponent.ts';
import { TouchUtils } from './TouchUtils.ts';

/** Measures how long a way a finger goes on the node. */
abstract class TouchWay extends QComponent {
  protected px = 0;
  protected way = 0;

  initialize(node: Node, px: number, ..._more: any[]): this {
    this.px = px;
    return super.initialize(node);
  }
  onStart(): void {
    TouchUtils.touchMove(this._node, event => {
      const { x, y } = event.touch.delta;
      // Both axes count and going back doesn't subtract: 3 right, 4 down and 3 left make a way of
      // 10.
      this.way += Math.abs(x) + Math.abs(y);
      this.moved(event);
    });
    // Has to be added before the listener below, which hears the normal end too and zeroes the
    // way; `ended` would otherwise see 0.
    TouchUtils.endTouch(this._node, () => this.ended());
    TouchUtils.endTouchWithCancel(this._node, () => {
      this.way = 0;
    });
  }
  protected moved(_event: TouchEvent): void {}
  protected ended(): void {}
}

/** A short way is a click … */
export class ComTouchMoveIsClickWithinSomePix extends TouchWay {
  #click!: () => void;

  initialize(node: Node, px: number, clickCb: () => void): this {
    this.#click = clickCb;
    return super.initialize(node, px);
  }
  protected ended(): void {
    if (this.way < this.px) this.#click();
  }
}

/** … and on a longer one the node follows. */
export class ComTouchMoveIsMoveMoreThanSomePix extends TouchWay {
  protected moved({ touch }: TouchEvent): void {
    // With a `px` of 10, a way of exactly 10 is neither click nor move.
    if (this.way > this.px) NodeUtils.setWorldPos(this._node, touch.current);
  }
}
