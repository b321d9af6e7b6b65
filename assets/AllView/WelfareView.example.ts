/*
 * Marks the welfare entry as fetched, in `before` rather than on import.
 */
import { qel } from '#framework';
import type { Example } from '../../tests/examples.ts';

export default { before: () => qel.WalfareLemb.markFetchWelfareEnterInfo() } satisfies Example<'WelfareView'>;
