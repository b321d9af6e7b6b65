/*
 * Opens the weapon shop with items 547 and 548 already owned, after calling requireBuyCar(3).
 */
import { qel } from '#framework';
import type { Example } from '../../../tests/examples.ts';

export default {
  task: 39,
  items: { 1: 3e8, 547: 1, 548: 1 },
  before: () => qel.CarModifyMgr.requireBuyCar(3),
} satisfies Example<'CarMSelectView'>;
