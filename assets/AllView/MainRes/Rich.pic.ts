import { circle, down, emoji, glow, line, mix, path, rect, town } from '#art/kit.ts';
import { type Pictures, picture } from '#art/picture.ts';
import {
  bazaar,
  camp,
  exchange,
  headquarters,
  laboratory,
  lampTree,
  neon,
  observatory,
  slope,
  villa,
} from '#art/places/city.ts';
import { skyscraper } from '#art/places/houses.ts';
import { doorways, drift, ground, pine, scatter, scene, sky, stars } from '#art/places/land.ts';
import { snowman } from '#art/places/yard.ts';

const buried = (dark: boolean, w: number) => (dark ? drift(0, 7, w, 30) : '');
const doors: Record<string, (dark: boolean) => string> = {
  tower: dark => headquarters(0, 0, 190, 270, { dark }) + buried(dark, 200),
  invest: dark =>
    headquarters(0, 0, 170, 136, { dark }, '#7a4a9c', '#ff9ad5') +
    circle(0, -80, 19, '#fff3cf') +
    emoji('chart-increasing', 0, -80, 28) +
    buried(dark, 190),
  exchange: dark => exchange(0, 0, 190, { dark }) + buried(dark, 200),
  science: dark => observatory(0, 0, 200, { dark }) + buried(dark, 210),
  lab: dark => laboratory(0, 0, 196, { dark }) + buried(dark, 210),
  camp: dark => camp(0, 0, 210, { dark }),
  bazaar: dark => bazaar(0, 0, 196, { dark }) + buried(dark, 210),
  villa: dark => villa(0, 0, 170, { dark }),
  slope: dark => slope(0, 0, 170, { dark }),
};

/** The avenue from the gate up to the tower, lined with light. */
const avenue =
  path(
    'M300 1834 C350 1500 420 1250 440 780 H560 C580 1250 650 1500 700 1834Z',
    down([0, '#8f7cc4'], [0.4, '#a99ad8'], [1, '#6a5aa6']),
  ) +
  neon('M300 1834 C350 1500 420 1250 440 780', '#ff9ad5', 4) +
  neon('M700 1834 C650 1500 580 1250 560 780', '#7fe3ff', 4) +
  scatter(9, (_, __, i) => line(`M500 ${860 + i * 105} v${38 + i * 5}`, '#efe8ff', 5 + i * 0.5, { opacity: 0.65 }));

const skyline = (y: number, count: number, tallest: number, glass: string, seed: number) =>
  scatter(
    count,
    (a, b, i) =>
      skyscraper((i + 0.2 + a * 0.6) * (1000 / count), y + 30, 46 + b * 40, tallest * (0.45 + a * 0.55), {
        glass,
        edge: mix(glass, '#b9a4ff', 0.5),
        light: i % 3 ? '#ffd9a0' : '#9fe6ff',
        seed: i + seed,
        roof: i % 4 === 1 ? 'slant' : 'flat',
      }),
    seed,
  );

const background = scene([
  sky('neon', 760),
  stars(80, 460),
  glow(500, 560, 420, '#ff9ad5', 0.35),
  skyline(600, 15, 250, '#4a3d86', 3),
  rect(0, 380, 1000, 300, 0, down([0, '#f08fb0', 0], [1, '#f0a0c8', 0.5])),
  skyline(640, 12, 170, '#3a3274', 40),
  ground('M0 640 C160 610 300 632 500 626 S800 606 1000 640', '#e9e2fb', '#a698da', 900),
  ground('M0 860 C200 820 360 860 520 852 S820 822 1000 860', '#f1ecfd', '#a597da', 1200),
  ground('M0 1110 C200 1070 360 1110 520 1102 S820 1072 1000 1110', '#f1ecfd', '#9486cf', 1500),
  ground('M0 1345 C200 1300 360 1345 520 1337 S820 1302 1000 1345', '#e6dffa', '#5b4b98'),
  avenue,
  ...[0, 1, 2, 3].flatMap(i => [
    lampTree(400 - i * 26, 930 + i * 190, 92 + i * 18),
    lampTree(600 + i * 26, 930 + i * 190, 92 + i * 18, '#7fe3ff'),
  ]),
  pine(60, 1110, 150, '#34497c'),
  pine(946, 1106, 150, '#34497c'),
  snowman(205, 1392, 80, town.cloth, '#ff9ad5'),
  pine(52, 1560, 210, '#2b3d70'),
  pine(950, 1570, 220, '#2b3d70'),
  pine(120, 1760, 250, '#243365'),
  pine(890, 1770, 250, '#243365'),
]);

const rich: Pictures = {
  background,
  sign: picture(
    80,
    50,
    rect(2, 4, 76, 42, 14, '#1b1640', { opacity: 0.92 }) +
      rect(4, 6, 72, 38, 12, 'none', { stroke: '#7fe3ff', width: 6, opacity: 0.3 }) +
      rect(4, 6, 72, 38, 12, 'none', { stroke: '#a9f0ff', width: 2.4 }),
    [24, 20, 24, 20],
  ),
  ...doorways(doors, { tower: 390, invest: 250 }),
};
export default rich;
