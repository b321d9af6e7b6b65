/*
 * Keeps one record per cell, with the node that stands there and its status, in a plain list that
 * grows as cells are set. Reads go through a linear search by coordinates, so a cell that was
 * never set has no record.
 */
import type { Node, Point } from '#engine';
import { Log } from '#framework';

export const GRID_CELL_STATUS = { IDLE: 1, DISABLE: 2, OCCUPY: 3, UNKNOW: 999 } as const;

interface CellInfo extends Point {
  spr: Node | null;
  status: (typeof GRID_CELL_STATUS)[keyof typeof GRID_CELL_STATUS];
}

/** What stands on the cells of a board. */
export class WriteLevel_GridCellInfo {
  readonly _cellInfoList: CellInfo[] = [];

  setInfo(x: number, y: number, spr: Node | null, status: CellInfo['status']): void {
    // A second call for the same cell rewrites its record, so the list holds no duplicates.
    const info = this.getCellInfo({ x, y });
    if (info) Object.assign(info, { spr, status });
    else this._cellInfoList.push({ x, y, spr, status });
  }
  getCellInfo(cell: Point): CellInfo | null {
    return this._cellInfoList.find(({ x, y }) => x === cell.x && y === cell.y) ?? null;
  }
  getCell(cell: Point): Node | null {
    return this.getCellInfo(cell)?.spr ?? null;
  }
  isCellHasSpr(cell: Point): boolean {
    return !!this.getCell(cell);
  }
  isCellIdle(cell: Point): boolean {
    // A cell without a record logs an error and counts as not idle.
    const info = this.getCellInfo(cell);
    if (!info) Log.error('LevelJeft13_CollisionGrid info ==null,gridPos = ', JSON.stringify(cell));
    return info?.status === GRID_CELL_STATUS.IDLE;
  }
  getAllCellNodeList(): (Node | null)[] {
    return this._cellInfoList.map(({ spr }) => spr);
  }
}
