import { animals } from './jointed/animals.ts';
import { bird, pigeon, snake } from './jointed/wildlife.ts';

export default Object.fromEntries(
  Object.entries({ ...animals, pigeon, bird, snake }).map(([name, animal]) => [name, animal()]),
);
