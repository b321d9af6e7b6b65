// What the figures and the pictures of office 2 share. Garments are drawn around the joint that wears them.
import { at, box, dot, each, fill, flat, fluff, form, line, oval, part, rod, shade } from '#art/brush.ts';
import { type Act, cast, type Look } from '#art/people/person.ts';

/**
 * Coat and sleeve both take this, so that looseCoat, which draws them as two pieces, still looks
 * like one garment. Its lining has a darker colour of its own, written where it is used.
 */
const orange = '#f2702c';
const blue = '#2f9be8';
const violet = '#b46ae8';
const red = '#ea3a44';
/**
 * The coat, the trousers and the boot all take their trim from this, and the boot its laces too,
 * so a new value changes all three garments together.
 */
const fleece = '#fff6e6';

/**
 * The seams are stroked in a shade worked out from the cloth, so one colour argument recolours the
 * whole garment. Both paths must be in the same coordinates, those of the joint that wears it.
 */
const quilted = (d: string, colour: string, seams: string) =>
  form(d, colour, line(seams, shade(colour), 2.6), { by: [9, -6] });

/** Only thrown over the shoulders. */
const coat =
  quilted('M40 -122Q66 -108 68 -70L76 18Q62 28 46 22Q50 -60 34 -108Z', orange, 'M44 -66l26 -4M44 -26l30 -4') +
  quilted(
    'M-24 -128C-62 -120 -70 -80 -70 -50L-82 22Q-40 42 4 28Q14 -50 6 -112Z',
    orange,
    'M-72 -74Q-30 -58 12 -68M-74 -40Q-30 -24 12 -34M-80 -6Q-34 10 10 0',
  ) +
  each([-78, -48, -16], y => flat(oval(-2, y, 4), fleece, 1.2)) +
  at(-20, -116, part(fluff(0, 0, 36, 16, 10), fleece), 14) +
  at(46, -112, part(fluff(0, 0, 16, 13, 7), fleece), 20);

/**
 * Kept apart from the coat, because the man wears the coat without it and looseCoat adds it on
 * top. The fleece cuff is turned by 38 degrees to lie along the sleeve's open end: from -98 -40 to
 * -68 -16 is 30 across and 24 down, a slope of about 39 degrees.
 */
const sleeve =
  quilted(
    'M-28 -108C-66 -120 -72 -74 -98 -40L-68 -16C-46 -40 -26 -70 -28 -108Z',
    orange,
    'M-68 -90l32 16M-82 -64l30 22',
  ) + at(-85, -25, part(fluff(0, 0, 23, 10, 8), fleece), 38);
/** Off him, its lining and a sleeve show. */
export const looseCoat = form('M-10 -122H44L58 20H-4Z', '#a8402c') + coat + sleeve;

/** Their braces hang down. */
export const trousers =
  quilted('M-52 -8H52Q62 50 52 98H8L2 42L-4 98H-50Q-62 50 -52 -8Z', blue, 'M-56 56q28 10 54 0M4 56q26 10 54 0M2 42V6') +
  line('M-46 6Q-52 50 -44 92', '#ffffff', 6) +
  each([-54, 4], x => part(box(x, 88, 52, 17, 8), fleece)) +
  part(box(-55, -14, 110, 15, 6), shade(blue)) +
  rod('M-48 -4C-100 30 -84 90 -48 66Q-24 46 -20 -4M24 -4C26 70 80 76 50 -4', '#ffe066', 5);

/** It runs to the left from 0, 0, and thins. */
const plait = each(5, i => at(i * 15 - 60, 0, part(oval(0, 0, 13, 9 + i * 0.7), violet), i % 2 ? 24 : -24));

/** It has slipped, and still has its price tag. */
export const wig = [
  at(
    -76,
    -36,
    part('M-72 0Q-84 -18 -102 -8L-92 0L-102 10Q-82 16 -72 0Z', violet) + plait + flat(box(-76, -9, 9, 18, 4), red),
    -32,
  ),
  at(
    -8,
    -22,
    form(
      'M-72 4C-96 -40 -62 -92 -6 -92C20 -112 66 -100 62 -76C84 -68 82 -40 66 -30Q60 -44 48 -46Q44 -32 28 -34Q24 -44 14 -46Q4 -30 -14 -32Q-16 -40 -24 -40Q-34 -8 -72 4Z',
      violet,
      line('M14 -48Q0 -68 -24 -72M48 -48Q40 -72 12 -82M-26 -42Q-44 -50 -62 -36', shade(violet), 2.6) +
        line('M-56 -58Q-36 -84 -4 -82', '#ecd0ff', 6),
    ),
    -9,
  ),
  line('M-66 -72Q-84 -72 -86 -62', '#7a4a3a', 2),
  at(-88, -52, flat('M0 -14l10 8v20h-20v-20Z', '#ffffff') + line('M-5 2h10M-5 8h10', red, 2.4), 14),
].join('');

/**
 * The boot without its loose lace, as the woman's other foot wears it. The fluff comes last, so
 * that it covers the upper edge of the shaft at y -26.
 */
const bootAlone =
  form('M-18 -26H16C16 0 24 0 32 3C46 7 48 16 46 23H-20Q-24 4 -18 -26Z', red, [
    fill(box(-26, 16, 76, 9), '#6a2a38'),
    line('M6 -14h10M7 -6h11M13 3l9 -4', fleece, 2.6),
    dot(34, 9, 3, '#ffffff', 0.6),
  ]) + part(fluff(-1, -27, 22, 9, 8), fleece);
/** Its lace has come undone. */
export const boot = rod('M12 -12C40 -34 20 -58 44 -62M12 -12C44 -14 40 -34 62 -36', '#ffe066', 2.6) + bootAlone;

/**
 * Drawn around the same joint as the boot and a little smaller, so the boot can cover it: the sock
 * begins at y -16 and its toe ends near x 37, while the boot begins at -26 and reaches about 46.
 */
export const sock = part(
  'M-12 -16H12C13 6 22 6 30 9Q40 15 34 21H-10Q-18 14 -12 -16Z',
  '#ffffff',
  line('M-16 -9H16M-16 1H18', '#f57aa0', 5) + dot(34, 16, 10, '#f57aa0') + dot(-12, 19, 8, '#f57aa0'),
);

/** Dressed for a sunrise, under all the rest. */
const gentleman: Look = {
  skull: 'plump',
  nose: 'round',
  eyes: 'droopy',
  brows: 1.8,
  hair: 'balding',
  hairColour: '#4a3640',
  beard: 'moustacheTwirl',
  top: 'tuxedo',
  colour: '#3c4278',
  trim: red,
  legs: '#3c4278',
  shoes: 'shoes',
};

/**
 * No shoes are named here; what she has on her feet comes from the slots that woman fills.
 */
const tourist: Look = {
  build: 'slim',
  skull: 'heart',
  eyes: 'round',
  lashes: true,
  brows: 0.8,
  lips: '#e8626c',
  hair: 'ponytail',
  hairColour: '#5a3028',
  hatColour: '#ffe066',
  top: 'jacket',
  colour: '#1fb5a8',
  trim: '#ffffff',
  legs: '#34406e',
};

/** His legs keep still, for the trousers are of one piece, and the near hand stays before the coat. */
const standing = (act: Act): Act => ({ near: { to: [54, -70], grip: 'fist' }, ...act });

/**
 * The trousers are one piece drawn around the waist, but hang from the near foot, so they are
 * shifted by 23, -103. That brings the fleece of their legs, from y 88 to 105, to between -15 and
 * 2, around the ankle. If the stance or the trousers' length changes, this shift has to follow.
 */
export const man = () =>
  cast(gentleman, {
    animations: {
      anxious: standing({ do: 'idle worried down', lean: 6, tilt: 8, far: { to: [104, -62], grip: 'open', turn: 20 } }),
      startled: standing({ do: 'idle surprised', time: 1.2, lean: -5, far: { to: [98, -112], grip: 'open' } }),
      pleased: standing({ do: 'idle happy down', time: 1.2, tilt: 5, far: { to: [96, -104], grip: 'fist' } }),
      idle: 'thumb',
    },
    slots: {
      kuzi: { at: 'footNear', new: true, show: 0, displays: [at(23, -103, trousers)] },
      yifu: { at: 'scarf', new: true, show: 0, displays: [coat] },
      toufa: { at: 'hat', new: true, show: 0, displays: [wig] },
    },
  });

/** On one leg, for the last inch. */
const reaching: Act = {
  lean: 5,
  tilt: -14,
  feet: [[-78, 46, 64], [0]],
  near: { to: [-84, -70], grip: 'open' },
  far: { grip: 'open' },
  time: 1.6,
  keys: [{ far: { to: [100, -140] } }, { breath: 4, far: { to: [92, -156] } }],
};

/**
 * The acts spread reaching first and then set their own keys; in the other order the time of 1.4
 * in thanks would be lost to 1.6. Sock and boot both hang at footNear, so they share one origin,
 * and the boot has a slot of its own, so that it can be switched without touching the sock.
 */
export const woman = () =>
  cast(tourist, {
    animations: {
      idle: { ...reaching, do: 'idle worried up' },
      thanks: { ...reaching, do: 'idle happy talk up', time: 1.4 },
      saved: 'happy',
    },
    slots: {
      otherBoot: { at: 'footFar', displays: [bootAlone] },
      wazi: { at: 'footNear', displays: [sock] },
      xie: { at: 'footNear', new: true, show: 0, displays: [boot] },
    },
  });
