/*
 * Draws a stove, what burns or lies in it, and its pipe, in the three states of keeping. Stove and
 * contents share one origin on the floor in the middle of the stove, so the contents are simply
 * laid over it, unmoved. The pipe is apart from this: it takes its place on the back wall and is
 * not scaled with the stove.
 */
import { at, box, clip, dark, dot, down, each, fill, flat, form, line, oval, part, rod } from '../brush.ts';
import { hearth, room, type State, sizes } from './sizes.ts';
import { cobweb, icicles, rust } from './wear.ts';

const gold = '#ffc83d';
const iron = { broken: '#77708a', poor: '#5f86ac', good: '#fdeccc' };
const mouth = `M-50 ${hearth}v-56a50 48 0 0 1 100 0v56Z`;

/** A still flame, its foot at 0, 0, about 80 high. */
export const flame = () =>
  fill(
    'M-30 0C-44 -26 -24 -34 -22 -54Q-12 -44 -10 -36Q-12 -62 6 -78Q6 -54 20 -42Q26 -48 26 -56C42 -36 42 -14 30 0Z',
    down('#ff6a2a', '#ffb030'),
  ) + fill('M-18 0C-26 -18 -8 -26 0 -48C8 -28 28 -18 18 0Z', down('#ffd84a', '#fffbd8'));

/** What a stove's mouth may hold, drawn where it is in the stove. */
export const inStove = {
  ashes: () =>
    fill(`M-46 ${hearth}q20 -28 44 -16q26 -10 48 16Z`, '#aaa8c0') +
    rod(`M-28 ${hearth - 12}l42 -22`, '#5a4a5c', 7) +
    clip(mouth, at(-48, hearth - 100, cobweb(), 0, 0.75)),
  embers: () =>
    fill(mouth, down('#7a1c14', '#f0641e')) + rod(`M-34 ${hearth - 6}l68 -8M-26 ${hearth - 16}l60 12`, '#7a3620', 10),
};

/** Cold and empty. */
export const stove = (state: State) => {
  // y runs down and the feet stand at 0, so the top is negative.
  const [colour, top] = [iron[state], -sizes.stove];
  const marks = {
    broken: rust(-70, -50, 18) + rust(64, -168, 16) + line('M-24 -200l10 16l-12 10l8 14', '#2f2c40', 3),
    poor: rust(-72, -48) + rust(68, -172),
    good: each(3, i => flat(box(-74 + i * 52, -192, 44, 18, 4), '#4a86c8', 1.4)),
  }[state];
  return (
    each([-66, 66], x => part(`M${x - 16} -32h32l-7 32h-18Z`, state === 'good' ? gold : dark(colour))) +
    form(
      box(-92, top + 24, 184, 182, 18),
      colour,
      marks + each(6, i => dot(-60 + i * 24, -38, 3, dark(colour, 0.45))),
      { by: [14, -6] },
    ) +
    rod(mouth, state === 'good' ? '#4a3c48' : '#9a9cc0', 13) +
    fill(mouth, '#1e1a34') +
    (state === 'broken' ? icicles(-100, top + 34, 46) + icicles(56, top + 34, 48) : '') +
    form(`M-104 ${top + 22}l14 -26h180l14 26v14h-208Z`, '#55547a', line(`M-104 ${top + 22}h208`, '#3a3858', 2))
  );
};

/** On the back wall, from `y` up into the ceiling; a broken one has lost its middle. */
export const stovepipe = (x: number, y: number, state: State) => {
  const [colour, ring] = state === 'good' ? ['#c8643a', gold] : [iron[state], '#9a9cc0'];
  const top = room.beam - 56;
  // `end` draws the lower edge from right to left. Its steps must add up to −36 across, as −11, −9
  // and −16 do, or the left side comes out slanted.
  const tube = (from: number, to: number, end = 'h-36') =>
    form(
      `M${x - 18} ${from}h36V${to}${end}Z`,
      colour,
      state === 'good' ? '' : rust(x - 8, to - 70) + rust(x + 12, from + 130, 10),
      { by: [9, 0] },
    );
  const collar = flat(oval(x, top, 38, 13), ring) + fill(oval(x, top, 22, 7), '#2a2038');
  // The upper piece stops 130 above `y` and the lower one starts 80 above it. Moving the lower
  // piece to 0, 0 and back makes it tilt around its foot at x, y.
  if (state === 'broken')
    return collar + tube(top, y - 130, 'l-11 -13l-9 18l-16 -13') + at(x, y, at(-x, -y, tube(y - 80, y + 6)), -9);
  // Rings sit at shares of the length: with `y` at −170 and the top at −506, at about −405 and
  // −254.
  return (
    collar + tube(top, y) + each([0.3, 0.75], share => part(box(x - 23, top + (y - top) * share, 46, 12, 3), ring))
  );
};
