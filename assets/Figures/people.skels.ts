import { people } from '#art/people/cast.ts';
import { cast } from '#art/people/person.ts';

/** Everybody in everyday moves. A screen that needs others casts its own figure. */
const animations = Object.fromEntries(
  ['idle', 'talk', 'walk', 'wave', 'happy', 'sad', 'cold'].map(move => [move, move]),
);

export default Object.fromEntries(Object.entries(people).map(([name, look]) => [name, cast(look, { animations })]));
