/*
 * Casts each look in `people` with the `idle` animation alone.
 */
import { people } from './people/cast.ts';
import { cast } from './people/person.ts';

export default Object.fromEntries(
  Object.entries(people).map(([name, look]) => [name, cast(look, { animations: { idle: 'idle' } })]),
);
