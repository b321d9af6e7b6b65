// The four places: the clinic, his marble hall, her yard, and the cottage where they meet.
import {
  at,
  blend,
  blur,
  box,
  cap,
  clip,
  contact,
  dark,
  dot,
  down,
  each,
  fill,
  flat,
  fluff,
  form,
  line,
  luck,
  mix,
  oval,
  pale,
  part,
  poly,
  rod,
  sparkle,
  spot,
} from '#art/brush.ts';
import { forest } from '#art/places/trees.ts';
import { cobweb, harvest, icicles, jar, lightMap, plank, sack, view, wallHole, windowFrame } from '#art/rooms/index.ts';
import { gold, marble, straw, teal } from '../../assets/LevelPirn1/parts/LevelOxlo81_133.ts';

/**
 * Wall and floor meet at this height. Several pieces have it worked into their own numbers, such
 * as the panels from -230 with height 160 and the yard wall from -460 with height 390, so changing
 * this constant alone would pull them apart.
 */
const floorLine = -70;
/**
 * The room is 1000 by 1834 around (0, 0). The height 917 + floorLine is 847, which ends the wall
 * at -70, exactly where the floor begins.
 */
const wall = box(-500, -917, 1000, 917 + floorLine);
const floor = box(-500, floorLine, 1000, 917 - floorLine);
/**
 * A band runs 20 past the room on both sides, so its ends stay out of view.
 */
const band = (y: number, h: number, colour: string) => form(box(-520, y, 1040, h), colour, '', { by: [0, -4] });
const floorShade = fill(box(-500, floorLine, 1000, 90), down([0, '#351552', 0.3], [1, '#351552', 0]));

/** Squares that grow toward the player, and meet above `eye`. */
const chequer = (light: string, deep: string, eye = 0) => {
  // Rows grow deeper toward the viewer: row 0 starts at -70, row 1 at -18 and row 2 at 50. The
  // lower edge of the ninth row comes to 974, past the floor's end at 917.
  const y = (row: number) => floorLine + row * 44 + row * row * 8;
  // Columns are 76 wide at the wall and widen by 0.12 for each unit down, which keeps the lines
  // between them straight. Carried upward they would meet at about y -703, above `eye`. Ten
  // columns to either side reach 760 at the wall, enough to fill the room even with `eye` at -150.
  const corner = (column: number, row: number) => [eye + column * (76 + (y(row) - floorLine) * 0.12), y(row)] as const;
  // Index i runs through 20 columns, from -10 to 9, before it moves down a row. For a negative odd
  // sum the remainder is -1, not 1, so the test has to be for non-zero: i = 1 gives column -9 and
  // is drawn, i = 0 gives -10 and is left empty.
  const square = (i: number) => {
    const [c, r] = [(i % 20) - 10, Math.floor(i / 20)];
    return (c + r) % 2 ? poly([corner(c, r), corner(c + 1, r), corner(c + 1, r + 1), corner(c, r + 1)]) : '';
  };
  // The 180 indexes cover nine rows of 20. Half of them yield a square, and these join into a
  // single path filled once over the light ground. The shade goes on last so that it darkens both
  // colours near the wall.
  return fill(floor, light) + fill(each(180, square), deep) + floorShade;
};
/**
 * White changes nothing under multiply, so the middle of the room, from about y -257 to 440, keeps
 * its colours and the tint gathers at top and bottom. It acts on what is already painted, so it
 * belongs after the things it should tint.
 */
const gloom = (colour: string) =>
  blend(
    'multiply',
    fill(box(-500, -917, 1000, 1834), down([0.1, colour], [0.36, '#ffffff'], [0.74, '#ffffff'], [1, colour])),
  );

/**
 * Twelve drawers stand in three columns and four rows, and `open` is the index of the one pulled
 * out; -1 matches none. Index 5 is the last in the second row. Its front starts 15 lower, and the
 * papers are painted before it so that it hides their lower ends.
 */
const drawers = (x: number, open: number) =>
  form(box(x, -400, 250, 350, 8), '#6a9cd8', '', { by: [10, -4] }) +
  each(12, i =>
    at(x + 46 + (i % 3) * 79, -354 + Math.floor(i / 3) * 82, [
      i === open ? each(3, k => at(k * 14 - 14, -26, flat(box(-16, -26, 32, 40, 2), '#fffdf0'), k * 14 - 14)) : '',
      part(box(-35, i === open ? -20 : -35, 70, 72, 5), '#9cc4f0'),
      flat(box(-16, -12, 32, 16, 2), '#ffffff', 1.2) + line('M-12 18h24', '#41609c', 5),
    ]),
  );
/**
 * The shade's curve peaks at about -563, so the cord, which stops at -560, ends hidden behind it.
 * The shade is painted last and also covers the upper half of the bulb.
 */
const ceilingLamp = (x: number) =>
  line(`M${x} -917V-560`, '#3c3a78', 4) +
  dot(x, -500, 20, '#fffbd0') +
  part(`M${x - 62} -500Q${x} -626 ${x + 62} -500Z`, '#ff7a98');
/** Each lamp lights one of the two, and the cots share what is left. */
const lamplight = [
  lightMap('violet', [
    [0, -190, 240, 170],
    [240, -90, 150, 130],
  ]).body,
  at(
    500,
    917,
    blur(
      16,
      each([-236, 236], x => {
        // The cone leaves the lamp 92 wide and spreads to 430. Its x must match the lamps' -236
        // and 236. The shift by (500, 917) around it undoes the (-500, -917) that clinic applies,
        // so these are ordinary room coordinates.
        const cone = `M${x - 46} -500H${x + 46}L${x + 215} 460Q${x} 640 ${x - 215} 460Z`;
        return fill(cone, down('#ffe2e8', '#fff2e4', '#fff8ec'));
      }),
    ),
  ),
];

/**
 * The lamps follow the multiplied light so that their own colours are not tinted by it.
 */
export const clinic = [
  fill(wall, '#8cb0dc'),
  fill(box(-500, -230, 1000, 160), '#5c8cc4') + band(-238, 14, '#e8f0ff'),
  chequer('#fff0dc', '#f0c4a8'),
  band(-88, 20, '#4a6cac'),
  drawers(-470, 5) + drawers(220, -1),
  at(0, -262, view('day') + windowFrame('#ffffff'), 0, 1.3, 0.9),
  form(box(-150, -440, 300, 72, 16), '#f0607c'),
  blend('multiply', at(-500, -917, lamplight)),
  each([-236, 236], ceilingLamp),
];

const veins = each(16, i =>
  at(
    -490 + luck(i) * 470,
    -900 + i * 50,
    line('M0 0l30 22l8 30l36 18m-44 -48l34 -6', '#9cc0d0', 2.4, 0.6),
    luck(i + 9) * 60,
  ),
);
const pilaster = (x: number) =>
  form(
    box(x - 30, -930, 60, 860),
    marble,
    line(`M${x - 14} -917V-110M${x} -917V-110M${x + 14} -917V-110`, '#b4d0dc', 3),
    { lean: '#4a80a0' },
  ) + each([-116, -500], y => part(box(x - 38, y, 76, 22, 5), gold));
const arch = 'M-410 -190V-330a76 76 0 0 1 152 0V-190Z';

/**
 * The city needs the same luck(i + 3) for a house and its lights: with 0.5 the roof is at -290 and
 * the lights stop at -270, 20 below it. The white strip comes after the gloom and ends at x 0,
 * where the yard's strip begins.
 */
export const hall = [
  fill(wall, '#cfe8ee') + veins,
  fill(box(-500, -220, 500, 150), teal) +
    each(4, i => line(box(-488 + i * 122, -198, 100, 96, 4), '#7ad8d0', 3)) +
    band(-228, 12, gold),
  chequer(marble, '#7cc8cc', -150),
  band(-86, 18, dark(teal)),
  at(0, -50, [
    form(
      arch,
      '#4a78c8',
      each(
        5,
        i =>
          fill(box(-412 + i * 32, -330 + luck(i + 3) * 80, 28, 150), '#2c4c94') +
          line(`M${-398 + i * 32} -200v-${110 - luck(i + 3) * 80}`, '#ffe9a8', 6, 1, '1 18'),
      ),
    ),
    rod(`${arch}M-334 -404V-190M-410 -320h152`, '#ffffff', 7),
  ]),
  pilaster(-470) + pilaster(-4),
  at(-120, -364, part(oval(0, 0, 46), gold) + flat(oval(0, 0, 35), '#ffffff') + line('M0 -24V0l16 10', '#35487c', 4)),
  fill('M-410 -70H-258L-60 700H-420Z', down([0, '#ffffff', 0.4], [1, '#ffffff', 0])),
  gloom('#7ca8d0'),
  fill(box(-7, -917, 7, 1834), '#ffffff'),
];

/** Straw that hangs over an edge. */
const thatch = (top: number, eave: number, colour: string) =>
  form(
    `M-520 ${top}V${eave}${each(26, i => `l14 ${16 + (i % 3) * 6}l8 -14l18 ${-2 - (i % 3) * 6}`)}V${top}Z`,
    colour,
    line(
      each(150, i => `M${luck(i) * 1000 - 500} ${top + luck(i + 300) * (eave - top)}l-5 34`),
      mix(colour, '#9a5a20', 0.5),
      3,
    ),
    { by: [0, -10] },
  );
const chaff = (count: number, top: number, height: number, colour: string) =>
  line(
    each(
      count,
      i => `M${luck(i + 5) * 1000 - 500} ${top + luck(i + 77) * height}l${14 + luck(i) * 10} ${luck(i + 2) * 12 - 6}`,
    ),
    colour,
    3,
    0.7,
  );
const lattice = (colour: string) =>
  form(
    box(-70, -62, 140, 124, 4),
    '#fff0c0',
    line(
      each(4, i => `M${i * 28 - 42} -62V62M-70 ${i * 25 - 37}H70`),
      colour,
      4,
    ),
  ) + rod(box(-70, -62, 140, 124, 4), colour, 9);
const beatenEarth = (colour: string) =>
  fill(floor, down(mix(colour, '#a86038', 0.25), pale(colour, 0.25))) +
  chaff(90, -40, 900, mix(colour, '#8a4828', 0.4)) +
  floorShade;

/**
 * The count is rounded up so that the row passes the right edge: from -10 it takes nine stones,
 * the last reaching 510. They end at -68, just over the seam with the floor.
 */
const footing = (colour: string, left: number) =>
  each(Math.ceil((500 - left) / 58), i => part(box(left + i * 58, -112, 56, 44, 14), mix(colour, '#a88070', luck(i))));

/**
 * The hanging harvest is painted before the shadow and the thatch, so the eave falls over its
 * upper part.
 */
export const yard = [
  fill(wall, down('#ff9c70', '#ffe0a8', '#ffe0a8')),
  dot(330, -740, 54, '#fff8d8') + forest(-640, 50, '#c87878'),
  fill(box(0, -460, 500, 390), '#e8ac68') + chaff(70, -420, 300, '#c08040'),
  beatenEarth('#f0c080'),
  footing('#c8a088', -10),
  at(316, -320, lattice('#9a5030')),
  at(180, -440, harvest('#ffc82c', 9)) + at(222, -440, harvest('#f0463a', 7)) + at(440, -440, harvest('#ffc82c', 12)),
  fill(box(0, -460, 500, 76), '#7a3020', 0.22),
  thatch(-640, -450, straw) + cap(-40, -640, 300, 50) + cap(240, -640, 300, 50),
  contact(440, 330, 110),
  form(
    'M340 330C330 200 400 120 450 110C520 130 560 220 550 330Q450 356 340 330Z',
    straw,
    line('M430 130l-50 90M450 130l-14 100M370 250l-8 60M420 260l-4 70', '#c08830', 3),
  ),
  spot(180, 380, 240, 180, '#fff4d0', 0.5),
  gloom('#e0a088'),
  fill(box(0, -917, 7, 1834), '#ffffff'),
];

/** Both in few strokes, for the card. */
export const sideBySide = [
  fill(wall, '#cfe8ee') + fill(box(-500, -220, 500, 150), teal) + chequer(marble, '#7cc8cc', -150),
  fill(box(0, -917, 500, 1834), '#e8ac68') + fill(box(0, floorLine, 500, 500), '#f8d498'),
  clip(box(0, -400, 500, 200), thatch(-420, -320, straw)) + line('M0 -400V300', '#ffffff', 14),
].join('');

const rafters = (colour: string) =>
  rod('M-500 -500L0 -800L500 -500M0 -800V-490M-220 -490L0 -680L220 -490', colour, 24) +
  band(-500, 36, colour) +
  each([-420, 420], x => form(box(x - 20, -464, 40, 400), colour));
/**
 * The view is clipped to the circle, and the frame then covers the cut edge. newCottage repeats
 * the centre (-130, -356) to put a flower on it, so both must move together.
 */
const moonWindow = (hour: 'day' | 'night', colour: string) =>
  at(-130, -356, clip(oval(0, 0, 88), view(hour)) + rod(`${oval(0, 0, 88)}M0 -88V88M-88 0H88`, colour, 9));
/**
 * The lower edge follows the outer rafters. Thatch clipped to it loses its straight eave, and the
 * rafters, painted afterwards, hide the cut.
 */
const gable = 'M-500 -917H500V-500L0 -800L-500 -500Z';

/**
 * Window, rafters, sack and jar stand where newCottage has them, so the two rooms line up when one
 * replaces the other.
 */
export const oldCottage = [
  fill(wall, '#a87050') + chaff(110, -780, 680, '#8a583c'),
  clip(gable, thatch(-930, -480, '#c09c58')),
  beatenEarth('#e0c090'),
  footing('#94786c', -510),
  rafters('#7a5040'),
  moonWindow('night', '#7a5040') + at(-130, -340, plank(210, 26), -16) + icicles(-190, -272, 120),
  at(130, -380, wallHole(), 0, 1.1) + at(-330, -390, wallHole(), 150, 0.7) + at(400, -464, cobweb(), 0, -1.2),
  line('M-400 -200l30 30l-8 34l26 40M20 -300l-16 40l14 30', '#5a3830', 3.4),
  fill(fluff(190, 70, 90, 14, 7) + fluff(-30, 110, 50, 10, 6), '#8a6048', 0.6),
  at(440, 120, sack()) + at(-440, 330, jar('broken')),
  gloom('#9078a0'),
];

/**
 * The cord goes down before the body and shows above and below it. The gold bars overlap the
 * oval's ends by 4, leaving no gap.
 */
const lantern = (x: number) =>
  at(x, -410, [
    spot(0, 0, 100, 90, '#fff0a0', 0.7),
    line('M0 -56V74', gold, 5),
    form(oval(0, 0, 44, 36), '#f0402e', spot(0, 2, 30, 30, '#ffe080') + line(oval(0, 0, 24, 36), '#d8482a', 2)),
    each([-42, 32], y => flat(box(-17, y, 34, 10, 3), gold)),
  ]);

/** Her straw and his teal. */
export const newCottage = [
  fill(wall, '#fff0d0'),
  clip(gable, thatch(-930, -480, '#ffd870')),
  fill(box(-500, -230, 1000, 160), teal) +
    each(9, i => line(box(-536 + i * 122, -206, 100, 104, 4), '#7ad8d0', 3)) +
    band(-238, 12, gold),
  chequer('#ffe2b0', '#f4b070'),
  band(-86, 18, dark(teal)),
  rafters('#c8502c'),
  moonWindow('day', teal) + at(-130, -356, flat(fluff(0, 0, 26, 26, 8), '#f0463a') + dot(0, 0, 10, '#fff0d0')),
  at(110, -376, [
    part(box(-84, -62, 168, 124, 6), gold) + flat(box(-72, -50, 144, 100, 2), '#d8f4f0'),
    each(['#8e3a62', '#ff8a2c', '#f0463a', '#6a58a8'], (colour, i) =>
      at(
        i * 34 - 51,
        0,
        flat('M-17 50Q-17 4 0 4T17 50Z', colour) +
          flat(oval(0, -8, 15), '#fbd2b0') +
          flat('M-15 -10a15 15 0 0 1 30 0Q0 -20 -15 -10Z', i < 3 ? '#6a3622' : '#ffffff') +
          line('M-5 -3q5 5 10 0', '#8a4038', 2),
      ),
    ),
  ]),
  each([-320, 310], lantern),
  form(oval(60, 330, 400, 130), '#2fb0ac', line(oval(60, 330, 370, 112), '#fff0d0', 7, 1, '1 18'), { by: [0, -6] }),
  at(440, 120, sack()) + at(-440, 330, jar('good')),
  sparkle(230, -330, 14) + sparkle(-10, -430, 12, gold),
  gloom('#f0b8a0'),
];
