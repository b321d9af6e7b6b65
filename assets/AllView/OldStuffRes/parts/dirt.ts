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
  moved,
  oval,
  pale,
  spot,
  star,
} from '#art/brush.ts';
import type { Pictures } from '#art/picture.ts';
import { centred, cobweb, shine } from '#art/rooms/index.ts';
import { spots } from './spots.ts';

/** So many things, strewn about the middle. */
const strewn = (count: number, reach: number, draw: (x: number, y: number, size: number) => string) =>
  each(count, i => {
    const far = reach * Math.sqrt((i + 0.5) / count);
    return draw(far * Math.cos(i * 2.4), far * Math.sin(i * 2.4), 0.5 + luck(i + count));
  });

/** What the steps take off, around 0, 0: dust, rust, earth, and with the coat below them frost. */
const crusts = [
  {
    colour: '#c0b4c8',
    patch: fluff(0, 0, 62, 52, 9),
    marks: strewn(9, 58, (x, y, size) => dot(x, y, size * 3.4, '#94849c')) + at(-34, -32, cobweb(), 0, 1.1),
  },
  {
    colour: '#e08444',
    patch: fluff(0, 0, 56, 50, 7),
    marks: strewn(6, 52, (x, y, size) =>
      at(x, y, line('M-12 4Q-6 -8 4 -4T14 -6', size > 1 ? '#ffc08a' : '#b45a2c', 3 + size * 2), x),
    ),
  },
  {
    colour: '#b0805c',
    patch: fluff(0, 0, 60, 46, 6),
    marks: strewn(7, 52, (x, y, size) => flat(oval(x, y, size * 8, size * 6), size > 1 ? '#d8d0dc' : '#8c5c40')),
  },
  {
    colour: '#f2f9ff',
    patch: star(0, 0, 6, 74, 54, 18),
    marks: each(6, i => at(0, 0, line('M0 0V-44M-11 -34L0 -23L11 -34', '#9cc4f0', 4), i * 60 + 30)),
  },
];

interface Pair {
  /** Of both, so that nothing tells them apart under the dirt. */
  outline: string;
  /** What shows of either through the coat, and its colour. */
  relief: string;
  coat: string;
  real: string[];
  fake: string[];
}

/** An antique and its fake, and the dirt on both. The last layer covers all, in a colour that promises too much. */
export const buried = (id: number, { outline, relief, coat, real, fake }: Pair): Pictures => {
  const solid = (colour: string, inside: string[], w: number) => form(outline, colour, inside, { by: [16, -12], w });
  const crust = (step: number) => {
    const { colour, patch, marks } = crusts[step];
    const [x, y] = spots[id][step];
    const place = moved(patch, x, y);
    return clip(place, solid(colour, [at(x, y, marks)], 6)) + clip(outline, line(place, edge(colour), 5));
  };
  const glaze = [
    spot(50, -90, 170, 150, pale(coat, 0.7), 0.9),
    at(3, 4, line(relief, pale(coat, 0.6), 6)) + line(relief, dark(coat, 0.35), 6),
    strewn(16, 220, (x, y, size) => dot(x, y, size * 4, dark(coat, 0.3), 0.5)),
  ];
  return {
    outline: centred(line(outline, '#ff9a2a', 44, 0.5) + line(outline, shine, 30)),
    real: centred(solid('#7a5a9a', real, 4)),
    fake: centred(solid('#7a5a9a', fake, 4)),
    dirt1: centred(crust(0)),
    dirt2: centred(crust(1)),
    dirt3: centred(crust(2)),
    dirt4: centred(solid(coat, glaze, 7) + crust(3)),
  };
};
