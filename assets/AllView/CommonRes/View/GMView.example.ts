/*
 * Gives a nine-digit amount of item 1, a long number to fit.
 */
import type { Example } from '../../../../tests/examples.ts';

export default { task: 13, items: { 1: 123456789 } } satisfies Example<'GMView'>;
