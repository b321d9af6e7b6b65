/*
 * Draws the room kit as a set of named pictures. Walls become whole empty rooms, the first three
 * with boards and the others with tiles, so the order of `walls` matters. Other things are cropped
 * to their drawing, once or in each state.
 */
import { cropped } from './figure.ts';
import * as kit from './rooms/index.ts';

const { bed, bowl, chair, door, dresser, floors, jar, rug, stove, table, walls } = kit;
const inStates = {
  bed,
  table,
  chair,
  dresser,
  stove,
  rug,
  door,
  window: (state: kit.State) => kit.view('day') + kit.window(state),
  // The lamp takes a place before its state, so it is wrapped to fit the others.
  lamp: (state: kit.State) => kit.lamp(0, -400, state),
  jar,
  bowl,
};
const { back, front } = kit.cradle();
const { crate, sack, firewood, kettle, harvest, painting, wallHole, drift } = kit;
const single = { crate, sack, firewood, kettle, harvest, painting, wallHole, drift, cradle: () => back + front };

/** What rooms are composed of, in its states. */
export default Object.fromEntries([
  ...Object.entries(walls).map(([name, wall], i) => [
    name,
    kit.backdrop(kit.shell({ wall: wall(), floor: i < 3 ? floors.boards() : floors.tiles() })),
  ]),
  ...Object.entries(single).map(([name, draw]) => [name, cropped(draw()).picture]),
  ...Object.entries(inStates).flatMap(([name, draw]) =>
    (['broken', 'poor', 'good'] as const).map(state => [`${name} ${state}`, cropped(draw(state)).picture]),
  ),
]);
