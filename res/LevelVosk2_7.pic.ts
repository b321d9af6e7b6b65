// Office 1: the room of two old people, each thing in want and in plenty. Any mix of the two has to look right.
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
  pale,
  part,
  patch,
  poly,
  rod,
  shade,
  snow,
  sparkle,
  spot,
} from '#art/brush.ts';
import { posed } from '#art/people/person.ts';
import { picture, soft } from '#art/picture.ts';
import * as kit from '#art/rooms/index.ts';
import { atStand, cutOut, thumbnail } from '#art/scenes.ts';
import { note } from '#art/things/money.ts';
import { couple, hearth, places } from '#levels/find/LevelVosk2_7/places.ts';
import { basin, comforting, he, she } from '../assets/LevelPirn1/parts/LevelVosk2_7.ts';

const { plank, icicles } = kit;
const [gold, red, straw] = ['#ffc83d', '#d8362e', '#e8c874'];
const diamond = (x: number, y: number, a: number, b = a) =>
  poly([
    [x, y - b],
    [x + a, y],
    [x, y + b],
    [x - a, y],
  ]);
const blossom = (x: number, y: number, r: number, colour: string, heart = gold) =>
  fill(fluff(x, y, r, r, 5), colour) + dot(x, y, r * 0.36, heart);

// The room

const jar = (state: kit.State) => kit.stand(-352, 600, kit.jar(state));
const gap = (x: number, y: number, size: number) =>
  at(
    x,
    y,
    [
      flat('M-52 -12l26 -6l8 8l30 -10l12 8l30 -2l-10 12l12 10l-34 2l-10 10l-26 -8l-30 6l6 -10Z', '#2a2038', 2.6),
      line('M-46 14l28 -6l26 8l10 -10l32 -2', '#d4c8d0', 2.4, 0.8),
      line('M54 -14l26 -8l12 4M-52 -12l-22 4l-10 -8', '#3a2c48', 2.4),
    ],
    0,
    size,
  );
const oldFloor = [
  kit.floors.boards('#a69cae'),
  gap(22, 166, 1.1) + gap(-372, 300, 0.8) + gap(280, 610, 1.5),
  at(66, 192, plank(100, 16, '#d8bc98'), -12),
  at(-410, 110, kit.drift()),
  jar('broken'),
  at(-400, 720, plank(190, 30), 12),
];
const newFloor = [
  kit.floors.boards('#c08858'),
  jar('good'),
  kit.stand(330, 790, kit.sack()),
  kit.stand(-440, 260, kit.crate()),
];

const roofHole =
  'M-100 -14l34 -8l8 -16l44 8l26 -14l22 14l50 -4l-6 22l20 16l-30 14l-4 22l-46 -8l-26 14l-24 -16l-48 6l6 -24Z';
const brokenRoof = at(
  278,
  -520,
  [
    line(roofHole, '#4a3c36', 12) + fill(roofHole, down('#2a4f9a', '#8cc0f4')),
    each(8, i => dot(luck(i) * 140 - 70, luck(i + 3) * 44 - 18, 2.6, '#ffffff')),
    at(-40, 8, plank(84, 15, '#7d6c68'), 34),
    cap(-104, -26, 200, 20),
    icicles(-76, 34, 150, 44),
  ],
  0,
  0.9,
);
/** These stay in both walls, until what is bought covers them. */
const deadBulb =
  line('M10 -560V-420', '#3a2a30', 3.4) +
  flat(oval(10, -560, 13, 5), '#55547a') +
  at(10, -390, [
    form(
      'M-12 -12C-40 8 -28 40 0 40C12 40 22 34 26 24l-12 -2l6 -12l-10 -4l8 -10L12 -12Z',
      '#e4ecfa',
      line('M-6 -12l-3 22l6 -4M6 -12l2 16', '#55547a', 2) + line('M-18 12q-2 10 5 17', '#ffffff', 4),
    ),
    part(box(-15, -36, 30, 26, 5), '#8a7a68', line('M-15 -26h30M-15 -18h30', '#55485a', 2)),
  ]);
const atWindow = (body: Body, scale = 1) => at(246, -320, body, 0, scale);
const brokenWindow = atWindow(kit.view('night') + kit.window('broken'), 0.86);

const oldWalls = [
  kit.shell({ wall: kit.walls.plaster('#cfcdd6'), floor: '', ceiling: '#a0968e', timber: '#83706a' }),
  each(130, i =>
    line(
      `M${luck(i) * 1000 - 500} ${-500 - luck(i + 200) * 400}l${luck(i + 7) * 16 - 8} 22`,
      i % 2 ? '#c4ac7c' : '#665644',
      2.2,
      0.7,
    ),
  ),
  at(-350, -250, kit.wallHole(), -4, 0.72, 1.2),
  at(6, -110, kit.wallHole(), 180, 0.8, 0.56),
  at(-238, -434, kit.cobweb(), 0, 0.9),
  line('M-110 -436l12 20l-10 14l18 18M420 -400l-16 30l14 22l-10 34', '#54463f', 2.6),
  brokenRoof,
  deadBulb,
  brokenWindow,
];
const newWalls = [
  kit.shell({ wall: kit.walls.paper(), floor: '', timber: '#9a3a2a' }),
  each(15, i => flat(diamond(-226 + i * 50, -452, 11, 7), gold, 1)),
  at(-352, -400, kit.harvest('#f0463a', 12)) + at(-420, -420, kit.harvest(gold, 13)),
  at(440, -330, kit.painting(), 0, 0.8),
  deadBulb,
  brokenWindow,
];

// The back door, and the yard behind it

const opening = box(-222, -350, 136, 290);
const yard = (heap: Body) =>
  clip(opening, [
    fill(opening, down('#24468e', '#8cc0f4')),
    fill('M-222 -200l40 -52l34 36l26 -22l36 40v140h-136Z', '#a9c4f0'),
    fill('M-222 -170q60 -26 136 -4v116h-136Z', '#f4faff'),
    each(16, i => dot(-220 + luck(i) * 132, -346 + luck(i + 40) * 150, 2.4, '#ffffff')),
    contact(-154, -106, 60, '#6679d6'),
    at(-154, -108, heap),
  ]);
const carton = '#cf9a5c';
const cardboard = [
  each(7, i =>
    at(luck(i) * 14 - 7, -8 - i * 12, part(box(-54, -6, 108, 12, 1), i % 2 ? carton : '#b8824c'), luck(i + 5) * 8 - 4),
  ),
  line('M-22 0V-86M24 0V-86', '#f4ecd8', 3),
  at(
    0,
    -86,
    [
      part('M-36 -52l-20 -14l8 -10l28 22ZM36 -52l22 -8l-4 -14l-32 20Z', shade(carton)),
      part(
        box(-38, -54, 76, 54, 2),
        carton,
        fill(box(-7, -54, 14, 22), '#f0d8a8') + line('M-26 -10v-14l-5 6m5 -6l5 6M12 -14h18', '#7a4a2c', 2.4),
      ),
    ],
    -6,
  ),
];
const log = (x: number, y: number) =>
  part(oval(x, y, 15), '#9a5c34') + dot(x, y, 10.5, '#f4cf90') + line(oval(x, y, 5), '#c8904c', 1.6);
const woodpile = [
  rod('M-60 0V-140M60 0V-140', '#8a5440', 7),
  each(5, row => each(4 - (row % 2), i => log(-42 + i * 28 + (row % 2) * 14, -14 - row * 25))),
  part('M-72 -132L0 -172L72 -132Z', red),
  snow('M-74 -136L0 -182L74 -136q-20 6 -36 -8q-18 4 -38 -12q-18 16 -38 12q-16 14 -36 8Z', { by: [2, -4] }),
  flat(diamond(0, -64, 22), red) + sparkle(0, -64, 13, gold),
];

const doorFrame = (colour: string) => form('M-236 -56V-366H-72V-56H-86V-350H-222V-56Z', colour, '', { by: [3, -3] });
/** Open, it stands out into the room. */
const leaf = (from: number, to: number) => {
  const edgeAt = (share: number, y: number, spread: number) => [-230 - share * 70, y + share * spread] as const;
  return poly([edgeAt(from, -352, -14), edgeAt(to, -352, -14), edgeAt(to, -58, 56), edgeAt(from, -58, 56)]);
};
const oldDoor = [
  doorFrame('#7d6258'),
  cap(-226, -352, 60, 12) + icicles(-150, -350, 62, 30),
  at(-140, -52, kit.drift(), 0, 0.72),
  each(3, i => form(leaf(i / 3, (i + 0.84) / 3), '#c9a47c', '', { by: [4, 0] })),
  at(-264, -290, plank(84, 18, '#dcb98a'), 8) + at(-264, -100, plank(88, 18, '#dcb98a'), -34),
];
const newDoor = [
  doorFrame('#8a2c24'),
  flat(box(-204, -392, 100, 24, 3), red) + each(4, i => sparkle(-187 + i * 22, -380, 8, gold)),
  form(leaf(0, 1), '#d8402f', line('M-240 -334l-50 -8v322l50 -42Z', gold, 3)),
  flat(diamond(-265, -256, 19, 36), gold) + sparkle(-265, -256, 12, red) + line(oval(-284, -166, 5, 10), gold, 4),
];
const shutDoor = (colour: string) =>
  form(opening, colour, line('M-188 -350v290M-154 -350v290M-120 -350v290', shade(colour), 3));

// The window

const newWindow = atWindow([
  kit.view('night'),
  at(-86, 0, kit.sash('#fff0d4')) + at(86, 0, kit.sash('#fff0d4'), 0, -1),
  kit.windowFrame('#fff0d4'),
  each([-44, 44], x => flat(diamond(x, 38, 27), red) + blossom(x, 38, 11, '#fff0c0', red)),
]);
const windowBox = atWindow([
  each(7, i => flat(fluff(-84 + i * 28, 96, 15, 12, 5), '#4d9f5b', 1.4)),
  each(6, i => blossom(-70 + i * 28, 84 - (i % 2) * 8, 8, i % 2 ? '#ffffff' : '#ff8a9a')),
  form(box(-112, 104, 224, 32, 6), '#3f8f83', line('M-104 120H104', gold, 2.4, 1, '1 10')),
]);

/** Shut, a corner is tucked up where a hand would take it. */
const curtain = (isNew: boolean, isShut: boolean) => {
  const colour = isNew ? '#e0443c' : '#8fa88c';
  const width = isShut ? 250 : 84;
  const hem = isNew
    ? each(5, () => `q${-width / 11} 14 ${-width / 5.5} 0`)
    : each(5, i => `l${-width / 11} ${-16 + luck(i) * 8}l${-width / 11} ${16 - luck(i) * 8}`);
  const cloth = isShut
    ? `M104 -434h250q4 120 -6 170q-6 40 -17 58${hem}Z`
    : `M104 -434h84q-4 90 -44 140q30 40 36.4 88${hem}Z`;
  const folds = each(5, i => {
    const x = 104 + ((i + 0.7) * width) / 5.4;
    return isShut ? `M${x} -434q8 110 -4 230` : `M${x} -434Q${x} -340 ${110 + i * 7} -294Q${x - 6} -250 ${x - 4} -200`;
  });
  const pattern = isNew
    ? each(30, i =>
        blossom(116 + (i % 6) * 44 + (Math.floor(i / 6) % 2) * 20, -408 + Math.floor(i / 6) * 44, 8, '#ffd9b0'),
      )
    : patch(146, -376, 42, 38, '#c9785a', -8) +
      patch(292, -388, 40, 44, straw, 10) +
      patch(168, -250, 44, 34, '#7a8ec4', 6) +
      flat('M226 -330l10 -22l8 14l10 -6l-6 30Z', '#bfe6ff');
  return [
    form(cloth, colour, pattern + line(folds, shade(shade(colour)), 3, 0.6)),
    isShut ? '' : rod('M104 -296l40 2', isNew ? gold : '#dcc8a0', 6),
    rod('M94 -440H378', isNew ? gold : '#8a7068', isNew ? 7 : 4),
    each(6, i => line(oval(110 + (i * (width - 12)) / 5, -437, 5, 9), isNew ? '#fff0c0' : '#d8dcec', 2.6)),
  ];
};

// Furniture

const bricks = (x: number) => each(3, i => part(box(x + (i % 2) * 6, 2 - i * 21, 50, 21, 3), '#c4745a'));
const oldBed = [
  contact(236, 22, 148) + bricks(86) + bricks(314),
  form(
    'M72 -56L100 -112H384L396 -56Z',
    straw,
    each(44, i =>
      line(
        `M${86 + luck(i) * 290} ${-108 + luck(i + 9) * 48}l${14 + luck(i + 2) * 12} ${luck(i + 5) * 12 - 6}`,
        i % 2 ? '#a8823c' : '#fff0b8',
        2,
      ),
    ),
  ),
  at(154, -44, plank(176, 24, '#c4a078'), 2) + at(316, -44, plank(164, 24, '#c4a078'), -2),
  each(18, i => line(`M${78 + i * 18} -60l${luck(i) * 18 - 12} ${12 + luck(i + 1) * 14}`, straw, 2.6)),
  at(330, -112, part(box(-34, -18, 68, 36, 16), '#b8b0a8', patch(8, 0, 22, 18, '#7a8ec4'))),
];
const lacquer = '#b0402c';
const newBed = [
  contact(236, 22, 148),
  form('M352 -60V-150Q366 -204 404 -190V-20Z', shade(lacquer), line('M366 -140q12 -40 28 -36', gold, 3)),
  form(
    'M74 -70L100 -116H372L384 -70V-36H74Z',
    '#ffffff',
    line('M74 -70H384', '#e6d6cc', 3) + line('M74 -54H384', '#7cb4e8', 7, 1, '12 14'),
  ),
  at(
    326,
    -116,
    form('M-38 -22Q0 -32 38 -22Q46 0 38 22Q0 30 -38 22Q-46 0 -38 -22Z', '#ffe08a', blossom(0, 0, 10, '#f0606c')),
    -12,
  ),
  form(
    box(72, -40, 316, 44, 6),
    lacquer,
    line('M84 -6H376', gold, 2.4) + each(5, i => fill(diamond(120 + i * 55, -22, 12, 8), gold)),
  ),
  rod('M72 18V-96M386 18V-140', lacquer, 16) + part(oval(72, -106, 13), gold) + part(oval(386, -150, 13), gold),
];

const oldQuilt = form(
  'M104 -112Q100 -150 134 -160Q170 -150 200 -168Q246 -172 268 -150Q286 -120 280 -90l-18 -8l-14 16l-20 -14l-20 14l-18 -14l-22 14l-16 -14l-22 12l-12 -14l-20 6Z',
  '#7c98d8',
  line('M112 -126q70 -16 160 4M200 -166q-12 20 -6 36', shade('#7c98d8'), 3) +
    patch(150, -136, 34, 28, '#e0905a', -10) +
    patch(240, -116, 32, 26, '#c86060', 12) +
    flat(fluff(232, -154, 14, 8, 6), '#ffffff', 1.2),
);
const folded = (y: number, inset: number, colour: string) =>
  form(box(96 + inset, y, 190 - 2 * inset, 52, 24), colour, [
    each(5, i => blossom(128 + i * 32, y + 16 + (i % 2) * 5, 7, pale(colour, 0.8))),
    line(`M${120 + inset} ${y + 34}H290`, '#fff6e6', 7),
  ]);
const newQuilt = folded(-134, 0, '#3fa08c') + folded(-180, 8, '#f0566c');

const oldShoe =
  // the sole has come off at the toe
  fill('M4 0L40 -14L38 6Z', '#3a2438') +
  part('M-32 2H8l32 2v8H-32Z', '#e8dcc4') +
  part(
    'M-30 3L-34 -46L2 -50L6 -30Q36 -36 41 -14L6 2Z',
    '#a8683c',
    patch(-15, -14, 20, 18, '#7a8ec4', -8) + line('M-4 -40l10 3M-2 -31l10 4', '#f4ecd8', 2.4),
  ) +
  flat(oval(-16, -48, 18, 5), '#4a2c30');
const newShoe =
  part('M-30 4V-46H8V-26Q40 -24 40 4Z', red, blossom(18, -10, 7, gold, red)) +
  part(box(-33, 2, 76, 11, 5), '#fff6e6') +
  part(fluff(-11, -50, 25, 10, 9), '#ffffff');
const pair = (shoe: string, turn: number) => at(46, 74, shoe, turn, 1.1) + at(-10, 96, shoe, 0, 1.15);

const carp = (colour: string, fins: string) =>
  part('M22 8q26 -4 24 -30q-14 2 -18 12q-4 -14 -16 -14q-4 18 10 32Z', fins) +
  part(
    'M-38 0Q-20 -26 10 -8Q24 0 28 -2Q24 30 -6 28Q-30 24 -38 0Z',
    colour,
    line('M-8 -4q6 6 0 12q6 6 0 12M6 0q6 6 0 12q5 5 0 10', fins, 2),
  ) +
  dot(-24, 2, 5, '#ffffff') +
  dot(-25, 2, 2.6, '#2a2038');
const oldPoster = at(
  10,
  -236,
  [
    form(
      'M-50 -66H24L50 -40V28l-16 8l4 14l-22 2l-8 14H-50l6 -40l-6 -8Z',
      '#e4d4ac',
      at(-2, 0, carp('#c49484', '#b8a488'), -10, 0.9) + line('M-34 44h30M-50 18l22 4l8 -8', '#9a8468', 2.4),
    ),
    part('M24 -66L50 -40Q30 -34 20 -42Z', '#b8a480'),
    dot(-40, -56, 4, '#55547a'),
  ],
  -7,
);
const newPoster = at(10, -234, [
  line('M-36 -66L0 -82L36 -66', gold, 2.4),
  part(
    box(-52, -66, 104, 136),
    red,
    flat(box(-41, -52, 82, 108, 3), '#fff2d0', 1.4) +
      dot(20, -32, 11, gold) +
      fill('M-41 56V38q10 -12 20 0t21 0t20 0t21 0V56Z', '#5cb4d8') +
      at(0, 4, carp('#ff6a3a', gold), 16, 0.85),
  ),
  rod('M-58 -66H58M-58 72H58', '#8a4428', 7),
]);

const lantern = at(10, -392, [
  line('M0 44V62', gold, 3) + flat('M-5 58h10l4 30h-18Z', '#f0463a', 1.4),
  form(
    oval(0, 0, 56, 46),
    '#f0402e',
    spot(0, 4, 56, 48, '#ffb040') +
      spot(0, 4, 32, 34, '#fffbd0') +
      line(oval(0, 0, 37, 46) + oval(0, 0, 14, 46), '#e0582a', 1.8, 0.7),
  ),
  each([-52, 40], top => flat(box(-21, top, 42, 12, 4), gold)),
]);
const stove = at(
  hearth.x,
  hearth.y + 6,
  [
    contact(0, -4, 104),
    kit.stove('good') + kit.inStove.embers(),
    at(-26, -222, kit.kettle('#f0a044'), 0, 1.15),
    at(58, -222, kit.bowl('good'), 0, 0.8),
  ],
  0,
  0.78,
);

const pools: kit.Pool[] = [
  [-190, 170, 220, 330],
  [230, 230, 220, 280],
  [8, 320, 200, 190],
  [-154, -200, 130, 220],
  [240, -230, 200, 290, 0.85],
  [10, -260, 130, 260, 0.7],
  [20, 70, 130, 100, 0.8],
];
const night = kit.lightMap('cold', [...pools, [270, -520, 130, 80]]);
const moonbeam = fill(
  poly([
    [200, -510],
    [350, -510],
    [170, 440],
    [-130, 440],
  ]),
  down([0, '#ffffff', 0.85], [1, '#ffffff', 0.4]),
);
const coldLight = { ...night, body: night.body + at(night.width / 2, night.height / 2, moonbeam) };

const drawings = {
  bk_1: oldFloor,
  bk_2: newFloor,
  bk_3: oldWalls,
  bk_4: newWalls,
  bed_1: oldBed,
  bed_2: newBed,
  quilt_1: oldQuilt,
  quilt_2: newQuilt,
  curtain_1: curtain(false, true),
  curtain_2: curtain(false, false),
  curtain_3: curtain(true, true),
  curtain_4: curtain(true, false),
  door_1: oldDoor,
  door_2: yard(cardboard),
  door_3: yard(woodpile),
  door_4: shutDoor('#c9a47c'),
  door_5: newDoor,
  door_6: yard(cardboard),
  door_7: yard(woodpile),
  door_8: shutDoor('#d8402f'),
  mat_1: at(52, 426, kit.rug('broken'), 0, 1, 1.15),
  mat_2: at(40, 422, kit.rug('good'), 0, 0.94, 0.96),
  mat_3: part(
    oval(22, 96, 88, 25),
    '#e8d8b0',
    line(oval(22, 95, 72, 18) + oval(22, 95, 50, 10), '#b89868', 2.4, 1, '7 6'),
  ),
  poster_1: oldPoster,
  poster_2: newPoster,
  shoes_1: pair(oldShoe, -12),
  shoes_2: pair(newShoe, 0),
  window_1: newWindow,
  window_2: windowBox,
  lamp_1: soft(picture(360, 360, spot(180, 180, 180, 180, '#ff5a1a', 0.36))),
  lamp_2: lantern,
  man: atStand(couple.he, posed(he.rich, 'thumb glad')),
  warmer2: stove,
  money: at(0, 0, note(), 0, 1.5),
  coldLight,
  warmLight: kit.lightMap('warm', [...pools, [20, -260, 520, 360], [20, 200, 480, 420]]),
};

const atFirst = (
  [
    'bk_1',
    'bk_3',
    'poster_1',
    'curtain_1',
    'door_2',
    'door_1',
    'bed_1',
    'quilt_1',
    'mat_3',
    'shoes_1',
    'mat_1',
  ] as const
).flatMap(key => drawings[key]);

export default {
  ...cutOut(places, drawings, { bk_1: 0.6, bk_2: 0.6, bk_3: 0.85, bk_4: 0.85, mat_1: 0.75, mat_2: 0.75 }),
  thumbnail: thumbnail(
    [
      ...atFirst,
      at(hearth.x, hearth.y, Object.values(basin)),
      atStand(couple.he, posed(he.poor, comforting)),
      atStand(couple.she, kit.chair('broken') + posed(she.poor, 'sit cold'), -1),
    ],
    [-340, -110, 690],
    coldLight,
  ),
};
