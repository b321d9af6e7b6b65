/*
 * Draws a laboratory as a backdrop in three pictures: the room, the cupboard that continues it
 * below, and a counter for the foot of the screen. Room and cupboard share coordinates with 0, 0
 * in the middle of the screen and y downwards, and are moved into their pictures only at the
 * export. Within a list the later shape covers the earlier, so the order of the pieces is part of
 * the drawing.
 */
import { at, box, clip, dot, down, each, fill, form, line, luck, oval, part, rod, snow, spot } from '#art/brush.ts';
import { type Pictures, picture } from '#art/picture.ts';
import { flask } from '../levels_ext_res/Prefab/LevelOxlo81/parts/glassware.ts';

// Around the middle of the screen. The board covers x ±370 and y −545 to 520; what tall and wide screens add is furnished.

const [wood, copper] = ['#a86a40', '#d98a54'];

/**
 * Tiles sit in a grid of 76. A tile in the first column runs from -492 to -420 between the lines
 * at -494 and -418, so 2 are left on either side. The seeds for column and row differ by 99, or
 * tiles would line up along a diagonal.
 */
const wall = [
  fill(box(-501, -917, 1002, 1834), down('#124058', '#237f8e', '#17465e')),
  each(25, i => line(`M-501 ${i * 76 - 900}h1002`, '#0f3a52', 2, 0.4)),
  each(14, i => line(`M${i * 76 - 494} -917v1834`, '#0f3a52', 2, 0.4)),
  each(70, i =>
    fill(
      box(Math.floor(luck(i) * 13) * 76 - 492, Math.floor(luck(i + 99) * 19) * 76 - 898, 72, 72, 6),
      '#7ee0d0',
      0.06,
    ),
  ),
  spot(0, -580, 460, 220, '#7ee0d0', 0.36),
];

/** Long and calm: on tall screens the bar lies before it. */
const pane = box(-392, -890, 784, 190, 20);
/**
 * The foot lies 12 below the given point before scaling: a fir at -738 with scale 0.8 stands at
 * about -728.
 */
const fir = (x: number, y: number, scale: number) =>
  at(x, y, fill('M0 -70L18 -38H9L26 -12H14L32 12H-32L-14 -12H-26L-9 -38H-18Z', '#27407e'), 0, scale);
/**
 * The one outline of the pane fills the sky, clips the landscape and draws the rim. The bars come
 * after the clipped part, so that they stand before the moon and the snow.
 */
const skylight = [
  form(box(-408, -906, 816, 222, 30), wood),
  fill(pane, down('#16224e', '#4a6fc0')),
  clip(pane, [
    spot(236, -796, 70, 70, '#cfe0ff', 0.4) + dot(236, -796, 24, '#fff3c4'),
    fill('M-400 -724Q-260 -776 -110 -730Q90 -770 400 -728V-690H-400Z', '#6f8fd8'),
    fir(-236, -738, 0.8) + fir(-196, -728, 0.55) + fir(316, -728, 0.85) + fir(356, -722, 0.6),
    snow('M-400 -728Q-330 -706 -200 -712Q0 -724 160 -710Q320 -706 400 -730V-690H-400Z'),
    each(60, i => dot(luck(i) * 780 - 390, luck(i + 70) * 170 - 890, 1.6 + luck(i + 9) * 1.6, '#ffffff', 0.8)),
  ]),
  line(pane, '#6d3f28', 4),
  each([-150, 150], x => rod(`M${x} -892V-700`, wood, 10)),
  fill(box(-420, -676, 840, 24), down([0, '#0a2036', 0.4], [1, '#0a2036', 0])),
  form(box(-424, -698, 848, 24, 8), wood, '', { by: [0, -6] }),
];

/**
 * Seven marks run from -120 to 120 in steps of 40, so `turn` should stay in that range; at 0 the
 * needle points straight up.
 */
const gauge = (x: number, y: number, turn: number) =>
  at(x, y, [
    form(oval(0, 0, 38), '#e8b54a', '', { by: [4, -4] }),
    part(oval(0, 0, 28), '#fffaf0'),
    each(7, i => at(0, 0, line('M0 -23v5', '#6b4a35', 2), i * 40 - 120)),
    at(0, 0, line('M0 4V-19', '#d8382b', 3.5), turn),
    dot(0, 0, 4, '#6b4a35'),
  ]);
const valve = (x: number, y: number) =>
  at(
    x,
    y,
    [rod('M-28 0h56M0 -28v56', '#d9463c', 6), rod(oval(0, 0, 31), '#d9463c', 9), part(oval(0, 0, 9), '#e8b54a')],
    20,
  );
/**
 * With the collars a pipe is 46 wide. At 420 it starts at 397, clear of the board's edge at 370.
 */
const pipe = (x: number) =>
  rod(`M${x} -930V500`, copper, 30) + each([-640, -330, 60, 360], y => part(box(x - 23, y, 46, 20, 6), '#e8b54a'));

/** They keep to the dark, so that none is taken for a button. */
const drawer = (x: number, y: number) =>
  at(x, y, [
    fill(box(-112, 0, 224, 100, 14), down('#2a4574', '#1f3560')),
    line(box(-112, 0, 224, 100, 14), '#0e172e', 4, 0.7),
    line(box(-100, 11, 200, 78, 9), '#3d5d92', 3, 0.5),
    rod('M-26 42h52', '#9a7a45', 7),
  ]);
/**
 * Drawers are 224 by 100 at steps of 240 and 114, which leaves gaps of 16 and 14. The outer
 * columns run past 501 and are cut by the picture's edge, so the cupboard seems to go on.
 */
const cupboard = [
  fill(box(-501, 524, 1002, 400), down('#1d3054', '#131d36')),
  each([562, 676, 790], y => each([-480, -240, 0, 240, 480], x => drawer(x, y))),
  fill(box(-501, 524, 1002, 40), down([0, '#0a1026', 0.6], [1, '#0a1026', 0])),
];
/** At the foot of every screen, under the buttons. */
const counter =
  fill(box(0, 0, 1002, 160), down('#2c4878', '#182646')) +
  form(box(-20, 4, 1042, 14), wood, '', { by: [0, -4] }) +
  fill(box(0, 20, 1002, 20), down([0, '#0a1026', 0.5], [1, '#0a1026', 0]));

/**
 * The pipes end at 500, and the shelf drawn later from 488 to 524 hides their ends.
 */
const room = [
  ...wall,
  pipe(-420) + pipe(420) + gauge(-418, -180, 50) + valve(-420, 230) + valve(420, -130) + gauge(418, 250, -40),
  ...skylight,
  form(box(-520, 488, 1040, 36), wood, '', { by: [0, -9] }),
  flask('ball', -422, 490, '#7df060') + flask('jar', 422, 490, '#ff66a6'),
];

/**
 * Adding 501 and 917 brings the room's top left corner to 0, 0. The picture then ends at 1444 -
 * 917 = 527, while the cupboard starts at 524: an overlap of 3, so no gap can open between them.
 * The counter is drawn from 0, 0 already and needs no shift.
 */
export default {
  sdl_game_bj: { ...picture(1002, 1444, at(501, 917, room)), detail: 2 / 3 },
  counter: { ...picture(1002, 160, counter), detail: 2 / 3 },
  // a finished board sinks behind it
  cupboard: { ...picture(1002, 394, at(501, -524, cupboard)), detail: 2 / 3 },
} satisfies Pictures;
