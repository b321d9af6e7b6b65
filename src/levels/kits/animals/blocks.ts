import type { Node } from '#engine';

/** Row and column. */
export interface Cell {
  i: number;
  j: number;
}

export interface Block {
  /** 0 is no block at all. */
  type: number;
  node: Node;
  /** It is taken. */
  idle: boolean;
  animal_node: Node | null;
  aroundArr: Cell[];
}

declare global {
  interface NodeData {
    data_obj?: Block;
    /** An animal's, where only neighbouring numbers fight. */
    number?: number;
  }
}

export interface Animal {
  animal_node: Node;
  /** For one that moves while it is held: how that ends, and its picture at rest. */
  stop?: () => void;
  imgUrl?: string;
}

export const sideNeighbours = (i: number, j: number, grid: readonly (readonly unknown[])[]): Cell[] =>
  [
    { i: i - 1, j },
    { i: i + 1, j },
    { i, j: j - 1 },
    { i, j: j + 1 },
  ].filter(cell => grid[cell.i]?.[cell.j] !== undefined);
