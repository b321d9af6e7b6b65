/*
 * Gathers the machines and the foreman under the names by which the hall's screen loads their
 * skeletons.
 */
import { people } from '#art/people/cast.ts';
import { cast } from '#art/people/person.ts';
import { machines } from './parts/machines.ts';

export default {
  ...machines,
  foreman: cast(people.worker, { animations: { idle: 'thumb happy', wait: 'cold', cheer: 'happy' } }),
};
