/*
 * Sets up the training view at task 45, then spends five notes on the Boy side alone.
 */
import { pay } from '#activities/training/player.ts';
import type { Example } from '../../../../tests/examples.ts';
import { run } from '../../../../tests/player.ts';

export default {
  task: 45,
  after: async () => {
    await pay(['food11', 'fence11', 'floor11', 'boxBoy', 'boxLeftHouse']);
    await run(0.8);
  },
} satisfies Example<'DragMoneyStaffTrainingView'>;
