/*
 * Eases a node's world x toward the nearer side edge in each interface update, except while a
 * finger holds it, which two touch listeners note in a flag.
 */
import { type Node, screen } from '#engine';
import { Math2DUtils } from '../geometry/Math2DUtils.ts';
import { NodeUtils } from '../nodes/NodeUtils.ts';
import { QComponent } from '../ui/QComponent.ts';
import { TouchUtils } from './TouchUtils.ts';

/** A button that glides to the nearer side of the screen whenever it is let go. */
export class ComCloseToScreenLeftRightEdgeAtNoTouch extends QComponent {
  #gap = 0;
  #isTouching = false;

  initialize(node: Node, offsetPx = 0): this {
    // The sign is dropped: -20 and 20 both keep the node 20 inside the edge.
    this.#gap = Math.abs(offsetPx);
    return super.initialize(node);
  }
  onStart(): void {
    TouchUtils.beginTouch(this._node, () => {
      this.#isTouching = true;
    });
    TouchUtils.endTouchWithCancel(this._node, () => {
      this.#isTouching = false;
    });
  }
  fupdateUI(): void {
    const { _node: node } = this;
    if (this.#isTouching) return;
    const { x, y } = NodeUtils.getWorldPos(node);
    // The goal is for the anchor, so the node's width counts too: 100 wide, anchor 0.5, gap 10 and
    // a screen of 700 give 60 or 640.
    const side =
      x < screen.width / 2
        ? this.#gap + node.width * node.anchorX
        : screen.width - this.#gap - node.width * (1 - node.anchorX);
    NodeUtils.setWorldPos(node, Math2DUtils.smoothClose(x, side, 0.3), y);
  }
}
