// What the woman of office 4 can wear, on her and on the cards. All is drawn from her hip; of a pair, summer comes first.
import {
  at,
  box,
  dot,
  each,
  edge,
  fill,
  flat,
  fluff,
  form,
  line,
  oval,
  type Point,
  pairs,
  pale,
  part,
  rod,
  shade,
  sparkle,
} from '#art/brush.ts';
import { blossom } from '#art/people/hair.ts';
import { type Grip, hand } from '#art/people/limbs.ts';
import { type Look, personOf } from '#art/people/look.ts';
import { drawn } from '#art/people/parts.ts';

/**
 * Names and values are matched by position, so a new colour must be added at the same place in
 * both lists.
 */
const [teal, red, mustard, lemon, pink, navy, wool] = [
  '#2fa8a0',
  '#e23c3c',
  '#f2ae2e',
  '#fff08a',
  '#ff9cc0',
  '#35508f',
  '#fff8ec',
];

/**
 * Also the base of everything drawn of her body below: the hairdos, the hands and the bare feet
 * follow a change made here.
 */
export const woman = {
  build: 'willowy',
  hair: 'ponytail',
  hairColour: '#6a3a28',
  hatColour: mustard,
  lashes: true,
  lips: '#e0606c',
  brows: 0.8,
  top: 'jacket',
  colour: teal,
  trim: '#ffffff',
} satisfies Look;
/**
 * Worked out once, for the hands and for the skin of the bare feet.
 */
const who = personOf(woman);

// Hair

const styled = (look: Look, ...names: string[]) => drawn(personOf({ ...woman, ...look }), {}, ...names);
/**
 * Back hair and ear are included because the figure's own are taken away, and one slot has to hold
 * the whole head of hair.
 */
const combed = (look: Look) => styled(look, 'hairBack', 'hair', 'ear');
/**
 * Drawn around the middle of the bridge, then moved and tilted as one. The bridge comes first, so
 * that the lenses cover its ends: it reaches to 8, and a lens at 26 with a radius of 21 begins at
 * 5.
 */
const sunglasses = at(
  14,
  -68,
  [
    line('M-70 10L-40 -2M-8 -2h16', '#ff5c8a', 5),
    each(
      [-26, 26],
      x =>
        fill(oval(x, 0, 21, 16), '#3a3a78') +
        line(oval(x, 0, 21, 16), '#ff5c8a', 5) +
        line(`M${x - 9} 4l12 -11`, '#bfe6ff', 3.4),
    ),
  ],
  -3,
);
/**
 * The knitted hat is drawn by a second call that asks for the hat alone, and after the braid, so
 * that it lies over the hair.
 */
export const hairdos = [
  combed({ hair: 'bun' }) + sunglasses + blossom(-62, -34, 15, '#ff6a5a'),
  styled({ hair: 'braid' }, 'hairBack', 'hair') +
    styled({ hat: 'knitted', hatColour: red, trim: wool }, 'hat') +
    form(fluff(-60, 14, 25, 28, 10), wool),
];
/**
 * An empty look leaves the ponytail of woman as it is. It stays out of hairdos, so that they
 * remain a pair of summer and winter.
 */
export const morningHair = combed({});

// Arms

interface Arm {
  /**
   * The order matters: sleeves are drawn along all three, and the last two give the direction of
   * the hand.
   */
  joints: [shoulder: Point, elbow: Point, wrist: Point];
  /** A sleeve on a hanger has no hand. */
  grip?: Grip;
}
// biome-ignore format: an arm a line
export const arms = {
  left: { joints: [[-27, -88], [-49, -50], [-55, -10]], grip: 'rest' },
  right: { joints: [[28, -90], [52, -53], [63, -14]], grip: 'rest' },
  leftUp: { joints: [[-27, -88], [-64, -66], [-103, -76]], grip: 'point' },
  rightUp: { joints: [[28, -90], [66, -68], [105, -78]], grip: 'point' },
} satisfies Record<string, Arm>;

/**
 * Three strokes along one path, the widest first, or it would hide the others. For a width of 22
 * they are 26.6, 22 and 17: an outline of 2.3 on either side, then the shade, then the cloth,
 * moved up and to the right so that more shade shows at the lower left.
 */
const tube = (d: string, colour: string, width: number) =>
  line(d, edge(colour), width + 4.6) + line(d, shade(colour), width) + at(1.5, -1.5, line(d, colour, width - 5));
/**
 * Joining turns each point into "x,y", so the left arm becomes M-27,-88L-49,-50L-55,-10.
 */
const along = ({ joints }: Arm) => `M${joints.join('L')}`;
/** What is drawn at the wrist, where y goes on toward the fingers. */
const atWrist = ({ joints: [, [fromX, fromY], [x, y]] }: Arm, drawing: string) =>
  at(x, y, drawing, (Math.atan2(fromX - x, y - fromY) * 180) / Math.PI, x < -90 ? -1 : 1);
/**
 * The hand lies 9 beyond the wrist and is drawn before the cuff, which hides where it begins. Both
 * are turned with the forearm: the left one goes 6 to the left and 40 down, which gives about 8.5
 * degrees. Without a grip only the cuff is left.
 */
const cuffed = (arm: Arm, cuff: string, mittens?: string) =>
  atWrist(arm, (arm.grip ? at(0, 9, hand({ ...who, mittens }, arm.grip)) : '') + cuff);
/**
 * Takes half the width, so that it stays centred on the wrist. Callers choose it slightly wider
 * than the tube: 12 gives 24 around a sleeve of 22.
 */
const band = (half: number, colour: string) => part(box(-half, 0, 2 * half, 14, 5), colour);

/**
 * At 22 it is thinner than any of the sleeves, which go from 25 to 35, so a sleeve along the same
 * joints covers it.
 */
export const tracksuitArm = (arm: Arm) =>
  tube(along(arm), teal, 22) + line(along(arm), '#ffffff', 3.4) + cuffed(arm, band(12, '#ffffff'));

/** Two jumpers' and two coats'. */
export const sleeves: ((arm: Arm) => string)[] = [
  arm => tube(along(arm), pink, 25) + line(along(arm), edge(pink), 7, 0.7, '0.1 15') + cuffed(arm, band(14, pink)),
  arm => tube(along(arm), mustard, 27) + line(along(arm), shade(mustard), 6, 1, '3 10') + cuffed(arm, band(15, wool)),
  arm => tube(along(arm), lemon, 28) + line(along(arm), '#ff9a3c', 8, 1, '0.1 24') + cuffed(arm, band(16, '#ffffff')),
  arm => {
    // Skips the shoulder and takes the elbow.
    const [, [x, y]] = arm.joints;
    // A crease across the elbow, 30 wide on a sleeve of 35. It is left out for a pointing arm,
    // whose forearm is nearly level, so that the crease would run along it instead of across.
    const seam = line(`M${x - 15} ${y - 2}q15 9 30 0`, edge(red), 2, 0.6);
    return (
      tube(along(arm), red, 35) +
      (arm.grip === 'point' ? '' : seam) +
      cuffed(arm, part(fluff(0, 9, 20, 10, 9), wool), mustard)
    );
  },
];

// Jumpers and coats

const body = (hem: number) => `M-14 -118Q-42 -114 -43 -76L-47 ${hem}Q0 ${hem + 14} 46 ${hem}L45 -76Q44 -114 22 -118Z`;
/**
 * A function, because the holes of the summer jumper show what is under it: the teal of the
 * tracksuit, unless another colour is given. They stand in three rows of six, the middle row moved
 * by 7; number 7 lies at x -34 + 16 + 7 = -11, y -52.
 */
export const jumpers = (holes = teal) => [
  form(
    'M-18 -114Q-41 -108 -41 -76L-39 -14l10 10l10 -8l10 10l11 -9l11 9l10 -10l10 8l9 -10L44 -76Q44 -108 28 -114Q10 -76 -18 -114Z',
    pink,
    each(18, i =>
      flat(oval(-34 + (i % 6) * 16 + (Math.floor(i / 6) % 2) * 7, -74 + Math.floor(i / 6) * 22, 5, 7.5), holes, 1.2),
    ),
  ),
  form(body(20), mustard, [
    line('M-50 -80Q0 -68 50 -82M-50 -38Q0 -26 50 -40', red, 5),
    each(4, i => sparkle(i * 23 - 30, -54 - Math.abs(i - 1.5) * 2, 11, wool)),
    line('M-50 14Q0 28 50 14', wool, 16) + line('M-50 14Q0 28 50 14', shade(wool), 12, 1, '0.1 14'),
    each(5, i => line(`M${i * 17 - 32} -20v22`, shade(mustard), 4, 1, '3 7')),
  ]) +
    part(
      box(-22, -124, 56, 32, 13),
      mustard,
      each(6, i => line(`M${i * 9 - 16} -120v26`, shade(mustard), 2.4)),
    ),
];

const citrus = (x: number, y: number) =>
  dot(x, y, 8, '#ff9a3c') + dot(x, y, 5.6, '#ffe2a8') + line(`M${x - 5} ${y}h10M${x} ${y - 5}v10`, '#ff9a3c', 1.4);
/**
 * The lines go from -70 to 70, beyond the coat's widest point, so that they reach both of its wavy
 * edges.
 */
const quilting = each(4, i => line(`M-70 ${i * 32 - 74}Q0 ${i * 32 - 58} 70 ${i * 32 - 76}`, edge(red), 2.2, 0.6));
/**
 * The wool at the red coat's hem follows its sag by a sine: y is 38 at both ends and 46 in the
 * middle, near the curve's own 45.5. Move the two together. The collar's tufts are listed from the
 * shoulders down and shrink on the way, from 16 to 10 wide.
 */
export const coats = [
  each(
    [
      'M-16 -118Q-44 -114 -45 -76L-52 4Q-34 14 -12 6Q-4 -60 -16 -118Z',
      'M26 -118Q47 -114 47 -76L54 2Q42 10 30 6Q22 -60 26 -118Z',
    ],
    d => form(d, lemon, citrus(-26, -58) + citrus(-20, -16) + citrus(38, -70) + citrus(40, -26), { by: [4, -3] }),
  ) + flat('M-16 -118l-16 22l24 12ZM26 -118l16 20l-17 12Z', '#ffffff'),
  form(
    'M-20 -118Q-52 -112 -52 -72Q-58 -58 -54 -42Q-62 -24 -57 -10Q-66 8 -60 22L-62 38Q0 54 62 36L60 20Q65 4 57 -12Q61 -28 54 -44Q58 -60 52 -74Q52 -112 32 -118L12 -62Z',
    red,
    quilting + line('M12 -62L15 46', edge(red), 3) + each([-44, -14, 16], y => flat(box(5, y, 18, 7, 3), mustard, 1.4)),
    { by: [11, -6] },
  ) +
    each(9, i => part(fluff(i * 14.4 - 58, 38 + Math.sin(i * 0.39) * 8, 10, 9, 6), wool)) +
    each(pairs([-28, -110, 40, -110, -16, -95, 33, -94, -3, -80, 25, -78, 11, -66]), ([x, y], i) =>
      part(fluff(x, y, 16 - i, 14 - i * 0.7, 7), wool),
    ),
];
/** What an open coat shows of its back, when nobody is in it. */
export const lining =
  form('M-18 -116Q-42 -110 -43 -76L-48 2Q0 18 50 2L45 -76Q44 -110 26 -116Z', '#f0bc48') +
  part('M-17 -118Q5 -128 26 -118V-106Q5 -94 -17 -106Z', '#ffffff') +
  flat(box(-3, -100, 16, 12, 2), '#ff9a3c', 1.4);

// Legs: her ankles are at y 130, the ground at 148.

/** The far one first. */
const both = (leg: string) => at(20, 0, leg) + at(-18, 0, leg);
/**
 * Bare foot and summer sock share this outline, so the sock fits exactly.
 */
const foot = 'M-10 118H10C11 132 22 134 30 138Q37 144 32 149H-9Q-16 142 -10 118Z';
const bareFoot = part(foot, who.skin, line('M27 142v7M21 143v6', edge(who.skin), 1.4));
/**
 * The foot comes first, so that the leg's white cuff, from y 110 to 120, hides its upper edge at
 * 118.
 */
export const tracksuitLegs = both(
  bareFoot +
    form('M-18 -4H18L11 116H-11Z', teal, line('M-8 0L-5 116', '#ffffff', 3.6), { by: [6, 0] }) +
    part(box(-12, 110, 24, 10, 4), '#ffffff'),
);

/**
 * One foot's worth; socks doubles it. The summer dots are five and then four, each a little lower
 * than the one before: number 7 lies at 11, 144.
 */
export const sock = [
  part(
    foot,
    '#ffe6f0',
    each(9, i => dot(-5 + (i % 5) * 8, 134 + Math.floor(i / 5) * 8 + (i % 5), 1.8, '#e8709c')),
  ) + part(fluff(0, 121, 14, 5, 8), pink),
  form(
    'M-17 62H17L14 122C16 130 26 131 33 136Q41 144 35 150H-11Q-20 142 -14 122Z',
    wool,
    line('M-20 88h40M-20 106h40M-20 123h36', red, 9) + dot(36, 144, 14, red) + dot(-14, 147, 11, red),
    { by: [4, -3] },
  ) + part(fluff(0, 66, 20, 10, 9), wool),
];
export const socks = sock.map(both);

/**
 * Both legs are one shape here, so these don't go through both. The winter fleece at x 22 and -20
 * has to stay near the ankles, which both puts at 20 and -18.
 */
export const trousers = [
  form('M-42 -8H42L48 72Q26 80 5 72L1 40L-4 72Q-26 80 -47 72Z', '#ff8a3c', [
    each(pairs([-28, 18, 24, 14, -20, 56, 30, 52, 0, 26]), ([x, y]) => blossom(x, y, 6.5, '#ffffff')),
    line('M-48 70Q-26 78 -4 70M5 70Q26 78 48 70', '#3cc4d8', 8) + line('M-44 -4H44', '#3cc4d8', 10),
  ]),
  form(
    'M-43 -8H43Q52 20 46 40Q52 60 44 76Q48 92 40 104H4L1 44L-2 104H-38Q-47 92 -42 76Q-51 60 -45 40Q-52 20 -43 -8Z',
    navy,
    [
      line('M-50 38q26 10 51 0q24 10 50 0M-50 74q26 10 51 0q24 10 50 0', pale(navy, 0.4), 2.4, 1, '5 4'),
      line('M-46 -3H46', mustard, 11),
    ],
  ) + each([22, -20], x => part(fluff(x, 103, 22, 8, 10), wool)),
];

/**
 * The summer shoe is just a sole and straps, so the foot or sock under it remains visible, while
 * the winter boot covers everything from y 100 down.
 */
export const shoe = [
  flat(box(-17, 147, 58, 7, 3.5), '#3cc4d8') +
    rod('M24 146L12 133L-4 146', '#ff5c8a', 3.4) +
    blossom(14, 133, 4.4, lemon),
  form(
    'M-19 100H18L17 120C18 128 26 128 34 132Q45 140 41 152H-17Q-22 138 -18 120Z',
    '#b9743c',
    fill(box(-24, 146, 70, 8), '#5a3a2b') +
      line('M4 116l11 5M4 121l11 -5M5 127l12 5M5 132l11 -5', wool, 2.2) +
      sparkle(-8, 128, 7, wool),
    { by: [4, -3] },
  ) + part(fluff(0, 102, 23, 10, 9), wool),
];
export const shoes = shoe.map(both);

// Bags, around their middle

const lolly = (x: number, turn: number, colour: string) =>
  at(
    x,
    0,
    rod('M0 0V26', '#e8c890', 6) + part(box(-15, -62, 30, 64, 14), colour, line('M-6 -48v30', '#ffffff', 4, 0.7)),
    turn,
  );
/**
 * Used twice in the summer bag, as its back and as its front, which must coincide.
 */
const net = 'M-62 -8H62L50 70Q0 86 -50 70Z';
/**
 * A single path of nine crossing pairs, so one call of line draws the whole net. The fifth pair
 * starts at -30 and 30 and ends at 40 and -40.
 */
const mesh = each(9, i => `M${i * 20 - 110} -10l70 92M${110 - i * 20} -10l-70 92`);
/**
 * The order gives the depth: handle, back, lollies, front, rim, so that the lollies stand inside.
 * The ice cubes use their x as their turn as well, so those farther out lean more. In the winter
 * bag the body is drawn over the lower part of what it holds, and the wool hides its upper edge.
 */
export const bags = [
  rod('M-56 -6C-60 -110 60 -110 56 -6', '#e8c874', 5) +
    form(net, '#d8f4fa', '', { by: [0, 0] }) +
    lolly(-26, -14, pink) +
    lolly(28, 14, '#8ee07c') +
    lolly(0, 0, '#6cc8f8') +
    form(
      net,
      '#e8f8fc',
      each([-26, 4, 30], (x, i) => at(x, 40 + (i % 2) * 12, flat(box(-14, -14, 28, 28, 6), '#a8e0fa'), x)) +
        line(mesh, '#d8a848', 3),
    ) +
    rod('M-62 -8H62', '#e8c874', 7),
  rod('M-60 0C-64 -104 64 -104 60 0', '#8a5434', 8) +
    line('M-16 -68q-8 -8 0 -14t0 -12M2 -68q-8 -8 0 -14t0 -12', '#f0906c', 4) +
    at(
      -8,
      0,
      part(box(-22, -46, 44, 70, 10), red, line('M-22 -28h44', wool, 6)) + part(box(-15, -62, 30, 20, 5), '#dfe6f2'),
    ) +
    at(36, -8, part(box(-13, -26, 26, 44, 11), '#b0587c', fill(oval(0, -22, 12, 10), mustard)), 16) +
    form(box(-70, -4, 140, 84, 18), '#b9743c', flat(box(-30, 30, 60, 38, 8), mustard) + sparkle(0, 49, 13, red)) +
    each(7, i => part(fluff(i * 21 - 63, 2, 14, 12, 7), wool)),
];

/** With both arms in it. */
export const withSleeves = (trunk: string, sleeve: (arm: Arm) => string) =>
  sleeve(arms.right) + trunk + sleeve(arms.left);
