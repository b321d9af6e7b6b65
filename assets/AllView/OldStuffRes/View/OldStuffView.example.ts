/*
 * Sets up the OldStuffView example with a task and two items.
 */
import type { Example } from '../../../../tests/examples.ts';

export default { task: 44, items: { 1: 90_000_000, 561: 1 } } satisfies Example<'OldStuffView'>;
