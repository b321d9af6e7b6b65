/*
 * Sets up the RubbishView example with task 6 and guide 401.
 */
import type { Example } from '../../tests/examples.ts';

export default { task: 6, guide: 401 } satisfies Example<'RubbishView'>;
