/*
 * Opens the reward popup with one piece of item 502.
 */
import type { Example } from '../../../../tests/examples.ts';

export default { args: [{ id: 502, num: 1 }] } satisfies Example<'AcceptPropView'>;
