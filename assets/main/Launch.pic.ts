import {
  across,
  circle,
  clip,
  darker,
  down,
  ellipse,
  emoji,
  glow,
  group,
  lighter,
  line,
  mix,
  path,
  rect,
  round,
  shadow,
  town,
} from '../../art/kit.ts';
import { people } from '../../art/people/cast.ts';
import { person } from '../../art/people/person.ts';
import { type Pictures, picture } from '../../art/picture.ts';
import { still } from '../../tools/figure.ts';

const W = 1000;
const H = 1834;
const dusk = '#33518a';

/** The same scatter at every build. */
const scatter = (count: number, draw: (a: number, b: number, i: number) => string) =>
  Array.from({ length: count }, (_, i) => draw(chance(i + 1), chance(i + 91.7), i)).join('');
const chance = (seed: number) => Math.abs(Math.sin(seed * 127.1) * 43758.5453) % 1;

const sky =
  rect(
    0,
    0,
    W,
    1000,
    0,
    down([0, '#101a35'], [0.3, '#22396b'], [0.55, '#4f70ab'], [0.72, '#a9a4c4'], [0.86, '#f3c39b'], [1, '#ffe2b0']),
  ) +
  scatter(90, (a, b, i) => circle(a * W, b * 600, 1 + (i % 4) * 0.6, '#fff', { opacity: 0.85 - b * 0.7 })) +
  glow(742, 306, 170, '#dfeaff', 0.4) +
  circle(742, 306, 54, '#f6f3e4') +
  circle(726, 292, 10, '#e4e0cf') +
  circle(760, 318, 14, '#e4e0cf') +
  circle(738, 334, 6, '#e4e0cf');

/** A peak with its lit side to the left. */
const peak = (x: number, y: number, w: number, h: number, colour: string) => {
  const top = y - h;
  const cap = h * 0.42;
  const edge = (w * cap) / h;
  const hem = [1, 0.66, 0.96, 0.7, 1.08, 0.74, 1];
  const zigzag = hem.map((low, i) => `L${x - edge + (2 * edge * i) / (hem.length - 1)} ${top + cap * low}`).join(' ');
  const body = `M${x - w} ${y} L${x} ${top} L${x + w} ${y}Z`;
  const shade = path(
    `M${x} ${top} L${x + w * 0.05} ${top + h * 0.3} L${x - w * 0.05} ${top + h * 0.55} L${x + w * 0.1} ${y} H${x + w} Z`,
    '#2c437c',
    { opacity: 0.2 },
  );
  return clip(path(body, '#fff'), [
    path(body, down(lighter(colour, 0.12), lighter(colour, 0.3))),
    path(`M${x} ${top} ${zigzag}Z`, '#fdf3ee'),
    shade,
  ]);
};
const mountains =
  peak(180, 960, 260, 300, '#8b9dca') +
  peak(840, 960, 280, 330, '#8b9dca') +
  peak(505, 970, 330, 400, '#7b92c4') +
  peak(20, 980, 220, 220, '#6f88bd') +
  peak(985, 985, 210, 230, '#6f88bd') +
  rect(0, 800, W, 180, 0, down([0, '#ffdcb0', 0], [1, '#ffdcb0', 0.55]));

const pine = (x: number, y: number, h: number, colour: string) => {
  const tier = (i: number) => {
    const [half, low, top] = [h * (0.3 - i * 0.07), y - h * (0.12 + i * 0.24), y - h * (0.5 + i * 0.25)];
    const snow = mix('#f4f8ff', colour, 0.12);
    return (
      path(`M${x - half} ${low} Q${x} ${low + h * 0.07} ${x + half} ${low} L${x} ${top}Z`, colour, {
        stroke: colour,
        width: h * 0.03,
      }) +
      path(
        `M${x - half * 0.62} ${low - (low - top) * 0.42} L${x} ${top - 2} L${x + half * 0.62} ${low - (low - top) * 0.42} Q${x + half * 0.3} ${low - (low - top) * 0.24} ${x + half * 0.12} ${low - (low - top) * 0.46} Q${x - half * 0.2} ${low - (low - top) * 0.2} ${x - half * 0.62} ${low - (low - top) * 0.42}Z`,
        snow,
      )
    );
  };
  return (
    shadow(x, y, h * 0.6, '#3b5a8f') +
    rect(x - h * 0.03, y - h * 0.16, h * 0.06, h * 0.17, 2, '#4a3a3c') +
    [0, 1, 2].map(tier).join('')
  );
};

const pane = (x: number, y: number, w: number, h: number, wall: string) =>
  rect(x - 3, y - 3, w + 6, h + 6, 5, darker(wall, 0.35)) +
  rect(x, y, w, h, 3, down('#fff2bd', '#ffbf55')) +
  line(`M${x + w / 2} ${y} v${h} M${x} ${y + h / 2} h${w}`, darker(wall, 0.3), 3) +
  rect(x - 5, y + h + 1, w + 10, 5, 2.5, '#f7fbff');

interface House {
  wall: string;
  roof: string;
  h?: number;
  smoke?: boolean;
  /** Seen from its long side. */
  long?: boolean;
}
const house = (x: number, y: number, w: number, { wall, roof, h = w * 0.56, smoke, long }: House) => {
  const [l, r, top] = [x - w / 2, x + w / 2, y - h];
  const ridge = top - w * (long ? 0.36 : 0.46);
  const eave = w * 0.1;
  const u = w / 10;
  const chimney =
    rect(r - u * 2.6, ridge - u * 0.4, u * 1.2, u * 3.4, 2, '#7b5a55') +
    rect(r - u * 2.9, ridge - u * 0.9, u * 1.8, u * 0.9, u * 0.4, '#f7fbff');
  const puff = (i: number) =>
    circle(r - u * 2 + i * u * 0.9 + (i % 2) * u * 0.5, ridge - u * (2 + i * 1.5), u * (0.6 + i * 0.28), '#e8e6f2', {
      opacity: 0.5 - i * 0.08,
    });
  const cover = long
    ? `M${l - eave} ${top + 4} L${l + u * 1.6} ${ridge} H${r - u * 1.6} L${r + eave} ${top + 4}Z`
    : `M${l - eave} ${top + 6} L${x} ${ridge} L${r + eave} ${top + 6}Z`;
  const hem = [1, 0.35, 1.1, 0.5, 0.95, 0.3];
  const step = (w + 2 * eave) / hem.length;
  const snowHem = hem
    .map(
      (drop, i) =>
        `Q${r + eave - step * (i + 0.5)} ${top + u * drop * 1.5} ${r + eave - step * (i + 1)} ${top - u * 0.1}`,
    )
    .join(' ');
  const snow = long
    ? path(
        `M${l - eave} ${top - u * 0.1} L${l + u * 1.5} ${ridge - u * 0.5} Q${x} ${ridge - u} ${r - u * 1.5} ${ridge - u * 0.5} L${r + eave} ${top - u * 0.1} ${snowHem}Z`,
        down('#ffffff', '#cfdcf2'),
      )
    : path(
        `M${l - eave - 3} ${top + 4} L${x} ${ridge - u * 0.6} L${r + eave + 3} ${top + 4} Q${r + eave * 0.4} ${top + u * 0.3} ${r - u * 0.6} ${top - u * 1.1} Q${x + u * 2} ${top - u * 1.6} ${x + u * 1.1} ${ridge + u * 2.1} Q${x} ${ridge + u * 1.4} ${x - u * 1.1} ${ridge + u * 2.3} Q${x - u * 2} ${top - u * 1.2} ${l + u * 0.6} ${top - u * 0.9} Q${l - eave * 0.4} ${top + u * 0.5} ${l - eave - 3} ${top + 4}Z`,
        down('#ffffff', '#cfdcf2'),
      );
  const size = Math.min(h * 0.34, w * 0.17);
  const front = long
    ? ''
    : path(`M${l} ${top + 8} L${x} ${ridge + 6} L${r} ${top + 8}Z`, wall) +
      pane(x - size * 0.35, top - u * 1.6, size * 0.7, size * 0.7, wall);
  return [
    shadow(x, y + 2, w * 1.35, '#3b5a8f'),
    glow(x, y - h * 0.4, w * 0.95, '#ffc873', 0.5),
    ellipse(x, y + h * 0.12, w * 0.62, h * 0.16, round([0, '#ffd58a', 0.75], [1, '#ffd58a', 0])),
    smoke ? [3, 2, 1, 0].map(puff).join('') : '',
    chimney,
    rect(l, top, w, h, 5, across(lighter(wall, 0.1), darker(wall, 0.12))),
    [0.25, 0.5, 0.75].map(part => line(`M${l + 4} ${top + h * part} H${r - 4}`, darker(wall, 0.14), 1.5)).join(''),
    path(cover, roof, { stroke: roof, width: 6 }),
    front,
    rect(l, top + 4, w, h * 0.13, 0, darker(wall, 0.4), { opacity: 0.35 }),
    snow,
    pane(l + w * 0.12, top + h * 0.34, size, size, wall),
    pane(r - w * 0.12 - size, top + h * 0.34, size, size, wall),
    rect(x - u * 1.05, y - h * 0.56, u * 2.1, h * 0.56, u * 0.5, darker(wall, 0.45)),
    rect(x - u * 0.8, y - h * 0.5, u * 1.6, h * 0.5, u * 0.4, '#8a5535'),
    circle(x + u * 0.45, y - h * 0.24, u * 0.2, '#ffd45e'),
    path(
      `M${l - 8} ${y + 3} Q${l + u} ${y - u * 0.9} ${l + u * 2.6} ${y + 3}Z M${r + 8} ${y + 3} Q${r - u} ${y - u * 0.9} ${r - u * 2.4} ${y + 3}Z`,
      '#f1f6fd',
    ),
  ].join('');
};

/** The town's bell tower, which one sees from everywhere. */
const tower = (x: number, y: number) =>
  [
    glow(x, y - 190, 200, '#ffd9a0', 0.35),
    shadow(x, y + 2, 190, '#3b5a8f'),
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
      down('#ffffff', '#cfdcf2'),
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

const lamp = (x: number, y: number, h: number) =>
  [
    glow(x, y - h, h * 0.9, '#ffcf7a', 0.6),
    ellipse(x, y + 2, h * 0.62, h * 0.13, round([0, '#ffe0a0', 0.9], [1, '#ffe0a0', 0])),
    rect(x - h * 0.022, y - h * 0.92, h * 0.044, h * 0.92, 2, '#2f374c'),
    rect(x - h * 0.06, y - h * 0.06, h * 0.12, h * 0.06, 3, '#2f374c'),
    path(
      `M${x - h * 0.07} ${y - h * 1.08} h${h * 0.14} l${-h * 0.03} ${h * 0.17} h${-h * 0.08}Z`,
      down('#fff6cf', '#ffc25a'),
      { stroke: '#2f374c', width: h * 0.018 },
    ),
    path(`M${x - h * 0.1} ${y - h * 1.07} Q${x} ${y - h * 1.24} ${x + h * 0.1} ${y - h * 1.07}Z`, '#f7fbff'),
  ].join('');

const hill = (d: string, top: string, low: string) => path(d, down([0, top], [0.5, mix(top, low, 0.6)], [1, low]));

const valley = [
  hill('M0 930 C160 890 300 900 430 925 S760 880 1000 925 V1200 H0Z', '#dfe3f5', '#a9bde0'),
  scatter(17, (a, b) => (Math.abs(a - 0.5) < 0.1 ? '' : pine(a * W, 925 + b * 26, 62 + b * 34, '#4a6f92'))),
  tower(500, 1000),
  house(318, 992, 92, { wall: '#8f7aa6', roof: '#54466f', long: true }),
  house(678, 990, 96, { wall: '#c08561', roof: '#7b3b34' }),
  house(196, 1006, 84, { wall: '#b7705a', roof: '#6f3a3d' }),
  house(806, 1004, 88, { wall: '#71869f', roof: '#3d516f', long: true, smoke: true }),
  hill('M0 1030 C170 985 330 1025 480 1018 S800 975 1000 1030 V1400 H0Z', '#eef1fb', '#9fb6dc'),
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
  hill('M0 1170 C200 1120 380 1190 560 1180 S850 1130 1000 1175 V1834 H0Z', '#f4f6fd', '#5f80ba'),
  road,
  lamp(446, 1262, 150),
  lamp(760, 1300, 190),
  pine(906, 1290, 250, '#2f5d73'),
  pine(64, 1300, 280, '#2f5d73'),
  pine(178, 1322, 180, '#37697c'),
  someone('hero', 352, 1356, 0.92),
  someone('girl', 244, 1368, 0.88),
  path(
    'M0 1420 C220 1340 420 1440 620 1430 S880 1380 1000 1420 V1834 H0Z',
    down([0, '#b9cbea'], [0.3, '#6f8fc6'], [1, '#27406b']),
  ),
  shadow(806, 1476, 120, '#3b5a8f'),
  emoji('snowman', 806, 1420, 118),
  pine(960, 1560, 330, '#24485f'),
  pine(20, 1580, 350, '#24485f'),
  rect(0, 1500, W, H - 1500, 0, down([0, town.night, 0], [1, town.night, 0.55])),
].join('');

const flakeArm = (colour: string, width: number) =>
  [0, 60, 120, 180, 240, 300]
    .map(rotate =>
      group(line('M0 0 V-38 M-11 -31 L0 -20 L11 -31 M-8 -17 L0 -9 L8 -17', colour, width), { x: 48, y: 48, rotate }),
    )
    .join('');

const launch: Pictures = {
  town: picture(W, H, clip(rect(0, 0, W, H, 0, '#fff'), [rect(0, 0, W, H, 0, dusk), sky, mountains, valley, front])),
  flake: picture(16, 16, circle(8, 8, 8, round([0, '#fff'], [0.55, '#fff', 0.9], [1, '#fff', 0]))),
  spinner: picture(96, 96, flakeArm(town.dusk, 12) + flakeArm('#ffffff', 6)),
};
export default launch;
