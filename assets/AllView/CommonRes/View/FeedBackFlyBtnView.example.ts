/*
 * Calls `requireGoOutside` before the view opens, at task 13.
 */
import { qel } from '#framework';
import type { Example } from '../../../../tests/examples.ts';

export default { task: 13, before: () => qel.HallViewMgr.requireGoOutside() } satisfies Example<'FeedBackFlyBtnView'>;
