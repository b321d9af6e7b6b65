import { at } from '#art/brush.ts';
import { centred, hearth, inStove, lightMap, type Pool, view } from '#art/rooms/index.ts';
import { places } from './places.ts';

export const pools = {
  window: [...places.window, 180, 180],
  bed: [-200, -10, 290, 220],
  people: [130, 190, 380, 360],
  stove: [places.stove[0], -100, 340, 320],
  shelf: [...places.watch, 170, 150],
} satisfies Record<string, Pool>;

/** Window and fire are in the same places in every home, and so are the view and the night's light. */
export const ambience = {
  viewDay: centred(view('day')),
  viewNight: centred(view('night')),
  embers: centred(at(0, -hearth, inStove.embers())),
  // it lies over the day's light, so only the room's edges grow dark
  night: lightMap('night', [[0, 40, 560, 700, 0.7], pools.window, pools.bed, pools.people, pools.shelf]),
};
