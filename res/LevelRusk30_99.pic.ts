/*
 * Collects the pictures of a one-room flat by name and passes them to cutOut along with their
 * places. Small builders cover what occurs in two versions: the screen, the phone seen close by
 * and the dotted route. The room, its furniture and the ballroom come ready made from flat.ts, and
 * people and belongings from shared parts. Bodies are strings or lists painted from back to front,
 * and most are set straight into the room's coordinates. The thumbnail takes finished entries back
 * out of drawings, so that object has to exist before the export is built.
 */
import {
  at,
  box,
  clip,
  dot,
  down,
  each,
  fill,
  flat,
  form,
  line,
  oval,
  part,
  rimmed,
  rod,
  sparkle,
  star,
} from '#art/brush.ts';
import { markup } from '#art/figure.ts';
import { bust, headIcon, posed } from '#art/people/person.ts';
import { atStand, cutOut, thumbnail } from '#art/scenes.ts';
import { girl, places } from '#levels/find/LevelRusk30_99/places.ts';
import { balloon, barrel, dress, note, prince, she } from '../assets/LevelPirn1/parts/LevelRusk30_99.ts';
import { ballroom, doorInUse, flatShell, furniture, outskirts } from './LevelRusk30_99/flat.ts';

/**
 * Both states share this frame, so switching from haiBao to haiBaoOn changes just the ground and
 * what is on it. The lower edge, -446 + 156 = -290, from x -180 to 28, is also the far end of the
 * light in touYingYiGuang; move the two together.
 */
const screen = (colour: string, shown: string) => [
  form(box(-180, -446, 208, 156), colour, shown, { by: [3, -3] }),
  rod('M-184 -448H32', '#56648c', 12),
  rod('M-182 -288H30', '#56648c', 5),
];

/** The phone from close by: her partner above, his message below. */
const closeUp = (ground: string, act: string) => [
  form(box(-190, -320, 380, 600, 48), '#ff7aa0'),
  form(box(-170, -298, 340, 556, 30), '#eaf4ff', [
    fill(box(-170, -298, 340, 320), down(ground, '#fff6dc')),
    clip(box(-170, -298, 340, 320), at(-14, -64, bust(prince, act), 0, 0.92)),
    sparkle(-126, -220, 18) + sparkle(124, -180, 22),
  ]),
  flat(box(-48, -304, 96, 20, 10), '#56486c'),
  part(box(-156, 44, 312, 132, 22), '#ffffff'),
];

/** Dotted, over the floor. */
const way = (d: string, [x, y, turn]: number[]) => [
  line(d, '#ffffff', 17, 1, '12 20') + line(d, '#8250d0', 10, 1, '12 20'),
  at(x, y, line('M-17 10L0 -18L17 10Z', '#ffffff', 8) + fill('M-17 10L0 -18L17 10Z', '#8250d0'), turn),
];
/**
 * Made once and used at the ends of both routes; faceAtBath and faceAtFridge differ only in
 * position.
 */
const face = rimmed(markup(headIcon(she.light, '#c8a8ff', 64)));

/**
 * Several entries depend on each other's numbers. The projector's lens ends up at -293 + 30, 408 -
 * 36, that is -263, 372, and the light starts within it at -258, 366. Both arrow heads sit 24
 * above the end of their dotted line, as with 70 and 46 on the way to the bath. The dress at x 278
 * hangs on the stand that flat.ts draws at the same x.
 */
const drawings = {
  flat: [...flatShell, ...outskirts],
  furniture,
  haiBao: screen(
    '#f4f4fa',

    line(box(-166, -428, 180, 124, 8), '#c4cce4', 3, 1, '10 10'),
  ),
  haiBaoOn: screen(
    '#ffb0d0',
    at(-80, -294, posed(prince, 'happy', 0.35), 0, 0.31) +
      at(-150, -380, note('#8250d0')) +
      at(-16, -350, note('#2a6ad8')),
  ),
  chuangLianRen: doorInUse,
  touYingYi: at(-293, 408, [
    each([-50, 32], x => flat(box(x, -10, 18, 10, 3), '#3a3260')),
    form('M-66 -56L-50 -80H50L66 -56Z', '#c8d4ec'),
    form(box(-68, -60, 136, 54, 12), '#8494c4', line('M-54 -44h36M-54 -33h36M-54 -22h36', '#46507c', 4)),
    part(oval(30, -36, 29), '#3a3260'),
    flat(oval(30, -36, 19), '#7fe0ff') + dot(36, -43, 6, '#ffffff'),
    part(oval(-26, -66, 20), '#f0463a', fill('M-32 -76l17 10l-17 10Z', '#ffffff')),
  ]),
  touYingYiGuang: fill('M-258 366L-180 -290L28 -290Z', down([0, '#ffffff', 0.2], [1, '#ffffff', 0.75])),
  shouJi: at(
    -176,
    358,
    [
      form(box(-32, -52, 64, 104, 12), '#ff7aa0'),
      flat(box(-25, -42, 50, 80, 5), '#eaf8ff', 1.4),
      flat('M-18 -22h36v26h-20l-9 9v-9h-7Z', '#48c060', 1.4),
      each(3, i => dot(i * 10 - 10, -9, 2.8, '#ffffff')),
      dot(0, 45, 3.4, '#ffffff'),
    ],
    9,
  ),
  ringing: at(-174, 357, [
    each([1, -1], side => at(0, 0, line('M44 -16q7 16 0 32M54 -24q11 24 0 48', '#f0447c', 5), 9, side)),
    part(oval(34, -46, 13), '#f0302a'),
  ]),
  nanShenBad: closeUp('#b890f0', 'wave'),
  shouJiBig: closeUp('#6cc4f8', 'thumb'),
  wayToBath: way('M-146 250Q-216 200 -240 70', [-244, 46, -18]),
  wayToFridge: way('M156 256Q214 190 228 96', [232, 72, 20]),
  faceAtBath: at(-284, -24, face),
  faceAtFridge: at(284, 22, face),
  xiangPian: at(
    133,
    -368,
    [
      form('M-58 -84H58V60L36 84H-58Z', '#ffffff', [
        fill(box(-51, -77, 102, 154), down('#f0447c', '#8250d0')),
        fill(star(0, -14, 10, 70, 40), '#ffe670', 0.6),
        at(-4, 34, bust(prince, 'thumb'), 0, 0.44),
      ]),
      part('M58 60Q42 58 36 60V84Z', '#f0e8f4'),
      flat(oval(0, -82, 6), '#2a6ad8'),
    ],
    4,
  ),
  qiQiu: line('M296 -350q-14 16 0 28t-2 24', '#56486c', 3) + at(296, -356, balloon(), 5),
  shuiTong: at(316, 224, barrel),
  qunZi: at(278, 350, dress),
  layer: form(
    box(-54, -13, 108, 26, 13),
    '#ffffff',
    line('M-54 1H26q10 0 10 -6', '#b8a8c0', 2.4) + line('M-40 -13v26M-30 -13v26', '#d8d0e0', 4),
    { by: [3, -5] },
  ),
  ballroom,
};

/**
 * The thumbnail is composed anew from the shell without the outskirts, since its frame, from x
 * -260 over 640 units, ends at 380. The girl comes last and so stands in front of the furniture.
 * As thumbnail follows the spread, it would replace a cut-out of the same name.
 */
export default {
  ...cutOut(places, drawings, {
    flat: 0.4,
    furniture: 0.75,
    ballroom: 0.34,
    touYingYiGuang: 0.3,
    nanShenBad: 0.55,
    shouJiBig: 0.55,
  }),
  thumbnail: thumbnail(
    [...flatShell, ...furniture, drawings.shuiTong, drawings.qunZi, atStand(girl, posed(she.wrapped, 'shrug worried'))],
    [-260, -90, 640],
  ),
};
