/*
 * Shows the hunting screen with task 19 as its example.
 */
import type { Example } from '../../tests/examples.ts';

export default { task: 19 } satisfies Example<'HuntingView'>;
