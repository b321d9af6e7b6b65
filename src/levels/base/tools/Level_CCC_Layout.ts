/*
 * Copies padding and spacing onto a node's Layout component, then works out the node's size from
 * the cell counts. The fields are plain inputs: changing one has no effect until updateSize, or
 * the step that reads it, is called. The node must already carry a Layout when this is
 * constructed.
 */
import { Layout, type Node } from '#engine';

/** Sizes a node with a grid layout for so many cells. */
export class Level_CCC_Layout {
  col = 0;
  row = 0;
  gridSize = { width: 0, height: 0 };
  gridSpacing = { x: 0, y: 0 };
  gridPadding = { left: 0, right: 0, top: 0, bottom: 0 };
  readonly #layout: Layout;

  constructor(node: Node) {
    this.#layout = node.getComponent(Layout)!;
  }

  getLayoutComp(): Layout {
    return this.#layout;
  }
  getGridPadding_xSum(): number {
    return this.gridPadding.left + this.gridPadding.right;
  }
  getGridPadding_ySum(): number {
    return this.gridPadding.top + this.gridPadding.bottom;
  }

  updateSize(): void {
    this.updatePadding();
    this.updateSpacing();
    this.updateLayoutNodeSize();
  }
  updatePadding(): void {
    const { left, right, top, bottom } = this.gridPadding;
    Object.assign(this.#layout, { paddingLeft: left, paddingRight: right, paddingTop: top, paddingBottom: bottom });
  }
  updateSpacing(): void {
    Object.assign(this.#layout, { spacingX: this.gridSpacing.x, spacingY: this.gridSpacing.y });
  }
  /** The last cell has its spacing too. */
  updateLayoutNodeSize(): void {
    // With 3 columns of width 100, a spacing of 10 and a padding of 5 on each side, the width is 3
    // * 110 + 10 = 340.
    this.#layout.node.setSize(
      this.col * (this.gridSize.width + this.gridSpacing.x) + this.getGridPadding_xSum(),
      this.row * (this.gridSize.height + this.gridSpacing.y) + this.getGridPadding_ySum(),
    );
  }
}
