// What the figures and the pictures of office 8 share.
import { at, box, dot, each, fill, flat, form, line, oval, part, rod } from '#art/brush.ts';
import type { Look } from '#art/people/person.ts';

/**
 * What stays the same while her clothes change: face, ponytail, violet legs and white shoes. The
 * looks below spread this first and then override it, which is why the pink shoeColour of the
 * dress wins over the white one. Her build goes from stout through normal to slim, so the coat's
 * bulk comes from the figure itself and not only from the clothes. A field added here shows up in
 * all four looks unless one of them sets it again.
 */
const her: Look = {
  skin: '#fbd0b0',
  skull: 'round',
  nose: 'button',
  eyes: 'round',
  lashes: true,
  brows: 0.8,
  lips: '#e0566a',
  hair: 'ponytail',
  hairColour: '#6a3426',
  legs: '#8250d0',
  shoes: 'shoes',
  shoeColour: '#ffffff',
};

/** It is all clothes: a quilted coat over everything she owns, a sweater, a shirt. */
export const she = {
  wrapped: {
    ...her,
    build: 'stout',
    colour: '#ee5a48',
    trim: '#fff0d8',
    scarf: '#2fb0a0',
    mittens: '#2fb0a0',
    hat: 'earmuffs',
    hatColour: '#ffffff',
  },
  halfway: { ...her, build: 'normal', top: 'sweater', colour: '#22a888', trim: '#fff6dc', warm: true },
  light: { ...her, build: 'slim', top: 'tee', colour: '#ffffff', trim: '#ff7a96' },
  dressed: {
    ...her,
    build: 'slim',
    top: 'dress',
    colour: '#f0447c',
    trim: '#fff0f4',
    earring: '#ffd040',
    shoeColour: '#f0447c',
  },
} satisfies Record<string, Look>;

/**
 * Build, skull and the rest of the face are not given, so they are left to whatever a Look without
 * them gets.
 */
export const prince: Look = {
  top: 'tuxedo',
  colour: '#f8f4ff',
  trim: '#e0483c',
  legs: '#34467c',
  hair: 'slick',
  hairColour: '#d8962c',
  hat: 'crown',
  hatColour: '#ffc83d',
  shoes: 'shoes',
};

/** Around its middle. */
export const dress = [
  each([1, -1], side => at(0, 0, part('M24 -82Q56 -80 64 -46L38 -36Z', '#f0447c'), 0, side)),
  form('M-18 -84Q0 -56 18 -84L40 -76Q42 -40 32 -8H-32Q-42 -40 -40 -76Z', '#f0447c'),
  form(
    'M-32 -8H32Q72 26 84 80Q0 106 -84 80Q-72 26 -32 -8Z',
    '#f0447c',
    line('M-20 6L-42 84M0 6V92M20 6L42 84', '#c02c64') + line('M-84 80Q0 106 84 80', '#fff0f4', 18),
  ),
  part(box(-36, -16, 72, 15, 5), '#fff0f4'),
  each(7, i => flat(oval(i * 7 - 21, -80 + 22 * Math.sin(0.2 + i * 0.46), 4), '#fffaf0', 1)),
].join('');

/** Its knot is at 0, 0. */
export const balloon = (colour = '#ff4f6a') =>
  flat('M0 -6l-9 13h18Z', colour) +
  form(
    'M0 -2C-30 -14 -46 -42 -46 -62C-46 -122 46 -122 46 -62C46 -42 30 -14 0 -2Z',
    colour,
    line('M12 -92q16 6 19 24', '#ffffff', 7, 0.75),
  );

/** It stands on 0, 0. */
export const barrel =
  part(box(-15, -136, 30, 26, 5), '#7fd0fa') +
  part(box(-19, -146, 38, 17, 5), '#2a6ad8') +
  form('M-16 -118Q-48 -112 -48 -88V-14Q-48 0 -32 0H32Q48 0 48 -14V-88Q48 -112 16 -118Z', '#a8e4ff', [
    fill('M-50 -92q25 -10 50 0t50 0V4H-50Z', '#3fa8f4'),
    line('M-48 -76q48 12 96 0M-48 -22q48 12 96 0', '#1f78cc', 3.4),
    flat(box(-28, -64, 56, 42, 8), '#ffffff'),
    flat('M0 -59q12 15 12 21a12 11 0 0 1 -24 0q0 -6 12 -21Z', '#2f94ec', 1.4),
    line('M37 -92V-18', '#ffffff', 5, 0.7),
  ]);

/**
 * The crimped top edge is made of eight relative steps that add up to 38 across and 0 down, so it
 * runs from -19 to 19 and ends at the height where it began, -27. If one step is changed, another
 * must make up for it, or the right side of the bag no longer mirrors the left. The yellow and the
 * green bag among the snacks differ in this one colour; their label is the same.
 */
const crisps = (colour: string) =>
  part(
    'M-19 -27l5 3l5 -3l5 3l4 -3l4 3l5 -3l5 3l5 -3Q24 0 19 26H-19Q-24 0 -19 -27Z',
    colour,
    flat(oval(0, -1, 13, 11), '#fff6dc', 1) + flat(oval(0, -1, 8, 5), '#f4b030', 1),
  );
/** Each around its middle. */
export const snacks = [
  crisps('#ffc020'),
  rod('M0 0V34', '#ffffff', 3) +
    part(oval(0, -10, 16), '#ff6a9c', line('M0 -10a3 3 0 0 1 6 0a7 7 0 0 1 -14 0a10 10 0 0 1 19 -4', '#ffffff', 3)),
  crisps('#48c048'),
  part(
    oval(0, 0, 18),
    '#e0a058',
    each(5, i => dot(9 * Math.cos(i * 1.3), 9 * Math.sin(i * 1.3), 2.8, '#6a3820')),
  ),
];

/**
 * The middle of the note's head is at 0, 0. The stem starts at x = 9, just inside the head's half
 * width of 11, and the head is drawn after it to cover its foot. Only the head is tilted, by -20,
 * so the stem stays upright.
 */
export const note = (colour: string) =>
  rod('M9 0V-32q4 10 14 12', colour, 4) + at(0, 0, flat(oval(0, 0, 11, 8), colour), -20);
