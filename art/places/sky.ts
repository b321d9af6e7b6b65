/*
 * Draws skies and what hangs in them as pieces of SVG text joined with +, so a later piece covers
 * an earlier one. The backdrop fills the world's width down to a given horizon. Moon and cloud are
 * drawn around 0, 0 and then moved and scaled by put.
 */
import { at, box, dot, down, each, fill, form, line, luck, oval, sparkle } from '../brush.ts';
import { put, world } from './backdrop.ts';
import { white } from './paints.ts';

/** From the top of the tallest screen down to the horizon. */
export const skies = {
  day: down([0, '#2f7ce0'], [0.58, '#4fa2f2'], [0.8, '#9fd6fa'], [1, '#ffeed2']),
  dawn: down([0, '#3264c4'], [0.45, '#5c90e0'], [0.66, '#9cc0f0'], [0.84, '#ffcdc0'], [1, '#ffe6a6']),
  dusk: down([0, '#141a58'], [0.4, '#2c3494'], [0.66, '#7a54b8'], [0.86, '#f08cac'], [1, '#ffd0a0']),
  night: down([0, '#0c0e3c'], [0.5, '#181a62'], [0.72, '#3a2c94'], [0.88, '#8c4cb0'], [1, '#e888ac']),
};
export const sky = (hour: keyof typeof skies, horizon: number) =>
  fill(box(world.left, world.top, world.width, horizon - world.top), skies[hour]);

export const sun = (x: number, y: number, r = 36) =>
  dot(x, y, r * 2, white, 0.16) + dot(x, y, r * 1.47, white, 0.28) + dot(x, y, r, '#fffbe0');

export const moon = (x: number, y: number, size = 1) => {
  const craters = fill(oval(-12, -10, 7) + oval(10, 14, 9) + oval(16, -14, 4), '#f0dca4');
  return put(x, y, size, [
    dot(0, 0, 54, '#b8a8ff', 0.2),
    form(oval(0, 0, 38), '#fff4c4', craters, { w: 0, lean: '#d08c70' }),
  ]);
};

/** Strewn over the sky down to `lowest`. */
export const stars = (count: number, lowest: number) =>
  each(count, i => {
    const [x, y] = [world.left + luck(i) * world.width, world.top + luck(i + 0.3) * (lowest - world.top)];
    // Sparkles fall where i is a multiple of 7, starting with 0: of 15 stars, numbers 0, 7 and 14.
    return i % 7 ? dot(x, y, 1 + luck(i + 0.6) * 1.4, white, 0.85) : sparkle(x, y, 6 + luck(i + 0.6) * 4);
  });

export const cloud = (x: number, y: number, size = 1, colour = white) => {
  // The four arcs go 16, 40, 50 and 34 across, from -70 to 70, and their rises cancel out, so Z
  // closes a flat base. A changed arc needs another to make up for it.
  const d = 'M-70 0a16 16 0 0 1 16 -20a24 24 0 0 1 40 -14a27 27 0 0 1 50 10a20 20 0 0 1 34 24Z';
  return put(x, y, size, form(d, colour, '', { by: [-3, -7], w: 0, lean: '#d870a0' }));
};

/** Three of them, far away. */
export const birds = (x: number, y: number) => {
  const bird = line('M-12 -3q7 -5 12 3q5 -8 12 -3', '#4a56b0');
  return at(x, y, [bird, put(30, 16, 0.7, bird), put(-24, 20, 0.55, bird)]);
};

export const firework = (x: number, y: number, r: number, colour: string) => {
  // With r = 100 a long ray runs from 30 to 80 with its spark at 100, a short one from 30 to 62.4
  // with its spark at 78.
  const ray = (reach: number) => line(`M0 ${-r * 0.3}V${-reach * 0.8}`, colour, 2.8) + dot(0, -reach, 2.4, '#fff6bd');
  return each(14, i => at(x, y, ray(i % 2 ? r * 0.78 : r), (i * 360) / 14)) + sparkle(x, y, r * 0.2);
};
