/** How far under its middle an antique stands. */
export const foot = 200;

/** Where the brush works at each step, by antique; y is down. */
export const spots: Record<number, [x: number, y: number][]> = {
  1: [
    [-120, -50],
    [120, -60],
    [0, 130],
    [0, -10],
  ],
  2: [
    [-110, -100],
    [120, -70],
    [0, 160],
    [0, -50],
  ],
  3: [
    [-90, -130],
    [110, -60],
    [-30, 130],
    [0, -50],
  ],
  4: [
    [-140, 30],
    [140, -90],
    [0, 160],
    [70, -20],
  ],
  5: [
    [-120, -80],
    [130, -70],
    [0, 170],
    [0, 10],
  ],
};
