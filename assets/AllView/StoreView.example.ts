/*
 * Sets up the store view at task 2, with no arguments.
 */
import type { Example } from '../../tests/examples.ts';

export default { task: 2 } satisfies Example<'StoreView'>;
