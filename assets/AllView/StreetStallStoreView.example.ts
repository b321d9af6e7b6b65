/*
 * Sets up the choice of goods with ids 21 to 35, after the stall's data has been initialised. The
 * amounts are scattered but repeatable: id 26 gets 1 + 25 % 23 = 3.
 */
import { qel } from '#framework';
import type { Example } from '../../tests/examples.ts';

export default {
  task: 4,
  before: () => qel.StreetStallDataMgr.initStreetStallData(),
  items: Object.fromEntries(Array.from({ length: 15 }, (_, i) => [21 + i, 1 + ((i * i) % 23)])),
} satisfies Example<'StreetStallStoreView'>;
