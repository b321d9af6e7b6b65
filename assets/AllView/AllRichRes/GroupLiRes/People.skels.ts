/*
 * Casts two figures from the waist up, an owner in a suit and a woman with a clipboard, each with
 * an idle and a cheer. She is mirrored as the last step, so her pose is written for the unmirrored
 * side.
 */
import { mirrored } from '#art/figure.ts';
import { people } from '#art/people/cast.ts';
import { cast, waistUp } from '#art/people/person.ts';
import { props } from '#art/people/props.ts';

export default {
  owner: waistUp(
    cast(
      { ...people.hero, top: 'suit', colour: '#34508c', trim: '#ef6a57' },
      { animations: { idle: 'thumb happy', cheer: 'happy' } },
    ),
  ),
  woman: mirrored(
    waistUp(
      cast(people.merchant, {
        animations: {
          idle: { do: 'idle happy', far: { to: [76, -84], grip: 'fist', holds: props.clipboard } },
          cheer: 'clap glad',
        },
      }),
    ),
  ),
};
