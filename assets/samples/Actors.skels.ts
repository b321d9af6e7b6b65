import { people } from '#art/people/cast.ts';
import { cast } from '#art/people/person.ts';

/** A slot's displays are numbered as the animations first show them. */
const animations = { idle: 'idle', talk: 'talk', wave: 'wave', angry: 'angry' };

export default { hero: cast(people.hero, { animations }), girl: cast(people.girl, { animations }) };
