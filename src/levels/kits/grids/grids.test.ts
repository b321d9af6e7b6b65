/*
 * Checks the boards with traced numbers, mostly on the default 8 by 6 cells of 48, which put the
 * lower left corner at (-192, -144) of the node. Each board sits on a node at (1000, 500), so a
 * mix-up of world and local points shows in the results.
 */
import { expect, test, vi } from 'vitest';
import { Graphics, Node } from '#engine';
import { expectErrors, logged } from '../../../../tests/log.ts';
import { WriteLevel_Grid } from './WriteLevel_Grid.ts';
import { GRID_CELL_STATUS, WriteLevel_GridCellInfo } from './WriteLevel_GridCellInfo.ts';
import { WriteLevel_GridNet, WriteLevel_GridNet_Debug } from './WriteLevel_GridNet.ts';
import { WriteLevel_GridWithDisable } from './WriteLevel_GridWithDisable.ts';

const at = (x: number, y: number) => ({ x, y });
const board = <Grid extends WriteLevel_Grid>(type: new () => Grid, settings?: Partial<Grid>) => {
  const grid = Object.assign(new Node(), at(1000, 500)).addComponent(type, settings);
  grid.initialize();
  return grid;
};

test('cells and places', () => {
  const grid = board(WriteLevel_Grid);
  expect([at(1, 1), at(8, 6)].map(cell => grid.getPosByGridPos(cell))).toEqual([at(-168, -120), at(168, 120)]);
  // The right edge already belongs to column 9, as 384 / 48 + 1 = 9, and the filter drops that
  // cell.
  const cells = [at(-192, -144), at(191.9, 143.9), at(192, 0)].map(point => grid.getGridPosByPos(point));
  expect([cells, grid.filterLegalGridPos(cells).length]).toEqual([[at(1, 1), at(8, 6), at(9, 4)], 2]);
  expect([grid.isPosInGrid(at(192, 144)), grid.isPosInGrid(at(193, 0))]).toEqual([true, false]);
  // Locally this is (1, -1), in cell (5, 3), whose middle is (24, -24).
  expect(grid.getStdGridWPosByWPos(at(1001, 499))).toEqual(at(1024, 476));
  expect(grid.getWPosByCrossPos(grid.getGridCrossPointByWPos(at(1030, 480)))).toEqual(at(1048, 500));

  const spaced = board(WriteLevel_Grid, { colSpace: 10 });
  // Columns repeat every 58, so 50 lies in the gap and still counts as column 1, while 58 opens
  // column 2.
  expect([50, 58].map(x => spaced.getGridXByX(x - 227))).toEqual([1, 2]);
});

test('a rectangle covers only cells of the board', () => {
  const grid = board(WriteLevel_Grid);
  const covered = (width: number) => grid.getCollisionGridPosListByRect({ x: 100, y: 60, width, height: 300 });
  expect(covered(300)).toEqual([at(7, 5), at(7, 6), at(8, 5), at(8, 6)]);
  expectErrors('异常');
  // The far edge falls at x = 0, in column 5 and left of column 7, so an error is logged and no
  // cell comes back.
  expect(covered(-100)).toEqual([]);
});

test('a net numbers corners, and can be drawn', () => {
  const net = board(WriteLevel_GridNet);
  // 24 / 48 + 0.5 reaches 1, while 23 / 48 + 0.5 stays below it and gives row 0.
  expect([net.getPosByGridPos(at(8, 0)), net.getGridPosByPos(at(-168, -121))]).toEqual([at(192, -144), at(1, 0)]);

  const pen = new Node().addChild(Object.assign(new Node(), at(8, 6))).addComponent(Graphics);
  const drawn = vi.spyOn(pen, 'rectangle');
  new Node().addComponent(WriteLevel_GridNet_Debug).initialize(pen.node);
  // The first corner (-192, -144) less the pen's place (8, 6) gives (-200, -150).
  expect([drawn.mock.calls.length, drawn.mock.calls[0]]).toEqual([48, [-200, -150, 48, 48]]);
});

test('a cell is switched off once', () => {
  // The rectangle covers (2, 3) and (3, 3); the latter is listed already and isn't added again.
  const disableRectList = [{ pos: at(2, 3), width: 2, height: 1 }, {}];
  board(WriteLevel_GridWithDisable, { disablePosList: [at(3, 3)], disableRectList }).printDisableList();
  expect(logged.at(-1)).toContain('[\n\t[3,3],\n\t[2,3],\n]');
});

test('a cell has one record', () => {
  const [cells, piece] = [new WriteLevel_GridCellInfo(), new Node()];
  cells.setInfo(1, 2, null, GRID_CELL_STATUS.IDLE);
  expect([cells.isCellIdle(at(1, 2)), cells.isCellHasSpr(at(1, 2))]).toEqual([true, false]);
  cells.setInfo(1, 2, piece, GRID_CELL_STATUS.OCCUPY);
  expect([cells.isCellIdle(at(1, 2)), cells.getAllCellNodeList()]).toEqual([false, [piece]]);
  expectErrors('{"x":2,"y":1}');
  expect(cells.isCellIdle(at(2, 1))).toBe(false);
});
