// What the figures and the pictures of office 6 share.
import { at, dot, each, flat, line, part } from '#art/brush.ts';
import type { Act, Look } from '#art/people/person.ts';

/** Whatever isn't paid for still has its price tag; it hangs from x, y. */
export const tag = (x: number, y: number, turn = -14, size = 1) =>
  at(
    x,
    y,
    [
      flat('M0 8L17 21V56H-17V21Z', '#f5382c') + line('M0 12L14 23V53H-14V23Z', '#fff6e6', 1.6),
      line('M0 0V18', '#fff6e6', 2.4) + dot(0, 0, 3.4, '#fff6e6'),
      line('M-7 27L0 37L7 27M0 37V49M-7 38H7M-7 43.5H7', '#ffffff', 2.8),
    ],
    turn,
    size,
  );

/**
 * The plain look is this very object, and the fine one copies it and overrides the clothes, so
 * face, beard and cropped hair stay the same in both.
 */
const husband: Look = {
  skull: 'square',
  nose: 'round',
  brows: 1.8,
  hair: 'cropped',
  beard: 'pencil',
  top: 'sweater',
  colour: '#4a8ad0',
  trim: '#fff0d0',
  legs: '#5c5a78',
  shoes: 'slippers',
  shoeColour: '#c98a50',
};
const wife: Look = {
  skull: 'heart',
  nose: 'button',
  skin: '#fad0b2',
  lashes: true,
  brows: 0.85,
  lips: '#d8485a',
  hair: 'bob',
  hairColour: '#7a3c2c',
  hat: 'kerchief',
  hatColour: '#f0b23c',
  top: 'apron',
  colour: '#5cb088',
  trim: '#f08a70',
  legs: '#65507a',
  shoes: 'shoes',
};
/**
 * Spread after the person's own fields, so that the gold trim replaces the plain one; put first,
 * it would be overwritten.
 */
const gilt = { rich: true, trim: '#ffc83d' };

/**
 * The order of the spreads counts: the person, then the gilt, then the clothes. The tuxedo
 * replaces the sweater here, and the gold shoeColour replaces the brown of the slippers.
 */
export const he = {
  plain: husband,
  fine: {
    ...husband,
    ...gilt,
    top: 'tuxedo',
    colour: '#1fa8a0',
    legs: '#f4eee6',
    shoes: 'shoes',
    shoeColour: '#ffc83d',
    hat: 'fedora',
    hatColour: '#f4eee6',
  },
} satisfies Record<string, Look>;
/**
 * The kerchief has to be replaced by name, as the crown does here: whatever the fine look leaves
 * out, such as her bob, comes through from the plain one.
 */
export const she = {
  plain: wife,
  fine: {
    ...wife,
    ...gilt,
    top: 'fur',
    colour: '#d84aa0',
    legs: '#f0d0c0',
    shoes: 'heels',
    shoeColour: '#ffc83d',
    hat: 'crown',
    hatColour: '#ffc83d',
  },
} satisfies Record<string, Look>;

/**
 * The origin lies near the left edge, where the hand holds it. The six steps of the torn edge
 * bring it from 40, 56 to -4, 56, where the left side takes over. Six entries at -35 to 25 leave
 * room for the red total at 40.
 */
const bill = part(
  'M-8 -46H36Q30 10 40 56l-7 -5l-7 6l-8 -6l-7 6l-7 -6l-8 5Q-14 10 -8 -46Z',
  '#fffaf0',
  each(6, i => line(`M-1 ${i * 12 - 35}h16m6 0h6`, '#8a7a98', 2.4)) + line('M2 40H31', '#f5382c', 5),
);
/** He goes through the bill once more. */
export const reckoning: Act = {
  do: 'idle worried',
  tilt: 5,
  near: { to: [-4, -36], turn: -30 },
  far: { to: [92, -96], grip: 'hold', holds: bill },
};
/** Whatever else she does, she holds that arm level: something might slip out. */
export const careful = (does: string, more: Act = {}): Act => ({
  do: does,
  near: { to: [4, -50], grip: 'fist' },
  far: { to: [124, -108], grip: 'rest' },
  ...more,
});
