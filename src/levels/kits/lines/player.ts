import { type Node, type Touch, touch } from '#engine';

/** Leads a finger in small steps through corners [x, y] of a node's space, and leaves it down. */
export const draw = (space: Node, ...corners: number[][]): Touch => {
  const [first, ...rest] = corners.map(([x, y]) => space.toWorld({ x, y }));
  const finger = touch.press(first);
  for (const { x, y } of rest) {
    const from = finger.current;
    const steps = Math.ceil(Math.hypot(x - from.x, y - from.y) / 20);
    for (let i = 1; i <= steps; i++)
      finger.moveTo({ x: from.x + ((x - from.x) * i) / steps, y: from.y + ((y - from.y) * i) / steps });
  }
  return finger;
};

/** Along the crossings of the sample's 田, numbered as on a telephone. */
export const writeOn = (paper: Node, crossings: string): Touch =>
  draw(paper, ...[...crossings].map(digit => [(((+digit - 1) % 3) - 1) * 176, (2 - Math.ceil(+digit / 3)) * 176]));

/** What wins the samples. */
export const ramps = [
  [
    [-290, 220],
    [-140, 150],
  ],
  [
    [-170, -20],
    [100, -170],
  ],
];
export const mazeWay = [
  [-220, 250],
  [220, 250],
  [220, 0],
  [-220, 0],
  [-220, -250],
  [220, -250],
];
