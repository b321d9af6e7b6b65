import { circle, down, ellipse, emoji, glow, group, line, path, rect, shadow, town } from '#art/kit.ts';
import { type Pictures, picture } from '#art/picture.ts';
import { awning, house, lampString, quonset, streetLamp, works } from '#art/places/houses.ts';
import {
  bare,
  cloud,
  doorways,
  drift,
  footprints,
  ground,
  nightfall,
  outdoorShade,
  peak,
  pine,
  rock,
  scatter,
  scene,
  sky,
  standing,
} from '#art/places/land.ts';
import {
  barrel,
  barrelFire,
  busHome,
  carViews,
  crate,
  fishPond,
  heap,
  iceCave,
  lookout,
  shovel,
  signBoard,
  sledge,
  snowman,
  stall,
  wares,
  washing,
} from '#art/places/yard.ts';
import { notes } from '#art/things/money.ts';

const emblem = (name: string, x: number, y: number, size: number) =>
  circle(x, y, size * 0.62, '#fff8ec') +
  circle(x, y, size * 0.62, 'none', { stroke: town.woodDark, width: 3 }) +
  emoji(name, x, y, size * 0.82);

/** Every door of the street in both its states: somebody is there, or it lies dark under the snow. */
const doors: Record<string, (dark: boolean) => string> = {
  store: dark =>
    house(0, 0, 156, { wall: '#c0714c', roof: '#7b3b34', h: 84, dark }) +
    awning(0, -62, 150, dark ? '#8a6f86' : town.red, { h: 15 }) +
    (dark
      ? drift(-46, 5, 90, 30) + drift(52, 5, 80, 24)
      : crate(-62, 4, 44) +
        wares(-62, -27, ['red-apple', 'canned-food']) +
        crate(62, 6, 40) +
        wares(62, -23, ['bread', 'candle'], 24)),
  factory: dark =>
    works(0, 0, 200, { dark }) +
    rect(-26, -48, 52, 48, 4, '#434c68') +
    rect(-21, -43, 42, 43, 2, dark ? '#5d6c90' : down('#fff2bd', '#ffbf55')) +
    line('M-21 -29 h42 M-21 -15 h42', '#434c68', 3) +
    emoji('gear', 62, -42, 58) +
    emoji('gear', 92, -18, 34) +
    (dark ? drift(-8, 5, 130, 30) : emoji('robot', -64, -20, 46) + barrel(-94, 2, 30, town.redDark)),
  arms: dark =>
    quonset(0, 0, 190, { dark }) +
    rect(-40, -62, 80, 62, 5, '#4b5638') +
    rect(-34, -56, 68, 56, 3, dark ? '#5b6a85' : down('#ffe9ad', '#ffb95a')) +
    line('M-34 -42 h68 M-34 -28 h68 M-34 -14 h68', '#4b5638', 3) +
    emblem('military-helmet', 0, -82, 32) +
    (dark
      ? drift(0, 6, 170, 34)
      : [-76, -58, -67].map((x, i) => ellipse(x, i === 2 ? -15 : -5, 14, 7, down('#c9b183', '#a08556'))).join('') +
        emoji('wrench', 58, -16, 38, {}, { rotate: 20 }) +
        barrel(80, 3, 34, '#5d7a45')),
  pond: dark => fishPond(0, 0, 220, { dark }),
  hill: dark =>
    shadow(0, 3, 236, outdoorShade) +
    path(
      'M-116 0 Q-96 -64 -52 -86 Q-20 -150 26 -120 Q64 -96 88 -54 Q108 -28 116 0 Q0 16 -116 0Z',
      down('#ffffff', '#e3ecf9', '#a9c1e2'),
    ) +
    path('M8 -127 Q40 -90 30 -50 Q60 -20 116 0 Q108 -28 88 -54 Q64 -96 26 -120Z', '#8aa6d3', { opacity: 0.35 }) +
    pine(-82, -22, 74, '#37697c') +
    pine(-56, -46, 64, '#37697c') +
    pine(92, -6, 76, '#2f5d73') +
    lookout(30, -40, 112, { dark }) +
    rock(66, -8, 34) +
    (dark
      ? drift(-22, 6, 150, 34)
      : emoji('deer', -28, -26, 66) +
        footprints([
          [16, 0],
          [24, -8],
          [30, -17],
          [33, -27],
        ])),
  cave: dark => iceCave(0, 0, 190, { dark }),
  office: dark =>
    busHome(0, 0, 196, { dark }) +
    emblem('clipboard', 76, -112, 38) +
    (dark ? drift(58, 7, 110, 34) : sledge(-70, 14, 50, crate(-72, 4, 26) + wares(-72, -14, ['scroll'], 20))),
  rubbish: dark => heap(0, 0, 200, { dark }),
  rings: dark =>
    snowman(-72, -14, 92, '#3a4257', town.green) +
    snowman(72, -16, 88, town.redDark, town.blueDark) +
    snowman(0, 0, 128, town.cloth, town.red, dark ? '' : town.orange) +
    (dark
      ? drift(0, 8, 220, 62)
      : ellipse(-72, -70, 22, 6, 'none', { stroke: town.red, width: 5 }) +
        [-112, 112].map(x => rect(x - 3, -126, 6, 126, 2, town.woodDark)).join('') +
        lampString(-112, -124, 112, -124, { sag: 12, count: 9 }) +
        emoji('teddy-bear', 34, -10, 38)),
  stall: dark =>
    stall(0, 0, 190, ['meat-on-bone', 'canned-food', 'watch', 'radio'], { dark }) +
    (dark ? drift(0, 7, 210, 40) : lampString(-100, -128, 100, -128, { sag: 14, count: 8 })),
};

/** One way across the town and one down to the valley, trodden by everybody. */
const way =
  'M-20 858 C200 846 330 862 500 858 S800 848 1020 862 V944 C860 936 700 940 640 946 Q596 952 598 1000 C606 1240 630 1500 668 1854 H332 C370 1500 394 1240 402 1000 Q404 952 360 946 C300 940 140 934 -20 944Z';
const ruts = (x: number) => line(`M${500 + x} 1010 L${500 + x * 1.9} 1834`, '#9db3da', 5, { opacity: 0.55 });
const road =
  path(way, '#a9bee2', { stroke: '#ffffff', width: 16, opacity: 0.6 }) +
  path(way, down([0, '#d3def3'], [0.3, '#c0cfea'], [1, '#86a3d2'])) +
  line('M-20 884 C300 878 700 880 1020 886 M-20 918 C300 912 700 914 1020 920', '#9db3da', 5, { opacity: 0.55 }) +
  [-62, -26, 26, 62].map(ruts).join('') +
  footprints([
    [500, 1040],
    [504, 1068],
    [500, 1098],
    [496, 1128],
    [502, 1160],
    [508, 1192],
    [504, 1226],
    [498, 1262],
  ]);

/** What the shovels left along it. */
const banks = scatter(17, (a, b, i) => {
  const y = 985 + Math.floor(i / 2) * 62 + b * 30;
  const half = 100 + (y - 1000) * 0.079;
  return drift(500 + (i % 2 ? half : -half), y, 70 + a * 70, 15 + b * 12);
});

/** The heads of the street lamps, which are lit at night. */
const lamps = [
  [392, 980],
  [636, 1066],
] as const;

const background = scene([
  sky('day', 700),
  cloud(210, 330, 220, '#e9edf8', 0.5),
  cloud(800, 250, 260, '#e9edf8', 0.4),
  peak(170, 640, 250, 250, '#8b9dca'),
  peak(850, 640, 270, 280, '#8b9dca'),
  peak(520, 650, 320, 310, '#7b92c4'),
  peak(-10, 640, 220, 190, '#6f88bd'),
  peak(1000, 640, 200, 200, '#6f88bd'),
  rect(0, 440, 1000, 180, 0, down([0, '#ffdcb0', 0], [1, '#ffdcb0', 0.5])),
  ground('M0 545 C160 505 300 520 430 535 S760 495 1000 540', '#e6ecfa', '#b7c9e8', 900),
  scatter(16, (a, b) => (Math.abs(a - 0.5) < 0.13 ? '' : pine(a * 1000, 545 + b * 22, 60 + b * 36, '#5a7fa2'))),
  house(60, 640, 84, { wall: '#8f7aa6', roof: '#54466f', long: true, smoke: true }),
  house(948, 636, 90, { wall: '#b7705a', roof: '#6f3a3d' }),
  ground('M0 655 C180 620 330 660 500 645 S820 620 1000 655', '#f1f4fc', '#b9cceb', 1100),
  pine(906, 840, 130, '#3b6a80'),
  pine(96, 836, 140, '#3b6a80'),
  pine(452, 838, 96, '#4a7d8e'),
  pine(548, 836, 84, '#4a7d8e'),
  pine(500, 846, 110, '#3b6a80'),
  ground('M0 850 C200 810 360 850 520 842 S820 812 1000 850', '#f6f8fe', '#bccfec', 1500),
  ground('M0 1110 C200 1070 360 1110 520 1102 S820 1072 1000 1110', '#f6f8fe', '#a9c0e4', 1700),
  ground('M0 1330 C200 1290 360 1330 520 1322 S820 1292 1000 1330', '#eef3fc', '#86a3d2'),
  road,
  banks,
  bare(36, 1060, 130),
  pine(72, 1130, 170, '#35647a'),
  pine(940, 1125, 165, '#35647a'),
  ...lamps.map(([x, y]) => streetLamp(x, y + 130, 130, true)),
  washing(770, 1545, 150),
  pine(906, 1470, 190, '#2f5d73'),
  pine(86, 1500, 200, '#2f5d73'),
  shovel(312, 1536, 62, 14),
  rock(196, 1530, 50),
  pine(40, 1700, 280, '#24485f'),
  pine(960, 1700, 290, '#24485f'),
  pine(800, 1780, 200, '#2a5268'),
  pine(190, 1800, 180, '#2a5268'),
]);

const lights: [x: number, y: number, r: number][] = [
  ...lamps.map(([x, y]): [number, number, number] => [x, y, 110]),
  [250, 560, 110],
  [500, 560, 120],
  [750, 560, 110],
  [260, 780, 120],
  [745, 780, 110],
  [275, 1010, 110],
  [735, 1000, 120],
  [280, 1230, 130],
  [656, 1370, 80],
  [745, 1235, 90],
];

const night = nightfall(lights, down([0, '#070f33', 0.8], [0.35, '#0a1a52', 0.6], [1, '#0a1748', 0.66]));

const medal = (body: string, rim: string, ground: string) =>
  picture(
    72,
    78,
    circle(36, 42, 34, '#1d2a48', { opacity: 0.35 }) + circle(36, 36, 34, rim) + circle(36, 36, 29, ground) + body,
  );
const street: Pictures = {
  sign: picture(80, 50, signBoard(80, 50), [24, 16, 24, 18]),
  locked: medal(emoji('locked', 36, 35, 42), '#7c8db3', '#e4ecf8'),
  buy: medal(group(notes, { x: 10, y: 10, scale: 52 / 96 }), town.orangeDeep, '#fff3cf'),
  /** Hangs over the store's door. */
  shop: picture(48, 48, emblem('shopping-cart', 24, 24, 34)),
  background,
  night: { ...night, body: night.body + lamps.map(([x, y]) => glow(x / 4, y / 4, 6, '#fff3c4', 1)).join('') },
  ...doorways(doors),
  ...Object.fromEntries(
    Object.entries(carViews()).map(([heading, car]) => [`${heading}Car`, standing(132, 124, car, 22)]),
  ),
  fire: standing(180, 130, barrelFire(0, 0, 40), 34),
};
export default street;
