/*
 * Sets up the GroupLiView example with ranks for entries 1, 2 and 4, leaving 3 without one.
 */
import type { Example } from '../../../../../tests/examples.ts';
import { record } from '../../../../../tests/saves.ts';

export default {
  task: 62,
  items: { 1: 3.2e12 },
  storage: { GroupLiMgr: record('info', { rankMap: { 1: 8, 2: 19, 4: 42 } }) },
} satisfies Example<'GroupLiView'>;
