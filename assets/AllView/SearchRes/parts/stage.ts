// What the four places share. All is drawn where it stands on a screen of 750 × 1334, y down.
import { at, type Body, box, down, each, fill, form, line, type Point, part, spot } from '#art/brush.ts';
import { type Figure, without } from '#art/figure.ts';
import type { PartMove } from '#art/jointed/jointed.ts';
import { people } from '#art/people/cast.ts';
import { type Act, cast, type Look } from '#art/people/person.ts';
import type { Hand } from '#art/people/pose.ts';

/** Where the hero stands, and how large. */
export interface Spot {
  x: number;
  y: number;
  size: number;
}

export const hero = ({ x, y, size }: Spot, outfit: Look, animations: Record<string, Act>): Figure => {
  const figure = cast({ ...people.hero, ...outfit }, { animations, detail: size });
  Object.assign(figure.data.bones[0], { x, y: -y, scaleX: size, scaleY: size });
  return figure;
};

/** So far from a point; degrees go counter-clockwise from the right. */
export const along = ([x, y]: Point, degrees: number, far: number): [number, number] => {
  const angle = (degrees * Math.PI) / 180;
  return [x + Math.cos(angle) * far, y - Math.sin(angle) * far];
};

/** Both of the hero's fists around a tool that points away from `grip`. */
export const holding = ({ x, y, size }: Spot, grip: Point, degrees: number) => {
  const hand = ([palmX, palmY]: Point): Hand => ({
    from: 'ground',
    palm: true,
    to: [(palmX - x) / size, (palmY - y) / size],
    grip: 'fist',
  });
  return { near: hand(grip), far: hand(along(grip, degrees, 48 * size)) };
};

/** The figure's hands alone, to lie over the tool that the whole figure stands behind. */
export const fists = (figure: Figure) => without(figure, /^(?!hand)/);

/** A move that is worked out from how far the act has got, from 0 to 1. */
export const sampled = (steps: number, moment: (t: number) => Record<string, number>): PartMove => {
  const moments = Array.from({ length: steps + 1 }, (_, i) => moment(i / steps));
  return Object.fromEntries(Object.keys(moments[0]).map(key => [key, moments.map(now => +now[key].toFixed(2))]));
};
/** How far something has got that takes the time between two moments of an act. */
export const between = (t: number, from: number, to: number) => Math.min(1, Math.max(0, (t - from) / (to - from)));

/** Thrown over an arc of a `height` to a place so far away, and seen only on its way. */
export const tossed = (from: number, to: number, [dx, dy]: Point, height: number, spin: number) =>
  sampled(24, t => {
    const way = between(t, from, to);
    const size = Math.min(1, 0.3 + way * 4);
    return {
      x: dx * way,
      y: 4 * height * way * (1 - way) - dy * way,
      angle: spin * way,
      scaleX: size,
      scaleY: size,
      opacity: way > 0 && way < 1 ? 255 : 0,
    };
  });

/** An item's icon around its middle. */
export const thing = (icon: Body, size = 1, turn = 0) => at(0, 0, at(-48, -48, icon), turn, size);

export const rays = (reach: number, colour = '#ffffff') =>
  spot(0, 0, reach * 0.8, reach * 0.8, colour, 0.8) +
  each(12, i => at(0, 0, fill(`M0 0L-14 ${-reach}H14Z`, down([0, colour, 0], [0.6, colour, 0.7])), i * 30 + 8));

const spray = { lean: '#2a8fd0', w: 2 };
/** Around the middle of its foot. */
export const splash =
  form(
    'M-60 0Q-66 -42 -100 -70Q-62 -72 -44 -42Q-46 -82 -30 -102Q-16 -72 -6 -58Q12 -96 36 -100Q30 -68 40 -46Q68 -82 104 -72Q64 -42 58 0Q0 18 -60 0Z',
    '#b8f0ff',
    fill(
      'M-52 4Q-50 -24 -66 -36Q-36 -32 -26 -14Q-12 -36 4 -38Q6 -20 18 -12Q38 -34 68 -32Q52 -18 50 4Q0 20 -52 4Z',
      '#f0fdff',
    ),
    spray,
  ) +
  each(
    [
      [-118, -104, -40],
      [-92, -148, -20],
      [116, -112, 35],
      [98, -160, 20],
    ],
    ([x, y, turn]) =>
      at(x, y, form('M0 14Q9 0 8 -6a8 8 0 0 0 -16 0Q-9 0 0 14Z', '#d8f8ff', '', { ...spray, by: [2, -2] }), turn),
  );

/** Lit, and 100 high. */
export const stormLamp = [
  spot(0, -40, 74, 74, '#fff4d8', 0.85),
  line('M-18 -70Q0 -116 18 -70', '#3a3050', 4),
  part('M-17 -64Q-30 -38 -18 -12H18Q30 -38 17 -64Z', '#ffd766', fill('M0 -54Q14 -30 0 -22Q-14 -30 0 -54Z', '#ffffff')),
  part(box(-24, -14, 48, 15, 5), '#d9463c') + part('M-23 -62Q0 -90 23 -62Z', '#d9463c'),
];

/** Water weed that grows up from x, y. */
export const weed = (x: number, y: number, h: number) =>
  fill(
    `M${x} ${y}q-26 ${-h / 4} 0 ${-h / 2}t8 ${-h / 2}q38 ${h / 4} 16 ${h / 2}t4 ${h / 2}Z`,
    down('#2cc0b0', '#124a7c'),
  );

/** Light that falls through water or air, widening as it leans. */
export const beam = (x: number, y: number, w: number, lean: number, long: number, colour = '#a8f4ff') =>
  fill(`M${x} ${y}h${w}l${lean + 50} ${long}h${-w - 100}Z`, down([0, colour, 0.42], [1, colour, 0]));
