/*
 * Opens the quick chat with 14002, the id under which the test chat is added first.
 */
import type { Example } from '../../tests/examples.ts';
import { run } from '../../tests/player.ts';
import { addTestChat } from '../../tests/testChat.ts';

export default {
  args: 14002,
  before: () =>
    addTestChat({ id: 14002 }, [
      { word: '天冷了，给你捎点东西。', reward: ['1', '5|4'] },
      { placeId: 2, reward: ['504', '3'], isNeedAd: 1 },
    ]),
  after: () => run(2),
} satisfies Example<'PhoneQuickChatView'>;
