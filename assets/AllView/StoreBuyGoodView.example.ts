/*
 * Sets up the purchase panel for good 501 with a unit price of 200, given as `num` and `pow`.
 */
import type { Example } from '../../tests/examples.ts';

export default {
  args: { id: 501, value: 3, type: 1, price: { num: 200, pow: 0 }, times: 3 },
} satisfies Example<'StoreBuyGoodView'>;
