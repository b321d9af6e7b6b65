/*
 * Gives the example of `MainTaskView` its one setting, `task` 13.
 */
import type { Example } from '../../../../tests/examples.ts';

export default { task: 13 } satisfies Example<'MainTaskView'>;
