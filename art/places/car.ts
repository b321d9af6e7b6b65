/*
 * Draws a car as one string of SVG markup, seen from a corner. `ends` holds a painter for each way
 * it can face, and `car` calls the chosen one with the body colour. The order of the layers gives
 * the depth: ground shadow, far wheels, load, body, then the near wheels and the steel bar.
 */
import { at, box, dark, each, fill, line, oval, part, rod } from '../brush.ts';
import { wall } from './buildings.ts';
import { shining } from './light.ts';
import { cream, steel, white } from './paints.ts';

const rubber = '#3a3658';
const wheel = (x: number, y: number) => part(oval(x, y, 12, 14), rubber) + part(oval(x + 1, y, 5, 7), steel);

const [screen, sideWindow] = ['#a8e0ff', '#6fb2ea'];
/**
 * A slanting streak from x, −46 up to x + 14, −70, about as high as the windscreen it is handed
 * to.
 */
const gleam = (x: number) => line(`M${x} -46l14 -24`, white, 5, 0.8);

const ends = {
  front: (colour: string) => [
    wall(
      'M-68 -16Q-72 -42 -46 -46L-32 -72Q-28 -78 -16 -78H34Q46 -78 50 -68L58 -48Q72 -44 70 -22Q70 -12 58 -12L-14 -6Q-62 -6 -68 -16Z',
      colour,
      fill('M-10 -44L4 -80H80V0H-14Z', dark(colour, 0.4), 0.35) + line('M30 -44V-12', dark(colour, 0.5), 1.5),
    ),
    part('M-39 -47L-28 -69H2L-6 -45Z', screen, gleam(-24)),
    part('M3 -45L10 -69H28V-46ZM34 -46V-69Q41 -69 43 -64L50 -48Z', sideWindow),
    shining(part(oval(-61, -30, 6, 7), '#fff6bd') + part(oval(-22, -27, 7.5), '#fff6bd')),
    line('M-50 -30l16 1m-16 5l16 1', dark(colour, 0.6), 2),
  ],
  // The roof is flat from −42 to 14 here, so the load goes to its middle at −14; seen from the
  // front, that is −16 to 34 and 10.
  back: (colour: string) => [
    wall(
      'M-68 -16Q-70 -38 -63 -46L-56 -70Q-53 -78 -42 -78H14Q24 -78 28 -70L38 -52Q72 -50 70 -24Q70 -13 58 -12L-14 -6Q-62 -6 -68 -16Z',
      colour,
      fill('M-14 -44L-16 -80H80V0H-14Z', dark(colour, 0.4), 0.35) + line('M10 -44V-12', dark(colour, 0.5), 1.5),
    ),
    part('M-56 -48L-50 -69H-22L-20 -45Z', screen, gleam(-46)),
    part('M-10 -45L-11 -69H7V-47ZM13 -47V-69Q19 -69 21 -65L29 -49Z', sideWindow),
    shining(part(box(-67, -36, 8, 12, 3), '#ff9a3c') + part(box(-27, -33, 11, 13, 3), '#ff9a3c')),
    part(box(-54, -30, 21, 10, 2), cream),
  ],
};

/**
 * 140 long, seen from a corner: its `front` comes down to the left, its `back` goes up to the right. The `load` lies on
 * its roof, around 0, 0.
 */
export const car = (colour: string, end: keyof typeof ends = 'front', load = '') =>
  [
    fill(oval(4, -1, 76, 12), '#3a2c6c', 0.3),
    each([-50, 22], x => part(oval(x, -9, 11, 13), rubber)),
    at(end === 'front' ? 10 : -14, -76, load),
    ...ends[end](colour),
    wheel(2, -6) + wheel(52, -11) + rod('M-68 -15Q-44 -8 -16 -10', steel, 4),
  ].join('');
