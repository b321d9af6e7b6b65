// What the figures and the pictures of office 11 share.
import { at, box, dot, each, fill, flat, form, line, oval, part, patch, poly } from '#art/brush.ts';
import type { Act, Look } from '#art/people/person.ts';

/**
 * Names take their colours by place, so the two lists must keep the same order and length. Swap
 * two names and everything painted with them changes colour.
 */
export const [peach, mint, cream] = ['#ffb08c', '#6fd0b4', '#fff4e0'];

/**
 * The const assertion keeps 'willowy', 'heart' and 'small' as exact words. Otherwise they would
 * widen to plain strings, which no longer fit where Look allows just certain words.
 */
const woman = { build: 'willowy', skull: 'heart', nose: 'small', brows: 0.85, skin: '#fad0b2', lashes: true } as const;
/**
 * Hair and its colour are set in each look and not in the shared part, since both change when she
 * is glad.
 */
export const she = {
  poor: { ...woman, hair: 'bun', hairColour: '#5a3430', top: 'sweater', colour: '#ffb818', poor: true },
  glad: {
    ...woman,
    lips: '#e0506c',
    hair: 'wavy',
    hairColour: '#6e3c30',
    hat: 'beret',
    hatColour: '#f0566c',
    top: 'dress',
    colour: '#20a898',
    trim: cream,
    legs: '#fff0e0',
    shoeColour: '#d8485c',
    earring: '#ffc83d',
    warm: true,
  },
} satisfies Record<string, Look>;

/**
 * He has a single look, so it is declared as a Look outright, with no shared part to spread.
 */
export const he: Look = {
  skull: 'square',
  nose: 'straight',
  brows: 1.6,
  beard: 'chin',
  eyes: 'droopy',
  hair: 'shaggy',
  hairColour: '#a8642c',
  top: 'tee',
  colour: '#4aa84e',
  legs: '#5a6aa0',
  shoes: 'slippers',
  shoeColour: '#f08a3c',
};

/** She shows what is in her purse: a moth. */
export const broke: Act = {
  do: 'idle worried',
  lean: 3,
  tilt: 5,
  gaze: [5, 1],
  near: { to: [-6, -40] },
  far: {
    to: [66, -44],
    grip: 'give',
    holds: at(8, -16, [
      flat(oval(0, -14, 24, 9), '#4a2440'),
      part('M-24 -14Q0 -2 24 -14Q34 16 0 16Q-34 16 -24 -14Z', '#e0607c', line('M-24 -13Q0 -1 24 -13', '#ffc83d', 5)),
      at(14, -46, flat('M0 0C-22 -22 -22 12 0 2C22 12 22 -22 0 0Z', cream, 1.4) + line('M0 -5v11', '#7a5a50', 3), 20),
    ]),
  },
};

/**
 * The case is moved 6 right and 18 up from the hand at 0, 0, so before its turn of 14 it reaches
 * from y -44 to 8 and the hand grips its lower end. The poses below call this while the module
 * loads, so it has to stand above them.
 */
export const phone = (colour: string) =>
  at(6, -18, part(box(-15, -26, 30, 52, 6), colour, flat(box(-10, -20, 20, 38, 2), '#a8ecff', 1)), 14);

/** One hand for the phone, one for her money. */
export const sponging: Act = {
  do: 'sit sly',
  lean: -5,
  gaze: [5, 3],
  time: 1.4,
  near: { to: [-4, -46], grip: 'hold', holds: phone('#3a3458') },
  far: { grip: 'give' },
  keys: [{ far: { to: [92, -56] } }, { tilt: 3, far: { to: [86, -64], turn: -16 } }],
};

/**
 * Each end is two arcs of radius 7. The large-arc flag makes them bulge out as knobs, and without
 * it they would be shallow curves. All steps are relative and lead back to -14, -4, so a changed
 * step has to be made up for by another.
 */
export const bone = flat('M-14 -4a7 7 0 1 0 -8 4a7 7 0 1 0 8 4h28a7 7 0 1 0 8 -4a7 7 0 1 0 -8 -4Z', cream);
/**
 * The dish stands on y 0 with its opening around y -24, 30 by 9 in radius. What is inside is added
 * last and isn't clipped, so it lies over the opening and may rise above the rim. Left out, it is
 * an empty string and the dish stays empty.
 */
export const dish = (colour: string, inside = '') =>
  part('M-30 -24L-38 0Q0 12 38 0L30 -24Z', colour) + flat(oval(0, -24, 30, 9), '#5a3c58') + inside;

/** Its pane is gone, so that whoever waits behind it is seen. */
export const shutDoor = [
  fill(box(-266, -306, 130, 132), '#cfe4ff', 0.14),
  part('M-278 -342H-124V-22H-278ZM-264 -304V-176H-138V-304Z', '#6a9ab8', [
    line(`${box(-262, -150, 52, 108, 3) + box(-192, -150, 52, 108, 3)}M-250 -342l8 16l-6 20`, '#456a90', 3),
    patch(-232, -76, 40, 34, '#d8b078', -8),
  ]),
  flat(poly([-264, -304, -232, -304, -264, -268]), '#dcf0ff', 1.2),
  part(oval(-138, -160, 9), '#ffc83d'),
].join('');

/**
 * The sign is drawn around 0, 0 and is 26 tall at size 1, so x, y is its middle and size 2 makes
 * it 52. The 0 is the turn, which has to be given to reach the size after it. The chit below uses
 * it while loading, so it must come first.
 */
export const yuan = (x: number, y: number, size: number, colour: string) =>
  at(x, y, line('M-9 -13L0 -2L9 -13M0 -2V13M-9 1H9M-9 7H9', colour, 3.6), 0, size);

/** So long that it curls. */
export const chit = at(
  -331,
  -326,
  [
    form('M-38 0H38V196Q38 216 20 216H-48Q-38 206 -38 190Z', '#fffbe8', [
      each(5, i => line(`M-27 ${62 + i * 19}h${22 + (i % 3) * 6}m8 0h${18 - (i % 3) * 6}`, '#7a6a90', 3.4)),
      yuan(-16, 174, 1, '#e0342c'),
      fill(oval(15, 176, 11, 14), '#e8584c'),
    ]),
    part('M-48 216Q-60 204 -46 198H14Q8 212 20 216Z', '#e8d8b8'),
    dot(0, 6, 5, '#e0342c'),
  ],
  1,
);

/** It comes with the job. */
export const workCap = part('M-26 12Q-26 -18 -2 -18Q18 -18 20 6L36 14Z', '#ffc21c', line('M-26 6H20', '#3a62b0', 5));
