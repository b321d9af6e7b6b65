/*
 * Draws the scenery and the bench of the screw level. Each picture is stacked from back to front
 * out of small shapes, and repeated things such as lamps, firs and icicles come from functions
 * that take a place or an index. Uneven spacing is computed from the index or from `luck`, not
 * listed by hand.
 */
import {
  at,
  box,
  cap,
  clip,
  crescent,
  dot,
  down,
  each,
  fade,
  fill,
  fluff,
  form,
  line,
  luck,
  oval,
  pairs,
  pale,
  part,
  poly,
  snow,
  spot,
  star,
} from '#art/brush.ts';
import { type Pictures, picture } from '#art/picture.ts';

/**
 * Shared by the bench, the hills and the ledge. The counts of needles, lamps, planks and snow
 * waves are fitted to it by hand, so a wider picture needs more of them.
 */
const width = 1004;
/** The wall reaches this far over the top of the screen, for phones with a notch. */
const above = 72;

const lamps = ['#ffd45e', '#ff7a6a', '#7ee0d0', '#ffb0e0'];
/**
 * The garland's height at `x`, with y growing downwards. It is held up every 213, at 22, 235, 448
 * and so on, where the result is 14, and it hangs lowest halfway between, at 40.
 */
const sag = (x: number) => 14 + Math.abs(Math.sin(((x - 235) / 213) * Math.PI)) * 26;
/**
 * 57 tufts in steps of 18 reach from 0 to 1008, just past the right edge. The turn of 47 degrees
 * per tuft keeps neighbours from looking alike, and every second one is paler.
 */
const needles = (colour: string, lower: number, size: number) =>
  each(57, i =>
    at(i * 18, sag(i * 18) + lower, fill(star(0, 0, 9, size, size / 2, 1), i % 2 ? colour : pale(colour, 0.1)), i * 47),
  );
/**
 * Eighteen lamps stand 54 apart from 43 to 961. Lamp 5 is at x 313 with the second colour, about
 * 46 down: a sag of 37.7 and 8 more.
 */
const lamp = (i: number) => {
  const [x, colour] = [43 + i * 54, lamps[i % 4]];
  const light =
    spot(0, 0, 34, 34, colour, 0.55) + part(oval(0, 0, 9, 11), colour) + fill(oval(-1, -1, 4, 5), '#fffbe6');
  return at(x, sag(x) + 8, light);
};
/**
 * Eleven rows from 268 to 358, two strokes in each, stay on the board below its bright upper
 * strip.
 */
const grain = each(22, i =>
  line(`M${luck(i) * width} ${268 + (i % 11) * 9}h${40 + luck(i + 30) * 90}`, '#8d5431', 2, 0.3),
);
/**
 * The tips end at 398, 412 and 398. The blunt tops at 376 are covered by the snow cap that is
 * drawn after them.
 */
const icicles = (x: number) =>
  each([18, 44, 66], (dx, i) =>
    form(
      poly(
        [
          [x + dx - 7, 376],
          [x + dx + 7, 376],
          [x + dx, 398 + (i % 2) * 14],
        ],
        2,
      ),
      '#d4ecff',
      '',
      { by: [2, 0], w: 0, lean: '#6679d6' },
    ),
  );

/**
 * Everything is shifted down by `above`, so 0 stays the screen's top and the wall may begin at
 * -72. The level hangs the picture at `benchTop + 72`; that number has to change together with
 * `above`.
 */
const bench = at(0, above, [
  fill(box(0, 366, width, 34), down([0, '#0c1448', 0.5], [1, '#0c1448', 0])),
  fill(box(0, -above, width, 280 + above), down('#2e1a26', '#43242a', '#84492e')),
  each(10, i => line(`M${20 + i * 107} ${-above}V280`, '#3a2018', 3, 0.45)),
  spot(width / 2, 200, 480, 130, '#ffb060', 0.3),
  form(box(-20, 250, width + 40, 122, 8), '#c98852', fill(box(0, 250, width, 16), '#f0bd84', 0.7) + grain, {
    by: [0, -8],
  }),
  each([-10, 112, 778, 900], x => icicles(x + 8) + cap(x, 370, 116, 18)),
  needles('#12504e', -2, 27),
  needles('#238a6e', -8, 22),
  each(18, lamp),
]);

/**
 * The radius of 42 is half the height, so the ends are half circles. They end 45 from the
 * picture's sides, within the borders of 50, and keep their shape when the level widens the tray
 * to 540.
 */
const tray = box(3, 3, 154, 84, 42);
const bough = (top: number, reach: number, colour: string) => {
  const d = `M0 ${top}Q${reach * 0.4} ${top + 60} ${reach} ${top + 88}Q0 ${top + 104} ${-reach} ${top + 88}Q${-reach * 0.4} ${top + 60} 0 ${top}Z`;
  // Reaches beyond the bough on purpose; the clip in the next step trims it to the outline.
  const snowy = fill(fluff(-8, top + 22, reach, 42, 13), '#cfe6fc', 0.85);
  return fill(d, colour) + clip(d, snowy + crescent(d, -14, -5, '#2a4aa8', 0.2));
};
/**
 * The boughs start at -114, -162 and -210 and reach 70, 55 and 40 to each side, the lowest first
 * so that each overlaps the one beneath.
 */
const fir = (x: number, y: number, size: number, colour: string) =>
  at(x, y, fill(box(-9, -24, 18, 18), '#4a62a8') + each(3, i => bough(-114 - i * 48, 70 - i * 15, colour)), 0, size);
/**
 * The foot is at 0, 0. The thick roof line comes last and covers the walls' upper edges.
 */
const cabin = (x: number, y: number, size: number) => {
  const roof = 'M-50 -34L0 -76L50 -34';
  const walls = fill('M-38 0V-42L0 -72L38 -42V0Z', '#5f7cc4') + fill(box(16, -80, 12, 26), '#5f7cc4');
  const window = spot(0, -24, 34, 30, '#ffc866', 0.5) + fill(box(-11, -36, 22, 22, 3), '#ffe08a');
  return at(x, y, walls + window + line('M0 -36v22M-11 -25h22', '#5f7cc4') + line(roof, '#eaf5ff', 13), 0, size);
};
const farFirs = pairs([300, 222, 330, 226, 420, 236, 600, 226, 640, 218, 668, 220]);
// biome-ignore format: many on a line
const nearFirs = [[30, 262, 1.2], [100, 250, 0.8], [160, 268, 1.05], [850, 270, 1.1], [912, 250, 0.8], [980, 262, 1.2]];
const range = poly(
  [-40, 220, 110, 40, 210, 130, 290, 84, 430, 200, 600, 190, 720, 70, 800, 140, 910, 20, 1050, 220],
  18,
);
/**
 * The far range fades out at its foot, the first snowfield covers that, and the far firs and
 * cabins stand on it before the nearer field hides their feet.
 */
const hills = [
  fill(range, down([0, '#d4e8ff', 0.75], [0.4, '#8fbcf0', 0.7], [1, '#7fb2ec', 0])),
  clip(range, crescent(range, -30, 0, '#4a7fd4', 0.3)),
  fill(`M0 200Q220 150 480 226Q740 160 ${width} 196V440H0Z`, '#a9cff7'),
  each(farFirs, ([x, y], i) => fir(x, y, 0.26 + 0.05 * (i % 3), '#7aa9e4')),
  cabin(240, 226, 0.72),
  cabin(764, 224, 0.8),
  cabin(706, 222, 0.5),
  fill(`M0 236Q260 214 500 254Q760 216 ${width} 232V440H0Z`, down([0, '#e8f5ff'], [0.5, '#a4c4f0'])),
  each(nearFirs, ([x, y, size]) => spot(x, y - 10, 70 * size, 12, '#7a9ce0', 0.6) + fir(x, y, size, '#3f7cc0')),
];
/**
 * Each wave goes 97 to the left and ends at its starting height. Eleven make 1067, enough to
 * return from 1056 to the start at -10; the depth cycles through 22, 28 and 34.
 */
const ledge = [
  fill(box(0, 20, width, 130), down('#27406b', '#16223a')),
  snow(`M-10 3H1056V24${each(11, i => `q-24 ${22 + (i % 3) * 6} -50 4t-47 -4`)}Z`, { by: [2, -5] }),
];
/**
 * One arm is turned six times by 60 degrees about the picture's middle at 24, 24.
 */
const flake = fade(
  0.9,
  each(6, i => at(24, 24, line('M0 0V-20M-6 -17L0 -11L6 -17', '#ffffff', 2.6), i * 60)) + dot(24, 24, 3, '#ffffff'),
);

export default {
  bench: picture(width, 416 + above, bench),
  tray: picture(
    160,
    94,
    at(0, 5, fill(tray, '#6d3f28')) +
      form(tray, '#b9784a', '', { by: [0, -3] }) +
      form(
        box(11, 11, 138, 68, 34),
        '#fdebc8',
        fill(box(0, 11, 160, 68), down([0, '#ffffff', 0.5], [1, '#ffffff', 0])),
        { by: [0, 4], lip: 0, w: 2 },
      ),
    [50, 0, 50, 0],
  ),
  hills: { ...picture(width, 440, hills.join('')), detail: 2 / 3 },
  ledge: picture(width, 140, ledge.join('')),
  flake: picture(48, 48, flake),
} satisfies Pictures;
