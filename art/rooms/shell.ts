import {
  across,
  box,
  clip,
  dark,
  down,
  each,
  edge,
  fill,
  flat,
  form,
  line,
  luck,
  mix,
  oval,
  type Point,
  pairs,
  poly,
  shade,
  sparkle,
  spot,
} from '../brush.ts';
import { room, stage } from './sizes.ts';

const { corner, beam, floor, eye } = room;
// a little beyond the picture, so that no outline shows at its edge
const [right, bottom] = [stage.width / 2 + 10, stage.height / 2 + 10];
const [left, top] = [-right, -bottom];
const gloom = '#2a1840';

/** Where the line from the eye through a point crosses another height. */
const atHeight = ([x, y]: Point, to: number): Point => [eye[0] + ((x - eye[0]) * (to - eye[1])) / (y - eye[1]), to];
/** The point of the side wall at `x` that is as high as `y` in the corner. */
export const onSide = (x: number, y: number): Point => [x, eye[1] + ((y - eye[1]) * (x - eye[0])) / (corner - eye[0])];
/** A rectangle on the side wall, between two x and two heights. */
export const side = (near: number, far: number, high: number, low: number) =>
  poly([onSide(near, high), onSide(far, high), onSide(far, low), onSide(near, low)]);
/** A stripe between two heights, along both walls. */
const band = (high: number, low: number) =>
  poly([onSide(left, high), [corner, high], [right, high], [right, low], [corner, low], onSide(left, low)]);

const backWall = box(corner, beam, right - corner, floor - beam);
const ground = poly([[corner, floor], [right, floor], [right, bottom], [left, bottom], onSide(left, floor)]);
const overhead = poly([[left, top], [right, top], [right, beam], [corner, beam], onSide(left, beam)]);
/** A chance place on the back wall. */
const anywhere = (seed: number): Point => [
  corner + luck(seed) * (right - corner),
  beam + luck(seed + 57) * (floor - beam),
];

/** Panelling up to the hip, under a rail. */
const wainscot = (colour: string) =>
  fill(band(floor - 116, floor), colour) +
  each(10, i => line(box(corner + 20 + i * 76, floor - 94, 60, 66, 4), shade(colour), 3)) +
  each(3, i => line(side(corner - 84 - i * 84, corner - 22 - i * 84, floor - 94, floor - 28), shade(colour), 3)) +
  flat(band(floor - 124, floor - 111), '#a8603a');

/** Courses of blocks, every second one shifted by `shift` of a block. */
const blocks = (colour: string, joint: string, width: number, height: number, shift: number) =>
  fill(band(beam, floor), joint) +
  each(Math.ceil((floor - beam) / height), row =>
    each(Math.ceil(stage.width / width) + 2, i => {
      const [x, y] = [left + (i - (row % 2) * shift) * width, beam + row * height];
      const corners = [x, x + width - 4, x + width - 4, x].map((cx, k): Point => {
        const cy = k < 2 ? y : y + height - 4;
        return cx < corner ? onSide(cx, cy) : [cx, cy];
      });
      return fill(poly(corners, 4), mix(colour, shade(colour), luck(row * 31 + i) * 0.6));
    }),
  );

export const walls = {
  logs: (colour = '#b07c58') =>
    each(8, i => {
      const [y, wood] = [beam + i * 49, mix(colour, shade(colour), luck(i + 2) * 0.7)];
      const along = (seed: number) => corner + 30 + luck(i * 7 + seed) * 660;
      const grain = each(4, k => `M${along(k)} ${y + 12 + luck(i + k * 9) * 22}h${40 + luck(i + k) * 90}`);
      const knot = oval(along(5), y + 22, 11, 5);
      return form(band(y, y + 49), wood, line(grain + knot, edge(wood), 1.8, 0.5), { by: [0, -10], w: 2 });
    }),
  /** Stained, and damp above and below. */
  plaster: (colour = '#c2c4d2') => {
    const damp = (y: number, deep: number) =>
      `M${corner} ${y}v${deep}${each(10, i => `q38 ${deep * (luck(i + y) * 1.8 - 0.7)} 76 0`)}V${y}Z`;
    return (
      fill(band(beam, floor), colour) +
      each(12, i => spot(...anywhere(i), 70, 44, dark(colour), 0.3)) +
      fill(damp(beam, 40) + damp(floor, -60), dark(colour), 0.3)
    );
  },
  paper: (colour = '#f9e2b4', panels = '#3f8f83') =>
    fill(band(beam, floor), colour) +
    each(5, row =>
      each(15, i => sparkle(corner + 18 + i * 52 + (row % 2) * 26, beam + 44 + row * 52, 7, shade(colour))),
    ) +
    wainscot(panels),
  bricks: (colour = '#c4745a') => blocks(colour, dark(colour, 0.45), 72, 30, 0.5),
  tiles: (colour = '#d8ecec') => blocks(colour, shade(shade(colour)), 56, 56, 0),
};

/** A piece of floor between two x at the wall and two heights. */
const lying = (from: number, to: number, far: number, near: number) =>
  poly([
    atHeight([from, floor], far),
    atHeight([to, floor], far),
    atHeight([to, floor], near),
    atHeight([from, floor], near),
  ]);

export const floors = {
  boards: (colour = '#c07c44') =>
    each(23, i => {
      const [x, joint] = [corner + i * 34, floor + 60 + luck(i + 4) * 560];
      const grain = each(3, k => {
        const [start, y]: [Point, number] = [[x + 7 + k * 10, floor], floor + luck(i * 3 + k) * 760];
        return `M${atHeight(start, y)}L${atHeight(start, y + 50 + (y - floor) * 0.2)}`;
      });
      const pieces = [lying(x, x + 34, floor, joint), lying(x, x + 34, joint, bottom)];
      return (
        each(pieces, (d, k) => fill(d, mix(colour, shade(colour), luck(i + k * 40) * 0.6))) +
        line(pieces.join(''), edge(colour), 2.4, 0.7) +
        line(grain, edge(colour), 2, 0.25)
      );
    }),
  /** In two colours like a chessboard; two that are alike make stone slabs. */
  tiles: (colour = '#f4e8d6', other = '#dcbf9c') => {
    const rowAt = (row: number) => eye[1] + (floor - eye[1]) * 1.17 ** row;
    return each(11, row =>
      each(14, i => {
        const d = lying(corner + i * 56, corner + (i + 1) * 56, rowAt(row), rowAt(row + 1));
        return fill(d, (row + i) % 2 ? colour : other) + line(d, edge(other), 2, 0.4);
      }),
    );
  },
};

/** Boards across, rafters toward the player, and the beams and the post that carry them. */
const roof = (colour: string, timber: string) =>
  fill(overhead, colour) +
  each(11, i => {
    const y = beam - 30 - i * 18 - i * i * 2.4;
    return line(`M${Math.max(left, atHeight([corner, beam], y)[0])} ${y}H${right}`, edge(colour), 2, 0.5);
  }) +
  each([-170, -40, 90, 220, 350], x => {
    const [a, b]: Point[] = [
      [x - 10, beam],
      [x + 10, beam],
    ];
    return clip(overhead, form(poly([a, atHeight(a, top), atHeight(b, top), b]), timber, '', { by: [10, 0] }));
  }) +
  fill(overhead, down([0, gloom, 0.45], [1, gloom, 0.08])) +
  each(pairs([-640, 44, -860, 60]), ([y, h]) => form(box(left, y, 2 * right, h), timber, '', { by: [0, -h / 3] })) +
  form(box(corner - 12, beam, 24, floor - beam + 6, 3), timber, '', { by: [6, 0] }) +
  form(
    band(beam - 18, beam + 14),
    timber,
    line(`M-190 ${beam - 4}h110l20 5h70M150 ${beam}h60l16 -6h90`, edge(timber), 2, 0.6),
  );

/** The dark that gathers where walls, floor and ceiling meet. */
const corners = () =>
  fill(side(left, corner, beam, floor), gloom, 0.24) +
  fill(box(corner, beam, right - corner, 90), down([0, gloom, 0.45], [1, gloom, 0])) +
  fill(box(corner, beam, 70, floor - beam), across([0, gloom, 0.3], [1, gloom, 0])) +
  clip(ground, fill(box(left, floor, 2 * right, 130), down([0, gloom, 0.45], [1, gloom, 0])));

interface Shell {
  /** One of `walls`. */
  wall: string;
  /** One of `floors`. */
  floor: string;
  ceiling?: string;
  /** The colour of beams, rafters and skirting. */
  timber?: string;
}

/** An empty room: back wall, side wall on the left, ceiling and floor. */
export const shell = ({ wall, floor: boards, ceiling = '#c9874c', timber = '#8a5440' }: Shell) =>
  clip([backWall, side(left, corner + 1, beam, floor)], wall) +
  clip(ground, boards) +
  form(band(floor - 14, floor + 2), timber, '', { by: [0, -4] }) +
  corners() +
  roof(ceiling, timber);
