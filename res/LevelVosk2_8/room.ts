// The dressing room: lilac and cream, and a blizzard behind its window.
import {
  across,
  at,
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
  part,
  poly,
  rod,
  shade,
  snow,
  sparkle,
  spot,
} from '#art/brush.ts';
import { house } from '#art/places/buildings.ts';
import { pine } from '#art/places/trees.ts';
import { icicles } from '#art/rooms/index.ts';
import { glass, thermometer } from '#levels/find/LevelVosk2_8/places.ts';

const [lilac, cream, plum, brass, rose] = ['#c2a2e2', '#fff2dc', '#5a3488', '#f2bc4c', '#ee8cac'];
/**
 * A strip from -510 to 510, as wide as the whole scene, so that callers give only its top and
 * height.
 */
const whole = (top: number, height: number) => box(-510, top, 1020, height);

/**
 * Painted back to front: the stripes run from -600 to -100, and the panelling and ceiling that
 * follow cover their ends. The cornice, from -640 to -590, then hides the edge where the ceiling
 * stops. Odd columns of sparkles drop by 32, half their step of 64, which staggers them.
 */
const walls = [
  fill(whole(-920, 950), lilac),
  each(
    17,
    i =>
      fill(box(i * 60 - 495, -600, 30, 500), '#d2b8ee') +
      each(7, k => sparkle(i * 60 - 450, k * 64 - 540 + (i % 2) * 32, 7, cream)),
  ),
  form(
    whole(-104, 130),
    cream,
    each(9, i => line(box(i * 116 - 512, -76, 96, 66, 8), shade(cream), 3)),
  ),
  form(whole(-112, 16), cream, '', { by: [0, -5] }) + form(whole(6, 20), cream, '', { by: [0, -6] }),
  fill(whole(-920, 330), down('#b898c8', '#f0dcd8')),
  each([-760, -850], y => line(`M-510 ${y}H510`, '#a888b8', 4, 0.6)),
  form(
    whole(-640, 50),
    cream,
    each(26, i => line(`M${i * 40 - 510} -616q20 24 40 0`, shade(cream), 3)),
    { by: [0, -8] },
  ),
];

/** Diamonds that grow toward the player. */
const onFloor = (column: number, row: number) => {
  // Each row is 1.085 times as large as the one before, measured from a horizon at -300. Row 0
  // gives 1 and lands on 26, where the floor begins; row 8 gives about 1.92, so its columns are 96
  // apart instead of 50 and it lies at about 326.
  const near = 1.085 ** row;
  return [column * 50 * near, -300 + 326 * near] as const;
};
const floor = [
  fill(whole(26, 900), '#f4dfc8'),
  clip(
    whole(26, 900),
    each(9, row =>
      each(11, i => {
        // Doubled, because a diamond reaches one column and one row to each side of its middle, so
        // neighbours touch at their corners and the paler floor shows between them. Rows -1 and 17
        // fall at about 0 and 1005, outside the floor's 26 to 926, which is why the tiles are
        // clipped.
        const [x, y] = [2 * i - 10, 2 * row];
        return fill(poly([onFloor(x, y - 1), onFloor(x + 1, y), onFloor(x, y + 1), onFloor(x - 1, y)]), '#dcc0dc');
      }),
    ),
  ),
  spot(0, 400, 400, 260, '#fff8e4', 0.8),
  fill(whole(26, 110), down([0, plum, 0.5], [1, plum, 0])),
  form(
    fluff(0, 474, 250, 78, 26),
    '#8c64c0',
    line(oval(0, 472, 218, 60), cream, 4, 1, '2 12') + fill(oval(0, 472, 186, 46), '#a680d4'),
    { by: [0, -8] },
  ),
];

/**
 * The rectangle comes from the level's places, while the frame, landscape and curtains have fixed
 * numbers. Moving the glass means moving those too.
 */
const pane = box(...glass);
const gust = (x: number, y: number, size: number) =>
  at(
    x,
    y,
    line('M120 -40Q40 -4 -40 4c-40 2 -44 -40 -16 -40c16 0 20 18 6 22M130 -18Q70 12 10 20', '#ffffff', 5, 0.85),
    0,
    size,
  );
/**
 * Painted from the sky forward, with the flakes over house and trees, and the icicles and caps of
 * snow last. Clipping to the pane lets hills and gusts run past its edges. Each flake asks luck
 * with shifted numbers, so that place, length and thickness don't all hang on one value.
 */
const blizzard = clip(pane, [
  fill(pane, down('#1f3a86', '#5f94dc', '#b8dcfa')),
  fill('M-190 -200l70 -90l60 56l70 -84l90 96l50 -40l50 50v110h-390Z', '#8fb4ea'),
  house(96, -160, 0.8, '#c4705a'),
  at(-112, -146, pine(0, 0, 1.15), -17) + at(-40, -160, pine(0, 0, 0.75), -20),
  snow('M-190 -164Q-110 -190 -30 -158T190 -186V-100H-190Z'),
  gust(-50, -340, 1) + gust(90, -282, 0.7),
  each(70, i =>
    line(
      `M${luck(i) * 390 - 190} ${luck(i + 90) * 320 - 436}l-${6 + luck(i + 3) * 12} 6`,
      '#ffffff',
      3 + luck(i + 7) * 3,
      0.85,
    ),
  ),
  icicles(-186, -436, 372, 52),
  cap(-200, -116, 190, 44) + cap(10, -116, 190, 50),
]);
/**
 * Only the right-hand curtain, between 170 and 262; the window adds the left one from the same
 * drawing with a size of -1.
 */
const curtain =
  form(
    'M170 -470H262V-110q-16 14 -30 0q-16 12 -30 -2Q204 -190 236 -236Q176 -310 170 -470Z',
    rose,
    line('M200 -470Q204 -320 244 -238Q224 -180 226 -110M232 -470Q232 -320 252 -238', shade(rose), 3),
  ) + rod('M232 -234l30 -6', brass, 8);
/**
 * The curtains go over the frame and sill, and the brass rod comes last to cover their top edge at
 * -470.
 */
const window = [
  form(box(-204, -454, 408, 362, 8), cream),
  blizzard,
  line(pane, shade(shade(cream)), 3) + rod('M-66 -434V-108M66 -434V-108', cream, 6),
  form(box(-222, -108, 444, 22, 8), cream),
  curtain + at(0, 0, curtain, 0, -1),
  rod('M-276 -472H276', brass, 8) + each([-282, 282], x => part(oval(x, -472, 12), brass)),
];

/**
 * Drawn around its own 0, 0 and then put at the level's place for it, so picture and place move
 * together.
 */
const gauge = at(thermometer.x, thermometer.y, [
  form(box(-62, -52, 122, 104, 20), '#4a86d8', line(box(-56, -46, 110, 92, 15), '#cfeaff', 3)),
  rod('M-38 -32V22', '#ffffff', 9) + line('M-38 12V24', '#27a8f0', 6) + flat(oval(-38, 28, 10), '#27a8f0'),
  cap(-60, -52, 118, 16) + icicles(-44, 52, 90, 22),
]);

/**
 * One outline for the fill, the reflections and the rim, 14 inside the brass frame at the top and
 * sides.
 */
const looking = box(-62, -372, 124, 330, 62);
const mirror = at(286, 132, [
  contact(0, -4, 84, plum),
  rod('M-80 -4V-210M80 -4V-210M-80 -30H80M-96 0h32M64 0h32', brass, 9),
  form(box(-76, -386, 152, 358, 76), brass),
  fill(looking, down('#d8ecff', '#e6d8f8', '#f8ecec')),
  clip(looking, [
    fill(box(-62, -130, 124, 90), '#d8bce0') + fill(box(-70, -330, 66, 130, 6), '#9cc4f0', 0.7),
    line('M-70 -200L70 -330', '#ffffff', 26, 0.75) + line('M-70 -156L70 -286M-70 -60L70 -190', '#ffffff', 8, 0.75),
  ]),
  line(looking, shade(shade(brass)), 2.4),
  part(fluff(0, -388, 22, 13, 7), brass) + sparkle(34, -318, 15, '#ffffff'),
]);

const sconce = (x: number) =>
  at(x, -372, [
    spot(0, -10, 110, 110, '#fff0c8', 0.8),
    part(oval(0, 58, 13, 20), brass) + rod('M0 14V56', brass, 6),
    form('M-20 -36H20L34 16Q0 26 -34 16Z', '#fff4c0', dot(0, 4, 18, '#ffffff', 0.8)),
  ]);

/**
 * x and y are the middle of the base, and the lid overhangs by 6 on each side. The stripes keep
 * their step of 26 whatever half is, from -78 to 78.
 */
const hatBox = (x: number, y: number, half: number, colour: string) =>
  at(
    x,
    y,
    form(
      box(-half, -76, 2 * half, 76, 10),
      colour,
      each(7, i => line(`M${i * 26 - 78} -76V0`, cream, 9)),
    ) + form(box(-half - 6, -88, 2 * half + 12, 24, 8), colour),
  );
/**
 * An upper box stands 84 above the lower one's base, while the lower lid ends at 88, so it sinks
 * in by 4 and no gap shows.
 */
const boxes = [
  contact(-350, 640, 110, plum) + hatBox(-350, 640, 92, rose) + hatBox(-362, 556, 68, '#7cc4c0'),
  contact(380, 660, 100, plum) + hatBox(380, 660, 84, '#a680d4') + hatBox(392, 576, 60, brass),
];

/** Pale in the middle, where she stands. */
const dusk =
  fill(whole(-920, 1840), across([0, plum, 0.55], [0.34, plum, 0], [0.66, plum, 0], [1, plum, 0.55])) +
  fill(whole(-920, 480), down([0, '#7a48c0', 0.4], [0.7, '#7a48c0', 0.2], [1, plum, 0])) +
  fill(whole(480, 440), down([0, plum, 0], [1, plum, 0.45]));

/**
 * The order is the depth. The dusk darkens walls and floor only, because lamp, window, mirror and
 * boxes are painted after it. Flattening gives one list that a scene can spread among its own
 * layers.
 */
export const room = [walls, floor, dusk, sconce(-322), window, gauge, mirror, boxes].flat();

const velvet = '#8458bc';
/**
 * Kept apart from the room so that it can be a picture of its own as well as a layer in the
 * thumbnail. The studs make two rows of five: number 7 is in column 2 of row 1, at 0, -132.
 */
export const couch = at(-310, 120, [
  contact(0, 0, 150, plum),
  rod('M-130 -30V0M140 -30V0', brass, 12),
  form(
    'M-150 -70V-170Q-150 -214 -80 -208Q0 -246 80 -208Q150 -214 150 -170V-70Z',
    velvet,
    each(10, i => dot((i % 5) * 54 - 108, -176 + Math.floor(i / 5) * 44, 4.4, brass)),
  ),
  form(box(-156, -88, 312, 62, 20), '#9c74d0', line('M-156 -46H156', shade(velvet), 3)),
  each([-176, 128], x => form(box(x, -136, 48, 112, 22), velvet)),
]);
