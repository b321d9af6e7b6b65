import { mirrored } from '#art/figure.ts';
import { people } from '#art/people/cast.ts';
import { cast, type Look } from '#art/people/person.ts';

/** They come from the right, and each waits at the stall in a way of their own. */
const customer = (look: Look, idle: string) => mirrored(cast(look, { animations: { idle, walk: 'walk' } }));

export default {
  walker: customer(people.walker, 'talk happy down'),
  student: customer(people.student, 'clap loving'),
  worker: customer(people.worker, 'point happy down'),
  child: customer(people.child, 'happy'),
  grandpa: customer(people.grandpa, 'think down'),
  korvin: customer(people.korvin, 'idle proud'),
  baozugong: customer(people.landlord, 'think sly down'),
  qingWa: customer(people.frog, 'happy'),
  popo: customer(people.granny, 'talk happy down'),
};
