// What stays the same in a face. Heads are drawn around their middle, turned to the right.
import {
  at,
  clip,
  dot,
  each,
  edge,
  fill,
  flat,
  form,
  line,
  mix,
  oval,
  type Point,
  pairs,
  shade,
  spot,
} from '../brush.ts';
import type { Person } from './look.ts';

export const gold = '#ffc83d';
export const fur = '#fff6e6';

/**
 * Placements for one head shape, with the origin in the middle of the head and y growing downward.
 * The outline is both the skin shape in face and the clip for flush in features.ts, so keep it a
 * closed path.
 */
interface Skull {
  outline: string;
  /**
   * Near and far are x positions and y is shared. The size scales the eyes and brows, while
   * glasses and flushes are stretched by the distance between near and far instead.
   */
  eyes: [near: number, far: number, y: number, size: number];
  nose: Point;
  /**
   * The size applies to the mouth itself. A beard takes x and y from here but keeps its full size.
   */
  mouth: [x: number, y: number, size: number];
  ear: [x: number, y: number, size: number];
  chin: number;
  /** Hair and hats are drawn for the oval skull: how far up they go on this one, and how wide they are. */
  crown: [y: number, width: number];
}

/**
 * The satisfies clause checks every entry against Skull and still keeps the exact keys in the
 * type. Moving the mouth here also moves the beard, and moving the eyes moves glasses, marks and
 * flushes.
 */
export const skulls = {
  oval: {
    outline: 'M-62 -20C-62 -92 62 -94 66 -18C67 -4 64 4 67 16C72 44 52 72 20 74C-18 75 -56 56 -60 18Z',
    eyes: [-6, 45, 10, 1],
    nose: [26, 28],
    mouth: [21, 48, 1],
    ear: [-57, 20, 1],
    chin: 74,
    crown: [0, 1],
  },
  heart: {
    outline: 'M-60 -20C-60 -90 62 -92 65 -18C66 -4 63 4 66 16C69 40 44 64 22 70C-10 72 -54 52 -58 18Z',
    eyes: [-6, 44, 11, 1.08],
    nose: [26, 29],
    mouth: [21, 47, 0.82],
    ear: [-56, 21, 0.88],
    chin: 71,
    crown: [0, 1],
  },
  round: {
    outline: 'M-66 -14C-66 -90 66 -92 68 -14C68 0 68 6 72 18C78 48 50 66 14 66C-30 66 -66 52 -66 16Z',
    eyes: [-6, 46, 14, 1],
    nose: [23, 30],
    mouth: [21, 45, 0.8],
    ear: [-63, 23, 0.85],
    chin: 66,
    crown: [2, 1.03],
  },
  baby: {
    outline: 'M-66 -16C-70 -98 70 -100 68 -16C68 0 66 8 72 20C82 52 48 66 12 66C-34 68 -70 54 -64 16Z',
    eyes: [-8, 44, 16, 0.95],
    nose: [20, 31],
    mouth: [19, 46, 0.8],
    ear: [-63, 24, 0.9],
    chin: 62,
    crown: [-2, 1.04],
  },
  plump: {
    outline: 'M-60 -16C-60 -88 60 -90 64 -18C64 -6 64 0 69 10C82 38 60 60 40 63Q24 74 4 67C-36 66 -64 46 -60 10Z',
    eyes: [-5, 44, 7, 0.96],
    nose: [25, 23],
    mouth: [21, 45, 0.88],
    ear: [-58, 18, 0.9],
    chin: 68,
    crown: [-1, 0.99],
  },
  bony: {
    outline:
      'M-54 -26C-58 -102 58 -104 60 -30C61 -14 56 -4 60 8C68 26 56 40 52 54C46 76 -8 82 -30 60C-44 48 -52 30 -54 10Z',
    eyes: [-4, 41, 0, 0.95],
    nose: [26, 22],
    mouth: [22, 50, 0.9],
    ear: [-54, 14, 1.25],
    chin: 74,
    crown: [-13, 0.92],
  },
  jowly: {
    outline: 'M-50 -30C-48 -88 48 -90 54 -32C56 -14 62 -4 72 10C94 44 72 84 16 84C-44 84 -78 56 -64 12Z',
    eyes: [-4, 38, -6, 0.95],
    nose: [25, 14],
    mouth: [22, 44, 1.05],
    ear: [-60, 6, 0.9],
    chin: 66,
    crown: [-16, 0.85],
  },
  long: {
    outline: 'M-44 -36C-44 -96 48 -98 50 -36C50 -14 48 0 50 16C50 48 42 86 16 88C-8 88 -40 50 -44 10Z',
    eyes: [-4, 35, -10, 0.9],
    nose: [22, 18],
    mouth: [17, 48, 0.9],
    ear: [-46, 6, 1.1],
    chin: 86,
    crown: [-20, 0.78],
  },
  square: {
    outline: 'M-56 -24C-56 -92 58 -94 61 -24C62 -8 59 0 63 12L65 46Q64 72 42 78Q16 82 -8 76Q-50 66 -55 40Z',
    eyes: [-5, 41, 2, 0.92],
    nose: [26, 24],
    mouth: [22, 50, 1.1],
    ear: [-55, 14, 1],
    chin: 78,
    crown: [-8, 0.93],
  },
  pointed: {
    outline: 'M-56 -22C-56 -92 58 -94 61 -22C62 -8 58 2 62 14C64 38 48 60 31 74Q22 80 12 76C-22 66 -50 48 -54 14Z',
    eyes: [-5, 41, 5, 0.98],
    nose: [26, 27],
    mouth: [21, 48, 0.85],
    ear: [-53, 16, 0.92],
    chin: 76,
    crown: [-5, 0.93],
  },
} satisfies Record<string, Skull>;

export const skullOf = (who: Person): Skull => skulls[who.skull];
/** Sets hair or a hat on this skull. */
export const crowned = (who: Person, drawing: string) => {
  // Width narrows the drawing in full but its height only by half as much, so hair on a slim skull
  // keeps more of its height. The long skull has y -20 and width 0.78, which gives a height scale
  // of (1 + 0.78) / 2 = 0.89.
  const [y, width] = skullOf(who).crown;
  return drawing && at(0, y, drawing, 0, width, (1 + width) / 2);
};

/** Open toward the cheek; with the place of the shine on the tip. */
export const noses = {
  button: ['M0 -4Q8 1 0 5', 2, -1],
  small: ['M0 -8Q12 1 0 6', 3, -2],
  round: ['M-1 -7C13 -7 15 9 1 9Q-5 9 -7 6', 4, -1],
  straight: ['M-1 -22Q4 -8 15 2Q12 9 -3 8', 6, -1],
  broad: ['M-3 -12C7 -14 13 -8 15 -4C25 -2 23 10 13 9Q3 15 -7 9C-17 10 -19 -1 -11 -4', 6, -5],
  bulb: ['M-2 -20C4 -14 22 -10 21 2C20 15 0 15 -6 11C-15 11 -16 0 -9 -2', 9, -4],
  hooked: ['M-2 -24C12 -24 30 -8 27 14Q16 6 8 10Q0 11 -5 7', 14, -9],
  long: ['M-2 -18C10 -8 32 0 46 10C36 18 12 16 -2 11', 24, 4],
} satisfies Record<string, [outline: string, shineX: number, shineY: number]>;

/**
 * The shapes are drawn round their own origin and moved to the skull's nose point. Their paths are
 * open: a fill closes them with a straight edge, but the stroke does not, so no line cuts the nose
 * off from the cheek.
 */
export const nose = (who: Person) => {
  const [outline, x, y] = noses[who.nose];
  const colour = mix(who.skin, who.cold ? '#f0504c' : '#f0806c', who.cold ? 0.75 : 0.36);
  return at(...skullOf(who).nose, [
    fill(outline, colour),
    line(outline, mix(edge(who.skin), who.skin, 0.25), 2.3),
    fill(oval(x, y, 3.4, 2.2), '#fff', 0.65),
  ]);
};

/**
 * Both ear shapes start and end at x 10, which leaves the open side toward the head. The fold has
 * to be chosen by the same test as the outline, since each fits only its own shape.
 */
export const ear = (who: Person) => {
  const [x, y, size] = skullOf(who).ear;
  const outline = who.pointedEars
    ? 'M10 -10C-8 -26 -36 -32 -58 -36C-46 -4 -20 22 10 14'
    : 'M10 -8C4 -22 -15 -19 -14 -2C-13 12 -2 21 10 14';
  const fold = who.pointedEars ? 'M0 -2Q-16 -16 -34 -20Q-20 2 0 7' : 'M2 -6C-3 -12 -9 -6 -6 1Q0 0 1 7';
  const jewel = who.earring ? line('M0 15v8', gold, 2) + flat(oval(0, 30, 6, 7.5), who.earring, 1.5) : '';
  const shell = form(outline, who.skin, '', { by: [3, -3] }) + line(fold, mix(shade(who.skin), '#c0574a', 0.4), 2.6);
  return at(x, y, shell + jewel, 0, size);
};

const crease = (skin: string, d: string) => line(d, mix(shade(skin), '#a05848', 0.3), 2.1);
/**
 * Read in twos as x and y from the near eye: three freckles by the near cheek, two by the far one.
 * Drawing adds 4 to each x, so the first lands at -18, 26.
 */
const freckles = pairs([-22, 26, -12, 29, -19, 34, 58, 25, 63, 30]);
/** Drawn from the near eye. */
export const marks = {
  freckles: () => each(freckles, ([x, y]) => dot(x + 4, y, 1.8, '#b8704c')),
  mole: () => dot(-4, 40, 2.6, '#5a3030'),
  scar: () => line('M-26 14L-8 44M-26 28l11 -6M-20 38l11 -6', '#b8584c', 3),
  bags: skin => crease(skin, 'M-12 17Q0 23 12 16M38 16Q46 21 54 15'),
  wrinkles: skin => crease(skin, 'M-6 -48Q20 -56 46 -48M2 -58Q20 -64 38 -58M-20 2l-9 -2M-19 8l-8 4M4 32Q-3 40 1 50'),
  // The patch reaches below the jaw: on the oval skull the eye is at y 10, so 110 becomes 120,
  // while the outline ends near 75. It belongs among the details that face hands to form together
  // with the outline.
  stubble: () => fill('M-60 16Q-30 52 -4 40Q28 24 56 38L80 26V110H-60Z', '#4a4060', 0.2),
} satisfies Record<string, (skin: string) => string>;

const soot = () => spot(-22, 36, 17, 10, '#4a3c48', 0.5) + line('M-30 36l11 -7m-6 12l13 -8', '#5a4650', 2.2, 0.6);

/** The bare head; `fringe` is the hair that casts its shadow on it. */
export const face = (who: Person, fringe = '') => {
  const { outline, eyes } = skullOf(who);
  const [near, far, y] = eyes;
  const blush = who.warm ? 0.95 : who.lashes || who.age === 'child' || who.age === 'baby' ? 0.62 : 0.36;
  // Old age adds wrinkles to the listed marks. The as const keeps the literal name, without which
  // the list would widen to plain strings and could not index marks.
  const own = [...(who.marks ?? []), ...(who.age === 'old' ? ['wrinkles' as const] : [])];
  // Later items paint over earlier ones: cheeks, then marks and soot, then the hair's shadow. The
  // shadow is the fringe path itself, fitted to the skull and moved 2 left and 7 down, so the
  // fringe must be given as path data and not as a finished drawing.
  const inside = [
    spot(near - 13, y + 28, 25, 17, '#f8807a', blush),
    spot(far + 12, y + 27, 16, 15, '#f8807a', blush),
    at(near, y, each(own, name => marks[name](who.skin)) + (who.poor ? soot() : '')),
    who.skull === 'jowly' ? crease(who.skin, 'M-12 72Q20 82 52 70') : '',
    fringe ? at(-2, 7, crowned(who, fill(fringe, '#b0504a', 0.24))) : fill(oval(16, -62, 15, 5), '#fff', 0.45),
  ];
  return form(outline, who.skin, inside, { by: [9, -6] });
};

const whiskers = (d: string, colour: string, strands = '') =>
  form(d, colour, line(strands, mix(colour, edge(colour), 0.4), 2), { by: [3, -4], w: 2, lip: 0.15 });
/**
 * This and the two shapes below are constants that beards reads while the module loads, so they
 * must stay above it.
 */
const walrus = (c: string) =>
  whiskers(
    'M4 -21C-14 -29 -32 -17 -40 8C-22 8 -4 2 4 -9C12 0 26 5 40 2C38 -18 22 -27 4 -21Z',
    c,
    'M-10 -13Q-20 -8 -26 0',
  );
const thin = (c: string) => flat('M2 -15Q-16 -18 -27 -2Q-12 -9 2 -10ZM7 -15Q22 -18 30 -4Q18 -10 7 -10Z', c, 1.4);
const goatee = (c: string) => whiskers('M-11 18Q2 23 15 17Q16 36 4 46Q-10 36 -11 18Z', c);

/** Drawn from the mouth. */
export const beards = {
  walrus,
  pencil: thin,
  moustacheTwirl: c =>
    flat('M5 -18C-10 -24 -20 -10 -36 -22C-34 -2 -6 -2 5 -12C14 -4 38 -6 40 -24C28 -14 20 -24 5 -18Z', c, 1.5),
  chin: goatee,
  chinMoustache: c => goatee(c) + thin(c),
  /** The two long strands of a scholar. */
  strands: c =>
    whiskers('M-5 18H9Q12 46 2 70Q-6 46 -5 18Z', c) +
    flat('M2 -16C-30 -20 -34 14 -30 50C-24 16 -22 -8 2 -10ZM7 -16C36 -20 38 12 36 44C30 14 28 -8 7 -10Z', c, 1.4),
  tuft: c =>
    whiskers(
      'M-26 16Q-2 26 24 12C28 34 18 54 2 66Q2 58 -2 54Q-6 58 -12 58C-14 46 -26 38 -26 16Z',
      c,
      'M-8 28q0 12 4 20',
    ) + walrus(c),
  longBeard: c =>
    whiskers(
      'M-62 -22Q-44 4 -22 4Q0 30 22 2Q34 -2 39 -16C52 30 30 84 2 122Q0 104 -6 98Q-10 104 -18 106C-26 70 -68 44 -62 -22Z',
      c,
      'M-34 22Q-28 50 -16 70M-4 34Q0 60 -2 80M22 24Q22 48 14 66',
    ) + walrus(c),
  // The upper edge dips to y 24 between x -24 and 24, which leaves room for the mouth. It brings
  // its own moustache instead of the walrus one.
  fullBeard: c =>
    whiskers(
      'M-70 -34Q-52 -2 -24 -6Q-28 24 0 24Q26 24 24 -8Q38 -10 44 -26C56 4 48 30 34 40L30 52L18 46L6 58L-6 48L-22 54L-28 42C-58 36 -76 6 -70 -34Z',
      c,
      'M-50 8l6 12M-32 24l4 10M30 22l-3 10',
    ) + whiskers('M4 -19Q-22 -24 -28 0Q-10 -4 4 -9Q16 -4 28 -2Q26 -24 4 -19Z', c),
} satisfies Record<string, (colour: string) => string>;

export const beard = (who: Person) => {
  const [x, y] = skullOf(who).mouth;
  return who.beard ? at(x, y, beards[who.beard](who.hairColour)) : '';
};

/**
 * The bridge and the arm are added only to the stroke, so the lens tint does not spill into them.
 * The bridge runs from x 23 to 31, the inner edges of a near lens of radius 23 at 0 and a far one
 * of half width 19 at 50.
 */
const frames = (lenses: string, colour: string, width: number) =>
  fill(lenses, '#dff2ff', 0.2) + line(`${lenses}M23 -4q4 -4 8 0M-23 -4L-44 -2`, colour, width);
const shades = 'M-25 -14H22Q24 18 -2 18Q-26 16 -25 -14ZM30 -15H70Q72 16 52 17Q30 16 30 -15Z';
/** Drawn from the near eye, with the far one 50 away. */
export const glasses = {
  round: frames(oval(0, -1, 23) + oval(50, -2, 19, 22), '#8a5a22', 3),
  square: frames('M-23 -17H22V10q0 7 -7 7H-16q-7 0 -7 -7ZM31 -18H69V9q0 7 -7 7H38q-7 0 -7 -7Z', '#33283a', 4.4),
  winged: frames(
    'M-31 -21Q0 -20 22 -10Q22 18 -2 18Q-24 16 -31 -21ZM75 -23Q48 -20 31 -10Q32 17 50 17Q70 14 75 -23Z',
    '#b02848',
    3.6,
  ),
  monocle:
    fill(oval(0, -1, 22), '#dff2ff', 0.3) +
    line(oval(0, -1, 22), '#d9981f', 3.6) +
    line('M-16 15Q-34 50 -20 76', gold, 2),
  dark:
    line('M-46 -6L-24 -11H70', '#2a1c30', 5) +
    flat(shades, '#33284a', 3) +
    clip(shades, line('M-14 18L6 -16M-2 18L10 -2M42 16L60 -16', '#9fb4f0', 4, 0.55)),
};

export const spectacles = (who: Person) => {
  // Glasses are drawn for eyes 50 apart. On the long skull the gap is 35 + 4 = 39, so the scale is
  // 0.78 and the far lens lands at -4 + 50 × 0.78 = 35, right on the far eye.
  const [near, far, y] = skullOf(who).eyes;
  return who.glasses ? at(near, y, glasses[who.glasses], 0, (far - near) / 50) : '';
};
