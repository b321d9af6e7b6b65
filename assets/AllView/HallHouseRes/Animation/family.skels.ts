/*
 * Casts the mother in new clothes and the father from the shared hero, each with the animations
 * that the later homes play. An animation is either a phrase of named poses or an object that adds
 * lean, tilt, hands and what they hold. Where there are keys, the values beside them hold
 * throughout and each key changes only what it names: the father's rattle is given once, and the
 * keys just move and turn it.
 */
import { at, fill, line, oval, rod } from '#art/brush.ts';
import type { Figure } from '#art/figure.ts';
import { people } from '#art/people/cast.ts';
import { cast } from '#art/people/person.ts';
import { props } from '#art/people/props.ts';
import { depth } from '#art/rooms/index.ts';
import { gold, inNewClothes, rattle, sock } from '../parts/belongings.ts';
import { places } from '../parts/places.ts';

/**
 * One value, taken from the mother's place, serves both people, wherever a scene puts the father.
 */
const detail = depth(places.mother[1]);
/**
 * Its lowest point is -58 + 28 = -30, where the handle's path ends, so moving or resizing the lens
 * means changing the handle too.
 */
const lens = oval(0, -58, 28);
/**
 * Order matters: the handle, then the see-through glass, the frame over its edge and the highlight
 * on top.
 */
const magnifier = at(
  0,
  0,
  rod('M0 14V-30', '#8a5440', 9) +
    fill(lens, '#cdeeff', 0.6) +
    rod(lens, gold, 6) +
    line('M-14 -62q2 -12 14 -13', '#ffffff', 4),
  24,
);
/**
 * Shared by miss and angry. The keys of angry move only the far hand, so the sock stays where it
 * is while her mood changes.
 */
const withSock = { to: [26, -70], grip: 'hold', holds: sock } as const;

/** The two after the extension. */
export default {
  mother: cast(inNewClothes, {
    detail,
    animations: {
      idle3: {
        do: 'idle happy down',
        lean: 5,
        tilt: 5,
        near: { to: [26, -62], grip: 'fist' },
        far: { to: [60, -68], grip: 'fist' },
      },
      clap: 'clap loving',
      miss: { do: 'sad worried down', near: withSock, far: { to: [66, -76], grip: 'fist' } },
      // afraid for him, and then set on getting him back
      angry: {
        time: 6,
        near: withSock,
        far: { to: [66, -60], grip: 'fist' },
        keys: [
          { mood: 'worried', gaze: [4, 4], lean: 6, tilt: 6 },
          { mood: 'sad', gaze: [4, 4], lean: 7, tilt: 9 },
          { mood: 'stern', tilt: -2, far: { to: [84, -90] } },
          { mood: 'stern', tilt: -4, breath: 3, far: { to: [88, -98] } },
        ],
      },
      rest: { do: 'sit content', tilt: -4, far: { to: [84, -62], grip: 'give', holds: props.tea } },
    },
  }),
  father: cast(people.hero, {
    detail,
    animations: {
      plan: {
        do: 'idle happy',
        lean: -3,
        near: { to: [-46, -30], grip: 'fist' },
        far: { to: [92, -70], grip: 'give' },
      },
      cheer: 'happy',
      play: {
        do: 'idle happy down',
        time: 0.9,
        lean: 6,
        far: { grip: 'hold', holds: rattle },
        keys: [{ far: { to: [104, -64], turn: -8 } }, { tilt: 3, far: { to: [108, -68], turn: 22 } }],
      },
      search: {
        do: 'idle worried down',
        near: { to: [-46, -30], grip: 'fist' },
        far: { grip: 'hold', holds: magnifier },
        keys: [
          { lean: 3, far: { to: [98, -66] } },
          { lean: 8, tilt: 4, far: { to: [106, -60] } },
        ],
      },
      vow: {
        do: 'idle stern',
        feet: [[-16], [16]],
        near: { to: [-46, -30], grip: 'fist' },
        far: { to: [84, -84], grip: 'fist' },
      },
      rest: { do: 'sit wave happy down', time: 1.6 },
    },
  }),
} satisfies Record<string, Figure>;
