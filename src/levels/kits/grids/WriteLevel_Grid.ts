import { type Box, Component, type Point, settings } from '#engine';
import { isInBox, Log, minus, plus } from '#framework';

/** Column by column, both corners included. */
export const cellsBetween = (from: Point, to: Point): Point[] => {
  const cells: Point[] = [];
  for (let x = from.x; x <= to.x; x++) for (let y = from.y; y <= to.y; y++) cells.push({ x, y });
  return cells;
};

/**
 * A board of equal cells around its node's anchor, numbered from 1 and from the lower left. "Pos" is a point of the node,
 * "WPos" one of the world, "GridPos" a cell. The level calls `initialize` before it asks anything.
 */
export class WriteLevel_Grid extends Component {
  static settings = settings('width', 'height', 'cellWidth', 'cellHeight', 'colSpace', 'rowSpace');

  /** In cells. */
  width = 8;
  height = 6;
  cellWidth = 48;
  cellHeight = 48;
  colSpace = 0;
  rowSpace = 0;
  /** The lower left one. */
  protected corner: Point = { x: 0, y: 0 };
  #board: Box = { x: 0, y: 0, width: 0, height: 0 };

  /** From one cell to the next; a gap belongs to the cell before it. */
  protected get pitch(): Point {
    return { x: this.cellWidth + this.colSpace, y: this.cellHeight + this.rowSpace };
  }
  get #halfCell(): Point {
    return { x: this.cellWidth / 2, y: this.cellHeight / 2 };
  }

  initData(): void {}
  initialize(): void {
    this.initData();
    this.refreshLeftTopPos();
    this.initGridRect();
  }
  refreshLeftTopPos(): void {
    const { x, y } = this.pitch;
    this.corner = { x: (this.colSpace - x * this.width) / 2, y: (this.rowSpace - y * this.height) / 2 };
  }
  initGridRect(): void {
    const { x, y } = this.pitch;
    this.#board = { ...this.corner, width: x * this.width - this.colSpace, height: y * this.height - this.rowSpace };
  }

  getSize() {
    return { width: this.width, height: this.height };
  }
  getCellSize() {
    return { width: this.cellWidth, height: this.cellHeight };
  }

  getXByGridX(column: number): number {
    return this.corner.x + this.cellWidth / 2 + (column - 1) * this.pitch.x;
  }
  getYByGridY(row: number): number {
    return this.corner.y + this.cellHeight / 2 + (row - 1) * this.pitch.y;
  }
  getPosByGridPos({ x, y }: Point): Point {
    return { x: this.getXByGridX(x), y: this.getYByGridY(y) };
  }
  getGridWPosByGridPos(cell: Point): Point {
    return this.node.toWorld(this.getPosByGridPos(cell));
  }

  getGridXByX(x: number): number {
    return Math.floor((x - this.corner.x) / this.pitch.x) + 1;
  }
  getGridYByY(y: number): number {
    return Math.floor((y - this.corner.y) / this.pitch.y) + 1;
  }
  /** On the board or not. */
  getGridPosByPos({ x, y }: Point): Point {
    return { x: this.getGridXByX(x), y: this.getGridYByY(y) };
  }
  getGridPosByWPos(world: Point): Point {
    return this.getGridPosByPos(this.node.toLocal(world));
  }
  /** Snaps to the middle of its cell. */
  getStdGridWPosByWPos(world: Point): Point {
    return this.getGridWPosByGridPos(this.getGridPosByWPos(world));
  }

  /** A crossing bears the number of the cell whose lower left corner it is. */
  getWPosByCrossPos(cell: Point): Point {
    return minus(this.getGridWPosByGridPos(cell), this.#halfCell);
  }
  getGridCrossPointByWPos(world: Point): Point {
    return this.getGridPosByWPos(plus(world, this.#halfCell));
  }

  isPosInGrid(point: Point): boolean {
    return isInBox(point, this.#board);
  }
  isGridPosInGrid({ x, y }: Point): boolean {
    return x >= 1 && x <= this.width && y >= 1 && y <= this.height;
  }
  getCollisionGridPosListByRect({ x, y, width, height }: Box): Point[] {
    const [from, to] = [this.getGridPosByPos({ x, y }), this.getGridPosByPos({ x: x + width, y: y + height })];
    if (from.x > to.x || from.y > to.y) Log.error('Grid gridLeftBottom.x < gridRightTop.x,异常,左下角,应该大于右上角 ');
    return this.filterLegalGridPos(cellsBetween(from, to));
  }
  filterLegalGridPos(cells: readonly Point[]): Point[] {
    return cells.filter(cell => this.isGridPosInGrid(cell));
  }
}
