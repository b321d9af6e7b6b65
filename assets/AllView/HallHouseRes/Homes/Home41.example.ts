/*
 * Begins at task 31 and starts the search after that.
 */
import { startSearch } from '#activities/home/player.ts';
import type { Example } from '../../../../tests/examples.ts';

export default { task: 31, after: startSearch } satisfies Example;
