/*
 * Builds the level's people and fires. The woman joins two casts, poor and rich, whose animations
 * carry different names, while the man is cast only in his poor look. The brazier is a jointed
 * drawing, and the larger flames come from a shared maker.
 */
import { contact, rod } from '#art/brush.ts';
import { jointed } from '#art/jointed/jointed.ts';
import { fire } from '#art/jointed/things.ts';
import { cast, type Scene } from '#art/people/person.ts';
import { props } from '#art/people/props.ts';
import { chair } from '#art/rooms/index.ts';
import { outfits } from '#art/scenes.ts';
import { basin, comforting, he, she } from './parts/LevelVosk2_7.ts';

/**
 * Puts a chair with its contact shadow in a slot at the ground, so it belongs to the figure and
 * changes with her outfit.
 */
const seated = (state: 'broken' | 'good'): Scene['slots'] => ({
  seat: { at: 'ground', new: true, show: 0, displays: [contact(0, -2, 84) + chair(state)] },
});

/**
 * In the brazier the order of parts gives depth: the flame lies between the two lots of wood, and
 * the front of the basin covers their feet.
 */
export default {
  he: cast(he.poor, { animations: { idle: comforting, thanks: 'talk happy' } }),
  she: outfits(
    cast(she.poor, { animations: { idle: 'sit cold', thanks: 'sit clap' }, slots: seated('broken') }),
    cast(she.rich, {
      animations: {
        idle_2: { do: 'sit loving', tilt: -6, far: { to: [84, -62], grip: 'hold', holds: props.tea } },
        thanks_2: 'sit clap',
      },
      slots: seated('good'),
    }),
  ),
  brazier: jointed(
    {
      back: { draw: basin.back },
      wood_1: { draw: rod('M-46 -62L34 -98M-8 -80l-14 -22', '#8a5a3c', 7) },
      flame: { draw: basin.flame, pivot: 'bottom' },
      wood_2: { draw: rod('M44 -60L-40 -86M10 -70l16 -20', '#a06c44', 7), show: -1 },
      front: { draw: basin.front },
    },
    { idle: [1.3, { flame: { scaleY: [1, 0.72, 1.06, 0.84, 1], angle: [4, 12, 0, 9, 4] } }] },
  ),
  flames: fire(62),
};
