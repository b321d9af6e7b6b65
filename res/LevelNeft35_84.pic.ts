/*
 * Gathers the level's sets, stage pieces and props under the names by which they are cut out, and
 * composes its thumbnail. The drawings come from the two neighbouring modules, while places says
 * where they belong. The thumbnail reuses the studio and sets two people on it, the second
 * mirrored by a negative size.
 */
import { at } from '#art/brush.ts';
import { posed } from '#art/people/person.ts';
import { cutOut, thumbnail } from '#art/scenes.ts';
import { places } from '#levels/find/LevelNeft35_84/places.ts';
import { boss, commanding, fussing, housekeeper } from '../assets/LevelPirn1/parts/LevelNeft35_84.ts';
import { dimmed, drapes, hall, studio } from './LevelNeft35_84/sets.ts';
import { inOffice, inScullery, props, studioThings } from './LevelNeft35_84/things.ts';

/**
 * The keys are the names handed to cutOut together with places. In these spreads a repeated key
 * would silently replace the earlier drawing.
 */
const drawings = {
  hall,
  studio,
  drapes,
  levelyusk445_bj10_2: dimmed,
  ...inScullery,
  ...inOffice,
  ...studioThings,
  ...props,
};

export default {
  ...cutOut(places, drawings, { hall: 0.55, studio: 0.85, drapes: 0.3, confetti: 0.7, levelyusk445_bj10_2: 1 / 12 }),
  thumbnail: thumbnail(
    [
      studio,
      at(-180, 400, posed({ ...boss, mood: 'frightened' }, fussing), 0, 1.45),
      at(180, 400, posed({ ...housekeeper, mood: 'stern' }, commanding), 0, -1.45),
    ],
    [-360, -310, 720],
  ),
};
