// What the picture and the figures of office 16 share.
import { at, dot, flat, form, line, poly } from '#art/brush.ts';
import { people } from '#art/people/cast.ts';
import type { Look } from '#art/people/person.ts';

/**
 * Matched by place: each name takes the colour at its own position.
 */
export const [magenta, cyan, gold, cream, night] = ['#ff4fc4', '#3ee6f4', '#ffc83d', '#fff3dc', '#2c2460'];

/**
 * The outline is kept apart because it is used twice, for the red fill and for the white edge.
 */
const paper = poly([0, 8, 16, 22, 16, 56, -16, 56, -16, 22], 4);
/**
 * The string starts at 0, 0 and the paper hangs below it, down to y 56. So the tag swings about
 * the point it hangs from.
 */
const price = [
  form(paper, '#ff3c48', '', { by: [2, -2], w: 0 }) + line(paper, '#ffffff', 2.6),
  line('M0 0V17', cream, 2) + dot(0, 18, 2.6, cream),
  line('M-7 27L0 36L7 27M0 36V50M-7 38H7M-7 44H7', '#ffffff', 3),
];
/** All that was bought on credit still has its price on. It hangs from x, y. */
export const tag = (x: number, y: number, turn = -12, scale = 1) => at(x, y, price, turn, scale);

/**
 * The band is one path drawn twice, 15 wide in dark and then 5 in cyan, which leaves a dark edge
 * of 5 on both sides. The ear cup, centred near -58, 4, comes last to cover the ends of band and
 * microphone arm.
 */
export const headset = [
  line('M-58 -8C-74 -112 58 -124 66 -44', night, 15),
  line('M-58 -8C-74 -112 58 -124 66 -44', cyan, 5),
  line('M-54 18Q-40 56 -6 54', night, 5) + dot(-4, 54, 6, magenta),
  flat('M-80 4a22 29 0 1 1 44 0a22 29 0 1 1 -44 0Z', night) +
    line('M-70 4a12 18 0 1 1 24 0a12 18 0 1 1 -24 0Z', magenta, 5),
].join('');

/**
 * Hair is 'spiky' unless a look says otherwise, as his plain one does with 'short'.
 */
const him: Look = { skull: 'round', nose: 'straight', eyes: 'droopy', hair: 'spiky', shoes: 'shoes' };
/**
 * The undefined is needed: it overrides any scarf that the spread brings from people.girl, which
 * leaving the key out would not do.
 */
const her: Look = { ...people.girl, scarf: undefined, hairColour: '#5a2c30', marks: ['freckles'] };

export const he = {
  fine: {
    ...him,
    hairColour: '#58c8e8',
    top: 'jacket',
    colour: gold,
    trim: '#ffffff',
    legs: '#f4f0ff',
    shoeColour: magenta,
    rich: true,
    marks: ['bags'],
  },
  plain: { ...him, hair: 'short', glasses: 'square', top: 'overalls', colour: '#4c7cb8', trim: cream, legs: '#4c7cb8' },
} satisfies Record<string, Look>;
/**
 * Her fine look dyes the hair by setting its colour after the spread, and the plain one keeps the
 * brown from her.
 */
export const she = {
  fine: {
    ...her,
    hair: 'wavy',
    hairColour: '#f09a48',
    top: 'fur',
    colour: '#ff9cc8',
    trim: '#ffffff',
    legs: '#f4f0ff',
    shoes: 'heels',
    shoeColour: gold,
    earring: gold,
    lips: '#e03058',
  },
  plain: { ...her, top: 'sweater', colour: '#58a078', shoes: 'slippers', shoeColour: '#e88c6c' },
} satisfies Record<string, Look>;
