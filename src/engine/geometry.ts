import type { Matrix } from 'pixi.js';

export interface Point {
  x: number;
  y: number;
}

/** A rectangle, its corner at the left bottom. */
export interface Box extends Point {
  width: number;
  height: number;
}

export const union = (boxes: Box[]): Box | null => {
  if (!boxes.length) return null;
  const x = Math.min(...boxes.map(box => box.x));
  const y = Math.min(...boxes.map(box => box.y));
  return {
    x,
    y,
    width: Math.max(...boxes.map(box => box.x + box.width)) - x,
    height: Math.max(...boxes.map(box => box.y + box.height)) - y,
  };
};

/** The upright rectangle around one that a matrix has turned. */
export const boxAround = ({ x, y, width, height }: Box, matrix: Matrix): Box => {
  const corner = (cornerX: number, cornerY: number): Box => {
    const place = matrix.apply({ x: cornerX, y: cornerY });
    return { x: place.x, y: place.y, width: 0, height: 0 };
  };
  return union([corner(x, y), corner(x + width, y), corner(x, y + height), corner(x + width, y + height)])!;
};

/** By its order of crossings; a point on an edge may count either way. */
export const isInPolygon = ({ x, y }: Point, polygon: readonly Point[]): boolean => {
  let isInside = false;
  for (let i = 0, j = polygon.length - 1; i < polygon.length; j = i++) {
    const [a, b] = [polygon[i], polygon[j]];
    if (a.y > y !== b.y > y && x < ((b.x - a.x) * (y - a.y)) / (b.y - a.y) + a.x) isInside = !isInside;
  }
  return isInside;
};

/** Ends that touch count, parallel segments never do. */
const segmentsCross = (a: Point, b: Point, c: Point, d: Point): boolean => {
  const [abX, abY, cdX, cdY, acX, acY] = [b.x - a.x, b.y - a.y, d.x - c.x, d.y - c.y, c.x - a.x, c.y - a.y];
  const turn = abX * cdY - abY * cdX;
  if (!turn) return false;
  const onFirst = (acX * cdY - acY * cdX) / turn;
  const onSecond = (acX * abY - acY * abX) / turn;
  return onFirst >= 0 && onFirst <= 1 && onSecond >= 0 && onSecond <= 1;
};

/** A segment that lies wholly inside doesn't count. */
export const crossesPolygon = (from: Point, to: Point, polygon: readonly Point[]): boolean =>
  polygon.some((point, i) => segmentsCross(from, to, point, polygon[(i + 1) % polygon.length]));

/** An edge crosses an edge, or one holds a corner of the other. */
export const polygonsMeet = (a: readonly Point[], b: readonly Point[]): boolean =>
  a.some((point, i) => crossesPolygon(point, a[(i + 1) % a.length], b)) ||
  a.some(point => isInPolygon(point, b)) ||
  b.some(point => isInPolygon(point, a));
