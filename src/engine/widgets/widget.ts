import { Component, settings } from '../component.ts';
import type { Box } from '../geometry.ts';
import { loop } from '../loop.ts';
import type { Node } from '../node.ts';
import { screen } from '../screen.ts';

/**
 * Keeps its node at the edges or the middle of its parent, of another node or of the visible area. Margins that are null
 * don't count; two opposite ones stretch the node.
 */
export class Widget extends Component {
  static settings = settings('left', 'right', 'top', 'bottom', 'centerX', 'centerY', 'to', 'once', { target: 'node' });

  left: number | null = null;
  right: number | null = null;
  top: number | null = null;
  bottom: number | null = null;
  /** How far from the middle. */
  centerX: number | null = null;
  centerY: number | null = null;
  to: 'parent' | 'screen' = 'parent';
  /** Instead of the parent. */
  target: Node | null = null;
  /** Aligned when it appears and on call only, otherwise also with every change of size. */
  once = false;
  #isAligning = false;
  #followed: Node | null = null;

  onEnable(): void {
    this.align();
    if (this.once) return;
    loop.events.on('resize', this.align, this);
    this.node.on('size-changed', this.align, this);
    this.#followed = this.target ?? this.node.parent;
    this.#followed?.on('size-changed', this.align, this);
    // a parent with a widget of its own may move after it
    if (this.to === 'screen') this.#followed?.on('placed', this.align, this);
  }
  onDisable(): void {
    loop.events.offReceiver(this);
    this.node.offReceiver(this);
    this.#followed?.offReceiver(this);
  }

  align(): void {
    const { node, left, right, top, bottom, centerX, centerY } = this;
    const box = this.#frame();
    if (!box || this.#isAligning) return;
    this.#isAligning = true;
    const [scaleX, scaleY] = [Math.abs(node.scaleX), Math.abs(node.scaleY)];
    if (left !== null && right !== null && scaleX) node.width = (box.width - left - right) / scaleX;
    if (top !== null && bottom !== null && scaleY) node.height = (box.height - top - bottom) / scaleY;
    const [width, height] = [node.width * scaleX, node.height * scaleY];
    const [anchorX, anchorY] = [node.anchorX * width, node.anchorY * height];
    if (left !== null) node.x = box.x + left + anchorX;
    else if (right !== null) node.x = box.x + box.width - right - width + anchorX;
    else if (centerX !== null) node.x = box.x + (box.width - width) / 2 + centerX + anchorX;
    if (bottom !== null) node.y = box.y + bottom + anchorY;
    else if (top !== null) node.y = box.y + box.height - top - height + anchorY;
    else if (centerY !== null) node.y = box.y + (box.height - height) / 2 + centerY + anchorY;
    this.#isAligning = false;
    node.emit('placed');
  }

  /** What it is aligned to, in the parent's space. */
  #frame(): Box | null {
    const { parent } = this.node;
    if (!parent) return null;
    if (this.to === 'parent' && (!this.target || this.target === parent)) return parent.ownBox;
    const world =
      this.to === 'screen' ? { x: 0, y: 0, width: screen.width, height: screen.height } : this.target!.worldBox;
    const from = parent.toLocal(world);
    const end = parent.toLocal({ x: world.x + world.width, y: world.y + world.height });
    // under a parent that is still scaled to nothing there is no place to go to
    if (!Number.isFinite(from.x + from.y + end.x + end.y)) return null;
    return { ...from, width: end.x - from.x, height: end.y - from.y };
  }
}
