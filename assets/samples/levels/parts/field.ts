/** The character 田 as twelve strokes: 0 to 5 lie in its rows, 6 to 11 stand in its columns. */
export const strokes = [0, 1].flatMap(isUpright =>
  [-1, 0, 1].flatMap(line =>
    [-0.5, 0.5].map(half => (isUpright ? { x: line, y: -half, angle: 90 } : { x: half, y: -line, angle: 0 })),
  ),
);

const rim = [0, 1, 4, 5, 6, 7, 10, 11];

/** The characters that hide in it, by their strokes. */
export const hidden = {
  一: [2, 3],
  二: [0, 1, 4, 5],
  三: [0, 1, 2, 3, 4, 5],
  十: [2, 3, 8, 9],
  口: rim,
  日: [...rim, 2, 3],
  田: [...strokes.keys()],
  土: [2, 3, 4, 5, 8, 9],
  王: [0, 1, 2, 3, 4, 5, 8, 9],
  工: [0, 1, 4, 5, 8, 9],
};
