/*
 * Draws the pieces of the main screen's bars: a ledge of snow, round buttons, small signs and a
 * ring for the player's face. Each sign is a string drawn around 0, 0, so the same drawing can be
 * moved into a 40 by 40 picture by `small` or set on a button by `knobs`.
 */
import { at, box, clip, dot, down, each, fill, flat, form, line, oval, part, poly, snow, star } from '#art/brush.ts';
import { type Pictures, picture } from '#art/picture.ts';
import { bag, home, phone } from '#art/things/signs.ts';
import { glazes, key, night } from '../../skin/parts/paint.ts';

const [red, gold] = ['#e5483c', '#ffc83d'];

// Each of these is drawn around its middle.

/** Stands open on the snow outside. */
const door = [
  part(box(-22, -28, 44, 54, 3), '#7b4229'),
  fill(box(-17, -23, 34, 49), down('#4aa4ec', '#c4ecff')),
  dot(9, -14, 4.5, '#fff3b0'),
  fill('M-17 26V14Q2 6 17 12V26Z', '#ffffff'),
  part(poly([-20, -25, -2, -19, -2, 32, -20, 26], 1), red),
  line('M-16 -18L-7 -15V-2L-16 -3ZM-16 9L-7 10V24L-16 21Z', '#ffb49a', 1.5),
  flat(oval(-5.5, 4.5, 2.6), gold, 1.2),
  flat(poly([5, -2, 20, -2, 20, -10, 35, 3, 20, 16, 20, 8, 5, 8], 1.5), '#6fd05c'),
].join('');
/**
 * The windows fill two columns and three rows: number 3 is in column 1, row 1, at -4, -4.
 */
const city = [
  part(box(0, -8, 17, 25, 2), '#9a7ce0'),
  part(box(-15, -18, 19, 35, 2), '#4aa4ec'),
  each(6, i => fill(box(-11 + (i % 2) * 7, -13 + (i >> 1) * 9, 4, 5), '#fff6bd')),
].join('');
/**
 * The blue fold shares its corners with the outline, so change both together.
 */
const map =
  part('M-17 -11l11 -4l12 4l11 -4v26l-11 4l-12 -4l-11 4Z', '#7fd6c0', fill('M-6 -15l12 4v26l-12 -4Z', '#3b9fd1')) +
  dot(1, -2, 4, red);
const task = [
  part(box(-13, -15, 26, 33, 4), '#d9a05e'),
  fill(box(-9, -10, 18, 24, 2), '#ffffff'),
  flat(box(-6, -18, 12, 7, 2), red),
  line('M-5 3l4 4l7 -9', '#3b9d4f', 3),
].join('');
/** The phone with a message on its screen. */
const ringing = [
  at(
    0,
    0,
    [
      phone,
      at(
        0,
        0,
        fill(box(-14, -21, 28, 40, 3), '#ffe27a') +
          flat('M-11 -11h22v16h-11l-7 6v-6h-4Z', '#ffffff', 1.4) +
          each(3, i => dot(i * 6 - 6, -3, 1.8, red)),
        9,
      ),
    ],
    -9,
    1.2,
  ),
  each([1, -1], side => at(0, 0, line('M28 -11q6 11 0 22M36 -17q9 17 0 34', red, 3.5), 0, side)),
].join('');
/**
 * The second stroke is only 0.1 long; its width of 5 makes it the dot of the mark.
 */
const alarm = flat(star(0, 0, 9, 19, 14, 2), red) + line('M0 -8V2M0 8v.1', '#ffffff', 5);

const small = (thing: string) => ({ ...picture(40, 40, at(20, 20, thing)), detail: 1.4 });

/** A round button with its thing; pressed it sinks. */
const knobs = (name: string, thing: string): Pictures => {
  // Both states have the same size, so swapping them shifts nothing around the button.
  const draw = (isPressed: boolean) => {
    // Outlined first and filled afterwards, so only the outer half of the line stays visible.
    const inner = oval(0, 0, 42);
    const top = [
      form(oval(0, 0, 52), isPressed ? '#f0a028' : '#ffb838', '', { by: [2, -4], lip: 0.7, w: 3 }),
      line(inner, '#c66a17', 4),
      fill(inner, down('#fffaf0', '#f4e2c2')),
      at(0, -3, thing, 0, 1.04),
    ];
    // The shadow stays at 58 while the button moves from 54 to 58, which makes it look pushed in.
    return picture(112, 112, dot(56, 58, 54, night.shadow, 0.35) + at(56, isPressed ? 58 : 54, top));
  };
  // Gives two entries to spread into the export: `bag` and `bagDown`, for example.
  return { [name]: draw(false), [`${name}Down`]: draw(true) };
};

/** Snow on the ledge's edge; its two ends meet, so that it is laid side by side. */
const drift =
  'M-84 8Q0 8 0 8Q84 0 167 8T334 8H418V30H334Q306 48 272 31Q244 42 216 30Q180 54 142 31Q112 40 88 30Q44 50 0 30H-84Z';
/**
 * The hole in `ring` repeats this outline by hand, from 9 to 103 across and 9 to 101 down, but
 * runs against the clock, as a hole in a clockwise shape must. Change both together.
 */
const window = box(9, 9, 94, 92, 21);

/**
 * `drift` is drawn from -84 to 418 but cut to 0 to 334, so its ends fall outside and the seam
 * shows no edge. The phone's button has an empty face because the still and the ringing phone are
 * pictures of their own.
 */
export default {
  drift: picture(334, 46, snow(drift, { by: [0, -6], w: 2 })),
  ...knobs('phone', ''),
  phoneStill: picture(64, 72, at(32, 36, phone, 0, 1.04)),
  phoneRinging: picture(100, 84, at(50, 42, ringing)),
  ...knobs('out', door),
  ...knobs('home', home),
  ...knobs('bag', bag),
  /** Around the player's face. */
  ring: picture(
    112,
    116,
    clip(
      `${box(0, 0, 112, 116)}M9 30V80a21 21 0 0 0 21 21H82a21 21 0 0 0 21 -21V30a21 21 0 0 0 -21 -21H30a21 21 0 0 0 -21 21Z`,
      key(112, 116, glazes.buy, { radius: 27, lip: 6 }),
    ) + line(window, '#a8561a', 2.5),
  ),
  street: small(at(0, 0, home, 0, 0.6)),
  city: small(city),
  map: small(map),
  task: small(task),
  alarm: small(alarm),
} satisfies Pictures;
