/*
 * Builds the figures of the level: the doors, the woman, two animals, an explosion, a hammer and a
 * tree with a hanging house. The last two are jointed here from drawn parts.
 */
import { at, flat, star } from '#art/brush.ts';
import { groundhog } from '#art/jointed/groundhog.ts';
import { jointed } from '#art/jointed/jointed.ts';
import { explosion } from '#art/jointed/things.ts';
import { bird } from '#art/jointed/wildlife.ts';
import { egg, gold, hammer, hangingHouse, house, tree, woman } from './parts/LevelVosk1_192.ts';
import { doors } from './parts/LevelVosk1_192Doors.ts';

const blast = explosion(150);
/**
 * Scales the sparks in step with the hammer's angles: it is 1 at the third, fifth and seventh key,
 * where the hammer is at -35, and 0 at the others. The two lists must keep the same length.
 */
const blows = [0, 0, 1, 0, 1, 0, 1, 0];

/**
 * `boom` has the explosion's `play` under the name `idle`, as the scene shows it without naming a
 * move. In the tree, the egg is drawn before the house, which covers it; it turns visible at the
 * fourth key and then drops by 132.
 */
export default {
  ...doors,
  she: woman(),
  groundhog: groundhog(),
  bird: bird(),
  boom: { ...blast, data: { ...blast.data, animations: { idle: blast.data.animations.play } } },
  hammer: jointed(
    {
      sparks: { draw: flat(star(0, 0, 9, 50, 24, 2), gold), at: [100, 60], opacity: 0 },
      hammer: { draw: at(0, 0, hammer, 35), pivot: [-36, 52] },
    },
    {
      idle: [1],
      play: [
        1.2,
        {
          hammer: { angle: [0, 45, -35, 40, -35, 40, -35, 0] },
          sparks: { scaleX: blows, scaleY: blows, opacity: 255 },
        },
      ],
    },
  ),
  // the house rocks, and an egg drops into the nest
  tree: jointed(
    {
      tree: { draw: tree },
      egg: { draw: egg, at: [house.x, house.y], opacity: 0 },
      house: { draw: hangingHouse, pivot: 'top' },
    },
    {
      idle: [1],
      play: [
        1.3,
        {
          house: { angle: [0, 12, -12, 12, -12, 6, 0, 0], scaleX: [1, 1.14, 1, 1.2, 1, 1] },
          egg: { y: [0, 0, 0, 0, -50, -132], opacity: [0, 0, 0, 255, 255, 255] },
        },
      ],
    },
  ),
};
