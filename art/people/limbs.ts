// Arms and legs hang straight down from their joint at 0, 0.
import {
  at,
  box,
  clip,
  each,
  edge,
  fill,
  flat,
  fluff,
  form,
  line,
  mix,
  oval,
  pale,
  part,
  patch,
  shade,
  spot,
} from '../brush.ts';
import { topOf } from './clothes.ts';
import { fur } from './face.ts';
import type { Person } from './look.ts';

export type Side = 'near' | 'far';

/**
 * The far limb is mixed towards its own shade, which sets it behind the near one.
 */
const sided = (colour: string, side: Side) => (side === 'far' ? mix(colour, shade(colour), 0.55) : colour);

/** Round at both ends, so that it turns without a gap. Its top has no outline: it would look pinned on. */
const bone = (
  length: number,
  from: number,
  to: number,
  colour: string,
  { inside = '', capped = false, cut = false } = {},
) => {
  // The path runs down the right side, round the lower end and up the left, and stays open at the
  // top. With from 10, to 8 and length 60 it reads M10 0L8 60A8 8 0 0 1 -8 60L-10 0. A cut end is
  // a straight line instead of the arc, as for a sleeve that stops there.
  const sides = `M${from} 0L${to} ${length}${cut ? 'L' : `A${to} ${to} 0 0 1 `}${-to} ${length}L${-from} 0`;
  const whole = `${sides}A${from} ${from} 0 0 1 ${from} 0Z`;
  // A band down the left side that overshoots the limb on purpose; the clip trims it to the
  // outline.
  const shadow = `M${-from} -6Q${-from * 0.45} 4 ${-to * 0.5} ${length}Q${-to * 0.4} ${length + to * 0.7} 0 ${length + to}H${-from - to}Z`;
  // The outline goes last, or the shadow and patch would cover its inner half.
  return (
    fill(whole, colour) +
    clip(whole, fill(shadow, shade(colour), 0.75) + inside) +
    line(capped ? whole : sides, edge(colour))
  );
};

/**
 * A top that names no sleeves has long ones. Sleeves of the kind under belong to what is worn
 * beneath, so they take the trim colour and not that of the top.
 */
const sleeveOf = (who: Person) => {
  const { sleeves = 'long' } = topOf(who);
  return { sleeves, cloth: sleeves === 'under' ? who.trim : who.colour };
};

/**
 * Sleeves that cover the arm replace it, at the full radii of the body. A bare arm is thinner,
 * 0.85 and 0.78 of them, so that a short sleeve, half as long and at full width, fits round it.
 * The patch is for the near arm of the poor only.
 */
export const upperArm = (who: Person, side: Side) => {
  const { lengths, radii } = who.body.arm;
  const { sleeves, cloth } = sleeveOf(who);
  if (sleeves !== 'short' && sleeves !== 'bare') {
    const inside = who.poor && side === 'near' ? patch(0, lengths[0] * 0.5, 20, 20, '#7f9cc0', 15) : '';
    return bone(lengths[0], radii[0], radii[1], sided(cloth, side), { inside, capped: sleeves === 'under' });
  }
  const arm = bone(lengths[0], radii[0] * 0.85, radii[1] * 0.78, sided(who.skin, side), { capped: true });
  return (
    arm + (sleeves === 'short' ? bone(lengths[0] * 0.5, radii[0], radii[0] + 2, sided(cloth, side), { cut: true }) : '')
  );
};

/**
 * The bare elbow uses the same 0.78 as the lower end of upperArm; change one alone and the joint
 * shows a step. A wide sleeve ends at 1.9 times the wrist: for a wrist of 10 that is 19, and the
 * cuff, 2 wider on either side, runs from -21 to 21. Fur for the rich or on a fur top takes the
 * cuff's place, whatever the top offers.
 */
export const foreArm = (who: Person, side: Side) => {
  const [, length] = who.body.arm.lengths;
  const [, elbow, wrist] = who.body.arm.radii;
  const { sleeves, cloth } = sleeveOf(who);
  if (sleeves === 'short' || sleeves === 'bare') {
    const arm = bone(length, elbow * 0.78, wrist * 0.76, sided(who.skin, side));
    return arm + spot(0, length + wrist * 0.6, wrist, wrist * 0.7, who.skin);
  }
  const end = sleeves === 'wide' ? wrist * 1.9 : wrist;
  const cuff = topOf(who).cuff?.(who) ?? shade(cloth);
  return (
    bone(length, elbow, end, sided(cloth, side), { cut: true }) +
    (who.rich || who.top === 'fur'
      ? part(fluff(0, length - 3, end + 3, 9, 9), fur)
      : part(box(-end - 2, length - 9, 2 * end + 4, 12, 5), cuff))
  );
};

/** The fingers from back to front, then the thumb; the hand points right. */
const grips = {
  rest: ['M20 8Q28 12 31 12', 'M22 3Q32 5 35 8', 'M22 -4Q33 -3 37 1', 'M11 -7Q17 -14 24 -14'],
  open: ['M19 8L31 18', 'M22 4L38 9', 'M22 -2L41 -3', 'M20 -6L36 -15', 'M9 -6Q13 -16 16 -22'],
  point: ['M18 12L24 13', 'M19 6L27 7', 'M20 0L28 1', 'M19 -8L50 -12', 'M7 -5Q8 -19 16 -29'],
  fist: ['M20 9L27 9', 'M20 2L30 2', 'M20 -6L29 -6', 'M10 -8Q18 -13 24 -9'],
  hold: ['M20 10Q30 12 31 8', 'M20 3Q32 5 34 1', 'M20 -4Q32 -2 34 -6', 'M10 -7Q16 -16 25 -15'],
  give: ['M20 -3Q31 -4 38 -10', 'M20 2Q35 2 43 -4', 'M18 8Q33 10 41 4', 'M9 -5Q13 -13 19 -18'],
  thumb: ['M19 12L29 12', 'M20 4L32 4', 'M20 -4L32 -4', 'M11 -4Q15 -14 11 -24'],
};
export type Grip = keyof typeof grips;

/**
 * The last stroke of a grip is the thumb, however many fingers precede it: rest has three, open
 * four. All outlines are laid down first in one go, so no finger's dark edge cuts across the palm;
 * each finger then gets a softer seam against the one behind it. The turn of 90 makes the
 * right-pointing hand hang down like the arm.
 */
export const hand = (who: Person, grip: Grip) => {
  const colour = who.mittens ?? who.skin;
  const [fingers, thumb] = [grips[grip].slice(0, -1), grips[grip].at(-1)!];
  const palm = oval(13, 1, 15, 13);
  const drawn = [
    line(grips[grip].join(''), edge(colour), 13.4) + line(palm, edge(colour), 4.4),
    each(fingers, d => line(d, mix(edge(colour), colour, 0.35), 11.6) + line(d, colour, 9)),
    fill(palm, colour) + line(thumb, colour, 9.4) + spot(14, 3, 13, 9, '#ea7f6c', 0.3),
  ];
  return at(0, 0, drawn, 90, who.body.hand);
};

export const thigh = (who: Person, side: Side) => {
  const { lengths, radii } = who.body.leg;
  return bone(lengths[0], radii[0], radii[1], sided(who.legs, side));
};
/**
 * It starts with radii[1], the width at which thigh ends, so that the knee stays round however it
 * bends.
 */
export const shin = (who: Person, side: Side) => {
  const { lengths, radii } = who.body.leg;
  const inside = who.poor && side === 'near' ? patch(2, 12, 20, 21, '#b9705a', -10) : '';
  return bone(lengths[1], radii[1], radii[2], sided(who.legs, side), { inside });
};

const shod = (d: string, colour: string, inside = '') =>
  form(d, colour, fill(box(-24, 17, 72, 8), edge(colour)) + fill(oval(28, 10, 7, 2.4), '#fff', 0.35) + inside, {
    by: [4, -3],
  });
const bareFoot = (skin: string) =>
  part('M-12 -4H11C13 6 24 8 34 11Q43 16 38 22H-12Q-18 14 -12 -4Z', skin, line('M32 15v7M25 16v6', edge(skin), 1.4));

/** The ankle is at 0, 0, the ground 22 below. */
export const shoes = {
  // The cuff of the boot is painted after the shaft and covers its open top.
  boots: c =>
    shod('M-16 -8H14C15 2 22 3 30 5C42 8 44 16 42 22H-17C-20 12 -17 2 -16 -8Z', c) +
    part(box(-20, -16, 38, 14, 7), pale(c, 0.4)),
  shoes: c => shod('M-16 0Q0 6 13 -1C18 5 26 5 33 7C44 10 45 17 43 22H-17Q-20 10 -16 0Z', c),
  // The foot in skin colour comes first and the shoe over it, which leaves the instep bare.
  heels: (c, skin) =>
    part('M-11 -6H10Q12 6 26 14L10 18L-13 6Z', skin) +
    part('M-14 -2Q0 4 10 13Q20 14 25 10Q38 15 40 22H10Q2 14 -6 12L-7 22H-12Q-18 8 -14 -2Z', c),
  slippers: (c, skin) =>
    bareFoot(skin) + part('M8 20Q8 4 20 4Q42 6 43 20Z', c) + flat(box(-18, 18, 62, 6, 3), shade(c)),
  bootees: c => form(oval(8, 7, 27, 16), c) + flat(box(-20, -12, 38, 13, 6), c, 3),
  bare: (_, skin) => bareFoot(skin),
} satisfies Record<string, (colour: string, skin: string) => string>;

/**
 * Only the boots and shoes of the poor are torn: a hole at the toe shows the skin, and two crossed
 * strings hold the shoe together. Both are scaled with the shoe, since they are joined to it
 * before at is called.
 */
export const foot = (who: Person) => {
  const isTorn = who.poor && (who.shoes === 'boots' || who.shoes === 'shoes');
  const torn = isTorn ? flat(oval(36, 12, 7, 5), who.skin, 1.5) + line('M-15 5L16 13M-15 14L17 4', '#c9b68c', 3.4) : '';
  return at(0, 0, shoes[who.shoes](who.shoeColour, who.skin) + torn, 0, who.body.foot);
};
