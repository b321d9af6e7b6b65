/*
 * Draws the pieces from which snowmen and rings are put together. Each entry of `snowmen` yields a
 * body and a head that match in colour, under the same number. Faces are pictures of their own, so
 * that an expression can change without another head. The rings come in halves, and the stand,
 * glow and shadow are separate too.
 */
import {
  at,
  blur,
  box,
  clip,
  dark,
  dot,
  each,
  fill,
  fluff,
  form,
  line,
  oval,
  part,
  poly,
  snow,
  spot,
  star,
} from '#art/brush.ts';
import { type Pictures, picture, soft } from '#art/picture.ts';
import { cream, gold } from '#art/places/paints.ts';
import { present, stripes, tube } from './parts/drawings.ts';

const coal = '#2a2040';
/**
 * The shading is shifted to match the size of the ball: 12 for a body, 8 for a head and 3 for the
 * flat top of the stand.
 */
const ball = (d: string, shade: number) => snow(d, { by: [shade, -shade * 0.7], w: 2.4 });

/** Their brims lie at 0, 0. */
const hats = {
  // The brim is painted after the crown, to cover its lower edge. Only the ribbon takes the
  // colour.
  topHat: (colour: string) =>
    form(box(-25, -52, 50, 48, 7), '#443e72', fill(box(-26, -22, 52, 11), colour)) +
    part(box(-41, -10, 82, 13, 6.5), '#443e72'),
  // The ribs stand 12 apart at the brim and 4 apart near the top, so they draw together under the
  // bobble.
  beanie: (colour: string) =>
    form(
      'M-36 0C-38 -50 38 -50 36 0Z',
      colour,
      each(5, i => line(`M${-24 + i * 12} 0Q${-22 + i * 11} -24 ${-8 + i * 4} -38`, dark(colour), 2, 0.5)),
    ) +
    part(fluff(0, -44, 11, 11, 8), cream) +
    part(box(-41, -9, 82, 17, 8), cream),
  // The bobble sits on the drooping tip, at about 52, -22.
  nightcap: (colour: string) =>
    form('M-34 0Q-26 -56 14 -56Q44 -52 52 -22L28 -28L34 0Z', colour) +
    part(fluff(52, -20, 9, 9, 8), cream) +
    part(box(-40, -9, 80, 18, 9), cream),
  // Gold whatever the colour, which goes to the jewel alone.
  crown: (colour: string) =>
    form(poly([-28, 2, -36, -40, -15, -22, 0, -50, 15, -22, 36, -40, 28, 2], 3), gold) + part(oval(0, -12, 6), colour),
  // The band comes first, so that the muffs cover its two ends.
  earmuffs: (colour: string) =>
    line('M-43 20C-44 -22 44 -22 43 20', dark(colour, 0.4), 7) +
    each([-44, 44], x => part(fluff(x, 27, 12, 16, 9), colour)),
};

/**
 * The position sets the number in the picture names: the second entry becomes `body2` and `head2`.
 * Inserting one in the middle renumbers all that follow.
 */
const snowmen = [
  { hat: hats.topHat, colour: '#3f9df0', gift: present('#ee4f44', gold) },
  { hat: hats.beanie, colour: '#ee4f44', gift: present('#3f9df0', cream) },
  { hat: hats.nightcap, colour: '#46b866', gift: present('#a262e6', gold) },
  { hat: hats.crown, colour: '#a262e6', gift: present('#ffbf2e', '#e5483c') },
  { hat: hats.earmuffs, colour: '#ff9a2c', gift: present('#46b866', cream) },
];
type Snowman = (typeof snowmen)[number];

/**
 * Drawn around the foot. The arms come after the gift so that the mittens lie over it, and a scale
 * of -1 mirrors the one that is drawn.
 */
const body = ({ colour, gift }: Snowman) =>
  picture(
    140,
    108,
    at(70, 102, [
      ball(oval(0, -50, 53, 47), 12),
      part('M26 -84Q52 -84 66 -62L50 -52Q42 -68 24 -72Z', colour, line('M48 -62l11 -9', cream, 4)),
      part('M-36 -96Q0 -80 36 -96Q44 -82 32 -75Q0 -63 -32 -75Q-44 -82 -36 -96Z', colour),
      at(0, -24, gift),
      each([1, -1], side =>
        at(0, 0, line('M48 -62Q54 -40 36 -30', '#6d3f28', 5.5) + part(oval(32, -28, 9, 10), colour), 0, side),
      ),
    ]),
  );
/**
 * The hat's brim lies 27 above the middle of the head. The middle sits low in the frame, at 84 of
 * 124, to leave room for the hat: the top hat needs about 75.
 */
const head = ({ hat, colour }: Snowman) =>
  picture(
    124,
    124,
    at(62, 84, [
      ball(oval(0, 0, 42, 36), 8),
      each([-26, 26], x => spot(x, 11, 13, 10, '#ff7a8a', 0.8)),
      at(0, -27, hat(colour), 0, 0.92),
    ]),
  );
const carrot = part('M-3 2Q10 2 25 11Q8 14 -3 12Q-7 7 -3 2Z', '#ff8a2c');
/**
 * The eye is a function of `x`, so both come from one drawing. All faces share the frame and the
 * carrot, so changing one for another doesn't shift the nose.
 */
const face = (eye: (x: number) => string, mouth: string) =>
  picture(60, 64, at(30, 32, each([-15, 15], eye) + mouth + carrot));

/** The far half of a ring and the near one, so that a snowman fits between. They overlap by a hair. */
const half = (drawing: string, isNear: boolean) =>
  picture(188, 104, clip(box(0, isNear ? 51 : 0, 188, 53), at(94, 50, drawing)));

export default {
  ...Object.fromEntries(
    snowmen.flatMap((own, i) => [
      [`body${i + 1}`, body(own)],
      [`head${i + 1}`, head(own)],
    ]),
  ),
  calm: face(
    x => fill(oval(x, -2, 5, 6.4), coal) + dot(x - 1.4, -4.4, 1.9, '#ffffff'),
    line('M-10 18Q0 26 10 18', coal, 3),
  ),
  glad: face(
    x => line(`M${x - 6} 0q6 -10 12 0`, coal, 3.6),
    fill('M-11 15Q0 18 11 15Q9 30 0 30T-11 15Z', '#8a2636') + fill(oval(0, 26, 5, 3), '#ff8a96'),
  ),
  stand: picture(
    220,
    96,
    at(110, 48, [
      spot(8, 14, 100, 32, '#2a0a30', 0.6),
      form('M-70 -8V10A70 20 0 0 0 70 10V-8Z', '#2f7fc4', [
        line('M-70 9A70 20 0 0 0 70 9', gold, 7),
        each(5, i => fill(star(-48 + i * 24, 19 - (i - 2) ** 2 * 1.4, 4, 4.5, 2), cream)),
      ]),
      ball(oval(0, -8, 70, 20), 3),
      spot(4, -6, 60, 15, '#5a6cc0', 0.5),
    ]),
  ),
  glow: soft(picture(300, 320, spot(150, 160, 150, 160, '#ffd45e', 0.9))),
  shadow: soft(picture(230, 110, blur(7, line(oval(115, 55, 80, 32), '#2a0a30', 22, 0.5)))),
  tubeFar: half(tube('#ffffff'), false),
  tubeNear: half(tube('#ffffff'), true),
  stripesFar: half(stripes, false),
  stripesNear: half(stripes, true),
} satisfies Pictures;
