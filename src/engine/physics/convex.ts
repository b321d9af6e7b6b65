import { earcut } from 'pixi.js';
import { Settings } from 'planck';
import type { Point } from '../geometry.ts';

/** Twice the triangle's area, negative when it turns clockwise. */
const area = (a: Point, b: Point, c: Point): number => (b.x - a.x) * (c.y - a.y) - (b.y - a.y) * (c.x - a.x);

const isConvex = (points: Point[]): boolean => {
  const turns = points.map((point, i) => Math.sign(area(points.at(i - 1)!, point, points[(i + 1) % points.length])));
  return !(turns.includes(1) && turns.includes(-1));
};

/** Adds a triangle to a piece with which it shares an edge, if that stays convex. Both turn counter-clockwise. */
const join = (piece: Point[], triangle: Point[]): boolean =>
  piece.length < Settings.maxPolygonVertices &&
  piece.some((from, i) => {
    const to = piece[(i + 1) % piece.length];
    const at = triangle.indexOf(from);
    if (at < 0 || triangle[(at + 2) % 3] !== to) return false;
    const tip = triangle[(at + 1) % 3];
    if (area(piece.at(i - 1)!, from, tip) < 0 || area(tip, to, piece[(i + 2) % piece.length]) < 0) return false;
    piece.splice(i + 1, 0, tip);
    return true;
  });

const split = (outline: Point[]): Point[][] => {
  if (outline.length <= Settings.maxPolygonVertices && isConvex(outline)) return [outline];
  const corners = earcut(outline.flatMap(({ x, y }) => [x, y]));
  const pieces: Point[][] = [];
  for (let i = 0; i < corners.length; i += 3) {
    const triangle = corners.slice(i, i + 3).map(corner => outline[corner]);
    const [a, b, c] = triangle;
    if (area(a, b, c) < 0) triangle.reverse();
    if (!pieces.some(piece => join(piece, triangle))) pieces.push(triangle);
  }
  return pieces;
};

/** Splits any outline into convex pieces that the physical world can take; what has no area is left out. */
export const splitConvex = (outline: Point[]): Point[][] =>
  split(outline).filter(piece => {
    const twice = piece.reduce((sum, point, i) => sum + area(piece[0], point, piece[(i + 1) % piece.length]), 0);
    return Math.abs(twice) > 1;
  });
