import type { Place } from '../../base/picture/places.ts';

// biome-ignore format: what belongs together on a line
export const places = {
  bj: [-500, -917, 1000, 860], desert: [-500, -170, 1000, 830], gate: [-70, -720, 570, 700], wall: [-500, 200, 1000, 717],
  quicksand: [-200, 216, 400, 420], quicksandLip: [-120, 300, 240, 250], pool: [-200, -80, 420, 716],
  sun_2: [-214, -470, 172, 172], sun: [-330, -580, 620, 540], cloud: [-298, -464, 244, 140],
  tree: [-500, -360, 350, 380], nest: [-322, -30, 130, 64], egg: [-303, -86, 92, 104], cactus: [-166, -140, 130, 140],
  key1: [-356, 56, 160, 100], key2: [-360, 404, 140, 96], stone: [-372, 350, 160, 136],
  c4: [226, 336, 136, 164],
  heart: [-46, -46, 92, 92],
} satisfies Record<string, Place>;

/** The middle of the doors, which stand one behind the other. */
export const doorway = { x: 145, y: -210 };
/** How far the sand sinks with each door. */
export const ebb = 22;

export const stands = {
  stuck: { x: -4, y: 496, scale: 1.16 },
  knocking: { x: 22, y: -44, scale: 0.74 },
  free: { x: -216, y: 330, scale: 1.1 },
};
