// The place: dunes at noon, a gate in a red rock, and a pit of quicksand at the end of its dry channel.
import {
  at,
  box,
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
  mix,
  oval,
  pairs,
  part,
  poly,
  rod,
  shade,
  sparkle,
  spot,
} from '#art/brush.ts';
import { birds } from '#art/places/sky.ts';
import { doorway, ebb, stands } from '#levels/find/LevelVosk1_192/places.ts';
import { arch } from '../../assets/LevelPirn1/parts/LevelVosk1_192Doors.ts';

const sand = '#f6c470';
const rock = '#d2603c';
const shadow = '#a04a34';
const water = '#38c8e8';
/** The sun stands to the left. */
const fromLeft = { by: [-10, -8] } as const;

/**
 * x and top mark the left end of the flat summit; the foot at -100 reaches from x - 40 to x + w +
 * 50. The shade covers the right side from 0.62 of w onward and may be larger than the rock, since
 * the outline clips it. The light bands are 260 long, enough for a w of up to 170. top has to stay
 * above -170, or the shoulder drops below the foot.
 */
const mesa = (x: number, top: number, w: number, colour: string) => {
  const d = `M${x - 40} -100L${x - 8} ${top + 70}L${x} ${top}h${w}l10 66L${x + w + 50} -100Z`;
  return (
    fill(d, colour) +
    clip(
      d,
      fill(box(x + w * 0.62, top, 200, 300), '#9a6c9c', 0.25) +
        line(`M${x - 40} ${top + 26}h260M${x - 40} ${top + 60}h260`, '#fff0dc', 6, 0.3),
    )
  );
};

/**
 * The mesas end in a straight line at -100, and the dunes that open desert cover it. The sky
 * therefore has to be drawn before the desert.
 */
export const sky = [
  fill(box(-500, -917, 1000, 860), down([0, '#0c9cc4'], [0.5, '#2cccd4'], [0.76, '#8cecdc'], [0.92, '#f0fad8'])),
  each(
    [
      [-420, -700, 260],
      [-120, -630, 200],
      [-200, -810, 300],
    ],
    ([x, y, w]) => fill(box(x, y, w, 12, 6) + box(x + w * 0.3, y + 18, w * 0.8, 9, 5), '#ffffff', 0.35),
  ),
  birds(130, -592),
  mesa(-480, -250, 100, '#e4a488'),
  mesa(-150, -270, 70, '#e8b49c'),
  mesa(-300, -200, 90, '#ecc0a4'),
];

/** Lit up to its crest, which winds down from x, y. */
const dune = (x: number, y: number, w: number, h: number, colour: string) => {
  // The sheltered side runs from the crest to x + w, y + h. Both the dune and its shaded face are
  // built on this one string, so their edges coincide: for the dune at -400, -168 it ends at -100,
  // -68.
  const lee = `Q${x + w * 0.4} ${y + h * 0.5} ${x + w} ${y + h}`;
  return (
    fill(`M${x - w} ${y + h}Q${x - w * 0.3} ${y + h * 0.1} ${x} ${y}${lee}Z`, colour) +
    fill(
      `M${x} ${y}${lee}H${x + w * 0.1}C${x + w * 0.3} ${y + h * 0.6} ${x - w * 0.16} ${y + h * 0.5} ${x} ${y}Z`,
      mix(colour, '#c8683c', 0.38),
    )
  );
};
/** A low wave of sand: a lit crest, and shade that fades out toward `foot`. */
const swell = (crest: string, foot: number) =>
  fill(
    `${crest}V${foot + 90}H${crest.slice(1, crest.indexOf(' '))}Z`,
    down([0, '#dc8c44', 0.5], [0.75, '#dc8c44', 0]),
  ) + line(crest, '#ffe8a8', 4);
/**
 * Ripples grow as they come nearer: with 26 from -50 over 660, the one at i = 13 lies at y = 280
 * with size 0.85, and sizes go from 0.6 to just under 1.1. top is part of the number given to
 * luck, so calls with different tops do not feed it the same series.
 */
const ripples = (count: number, top: number, depth: number) =>
  each(count, i =>
    at(
      luck(i + top) * 1000 - 500,
      top + (i / count) * depth,
      line('M-40 0q20 -9 40 0t40 0M-16 13q18 -7 36 0', '#dc9a4c', 3, 0.7),
      0,
      0.6 + (i / count) * 0.5,
    ),
  );
/**
 * Corners, rounding and depth are all fractions of r, so the stone keeps its shape at any size.
 * Its colour depends on x + y and its tilt on y - x, which means that moving a boulder can change
 * its look as well. A luck of 0 tilts it by -15, 0.5 leaves it upright.
 */
const boulder = (x: number, y: number, r: number) =>
  at(
    x,
    y,
    form(
      poly(
        [
          [-r, r * 0.5],
          [-r * 0.9, -r * 0.3],
          [-r * 0.3, -r * 0.75],
          [r * 0.6, -r * 0.6],
          [r, r * 0.1],
          [r * 0.8, r * 0.65],
          [0, r * 0.8],
        ],
        r / 3,
      ),
      mix(rock, '#ec9460', luck(x + y)),
      '',
      { by: [-r / 6, -r / 4] },
    ),
    luck(y - x) * 30 - 15,
  );
/**
 * The outer leaves come first and the upright one last, so the middle lies in front. The list of
 * angles needs one entry for each of the 7 leaves. Since sides alternate with i, leaves to the
 * right are light and the others darker.
 */
const tuft = (x: number, y: number, size: number) =>
  at(
    x,
    y,
    each(7, i =>
      at(
        0,
        0,
        part('M-7 0Q-10 -34 0 -62Q10 -34 7 0Z', i % 2 ? '#58b088' : '#3c9478'),
        [-66, 66, -42, 42, -20, 20, 0][i],
      ),
    ),
    0,
    size,
  );

/**
 * Used for the far edge of the pit in desert and for the near edges in bank, so the two, drawn in
 * separate layers, read as one stone rim.
 */
const rim = '#e48450';
const ledge = { by: [-3, -9], lip: 0.45 } as const;
const joints = (d: string) => line(d, '#a04434', 2.6);

/**
 * One outline for the dry bed in desert and for the water in pool, so the stream fills its bed
 * exactly. It runs down to 200, past the pit's upper edge at 184, and the pit drawn over it hides
 * the end.
 */
const channel = 'M92 -74H198Q214 40 176 110Q160 150 168 200H72Q66 140 88 96Q112 30 92 -74Z';
/**
 * The shaft behind the sand and water. The surfaces of quicksand and pool are 2 wider on each
 * side, so no line of brick shows along their edges.
 */
const pit = box(-192, 184, 384, 480, 70);
/**
 * Nine diamonds, 44 apart and centred on the pit, at y = 292, the middle of the dark band that
 * desert lays from 276 to 308.
 */
const mural = each(9, i => at(i * 44 - 176, 292, flat('M0 -13L15 0L0 13L-15 0Z', i % 2 ? '#ffd86a' : '#3cc8c0', 1.4)));

/**
 * Painted from the horizon forward, and everything in the pit has to come before the rim. swell
 * reads its start from the crest string, between the M and the first space, to close the shape:
 * 'M-500 10Q...' gives H-500, so crests must keep that form. The channel's cross lines move
 * further apart toward the player, and the last, at about 211, is cut off by the clip. The bricks
 * are 10 rows of 6, with odd rows moved by 38, half of their step of 76.
 */
export const desert = [
  dune(-400, -168, 300, 100, '#f4c888'),
  dune(-90, -150, 260, 90, '#f8cc80'),
  fill('M-500 -84Q-300 -120 -100 -84T500 -90V660H-500Z', down('#fad488', sand, '#efb058')),
  swell('M-500 10Q-330 -30 -200 50T100 120', 60) +
    swell('M160 130Q330 50 500 90', 150) +
    swell('M-500 330Q-360 290 -200 340', 380) +
    swell('M200 350Q360 300 500 340', 400),
  ripples(26, -50, 660),
  fill('M230 -60L500 -70V70Q380 60 300 10Q240 -10 230 -60Z', shadow, 0.22),
  fill(channel, '#dc9c58') +
    clip(
      channel,
      line(
        each(8, i => `M40 ${i * i * 2.6 + i * 20 - 56}h200`),
        '#b8743c',
        2.6,
      ),
    ) +
    rod('M92 -74Q112 30 88 96Q66 140 72 190M198 -74Q214 40 176 110Q160 150 168 190', '#f4dcb0', 9),
  fill(pit, '#8c4038'),
  clip(pit, [
    each(60, i =>
      fill(
        box((i % 6) * 76 - 230 + (Math.floor(i / 6) % 2) * 38, 188 + Math.floor(i / 6) * 30, 71, 25, 5),
        mix('#b0543c', '#c8704c', luck(i)),
      ),
    ),
    fill(box(-200, 276, 400, 32), '#6c3448') + mural,
    fill(box(-200, 184, 400, 280), down([0, '#4a2040', 0.1], [1, '#4a2040', 0.45])),
  ]),
  form(
    'M-214 232L-208 186L-160 162L-84 166L-40 158L48 164L74 180L68 200L-60 196L-150 200L-180 236Z',
    rim,
    joints('M-160 162l10 38M-84 166l4 30M-10 160l-4 38'),
    ledge,
  ),
  form('M166 178L200 176L218 232L184 238L166 204Z', rim, '', ledge),
  boulder(330, -6, 34) + boulder(372, 10, 22) + tuft(274, 6, 0.6) + tuft(-446, 200, 0.9) + tuft(430, 300, 1),
  // every thing has its place: a slab, a rug, a burrow
  contact(-276, 156, 84, shadow),
  form('M-366 104L-362 146L-326 164L-222 160L-190 136L-188 100Z', '#8c3c3c', joints('M-326 130v34M-222 130v30')),
  form(poly([-370, 106, -334, 70, -226, 64, -184, 100, -222, 140, -328, 144], 8), '#b8503c', '', ledge),
  at(
    -300,
    268,
    [
      line(
        each(9, i => `M${i * 15 - 60} -66v132`),
        '#fff0d0',
        4,
      ),
      form(
        box(-68, -56, 136, 112, 5),
        '#1c9c9c',
        line('M-70 -40h140M-70 40h140', '#ffd86a', 7) + fill(poly([0, -26, 44, 0, 0, 26, -44, 0]), '#147480'),
        { by: [2, -3] },
      ),
    ],
    -7,
    1,
    0.9,
  ),
  form(oval(-290, 466, 76, 24), '#d89858') + form(oval(282, 486, 46, 14), '#d89858'),
  boulder(352, 484, 12) + boulder(336, 500, 8) + boulder(-196, 34, 9) + boulder(-176, 44, 6),
  form(fluff(296, 290, 68, 22, 9), '#c88448', fill(oval(296, 286, 48, 12), '#5a2c30')),
];

/**
 * x, y is the foot of the trunk. One leaf shape is turned six ways around a point just above the
 * trunk's end at 4, -104.
 */
const palm = (x: number, y: number, size: number) =>
  at(
    x,
    y,
    rod('M0 0Q14 -50 4 -104', '#b07844', 9) +
      each([-150, -105, -60, -20, 190, 25], turn => at(4, -106, part('M0 0Q30 -24 62 6Q30 -4 0 0Z', '#3cb45c'), turn)),
    0,
    size,
  );
/**
 * Drawn around the doorway's own origin and cut to the arch. The last line follows the same arch,
 * so its outer half is clipped away and 9 units remain as shade along the inner edge.
 */
const oasis = clip(arch, [
  fill(box(-120, -140, 240, 280), down('#58d8e8', '#f0fcd8')),
  fill('M-120 20Q-50 -14 20 16T120 6V140H-120Z', '#8cd860'),
  fill('M-90 56Q0 24 90 56Q96 84 50 96L54 140H-54L-46 96Q-100 84 -90 56Z', water),
  palm(-70, 44, 1) + palm(62, 36, -0.8),
  line(arch, '#5a2c3c', 18, 0.35),
]);

/**
 * Written in scene coordinates, unlike the doorway, which gate moves into place.
 */
const cliff =
  'M-56 -56L-44 -150L-24 -176L-30 -300L-8 -330L0 -396L56 -430L210 -440L236 -476L300 -484L318 -610L350 -690L440 -706L520 -680V-30Q380 -24 300 -52V-72H0V-52Z';
/**
 * The bands run from -60 to 670, beyond the cliff on both sides, so its whole width is striped.
 * Their thickness repeats as 14, 23, 32 while the colours alternate, so the full pattern returns
 * only after six bands.
 */
const strata = each(9, i =>
  line(`M-60 ${i * 72 - 660}q140 22 290 4t300 10`, i % 2 ? '#ec8c54' : '#b4483a', 14 + (i % 3) * 9, 0.75),
);
const frame = 'M-150 146V-54Q-150 -172 0 -172Q150 -172 150 -54V146Z';

/**
 * Frame, oasis, keystone and foot blocks form one group at doorway and move with it; the cliff
 * does not. In the group the oasis comes after the frame and covers the middle, where the stone
 * joints would otherwise meet at 0, 0.
 */
export const gate = [
  form(
    cliff,
    rock,
    [
      strata,
      fill('M380 -700L400 -500L352 -400L378 -240L344 -30H520V-720Z', '#6c2848', 0.26),
      line(
        'M318 -600l30 30l-6 50M236 -470l14 50M330 -330l-16 50l20 40M430 -420l-14 70l18 50M56 -428l6 30',
        '#8c3434',
        3,
      ),
    ],
    fromLeft,
  ),
  at(doorway.x, doorway.y, [
    form(
      frame,
      '#f8dca8',
      line('M-150 90h300M-150 30h300M-150 -30h300M-146 -100L0 0L146 -100M-80 -170L0 0L80 -170', '#c8945c', 3),
      fromLeft,
    ),
    oasis,
    part(poly([-26, -184, 26, -184, 18, -142, -18, -142], 4), '#2cb8b0', flat(oval(0, -164, 8), '#ffd86a')),
    each([-166, 52], x => part(box(x, 138, 114, 26, 6), '#f0cc90')),
  ]),
];

/**
 * The rings, the lip and the ripple in pool are centred on this x, so they follow the place where
 * the woman stands, while the pit and its walls stay fixed.
 */
const { x: middle } = stands.stuck;
/** Where the sand closes around her at first. */
const waist = 500 - 8 * ebb;
const bog = '#c8923c';
/**
 * Starts at 222, below the pit's upper edge, so some brick stays visible above the sand. The
 * pool's surface starts at 340, which bares 118 more of the shaft.
 */
const surface = box(-194, 222, 388, 460, 64);

/**
 * A single string, not a list, because quicksandLip clips the same drawing again. Seven ovals go
 * from the largest to the smallest, each covering the middle of the one before, and bubbles and
 * outline follow on top.
 */
export const quicksand =
  fill(surface, bog) +
  clip(surface, [
    each(7, i => {
      // From ring to ring the centre rises 13 while the radii shrink by 34 and 29, so the rings
      // lie 42 apart in front and 16 apart at the back, as on a level surface seen at a slant. At
      // i = 0 the radii are 280 by 194, at i = 6 they are 76 by 20, centred on waist - 8.
      const ring = oval(middle, waist - 8 + (6 - i) * 13, 76 + (6 - i) * 34, 20 + (6 - i) * 29);
      return (
        fill(ring, mix('#e0b054', '#a06c30', i / 7)) +
        line(ring, i % 2 ? '#f8dc8c' : '#8c5a2c', 4, 0.8, `${150 + i * 20} 36`)
      );
    }),
    each(
      [
        [-130, 380, 13],
        [118, 410, 16],
        [-66, 462, 11],
        [146, 296, 9],
        [40, 500, 13],
      ],
      ([x, y, r]) => part(`M${x - r} ${y}a${r} ${r} 0 0 1 ${2 * r} 0q${-r} 6 ${-2 * r} 0Z`, '#ecc468'),
    ),
  ]) +
  line(surface, '#f4d484', 5);

/**
 * The front edge of the hole around her: it dips from waist - 12 at the sides to waist + 1 in the
 * middle. quicksandLip repeats the sand below this curve over her legs, so the pattern continues
 * without a seam. That patch ends at -116 and 116, which is wide enough while middle stays within
 * 44 of 0.
 */
const lip = `M${middle - 72} ${waist - 12}Q${middle} ${waist + 14} ${middle + 72} ${waist - 12}`;
/** What lies before her legs. */
export const quicksandLip =
  clip(`${lip}H116V548H-116V${waist - 12}Z`, quicksand) +
  form(`${lip}l16 4Q${middle} ${waist + 44} ${middle - 88} ${waist - 8}Z`, '#e0b054', '', {
    by: [0, -5],
    w: 0,
    lip: 0.6,
  }) +
  line(lip, '#7c4c28', 3);

/**
 * Stream, pool, fall, foam, in that order. The fall starts at 190, where the channel is about as
 * wide as it is, and ends at 360, under the pool's surface at 340; the foam at 362 then hides its
 * straight lower edge.
 */
export const pool = [
  clip(
    channel,
    fill(channel, water) + line('M130 -60q10 50 0 90M168 -10q0 50 -22 96M116 100q-14 40 -8 80', '#ffffff', 5, 0.7),
  ),
  fill(box(-194, 340, 388, 300, 60), down('#1c9cd8', water, '#7cecec')),
  fill('M74 190H166L172 360H68Z', down(water, '#b4f4fc')) +
    line('M94 200v110M122 220v120M148 196v90', '#ffffff', 5, 0.7),
  form(fluff(120, 362, 62, 16, 9), '#ffffff', '', { lean: '#58a8e0', w: 0 }),
  each(pairs([-120, 400, -20, 384, 110, 440, -130, 520, 70, 550]), ([x, y]) =>
    line(`M${x - 30} ${y}q15 9 30 0t30 0`, '#ffffff', 4, 0.8),
  ),
  line(oval(middle, 488, 84, 20), '#ffffff', 4, 0.8),
  sparkle(-70, 430, 13) + sparkle(150, 490, 11),
];

/** The pit's near rim and the dune before it. */
export const bank = [
  form(
    'M-178 226L-214 220L-222 290L-212 340L-226 410L-216 470L-232 540L-190 600L-128 590L-158 520L-178 470L-174 400L-186 340L-180 290Z',
    rim,
    joints('M-222 290l42 4M-226 410l52 -8M-216 470l38 4M-232 540l72 -16'),
    ledge,
  ),
  form(
    'M180 230L216 222L214 300L228 360L218 430L234 500L226 580L126 596L150 530L176 490L182 420L174 350L184 300Z',
    rim,
    joints('M214 300l-30 2M228 360l-54 -8M234 500l-58 -10'),
    ledge,
  ),
  boulder(-204, 348, 22) + boulder(208, 432, 26) + tuft(-196, 232, 0.5) + tuft(196, 524, 0.7),
  form('M-520 560Q-360 520 -220 572Q0 620 220 572Q380 520 520 550V940H-520Z', '#eca850', ripples(12, 640, 260), {
    by: [0, 14],
    lip: 0,
    w: 0,
    lean: '#fff0c0',
  }),
  each(
    [
      [-190, 574, 46],
      [-104, 600, 34],
      [-20, 606, 52],
      [66, 610, 28],
      [116, 594, 38],
      [196, 580, 50],
    ],
    ([x, y, r]) => boulder(x, y, r),
  ),
  tuft(-330, 650, 1.4) + tuft(320, 680, 1.7) + boulder(410, 700, 56),
];

const green = '#3ca868';
/**
 * Drawn around its foot. The arms come before the trunk, which hides the place where they join,
 * and each flower sits 12 above the end of its arm: -68 and -80 on the left, -82 and -94 on the
 * right.
 */
export const cactus = at(-100, -12, [
  contact(0, 0, 36, shadow),
  rod('M0 -36H-26Q-40 -36 -40 -52V-68M0 -52H26Q40 -52 40 -66V-82', green, 18),
  form('M-20 0V-98a20 20 0 0 1 40 0V0Q0 6 -20 0Z', green, line('M-7 -108V0M7 -108V0', shade(green), 2.4), {
    by: [-5, -3],
  }),
  each(pairs([-40, -80, 40, -94]), ([x, y]) => flat(fluff(x, y, 8, 7, 5), '#ff7aa8', 1.4) + dot(x, y, 3, '#ffe070')),
]);

/** Added to the picture: a glow, and a beam on the ice. */
export const sunshine =
  spot(-128, -384, 190, 190, '#ff9010', 0.4) +
  fill('M-90 -430L280 -330L240 -60L20 -70L-150 -330Z', down([0, '#ff9c20', 0.26], [1, '#ff9c20', 0.03]));
