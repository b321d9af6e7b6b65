import type { Point } from '../brush.ts';

/** How far the trunk reaches behind and before the hip. */
type Girth = readonly [back: number, front: number];
/** Two bones: their lengths, and the radii at the root, the joint and the end. */
export interface Limb {
  lengths: readonly [number, number];
  radii: readonly [number, number, number];
}

/** Proportions; places count from the hip, y down. */
export interface Build {
  /** From the hip to the collar. */
  trunk: number;
  chest: Girth;
  waist: Girth;
  hem: Girth;
  /** Where the chin rests. */
  neck: Point;
  shoulders: readonly [near: Point, far: Point];
  arm: Limb;
  leg: Limb;
  /** Half the way between the legs. */
  stance: number;
  /** Sizes, against those of the drawings. */
  head: number;
  hand: number;
  foot: number;
  /** Degrees that the back is always bent. */
  stoop?: number;
}

const limb = (upper: number, lower: number, ...radii: Limb['radii']): Limb => ({ lengths: [upper, lower], radii });
const shoulders = (half: number, y: number): Build['shoulders'] => [
  [-half, y],
  [half, y - 3],
];

const normal: Build = {
  trunk: 122,
  chest: [53, 50],
  waist: [55, 54],
  hem: [57, 54],
  neck: [6, -116],
  shoulders: shoulders(31, -90),
  arm: limb(46, 42, 18, 16, 14),
  leg: limb(53, 51, 20, 17, 15),
  stance: 19,
  head: 0.96,
  hand: 1,
  foot: 1,
};
const slim: Build = {
  ...normal,
  trunk: 116,
  chest: [41, 44],
  waist: [37, 37],
  hem: [50, 47],
  neck: [6, -111],
  shoulders: shoulders(24, -87),
  arm: limb(45, 41, 14.5, 13, 11.5),
  leg: limb(53, 51, 16, 13.5, 11),
  stance: 15,
  hand: 0.86,
  foot: 0.86,
};

export const builds = {
  normal,
  slim,
  /** Slim, on long legs. */
  willowy: { ...slim, chest: [38, 42], waist: [29, 31], hem: [44, 41], leg: limb(66, 64, 15, 12, 9), head: 0.9 },
  stout: {
    trunk: 156,
    chest: [78, 82],
    waist: [84, 102],
    hem: [66, 78],
    neck: [10, -146],
    shoulders: shoulders(50, -114),
    arm: limb(50, 46, 24, 21, 16),
    leg: limb(37, 35, 28, 22, 16),
    stance: 31,
    head: 0.96,
    hand: 1.2,
    foot: 1,
  },
  /** Short and round. */
  plump: {
    ...normal,
    trunk: 110,
    chest: [58, 60],
    waist: [66, 68],
    hem: [64, 62],
    neck: [10, -102],
    shoulders: shoulders(34, -78),
    arm: limb(44, 42, 18, 16, 13),
    leg: limb(42, 40, 20, 16, 12),
    stance: 21,
    hand: 0.92,
    foot: 0.86,
  },
  tall: {
    trunk: 128,
    chest: [36, 36],
    waist: [32, 31],
    hem: [35, 33],
    neck: [4, -134],
    shoulders: shoulders(21, -104),
    arm: limb(58, 54, 13, 11, 10),
    leg: limb(74, 72, 15, 12, 10.5),
    stance: 13,
    head: 0.88,
    hand: 1,
    foot: 1,
  },
  /** All shoulders. */
  burly: {
    trunk: 152,
    chest: [82, 78],
    waist: [60, 62],
    hem: [54, 54],
    neck: [12, -138],
    shoulders: shoulders(53, -112),
    arm: limb(56, 52, 26, 22, 19),
    leg: limb(52, 50, 25, 20, 17),
    stance: 26,
    head: 0.9,
    hand: 1.35,
    foot: 1.15,
  },
  hunched: {
    ...normal,
    chest: [61, 48],
    waist: [55, 52],
    neck: [18, -108],
    arm: limb(47, 43, 17, 15, 14),
    leg: limb(46, 44, 18, 15, 13),
    hand: 1.05,
    stoop: 7,
  },
  child: {
    trunk: 80,
    chest: [35, 34],
    waist: [41, 39],
    hem: [44, 42],
    neck: [4, -75],
    shoulders: shoulders(20, -55),
    arm: limb(32, 30, 12.5, 11.5, 10),
    leg: limb(33, 32, 14, 12, 11),
    stance: 13,
    head: 0.86,
    hand: 0.72,
    foot: 0.72,
  },
  baby: {
    trunk: 58,
    chest: [29, 29],
    waist: [35, 35],
    hem: [29, 29],
    neck: [2, -52],
    shoulders: shoulders(16, -38),
    arm: limb(21, 20, 10.5, 10, 8),
    leg: limb(20, 18, 15, 13, 10),
    stance: 12,
    head: 0.66,
    hand: 0.55,
    foot: 0.56,
  },
} satisfies Record<string, Build>;

export const lengthOf = ({ lengths }: Limb) => lengths[0] + lengths[1];
/** From the ankle to the ground. */
export const soleOf = (body: Build) => 22 * body.foot;
export const hipOf = (body: Build) => lengthOf(body.leg) + soleOf(body) - 1;
export const heightOf = (body: Build) => Math.round(hipOf(body) - body.neck[1] + 170 * body.head);
