import { everywhere, type Place } from '../../base/picture/places.ts';

const floor: Place = [-500, -72, 1000, 989];
const wall: Place = [-500, -917, 1000, 857];
const cooler: Place = [-350, -470, 240, 160];
const fridge: Place = [-170, -336, 176, 312];
const cupboard: Place = [-6, -450, 226, 170];
const cleaner: Place = [-140, 0, 230, 180];
const table: Place = [-210, 280, 420, 256];
const stove: Place = [0, -286, 226, 266];
const vase: Place = [226, -254, 140, 250];
const food: Place = [-160, 184, 236, 180];
const door: Place = [-384, -316, 224, 270];
const window: Place = [226, -470, 230, 226];

/** The even one is bought on credit, the odd one is what they can afford. */
// biome-ignore format: the states of one thing on a line
export const places = {
  broom_1: cleaner, broom_2: cleaner,
  cabinet_1: cupboard, cabinet_2: cupboard, cabinet_3: fridge, cabinet_4: fridge,
  door_1: door, door_2: door,
  fan_1: cooler, fan_2: cooler,
  food_1: food, food_2: food,
  map_1: floor, map_2: floor, map_3: wall, map_4: wall,
  /** The evening's light. */
  map_5: everywhere,
  money: [-62, -42, 124, 84],
  table_1: table, table_2: table, table_3: stove, table_4: stove,
  vase_1: vase, vase_2: vase,
  /** The morning in the window, and the night. */
  map_6: window, windows_1: window,
  watch: [58, 120, 120, 110],
} satisfies Record<string, Place>;

/** Where they stand on the floor. */
export const couple = { he: { x: -268, y: 440, scale: 1.12 }, she: { x: 268, y: 436, scale: 1.08 } };

/** The parts of a figure that are clothes, by their slots: "ren_1" is the top, and the others change with it. */
// biome-ignore format: many on a line
export const wardrobe = Object.fromEntries([
  'top', 'skirt', 'scarf', 'hat', 'armNear', 'foreNear', 'armFar', 'foreFar',
  'legNear', 'shinNear', 'footNear', 'legFar', 'shinFar', 'footFar',
].map((part, i) => [`ren_${i + 1}`, part]));
