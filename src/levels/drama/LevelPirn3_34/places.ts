import { everywhere, type Place } from '../../base/picture/places.ts';

// biome-ignore format: those of one kind on a line
export const places = {
  garden: everywhere, stand: [0, 226, 380, 200], feast: [-420, -500, 840, 1417],
  level388_weighing_scale: [18, 128, 116, 124], level388_tape: [138, 152, 118, 100], level388_garlic: [258, 140, 104, 112],
  level388_dumbbel: [44, 290, 150, 92], level388_Inflator: [210, 254, 134, 128],
  level388_Tofu_1: [130, 396, 240, 122], level388_Tofu_2: [130, 326, 240, 192],
  nan2: [-300, -150, 400, 610],
  // these are drawn around the point that they hang from
  level388_foot_2: [-21, 0, 42, 240], level388_foot_1: [-40, -44, 112, 100],
  level388_mouth_2: [0, -16, 300, 32], level388_mouth_1: [-30, -45, 100, 90],
} satisfies Record<string, Place>;

/** Where the feet are. */
export const groom = { x: -215, y: 478, scale: 1.2 };
export const ankle = { x: groom.x + 68, y: groom.y - 26 };
export const lips = { x: groom.x + 38, y: groom.y - 304 };
export const couple = { groomX: -122, brideX: 122, y: 440, scale: 1.32 };
/** Where the bride ends among the crowd's nodes, y up. */
export const brideSpot = { x: 10.405, y: 146.623 };

/** The treads that the women stand on, the hindmost first. */
export const tiers = [
  { y: -150, scale: 0.48, gap: 104, shift: -14 },
  { y: -40, scale: 0.53, gap: 114, shift: 26 },
  { y: 76, scale: 0.58, gap: 120, shift: -8 },
];
/** Six on each, turned to the middle. */
export const women = tiers.flatMap(({ y, scale, gap, shift }) =>
  [-2.5, -1.5, -0.5, 0.5, 1.5, 2.5].map(i => ({ x: i * gap + shift, y, scale, facing: -Math.sign(i) })),
);
