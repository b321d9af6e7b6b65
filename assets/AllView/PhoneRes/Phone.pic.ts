/*
 * Draws the pieces of a phone held in mittens before a snowy town: backdrop, night lights, sun,
 * phone body, snow cap, status icons, arm and thumb. Brush calls build each drawing from back to
 * front, around an origin that suits it, and the export shifts it onto its canvas. held.tsx puts
 * the pieces together and mirrors arm and thumb for the second hand, so just one of each is drawn
 * here.
 */
import { at, box, cap, clip, dot, each, fill, flat, fluff, form, line, patch, spot } from '#art/brush.ts';
import { type Pictures, picture } from '#art/picture.ts';
import { backdrop, world } from '#art/places/backdrop.ts';
import { house } from '#art/places/buildings.ts';
import { afterDark, lightsOf, pool, shining } from '#art/places/light.ts';
import { fence, garland, lampPost, snowman, woodpile } from '#art/places/props.ts';
import { cloud, moon, sky, stars, sun } from '#art/places/sky.ts';
import { drift, field, peak, tracks } from '#art/places/terrain.ts';
import { forest, pines, shrub } from '#art/places/trees.ts';
import { coral, paper, tray } from '../../ChatApp/parts/paints.ts';
import { phone } from '../../ChatApp/parts/sizes.ts';

/**
 * The arm's mitten and the thumb are separate pictures, one behind the phone and one in front;
 * both take wool, or they would not look like one hand.
 */
const [wool, coat, shell] = ['#2fa59a', '#dc463a', '#55559c'];

/** Where the messages come from. */
const mast = [
  line('M-20 0L0 -110L20 0M-16 -22H16L-11 -48H11L-6 -74H6M-16 -22L20 0', '#2c2a6c', 3.5),
  shining(spot(0, -114, 24, 24, '#ff6a6a', 0.7) + dot(0, -114, 5.5, '#ff5f5a')),
  each([1, -1], side => at(0, -114, line('M15 -11q8 11 0 22M27 -20q14 20 0 40', '#ffe27a', 3.5), 0, side)),
];
/** The phone hides the middle: the street runs down both sides of it. */
const street = [
  peak(10, 250, 230, 230) + peak(760, 250, 240, 250) + peak(250, 250, 220, 190) + peak(520, 250, 220, 170),
  forest(250, 44),
  field([236, 256, 240, 250, 232]),
  house(-60, 330, 0.7, '#4a90c8') + house(30, 350, 0.75) + house(715, 340, 0.75, '#dc6a4a') + house(820, 370, 0.8),
  field([400, 420, 410, 430, 396]),
  pines([-90, 470, 0.9], [50, 450, 0.7], [700, 460, 0.75], [850, 500, 1]),
  house(-10, 660, 1.3, '#dc6a4a', 2) + house(750, 690, 1.35, '#3aa08c', 2),
  field([740, 760, 750, 780, 750]),
  fence(-120, 800, 7) + fence(690, 830, 7) + woodpile(-70, 900, 1.2) + snowman(815, 950, 1.4),
  pines([-100, 1180, 2], [860, 1240, 2.1]),
  field([1290, 1300, 1270, 1300, 1290]) + fence(230, 1335, 12, 0, 1.2) + shrub(270, 1390, 1.3) + drift(470, 1540, 130),
  tracks([330, 1580], [380, 1400]) + snowman(440, 1465, 1.2),
];
/**
 * Joined into one string because the export uses it twice: as the day backdrop and as what
 * lightsOf works on for the night.
 */
const town = [
  sky('day', 260) + cloud(90, -60, 1.2) + cloud(330, 50, 0.8) + cloud(800, -10),
  at(470, 140, mast),
  ...street,
  afterDark(pool(30, 890, 90) + pool(720, 910, 90)) + lampPost(28, 890, 1.3) + lampPost(722, 910, 1.3),
  garland([-125, 690], [80, 720], 30, 6) + garland([670, 740], [875, 700], 30, 6),
].join('');

/** Stretched in its middle; its screen has the messenger's colours under the status bar and the home bar. */
const body = (() => {
  // These measures also place the status row and the apps in held.tsx, so the painted bars stay in
  // line with the nodes above them.
  const { width, rim, statusBar, homeBar } = phone;
  // Not the phone's real height, which held.tsx gives to the node. The borders passed to picture
  // take at most 100 from each end, so at least 120 of the 320 remain to stretch.
  const height = 300;
  const outer = box(0, 0, width, height, 50);
  const glass = box(rim, rim, width - 2 * rim, height - 2 * rim, 34);
  // The order matters: shadow, shell, dark rim, paper, bars. The bars are plain boxes across the
  // whole width, and the clip gives them the rounded corners of the glass.
  const drawn = [
    at(0, 9, flat(outer, '#33306c', 3)),
    form(outer, shell, '', { by: [3, -3], lip: 0.6, w: 3 }),
    line(glass, '#1e1a44', 9),
    fill(glass, paper),
    clip(
      glass,
      fill(box(0, 0, width, rim + statusBar + 1), coral) + fill(box(0, height - rim - homeBar - 1, width, 60), tray),
    ),
    line(`M${width / 2 - 70} ${height - rim - 14}h140`, '#b08a5c', 6),
  ];
  // The margins 12 and 20 must match those held.tsx adds to its node. With 6 above and 14 below,
  // the phone's middle lies at 156 and the picture's at 160, which is why held.tsx lowers the
  // picture by 4.
  return picture(width + 12, height + 20, at(6, 6, drawn), [90, 100, 90, 100]);
})();

/**
 * Drawn around the middle of the bar. The signal bars grow upwards from a shared foot at y 10: the
 * first starts at 3 and is 7 high, the last starts at -12 and is 22 high, and fainter.
 */
const status = [
  fill(box(-76, -17, 152, 32, 16), '#1e1a44') + dot(52, -1, 7, '#3c4a94') + dot(50, -3, 2.4, '#a8c4ff'),
  each(4, i => fill(box(152 + i * 10, 3 - i * 5, 7, 7 + i * 5, 2), '#ffffff', i < 3 ? 1 : 0.45)),
  line(box(206, -10, 40, 20, 6), '#ffffff', 2.5) + fill(box(210, -6, 24, 12, 3) + box(249, -4, 3, 8, 1.5), '#ffffff'),
];

/**
 * A zigzag in which each stitch is 16 wide, so 9 of them span 144.
 */
const stitches = (x: number, y: number, count: number) =>
  line(`M${x} ${y}${'l8 10l8 -10'.repeat(count)}`, '#e6fff4', 4);
/** The right one, from the mitten behind the phone to the lower edge of the tallest screen. */
const arm = [
  form(
    'M34 360L206 310Q262 360 268 430Q312 480 312 545Q348 600 344 690H96Q66 640 74 585Q40 540 50 480Q16 430 34 360Z',
    coat,
    [
      spot(200, 520, 80, 170, '#ff9a70', 0.5) + spot(120, 385, 130, 50, '#7a1c38', 0.6),
      line('M50 480Q170 500 268 430M74 585Q200 610 312 545', '#a02a34', 4),
      line('M58 494Q172 514 276 444M82 599Q202 624 316 560', '#ffb49a', 2.2, 0.8, '8 8'),
      patch(130, 545, 58, 48, '#f0b040', -10),
    ],
    { by: [14, -6], w: 3 },
  ),
  form(
    'M60 20Q150 -10 205 70Q250 150 232 230Q222 290 190 330L50 370Q-10 300 6 200Z',
    wool,
    at(100, 220, stitches(0, 0, 9) + stitches(0, 22, 9), -14),
    { by: [-12, -8], w: 3 },
  ),
  at(
    122,
    345,
    form(
      fluff(0, 0, 104, 42, 11),
      '#fff6e6',
      each(5, i => line(`M${i * 34 - 76} ${(i % 2) * 16}q8 8 16 0`, '#dcbb9c', 2.4)),
      { by: [-4, -12], w: 2.6 },
    ),
    -15,
  ),
];
/**
 * The shape itself has no outline. The separate line leaves out the lower right edge, where a
 * stroke would cut the thumb off from the hand.
 */
const thumb =
  form('M84 190Q30 170 14 96Q2 40 14 18Q30 -2 52 16Q66 34 74 70Q84 100 108 120Q122 170 84 190Z', wool, '', {
    by: [6, -6],
    w: 0,
  }) + line('M60 178Q26 152 14 96Q2 40 14 18Q30 -2 52 16Q66 34 74 70Q80 90 92 104', '#1f4c54', 3);

/**
 * Stars and moon are added to lights alone, so they are missing by day. That picture runs from
 * world.top to 1000 and not over the full height, so held.tsx hangs it by its upper edge.
 */
export default {
  town: { ...backdrop(town), detail: 2 / 3 },
  lights: { ...backdrop(lightsOf(town) + stars(60, 20) + moon(610, -70, 1.1), world.top, 1000), detail: 2 / 3 },
  sun: picture(170, 170, sun(85, 85, 42)),
  body,
  snowCap: picture(200, 50, cap(6, 22, 188, 24)),
  status: picture(520, 40, at(260, 20, status)),
  arm: picture(360, 680, at(8, 0, arm)),
  thumb: picture(124, 200, at(2, 2, thumb)),
} satisfies Pictures;
