/*
 * Builds the moving figures for the hut's chores: a window with four states, a fire, a dragging
 * hand, a radio and shining rims. Lists of values are keys spread evenly over an animation's
 * seconds, so the six keys of "men-2" lie 0.5 s apart in its 2.5 s. The rims and the window's gap
 * share one pulse.
 */
import { at, box, dot, each, fill, flat, form, line, oval, part, rod } from '#art/brush.ts';
import type { Figure } from '#art/figure.ts';
import { jointed, type PartMove } from '#art/jointed/jointed.ts';
import { fire } from '#art/jointed/things.ts';
import { bed, depth, frost, halo, sash, shine, windowFrame } from '#art/rooms/index.ts';
import { bedPlank, windowPaint, windowPlank } from '../parts/chores.ts';
import { dragHand } from '../parts/dragHand.ts';
import { places } from '../parts/places.ts';

/**
 * It ends on the 255 it began with, so a repeat shows no jump.
 */
const pulse = { opacity: [255, 150, 255] };
/**
 * The rim is a figure apart from its thing, so a scene can switch it on and off without touching
 * the picture.
 */
const highlight = (thing: string) => jointed({ rim: { draw: halo(thing) } }, { idle: [1.2, { rim: pulse }] });

/**
 * Opacity is 0 at both ends, which hides the jump from x 70 back to -50.
 */
const gust: PartMove = { x: [-50, -10, 30, 70], y: [24, 6, -12, -30], opacity: [0, 255, 200, 0] };
/**
 * The dashed gap and the board both pass through here, so the place shown and the board nailed
 * there share one tilt and offset.
 */
const acrossWindow = (drawing: string) => at(0, 14, drawing, -8);
/**
 * The board rests at opacity 0 and the frost rests visible, so a state that is nailed shut must
 * set both.
 */
const nailed = { board: { opacity: 255 }, frost: { opacity: 0 } };

/** "men-1" hangs open, "shan" beats in the wind and shows where the board goes, "men-2" is nailed shut, "men-3" stays so. */
const window = jointed(
  {
    frame: { draw: windowFrame(windowPaint) },
    frost: { draw: frost() },
    left: { draw: at(-86, 0, sash(windowPaint)), pivot: [-86, 0] },
    right: { draw: at(86, 0, sash(windowPaint), 0, -1), pivot: [86, 82] },
    wind: {
      draw: line(
        'M20 30C90 20 120 110 220 120c40 3 46 -40 18 -40c-16 0 -18 18 -6 21M6 64C80 66 100 150 190 160',
        '#eaf8ff',
        3.6,
      ),
      opacity: 0,
    },
    gap: {
      draw: acrossWindow(
        fill(box(-108, -25, 216, 50, 6), shine, 0.35) + line(box(-108, -25, 216, 50, 6), shine, 6, 1, '14 13'),
      ),
      opacity: 0,
    },
    board: { draw: acrossWindow(windowPlank(false)), opacity: 0 },
  },
  {
    'men-1': [
      2.6,
      { left: { scaleX: [-0.4, -0.52, -0.4] }, right: { scaleX: -0.52, angle: [-10, -14, -10] }, wind: gust },
    ],
    shan: [
      1.3,
      {
        left: { scaleX: [-0.4, 0.3, -0.5, -0.1, -0.4] },
        right: { scaleX: [-0.52, -0.3, -0.7, -0.4, -0.52], angle: -10 },
        wind: gust,
        gap: pulse,
      },
    ],
    // the hammer strikes for 1.5 s; then the player sees what he has done, before somebody speaks
    'men-2': [
      2.5,
      {
        left: { scaleX: [-0.4, 1, 1, 1, 1, 1] },
        right: { scaleX: [-0.52, 1, 1, 1, 1, 1], angle: [-10, 0, 0, 0, 0, 0] },
        board: {
          opacity: [0, 255, 255, 255, 255, 255],
          scaleX: [1.4, 1.15, 1, 1, 1, 1],
          scaleY: [1.4, 1.15, 1, 1, 1, 1],
        },
        frost: { opacity: [255, 255, 255, 0, 0, 0] },
      },
    ],
    'men-3': [1, nailed],
  },
);

/**
 * Kept in a constant because the export needs both the whole figure and its idle animation.
 */
const flames = fire(84);

const note = (colour: string) => rod('M7 0V-26q10 2 12 12', colour, 3) + flat(oval(0, 0, 9, 7), colour);
/**
 * The keys of the notes lie 0.8 s apart. The first note is brightest at 0.8 s and the second at
 * 1.6 s, so they rise in turn.
 */
const radio = jointed(
  {
    radio: {
      draw:
        rod('M30 -58L52 -98', '#c4cce0', 2) +
        form(box(-48, -62, 96, 62, 14), '#e0564c') +
        part(
          oval(-18, -31, 21),
          '#fdeccc',
          line(
            each(5, i => `M-42 ${-45 + i * 7}h50`),
            '#c89858',
            2.4,
          ),
        ) +
        flat(box(10, -51, 30, 16, 3), '#ffe9a8') +
        line('M20 -49v12', '#a82c48', 2) +
        each([16, 34], x => flat(oval(x, -19, 6), '#fdeccc') + dot(x, -19, 1.6, '#8a5440')),
      pivot: 'bottom',
    },
    note1: { draw: at(20, -76, note('#ffc83d')), opacity: 0 },
    note2: { draw: at(-34, -76, note('#7cd8f5')), opacity: 0 },
  },
  {
    idle: [
      2.4,
      {
        radio: { scaleY: [1, 1.04, 1, 1.04, 1, 1.04, 1] },
        note1: { y: [0, 20, 44, 60], x: [0, 8, 0, 8], opacity: [0, 255, 200, 0] },
        note2: { y: [0, 0, 26, 54], x: [0, -6, 4, -8], opacity: [0, 0, 255, 0] },
      },
    ],
  },
);

/**
 * The keys are the names that scenes write after "Home1/". The fire is copied with a new
 * animations object, so it answers to fire_loop and no longer to idle.
 */
export default {
  window,
  fire: { ...flames, data: { ...flames.data, animations: { fire_loop: flames.data.animations.idle } } },
  dragHand: dragHand(bedPlank(), places.bedPlank),
  radio,
  plankWindowLight: highlight(windowPlank()),
  plankBedLight: highlight(bedPlank()),
  bedLight: highlight(at(0, 0, bed('broken'), 0, depth(places.bed[1]))),
} satisfies Record<string, Figure>;
