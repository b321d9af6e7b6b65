/*
 * Taps the antique switch once the panel is open.
 */
import type { Example } from '../../../../tests/examples.ts';
import { tap } from '../../../../tests/player.ts';

export default { task: 13, after: () => tap('btnOldStuffChanceUp') } satisfies Example<'GMKolView'>;
