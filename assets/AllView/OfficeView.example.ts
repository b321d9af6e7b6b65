/*
 * Opens the office with two cases unlocked and one of them finished.
 */
import type { Example } from '../../tests/examples.ts';
import { record } from '../../tests/saves.ts';

export default {
  task: 40,
  storage: { OfficeMgr: record('info', { unLockArr: [1, 2], finishArr: [1] }) },
} satisfies Example<'OfficeView'>;
