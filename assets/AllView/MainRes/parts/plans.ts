// The maps are laid out as they are drawn: from the upper left of what every phone shows, y down.
import type { Bend } from '#art/places/curve.ts';

/** The same place for a node. */
export const onMap = (x: number, y: number) => ({ x: x - 375, y: 667 - y });

/** Where the sky meets the land, and where the picture of the land begins. */
export const horizon = { street: 360, rich: 450 };
export const landTop = { street: 150, rich: 360 };

/** From the valley up through the town. */
export const road: Bend[] = [
  [250, 1700, 330],
  [330, 1480, 280],
  [430, 1300, 230],
  [446, 1140, 180],
  [384, 990, 146],
  [412, 876, 124],
  [470, 788, 104],
  [428, 714, 88],
  [316, 654, 74],
  [266, 562, 60],
  [306, 484, 48],
  [430, 440, 38],
  [500, 398, 28],
  [494, 360, 18],
  [520, 334, 8],
];
