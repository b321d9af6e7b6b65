import type { Point } from '#engine';

/** "10,20 -5,0" */
export const pointsOf = (text: string): Point[] =>
  text.split(' ').map(point => {
    const [x, y] = point.split(',').map(Number.parseFloat);
    return { x, y };
  });

/** The right half of some corners, from top to bottom, and its mirror image. */
export const mirrored = (half: string): string => {
  const left = half.split(' ').filter(corner => !corner.startsWith('0,'));
  return [half, ...left.reverse().map(corner => `-${corner}`)].join(' ');
};

/** Corners around the middle, clockwise from the top: `reaches` ("50 25~") is repeated so many times. */
export const around = (times: number, reaches: string): string =>
  Array.from({ length: times }, () => reaches.split(' '))
    .flat()
    .map((reach, i, all) => {
      const [angle, far] = [(2 * Math.PI * i) / all.length, Number.parseFloat(reach)];
      return `${Math.sin(angle) * far},${Math.cos(angle) * far}${reach.endsWith('~') ? '~' : ''}`;
    })
    .join(' ');

const cornerRadius = 15;

/** Rounds the corners off, each in `steps` strokes, and fits the whole into a box about the origin. */
export const outlineOf = (corners: string, width: number, height: number, steps = 2): Point[] => {
  const isCurve = corners.split(' ').map(corner => corner.endsWith('~'));
  const points = pointsOf(corners).map(({ x, y }) => ({ x: (x * width) / 100, y: (y * height) / 100 }));
  const between = (a: Point, b: Point, part: number) => ({ x: a.x + (b.x - a.x) * part, y: a.y + (b.y - a.y) * part });
  /** Where the bend at one corner ends on its way to the next. */
  const end = (from: number, to: number): Point => {
    const [a, b] = [points.at(from)!, points.at(to)!];
    const corner = Math.min(0.5, cornerRadius / Math.hypot(b.x - a.x, b.y - a.y));
    return between(a, b, isCurve.at(from) ? (isCurve.at(to) ? 0.5 : 1 - corner) : corner);
  };
  const bends = points.flatMap((point, i) => {
    const [from, to] = [end(i, i - 1), end(i, (i + 1) % points.length)];
    const count = isCurve[i] ? 2 * steps : steps;
    return Array.from({ length: count + 1 }, (_, k) =>
      between(between(from, point, k / count), between(point, to, k / count), k / count),
    );
  });
  const rounded = bends.filter(({ x, y }, i) => Math.hypot(x - bends.at(i - 1)!.x, y - bends.at(i - 1)!.y) > 0.01);
  const stretch = (values: number[], size: number) => {
    const [least, most] = [Math.min(...values), Math.max(...values)];
    return (value: number) => ((value - least) / (most - least) - 0.5) * size;
  };
  const [xs, ys] = [rounded.map(({ x }) => x), rounded.map(({ y }) => y)];
  const [fitX, fitY] = [stretch(xs, width), stretch(ys, height)];
  return rounded.map(({ x, y }) => ({ x: fitX(x), y: fitY(y) }));
};
