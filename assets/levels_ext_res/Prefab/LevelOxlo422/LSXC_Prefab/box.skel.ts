/*
 * Animates a box that is closed and leaves. The lid hangs on the box, so it shares the duck and
 * the jump without keys of its own.
 */
import { jointed } from '#art/jointed/jointed.ts';
import { boxFoot } from '#levels/screws/measures.ts';
import { kinds, lid, openBox } from '../../../../../res/Yelk/Fenk/veRuvAr/422_8_A/hardware.ts';

/**
 * Box and lid start from the same point. Both draw lists follow the order of `kinds`, so equal
 * indexes give a matching pair.
 */
const at: [number, number] = [0, boxFoot];

/** The lid drops on, the box ducks under it and jumps out of the screen. */
export default jointed(
  {
    slot_box: { draw: kinds.map(openBox), at, pivot: [0, 0] },
    slot_gaizi: { draw: kinds.map(lid), at, pivot: 'top', on: 'slot_box', show: -1 },
  },
  {
    idle: [1],
    play: [
      0.9,
      {
        slot_box: {
          y: [0, 0, 0, 0, 0, 0, 40, 150, 290, 440],
          scaleX: [1, 1, 1, 1, 1.12, 1.14, 0.92, 0.88, 0.88, 0.88],
          scaleY: [1, 1, 1, 1, 0.88, 0.84, 1.12, 1.16, 1.16, 1.16],
        },
        slot_gaizi: { scaleY: [0, 0.45, 1.06, 1, 1, 1, 1, 1, 1, 1] },
      },
    ],
  },
);
