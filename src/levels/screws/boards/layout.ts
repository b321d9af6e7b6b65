/*
 * A board is data: `layouts/<number>.ts`, loaded by `loadLayout('LevelOxlo423_7_A')`. `plankOf` gives what a plank's
 * nodes are made from, `picturesOfBoard` the board's table of pictures.
 *
 * The picture lies in the four top layers. Those below hold spare parts, which wait in its shadow.
 */
import type { Point } from '#engine';
import { outlineOf, pointsOf } from './outline.ts';
import { keysOf, pictureMargin } from './pictures.ts';
import { type ShapeName, shapes } from './shapes.ts';

/** Every plank starts within this box; places are counted from its middle, y up. */
export const field = { width: 720, height: 760 };

/**
 * A negative width mirrors the shape; the turn is in degrees, against the clock. Where the shape's own holes would lie
 * under an edge or too close to others, the plank has its own: from its middle, before it is turned.
 */
export type PlankRow = [
  shape: ShapeName,
  x: number,
  y: number,
  width: number,
  height: number,
  turn?: number,
  holes?: string,
];

export interface Layout {
  /** What the picture shows. */
  title: string;
  /** From the bottom up. */
  layers: PlankRow[][];
  /** Shapes whose pictures are fetched although no plank has them. */
  unused?: ShapeName[];
}

/** The plank's node stands at `x`, `y`, turned by `angle` and not scaled: `outline` and `holes` have their real size. */
export const plankOf = ([name, x, y, width, height, angle = 0, holes]: PlankRow) => {
  const shape = shapes[name];
  const [scaleX, scaleY] = [width / shape.width, height / shape.height];
  const scaled = (points: Point[], byX: number, byY: number) => points.map(p => ({ x: p.x * byX, y: p.y * byY }));
  return {
    x,
    y,
    angle,
    outline: scaled(outlineOf(shape.corners, shape.width, shape.height), scaleX, scaleY),
    holes: holes ? pointsOf(holes) : scaled(pointsOf(shape.holes), width / 100, height / 100),
    /** Of the tinted picture, and of the one that lies over it. */
    keys: keysOf(name),
    /** The settings of both pictures' nodes. */
    picture: { width: shape.width + 2 * pictureMargin, height: shape.height + 2 * pictureMargin, scaleX, scaleY },
  };
};

/** Where points of a plank lie on the board at the start. */
export const placed = (plank: Point & { angle: number }, points: Point[]): Point[] => {
  const [cos, sin] = [Math.cos, Math.sin].map(of => of((plank.angle * Math.PI) / 180));
  return points.map(({ x, y }) => ({ x: plank.x + x * cos - y * sin, y: plank.y + x * sin + y * cos }));
};
