/*
 * Draws the room in which a piece is examined, and the light rays, price arrows and seals that are
 * laid over it. Screen, carpet, curtain and table are lists of drawings that `room` stacks from
 * back to front, so a later entry covers an earlier one. The exported keys double as frame names:
 * the windows load paths such as Room/up or Room/genuine, so a key can't be renamed here alone.
 */
import {
  at,
  blend,
  box,
  contact,
  dark,
  dot,
  down,
  each,
  fill,
  flat,
  form,
  line,
  oval,
  pale,
  part,
  rod,
  round,
  spot,
  star,
} from '#art/brush.ts';
import { type Pictures, picture, soft } from '#art/picture.ts';
import { gold } from '#art/places/paints.ts';
import {
  frets,
  gloom,
  high,
  lacquer,
  litLantern,
  porcelain,
  rosewood,
  side,
  stand,
  strip,
  tassel,
} from './parts/furnishings.ts';

const cloud = (x: number, y: number) =>
  at(x, y, line('M-50 10H40C66 10 60 -22 38 -16C40 -46 -6 -46 -4 -18C-24 -30 -36 -6 -18 -2', '#d9a85a', 3, 0.7));

/** A folding screen with mountains on blue silk. */
const screen = [
  fill(box(-side, -high, 2 * side, 1100), down('#161c4c', '#24387c', '#3c62a8')),
  fill(
    'M-501 -90L-400 -250L-310 -130L-220 -300L-90 -90L60 -200L150 -110L260 -320L370 -140L440 -220L501 -120V200H-501Z',
    '#4468b0',
  ),
  fill('M-501 0L-380 -110L-250 10L-120 -60L40 40L230 -120L360 0L501 -80V200H-501Z', '#2c4c90'),
  cloud(-240, -350) + cloud(250, -390) + cloud(210, -200) + cloud(-120, -680) + cloud(130, -740),
  each(6, i => rod(`M${i * 190 - 475} ${-high}V120`, rosewood, 10)),
];

/**
 * Drawn for the left side only; `room` places it a second time with -1 for the right. The four
 * folds start 52 apart at the top, draw in to 26 apart at y -150, where the gold cord ties them,
 * and open to 36 apart at the foot.
 */
const curtain = [
  form(
    'M-511 -927H-250C-250 -500 -300 -260 -372 -150C-340 -40 -330 100 -336 240H-511Z',
    lacquer,
    each(4, i =>
      line(
        `M${-296 - i * 52} -927C${-296 - i * 52} -500 ${-330 - i * 40} -260 ${-396 - i * 26} -150Q${-366 - i * 34} 40 ${-370 - i * 36} 240`,
        dark(lacquer),
        9,
        0.6,
      ),
    ),
    { by: [-14, 0] },
  ),
  rod('M-511 -176Q-430 -130 -368 -152', gold, 10) + tassel(-362, -152),
];

/**
 * Three nested rings around 0, 420, with radii 440 by 170, 490 by 240 and 540 by 310. The middle
 * one is the broad, dashed one.
 */
const carpet = [
  fill(box(-side, 130, 2 * side, 800), down('#4a2040', '#7c2c3c', '#3a1830')),
  each([0, 1, 2], i =>
    line(oval(0, 420, 440 + i * 50, 170 + i * 70), '#c8843c', i === 1 ? 14 : 4, 0.55, i === 1 ? '2 30' : ''),
  ),
];

/**
 * The seven yellow scallops hang on a curve: y is 170 at the middle one and 170 - 9 * 4.6 = 128.6
 * at both ends. They come before the round top, which hides their upper parts. Of the two books
 * the second lies 19 higher, just the height of a cover.
 */
const table = [
  contact(0, 450, 330),
  form(
    'M-310 90L-326 420Q0 520 326 420L310 90Z',
    lacquer,
    [
      each(9, i => line(`M${i * 70 - 280} 120L${i * 75 - 300} 490`, dark(lacquer), 8, 0.4)),
      line('M-326 400Q0 500 326 400', gold, 10),
      fill(box(-330, 130, 660, 380), down([0, gloom, 0.1], [1, gloom, 0.55])),
    ],
    { by: [22, 0] },
  ),
  each(7, i =>
    part(
      oval(i * 86 - 258, 170 - (i - 3) ** 2 * 4.6, 52, 42),
      '#f0b03c',
      line(oval(i * 86 - 258, 170 - (i - 3) ** 2 * 4.6, 42, 32), lacquer, 3),
    ),
  ),
  form(oval(0, 90, 312, 80), '#f6dfae', spot(0, 84, 280, 70, '#fffbe8') + line(oval(0, 90, 292, 68), '#d9a85a', 3)),
  contact(0, 110, 150) + at(0, 50, stand(160, '#1f7a6c')),
  contact(-240, 104, 36) + at(-240, 104, porcelain(2, '#7fd0c0', '#ffffff'), 0, 0.7),
  each(['#3b6cb4', lacquer], (cover, i) =>
    at(240 + i * 5, 108 - i * 19, part(box(-42, -19, 84, 19, 4), cover, fill(box(-30, -14, 76, 9), '#fff0cf'))),
  ),
];

/**
 * The cone of lamplight is blended over screen, carpet and curtains, so it has to follow them.
 * Lanterns and table come after it and keep their own colours.
 */
const room = [
  ...screen,
  ...carpet,
  frets(100, rosewood),
  each([1, -1], way => at(0, 0, curtain, 0, way)),
  frets(-600) + frets(-820),
  blend(
    'screen',
    fill('M-70 -556H70L290 90H-290Z', down([0, '#ffb050', 0.55], [1, '#ff9040', 0.1])) +
      spot(0, -140, 300, 300, '#e8843c', 0.6),
  ),
  litLantern(-290, -370) + litLantern(290, -370),
  ...table,
];

/**
 * The points of the star reach 410, exactly the half of the 820 square, and the gradient has faded
 * to nothing there, so no hard edge shows where the picture ends.
 */
const rays = (colour: string, count: number) =>
  soft(
    picture(
      820,
      820,
      at(
        410,
        410,
        spot(0, 0, 330, 330, colour, 0.85) +
          fill(star(0, 0, count, 410, 130), round([0, pale(colour, 0.8)], [0.5, colour, 0.8], [1, colour, 0])),
      ),
    ),
  );

/**
 * Drawn around the centre of the picture, 26, 28, so that a half turn makes the down arrow out of
 * the same shape and still fits the frame.
 */
const arrow = (colour: string, turn: number) =>
  picture(52, 56, at(26, 28, part('M0 -25L23 2H10V24H-10V2H-23Z', colour), turn));

/**
 * The twelve studs on the forged seal are one dot at radius 67, turned in steps of 30 degrees to
 * fill the circle.
 */
export default {
  room: strip(-high, high, room),
  real: rays('#ffd45e', 14),
  fake: rays('#8c9cc8', 7),
  up: arrow('#f0463a', 0),
  down: arrow('#3fb060', 180),
  genuine: picture(
    170,
    170,
    form(star(85, 85, 16, 82, 70, 4), gold) + part(oval(85, 85, 60), lacquer) + line(oval(85, 85, 52), gold, 2.4),
  ),
  forged: picture(
    170,
    170,
    form(oval(85, 85, 74), '#7c84a8') +
      flat(oval(85, 85, 60), '#565c84') +
      each(12, i => at(85, 85, dot(0, -67, 2.6, '#c4cce4'), i * 30)),
  ),
} satisfies Pictures;
