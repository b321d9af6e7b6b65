/*
 * Writes a data-loss complaint before opening, so the form has words to show.
 */
import { writeFeedback } from '#hall/social/player.ts';
import type { Example } from '../../../../tests/examples.ts';

const words = '昨天买下了鱼塘，还请了一位秘书。今天再打开游戏，鱼塘又挂上了出售的牌子，钱也没有退回来。';

export default { task: 13, before: () => writeFeedback('data_loss', words) } satisfies Example<'FeedBackView'>;
