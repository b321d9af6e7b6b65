/*
 * Offers on held asset 5003, its buying and current prices equal.
 */
import type { Example } from '../../../../tests/examples.ts';

const price = { num: 15, pow: 8 };

export default {
  task: 47,
  args: { list: { id: 5003, isHas: 1, buyPrice: price, currPrice: price } },
} satisfies Example<'ExchangeHallSellOutView'>;
