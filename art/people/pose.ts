import type { BoneData, BoneTrack } from '../../src/engine/skeleton/data.ts';
import type { Point } from '../brush.ts';
import type { Drawing } from '../figure.ts';
import { builds, heightOf, hipOf, type Limb, lengthOf, soleOf } from './builds.ts';
import { waistOf } from './clothes.ts';
import { skullOf } from './face.ts';
import type { Grip, Side } from './limbs.ts';
import type { Person } from './look.ts';
import type { Mood } from './moods.ts';

export interface Hand {
  /**
   * Where the wrist reaches, from the hip of a normal adult, whose shoulders are at ±31, −90 and whose arms are 88 long.
   * It leans with the trunk, and other builds reach as far as suits them.
   */
  to?: Point;
  /** Instead exactly so far from the mouth, or from the figure's place on the ground. */
  from?: 'mouth' | 'ground';
  /** The palm reaches there instead of the wrist: for a fist around a thing that isn't held by it. */
  palm?: boolean;
  grip?: Grip;
  /** The elbow bends the other way: for a hand raised behind the head. */
  reversed?: boolean;
  /** Degrees at the wrist. */
  turn?: number;
  /** Its 0, 0 lies in the palm; it stands upright when the move begins. */
  holds?: Drawing;
}
/** A step forward from where it stands, the height above the ground, and degrees that the toe points down. */
export type Foot = readonly [x: number, lift?: number, toe?: number];

/** One moment of somebody who faces right. As in drawings, y goes down and degrees go clockwise: forward. */
export interface Pose {
  /** How far the hip moves while the feet stay. */
  hip?: Point;
  /** The height of what is sat on; 0 is the floor. */
  seat?: number;
  kneels?: boolean;
  lean?: number;
  tilt?: number;
  /** How far the chest rises. */
  breath?: number;
  near?: Hand;
  far?: Hand;
  feet?: readonly [near: Foot, far: Foot];
  /** The whole figure, feet and all: hops, shivers, falls. */
  shift?: Point;
  turn?: number;
  mood?: Mood;
  /** Where the pupils go, up to 5 each way. */
  gaze?: Point;
}

export const sides = ['near', 'far'] as const;
/** The name of a limb's bone or slot: `handNear`. */
export const of = (part: string, side: Side) => part + (side === 'near' ? 'Near' : 'Far');

/** The bones at rest, y up: all limbs hang straight. */
export const bonesOf = (who: Person): Record<string, Omit<BoneData, 'name'>> => {
  const { body } = who;
  const limbs = sides.flatMap((side, i) => [
    [of('leg', side), { parent: 'hips', x: i ? body.stance : -body.stance }],
    [of('shin', side), { parent: of('leg', side), y: -body.leg.lengths[0] }],
    [of('foot', side), { parent: of('shin', side), y: -body.leg.lengths[1] }],
    [of('arm', side), { parent: 'chest', x: body.shoulders[i][0], y: -body.shoulders[i][1] }],
    [of('fore', side), { parent: of('arm', side), y: -body.arm.lengths[0] }],
    [of('hand', side), { parent: of('fore', side), y: -body.arm.lengths[1] }],
    [of('held', side), { parent: of('hand', side), y: -22 * body.hand }],
  ]);
  return {
    root: {},
    ground: { parent: 'root' },
    body: { parent: 'root' },
    hips: { parent: 'body', y: hipOf(body) },
    chest: { parent: 'hips' },
    skirt: { parent: 'chest', y: -waistOf(who) },
    item: { parent: 'chest', x: body.waist[1] + 22, y: body.trunk * 0.52 },
    neck: { parent: 'chest', x: body.neck[0], y: -body.neck[1], scaleX: body.head, scaleY: body.head },
    head: { parent: 'neck', x: 4, y: chinOf(who) },
    sign: { parent: 'head' },
    ...Object.fromEntries(limbs),
  };
};

/** From the middle of the head down to where it turns. */
export const chinOf = (who: Person) => skullOf(who).chin - 12;

const degrees = 180 / Math.PI;
const plus = (a: Point, b: Point, times = 1): Point => [a[0] + b[0] * times, a[1] + b[1] * times];
const turned = ([x, y]: Point, by: number): Point => {
  const [cos, sin] = [Math.cos(by / degrees), Math.sin(by / degrees)];
  return [x * cos - y * sin, x * sin + y * cos];
};

/** The angles, counter-clockwise from hanging, of two bones that reach so far. They never stretch. */
const reach = ([x, y]: Point, { lengths: [upper, lower] }: Limb, bend: number) => {
  const far = Math.min(Math.max(Math.hypot(x, y), Math.abs(upper - lower) + 1), upper + lower - 0.01);
  const corner = (a: number, b: number, across: number) =>
    Math.acos((a * a + b * b - across * across) / (2 * a * b)) * degrees;
  return [Math.atan2(x, y) * degrees - bend * corner(upper, far, lower), bend * (180 - corner(upper, lower, far))];
};

const hanging: Record<Side, Point> = { near: [-44, -4], far: [55, -9] };
/** Where thighs begin when they lie forward, so that the lap shows before the belly. */
const lapShift: Record<Side, number> = { near: 40, far: 22 };

export type Bones = Record<string, Partial<Record<BoneTrack, number>>>;

/** What each bone does in a pose. */
export const solve = (who: Person, pose: Pose): Bones => {
  const { body } = who;
  const { hip = [0, 0], seat, tilt = 0, breath = 0, shift = [0, 0], turn = 0 } = pose;
  const stoop = body.stoop ?? 0;
  const lean = (pose.lean ?? 0) + stoop;
  const legs = lengthOf(body.leg) / lengthOf(builds.normal.leg);
  const arms = lengthOf(body.arm) / lengthOf(builds.normal.arm);
  const resting = pose.kneels ? body.leg.lengths[0] * 0.94 + body.leg.radii[1] : hipOf(body);
  const hipAt = plus([0, seat === undefined ? -resting : -seat - body.leg.radii[0]], hip, legs);
  const lying = Math.abs(Math.sin(turn / degrees));
  const bones: Bones = {
    ground: { scaleX: 1 + lying * 1.8 },
    body: { x: (shift[0] * heightOf(body)) / heightOf(builds.normal), y: -shift[1], angle: -turn },
    hips: { x: hipAt[0], y: -hipAt[1] - hipOf(body) },
    chest: { y: breath, angle: -lean },
    skirt: { angle: lean * (seat === undefined ? 0.6 : 1) },
    neck: { angle: stoop - tilt },
  };
  for (const [i, side] of sides.entries()) {
    const [step, lift = 0, toe = 0] = pose.feet?.[i] ?? [i ? 6 : -4];
    const forward = seat === undefined ? 0 : (lapShift[side] * body.stance) / builds.normal.stance;
    const root = (i ? body.stance : -body.stance) + forward;
    // short legs dangle from a high seat
    const lowest = seat ? hipAt[1] + body.leg.lengths[1] * 1.46 : 0;
    const ankle: Point = [root + step * legs, Math.min(lowest, -soleOf(body)) - lift * legs];
    const [thigh, shin] = reach(plus(ankle, plus(hipAt, [root, 0]), -1), body.leg, -1);
    bones[of('leg', side)] = { x: forward, angle: thigh };
    bones[of('shin', side)] = { angle: shin };
    bones[of('foot', side)] = { angle: -toe - thigh - shin };

    const { to = hanging[side], from, palm, reversed, turn: wrist = 0 } = pose[side] ?? {};
    const [mouthX, mouthY] = skullOf(who).mouth;
    const wanted = {
      hip: () => plus(body.shoulders[i], plus(to, builds.normal.shoulders[i], -1), arms),
      mouth: () => plus(body.neck, turned(plus([mouthX + 4, mouthY - chinOf(who)], to), tilt - stoop), body.head),
      ground: () => turned(plus(to, hipAt, -1), -lean),
    }[from ?? 'hip']();
    const { lengths, radii } = body.arm;
    const arm: Limb = palm ? { lengths: [lengths[0], lengths[1] + 16 * body.hand], radii } : body.arm;
    const [upper, fore] = reach(plus(wanted, body.shoulders[i], -1), arm, reversed ? -1 : 1);
    bones[of('arm', side)] = { angle: upper };
    bones[of('fore', side)] = { angle: fore };
    // the thumb of a hand raised behind stays toward the head
    bones[of('hand', side)] = { angle: -wrist, scaleX: reversed ? -1 : 1 };
  }
  return bones;
};
