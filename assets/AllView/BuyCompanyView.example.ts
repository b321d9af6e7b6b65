/*
 * Opens the purchase contract for UnderWaterView with 520,000 of item 1 in hand.
 */
import type { Example } from '../../tests/examples.ts';

export default { task: 13, items: { 1: 520_000 }, args: 'UnderWaterView' } satisfies Example<'BuyCompanyView'>;
