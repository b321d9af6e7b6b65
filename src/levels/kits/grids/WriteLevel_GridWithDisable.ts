/*
 * Extends the board with a list of cells that are switched off. Rectangles are only a shorthand:
 * `initialize` unfolds them into single cells of `disablePosList`, which the queries read, so
 * before that call they know only the cells listed one by one.
 */
import { type Point, settings } from '#engine';
import { Log } from '#framework';
import { cellsBetween, WriteLevel_Grid } from './WriteLevel_Grid.ts';

/** So many columns and rows, from the lower left cell `pos`. */
export interface WriteLevel_GridRect {
  pos?: Point;
  width?: number;
  height?: number;
}

/** A board of which some cells are switched off. */
export class WriteLevel_GridWithDisable extends WriteLevel_Grid {
  static settings = settings('disablePosList', 'disableRectList');

  disablePosList: Point[] = [];
  disableRectList: WriteLevel_GridRect[] = [];

  initialize(): void {
    super.initialize();
    // Without a size the far corner lies below `pos`, so `{}` adds no cell; width 2 from column 2
    // gives columns 2 and 3.
    for (const { pos = { x: 0, y: 0 }, width = 0, height = 0 } of this.disableRectList)
      for (const cell of cellsBetween(pos, { x: pos.x + width - 1, y: pos.y + height - 1 }))
        if (!this.isGridPosDisable(cell)) this.disablePosList.push(cell);
  }
  getDisablePosList(): Point[] {
    return this.disablePosList;
  }
  isGridPosDisable(cell: Point): boolean {
    return this.disablePosList.some(({ x, y }) => x === cell.x && y === cell.y);
  }
  printDisableList(): void {
    const lines = this.disablePosList.map(({ x, y }) => `\t[${x},${y}],\n`);
    Log.log('WriteLevel_GridWithDisable str = ', `[\n${lines.join('')}]`);
  }
}
