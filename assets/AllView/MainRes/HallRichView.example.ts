/*
 * Gives the example of `HallRichView` its one setting, `task` 50.
 */
import type { Example } from '../../../tests/examples.ts';

export default { task: 50 } satisfies Example<'HallRichView'>;
