/** Where a road passes, and how wide it is there. */
export type Bend = readonly [x: number, y: number, width: number];

/** A smooth line through all bends, in so many steps from each to the next. */
export const curve = (bends: readonly Bend[], steps: number): Bend[] => [
  ...bends.slice(1).flatMap((end, i) => {
    const [before, start, after] = [bends[i - 1] ?? bends[i], bends[i], bends[i + 2] ?? end];
    return Array.from({ length: steps }, (_, step): Bend => {
      const t = step / steps;
      const value = (n: number) => {
        const [a, b, c, d] = [before[n], start[n], end[n], after[n]];
        return b + ((c - a) * t + (2 * a - 5 * b + 4 * c - d) * t ** 2 + (3 * b - a - 3 * c + d) * t ** 3) / 2;
      };
      return [value(0), value(1), value(2)];
    });
  }),
  bends.at(-1)!,
];
