// Hair, drawn for the oval skull: a fringe over the head, and what hangs or stands behind it.
import { at, box, clip, dot, each, edge, flat, fluff, form, line, mix, oval, pale, rod, shade } from '../brush.ts';
import { crowned, gold } from './face.ts';
import { hats } from './hats.ts';
import type { Person } from './look.ts';

/**
 * The ribbon argument is filled from the person's hatColour, also when no hat is worn.
 */
type Draw = (colour: string, ribbon: string) => string;
/**
 * The first three are path strings that hairFront joins into one lock; strands and shine are drawn
 * only where there is a fringe. The functions return finished drawings: back and high get a
 * darkened hair colour, front the plain one.
 */
interface Hair {
  fringe?: string;
  strands?: string;
  shine?: string;
  back?: Draw;
  /** What is on top of the head, and makes way for a hat. */
  high?: Draw;
  front?: Draw;
  hidesEar?: boolean;
}

const lock = (d: string, colour: string, strands = '', shine = '') => {
  const inside =
    line(strands, mix(colour, edge(colour), 0.6), 2.2) + line(shine, pale(colour, 0.32), 5.5, 0.8, '34 9 7 90');
  return form(d, colour, inside, { by: [8, -7], lip: 0.16 });
};
/**
 * Added after the hair it holds, so that it covers the root of the tail or bunch.
 */
const band = (x: number, y: number, turn: number, colour: string) =>
  at(x, y, form(oval(0, 0, 16, 11), colour, '', { by: [3, -3] }), turn);
const knot = (x: number, y: number, r: number, colour: string) =>
  at(
    x,
    y,
    lock(
      oval(0, 0, r, r * 0.92),
      colour,
      `M${-r * 0.7} 2Q${-r * 0.4} ${-r * 0.8} ${r * 0.5} ${-r * 0.55}M-10 10Q-6 -8 12 -6`,
    ),
  );
/**
 * The step of 1.257 is a fifth of a full turn in radians, so the petals are evenly spaced with the
 * first straight up. At r 12 neighbouring centres are about 14 apart and the petals have radius
 * 8.4, so they overlap and close the ring.
 */
export const blossom = (x: number, y: number, r: number, colour: string) =>
  each(5, i => dot(x + r * Math.sin(i * 1.257), y - r * Math.cos(i * 1.257), r * 0.7, colour)) + dot(x, y, r / 2, gold);

/**
 * This and the three sets below are spread into several styles of hairs, which add their own back,
 * high or front. Changing a path here changes all of those styles.
 */
const parted = {
  fringe:
    'M-48 12C-22 0 8 -24 24 -52C36 -32 52 -18 66 2C84 -36 68 -92 6 -94C-52 -96 -82 -52 -74 -6C-72 16 -64 32 -54 42Z',
  strands: 'M24 -52Q22 -74 10 -92M12 -64C-4 -40 -30 -22 -62 -16M34 -62Q54 -48 66 -26',
  shine: 'M-52 -46Q-34 -80 6 -80',
};
const combedBack = {
  fringe:
    'M-50 14C-44 -6 -40 -18 -30 -28C-6 -30 14 -38 24 -52C34 -38 52 -28 66 -10C82 -46 60 -90 4 -90C-54 -90 -80 -46 -74 -4C-72 16 -66 30 -56 38Z',
  strands: 'M24 -52Q22 -70 12 -88M12 -58C-6 -42 -34 -38 -58 -24M6 -74C-16 -60 -44 -56 -64 -42M34 -60Q52 -50 66 -32',
  shine: 'M-50 -54Q-30 -80 0 -80',
};
const blunt = {
  fringe:
    'M-54 26L-44 -24Q-24 -20 -10 -24L-5 -38L0 -24Q20 -22 36 -26L40 -38L45 -26Q60 -24 70 -16C80 -54 52 -90 2 -90C-56 -90 -84 -46 -76 0Q-74 26 -62 40Z',
  shine: 'M-48 -52Q-20 -78 30 -72',
};
const swept = {
  fringe:
    'M-46 30C-50 0 -40 -30 -22 -52C-4 -26 34 -24 60 -10Q70 4 68 24C90 -24 76 -96 4 -98C-60 -98 -86 -50 -78 0Q-74 30 -58 46Z',
  strands: 'M-22 -52Q-22 -76 -12 -96M-10 -62C10 -42 44 -44 68 -24M-32 -60Q-58 -36 -62 6',
  shine: 'M2 -80Q40 -80 60 -50',
};
/**
 * A path beginning, not a whole path: a fringe must carry on from -43, 0 with a drawing command
 * and close the shape.
 */
const sideburn = 'M-48 22L-43 0';

export const hairs = {
  short: {
    fringe: `${sideburn}Q-42 -16 -36 -28C-8 -24 26 -34 42 -54C54 -44 63 -30 66 -8C77 -26 79 -52 71 -64Q64 -75 53 -75C52 -96 20 -104 -12 -96Q-26 -102 -38 -100L-31 -90C-66 -76 -83 -44 -77 -6C-75 16 -68 34 -56 44Z`,
    strands: 'M42 -54Q50 -64 53 -75M36 -66C20 -50 -10 -42 -46 -42',
    shine: 'M-48 -58Q-14 -88 34 -84',
  },
  cropped: {
    fringe: `${sideburn}L-40 -30Q-36 -44 -22 -44H48Q62 -40 66 -20Q72 -50 66 -88Q4 -100 -58 -84Q-72 -40 -68 0Q-66 22 -56 34Z`,
    strands: 'M-34 -84v14M-12 -88v14M10 -89v14M32 -88v14M52 -86v14',
  },
  /** Oiled into a wave, with a peak on the brow. */
  slick: {
    fringe: `${sideburn}Q-44 -30 -26 -52Q4 -56 22 -38Q34 -56 54 -52Q64 -40 66 -20C76 -40 78 -56 72 -68C92 -92 70 -120 30 -114C-30 -110 -76 -80 -76 -20Q-76 16 -88 30Q-70 40 -56 36Z`,
    strands: 'M22 -42C30 -80 -10 -90 -44 -76M54 -56C70 -90 40 -104 4 -100M-28 -56Q-56 -50 -66 -16',
    shine: 'M56 -94Q10 -104 -30 -84',
  },
  spiky: {
    fringe: `${sideburn}L-38 -30L-24 -42L-12 -30L2 -48L18 -32L32 -50L48 -34L56 -42L66 -18L82 -52L70 -58L88 -90L56 -86L58 -122L28 -100L12 -134L-8 -102L-38 -124L-40 -90L-78 -96L-68 -64L-96 -52L-76 -30L-88 -6L-72 0Q-68 28 -56 40Z`,
    strands: 'M2 -50L8 -96M32 -52L44 -88M-24 -46L-30 -84',
  },
  /** A mop that falls into the eyes. */
  shaggy: {
    fringe:
      'M-48 26L-40 -14L-28 -30L-18 -16L-2 -36L12 -14L28 -36L42 -18L54 -30L68 4L76 -16L88 -14C84 -70 50 -98 6 -96Q10 -112 26 -118Q-4 -120 -12 -96C-60 -90 -82 -56 -94 -8L-80 -14L-86 24L-72 16L-66 46Z',
    strands: 'M-2 -38Q-8 -64 -2 -84M28 -38Q30 -62 18 -82M-28 -32Q-36 -56 -22 -80',
    shine: 'M-58 -50Q-36 -82 10 -80',
  },
  curly: {
    fringe:
      'M-48 18Q-36 4 -42 -12Q-26 -16 -26 -32Q-8 -24 2 -40Q18 -28 32 -42Q46 -28 58 -34Q58 -16 68 -12C84 -60 50 -90 0 -90C-60 -90 -84 -40 -60 34Z',
    strands: 'M-50 -40q-4 -14 10 -16M-14 -58q2 -14 16 -10M30 -60q8 -10 18 0',
    back: c => lock(fluff(-4, -38, 88, 76, 13), c, 'M-76 -50q-4 -14 10 -18M-36 -96q6 -10 18 -4M26 -98q10 -6 18 4'),
  },
  balding: {
    fringe:
      'M-48 14C-40 -2 -42 -24 -50 -36Q-58 -48 -76 -46L-69 -36Q-84 -32 -88 -20L-79 -18Q-88 -4 -82 8L-75 4Q-73 32 -54 46Z',
    strands: 'M-52 -18q-8 -8 -16 -8M-52 -4q-10 -6 -18 -3',
    back: c => form(fluff(64, -14, 11, 17, 6), c),
    // Kept as high and not front, so these loose hairs vanish under a covering hat.
    high: c => line('M-6 -72q-8 -16 -20 -14M2 -73q0 -18 -10 -22M10 -72q4 -12 12 -14', mix(c, shade(c), 0.4), 2.8),
  },
  combover: {
    fringe: 'M-56 26C-46 6 -42 -16 -46 -42C-72 -40 -84 -10 -78 32Z',
    // The fringe covers only the side of the head; these strokes cross the bare top. As front they
    // stay with a hat, cut to what shows below it.
    front: c =>
      line('M-48 -40C-30 -78 30 -76 52 -46M-46 -33C-24 -61 22 -61 42 -41M-52 -44C-42 -88 12 -88 36 -70', c, 3.8),
  },
  /** A man of old times: bound up with a pin. */
  topknot: {
    ...combedBack,
    // Painted in this order, the knot hides the middle of the pin and the ribbon wraps the foot of
    // the knot.
    high: (c, ribbon) =>
      rod('M-52 -104L42 -120', gold, 5) + knot(-6, -114, 25, c) + flat(box(-26, -100, 42, 16, 5), ribbon),
  },
  /** A baby's only lock. */
  curl: { front: c => line('M6 -70C-10 -96 22 -108 26 -92C28 -82 14 -82 15 -90M0 -72q-14 -8 -14 -20', c, 5) },
  ponytail: {
    ...parted,
    back: (c, ribbon) =>
      lock(
        'M-40 -76C-62 -112 -116 -98 -118 -46C-119 -10 -104 20 -126 52C-106 52 -96 42 -92 32Q-92 52 -102 68C-62 48 -62 0 -60 -30Z',
        c,
        'M-70 -80C-104 -66 -88 -10 -98 24',
        'M-106 -46Q-104 -84 -74 -90',
      ) + band(-57, -78, -42, ribbon),
    front: c =>
      flat('M-44 4C-48 34 -38 46 -40 72C-28 50 -38 34 -35 0ZM65 -4C76 22 66 40 66 60C78 40 78 20 70 -10Z', c, 1.2),
  },
  /** Tied on the very top, and down to the waist. */
  plume: {
    ...swept,
    back: (c, ribbon) =>
      lock(
        'M-14 -92C-16 -160 -112 -160 -124 -84C-130 -30 -104 30 -138 104Q-112 102 -100 80Q-100 110 -108 128C-50 80 -86 -20 -60 -70Z',
        c,
        'M-36 -110C-110 -130 -96 -30 -98 56',
        'M-108 -80Q-96 -130 -50 -130',
      ) + band(-30, -100, -24, ribbon),
  },
  tails: {
    ...blunt,
    back: (c, ribbon) =>
      lock('M-58 -52C-76 -92 -122 -78 -128 -40Q-116 -44 -112 -48Q-114 -30 -106 -20C-92 -34 -80 -32 -66 -34Z', c) +
      lock('M46 -66C58 -104 100 -100 110 -70Q100 -72 96 -76Q100 -60 94 -50C82 -60 72 -54 60 -48Z', c) +
      band(-70, -52, -60, ribbon) +
      band(58, -68, 50, ribbon),
  },
  /** Two long bunches. */
  bunches: {
    ...blunt,
    back: (c, ribbon) =>
      lock(
        'M-60 -66C-120 -96 -146 -30 -132 26Q-124 66 -144 100C-84 86 -84 10 -74 -36Z',
        c,
        'M-88 -56Q-122 -20 -110 56',
      ) +
      lock('M50 -72C106 -104 128 -40 118 16Q112 56 128 88C76 74 80 10 66 -40Z', c, 'M80 -62Q106 -20 100 46') +
      band(-70, -60, -55, ribbon) +
      band(60, -68, 50, ribbon),
  },
  braid: {
    ...parted,
    // The links go from the tip up. Link 0 is at -86, 110 and link 4 at -86 + 16 × 1.1 = -68.4,
    // 26, so the squared term bends the braid toward the head as it rises. Later links overlap
    // lower ones, and the band comes last to hide the joint with the tuft.
    back: (c, ribbon) =>
      lock('M-92 128Q-112 150 -104 172Q-80 160 -80 130Z', c) +
      each(5, i => form(oval(-86 + i * i * 1.1, 110 - i * 21, 15 + i, 17), c, '', { by: [5, -5], lip: 0.16 })) +
      band(-86, 128, 0, ribbon),
  },
  bun: { ...combedBack, high: (c, ribbon) => rod('M-104 -54L-18 -110', ribbon, 4) + knot(-54, -76, 32, c) },
  buns: { ...blunt, high: (c, ribbon) => knot(-60, -82, 30, c) + knot(54, -88, 27, c) + band(-50, -68, -40, ribbon) },
  /** Piled high. */
  beehive: {
    ...swept,
    high: c =>
      lock(
        'M-62 -60C-92 -120 -50 -168 -4 -166C46 -164 74 -116 52 -66Z',
        c,
        'M-64 -100Q0 -96 48 -128M-52 -134Q-10 -128 26 -154',
      ),
  },
  /** Cut at the nape. */
  neat: { ...swept, back: c => lock('M-70 -30C-88 10 -80 40 -92 54Q-56 66 -24 50L40 0Z', c) },
  bob: {
    fringe:
      'M-36 70C-46 40 -46 0 -40 -26Q10 -20 60 -28C70 0 72 36 60 66C84 66 88 30 84 -10C82 -60 56 -94 2 -94C-60 -94 -88 -50 -90 4C-92 50 -76 76 -36 70Z',
    strands: 'M-12 -26L-10 -50M20 -25L20 -48M44 -28L40 -48M-58 -20Q-68 24 -56 58',
    shine: 'M-58 -48Q-26 -82 30 -76',
    // A backing from x -64 to 70 that fills the space behind the lower face. It shades a colour
    // that hairBack has already darkened, so it comes out deeper than other back hair.
    back: c => lock(box(-64, 0, 134, 68, 20), shade(c)),
    hidesEar: true,
  },
  long: {
    ...parted,
    back: c =>
      lock(
        'M-72 -40C-94 20 -84 100 -102 168Q-70 184 -40 170L70 150Q88 140 86 130C74 80 90 10 72 -40Z',
        c,
        'M-72 40Q-70 110 -80 164M70 50Q66 100 72 138',
      ),
  },
  wavy: {
    ...swept,
    back: c =>
      lock(
        'M-70 -54C-108 -30 -84 0 -106 26C-126 54 -96 70 -112 96C-120 130 -70 146 -44 122L60 112C96 126 116 96 98 74C90 60 112 40 96 16C84 -2 100 -30 70 -56Z',
        c,
        'M-80 0C-104 44 -72 60 -90 100Q-84 120 -68 114M80 10C94 40 70 60 84 92',
      ),
  },
  /** A lady of the palace: loops, gold and pearls. */
  palace: {
    ...combedBack,
    back: c => lock('M-70 -20C-84 40 -76 100 -88 150Q-56 160 -30 140L20 0Z', c),
    // The loops give way to a covering hat, while the crown and pearls below are front and only
    // get clipped.
    high: c =>
      rod('M-20 -86C-104 -96 -70 -184 -22 -142Q-6 -122 -8 -90M12 -90C4 -170 92 -168 66 -112Q52 -92 24 -86', c, 20),
    // The gold stays the same whatever the hair colour, hence the ignored argument. The four
    // pearls sit at y -34, -20, -6 and 8 along the hanging wire.
    front: (_, ribbon) =>
      form('M-24 -82L-30 -106L-10 -98L4 -120L18 -98L36 -106L32 -82Q4 -90 -24 -82Z', gold, dot(4, -97, 5, '#e0342c'), {
        by: [3, -3],
      }) +
      line('M-84 -52V6', gold, 2) +
      each(4, i => flat(oval(-84, i * 14 - 34, 4.6), '#fffaf0', 1.2)) +
      blossom(-66, -58, 12, ribbon),
  },
  none: {},
} satisfies Record<string, Hair>;

/**
 * The wider return type lets callers read any optional part, even one that the chosen style lacks.
 */
export const hairOf = (who: Person): Hair => hairs[who.hair];
/**
 * Tests whether the key exists, not its value: a hat with covers set to false would still count.
 * The first check keeps the in operator from running without a hat entry, which would throw.
 */
const isCovered = (who: Person) => !!who.hat && 'covers' in hats[who.hat];
/** Hair that stands up stays under the hat. */
const tucked = (who: Person, drawing: string) =>
  crowned(
    who,
    drawing && isCovered(who) ? clip('M-150 200V-20L-74 -44L-50 -70H50L74 -44L150 -20V200Z', drawing) : drawing,
  );

/**
 * High hair is dropped under a covering hat; back hair is kept but clipped. The darker colour sets
 * this layer behind the fringe.
 */
export const hairBack = (who: Person) => {
  const { back, high } = hairOf(who);
  const colour = mix(who.hairColour, shade(who.hairColour), 0.4);
  const top = isCovered(who) ? '' : (high?.(colour, who.hatColour) ?? '');
  // The top goes first, so back hair lies over its foot.
  return crowned(who, top) + tucked(who, back?.(colour, who.hatColour) ?? '');
};

/**
 * The fringe is laid down first and front details over it. Both are clipped together in oval-skull
 * coordinates before crowned fits them, so the cut follows a hat that is set on the skull the same
 * way. The style none yields an empty string.
 */
export const hairFront = (who: Person) => {
  const { fringe, strands, shine, front } = hairOf(who);
  return tucked(
    who,
    (fringe ? lock(fringe, who.hairColour, strands, shine) : '') + (front?.(who.hairColour, who.hatColour) ?? ''),
  );
};
