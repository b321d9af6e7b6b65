// What the figures and the pictures of office 13 share.
import { at, box, contact, dot, each, fill, flat, form, line, oval, part, rod, shade } from '#art/brush.ts';
import { people } from '#art/people/cast.ts';
import type { Act, Look } from '#art/people/person.ts';

/**
 * The names take their colours by position, so a colour added or moved here must keep the two
 * lists in the same order.
 */
export const [sky, red, navy, gold, steel, cream] = ['#5cb8f0', '#e03c50', '#34488c', '#ffc83d', '#b4bcd8', '#fff6e6'];

/**
 * One colour serves for jacket and trousers, and the slippers get no colour of their own here:
 * each napping look below adds its shoeColour after this spread.
 */
const tracksuit = (colour: string): Look => ({ top: 'jacket', colour, legs: colour, trim: cream, shoes: 'slippers' });
/**
 * The explicit undefined comes after the spread, so it replaces whatever scarf the borrowed look
 * carries.
 */
const attendant: Look = { ...people.girl, scarf: undefined, skull: 'oval', hairColour: '#3c2428', lips: '#d8506a' };
const steward: Look = { skull: 'long', nose: 'round', hairColour: '#8a4c2c', marks: ['freckles'] };

/**
 * Both outfits spread the same attendant, so her face and hair colour match in them; hair style
 * and clothes come later in the literal and win.
 */
export const she = {
  napping: { ...attendant, ...tracksuit('#ff8cb4'), hair: 'long', shoeColour: cream },
  // biome-ignore format: her uniform on a line
  onDuty: { ...attendant, hair: 'neat', hat: 'beret', hatColour: red, top: 'blouse', colour: red, trim: '#b42844', legs: '#5a4460', shoes: 'heels', shoeColour: red },
} satisfies Record<string, Look>;
export const he = {
  napping: { ...steward, ...tracksuit('#f5a030'), hair: 'spiky', shoeColour: '#58b070' },
  onDuty: { ...steward, hair: 'slick', top: 'suit', colour: navy, legs: navy, trim: gold, shoes: 'shoes' },
} satisfies Record<string, Look>;
// biome-ignore format: his face, then his uniform
export const captain: Look = {
  build: 'stout', skull: 'jowly', nose: 'bulb', eyes: 'bead', brows: 'bushy', beard: 'walrus', hairColour: '#d8d8e4',
  hat: 'peaked', hatColour: '#f8f8ff', top: 'suit', colour: '#f4f4ff', trim: navy, legs: '#283460', shoes: 'shoes',
};

export const herNap: Act = { do: 'sit asleep', lean: -6, keys: [{ tilt: -14 }, { tilt: -11, breath: 3 }] };
export const hisNap: Act = {
  do: 'sit asleep',
  lean: -24,
  feet: [
    [90, 40, -50],
    [100, 52, -56],
  ],
  near: { to: [10, -44] },
  far: { to: [50, -50] },
  keys: [{ tilt: 8 }, { tilt: 11, breath: 4 }],
};

/**
 * The dots form a grid of 10 columns and 7 rows, with odd rows shifted by 10. For i = 13 the
 * column is 3 and the row 1, which gives x = 60 - 100 + 10 = -30 and y = 15 - 40 = -25. The grid
 * reaches from -100 to 90 across and from -40 to 50 down, so silk drawn outside that area would
 * have no dots.
 */
const silk = (d: string) =>
  part(
    d,
    '#ffd83d',
    each(70, i => dot((i % 10) * 20 - 100 + (Math.floor(i / 10) % 2) * 10, Math.floor(i / 10) * 15 - 40, 4, red)),
  );
/**
 * The two tails meet at 0, 0 and the round knot is drawn last to cover the place where they join.
 */
const bow = silk('M0 0Q-34 4 -40 50Q-6 42 0 0Z') + silk('M0 0Q30 10 26 54Q-4 38 0 0Z') + silk(oval(0, 0, 11));
/** Her scarf: as it is worn and carried, and tied round his head. */
export const scarf = silk('M-42 -26Q0 -8 38 -26Q46 -6 8 4Q-40 4 -42 -26Z') + at(6, 0, bow);
/**
 * The bow goes first, so that the band overlaps its knot at the side of the head.
 */
export const mask = at(-64, -12, bow, 50, 1.1) + silk('M-66 -34Q4 -46 70 -40Q78 -10 72 18Q0 26 -64 10Z');

/**
 * The tip is at 0, 0 and the handle points up. The shaft runs to -84 while the handle ends at -76,
 * so the handle, drawn later, hides the joint.
 */
export const screwdriver = [
  rod('M0 -6V-84', '#dfe6f4', 9),
  flat('M-4 0L-8 -20H8L4 0Z', '#dfe6f4'),
  form(box(-18, -150, 36, 74, 14), red, line('M-6 -138v40M6 -138v40', gold, 5) + fill(box(-20, -90, 40, 14), navy)),
].join('');

/** A passenger's seat that faces right; its feet are at 0, 0 and its back turns about `hinge`. */
export const seat = {
  hinge: [-30, -70] as [number, number],
  back:
    form(box(-88, -268, 130, 210, 36), shade(sky)) +
    form(box(-74, -272, 126, 212, 36), sky, [
      line('M-40 -170v96M18 -170v96', shade(sky), 3),
      flat(box(-50, -280, 80, 76, 10), cream) + line('M-48 -218H28', red, 5),
    ]),
  base:
    contact(6, -2, 92) +
    rod('M-50 -44L-60 -4M58 -44L68 -4M-70 -3H78', steel, 9) +
    part(box(30, -128, 70, 20, 10), navy) +
    form(box(-80, -92, 176, 52, 24), sky, line('M-70 -62H96', shade(sky), 3)),
  arm: rod('M-20 -108V-64', steel, 9) + part(box(-92, -128, 96, 24, 12), navy),
};
/**
 * The inner shift brings the hinge to 0, 0, where the turn happens, and the outer one puts it back
 * at -30, -70; with tilt 0 the two cancel out. The base is not turned and is drawn over the foot
 * of the back. The armrest is left out, so whoever wants it must add seat.arm.
 */
export const wholeSeat = (tilt = 0) =>
  at(...seat.hinge, at(-seat.hinge[0], -seat.hinge[1], seat.back), tilt) + seat.base;
