/*
 * Fills the bag with six kinds of item in differing amounts for the BagView example.
 */
import type { Example } from '../../tests/examples.ts';

export default { task: 13, items: { 501: 2, 502: 1, 503: 1, 509: 3, 513: 1, 523: 12 } } satisfies Example<'BagView'>;
