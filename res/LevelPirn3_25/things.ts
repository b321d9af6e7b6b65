// What the neighbours can spare, and the piece of ladder that each thing becomes.
import {
  at,
  type Body,
  box,
  cap,
  dot,
  each,
  edge,
  fill,
  flat,
  fluff,
  form,
  line,
  luck,
  oval,
  pale,
  part,
  rod,
  sparkle,
} from '#art/brush.ts';
import { personOf } from '#art/people/look.ts';
import { drawn, faceParts } from '#art/people/parts.ts';
import { icicles } from '#art/places/terrain.ts';
import { ladderX } from '#levels/drama/LevelPirn3_25/places.ts';
import {
  barbell,
  blond,
  boot,
  braid,
  bristles,
  brush,
  coil,
  looks,
  mane,
  plait,
  rope,
} from '../../assets/LevelPirn1/parts/LevelPirn3_25.ts';

/**
 * Names and values pair up by position, so a new colour must take the same place in both lists.
 */
const [wood, pipeBlue, cloth, cane, stem, leafGreen] = [
  '#e8b060',
  '#4fb0f0',
  '#ffd040',
  '#b8d858',
  '#8a6a34',
  '#4cc058',
];

/** On 0, 0, its strands falling to all sides. */
const mopHead =
  each([-4, 4, -3, 3, -2, 2, -1, 1, 0], i =>
    rod(`M${i * 3} 0Q${i * 12} 20 ${i * 11} ${84 - i * i + luck(i) * 10}`, i % 2 ? '#bcd8f8' : '#ffffff', 9),
  ) + part(box(-24, -14, 48, 26, 8), '#e8483c');

const pipe = (d: string) => rod(d, pipeBlue, 24);
/**
 * It is 38 tall and the pipe 24 thick, so it juts out 7 on either side. An upright pipe needs a
 * turn of 90.
 */
const collar = (x: number, y: number, turn = 0) => at(x, y, part(box(-8, -19, 16, 38, 4), '#dfe6f4'), turn);
/**
 * The spokes reach 20 from the middle and the ring covers 18.5 to 25.5, so painting the ring
 * second hides their ends. The hub then covers the crossing.
 */
const valve = (x: number, y: number) =>
  at(
    x,
    y,
    rod('M-20 0H20M0 -20V20', '#e8483c', 4) + rod(oval(0, 0, 22), '#e8483c', 7) + part(oval(0, 0, 7), '#ffc83d'),
  );

/**
 * Dashes of 0.1 with gaps of 26 show as a row of dots as wide as the line, provided the line ends
 * are round.
 */
const dots = (d: string, width: number) => line(d, '#e8483c', width, 1, '0.1 26');
const knot = (x: number, y: number, colour: string) =>
  part(oval(x, y, 19, 16), colour, line(`M${x - 10} ${y - 12}q12 10 6 26`, edge(colour), 2));

/**
 * Centred on x, y. Joints start 26 from the left end and repeat every 62: a length of 208 rounds
 * to three, at -78, -16 and 46. They stand out by 2 above and below the cane.
 */
const bamboo = (x: number, y: number, length: number, turn = 0, thick = 17) =>
  at(
    x,
    y,
    rod(`M${-length / 2} 0h${length}`, cane, thick) +
      each(Math.round(length / 62), i =>
        flat(box(26 - length / 2 + i * 62, -thick / 2 - 2, 6, thick + 4, 3), '#88b040', 1.6),
      ),
    turn,
  );

/**
 * The stalk end is at 0, 0, so `turn` swings the leaf about the point where it is attached: 24
 * points right and down, 156 left and down.
 */
const leaf = (x: number, y: number, turn: number, size = 1) =>
  at(
    x,
    y,
    part('M0 0C4 -26 36 -24 52 0C36 24 4 26 0 0Z', leafGreen, line('M2 0H42', pale(leafGreen, 0.6), 2.2)),
    turn,
    size,
  );
const gourd = (x: number, y: number) =>
  at(x, y, part('M-6 0C-20 6 -16 22 -10 26C-32 40 -20 66 0 66C20 66 32 40 10 26C16 22 20 6 6 0Z', '#ffc83d'));
/**
 * Grows down by 52 for each wave, so four waves from -104 end at 104, the height of a ladder
 * piece. `waves` must be at least 1, because `repeat` throws on a negative count.
 */
const vine = (x: number, y: number, waves: number) => {
  // Each `t0 52` mirrors the curve before it, so a strand bulges to one side, then the other. The
  // two strands start on opposite sides.
  const strand = (side: number) =>
    rod(`M${x} ${y}q${side * 20} 26 0 52${'t0 52'.repeat(waves - 1)}`, side > 0 ? stem : '#6a9a3c', 12);
  return strand(1) + strand(-1);
};

/** 120 high on 0, 0; its label shows what it does. */
const bottle = [
  part(box(-7, -116, 14, 26, 2), '#ffc83d') + part('M-26 -124h38q6 0 6 6v6h-44Z', '#ffc83d'),
  form(
    'M-14 -94h28v8C40 -80 40 -60 38 -12Q38 0 26 0H-26Q-38 0 -38 -12C-40 -60 -40 -80 -14 -86Z',
    '#ff8ac0',
    [
      fill(box(-25, -68, 50, 58, 10), '#ffffff'),
      flat('M0 -62C-20 -62 -14 -36 -22 -18Q0 -10 22 -18C14 -36 20 -62 0 -62Z', blond, 1.4) + dot(0, -44, 9, '#fad0b2'),
      line('M-31 -64v40', '#ffffff', 4, 0.7) + line('M30 -80l-10 8l8 6l-4 8', '#8a2c5c', 2),
    ],
    { by: [4, -3] },
  ),
].join('');

/**
 * Sizes follow `w` and `h`, so one drawing serves both the large unit and the ladder's small ones.
 * The width must exceed the height by at least 38, or the blue panel passes the right edge.
 */
const cooler = (w: number, h: number) => {
  // The fan keeps 14 clear above and below and 18 on the left. For 216 by 134, x is -37 and r is
  // 53, so it spans -90 to 16.
  const [x, r] = [h / 2 - w / 2 + 4, h / 2 - 14];
  return form(box(-w / 2, -h / 2, w, h, 12), '#f0f2fa', [
    flat(oval(x, 0, r), '#56648f'),
    each(3, i =>
      at(
        x,
        0,
        fill(`M0 0Q${r * 0.9} ${-r * 0.6} ${r * 0.86} ${r * 0.2}Q${r * 0.4} ${r * 0.5} 0 0Z`, '#b8c8ec'),
        i * 120,
      ),
    ),
    line(`${oval(x, 0, r * 0.66)}${oval(x, 0, r * 0.33)}M${x - r} 0h${2 * r}M${x} ${-r}v${2 * r}`, '#ffffff', 1.8, 0.8),
    each(4, i => line(`M${x + r + 16} ${i * r * 0.3 - 4}H${w / 2 - 16}`, '#9aa6cc', 4)),
    fill(box(x + r + 14, -r, 34, 12, 4), '#3b86d4'),
  ]);
};

/** They hang from 0, 0, frozen stiff. */
const longJohns = (colour: string) =>
  form(
    'M-44 0H44L56 176H18L0 58L-18 176H-56Z',
    colour,
    line('M-46 12H46M-58 164h44M14 164h44', '#fff3dc', 14) +
      each(8, i => dot((i % 2 ? 1 : -1) * (22 + i * 2), 38 + i * 15, 5, '#fff3dc')),
  );
const jumper = (colour: string) =>
  form(
    'M-20 0Q0 16 20 0L52 4L80 104L56 112L42 60V132H-42V60L-56 112L-80 104L-52 4Z',
    colour,
    line('M-44 56l11 -12l11 12l11 -12l11 12l11 -12l11 12l11 -12l11 12', '#fff3dc', 6) +
      line('M-44 128H44', '#fff3dc', 12),
  );
const peg = (x: number, y: number) => part(box(x - 5, y - 14, 10, 28, 3), '#ffc83d');
/**
 * The curve falls half as far as its control point: a dip of 28 sags 14 in the middle, and 4 sags
 * 2. The ends stay put, so the two pictures of the line match there.
 */
const washingLine = (dip: number) =>
  line(`M-58 -108Q150 ${dip - 108} 358 -108`, '#7a5444', 4) +
  dot(-58, -108, 6, '#7a5444') +
  dot(358, -108, 6, '#7a5444');

/**
 * Later parts of a list cover earlier ones: the collars hide the pipe's ends, and the pegs overlap
 * the garments. The garments and their line are separate entries in matching coordinates, with
 * pegs at 58 and 276 in the taut line too, so move them together.
 */
export const things = {
  level89_mop: at(
    -32,
    330,
    [rod('M0 -330V0', wood, 13), rod('M0 -332v34', '#e8483c', 16), at(0, 0, mopHead, 0, 1.1)],
    3,
  ),
  barbell: at(195, 280, barbell, 0, 1.04),
  level89_water_pipe: [
    pipe('M-56 -420V-370Q-56 -340 -26 -340H104Q134 -340 134 -310V-290'),
    collar(-56, -420, 90) + collar(-14, -340) + collar(94, -340) + collar(134, -288, 90),
    cap(-8, -354, 96, 12) + rod('M40 -352v-22', '#dfe6f4', 8) + valve(40, -390),
    flat('M134 -272q16 22 0 30q-16 -8 0 -30Z', '#bfeaff'),
  ],
  level89_foot: at(50, 270, boot, 0, -1),
  level89_curtain:
    form(
      'M-52 -432H92C90 -360 110 -300 140 -196Q112 -168 88 -184Q60 -156 34 -178Q6 -156 -20 -182Q-44 -170 -56 -190C-40 -270 -52 -350 -52 -432Z',
      cloth,
      each(5, i => dots(`M${-38 + i * 29} ${-414 + (i % 2) * 13}Q${-36 + i * 28} -300 ${-38 + i * 38} -180`, 10)) +
        line('M-22 -430Q-16 -300 -20 -182M20 -430Q20 -300 34 -178M60 -430Q62 -300 88 -184', '#c88420', 4, 0.5),
    ) + each(5, i => line(oval(-44 + i * 32, -433, 5, 9), '#fff3dc', 3.4)),
  brush: at(96, 222, brush, -12),
  box_level89_clothes_drying_pole_2: [
    bamboo(140, -290, 430, 0, 24) + leaf(316, -296, -30, 0.7) + leaf(312, -290, 40, 0.7),
    each([20, 120, 220], x => line(`M${x} -262v-18c-16 -8 -8 -30 4 -24M${x} -262l-34 26h68Z`, '#ffb8d8', 4.4)),
  ],
  level89_cosmetic: at(-4, 254, bottle, 0, 1.14),
  bianzi: at(180, 130, braid, 0, -1.05),
  toufa: at(200, 140, mane, 0, -0.9, 1) + knot(236, 84, '#ef5a7a'),
  wish: [
    form(fluff(60, -70, 96, 62, 11), '#ffffff', '', { lean: '#8a70c0' }) +
      each(
        [
          [96, 8, 10],
          [108, 28, 6],
        ],
        ([x, y, r]) => flat(oval(x, y, r), '#ffffff'),
      ),
    at(6, -38, bottle, 0, 0.52) + line('M34 -66h22m-8 -8l8 8l-8 8', '#8a70c0', 4),
    at(122, -88, mane + drawn(personOf(looks.nv2), { mood: 'content' }, ...faceParts), 0, 0.28),
  ],
  level89_air_conditioner_2: [
    rod('M-36 -276v14M120 -276v14', '#8f9cc4', 10),
    at(42, -340, cooler(216, 134)),
    cap(-62, -408, 208, 16),
    icicles(-20, -272, 120, 16),
  ],
  level89_vine: [
    vine(304, -200, 9),
    each(11, i => leaf(304, -180 + i * 42, i % 2 ? 24 : 156, 1.1)),
    gourd(338, -60) + gourd(272, 110),
  ],
  level89_line: at(64, 204, coil),
  level89_clothes_1: [
    at(92, -96, longJohns('#e8483c')) + at(240, -96, jumper('#3fae6c')),
    peg(58, -98) + peg(126, -96) + peg(204, -96) + peg(276, -98),
    icicles(40, 80, 32, 20) + icicles(112, 80, 32, 20),
  ],
  level89_clothes_2: washingLine(28),
  level89_clothes_2_ok: washingLine(4) + peg(58, -108) + peg(276, -108),
};

/**
 * Heights measured from the middle of a piece; 36 is left beyond the outer rungs, up to -104 and
 * 104.
 */
export const rungs = [-68, 0, 68];
/**
 * Rungs go down first, then the rails over their ends, then `more` on top. A rail may be a string
 * or a list of strings; wrapping, flattening one level and joining makes either into one string. A
 * list nested deeper would be joined with commas.
 */
const piece = (rail: (x: number) => Body, rung: (y: number, i: number) => string, more = '') =>
  at(ladderX, 0, [each(rungs, rung), each([-68, 68], x => [rail(x)].flat().join('')), more]);
const upright = (x: number) => `M${x} -104V104`;
/**
 * The ends lie on the middle of the rails. The curve drops half of `sag`, so 30 hangs 15 low and 0
 * is straight.
 */
const across = (y: number, sag = 0) => `M-68 ${y}q68 ${sag} 136 0`;

/**
 * Two ladders bypass `piece`: the barbells must lie in front of their uprights, and the long johns
 * are a single shape with two legs. Behind those legs the rungs are lowered by 16, because the red
 * waistband reaches down to -70 and would cover part of a rung at -68.
 */
export const stairs = {
  level89_stairs_2: at(
    ladderX,
    0,
    each([-68, 68], x => rod(upright(x), '#dfe6f4', 12)) + each(rungs, y => at(0, y, barbell, 0, 0.6, 0.56)),
  ),
  level89_stairs_4: piece(
    x => rod(upright(x), wood, 13) + at(x, 50, mopHead, 0, 0.62),
    y => rod(across(y), wood, 12),
  ),
  level89_stairs_5: piece(
    x => at(x * 0.86, 112, boot, 0, Math.sign(x) * 0.66, 0.96),
    y => rod(across(y, 10), '#ffe08a', 8),
  ),
  level89_stairs_6: piece(
    x => rod(upright(x), pipeBlue, 19) + collar(x, -100, 90) + collar(x, 100, 90),
    y => rod(across(y), pipeBlue, 16),
    valve(68, -34),
  ),
  level89_stairs_8: piece(
    x => rod(upright(x), '#d8483c', 14) + at(x, -48, bristles, 0, 0.62),
    y => rod(across(y + 14), '#2fb8a8', 13),
  ),
  level89_stairs_9: piece(
    x => [rod(upright(x), cloth, 22), dots(upright(x), 9), each(rungs, y => knot(x, y, cloth))],
    y => rod(across(y, 16), cloth, 17) + dots(across(y, 16), 8),
  ),
  level89_stairs_10: piece(
    x => bamboo(x, 0, 208, 90),
    y => bamboo(0, y, 170, 0, 14),
    leaf(68, -30, -50, 0.7),
  ),
  level89_stairs_11: piece(
    x => plait(12, t => [x, t * 200 - 100], 7),
    y => line(across(y, 30), '#d8ac60', 3, 1, '50 8'),
  ),
  level89_stairs_12: piece(
    x => [
      rod(upright(x), blond, 24),
      line(upright(x), pale(blond, 0.7), 5, 1, '30 20'),
      each(rungs, y => knot(x, y, '#ef5a7a')),
    ],
    y => rod(across(y, 12), blond, 18),
    sparkle(0, -30, 14),
  ),
  level89_stairs_13: piece(
    x => rod(upright(x), '#e08a50', 12),
    () => '',
    at(0, -54, cooler(150, 88)) + at(0, 54, cooler(150, 88)),
  ),
  level89_stairs_14: piece(
    x => vine(x, -104, 4) + each(4, i => leaf(x, i * 50 - 84, i % 2 ? 30 : 150, 0.66)),
    y => rod(across(y, 14), '#6a9a3c', 13),
  ),
  level89_stairs_15: piece(
    x => rope(upright(x), 13) + each(rungs, y => knot(x, y, '#f0cc84')),
    y => rope(across(y, 18)),
  ),
  level89_stairs_16: at(ladderX, 0, [
    each(rungs, y => rod(across(y + 16), '#3fae6c', 20) + line(across(y + 16), '#fff3dc', 5, 1, '8 12')),
    form(
      'M-84 -108H84V108H52V-70H-52V108H-84Z',
      '#e8483c',
      line('M-90 -102H90M-90 100H90', '#fff3dc', 14) + line('M-68 -70V90M68 -70V90', '#fff3dc', 9, 1, '0.1 28'),
    ),
  ]),
  level89_stairs_17: piece(
    x => each(3, i => at(x, 106 - i * 70, bottle, i % 2 ? 8 : -7, 0.58)),
    y => line(across(y, 24), '#ffb8d8', 4, 1, '44 10'),
  ),
};
