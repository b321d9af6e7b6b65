/*
 * Draws the pictures that go into the level panels. The wide views go through outlook, which
 * paints from back to front: sky, what hangs in it, mountains, ground, house and trees, then what
 * falls before them, cut to a rounded opening and outlined. The smaller things are drawn around 0,
 * 0 and moved into place in the exported table. Its keys end the frame paths, as in
 * AllView/MiniGameRes/Panels/sunrise, so a key and the panels that ask for it must change
 * together.
 */
import {
  at,
  type Body,
  box,
  cap,
  clip,
  contact,
  dot,
  down,
  each,
  fill,
  flat,
  fluff,
  form,
  line,
  luck,
  oval,
  part,
  rod,
  sparkle,
  spot,
} from '#art/brush.ts';
import { gloss } from '#art/icon.ts';
import { type Pictures, picture } from '#art/picture.ts';
import { house } from '#art/places/buildings.ts';
import { peak } from '#art/places/terrain.ts';
import { pines } from '#art/places/trees.ts';

const [gold, red, steel] = ['#ffc83d', '#e8483a', '#c3cdea'];

/**
 * Lies 3 inside the 580 by 360 picture, so that the outline, 5 wide and thus 2.5 to either side,
 * is not cut off at the picture's border.
 */
const opening = box(3, 3, 574, 354, 22);
/** A look at the town, in a panel: what happens stands in its middle. */
const outlook = (sky: string[], ground: [string, string], inSky: Body, inFront: Body = '') =>
  picture(
    580,
    360,
    clip(opening, [
      fill(opening, down(...sky)),
      [inSky].flat().join(''),
      peak(90, 270, 190, 150) + peak(500, 270, 200, 180),
      fill('M0 262Q140 236 290 256T580 248V360H0Z', down(...ground)),
      house(74, 286, 0.72, '#e0964c') + pines([176, 276, 0.42], [492, 290, 0.66], [552, 312, 0.9]),
      [inFront].flat().join(''),
    ]) + line(opening, '#7a4a34', 5),
  );
/**
 * The shifts of 70 and 5 give a flake's height and size other numbers than its x. A flake depends
 * on its index alone, so the 26 of evening are the first 26 of snowfall.
 */
const flakes = (count: number) =>
  each(count, i => dot(luck(i) * 580, luck(i + 70) * 350, 2 + luck(i + 5) * 2.4, '#ffffff', 0.85));
/**
 * 14 steps of 25.7 degrees make 359.8, a full turn. At 420 long they pass the farthest corner,
 * about 383 from 290, 250, and outlook's clip trims them.
 */
const beams = each(14, i => at(290, 250, fill('M0 0L-44 -420H44Z', '#fffbe0', 0.3), i * 25.7));
const cloud = (x: number, y: number, size: number) =>
  form(fluff(x, y, 90 * size, 30 * size, 9), '#8490c4', '', { w: 0, by: [0, -9] });

/**
 * Painted from back to front: the body comes after legs and bells and hides where they join it. Of
 * the 12 marks on the dial, those with i % 3 equal to 0 are longer and thicker, which gives the
 * quarters.
 */
const alarmClock = [
  contact(0, 112, 86, '#3a4890'),
  rod('M-50 74L-68 106M50 74L68 106M-40 -104Q0 -140 40 -104', steel, 8),
  each([-1, 1], side =>
    at(
      side * 58,
      -80,
      part('M-38 10C-38 -38 38 -38 38 10Z', gold) + flat(oval(0, -28, 6), gold) + gloss('M8 -16q12 3 16 14'),
      side * 36,
    ),
  ),
  form(oval(0, 6, 92), red, '', { by: [8, -9] }) + gloss('M36 -66q24 12 36 34', 6),
  flat(oval(0, 6, 70), '#fffaf0') + fill('M0 6V-58A64 64 0 0 0 -55 -26Z', '#ffc0a8'),
  each(12, i => at(0, 6, line(`M0 -62v${i % 3 ? 5 : 11}`, '#8a664a', i % 3 ? 3 : 5), i * 30)),
  line('M0 -42V6L-12 -24', '#4a3040', 7) + flat(oval(0, 6, 8), gold),
  each([-1, 1], side => at(0, 0, line('M112 -104q16 16 16 40M130 -118q22 22 20 54', '#ffffff', 6), 0, side)),
];

/**
 * The right wing, with its root at 0, 0; the left one is this one mirrored.
 */
const wing = form(
  'M0 0C20 -46 70 -62 104 -64C110 -44 98 -34 88 -30C98 -16 84 -2 70 0C74 18 52 26 40 20C30 34 6 26 0 0Z',
  '#fffaf0',
  line('M88 -30Q56 -26 36 -10M70 0Q50 0 32 6', '#c8c4e4', 3),
  { lean: '#6679d6' },
);
/**
 * The wings come first, so the heart covers their roots. They reach 62 + 104 = 166 to each side,
 * within the 175 that half the picture allows.
 */
const wingedHeart = [
  each([-1, 1], side => at(side * 62, -4, wing, 0, side)),
  form('M0 -40C20 -88 92 -76 88 -18C84 24 30 62 0 84C-30 62 -84 24 -88 -18C-92 -76 -20 -88 0 -40Z', '#f4505a', '', {
    by: [9, -10],
  }),
  gloss('M38 -52q24 0 30 22', 8),
  flat(oval(0, 4, 30), steel) + line('M-14 4h28M0 -10v28', '#55608f', 8),
  sparkle(-96, -78, 16) + sparkle(112, 52, 13),
];

/** Its ring is at 0, 0 and its bit points down. */
const key = (colour: string) =>
  part('M-7 22H7V58H26V70H7V78H22V90H7V96Q0 103 -7 96Z', colour) +
  rod(oval(0, 0, 21), colour, 13) +
  gloss('M6 -21q11 4 14 13', 3);

const bulb = [
  part(box(-10, 14, 20, 15, 4), steel, line('M-10 21H10', '#55608f', 2)),
  form(
    'M-11 15C-11 6 -22 2 -22 -9A22 21 0 0 1 22 -9C22 2 11 6 11 15Z',
    '#ffe04a',
    line('M-5 14V0l5 4l5 -4V14', '#e8941c', 2),
    { by: [3, -3] },
  ),
  gloss('M5 -23q9 3 11 11', 3),
];

/**
 * In keys the gold one is drawn last and lies over the other two, and all three come after the
 * ring they hang on.
 */
export default {
  sunrise: outlook(
    ['#ffb44c', '#ffe08a', '#fff4cc'],
    ['#fffaf0', '#f4d8c0'],
    beams + spot(290, 220, 220, 200, '#ffffff', 0.8),
    each(9, i => sparkle(30 + i * 66, 30 + luck(i + 2) * 170, 8 + luck(i) * 9)),
  ),
  snowfall: outlook(
    ['#34447c', '#7c90cc'],
    ['#dce6fc', '#a0b4e8'],
    cloud(110, 44, 1.1) + cloud(470, 34, 1.3) + cloud(300, 6, 1),
    flakes(60),
  ),
  evening: outlook(
    ['#3c4c9c', '#b088c8', '#ffc8a0'],
    ['#f4ecfc', '#b8c4f0'],
    spot(290, 190, 210, 190, '#fff0c8', 0.7),
    flakes(26),
  ),
  alarmClock: picture(320, 280, at(160, 140, alarmClock) + cap(122, 58, 76, 14)),
  wingedHeart: picture(350, 200, at(175, 104, wingedHeart)),
  key: picture(170, 170, at(112, 52, key(gold), 38, 1.2) + sparkle(36, 40, 14)),
  keys: picture(
    170,
    170,
    line(oval(85, 36, 25), '#55608f', 9) +
      line(oval(85, 36, 25), steel, 5) +
      at(58, 64, key('#e8845c'), 26, 0.86) +
      at(112, 64, key(steel), -26, 0.86) +
      at(85, 72, key(gold), 0, 0.9),
  ),
  bulb: { ...picture(64, 64, at(32, 32, bulb)), detail: 2 },
} satisfies Pictures;
