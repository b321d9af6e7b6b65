// What winter and want do to a room, and what it is patched with. Each is drawn around 0, 0.
import { at, box, clip, dot, down, each, edge, fill, flat, fluff, form, line, luck, mix, snow } from '../brush.ts';

export const oldWood = '#b0967c';

/** One end is splintered. */
export const plank = (w: number, h: number, colour = oldWood) => {
  const outline = `M${-w / 2} ${-h / 2}H${w / 2}l-7 ${h * 0.3}l8 ${h * 0.3}l-5 ${h * 0.4}H${-w / 2}Z`;
  const grain = line(`M${-w * 0.3} ${-h * 0.15}h${w * 0.4}M${-w * 0.1} ${h * 0.15}h${w * 0.4}`, edge(colour), 1.6, 0.5);
  return form(outline, colour, grain, { by: [2, -4] }) + each([13 - w / 2, w / 2 - 19], x => dot(x, 0, 3, '#3a2c4c'));
};

/** They hang from an edge that starts at x, y. */
export const icicles = (x: number, y: number, w: number, longest = 30) =>
  each(Math.round(w / 15), i =>
    fill(
      `M${x + i * 15} ${y}l6 ${longest * (0.35 + 0.65 * luck(i + w))}l6 ${-longest * (0.35 + 0.65 * luck(i + w))}Z`,
      down('#ffffff', '#9fdcff'),
    ),
  );

/** In a corner that opens to the lower right. */
export const cobweb = () => {
  const ring = (k: number) =>
    at(0, 0, line('M84 0Q66 14 74 36Q48 44 42 70Q18 64 0 84', '#eef4ff', 1.5 / k, 0.65), 0, k);
  return line('M0 0L90 0M0 0L80 39M0 0L46 76M0 0V90', '#eef4ff', 1.5, 0.65) + each([0.35, 0.62, 0.9], ring);
};

export const rust = (x: number, y: number, r = 13) => fill(fluff(x, y, r, r * 0.7, 6), '#b0684c', 0.75);

/** Where the plaster has come off the bricks. */
export const wallHole = () => {
  const gap = 'M-60 -20l22 -26l34 6l18 -14l30 22l-6 28l14 22l-26 26l-34 -8l-26 14l-28 -26l8 -22Z';
  const brick = (i: number) =>
    flat(
      box(-86 + (i % 4) * 38 + ((i >> 2) % 2) * 19, -58 + (i >> 2) * 20, 34, 16, 3),
      mix('#c4745a', '#96584c', luck(i)),
      1,
    );
  return (
    fill(gap, '#4f3c3a') +
    clip(
      gap,
      each(24, i => (i % 5 === 4 ? '' : brick(i))),
    ) +
    line(gap, '#e0d6c6', 3.5) +
    line('M44 -32l20 -14l-2 -20M52 18l22 14l-4 20l14 18M-34 50l-10 22l8 16', '#54463f', 2.6)
  );
};

/** Snow that has blown in, on the floor. */
export const drift = () =>
  snow('M-90 8Q-74 -14 -48 -14Q-26 -44 8 -34Q30 -34 44 -16Q76 -16 92 4Q80 18 44 14Q20 28 -16 18Q-60 26 -90 8Z', {
    by: [2, -8],
  }) + snow('M100 22q12 -10 26 0q-12 7 -26 0ZM58 34q9 -8 20 0q-10 6 -20 0Z', { by: [0, -2] });
