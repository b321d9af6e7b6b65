/*
 * Shows PhoneView with a chat opened, answered with 2 and run on for 0.6.
 */
import { answer, openChat } from '#phone/player.ts';
import type { Example } from '../../tests/examples.ts';
import { run } from '../../tests/player.ts';

export default {
  task: 36,
  after: async () => {
    await openChat();
    await answer(2);
    await run(0.6);
  },
} satisfies Example<'PhoneView'>;
