/*
 * Gathers the drawings of one level under their names and hands them to cutOut together with
 * `places`, then composes a thumbnail from the same parts. Some parts arrive already in scene
 * coordinates, such as the cliffs; others are drawn around their own middle and are moved to their
 * spot here. The names tie a drawing to its place, so a key has to be changed on both sides.
 */
import { at, box, down, fill, form, oval, part, rod } from '#art/brush.ts';
import { pigeon } from '#art/jointed/wildlife.ts';
import { cutOut, thumbnail } from '#art/scenes.ts';
import { still } from '#art/still.ts';
import { nodeAt } from '#levels/base/picture/places.ts';
import { places } from '#levels/find/LevelVosk2_5/places.ts';
import { boot, looseCoat, man, trousers, wig, woman } from '../assets/LevelPirn1/parts/LevelVosk2_5.ts';
import { cliffs, clouds, sky, sun } from './LevelVosk2_5/gorge.ts';
import { banner, cord, garland, grass, handle, net, paddle, pieces, vine } from './LevelVosk2_5/things.ts';

/**
 * The height changes sign because y grows downward in the drawings.
 */
const amid = (key: keyof typeof places, thing: string) => {
  const { x, y } = nodeAt(places[key]);
  return at(x, -y, thing);
};

const drawings = {
  sky,
  sun,
  map_1: clouds,
  map_2: cliffs,
  brand_1: amid('brand_1', banner),
  brand_2: rod('M360 -70V-304M360 -282H260', '#a8683c', 8) + part(oval(360, -311, 9), '#ffd45e'),
  paddle_1: form('M-378 74Q-372 44 -346 44Q-322 22 -296 44Q-268 46 -260 74Q-320 88 -378 74Z', '#fff4e4', '', {
    lean: '#9a78c8',
    w: 2,
  }),
  paddle_2: amid('paddle_2', paddle),
  map_3: amid('map_3', vine),
  net: amid('net', net),
  grass: amid('grass', grass),
  clothes: at(8, 46, looseCoat),
  clothes_1: at(0, -50, trousers),
  hair: at(10, 54, wig),
  shoe: at(16, 20, boot, 0, -1.2),
  ...pieces,
  handle,
  clothes_2: garland,
  dawnLight: fill(
    box(...places.dawnLight),
    down([0, '#9898e8'], [0.24, '#f4dce0'], [0.38, '#ffffff'], [0.53, '#fff8f0'], [0.7, '#e8d4ec'], [1, '#a8a0e0']),
  ),
};

/**
 * The thumbnail paints in list order, far layers first and figures last. Arrays such as `clouds`
 * are spread; `sun` is a single body.
 */
export default {
  ...cutOut(places, drawings, { sky: 0.34, sun: 0.45, map_1: 0.5, map_2: 0.85, dawnLight: 0.1 }),
  thumbnail: thumbnail(
    [
      ...sky,
      sun,
      ...clouds,
      ...cliffs,
      at(-110, 62, still(man(), 'anxious', 0), 0, 0.8),
      at(84, -210, cord('M0 -120V-30') + handle),
      at(200, 250, still(woman(), 'idle', 0), 0, -1),
      at(280, -180, still(pigeon(), 'fly', 0), 0, -1),
    ],
    [-260, -320, 640],
  ),
};
