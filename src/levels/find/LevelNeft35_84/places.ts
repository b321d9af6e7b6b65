import { everywhere, type Place } from '../../base/picture/places.ts';

const prop: Place = [-78, -68, 156, 136];

// biome-ignore format: what belongs together on a line
export const places = {
  hall: everywhere, studio: everywhere, drapes: everywhere, levelyusk445_bj10_2: everywhere,
  range: [-180, -40, 176, 300], levelyusk445_bj4_2: [-200, -130, 200, 216], levelyusk445_bj11: [-380, -420, 370, 170],
  basket: [-156, 250, 140, 150], wages: [-384, 200, 372, 310],
  desk: [10, 110, 200, 200], levelyusk445_table2: [10, 50, 170, 120],
  levelyusk445_bj3_2: [70, -412, 240, 160], levelyusk445_bj4_3: [0, -300, 270, 470],
  plates: [-362, 404, 724, 104], clapper: [-150, -130, 300, 270], note: [-50, -32, 100, 64],
  ProgressBar: [-130, -18, 260, 36], bar2: [-124, -12, 248, 24],
  '3944_slap2': [-150, -100, 300, 200], confetti: [-500, -480, 1000, 440],
  box_3945_aunt: prop, box_3939_woman: prop, levelyusk445_prop5: prop, levelyusk445_prop4: prop, levelyusk445_prop2: prop,
  levelyusk445_prop1: prop, levelyusk445_prop7: prop, levelyusk445_prop3: prop, levelyusk445_prop8_1: prop, levelyusk445_prop6: prop,
} satisfies Record<string, Place>;

/** In the order in which they come. */
// biome-ignore format: five on a line
export const propNames = [
  'box_3945_aunt', 'box_3939_woman', 'levelyusk445_prop5', 'levelyusk445_prop4', 'levelyusk445_prop2',
  'levelyusk445_prop1', 'levelyusk445_prop7', 'levelyusk445_prop3', 'levelyusk445_prop8_1', 'levelyusk445_prop6',
] as const;

/** Where the two stand, each so far from the wall between their sets. */
export const leads = { x: 250, y: 392, scale: 1.2 };
