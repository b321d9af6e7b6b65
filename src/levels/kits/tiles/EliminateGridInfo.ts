import type { Node } from '#engine';

/** What a tile is, and where it was laid. */
export class EliminateGridInfo {
  /** From 1, once it is dealt. */
  kind = 0;
  /** Its layer: a higher one covers. */
  zIndex = 0;
  f_Row = 0;
  f_Col = 0;
  /** False: half a cell lower, or to the right. */
  isNormalRow = true;
  isNormalCol = true;
  declare ownNode: Node;
  isCanTouch = true;
  /** One of a triple that is about to vanish. */
  willRemove = false;
}

declare global {
  interface NodeData {
    grid?: EliminateGridInfo;
  }
}

export const gridOf = (tile: Node): EliminateGridInfo => tile.data.grid!;
