/*
 * Opens the panel over a level with one type of revival.
 */
import type { Example } from '../../../../tests/examples.ts';
import { overLevel } from '../../../../tests/levels.ts';

export default { ...overLevel, args: { type: 'LevelUnLockBoxRevive' } } satisfies Example;
