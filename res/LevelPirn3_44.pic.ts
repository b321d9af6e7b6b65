/*
 * Supplies the pictures for a stage play: drawings keyed by place name go through `cutOut`, and a
 * smaller composition becomes the thumbnail. Several props are drawn once and used at more than
 * one size, small among the offered things and larger on the set, so a change to one shows in
 * both. The sky, the boards and the palace set are shared with the thumbnail too.
 */
import { at, box, contact, each, flat, form, line, luck, oval, part, rod } from '#art/brush.ts';
import { onHip } from '#art/people/moves.ts';
import { type Act, cast, type Look, posed } from '#art/people/person.ts';
import { cutOut, thumbnail } from '#art/scenes.ts';
import { still } from '#art/still.ts';
import { feetLine, places } from '#levels/drama/LevelPirn3_44/places.ts';
import { looks, robes } from '../assets/LevelPirn1/parts/LevelPirn3_44.ts';
import * as things from '../assets/LevelPirn1/parts/LevelPirn3_44Things.ts';
import { chamber, palaceAndLane, throneHall } from './LevelPirn3_44/sets.ts';
import { audience, boards, lanterns, sky, stand } from './LevelPirn3_44/stage.ts';

const { gold, red, wood } = things;

/**
 * The head is at -32, -4, and both `face` and `worn` use the same coordinates. `worn` is added
 * last to lie on the cloth. The false baby is flipped as a whole, so its face is written
 * unflipped.
 */
const baby = (colour: string, face: string, worn = '') =>
  form(
    'M-66 0C-70 -52 -10 -52 10 -32Q66 -30 70 6Q60 40 0 40Q-60 44 -66 0Z',
    colour,
    line('M6 -34L30 40M44 -30L10 40', '#fff6dc', 5),
  ) +
  part(oval(-32, -4, 27), '#fbd2b0', line(face, '#6a3430', 2.6) + line('M-34 -30q8 6 0 11', '#35211f', 4)) +
  worn;

/**
 * `y` is where the feet stand, and a negative scale turns the figure round.
 */
const player = (x: number, scale: number, look: Look, act: string | Act, y = feetLine) =>
  at(x, y, posed(look, act), 0, scale);

/**
 * List order is depth: the mill comes after the figure at 150 so that it stands in front. `hat:
 * undefined` overrides any hat spread in from `looks.taizi`. The confetti takes its heights from
 * seeds half a step off those for x, so the two don't repeat each other.
 */
const homecoming = [
  player(292, -0.8, looks.feizi, 'cry', 196),
  player(-16, -1.04, { ...looks.huanghou, hairColour: '#b8b4c8' }, 'clap loving', 306),
  player(
    -195,
    1.24,
    { ...looks.pingmin, poor: false, top: 'robe', colour: '#ffc828', trim: red, hat: 'emperor', hatColour: '#3a2c30' },
    { do: 'idle glad', lean: -3, near: onHip, far: { to: [96, -24], grip: 'give' } },
  ),
  // it is the false prince's turn at the mill
  player(
    150,
    0.84,
    { ...looks.taizi, hat: undefined, top: 'apron', trim: '#fff0d8', poor: true },
    { do: 'idle tired', lean: 6, far: { to: [110, -70], grip: 'fist' } },
    326,
  ),
  at(280, 266, things.mill, 0, -1),
  each(36, i =>
    at(
      luck(i) * 740 - 370,
      luck(i + 0.5) * 130 - 325,
      flat(box(-7, -4, 14, 8, 2), ['#ffe27a', '#ffffff', '#6fe0b0', '#ff9ec0'][i % 4], 1),
      i * 47,
    ),
  ),
];

/**
 * Replaces the idle pose with 'thumb proud', so asking for 'idle' in the thumbnail shows that
 * pose.
 */
const robedPrince = cast(looks.taizi, { animations: { idle: 'thumb proud' }, slots: { robes } });

const offered = {
  level414_thing_1: things.throne(),
  level414_thing_2: things.buns,
  level414_thing_3: things.painting,
  level414_thing_4: things.mill,
  level414_thing_5: things.pill,
  level414_thing_6: things.banner,
  level414_thing_7: things.sedan(looks.feizi),
  level414_thing_8: things.ingots,
  level414_thing_9: things.parrot,
  level414_thing_10: things.token,
};

/**
 * `offered` is spread in among the other keys, so a later key of the same name would replace its
 * drawing.
 */
export default {
  ...cutOut(
    places,
    {
      sky,
      boards,
      lanterns,
      audience,
      stand,
      level414_map_1: chamber,
      level414_map_2: palaceAndLane,
      level414_map_3: throneHall,
      trueBaby: baby(gold, 'M-48 -4q5 5 10 0M-28 -4q5 5 10 0M-38 9q5 4 10 0', at(26, 4, things.jade, 0, -0.36)),
      falseBaby: at(0, 0, baby('#8a58d0', 'M-48 -9l10 4M-18 -9l-10 4M-44 -2v2M-22 -2v2M-40 10q8 4 14 -3'), 0, -1),
      ...offered,
      level414_chair: at(-146, 80, things.throne(1), 0, 2.8),
      level414_painting_1: at(-186, -402, things.painting, 0, 1.4),
      level414_food: [
        contact(55, 330, 52),
        rod('M22 284L14 330M88 284L96 330', wood, 11),
        form(box(-2, 272, 114, 18, 6), wood),
        at(55, 226, things.buns, 0, 0.8),
      ],
      level414_stone_mill: contact(286, 334, 54) + at(286, 262, things.mill, 0, 1.05),
      level414_pennant: rod('M352 260V-476M364 -462H250', '#c8a060', 9) + at(272, -356, things.banner, 0, 1.5),
      '3739_dajia': homecoming,
    },
    {
      sky: 0.2,
      boards: 0.45,
      lanterns: 0.45,
      audience: 0.45,
      stand: 0.7,
      level414_map_1: 0.55,
      level414_map_2: 0.7,
      level414_map_3: 0.5,
      level414_chair: 0.6,
      level414_painting_1: 0.75,
      level414_pennant: 0.7,
      level414_stone_mill: 0.75,
      '3739_dajia': 0.66,
    },
  ),
  thumbnail: thumbnail(
    [
      ...sky,
      ...boards,
      ...palaceAndLane,
      at(-150, feetLine, still(robedPrince, 'idle', 0), 0, 1.2),
      player(160, -1.2, looks.pingmin, 'shrug surprised'),
    ],
    [-320, -270, 640],
  ),
};
