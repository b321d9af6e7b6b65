import { at } from '#art/brush.ts';
import { centred, hearth, inStove, lightMap, type Pool, view } from '#art/rooms/index.ts';
import { places } from './places.ts';

const people: Pool = [130, 190, 380, 360];
const window: Pool = [...places.window, 180, 180];
const bed: Pool = [-200, -10, 290, 220];
const shelf: Pool = [...places.watch, 170, 150];
const stove: Pool = [places.stove[0], -100, 340, 320];

/** Window, bed and stove are in the same places in every home, and so are the view and the light. */
export const ambience = {
  viewDay: centred(view('day')),
  viewNight: centred(view('night')),
  embers: centred(at(0, -hearth, inStove.embers())),
  cold: lightMap('cold', [window, bed, people, [210, -110, 200, 170, 0.7], [-210, 340, 220, 190, 0.7]]),
  warm: lightMap('warm', [window, bed, people, stove, shelf, [-200, 340, 220, 200, 0.7]]),
  // it lies over one of the others, so only the room's edges grow dark
  night: lightMap('night', [[0, 40, 560, 700, 0.7], window, bed, people, shelf]),
};
