/*
 * Opens the assembling screen for position 1, then calls fitParts(2) once it is up.
 */
import { fitParts } from '#trade/arms/player.ts';
import type { Example } from '../../../tests/examples.ts';

export default {
  task: 37,
  args: { pos: 1, hadSell: true, price: { num: 1, pow: 7 } },
  after: () => fitParts(2),
} satisfies Example<'CarMModifyView'>;
