import { across, circle, down, ellipse, emoji, glow, group, line, path, rect, round, shadow, town } from '#art/kit.ts';
import { people } from '#art/people/cast.ts';
import { person } from '#art/people/person.ts';
import { type Pictures, picture } from '#art/picture.ts';
import { house, pane, streetLamp } from '#art/places/houses.ts';
import { ground, moon, outdoorShade, peak, pine, scatter, scene, snowWhite, stars, wide } from '#art/places/land.ts';
import { still } from '#art/still.ts';

const sky =
  rect(
    0,
    0,
    wide.width,
    1000,
    0,
    down([0, '#101a35'], [0.3, '#22396b'], [0.55, '#4f70ab'], [0.72, '#a9a4c4'], [0.86, '#f3c39b'], [1, '#ffe2b0']),
  ) +
  stars(90, 600) +
  moon(742, 306, 54);

const mountains =
  peak(180, 960, 260, 300, '#8b9dca') +
  peak(840, 960, 280, 330, '#8b9dca') +
  peak(505, 970, 330, 400, '#7b92c4') +
  peak(20, 980, 220, 220, '#6f88bd') +
  peak(985, 985, 210, 230, '#6f88bd') +
  rect(0, 800, wide.width, 180, 0, down([0, '#ffdcb0', 0], [1, '#ffdcb0', 0.55]));

/** The town's bell tower, which one sees from everywhere. */
const tower = (x: number, y: number) =>
  [
    glow(x, y - 190, 200, '#ffd9a0', 0.35),
    shadow(x, y + 2, 190, outdoorShade),
    rect(x - 46, y - 250, 92, 252, 4, across('#a9828a', '#7c5f72')),
    [60, 120, 180, 230].map(up => line(`M${x - 42} ${y - up} h84`, '#6d5468', 2)).join(''),
    rect(x - 56, y - 262, 112, 16, 6, '#f7fbff'),
    rect(x - 38, y - 318, 76, 60, 4, across('#a9828a', '#7c5f72')),
    path(`M${x - 24} ${y - 260} v-24 a24 24 0 0 1 48 0 v24Z`, down('#fff2bd', '#ffb54a')),
    path(`M${x - 13} ${y - 268} q3 -4 3 -14 a10 10 0 0 1 20 0 q0 10 3 14Z`, '#8a5535'),
    circle(x, y - 265, 4, '#5f3c27'),
    path(`M${x - 54} ${y - 312} L${x} ${y - 424} L${x + 54} ${y - 312}Z`, '#4a3f63', { stroke: '#4a3f63', width: 6 }),
    path(
      `M${x - 56} ${y - 312} L${x} ${y - 432} L${x + 56} ${y - 312} Q${x + 34} ${y - 306} ${x + 24} ${y - 334} Q${x + 8} ${y - 322} ${x + 2} ${y - 352} Q${x - 14} ${y - 318} ${x - 28} ${y - 330} Q${x - 36} ${y - 304} ${x - 56} ${y - 312}Z`,
      snowWhite,
    ),
    line(`M${x} ${y - 432} v-26`, '#ffd45e', 5),
    circle(x, y - 462, 6, '#ffd45e'),
    circle(x, y - 196, 33, '#5f4a5e'),
    circle(x, y - 196, 28, round([0, '#fffbe0'], [1, '#ffdf8c'])),
    line(`M${x} ${y - 196} v-18 M${x} ${y - 196} l11 7`, '#5f3c27', 4.5),
    pane(x - 13, y - 136, 26, 34, '#8d6c78'),
    path(`M${x - 22} ${y} v-44 a22 22 0 0 1 44 0 v44Z`, '#5f3c27'),
    path(`M${x - 17} ${y} v-42 a17 17 0 0 1 34 0 v42Z`, '#9a6238'),
  ].join('');

const valley = [
  ground('M0 930 C160 890 300 900 430 925 S760 880 1000 925', '#dfe3f5', '#a9bde0', 1200),
  scatter(17, (a, b) => (Math.abs(a - 0.5) < 0.1 ? '' : pine(a * wide.width, 925 + b * 26, 62 + b * 34, '#4a6f92'))),
  tower(500, 1000),
  house(318, 992, 92, { wall: '#8f7aa6', roof: '#54466f', long: true }),
  house(678, 990, 96, { wall: '#c08561', roof: '#7b3b34' }),
  house(196, 1006, 84, { wall: '#b7705a', roof: '#6f3a3d' }),
  house(806, 1004, 88, { wall: '#71869f', roof: '#3d516f', long: true, smoke: true }),
  ground('M0 1030 C170 985 330 1025 480 1018 S800 975 1000 1030', '#eef1fb', '#9fb6dc', 1400),
  house(262, 1108, 150, { wall: '#b9694a', roof: '#7b3b34', smoke: true }),
  house(742, 1112, 158, { wall: '#6f84a3', roof: '#3d516f' }),
  house(102, 1120, 120, { wall: '#7f9068', roof: '#4d5a3c', long: true }),
  house(908, 1116, 118, { wall: '#a8794f', roof: '#6a4630', long: true }),
  pine(392, 1082, 92, '#3d6a7c'),
  pine(628, 1080, 84, '#3d6a7c'),
].join('');

/** From the foreground up to the tower, trodden by everybody. */
const road =
  path(
    'M300 1834 C380 1600 640 1480 560 1330 C510 1230 470 1180 488 1020 L512 1020 C520 1180 640 1240 690 1340 C760 1480 640 1640 720 1834Z',
    down([0, '#ffe6b8'], [0.25, '#c9d3ec'], [1, '#7f9bcd']),
    { opacity: 0.75 },
  ) +
  scatter(13, (_, b, i) => {
    const y = 1300 + i * 40;
    return ellipse(600 - Math.sin(i / 2.4) * 36 + (i % 2 ? 15 : -15), y, 7 + i * 0.5, 4 + i * 0.3, '#6a87bd', {
      opacity: 0.45 + b * 0.1,
    });
  });

const someone = (who: keyof typeof people, x: number, y: number, scale: number) =>
  group(still(person(people[who]), 'idle', 0), { x, y, scale });

const front = [
  ground('M0 1170 C200 1120 380 1190 560 1180 S850 1130 1000 1175', '#f4f6fd', '#5f80ba'),
  road,
  streetLamp(446, 1262, 150),
  streetLamp(760, 1300, 190),
  pine(906, 1290, 250, '#2f5d73'),
  pine(64, 1300, 280, '#2f5d73'),
  pine(178, 1322, 180, '#37697c'),
  someone('hero', 352, 1356, 0.92),
  someone('girl', 244, 1368, 0.88),
  path(
    'M0 1420 C220 1340 420 1440 620 1430 S880 1380 1000 1420 V1834 H0Z',
    down([0, '#b9cbea'], [0.3, '#6f8fc6'], [1, '#27406b']),
  ),
  shadow(806, 1476, 120, outdoorShade),
  emoji('snowman', 806, 1420, 118),
  pine(960, 1560, 330, '#24485f'),
  pine(20, 1580, 350, '#24485f'),
  rect(0, 1500, wide.width, wide.height - 1500, 0, down([0, town.night, 0], [1, town.night, 0.55])),
].join('');

const flakeArm = (colour: string, width: number) =>
  [0, 60, 120, 180, 240, 300]
    .map(rotate =>
      group(line('M0 0 V-38 M-11 -31 L0 -20 L11 -31 M-8 -17 L0 -9 L8 -17', colour, width), { x: 48, y: 48, rotate }),
    )
    .join('');

const launch: Pictures = {
  town: scene([sky, mountains, valley, front]),
  flake: picture(16, 16, circle(8, 8, 8, round([0, '#fff'], [0.55, '#fff', 0.9], [1, '#fff', 0]))),
  spinner: picture(96, 96, flakeArm(town.dusk, 12) + flakeArm('#ffffff', 6)),
};
export default launch;
