/*
 * Describes a tile-matching board as data: a lower layer, an upper layer and a stack at either
 * side. The parent kit builds and runs it, with the setup steps called in order on load.
 */
import type { Layer, Stack } from '#levels/kits/tiles/rules.ts';
import { WriteLevel_Eliminate_Pelk_2 } from '#levels/kits/tiles/WriteLevel_Eliminate_Pelk_2.ts';
import { PlainLevel } from './PlainLevel.ts';

/**
 * Pairs each row with each column, row first: cells([0], [2, 3]) gives [0, 2] and [0, 3].
 */
const cells = (rows: number[], cols: number[]): Layer['data'] =>
  rows.flatMap(row => cols.map(col => [row, col] as const));
const stack = (col: number, dir: Stack['dir']): Stack => ({
  data: [[4, col]],
  dir,
  count: 4,
  startZIndex: 1,
  isNormalRow: true,
  isNormalCol: true,
});

/** 36 tiles of six kinds: two layers and two stacks. One of each prop is in store. */
export class LevelTiles extends WriteLevel_Eliminate_Pelk_2(PlainLevel) {
  gridW = 90;
  gridH = 100;
  allCol = 7;
  allRow = 5;
  centerDeviantValue = { x: 0, y: 10 };
  deviationValueX = 14;
  deviationValueY = 10;
  kindCount = 6;
  sameCount = 2;
  arrAboutKinds: number[] = [];
  /**
   * The tiles add up to 20 below, 8 above and 4 in each stack, 36 in all, or six for each of the
   * six kinds. Changing the cells changes that sum.
   */
  _mData = {
    1: { data: cells([0, 1, 2, 3], [1, 2, 3, 4, 5]), zIndex: 1, isNormalRow: true, isNormalCol: true },
    2: {
      data: [...cells([0], [2, 3]), ...cells([1], [1, 2, 3, 4]), ...cells([2], [2, 3])],
      zIndex: 2,
      isNormalRow: false,
      isNormalCol: false,
    },
  };
  /**
   * The stacks stand in row 4, the last, at the two end columns of seven.
   */
  _otherData = [stack(0, 'right'), stack(6, 'left')];

  initGameOnLoad(): void {
    this.init_node();
    this.init_data_0();
    this.init_data_1();
    this.init_data_2();
  }
  /**
   * Sets both stores in one go.
   */
  init_data_1(): void {
    this._storageCountPropsThrow = this._storageCountPropsDerange = 1;
  }
  update(): void {
    this.initUpdate();
  }
}
