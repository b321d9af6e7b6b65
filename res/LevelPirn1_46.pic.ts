// Office 7: a wall is built among green hills, with some help from today.
import { at, box, dot, fill, form, line, part } from '#art/brush.ts';
import { posed } from '#art/people/person.ts';
import { props } from '#art/people/props.ts';
import { picture } from '#art/picture.ts';
import { car } from '#art/places/car.ts';
import { cutOut, thumbnail } from '#art/scenes.ts';
import { places, spots } from '#levels/find/LevelPirn1_46/places.ts';
import { bricks, looks, things } from '../assets/LevelPirn1/parts/LevelPirn1_46.ts';
import { block, gate, site } from './LevelPirn1_46/site.ts';

/**
 * Shared by the car in the scene and the car on the answer tile, so that the player sees the same
 * colour in both.
 */
const paint = '#f0463a';
/**
 * Already in scene coordinates, so it is used without at(). The vertical steps of the arcs add up
 * to 0, bringing the path back to y -356, and Z then closes it with a flat base.
 */
const billow =
  'M-276 -356a26 26 0 0 1 -14 -48a34 34 0 0 1 26 -50a46 40 0 0 1 76 -2a40 36 0 0 1 66 14a32 30 0 0 1 44 32a28 28 0 0 1 8 54Z';

/**
 * The gate and the block are not part of site and are drawn under names of their own. The lock is
 * joined to the gate at x 245, the gate's middle, so the two move as one.
 */
const drawings = {
  mapBg: site,
  door: gate + at(245, 14, things.lock),
  man: at(-122, -180, posed(looks.carrier, { do: 'haul', carries: at(6, 34, bricks(3, 2)) }), 0, 0.34),
  woman: at(-18, -180, posed(looks.cook, { do: 'give', holds: at(0, 0, props.bun, 0, 1.5) }), 0, -0.32),
  level179_car: at(-292, 146, car(paint, 'front', at(0, 0, bricks(3, 2), 0, 0.5)), 0, -1.45),
  level193_airplane: at(-248, -414, things.plane, 0, 0.94),
  level193_cloud: form(billow, '#ffffff', '', { by: [6, -12], w: 0, lean: '#6679d6' }),
  level193_warning_sign: at(-64, -70, things.sign),
  level196_stone: block,
};

/**
 * Leaves a margin of 2 on every side of the 98 by 110 picture, which gives the outline room.
 */
const tile = box(2, 2, 94, 106, 14);
/**
 * Every name in spots needs an entry here. The shift of 38 is applied before the icon is scaled,
 * so at 0.56 it comes to about 21.
 */
const icons = { ...things, car: at(0, 38, car(paint)) };
/**
 * Names missing here fall back to 0.6.
 */
const iconScales: Partial<Record<string, number>> = { car: 0.56, plane: 0.54, lights: 0.52, helmet: 0.74 };
/**
 * The order of the keys in spots decides the numbers: the first becomes answer1. Reordering them
 * renumbers the pictures.
 */
const answers = (Object.keys(spots) as (keyof typeof spots)[]).map((name, i) => [
  `answer${i + 1}`,
  picture(
    98,
    110,
    part(tile, '#fff4dc', fill(box(0, 0, 98, 76), '#a8dcf4')) + at(49, 42, icons[name], 0, iconScales[name] ?? 0.6),
  ),
]);

/**
 * The thumbnail adds the door itself, since site has none.
 */
export default {
  ...cutOut(places, drawings, { mapBg: 0.9 }),
  ...Object.fromEntries(answers),
  frame: picture(
    98,
    110,
    fill(tile, '#101a2e') +
      line(tile, '#5d86b5') +
      line('M37 42c0 -18 25 -18 25 -1c0 10 -13 10 -13 21', '#3c5880', 7) +
      dot(49, 76, 4.5, '#3c5880'),
  ),
  thumbnail: thumbnail(
    [
      ...site,
      drawings.door,
      drawings.level179_car,
      drawings.level193_warning_sign,
      at(-246, -380, things.plane),
      at(-70, 420, posed(looks.porter, { do: 'carry happy', carries: at(6, 34, bricks(3, 3)) }), 0, 1.25),
    ],
    [-426, -490, 852],
  ),
};
