// The players of office 22.
import { at, each, flat, fluff, form, line, oval, part, shade } from '#art/brush.ts';
import type { Act, Look, SceneSlot } from '#art/people/person.ts';
import { gold, jade } from './LevelPirn3_44Things.ts';

/**
 * The base of all four looks. `pingmin` spreads it too, but his later `top` turns the robe into a
 * tunic.
 */
const robed = { top: 'robe', shoes: 'shoes', shoeColour: '#3a2c40' } satisfies Look;
/**
 * Adds the face and the earring that `huanghou` and `feizi` have in common; what tells them apart
 * follows their spread.
 */
const lady = { ...robed, build: 'slim', lashes: true, brows: 0.7, lips: '#e04860', earring: gold } satisfies Look;

// biome-ignore format: a person on two lines
export const looks = {
  taizi: { ...robed, skull: 'jowly', nose: 'round', eyes: 'droopy', brows: 0.9, hair: 'slick', hat: 'crown',
    hatColour: gold, colour: '#7a48c0', trim: '#ffd45e', mood: 'sly' },
  pingmin: { ...robed, skull: 'oval', nose: 'straight', eyes: 'round', brows: 1.5, hair: 'topknot', top: 'tunic',
    hatColour: '#e0342c', colour: '#f08a1c', trim: '#fff0c8', legs: '#6a4a38', poor: true },
  huanghou: { ...lady, skull: 'round', eyes: 'round', hair: 'bun', hat: 'crown', hatColour: gold, colour: '#e0443a',
    trim: '#ffd45e' },
  feizi: { ...lady, eyes: 'sharp', hair: 'palace', hatColour: '#ff7ab0', colour: '#22a890', trim: '#ff9ec0',
    mood: 'sly' },
} satisfies Record<string, Look>;

/**
 * Both palms are open, the far one 60 further out and 10 higher, so that something long can lie
 * across them.
 */
export const cradling = { near: { to: [44, -40], grip: 'give' }, far: { to: [104, -50], grip: 'give' } } satisfies Act;

/** The true prince has always worn it. */
export const pendant = line('M-10 -108Q2 -76 22 -70Q38 -84 38 -108', '#d8342c', 3.4) + at(26, -52, jade, 0, -0.36);

/** Robe over robe, from the waist. */
const layers = [
  each(
    [
      ['#2fa890', 116, 128],
      ['#ff8aa0', 120, 108],
      ['#3f7fe0', 122, 86],
      ['#e0443a', 120, 62],
      ['#c04aa0', 114, 36],
    ] as const,
    ([colour, half, hem]) =>
      form(
        `M-40 -100C${-half + 10} -94 ${-half - 8} ${hem - 70} ${-half} ${hem - 8}Q0 ${hem + 26} ${half - 8} ${hem - 8}C${half} ${hem - 70} ${half - 22} -90 44 -100Z`,
        colour,
        line(`M${-half} ${hem - 12}Q0 ${hem + 22} ${half} ${hem - 14}`, '#ffe08a', 8) +
          line('M-70 -30q-12 30 -12 60M80 -30q8 24 6 56', shade(colour), 3),
        { by: [14, -6] },
      ),
  ),
  each(['#2fa890', '#ff8aa0', '#3f7fe0', '#ffd45e'], (colour, i) =>
    line(`M${-14 - i * 10} -96L24 ${-70 + i * 11}L${44 + i * 6} ${-96 + i * 3}`, colour, 8),
  ),
  part(fluff(28, 2, 27, 27, 10), gold, flat(oval(28, 2, 13), '#e0443a')),
].join('');
/**
 * The five robes in `layers` must go from the longest to the shortest. Their hems are at 128, 108,
 * 86, 62 and 36, and each robe is painted over the one before, leaving a strip of 20 to 26 of it
 * in sight. In reverse order the longest would hide the rest. The collars and the flower at the
 * waist come last, over all robes. `as const` keeps each row a tuple, so `half` and `hem` are
 * numbers in the path.
 */
export const robes: SceneSlot = { at: 'skirt', new: true, show: 0, displays: [layers] };
