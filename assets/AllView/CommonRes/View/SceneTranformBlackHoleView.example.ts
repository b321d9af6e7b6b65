/*
 * Passes a callback that does nothing, then 0 and 1.
 */
import type { Example } from '../../../../tests/examples.ts';

export default { args: [() => {}, 0, 1] } satisfies Example<'SceneTranformBlackHoleView'>;
