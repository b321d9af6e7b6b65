import type { Example } from '../../tests/examples.ts';
import { run, tap } from '../../tests/player.ts';

export default {
  task: 13,
  items: { 509: 1, 510: 1 },
  after: async () => {
    tap('btnAsk');
    await run(0.5);
  },
} satisfies Example<'NPCCollectView'>;
