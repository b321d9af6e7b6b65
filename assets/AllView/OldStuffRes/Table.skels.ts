/*
 * Builds three skeletons: two appraisers who share one set of animations and differ only in their
 * looks, and a brush that sweeps between two puffs of dust. The windows load them by the exported
 * keys, Table/master, Table/professor and Table/brush, and the check view starts the brush by the
 * name of its animation, `play`.
 */
import { at, box, dot, each, fill, fluff, form, line, oval, part, rod } from '#art/brush.ts';
import { gloss } from '#art/icon.ts';
import { jointed } from '#art/jointed/jointed.ts';
import { cast, type Look } from '#art/people/person.ts';
import { gold } from '#art/places/paints.ts';

const lens = oval(0, -60, 27);
/**
 * The handle ends at y -32, where the rim of the lens begins. The rim is painted over the tinted
 * glass, and the whole is tilted by 14 degrees.
 */
const magnifier = at(
  0,
  0,
  rod('M0 14V-32', '#7a3c30', 8) + fill(lens, '#cdf0ff', 0.7) + rod(lens, gold, 5) + gloss('M4 -76q10 3 12 13'),
  14,
);

/**
 * While idle, the hand with the magnifier goes back and forth between two nearby points, and the
 * body leans along at the second.
 */
const appraiser = (look: Look) =>
  cast(look, {
    animations: {
      idle: {
        do: 'idle up',
        far: { grip: 'hold', holds: magnifier },
        keys: [{ far: { to: [84, -84] } }, { lean: 3, tilt: -4, far: { to: [90, -94] } }],
      },
      praise: { do: 'thumb glad', talks: true },
      doubt: { do: 'think worried', talks: true },
      mock: 'laugh',
    },
    detail: 1.5,
  });

const bristles = 'M-30 -76H30Q50 -30 54 8Q0 26 -54 8Q-50 -30 -30 -76Z';
/**
 * The loose specks lie at 1.7 and 1.6 times x, so for -60 and for 60 alike they fly on the outer
 * side of the cloud.
 */
const dust = (x: number) => ({
  draw: part(fluff(x, 10, 34, 24, 7), '#ecd8b8') + dot(x * 1.7, -20, 7, '#cfa068') + dot(x * 1.6, 40, 5, '#ecd8b8'),
});
/**
 * The puff stays opaque while it grows to full size and fades only over the second half, so it has
 * vanished by the last key.
 */
const puff = { scaleX: [0.4, 1, 1.4], scaleY: [0.4, 1, 1.4], opacity: [255, 255, 0] };

/**
 * In `play` the brush ends on the angle and place it began with, so the sweep can be repeated
 * without a jump. The puffs start a little inwards and drift out to opposite sides.
 */
export default {
  master: appraiser({
    age: 'old',
    build: 'normal',
    hair: 'balding',
    brows: 'bushy',
    beard: 'longBeard',
    glasses: 'round',
    top: 'tunic',
    colour: '#3f86c8',
    trim: '#fff0cf',
  }),
  professor: appraiser({
    build: 'plump',
    skull: 'heart',
    nose: 'straight',
    lashes: true,
    lips: '#c8344c',
    hair: 'bun',
    hairColour: '#8a6a8c',
    glasses: 'winged',
    earring: '#46c584',
    top: 'qipao',
    colour: '#2fa890',
    trim: gold,
  }),
  brush: jointed(
    {
      left: dust(-60),
      right: dust(60),
      brush: {
        draw: at(
          0,
          0,
          [
            form('M-22 -90Q-8 -130 -14 -210Q0 -232 14 -210Q8 -130 22 -90Z', '#c8442f'),
            form(
              bristles,
              '#fff0cf',
              each(5, i => line(`M${i * 11 - 22} -70L${i * 20 - 40} 16`, '#d9b888', 3)),
            ),
            part(box(-34, -100, 68, 30, 6), gold),
          ],
          24,
        ),
        pivot: [70, -160],
      },
    },
    {
      play: [
        1 / 3,
        {
          brush: { angle: [-12, 12, -12], x: [-16, 16, -16] },
          left: { ...puff, x: [20, -20, -44] },
          right: { ...puff, x: [-20, 20, 44] },
        },
      ],
    },
  ),
};
