/*
 * Calls each animal's maker without arguments and exports the results under the animals' names.
 */
import { animals } from './jointed/animals.ts';
import { groundhog } from './jointed/groundhog.ts';
import { bird, pigeon, snake } from './jointed/wildlife.ts';

export default Object.fromEntries(
  Object.entries({ ...animals, pigeon, bird, snake, groundhog }).map(([name, animal]) => [name, animal()]),
);
