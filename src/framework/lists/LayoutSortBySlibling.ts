/*
 * Keeps entries sorted by key and lays the last of them out from the top down. Adding only stores
 * an entry; updateLayout picks the visible ones, takes the others out of the node, puts the picked
 * ones in order and computes height and positions. The component owns its entries and destroys
 * them with itself, even those that are not in the node at the time.
 */
import { type Node, settings } from '#engine';
import { QComponent } from '../ui/QComponent.ts';

/** A stack sorted by keys, the lowest on top, of which only the highest are there. */
export class LayoutSortBySlibling extends QComponent {
  static settings = settings('paddingTop', 'paddingBottom', 'spacingY', 'minHeight');

  paddingTop = 0;
  paddingBottom = 0;
  spacingY = 0;
  minHeight = 1000;
  #visible = 9999;
  #entries: [node: Node, key: number][] = [];
  #shown: Node[] = [];

  initialize(node: Node, visibleCount = 9999): this {
    this.#visible = visibleCount;
    this.#entries = [];
    this.#shown = [];
    return super.initialize(node);
  }
  onStart(): void {
    this.#arrange();
  }
  onDestroy(): void {
    for (const [node] of this.#entries.splice(0)) node.destroy();
  }

  /** Seen from the next layout on. */
  addChild(node: Node, key: number): void {
    this.#entries.push([node, key]);
    this.#sort();
  }
  removeChild(node: Node, position: number): void {
    node.removeFromParent();
    // The position counts in the sorted entries, and the node is handed back undestroyed.
    this.#entries.splice(position, 1);
  }
  addVisibleChildrenCount(count: number): void {
    this.#visible += count;
  }
  /** Whether some entries are not there yet. */
  isVisibleChildrenMoreThanChildren(): boolean {
    return this.#visible < this.#entries.length;
  }

  updateLayout(): void {
    this.#sort();
    // Of the keys 1 to 5 with 3 visible, 3, 4 and 5 remain.
    this.#shown = this.#entries.slice(-this.#visible).map(([node]) => node);
    for (const child of [...this._node.children]) if (!this.#shown.includes(child)) child.removeFromParent();
    this.#shown.forEach((child, index) => {
      this._node.addChild(child, index);
    });
    this.#arrange();
  }
  #sort(): void {
    this.#entries.sort(([, a], [, b]) => a - b);
  }
  #arrange(): void {
    if (!this.#shown.length) return;
    // Each child brings a spacing, the last one too.
    const heights = this.#shown.reduce((sum, { height }) => sum + height + this.spacingY, 0);
    this.node.height = Math.max(this.minHeight, this.paddingTop + heights + this.paddingBottom);
    let y = -this.paddingTop;
    for (const child of this.#shown) {
      // With a padding of 20 and two children of 100, anchored at 0.5 and 10 apart, y is -70 and
      // then -180.
      child.y = y - child.height * (1 - child.anchorY);
      y -= child.height + this.spacingY;
    }
  }
}
