/*
 * Casts the hero mostly from named poses, with two richer animations: hauling firewood and
 * lighting the stove. The lighting runs once, in 2.4 s, through five keys that bend him down,
 * bring the match to its furthest point in the third and draw it back.
 */
import { at, rod } from '#art/brush.ts';
import { people } from '#art/people/cast.ts';
import { cast } from '#art/people/person.ts';
import { depth, firewood, flame } from '#art/rooms/index.ts';
import { places } from '../parts/places.ts';

/**
 * The flame at 17, -28 sits about the stick's tip at 16, -30, so the two must move together.
 */
const match = rod('M0 6L16 -30', '#f0cc90', 4) + at(17, -28, flame(), 0, 0.5);

/** The hero at home. */
export default cast(people.hero, {
  detail: depth(places.hero[1]),
  animations: {
    idle: 'idle',
    warm: 'warm',
    talk: 'talk',
    cold: 'cold',
    worry: 'cold talk',
    cheer: 'happy',
    walk: { do: 'haul', carries: at(0, 26, firewood(), 0, 0.8) },
    // he bends down to the stove and holds a match into it
    firewood_all: {
      time: 2.4,
      once: true,
      gaze: [5, 1],
      feet: [[-24], [24]],
      near: { to: [20, -40] },
      far: { grip: 'hold', holds: match },
      keys: [
        { far: { to: [90, -90] } },
        { lean: 8, hip: [0, 8], far: { to: [112, -104] } },
        { lean: 12, hip: [6, 12], far: { to: [118, -110] } },
        { lean: 10, hip: [6, 12], far: { to: [112, -104] } },
        { lean: -4, far: { to: [96, -90] } },
      ],
    },
  },
});
