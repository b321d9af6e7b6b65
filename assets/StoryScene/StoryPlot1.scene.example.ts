/*
 * Exports an `after` that passes `rBox101` and 3 to `tapThrough`.
 */
import { tapThrough } from '#story/plots/player.ts';
import type { Example } from '../../tests/examples.ts';

export default { after: () => tapThrough(['rBox101'], 3) } satisfies Example;
