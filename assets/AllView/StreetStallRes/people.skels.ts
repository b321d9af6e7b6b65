/*
 * Builds the stall's two figures, both cut off at the waist, and maps the animation names to acts.
 * The keeper's `detail` of 1.14 equals the scale at which the stall shows him.
 */
import { people } from '#art/people/cast.ts';
import { cast, waistUp } from '#art/people/person.ts';

export default {
  /** He cries his wares. */
  keeper: waistUp(
    cast(
      { ...people.hero, scarf: '#ffc83d' },
      { animations: { idle: 'talk happy', give: { do: 'give glad', time: 0.9 }, happy: 'happy' }, detail: 1.14 },
    ),
  ),
  tycoon: waistUp(cast(people.korvin, { animations: { idle: 'thumb wink' } })),
};
