/*
 * Builds the level's figures: the people, a mouse, the drips from the roof and the door with a
 * caller behind its porthole. The people are cast from looks in the parts module, while the drips
 * and the door are jointed drawings with a single looping idle.
 */
import { at, clip, down, each, fill, oval } from '#art/brush.ts';
import { jointed } from '#art/jointed/jointed.ts';
import { uprightMouse } from '#art/jointed/mouse.ts';
import { bust, cast } from '#art/people/person.ts';
import {
  butler,
  cloche,
  drop,
  ex,
  fineDoor,
  oldDoor,
  porthole,
  riceBowl,
  serving,
  woman,
} from './parts/LevelVosk2_25.ts';

/**
 * One small covered dish, scaled to 0.55, serves for both drawings that the mouse takes.
 */
const tinyTray = at(0, -4, cloche, 0, 0.55);

/**
 * The drips move 120 in each round, exactly the gap between drops, so the loop restarts without a
 * visible jump. The caller is clipped to an oval and drawn before the door, which therefore lies
 * over it.
 */
export default {
  woman,
  butler: cast(butler, { animations: { idle: serving }, detail: 0.8 }),
  mouse: uprightMouse('#3a3458', tinyTray, tinyTray),
  ex: cast(ex, {
    animations: {
      play_2: { do: 'haul loving', time: 0.45, carries: riceBowl },
      idle_2: { do: 'laugh', carries: riceBowl },
      idle_3: 'frightened',
      flee: 'run frightened',
    },
  }),
  // from the hole in the roof down to her hat
  drips: jointed(
    { drops: { draw: each(4, i => drop(0, i * 120, 0, 1.3)) } },
    { idle: [0.3, { drops: { y: [0, -20, -40, -60, -80, -100, -120] } }] },
  ),
  doors: jointed(
    {
      night: { draw: fill(porthole, down('#3a62b0', '#a8dcff')) },
      caller: { draw: clip(oval(0, -268, 76), at(-4, -224, bust(ex, 'idle sly'), 0, 0.72)), pivot: [0, -220] },
      mk_03: { draw: [fineDoor, oldDoor], pivot: [0, 0] },
    },
    {
      idle: [
        2.4,
        {
          caller: { angle: [0, 6, 6, -5, -5, 0] },
          mk_03: { scaleX: [1, 1.02, 1, 1.02, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1] },
        },
      ],
    },
  ),
};
