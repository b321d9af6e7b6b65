/*
 * Opens a level and sends the event that carries a hint's text.
 */
import { qel } from '#framework';
import type { Example } from '../../../../tests/examples.ts';
import { overLevel } from '../../../../tests/levels.ts';

export default {
  ...overLevel,
  // Placed after the spread, so it wins over an after in overLevel.
  after: () => qel.EventLemb.emit('LevelShowMisdirectHint', '窗帘后面好像还有什么'),
} satisfies Example;
