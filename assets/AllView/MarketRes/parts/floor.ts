// Plain numbers, around the middle of the screen and y down, for the pictures and the prefab alike.

/** Where the machines stand, in the order of their table, and how large they are there. */
export const places = [
  { y: -214, size: 0.86, xs: [-222, 0, 222] },
  { y: 112, size: 1, xs: [-254, 254] },
  { y: 468, size: 1.08, xs: [-248, 0, 248] },
].flatMap(({ xs, ...row }) => xs.map(x => ({ x, ...row })));

export const foremanAt = { x: -8, y: 198 };
