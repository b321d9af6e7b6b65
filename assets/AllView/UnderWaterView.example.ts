/*
 * Sets up the example with a task, checked against the view's name.
 */
import type { Example } from '../../tests/examples.ts';

export default { task: 17 } satisfies Example<'UnderWaterView'>;
