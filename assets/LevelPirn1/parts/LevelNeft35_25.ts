// What the figures and the pictures of office 12 share: its people, and the old bench, door and window.
import { at, box, contact, dot, each, fill, flat, form, line, oval, part, rod } from '#art/brush.ts';
import type { Look } from '#art/people/person.ts';
import { cobweb, icicles, plank } from '#art/rooms/index.ts';

/**
 * What stays the same about him whether poor or rich, so that he is known again after the change.
 * Neither look below sets one of these keys anew.
 */
const farmer: Look = { age: 'old', skull: 'long', nose: 'button', brows: 'bushy', beard: 'longBeard', skin: '#e6ac80' };
/**
 * The bun is set here and not in her two looks, so it stays under the kerchief and the knitted hat
 * alike.
 */
const wife: Look = {
  age: 'old',
  build: 'plump',
  skull: 'round',
  nose: 'button',
  lashes: true,
  hair: 'bun',
  eyes: 'droopy',
};

/**
 * Checking with satisfies keeps the exact keys, so he.poor and he.rich are known to the compiler
 * and a misspelt one fails. A plain Record annotation would let every name through.
 */
export const he = {
  poor: { ...farmer, poor: true, cold: true, hat: 'straw', hatColour: '#e8b84c', top: 'vest', colour: '#2e8a5c' },
  rich: {
    ...farmer,
    warm: true,
    hat: 'earflaps',
    hatColour: '#8d4a2c',
    top: 'parka',
    colour: '#1f9a92',
    trim: '#fff3e0',
  },
} satisfies Record<string, Look>;

export const she = {
  poor: {
    ...wife,
    poor: true,
    hat: 'kerchief',
    hatColour: '#2f62d8',
    top: 'apron',
    colour: '#d0503c',
    trim: '#4a6ac0',
  },
  rich: {
    ...wife,
    warm: true,
    hat: 'knitted',
    hatColour: '#ff6a9a',
    glasses: 'round',
    top: 'fur',
    colour: '#8a48c8',
    trim: '#fff3f6',
    earring: '#ffc83d',
  },
} satisfies Record<string, Look>;

/**
 * Numbers and words both serve as brows: 0.8 here, 'bushy' for the farmer.
 */
export const carer: Look = {
  build: 'slim',
  skull: 'heart',
  nose: 'button',
  eyes: 'round',
  lashes: true,
  brows: 0.8,
  hair: 'bun',
  hat: 'nurse',
  hatColour: '#ffffff',
  top: 'jacket',
  colour: '#ff9ab8',
  trim: '#ffffff',
  shoes: 'bootees',
  shoeColour: '#e8382e',
  mood: 'happy',
};

/** Around the feet of him who sits on it. One leg is a pile of bricks. */
export const bench = [
  contact(-6, 0, 104),
  each(4, i => part(box(-118 + (i % 2) * 7, -16 - i * 15, 48, 15, 2), i % 2 ? '#c4745a' : '#a85c4c')),
  rod('M64 -62L92 -4', '#8a6a50', 12) + rod('M-30 -62L-40 -34l12 8L-38 -2', '#a8825c', 11),
  line('M-48 -38l20 6M-46 -30l20 6M-44 -22l18 5', '#f0e0b0', 3.4),
  at(-14, -68, plank(226, 22, '#d0a46c'), -2),
].join('');

/**
 * The dark behind the house front, seen through the doorway and through the tears in the window.
 */
const night = '#2c2440';
/**
 * The frame holds the dark opening, from x -22 to 88 and y -130 to 74, and the leaf is a picture
 * of its own, so it can move without taking the dark with it. The three boards stand at x 15, 48
 * and 81, each set half its length down, at y 88, 64 and 93, which evens the tops and leaves the
 * feet ragged. The crosspieces come after the boards and so lie over them.
 */
export const oldDoor = {
  frame:
    form(box(-34, -142, 134, 216, 3), '#6e5040') +
    fill(box(-22, -130, 110, 204), night) +
    at(88, -130, cobweb(), 90, 0.7),
  leaf: at(
    -22,
    -120,
    [
      each([176, 128, 186], (long, i) => at(15 + i * 33, long / 2, plank(long, 27, i % 2 ? '#b89468' : '#d0b084'), 90)),
      at(48, 34, plank(104, 18, '#96704c'), 3) + at(40, 140, plank(96, 18, '#96704c'), -24),
    ],
    5,
  ),
};

/**
 * The order is wood, paper, tears, bars: the bars come after the tears and so cross in front of
 * the dark. The paper lies 11 inside the wood on each side. The second tear joins an oval's path
 * to its own, so one fill paints both. The flap uses the same coordinates as the frame and must be
 * placed at the same origin to meet its tear.
 */
export const oldWindow = {
  frame: [
    form(box(166, -156, 146, 128, 4), '#6e5040'),
    flat(box(177, -145, 124, 106), '#efe4c4'),
    fill('M186 -120l22 -18l14 16l24 -14l-4 26l20 14l-26 10l-6 28l-20 -20l-26 6l10 -24Z', night),
    fill(`M272 -76l14 -8l4 14l10 10l-18 14l-6 -12l-14 -4Z${oval(284, -128, 6)}`, night),
    rod('M218 -145v22M220 -66l-2 27M260 -145v106M240 -110h61M177 -74h18M244 -74h57', '#96704c', 4),
    icicles(170, -30, 140, 26) + dot(172, -150, 2.6, night),
  ].join(''),
  flap: part('M246 -136l40 -12l-8 16l22 4l-18 12l8 14l-48 -4Z', '#fffaea'),
};
