import type { Place } from '../../base/picture/places.ts';

export const places = {
  /** As wide as the widest window, and high enough to fill the tallest screen when it is fitted to a phone. */
  mapBg: [-426, -1045, 852, 2090],
  door: [170, -96, 150, 184],
  man: [-170, -330, 110, 160],
  woman: [-70, -320, 90, 150],
  level179_car: [-412, -24, 240, 190],
  level193_airplane: [-330, -470, 170, 110],
  /** It takes in the whole plane, so that no find is circled behind it. */
  level193_cloud: [-330, -484, 290, 138],
  level193_warning_sign: [-122, -132, 116, 116],
  level196_stone: [10, 420, 170, 120],
} satisfies Record<string, Place>;

/** The hot spots, in the order of the answers. */
export const spots = {
  lock: [192, -46, 106, 120],
  car: [-404, 0, 224, 156],
  sign: [-122, -130, 116, 116],
  helmet: [-140, 72, 168, 126],
  tea: [74, 226, 112, 140],
  cooler: [256, -246, 144, 108],
  camera: [20, -336, 130, 106],
  lights: [19, -128, 106, 152],
  laptop: [-270, 330, 130, 110],
  extinguisher: [306, -22, 106, 126],
  phone: [-272, -292, 106, 110],
  plane: places.level193_airplane,
} satisfies Record<string, Place>;

/** Where they stand, and the hot spot that gives each away. A negative scale faces left. */
export const crew = {
  skeMason: { x: -296, y: -74, scale: 0.56, caughtWith: 'phone' },
  skePorter: { x: -64, y: 462, scale: 0.86, caughtWith: 'helmet' },
  skeClerk: { x: -346, y: 496, scale: 0.76, caughtWith: 'laptop' },
  skeOverseer: { x: 262, y: 506, scale: -0.98, caughtWith: 'tea' },
} as const;
