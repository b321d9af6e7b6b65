import { crossesPolygon, type Point } from '#engine';
import { PointUtils } from '#framework';

type Path = readonly Point[];
const distance = PointUtils.getDisatance;

/** Where the two segments end that are the first to cross, going along `b`. */
export const firstCrossing = (a: Path, b: Path): [endInA: number, endInB: number] | null => {
  for (let j = 1; j < b.length; j++)
    for (let i = 1; i < a.length; i++) if (crossesPolygon(a[i - 1], a[i], [b[j - 1], b[j]])) return [i, j];
  return null;
};

const lengthTo = (path: Path, end: number): number =>
  path.slice(1, end + 1).reduce((sum, point, i) => sum + Math.trunc(distance(path[i], point)), 0);

/** How far both have come at their first crossing, unless that lies close to a start. */
export const waysToCrossing = (a: Path, b: Path, safe: number): [number, number] | null => {
  const [i, j] = firstCrossing(a, b) ?? [0, 0];
  return i && distance(a[0], a[i]) > safe && distance(b[0], b[j]) > safe ? [lengthTo(a, i), lengthTo(b, j)] : null;
};

/** All drive at the base speed but one: it reaches the first crossing together with the other car. */
export const matchedSpeeds = (paths: readonly Path[], base: number, safe: number): number[] => {
  const speeds = paths.map(() => base);
  for (const [i, path] of paths.entries())
    for (const other of paths.slice(i + 1)) {
      const ways = waysToCrossing(path, other, safe);
      if (!ways) continue;
      speeds[i] = (base * ways[0]) / ways[1];
      return speeds;
    }
  return speeds;
};

/** A gate "x2" multiplies; a gate "+3" adds, and so does a weaker car. */
export const levelAfter = (own: number, met: string): number => {
  const number = Number(met.replace(/[x+]/, ''));
  return met.includes('x') ? own * number : own + number;
};
export const beats = (own: number, met: string): boolean => /[x+]/.test(met) || own > Number(met);
