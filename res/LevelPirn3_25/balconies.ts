// Six loggias, each lit and furnished by whoever lives there, and the railings before them.
import {
  at,
  type Body,
  box,
  cap,
  clip,
  dark,
  dot,
  each,
  fill,
  flat,
  fluff,
  form,
  line,
  luck,
  mix,
  oval,
  pale,
  part,
  poly,
  rod,
  spot,
  star,
} from '#art/brush.ts';
import { blossom } from '#art/people/hair.ts';
import { icicles } from '#art/places/terrain.ts';
import { paint } from '../../assets/LevelPirn1/parts/LevelPirn3_25.ts';
import { stone } from './house.ts';

/**
 * This one outline clips the room, fills it and forms its stone frame. It spans x -62 to 362 and y
 * -180 to 450, centred on x 150, and the rooms and railings are laid out in the same coordinates.
 */
const arch = 'M-62 450V-70Q-62 -180 60 -180H240Q362 -180 362 -70V450Z';

/** What is painted `onWall` takes the room's light, and so keeps behind the things to take. */
const loggia = (colour: string, onWall: Body, standing = '') => [
  clip(arch, [
    fill(arch, colour),
    [onWall].flat().join(''),
    fill(box(-62, 380, 424, 70), mix(colour, '#8a5440', 0.7)) + line('M-62 378H362', pale(colour, 0.5), 9),
    spot(150, 20, 250, 300, '#fff2c4', 0.42),
    fill(poly([-62, -180, -28, -150, -28, 380, -62, 450]), dark(colour, 0.6), 0.3),
    line(arch, dark(colour, 0.7), 54, 0.22),
    line('M150 -180v20', '#5a3a3c', 4) + spot(150, -140, 70, 60, '#ffffff', 0.8) + dot(150, -138, 12, '#fffbe0'),
    part('M120 -142Q150 -182 180 -142Z', dark(colour, 0.35)),
    standing,
  ]),
  line(arch, '#5c4060', 29) + line(arch, stone, 24) + line(arch, '#a890b4', 7, 1, '0.1 40'),
  cap(30, -194, 240, 16),
];
/**
 * Nine bands in steps of 50, ending at y 380 where the floor begins. The last runs from 350 to
 * 374, past the arch at 362, and relies on the clip in loggia.
 */
const stripes = (colour: string) => each(9, i => fill(box(-50 + i * 50, -180, 24, 560), colour));
/**
 * x, y is the centre of the frame, and inside is drawn around that same point. It isn't clipped
 * here, so it has to fit within w by h by itself.
 */
const framed = (x: number, y: number, w: number, h: number, ground: string, inside: string) =>
  at(x, y, flat(box(-w / 2, -h / 2, w, h, 4), ground) + inside);
/**
 * x, y is the middle of the pot's base. The pot comes last to cover the bottom of the leaves, and
 * its rim is at y - 28, where the cords in room_5 are attached.
 */
const pot = (x: number, y: number, colour: string) =>
  at(
    x,
    y,
    part(fluff(0, -44, 26, 20, 8), '#4ca860') +
      blossom(-10, -50, 7, colour) +
      blossom(12, -42, 6, colour) +
      part('M-20 -28h40l-6 28h-28Z', '#d8744c'),
  );

/**
 * A third argument, as in room_4 and room_6, is painted after the light and shadows and so keeps
 * its own colour. The stars in room_4 stand five to a row, and & 1 drops the fraction of i / 5
 * before testing for an odd row, which moves 42, half a step. So i = 7 is in row 1, column 2, at x
 * -20 + 168 + 42 = 190, y -72. The pattern in room_6 does the same with four to a row.
 */
export const rooms = {
  room_1: loggia('#f0b858', [
    fill(box(-62, 200, 424, 180), '#d88c48') + line('M-62 200H362', '#fff0d0', 8),
    framed(
      70,
      -50,
      104,
      124,
      '#f8dca0',
      fill('M-24 -40h48q0 44 -18 48v18h16v12h-44v-12h16v-18q-18 -4 -18 -48Z', '#e09c38') +
        line('M-24 -32q-22 4 -2 26M24 -32q22 4 2 26', '#e09c38', 5),
    ),
    each(
      3,
      i =>
        line(`M${250 + i * 34} -120l8 ${50 + (i % 2) * 16}l8 ${-50 - (i % 2) * 16}`, '#d8744c', 5) +
        dot(258 + i * 34, -60 + (i % 2) * 16, 12, '#fce08c'),
    ),
  ]),
  room_2: loggia('#f8c8c0', [
    stripes('#f0a8b0'),
    flat(oval(280, -20, 50, 78), '#f0c878') +
      fill(oval(280, -20, 40, 68), '#e4ecf8') +
      line('M262 -40l26 -30M266 -12l36 -42', '#ffffff', 5),
  ]),
  room_3: loggia('#e4dcd0', [
    fill('M-62 -180H170l-14 90l26 10l-30 110l20 16l-36 130l16 20l-22 184H-62Z', mix(paint, '#ffffff', 0.45)),
    line('M300 -120l-20 40l24 26l-14 44', '#b8a89c', 3) +
      each(5, i => dot(200 + luck(i) * 130, -110 + luck(i + 9) * 120, 4 + i, paint, 0.5)),
  ]),
  room_4: loggia(
    '#b8a0e8',
    each(40, i =>
      fill(star(-20 + (i % 5) * 84 + ((i / 5) & 1) * 42, -140 + Math.floor(i / 5) * 68, 5, 11, 5, 2), '#d8c8f8'),
    ),
    rod('M-30 266V400M24 266V400', '#f4ecf8', 7) + part(box(-56, 254, 108, 15, 6), '#f4ecf8'),
  ),
  room_5: loggia('#f4e8b0', [
    each(12, i => line(`M${i * 70 - 420} -180l560 560M${i * 70 - 60} -180l-560 560`, '#d8c484', 6)),
    each(
      [
        [10, -40, '#ff8a9c'],
        [84, -70, '#ffffff'],
      ] as const,
      ([x, y, colour]) => line(`M${x - 18} ${y - 28}L${x} -180L${x + 18} ${y - 28}`, '#a88858', 2) + pot(x, y, colour),
    ),
  ]),
  room_6: loggia(
    '#a8d0f0',
    each(24, i =>
      at(
        -10 + (i % 4) * 104 + ((i >> 2) % 2) * 50,
        -120 + (i >> 2) * 88,
        fill(oval(0, 6, 12, 9) + oval(-13, -7, 5) + oval(0, -13, 5) + oval(13, -7, 5), '#d0e8fc'),
        i * 50,
      ),
    ),
    form(box(76, 366, 270, 70, 30), '#8a5cc0'),
  ),
};

/** A slab with a plate for the floor's number, and on it so many posts under a handrail. */
const railing = (colour: string, count: number, post: (x: number, i: number) => string, more = '') => [
  each(count, i => post(-84 + (i * 468) / (count - 1), i)),
  rod('M-96 366H396', colour, 11) + cap(-100, 358, 90, 12) + cap(300, 358, 100, 12),
  form(box(-108, 440, 516, 36, 7), stone, '', { by: [0, -8] }),
  more,
  form(box(226, 422, 88, 48, 10), '#2f56a8', line(box(232, 428, 76, 36, 6), '#ffffff', 2), { by: [0, -4] }),
];
/**
 * Starts at y 476, the underside of the slab in railing (440 + 36), so it has to move with that
 * slab. rail_1 leaves it out and brings its own ledge instead.
 */
const overhang =
  each([-40, 340], x => form(`M${x - 18} 476h36q0 30 -18 38q-18 -8 -18 -38Z`, '#a890b4')) +
  each([-10, 210], x => icicles(x, 476, 100, 24));
/**
 * Returns a function that fits the post parameter of railing. The bar runs from just under the top
 * of the handrail to the slab at 440, so it joins both without a gap.
 */
const bar = (colour: string, width: number) => (x: number) => rod(`M${x} 368V440`, colour, width);

/**
 * railing spreads its posts evenly from x -84 to 384, and count must be at least 2 because it
 * divides by count - 1. The ornaments depend on that spacing: nine posts in rail_2 stand 58.5
 * apart, so a scroll at x + 29 is midway, and five in rail_3 stand 117 apart, the width of a
 * brace. Tests such as i < 8 skip the ornament after the last post. A new count needs new numbers
 * here. The number plate is painted after the extras and stays in front of them.
 */
export const rails = {
  rail_1: railing(
    '#56648f',
    3,
    bar('#56648f', 9),
    form(box(40, 474, 220, 26, 6), stone, '', { by: [0, -6] }) + cap(-110, 478, 150, 20) + cap(256, 478, 150, 20),
  ),
  rail_2: railing(
    '#f0c050',
    9,
    (x, i) =>
      bar('#f0c050', 4)(x) + (i < 8 ? rod(`M${x + 29} 428c-36 -26 -14 -54 0 -32c14 -22 36 6 0 32`, '#f0c050', 3) : ''),
    overhang,
  ),
  rail_3: railing(
    '#d8a868',
    5,
    (x, i) =>
      bar('#d8a868', 12)(x) + (i < 4 ? rod(`M${x} ${i % 2 ? 372 : 436}l117 ${i % 2 ? 64 : -64}`, '#d8a868', 9) : ''),
    flat('M20 360h70v14q-6 26 -12 0q-10 8 -18 2q-8 44 -16 0q-14 8 -24 -4Z', paint) + overhang,
  ),
  rail_4: railing(
    '#f4ecf8',
    11,
    x => part(`M${x - 6} 368h12q-2 16 7 36q4 18 -7 28l5 10h-22l5 -10q-11 -10 -7 -28q9 -20 7 -36Z`, '#f4ecf8'),
    overhang,
  ),
  rail_5: railing(
    '#4c9868',
    13,
    bar('#4c9868', 5),
    each([-50, 20, 280, 350], (x, i) => pot(x, 442, ['#ff6a7c', '#ffd23e'][i % 2])) + overhang,
  ),
  rail_6: railing('#e8744c', 12, x => part(`M${x - 9} 442V384l9 -10l9 10V442Z`, '#fff0d8'), overhang),
};
