import { at, box, each, flat, form, line, oval, sparkle } from '#art/brush.ts';
import { gloss } from '#art/icon.ts';
import { flame } from '#art/rooms/stove.ts';

/** The father's brass plate with a furnace's flame: 84 × 58 around its middle. */
export const relic = [
  line('M-34 -20q-26 -8 -16 22', '#d8342c', 5),
  form(box(-42, -29, 84, 58, 9), '#ffc23a', line(box(-35, -22, 70, 44, 5), '#c9801a', 2.4), { by: [4, -4] }),
  at(-13, 16, flame(), 0, 0.4) + line('M8 -9h18M8 1h18M8 11h11', '#a8620e', 3.4),
  each([-35, 35], x => flat(oval(x, -22, 3.4), '#fff0b0', 1.2)),
  gloss('M12 -25h14', 3) + sparkle(42, -30, 15, '#e89a1c') + sparkle(42, -30, 11),
].join('');
