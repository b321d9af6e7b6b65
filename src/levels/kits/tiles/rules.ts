interface Cells {
  data: readonly (readonly [row: number, col: number])[];
  isNormalRow: boolean;
  isNormalCol: boolean;
}
export interface Layer extends Cells {
  zIndex: number;
}
/** On each of its cells `count` tiles, fanned out. */
export interface Stack extends Cells {
  startZIndex: number;
  dir: keyof typeof directions;
  count: number;
}

export const directions = { up: [0, 1], down: [0, -1], left: [-1, 0], right: [1, 0] } as const;

/** One entry a tile, from the number of triples of each kind. */
export const kindList = (triples: readonly number[]): number[] => {
  const third = triples.flatMap((count, i) => Array<number>(count).fill(i + 1));
  return [...third, ...third, ...third];
};

/** Behind the last of its kind, or at the end. */
export const placeInBar = (kinds: readonly number[], kind: number): number =>
  kinds.lastIndexOf(kind) + 1 || kinds.length;

/** Thrown tiles fill two lines, then two more on top of those. */
export const thrownPlace = (index: number, columns: number) => {
  const row = Math.floor(index / columns);
  return { col: index % columns, line: row % 2, pair: Math.floor(row / 2) };
};
