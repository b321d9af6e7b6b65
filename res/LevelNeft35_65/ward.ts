// The night that it began: two cots, whose babies have been put in the wrong way round.
import {
  at,
  blend,
  box,
  contact,
  down,
  each,
  fade,
  fill,
  flat,
  form,
  line,
  oval,
  pairs,
  part,
  patch,
  rod,
  shade,
} from '#art/brush.ts';
import { bust, type Look } from '#art/people/person.ts';
import { gold, white } from '#art/places/paints.ts';
import { bed, lamp, lightMap, view, window } from '#art/rooms/index.ts';
import { farmGirl, miss } from '../../assets/LevelPirn1/parts/LevelNeft35_65.ts';
import { cross, heart } from './yards.ts';

/**
 * Side is -1 for the left cot and 1 for the right. It sets the place, pushes the hood outwards and
 * gives the baby the opposite sign in its scale, so the two cots mirror each other. The hood comes
 * first, then the baby, then the cradle, whose front hides everything below the baby's chest; the
 * mark goes on top of that. Because baby is spread after the age, a look with an age of its own
 * would override it.
 */
const cot = (side: number, baby: Look, act: string, colour: string, mark: string) =>
  at(
    side * 229,
    508,
    [
      contact(0, 0, 116),
      rod('M-80 -90L-70 -14M80 -90L70 -14M-112 -24Q0 22 112 -24', '#c8884c', 12),
      at(side * 62, -180, form('M-50 10C-56 -130 60 -150 52 10Z', colour), 0, side),
      at(side * 10, -196, bust({ age: 'baby', ...baby }, act), 0, -side * 1.15),
      form('M-120 -172H120Q116 -66 60 -62H-60Q-116 -66 -120 -172Z', colour, line('M-120 -160H120', white, 22)),
      at(0, -108, mark),
    ],
    0,
    1.18,
  );

/**
 * The colours are crossed on purpose, and matching them up would lose the clue. The left cot is
 * pink, but its baby wears green and has the hair of miss; the right one is green, but its baby
 * wears that same pink and has the farm girl's hair. The pair is exported because it is also shown
 * by itself, apart from the ward.
 */
export const cots =
  cot(-1, { hairColour: miss.hairColour, colour: '#8ac890' }, 'idle sly', '#ff8ab8', heart(gold)) +
  cot(
    1,
    { hairColour: farmGirl.hairColour, colour: '#ff8ab8' },
    'idle crying',
    '#6ab878',
    patch(0, 0, 54, 44, '#c8a060', -8),
  );

/**
 * The x is the middle and y the shelf it stands on. With y -190 and height 40 the glass runs from
 * -230 to -190, the label from -217 to -203 and the neck from -239 to -228, so the neck overlaps
 * the glass by 2 and leaves no gap.
 */
const bottle = (x: number, y: number, colour: string, height: number) =>
  flat(box(x - 13, y - height, 26, height, 6), colour, 1.8) +
  fill(box(x - 13, y - height / 2 - 7, 26, 14), white) +
  flat(box(x - 8, y - height - 9, 16, 11, 3), white, 1.6);
/** Standing on the floor at 0, 0. */
const cabinet = [
  contact(0, 0, 110),
  each([-80, 80], x => part(box(x - 9, -24, 18, 26, 4), '#c8a07c')),
  form(box(-102, -330, 204, 314, 12), '#fff2e0', [
    fill(box(-86, -256, 172, 140, 6), '#7c98c4'),
    each([-190, -118], y => part(box(-90, y, 180, 9, 3), '#ffe0bc')),
    bottle(-62, -190, '#e8604c', 40),
    bottle(-26, -190, '#58b070', 30),
    bottle(14, -190, '#ffc83d', 46),
    bottle(58, -190, '#8c6cd0', 34),
    bottle(-56, -118, '#3f8fd8', 36),
    bottle(-14, -118, '#e8604c', 28),
    bottle(50, -118, '#58b070', 44),
    fill('M-70 -256h34L-80 -150v-70Z', white, 0.4) + line('M0 -256V-109', '#fff2e0', 9),
    part(box(-86, -96, 80, 66, 6), '#ffe8cc') + part(box(6, -96, 80, 66, 6), '#ffe8cc'),
    flat(oval(-18, -64, 5) + oval(18, -64, 5), gold, 1.6),
  ]),
  at(0, -294, cross(26)),
].join('');

/** Its foot stands before all else. */
const nearBed = [
  form('M-540 940V600Q-300 566 -60 604Q40 618 70 650V940Z', '#f07868', [
    fill('M-540 680V590Q-300 560 -60 600Q50 616 80 660Q-200 620 -540 680Z', '#fff6ea'),
    line(
      each(9, i => `M${i * 70 - 540} 600l30 340`),
      shade('#f07868'),
      4,
    ),
  ]),
  rod('M84 940V560M-400 604V540M-400 566Q-160 520 84 584', '#f4ecf8', 15),
  each(pairs([84, 556, -400, 536]), ([x, y]) => part(oval(x, y, 16), gold)),
].join('');

/**
 * The pools of light follow things placed elsewhere: the lamp above the middle, the two cots at
 * either side and the window at -232, -290. Moving one of those means moving its entry here.
 */
const light = lightMap('fireside', [
  [0, -380, 200, 210],
  [0, 120, 350, 330],
  [-236, 330, 190, 220],
  [236, 330, 190, 220],
  [-232, -290, 130, 120, 0.6],
]);

/**
 * The light map is multiplied over the room behind it, and the shift of -500, -917 lays it on the
 * room's upper left corner. The lamp, the cots, the arrows and the near bed come after it and keep
 * their full colours; placed earlier, they would be darkened too. Depth comes from the spacing:
 * the floor's cross lines fall at 150, 212, 318, 468, 662 and 900, and the boards fan out from
 * steps of 90 at the wall to 260 at the front.
 */
export const ward = [
  fill(box(-500, -917, 1000, 1040), '#ffe6c8'),
  line(
    each(23, i => `M${i * 46 - 506} -917V-80`),
    '#f4cca4',
    9,
    0.7,
  ),
  fill(box(-500, -917, 1000, 460), down('#c88c78', '#f0bc94')),
  line(
    each(13, i => `M${(i - 6) * 90} -457L${(i - 6) * 210} -917`),
    '#a86c60',
    4,
  ),
  part(box(-520, -470, 1040, 26), '#fff0d8'),
  form(
    box(-520, -70, 1040, 190),
    '#4ca8ac',
    line(
      each(12, i => `M${i * 90 - 500} -70V120`),
      '#35788c',
      3,
    ),
  ),
  part(box(-520, -82, 1040, 18), '#fff0d8'),
  fill(box(-500, 120, 1000, 800), down('#e8b88c', '#c08c80')),
  line(
    each(13, i => `M${(i - 6) * 90} 120L${(i - 6) * 260} 917`) + each(6, i => `M-500 ${150 + i * i * 22 + i * 40}H500`),
    '#8a5c60',
    2.4,
    0.5,
  ),
  at(-232, -290, view('night') + window('good', '#f0a0b8')),
  at(-292, 178, contact(0, -4, 190) + bed('good', '#6c9ce0', '#c88c64')),
  at(272, 150, cabinet, 0, 1.04),
  form(oval(270, -330, 50), '#c8884c') + flat(oval(270, -330, 40), white) + line('M270 -360v30l20 10', '#46548a', 5),
  blend('multiply', fade(0.76, at(-500, -917, light.body))),
  at(0, 50, lamp(0, -410, 'poor')),
  cots,
  // they belong the other way round
  at(0, 22, rod('M-96 420Q0 470 96 420m-30 -6l30 6l-14 28M-66 414l-30 6l14 28', '#f0453a', 9), 0, 0.96),
  at(0, 18, nearBed),
];
