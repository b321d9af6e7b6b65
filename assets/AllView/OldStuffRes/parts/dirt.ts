import {
  at,
  clip,
  dark,
  dot,
  each,
  edge,
  flat,
  fluff,
  form,
  line,
  luck,
  oval,
  pale,
  part,
  sparkle,
  spot,
} from '#art/brush.ts';
import type { Pictures } from '#art/picture.ts';
import { centred, cobweb, shine } from '#art/rooms/index.ts';
import { spots } from './spots.ts';

const clay = '#c8925c';
/** Where the clay has come off. */
const chip = 'M-42 -6L-22 -16L-16 -34L8 -26L30 -32L28 -10L44 8L20 16L10 34L-10 22L-32 26Z';
const cracks = 'M-42 -6l-20 -4l-12 12M10 34l4 20l-14 14M14 54l18 8M44 8l20 2l10 -14M-16 -34l-4 -18l10 -14';

/** So many things, strewn about a place. */
const strewn = (count: number, [x, y]: number[], reach: number, draw: (x: number, y: number, size: number) => string) =>
  each(count, i => {
    const far = reach * Math.sqrt((i + 0.5) / count);
    return draw(x + far * Math.cos(i * 2.4), y + far * Math.sin(i * 2.4), 0.5 + luck(i + count));
  });

/** What the first three steps take off. */
const crusts = [
  {
    colour: '#a89490',
    marks: (place: number[]) =>
      strewn(22, place, 110, (x, y, size) => dot(x, y, size * 5, '#7c6870')) +
      at(place[0] - 56, place[1] - 50, cobweb(), 0, 1.6),
  },
  {
    colour: '#a8623c',
    marks: (place: number[]) =>
      strewn(13, place, 110, (x, y, size) =>
        part(fluff(x, y, size * 17, size * 13, 6), size > 1 ? '#c8804c' : '#8c4c34'),
      ),
  },
  {
    colour: '#86543a',
    marks: (place: number[]) =>
      strewn(15, place, 120, (x, y, size) => flat(oval(x, y, size * 12, size * 8), size > 1 ? '#b08a6c' : '#6a4032')),
  },
];

interface Pair {
  /** Of both, so that nothing tells them apart under the dirt. */
  outline: string;
  /** What shows of either through the clay. */
  relief: string;
  real: string[];
  fake: string[];
}

/** An antique and its fake, and the dirt on both. The last layer covers all, with a gleam that promises too much. */
export const buried = (id: number, { outline, relief, real, fake }: Pair): Pictures => {
  const solid = (colour: string, inside: string[], w: number) => form(outline, colour, inside, { by: [16, -12], w });
  const crust = (step: number) => {
    const [{ colour, marks }, place] = [crusts[step], spots[id][step]];
    const patch = fluff(...place, 88, 80, 9);
    const lip = line(patch, edge(colour), 7);
    return centred(clip(patch, solid(colour, [marks(place)], 11)) + clip(outline, lip));
  };
  const coat = [
    strewn(40, [0, 0], 230, (x, y, size) => dot(x, y, size * 5, dark(clay, 0.2), 0.6)),
    at(3, 4, line(relief, pale(clay, 0.5), 6)) + line(relief, dark(clay, 0.35), 6),
    each(spots[id], ([x, y]) => {
      const worn = form(chip, '#ffc83d', line('M-24 30L10 -34M0 34L30 -24', '#fff3b0', 9), { by: [-5, 6], w: 4 });
      return at(
        x,
        y,
        [spot(0, 0, 80, 70, '#ffe9a8', 0.6), line(cracks, dark(clay, 0.45), 3), worn, sparkle(24, -24, 26)],
        x,
      );
    }),
  ];
  return {
    outline: centred(line(outline, '#ff9a2a', 44, 0.5) + line(outline, shine, 30)),
    real: centred(solid('#7a5a9a', real, 4)),
    fake: centred(solid('#7a5a9a', fake, 4)),
    dirt1: crust(0),
    dirt2: crust(1),
    dirt3: crust(2),
    dirt4: centred(solid(clay, coat, 7)),
  };
};
