/*
 * Builds the pictures for one scene: `cutOut` gets drawings keyed by place name, and `thumbnail`
 * gets a small scene of its own. The things on offer are centred in their place with a halo behind
 * them, while the tofu is written at fixed coordinates. The garden backdrop serves both outputs,
 * so a change to it shows in both.
 */
import { at, box, each, fill, form, line, oval, pairs, part, poly, spot } from '#art/brush.ts';
import { halo } from '#art/rooms/light.ts';
import { atStand, cutOut, thumbnail } from '#art/scenes.ts';
import { still } from '#art/still.ts';
import { couple, places, women } from '#levels/drama/LevelPirn3_34/places.ts';
import {
  curl,
  dumbbell,
  fumes,
  garlic,
  nan,
  nv,
  paperTube,
  pump,
  scale,
  sock,
  tape,
  trousers,
} from '../assets/LevelPirn1/parts/LevelPirn3_34.ts';
import { feast, garden, stand } from './LevelPirn3_34/garden.ts';

/**
 * The middle of the place becomes the thing's 0, 0, so art passed here should be centred on its
 * own origin.
 */
const offered = (key: keyof typeof places, thing: string) => {
  const [left, top, width, height] = places[key];
  return at(left + width / 2, top + height / 2, halo(thing) + thing, 0, 0.96);
};

/**
 * The topping shares the cube's coordinates, so it must lie between -40 and -26 to land on the top
 * face.
 */
const cube = (x: number, y: number, colour: string, topping: string) =>
  at(x, y, [
    form(
      poly([-28, -26, -16, -40, 34, -40, 34, -10, 22, 4, -28, 4], 4),
      colour,
      line('M-28 -26H22V4M22 -26L34 -40', '#b89c7c', 2),
      { by: [-5, -3] },
    ),
    topping,
  ]);
/**
 * The back pair at 446 comes before the front three at 462, so the nearer cubes overlap the
 * others.
 */
const tofu = (colour: string, topping = '') => [
  spot(250, 508, 116, 10, '#1c4c5c', 0.5),
  form(box(160, 470, 180, 42, 6), '#b8743c') + part(box(200, 479, 100, 30, 4), '#fff3dc'),
  form(oval(250, 460, 108, 17), '#4c84d0', fill(oval(250, 458, 94, 11), '#dcecff')),
  each(pairs([218, 446, 278, 446, 188, 462, 248, 464, 306, 462]), ([x, y]) => cube(x, y, colour, topping)),
];
const chilli = fill(oval(-6, -33, 6, 3) + oval(20, -35, 5, 3), '#f0452f') + fill(oval(8, -32, 5, 3), '#6cd04c');

export default {
  ...cutOut(
    places,
    {
      garden,
      stand,
      feast,
      level388_weighing_scale: offered('level388_weighing_scale', scale),
      level388_tape: offered('level388_tape', tape),
      level388_garlic: offered('level388_garlic', garlic),
      level388_dumbbel: offered('level388_dumbbel', dumbbell),
      level388_Inflator: offered('level388_Inflator', pump),
      level388_Tofu_1: tofu('#fffdf2'),
      level388_Tofu_2: [...tofu('#54485c', chilli), fumes(210, 394), fumes(294, 394)],
      level388_foot_2: form(box(-18, -20, 36, 280), trousers),
      level388_foot_1: at(0, 4, sock, 0, 1.5),
      level388_mouth_2: paperTube(300, 28),
      level388_mouth_1: at(4, 0, curl, 0, 1.1),
      nan2: at(couple.groomX, couple.y, still(nan, 'amazed', 0), 0, couple.scale),
    },
    { garden: 0.62, feast: 0.5, stand: 0.7, nan2: 0.4 },
  ),
  thumbnail: thumbnail(
    [
      ...garden,
      each(women, stand => atStand(stand, still(nv, 'idle', 0), stand.facing)),
      at(-180, 440, still(nan, 'idle', 0), 0, 1.5),
    ],
    [-375, -490, 750],
  ),
};
