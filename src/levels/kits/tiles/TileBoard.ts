/*
 * Builds the board of layered tiles, deals kinds to them and works out which may be touched. Tiles
 * are laid first from the layers and then from the stacks, each with an `EliminateGridInfo` in its
 * node's data; kinds are dealt afterwards by position in `allItemArr`. Shading then compares
 * layers and boxes and sets colour and touch together. Other mixins change the same two lists, so
 * shading has to be repeated after tiles are moved.
 */
import { copy, type Node, type Point, Sprite, type SpriteFrame } from '#engine';
import { isCrossing, Log, plus, RandomUtils } from '#framework';
import type { LevelJeftBase } from '../../base/LevelJeftBase.ts';
import type { WriteLevel_Com_SprFrame } from '../../mixins/components/WriteLevel_Com_SprFrame.ts';
import type { Class } from '../../mixins/mixin.ts';
import { EliminateGridInfo, gridOf } from './EliminateGridInfo.ts';
import { directions, kindList, type Layer, type Stack } from './rules.ts';

/** So much of a tile's middle must be free. */
const middle = 15;

/** Lays the tiles, deals their kinds, and knows which are covered. */
export const TileBoard = <B extends Class<LevelJeftBase>>(Base: B) =>
  class extends Base {
    /** The board's area, and in its left top corner the tiles' layer. */
    declare allItemLayer: Node;
    declare itemLayer: Node;
    declare prefabItem: Node;
    declare sprFrames: WriteLevel_Com_SprFrame;
    /** From a kind to its picture, both counted from 1. */
    declare sprFrameMap?: Record<number, number>;

    declare gridW: number;
    declare gridH: number;
    declare allCol: number;
    declare allRow: number;
    /** Its y is how far two rows overlap. */
    declare centerDeviantValue: Point;
    /** Between the tiles of a stack. */
    declare deviationValueX: number;
    declare deviationValueY: number;
    declare kindCount: number;
    /** Triples of each kind; where the list is empty, `sameCount`. */
    declare arrAboutKinds: number[];
    declare sameCount: number;
    declare _mData: Record<string, Layer>;
    declare _otherData: readonly Stack[];

    /** On the board, the thrown ones included. */
    allItemArr: Node[] = [];
    /**
     * Each of these is in `allItemArr` as well, so a tile that leaves the board has to leave both
     * lists.
     */
    allItemThrowArr: Node[] = [];

    refreshAllItemLayer(): void {
      const { allItemLayer: area, allRow } = this;
      // Each row after the first loses one overlap: 3 rows of height 90 with an overlap of 10 give
      // 270 - 20 = 250.
      area.setSize(this.gridW * this.allCol, this.gridH * allRow - (allRow - 1) * this.centerDeviantValue.y);
      area.x = -area.width / 2;
    }
    getPos(row: number, col: number): Point {
      // Gives a cell's centre, with y falling below zero: at height 90 and overlap 10, row 0 lies
      // at -45 and row 1 at 10 - 135 = -125.
      return { x: this.gridW * (col + 0.5), y: this.centerDeviantValue.y * row - this.gridH * (row + 0.5) };
    }
    getSpecialPos(row: number, col: number, isNormalRow: boolean, isNormalCol: boolean): Point {
      return plus(this.getPos(row, col), { x: isNormalCol ? 0 : this.gridW / 2, y: isNormalRow ? 0 : -this.gridH / 2 });
    }

    initItem(): void {
      for (const layer of Object.values(this._mData))
        for (const cell of layer.data) this.#lay(layer, cell, layer.zIndex);
      this.initOtherItem();
      Log.pLog(`LevelRusk24_126 >>>>>>>> item个数：${this.allItemArr.length}`);
    }
    initOtherItem(): void {
      for (const stack of this._otherData) {
        const [x, y] = directions[stack.dir];
        for (const cell of stack.data)
          for (let i = 0; i < stack.count; i++) {
            // The first tile of a stack lies on the cell itself; with `left` and a deviation of 6,
            // the third is at x -12.
            const offset = { x: x * i * this.deviationValueX, y: y * i * this.deviationValueY };
            // Each tile lies one layer above the one before, beginning one above `startZIndex`, so
            // only the last of a stack is not covered by its own stack.
            this.#lay(stack, cell, stack.startZIndex + i + 1, offset);
          }
      }
    }
    #lay(cells: Layer | Stack, [f_Row, f_Col]: Layer['data'][0], zIndex: number, offset = { x: 0, y: 0 }): void {
      const { isNormalRow, isNormalCol } = cells;
      const position = plus(this.getSpecialPos(f_Row, f_Col, isNormalRow, isNormalCol), offset);
      const ownNode = Object.assign(copy(this.prefabItem), { active: true, position, zIndex });
      const grid = { zIndex, f_Row, f_Col, isNormalRow, isNormalCol, ownNode };
      // Every tile gets an info object of its own, because kind and touch state are changed tile
      // by tile.
      ownNode.data.grid = Object.assign(new EliminateGridInfo(), grid);
      this.allItemArr.push(this.itemLayer.addChild(ownNode));
    }

    initItemKind(): void {
      if (!this.arrAboutKinds.length) this.arrAboutKinds = Array(this.kindCount).fill(this.sameCount);
      this.assignItemKinds();
    }
    /** Tiles for which no kind is left are taken away. */
    assignItemKinds(): void {
      // Triples of [2, 1] become 1, 1, 2 three times over, nine entries in all. `tiles` is the
      // very array in `allItemArr`, not a copy.
      const [kinds, tiles] = [kindList(this.arrAboutKinds.slice(0, this.kindCount)), this.allItemArr];
      if (kinds.length !== tiles.length)
        Log.error(`！！！LevelRusk24_127 >>>>>>>> 数据个数对应不上 种类：${kinds.length} 数据表：${tiles.length}`);
      // Cuts the tail off `allItemArr` in place, so the spares are the tiles laid last.
      for (const spare of tiles.splice(kinds.length)) spare.destroy();
      RandomUtils.randSortArray(kinds);
      this.dealShuffled(tiles, kinds);
    }
    dealShuffled(tiles: readonly Node[], kinds: number[]): void {
      // Shuffles the caller's array in place. Only the kinds change hands; the tiles keep their
      // order, places and layers.
      RandomUtils.randSortArray(kinds);
      for (const [i, tile] of tiles.entries()) {
        gridOf(tile).kind = kinds[i];
        tile.getComponent(Sprite)!.frame = this.getSprFrame(kinds[i]);
      }
    }
    getSprFrame(kind: number): SpriteFrame {
      // Frames are counted from 0, hence the minus one: without a map, kind 3 shows frame 2.
      return this.sprFrames.getSprFrame((this.sprFrameMap?.[kind] ?? kind) - 1);
    }

    getAllNormalItemArr(): Node[] {
      return this.allItemArr.filter(tile => !this.allItemThrowArr.includes(tile));
    }
    /** By layer, from 0 to the highest. */
    getAllGridDict(tiles = this.getAllNormalItemArr()): EliminateGridInfo[][] {
      const grids = tiles.map(gridOf);
      // Layers 1 and 3 give four lists, of which 0 and 2 are empty; no tiles at all give one empty
      // list.
      const length = Math.max(0, ...grids.map(({ zIndex }) => zIndex)) + 1;
      return Array.from({ length }, (_, layer) => grids.filter(({ zIndex }) => zIndex === layer));
    }
    /** Lower rows overlap the upper. */
    refreshSiblingIndexBySameZIndex(zIndex: number): void {
      // Passes the whole board, since the default argument would leave out the thrown tiles.
      const layer = this.getAllGridDict(this.allItemArr)[zIndex] ?? [];
      for (const { ownNode } of layer.sort((a, b) => a.f_Row - b.f_Row)) ownNode.siblingIndex = -1;
    }

    refreshItemShadow(): void {
      this.#shade(this.getAllNormalItemArr());
    }
    refreshItemThrowShadow(): void {
      this.#shade(this.allItemThrowArr);
    }
    #shade(tiles: readonly Node[]): void {
      // Boxes are read once up front, because each tile is compared with all the others in its
      // group.
      const placed = tiles.map(tile => ({ tile, grid: gridOf(tile), box: tile.worldBox }));
      for (const { tile, grid, box } of placed) {
        const spot = this.changeRectBySizeValue(box, middle, middle);
        // Only a higher layer covers, so neighbours of one layer may overlap freely. Normal and
        // thrown tiles are shaded in separate calls and never cover one another.
        if (placed.some(other => other.grid.zIndex > grid.zIndex && isCrossing(other.box, spot))) this.setGray(tile);
        else this.setWhite(tile);
      }
    }
    setGray(tile: Node): void {
      [tile.color, gridOf(tile).isCanTouch] = [0x959494, false];
    }
    setWhite(tile: Node): void {
      [tile.color, gridOf(tile).isCanTouch] = [0xffffff, true];
    }
  };
