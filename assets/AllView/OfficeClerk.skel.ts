/*
 * Casts the village head as the office clerk, who waves when idle.
 */
import { people } from '#art/people/cast.ts';
import { cast } from '#art/people/person.ts';

export default cast(people.villageHead, { animations: { idle: { do: 'wave', time: 1.6 } } });
