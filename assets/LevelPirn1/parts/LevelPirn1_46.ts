// What the figures and the pictures of office 7 share: the crew, and the things of today, each around its middle.
import { at, box, contact, dot, each, fill, flat, form, line, oval, part, poly, rod } from '#art/brush.ts';
import { hats } from '#art/people/hats.ts';
import type { Look } from '#art/people/person.ts';

/**
 * Names go by position in the array. These five stay inside the module and tie the things
 * together: `yellow` is the porter's helmet and the loose one in `things`.
 */
const [white, ink, steel, red, yellow] = ['#f6f8ff', '#33304e', '#aab6d0', '#ee3b30', '#ffd21e'];
/**
 * Exported, unlike the five above. `clay` fills each brick and `timber` the legs and the seat of
 * the stool.
 */
export const [clay, timber] = ['#c9714a', '#a8703c'];

/**
 * The common base of porter, mason, carrier and cook. Each spreads it first and then adds a
 * `colour`, which is left out here; the cook also replaces the tunic with a robe and the topknot
 * with a bun. `satisfies` checks the keys against `Look` but keeps the exact strings for the
 * spreads.
 */
const labourer = { top: 'tunic', hair: 'topknot', trim: '#fff0c8', legs: '#5c4a48', shoes: 'shoes' } satisfies Look;

// biome-ignore format: a person on two lines
export const looks = {
  overseer: { build: 'stout', skull: 'jowly', nose: 'broad', brows: 1.8, beard: 'moustacheTwirl', hat: 'official',
    hatColour: '#38305a', top: 'robe', colour: '#b8324a', trim: '#ffc83d', shoes: 'shoes', shoeColour: '#35262a' },
  porter: { ...labourer, skull: 'square', nose: 'round', eyes: 'round', skin: '#eab088', marks: ['stubble'],
    hat: 'helmet', hatColour: yellow, colour: '#3478c8' },
  mason: { ...labourer, skull: 'long', nose: 'straight', colour: '#f08a1c' },
  clerk: { build: 'slim', skull: 'heart', lashes: true, brows: 0.7, lips: '#e04860', hair: 'bun', top: 'robe',
    colour: '#1f9c8a', trim: '#ffe9c0', shoes: 'shoes' },
  carrier: { ...labourer, age: 'old', beard: 'chin', hat: 'straw', hatColour: '#e6c070', colour: '#7a6aa8' },
  cook: { ...labourer, build: 'plump', skull: 'round', lashes: true, hair: 'bun', top: 'robe', colour: '#d8763c' },
} satisfies Record<string, Look>;

/**
 * `x` and `y` are the top left corner, not the middle. `bricks` steps 45 across and 21 up, which
 * leaves a joint of 1 around the default 44 by 20, so a new default size needs new steps there.
 * With `count` 3 the lowest row starts at x -67.5, -22.5 and 22.5, its tops at y -21; the next row
 * has two, at -45 and 0, with tops at -42. Each row has one brick fewer, so `rows` should not
 * exceed `count`.
 */
export const brick = (x: number, y: number, w = 44, h = 20) => part(box(x, y, w, h, 3), clay);
/** A heap whose lowest row of `count` bricks is centred on 0, 0. */
export const bricks = (count: number, rows: number) =>
  each(rows, row => each(count - row, i => brick((i - (count - row) / 2) * 45, -21 * (row + 1))));

/**
 * Each entry is finished markup, built once when the module loads. Pieces are drawn in the order
 * they are joined, so what lies behind comes first: the straw before the cup, the camera's arm
 * before its body. Grids come from the index: key 5 of the lock is in column 2, row 1, at x 9, y
 * 4. The tea has four pearls at y 36 and three above them at y 25, x -11, 0 and 11. The laptop's
 * bars start at `9 - height`, so they all stand on y 9.
 */
export const things = {
  lock: form(box(-31, -47, 62, 94, 10), steel, [
    flat(box(-24, -40, 48, 80, 6), ink),
    fill(box(-19, -35, 38, 16, 3), '#6dffb0') + each(4, i => dot(i * 9 - 13.5, -27, 2.8, ink)),
    each(9, i => fill(box((i % 3) * 14 - 19, Math.floor(i / 3) * 16 - 12, 10.5, 12, 3), '#bfe8ff')),
  ]),
  sign: [
    form(poly([0, -56, 58, 44, -58, 44], 14), yellow),
    line(poly([0, -40, 44, 36, -44, 36], 8), ink, 6),
    line('M0 -14V10', ink, 9) + dot(0, 24, 5, ink),
  ].join(''),
  helmet: at(-4, 42, hats.helmet.front(yellow), 0, 0.56),
  tea: [
    rod('M3 -30L11 -64', '#ff5f9e', 8),
    form('M-28 -32H28L21 42Q0 48 -21 42Z', '#efc594', [
      fill(box(-30, -34, 60, 16), '#fff8ec'),
      each(7, i => dot(i < 4 ? i * 10 - 15 : i * 11 - 55, i < 4 ? 36 : 25, 4.8, '#4a2420')),
      line('M-19 -10l3 26', '#ffffff', 4, 0.8),
    ]),
    part(box(-32, -39, 64, 10, 4), '#ff9ec4'),
  ].join(''),
  cooler: [
    rod('M-38 36v12M38 36v12', steel, 6),
    form(box(-60, -40, 120, 78, 7), white, [
      flat(oval(-18, -1, 31), '#55627c'),
      each(3, i => at(-18, -1, fill('M0 0C-16 -10 -10 -28 6 -26Q12 -12 0 0Z', steel), i * 120)),
      line(`${oval(-18, -1, 24)}${oval(-18, -1, 14)}M-49 -1h62M-18 -32v62`, white, 1.6),
      fill(box(24, -28, 26, 9, 2), '#2f8ce8') + line('M26 -4h22M26 6h22M26 16h22', steel, 3.4),
    ]),
  ].join(''),
  camera: [
    rod('M50 30H18L10 6', steel, 9) + part(box(46, 12, 11, 36, 3), white),
    at(
      -4,
      -8,
      [
        form(box(-40, -18, 84, 38, 9), white),
        part(oval(-40, 2, 12, 18), ink) + dot(-42, 2, 7, '#4fb4ff') + dot(-44, -1, 2.6, white),
        part('M-58 -24H40Q47 -24 47 -14H-48Z', '#d5ddf0') + dot(-16, 8, 4.6, red),
      ],
      -16,
    ),
  ].join(''),
  lights: form(
    box(-26, -64, 52, 128, 16),
    ink,
    each(
      [red, yellow, '#35dc6c'],
      (colour, i) => flat(oval(0, i * 39 - 39, 16), colour) + dot(5, i * 39 - 45, 4, white, 0.8),
    ),
  ),
  laptop: [
    form('M-30 -44L54 -48L46 20L-36 20Z', steel, [
      flat('M-24 -38L47 -41L40 14H-30Z', '#2f8ce8'),
      each([14, 24, 20, 38], (height, i) => fill(box(i * 15 - 21, 9 - height, 10, height), i % 2 ? yellow : white)),
    ]),
    part('M-36 20H46L30 42H-62Z', '#dfe5f4', line('M-36 26H34M-44 33H28', ink, 4, 0.8, '4 6')),
  ].join(''),
  extinguisher: [
    line('M-4 -40C-40 -44 -34 -8 -32 14', ink, 7) + flat('M-37 10h10l4 20h-18Z', ink),
    part(box(-7, -46, 14, 18, 2), steel) + line('M-4 -48L26 -58M0 -44H26', ink, 6),
    form('M-21 50V-12C-21 -40 21 -40 21 -12V50Q0 56 -21 50Z', red, [
      fill(box(-22, 0, 44, 30), white),
      fill('M0 3C12 14 10 27 0 27C-10 27 -10 16 -4 12Q0 14 0 3Z', '#ff7a1a'),
    ]),
  ].join(''),
  phone: form(box(-27, -48, 54, 96, 10), ink, [
    fill(box(-22, -40, 44, 78, 4), '#7fdcff'),
    each([red, yellow, '#35c860', white, '#a060e8', '#ff8a2c'], (colour, i) =>
      fill(box((i % 2) * 20 - 17, (i >> 1) * 22 - 33, 14, 15, 4), colour),
    ),
  ]),
  plane: at(
    0,
    0,
    [
      part('M-46 -8L-64 -42H-78L-72 0Z', red) + part('M18 -8L-10 -32H-22L-8 -6Z', '#8fb0e0'),
      form(
        'M-76 -8Q-20 -14 44 -14Q70 -12 80 6Q74 16 46 16H-34Q-64 10 -76 -8Z',
        white,
        [
          line('M-80 9H84', red, 4) + each(7, i => dot(i * 12 - 36, -3, 3.2, '#2a64c0')),
          fill('M52 -9h12l9 9h-21Z', '#2a64c0'),
        ],
        { by: [1, -4] },
      ),
      part(box(-2, 20, 26, 13, 6), red) + part('M22 7L-20 44H-36L-10 7Z', '#a8c4ee'),
    ],
    -8,
  ),
};

/** The clerk's stool and table, with the accounts. */
export const desk = [
  contact(70, 0, 130),
  rod('M-34 -66L-42 -4M24 -66L32 -4M120 -84V-4M250 -84V-4M120 -36H250', timber, 11),
  part(box(-50, -78, 92, 16, 6), timber),
  form(box(100, -100, 170, 20, 5), '#c98a50'),
  at(186, -150, things.laptop, 0, 1.25),
].join('');
