// What stands about outdoors. x, y is a thing's foot, or its middle if it hangs.
import {
  at,
  box,
  cap,
  dark,
  dot,
  down,
  each,
  fill,
  line,
  oval,
  type Point,
  pale,
  part,
  poly,
  rod,
  spot,
} from '../brush.ts';
import { flame } from '../rooms/stove.ts';
import { put } from './backdrop.ts';
import { awning, siding, wall } from './buildings.ts';
import { afterDark, glass, pool, shining, spill, whileOpen } from './light.ts';
import { bark, blue, brights, cream, gold, ink, iron, lamplight, plank, red, white, wood } from './paints.ts';
import { sag, shadow, snowOn } from './terrain.ts';

/** Each post stands `rise` lower than the last. */
export const fence = (x: number, y: number, posts: number, rise = 0, size = 1) => {
  // One gap fewer than posts: 6 posts with a rise of 3 give "l100 15". It is relative, so both
  // rails reuse it from their own start.
  const run = `l${(posts - 1) * 20} ${(posts - 1) * rise}`;
  const post = part(box(-5, -36, 10, 37, 3), '#cf9458') + fill(oval(0, -36, 7.5, 4.5), white);
  // The rails come first, so that the posts cover them. Post i stands at i * 20, i * rise, the
  // slope of the rails, so the two have to change together.
  return put(x, y, size, rod(`M0 -12${run}M0 -25${run}`, bark, 3) + each(posts, i => at(i * 20, i * rise, post)));
};

/** 145 high at size 1. */
export const lampPost = (x: number, y: number, size = 1) => {
  // Stroked in a dark colour and then filled with glass, so the inner half of the stroke is
  // covered and the outer half stays as a frame.
  const lamp = 'M-8 -104L-12 -126H12L8 -104Z';
  const rays = 'M-19 -115h-9M19 -115h9M-16 -101l-6 6M16 -101l6 6M-21 -127l-6 -4M21 -127l6 -4';
  // Shadow and pool lie under the post. The glass is marked as shining, so it keeps its colours at
  // night and goes dark when shut; its frame is unmarked and gets tinted like the post. The rays
  // exist only after dark.
  return put(x, y, size, [
    shadow(2, 0, 18) + pool(0, 0, 64),
    rod('M0 0V-104', iron, 3.6) + part(box(-7, -16, 14, 17, 3), iron),
    line(lamp, '#2b2a5c', 4) + shining(fill(lamp, glass)) + afterDark(line(rays, lamplight, 2.6)),
    part('M-17 -126L0 -139L17 -126Z', iron) + fill('M-14 -130Q0 -150 14 -130Q0 -134 -14 -130Z', white),
  ]);
};

/** Of red paper. */
export const lantern = (x: number, y: number, size = 1) =>
  put(x, y, size, [
    line('M0 -24V24', '#e8a02c') + afterDark(spot(0, 0, 28, 28, '#ff7a4a', 0.8)),
    shining(
      part(oval(0, 0, 14, 12), '#f0452f', fill(oval(0, 0, 7, 11), '#ffbe5c') + fill(oval(0, 0, 3, 7), '#fff6bd')),
    ),
    fill(box(-6, -15, 12, 4, 1) + box(-6, 11, 12, 4, 1), gold),
  ]);

/**
 * Hangs down from 0, 0 and takes just a colour, so it can be handed to garland as its `item`.
 */
export const pennant = (colour: string) => part('M-7 0h14l-7 16Z', colour);
/**
 * The glow and the bulb are marked side by side, since afterDark already wraps its content in
 * shining and those marks must not nest. By day the bulb shows without its glow.
 */
export const bulb = (colour: string) =>
  afterDark(spot(0, 3, 11, 11, colour, 0.9)) + shining(dot(0, 3, 4.2, colour) + dot(0, 3, 2, white));
/** A string of bulbs or pennants, which hangs through by `dip`. */
export const garland = ([x, y]: Point, [toX, toY]: Point, dip: number, count: number, item = bulb) =>
  line(`M${x} ${y}Q${(x + toX) / 2} ${(y + toY) / 2 + 2 * dip} ${toX} ${toY}`, '#4a3560', 1.8) +
  each(count, i => {
    // Each item sits in the middle of its share of the line, which keeps the ends free: 4 items
    // hang at 0.125, 0.375, 0.625 and 0.875.
    const t = (i + 0.5) / count;
    // The same curve as the line above: a control point 2 * dip under the midpoint pulls a
    // quadratic curve down by 4 * dip * t * (1 - t), which is the full dip at t = 0.5. Change one
    // without the other and the items leave the string. The colours start again after the last of
    // the brights.
    return at(x + (toX - x) * t, y + (toY - y) * t + 4 * dip * t * (1 - t), item(brights[i % brights.length]));
  });

/**
 * The cloth is 18 high and hangs from the top of the pole to its right, so h should be well over
 * 18.
 */
export const flag = (x: number, y: number, h: number, colour = red) =>
  at(x, y, rod(`M0 0v${-h}`, cream, 1.4) + part(`M1 ${-h}q9 -5 16 0t16 0l-5 9l5 9q-8 5 -16 0t-16 0Z`, colour));

/** Heaped with fruit of a colour. */
export const crate = (x: number, y: number, fruit: string, w = 46) => {
  // Centres the row and spaces it by a third of w - 14. At w = 46 four fruits lie at -16, -5.3,
  // 5.3 and 16; with their radius of 7 they end flush with the crate at ±23, and so they do at
  // other widths.
  const row = (count: number, y: number) =>
    each(count, i => part(oval(((i - (count - 1) / 2) * (w - 14)) / 3, y, 7), fruit));
  const slats = part(box(-w / 2, -22, w, 22, 2), plank, line(`M${-w / 2} -11h${w}`, bark, 1.6));
  // The slats come last and hide the lower part of the front row. They stay outside whileOpen, so
  // a shut crate stands there empty.
  return at(x, y, whileOpen(row(3, -31) + row(4, -23)) + slats);
};

export const gift = (x: number, y: number, colour: string, size = 1) =>
  put(x, y, size, [
    rod('M0 -21c-14 -12 -12 4 0 0c14 -12 12 4 0 0', cream, 1.6),
    part(box(-12, -20, 24, 20, 2), colour, fill(box(-3, -20, 6, 20), cream)),
  ]);

/**
 * The bottom and both hoops use the same arc as the rim, which makes them look round; another
 * width or slant has to go into all of them.
 */
export const barrel = (x: number, y: number, colour = blue, turn = 0) =>
  at(
    x,
    y,
    [
      part(
        'M-17 -44V-5a17 6 0 0 0 34 0V-44Z',
        colour,
        line('M-17 -32a17 6 0 0 0 34 0M-17 -17a17 6 0 0 0 34 0', dark(colour, 0.4)),
      ),
      part(oval(0, -44, 17, 6), pale(colour)) + fill(oval(6, -44, 3.4, 1.6), dark(colour, 0.5)),
    ],
    turn,
  );

export const tyre = (x: number, y: number) =>
  at(x, y, [
    part(box(-24, -17, 48, 17, 8), '#4a4668') + part(oval(0, -16, 23, 7), '#6c6890'),
    fill(oval(0, -16, 12, 3.4), '#26223c'),
  ]);

export const gear = (x: number, y: number, r: number, colour = gold) => {
  // Eight teeth of four points each, two out at r and two in at 0.74 * r. With r = 20 the reach
  // goes 20, 20, 14.8, 14.8 and then repeats.
  const teeth = Array.from({ length: 32 }, (_, i): Point => {
    const [angle, reach] = [((i + 0.5) * Math.PI) / 16, i % 4 < 2 ? r : r * 0.74];
    return [x + Math.sin(angle) * reach, y + Math.cos(angle) * reach];
  });
  // The points already contain x and y, the gear's middle, so nothing moves them afterwards and
  // the hub is placed at x, y as well.
  return part(poly(teeth, 1.5), colour) + dot(x, y, r * 0.32, dark(colour, 0.55));
};

/** 84 high at size 1. */
export const snowman = (x: number, y: number, size = 1, colour = red) =>
  put(x, y, size, [
    snowOn(oval(0, -20, 24, 21)) + snowOn(oval(0, -50, 18, 16)),
    rod('M-14 -37q14 7 28 0m-6 3l4 13', colour, 4),
    part('M-15 -60Q-8 -84 14 -80Q10 -72 15 -60Z', colour) + rod('M-15 -60q15 -4 30 0', cream, 3),
    fill(oval(-7, -51, 2.2) + oval(6, -51, 2.2) + oval(-2, -22, 2.2) + oval(-2, -13, 2.2), ink),
    fill('M0 -49l-13 4l13 2Z', '#f7822c'),
  ]);

/**
 * The pool brings open marks of its own and stays outside whileOpen: shut cuts from one mark to
 * the next, so nested marks would pair up wrongly. When shut, the fire goes and the logs remain.
 */
export const campfire = (x: number, y: number, size = 1) =>
  put(x, y, size, [
    pool(0, 0, 70) + rod('M-22 2L20 -8M22 2L-20 -8', bark, 6),
    whileOpen(shining(at(0, -5, flame(), 0, 0.62, 0.74) + dot(10, -70, 2, lamplight))),
  ]);

/** 180 wide and 110 high at size 1. */
export const tent = (x: number, y: number, size = 1, colour = '#ec8a3c') =>
  put(x, y, size, [
    shadow(16, -4, 96) + spill(0, 0, 50),
    wall('M0 -92L58 -104Q84 -50 116 -16L62 0Z', dark(colour, 0.3), line('M30 -98Q54 -44 88 -8', dark(colour, 0.6), 2)),
    wall('M-64 0Q-24 -44 0 -92Q24 -44 64 0Z', colour),
    shining(fill('M-28 0Q-8 -30 0 -66Q8 -30 28 0Z', glass)),
    part('M0 -66Q-8 -26 -28 0L-38 -16Q-14 -36 0 -66Z', pale(colour, 0.4)),
    snowOn('M-14 -72L-2 -98L60 -110L76 -78q-12 12 -22 2q-12 14 -24 4q-10 10 -20 -4q-12 12 -24 4Z'),
    line('M0 -92l-6 -14M0 -92l7 -15', bark, 3.4),
  ]);

/** A counter under an awning, 210 wide and 170 high. The `keeper` stands behind it; `wares` lie on it, at y = -52. */
export const stall = (wares = '', keeper = '', colour = '#f7922c') =>
  [
    wall(box(-86, -130, 172, 84), '#a0503c', afterDark(fill(box(-86, -130, 172, 84), down('#ffe6a0', '#f08a3c')))),
    each([-86, 86], x => rod(`M${x} -10V-130`, wood, 5)),
    whileOpen(keeper),
    wall(box(-92, -46, 184, 40, 3), wood, siding(wood, 13)) + part(box(-98, -52, 196, 11, 4), '#e8b474'),
    whileOpen(wares),
    awning(0, -158, 168, 28, colour, 7, 22),
    snowOn(`M-90 -152Q-84 -176 0 -174Q84 -176 90 -152${sag([90, -152], [-90, -152], 6)}Z`),
  ].join('');

/** Sawn logs, stacked for the stove. */
export const woodpile = (x: number, y: number, size = 1) => {
  const log = part(oval(0, 0, 10), '#f0c080') + line(oval(0, 0, 4.5), wood, 1.6);
  // Rows of 4, 3 and 2 logs. Half a log of shift per row centres them: x runs from -30 to 30, then
  // -20 to 20, then -10 to 10. Rows rise by 17, less than a log's 20, so that each log sinks into
  // the hollow below it.
  const stack = each(3, row => each(4 - row, i => at((i + row / 2 - 1.5) * 20, -10 - row * 17, log)));
  // The cap's numbers fit the top row, which spans -20 to 20 and ends at -54. Another number of
  // rows needs another cap.
  return put(x, y, size, shadow(0, 0, 48) + stack + cap(-24, -52, 48, 13));
};
