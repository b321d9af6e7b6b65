/*
 * Builds animated figures from named parts: a fire, two bursts of puffs, a striking tool and three
 * signs that point. Each builder hands `jointed` the drawings under names such as puff0, and then
 * the moves under the same names, so both sides must count and spell alike. A move is a set of
 * value lists, one for each property. Parts seen only during a play rest at opacity 0, and the
 * play itself sets them to 255.
 */
import { at, box, fill, fluff, form, line, oval, pale, part, poly, sparkle, star } from '../brush.ts';
import type { Figure } from '../figure.ts';
import { gloss } from '../icon.ts';
import { flame } from '../rooms/stove.ts';
import { hand } from '../things/signs.ts';
import { cycle, grows, jointed, type Part, type PartMove } from './jointed.ts';

const gold = '#ffc83d';

/** So many parts, or their moves, under one name with a number. */
const several = <T>(name: string, count: number, make: (i: number) => T): Record<string, T> =>
  Object.fromEntries(Array.from({ length: count }, (_, i) => [name + i, make(i)]));
/** Puffs are solids with a hard shade, and end by shrinking: half transparent they would be haze. */
const puff = (r: number, colour: string, lean = '#7a7cc0', w = 0) =>
  form(fluff(0, 0, r * 0.86, r * 0.76, 6), colour, '', { by: [r / 6, -r / 5], lean, w });

/** Its light belongs to the room's light map. */
export const fire = (size = 100): Figure => {
  // The minus sign flips the left tongue sideways, so that it is no mere copy of the right one.
  const tongues = [
    { x: -0.27, scale: -0.62 },
    { x: 0.27, scale: 0.56 },
    { x: 0, scale: 1 },
  ];
  const flicker = (start: number): PartMove => ({
    scaleY: cycle([1, 1.12, 0.94, 1.08, 0.9], start),
    scaleX: cycle([1, 0.93, 1.05, 0.97, 1.06], start),
    angle: cycle([0, 3, -2, 2, -4], start),
  });
  // An ember is at opacity 0 when it drops from 1.3 of the size back to 0.5, so the return is not
  // seen. The starts 0, 1/3 and 2/3 keep the three out of step.
  const rising = (i: number): PartMove => ({
    y: cycle(
      [0.5, 0.75, 1, 1.2, 1.3, 0.5].map(y => y * size),
      i / 3,
    ),
    opacity: cycle([0, 255, 255, 200, 0, 0], i / 3),
  });
  return jointed(
    {
      ...several(
        'ember',
        3,
        (i): Part => ({ draw: sparkle(0, 0, size / 14, gold), at: [(i - 1) * size * 0.24, 0], opacity: 0 }),
      ),
      ...several('tongue', 3, (i): Part => {
        const foot: [number, number] = [tongues[i].x * size, 0];
        // The pivot is the foot, so flickering, lighting and going out stretch a tongue from the
        // ground and not from its middle. At size 100 the middle one is scaled by 1.25.
        return { draw: at(0, 0, flame(), 0, (tongues[i].scale * size) / 80), at: foot, pivot: foot };
      }),
    },
    {
      idle: [0.9, { ...several('tongue', 3, i => flicker(i * 0.4)), ...several('ember', 3, rising) }],
      light: [0.6, several('tongue', 3, () => grows([0, 1.15, 1]))],
      out: [0.8, several('tongue', 3, () => grows([1, 0]))],
    },
    [-size / 2, 0, size, size],
  );
};

/** A ring of puffs flies apart about a heart. */
const burst = (piece: string, heart: string, size: number): Figure => {
  const flying = (i: number): PartMove => {
    // Ten puffs stand 36 degrees apart. Reach and growth both go by i % 3, which breaks up the
    // circle: at size 150 puff 0 has a reach of 120 and ends 1.05 × 120 = 126 from the heart.
    const [angle, reach] = [(i * Math.PI) / 5 + 0.3, size * [0.8, 0.9, 0.7][i % 3]];
    const way = [0, 0.6, 0.75, 0.9, 1.05];
    return {
      x: way.map(far => far * reach * Math.cos(angle)),
      y: way.map(far => far * reach * Math.sin(angle)),
      ...grows([0.3, 1, 1.1, 0.7, 0].map(grown => grown * [1.1, 0.8, 0.95][i % 3])),
      opacity: 255,
    };
  };
  return jointed(
    { ...several('puff', 10, () => ({ draw: piece, opacity: 0 })), heart: { draw: heart, opacity: 0 } },
    {
      play: [
        0.9,
        { ...several('puff', 10, flying), heart: { ...grows([0.2, 1, 1.05, 0.6, 0]), angle: [0, 14], opacity: 255 } },
      ],
    },
    [-size, -size, size * 2, size * 2],
  );
};
/** Out of it somebody comes changed. */
export const cloud = (size = 150) =>
  burst(
    puff(size * 0.36, '#f1f3fd', undefined, 2.4),
    fill(fluff(0, 0, size * 0.56, size * 0.54, 9), '#ffffff') +
      sparkle(-size * 0.2, -size * 0.16, size * 0.18, gold) +
      sparkle(size * 0.24, size * 0.18, size * 0.12, gold),
    size,
  );
/**
 * The inner stars are turned by 14 degrees, so their points do not lie on those of the outer one.
 */
const blast = (r: number) =>
  form(star(0, 0, 11, r, r * 0.58, 3), '#f7622e', '', { by: [0, 0] }) +
  at(
    0,
    0,
    fill(star(0, 0, 11, r * 0.72, r * 0.42, 3), '#ffb82e') + fill(star(0, 0, 9, r * 0.44, r * 0.26, 3), '#fff6cf'),
    14,
  );
export const explosion = (size = 150) => burst(puff(size * 0.3, '#8a7490', '#3f2c4e', 2.4), blast(size * 0.9), size);

const steel = '#aab6d6';
/** Each is gripped at 0, 0 and has its head above. */
const heads = {
  hammer:
    form(box(-36, -124, 72, 40, 8), steel, fill(box(-36, -124, 13, 40) + box(23, -124, 13, 40), pale(steel, 0.45))) +
    gloss('M-14 -115H14'),
  pick: part('M-62 -84Q0 -150 62 -84Q0 -114 -62 -84Z', steel) + part(box(-11, -122, 22, 28, 4), '#6f7aa0'),
};
/** Strikes three times at 0, 0, in a cloud of dust. */
export const tool = (name: keyof typeof heads = 'hammer'): Figure => {
  const handle = part(box(-8, -100, 16, 112, 7), '#e0a560', fill(box(-8, -28, 16, 40), '#e2503f'));
  const dust = (i: number): PartMove => {
    const side = (i - 2.5) / 2.5;
    // Odd and even puffs swell by turns, and both lists end at 0 so that nothing is left to fade.
    const throb = i % 2 ? [0.2, 0.8, 1.1, 0.8, 1.1, 0.9, 1.1, 0] : [0.2, 1, 0.8, 1.1, 0.8, 1.1, 0.9, 0];
    return {
      x: [side * 30, side * 70, side * 78, side * 100],
      y: [0, i % 2 ? 12 : -16, i % 2 ? 26 : -8],
      ...grows(throb),
      opacity: 255,
    };
  };
  // Each 1 has the same place in the list as an angle of 2 in the tool's move: the sparks are full
  // when the head is down. Change both lists together.
  const blow = [0, 0, 1, 0, 1, 0, 1, 0];
  // The tool is turned by −70 about its grip at 108, 0. That brings the hammer's left face, drawn
  // at −36, −104, to about −2, −2, where the sparks are.
  return jointed(
    {
      ...several('dust', 6, () => ({ draw: puff(40, '#fff3dc', '#b98a6a', 2), opacity: 0 })),
      sparks: { draw: blast(42), opacity: 0 },
      tool: { draw: at(0, 0, handle + heads[name], -70), at: [108, 0], pivot: [108, 0] },
    },
    {
      play: [
        1.5,
        {
          tool: { angle: [-20, -60, 2, -55, 2, -55, 2, -30], opacity: [255, 255, 255, 255, 255, 255, 255, 0] },
          sparks: { ...grows(blow), opacity: 255 },
          ...several('dust', 6, dust),
        },
      ],
    },
    [-130, -60, 260, 190],
  );
};

const ring = oval(0, 0, 46);
const arrow = poly([0, 4, -42, -46, -18, -46, -18, -92, 18, -92, 18, -46, 42, -46], 7);
/** What shows the player where to tap: the finger's tip, the ring's middle and the arrow's head are at 0, 0. */
export const guide = {
  // The pivot is the finger's tip, so a tap shrinks the hand without moving the tip off its
  // target.
  hand: () =>
    jointed(
      { hand: { draw: at(0, 0, hand, -22, 1.1), pivot: [0, 0] } },
      {
        idle: [1, { hand: { x: [0, 12, 0], y: [0, -18, 0], ...grows([0.94, 1.04, 0.94]) } }],
        tap: [0.7, { hand: grows([1, 0.86, 1]) }],
      },
    ),
  // Three strokes on one path leave rims of 2 and then 3 on either side. The ring has faded out by
  // the time its size jumps from 1.5 back to 1.
  ring: () =>
    jointed(
      { ring: { draw: line(ring, '#c9701a', 13) + line(ring, gold, 9) + line(ring, '#fffbe0', 3) } },
      { idle: [1, { ring: { ...grows([1, 1.5]), opacity: [255, 255, 0] } }] },
    ),
  arrow: () =>
    jointed(
      { arrow: { draw: line(arrow, '#ffffff', 11) + form(arrow, '#ffb62e') + gloss('M9 -82V-56', 5) } },
      { idle: [0.8, { arrow: { y: [0, 16, 0] } }] },
    ),
};
