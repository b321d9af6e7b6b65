import { mirrored } from '#art/figure.ts';
import { people } from '#art/people/cast.ts';
import { cast, type Look } from '#art/people/person.ts';

/** They come from the right. */
const customer = (look: Look) => mirrored(cast(look, { animations: { idle: 'idle', walk: 'walk' } }));

export default {
  walker: customer(people.walker),
  student: customer(people.student),
  worker: customer(people.worker),
  child: customer(people.child),
  grandpa: customer(people.grandpa),
  korvin: customer(people.korvin),
  baozugong: customer(people.landlord),
  qingWa: customer(people.frog),
  popo: customer(people.granny),
};
