/*
 * Sets up the two people of the leg washing: the girl on her chair with bare feet, and the hero
 * kneeling before her. Each animation is an act put together from a posture, a mood and, for the
 * hero, keys that he moves between.
 */
import { people } from '#art/people/cast.ts';
import { type Act, cast } from '#art/people/person.ts';

/** On the chair, one foot held out. */
const seated = (act: string, more: Act = {}): Act => ({ do: `sit ${act}`, feet: [[104, 50, -40], [40]], ...more });
const kneeling = (act: string, more: Act = {}): Act => ({ do: `kneel ${act}`, ...more });
/**
 * A positive reach brings the hands together, a negative one parts them: `work` goes from 32 and
 * 112, 80 apart, to 52 and 92, 40 apart.
 */
const tending = (reach: number) =>
  ({
    near: { to: [40 + reach, -44], grip: 'give' },
    far: { to: [104 - reach, -56], grip: 'give' },
  }) as const;

/**
 * The heels' red is written out again in Leg.skel.ts, so change both. `detail` equals the scale at
 * which the scene shows each figure.
 */
export default {
  girl: cast(
    { ...people.girl, shoes: 'bare' },
    {
      detail: 1.375,
      skins: { shod: { shoes: 'heels', shoeColour: '#e8323c', warm: true } },
      animations: {
        idle: seated('cold down'),
        eased: seated('shy'),
        angry: seated('fist'),
        idle2: { do: 'clap loving', feet: [[-10], [26, 10, 10]] },
      },
    },
  ),
  hero: cast(people.hero, {
    detail: 1.3,
    animations: {
      idle: kneeling('worried down', {
        time: 3,
        keys: [
          { lean: 4, ...tending(0) },
          { lean: 6, ...tending(0) },
        ],
      }),
      work: kneeling('happy down', {
        time: 0.5,
        keys: [
          { lean: 9, ...tending(-8) },
          { lean: 12, ...tending(12) },
        ],
      }),
      sorry: kneeling('frightened', { lean: -8, keys: [{ tilt: -4 }, { tilt: -8 }] }),
      cheer: kneeling('clap up'),
    },
  }),
};
