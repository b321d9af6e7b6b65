/*
 * Starts task 47 from a saved merge board, waits until the board has settled, and then taps slots
 * 9 and 6.
 */
import { tapSlots, untilSettled } from '#levels/merge/player.ts';
import type { Example } from '../../tests/examples.ts';
import { savedStage } from '../../tests/mergeBoards.ts';

/**
 * The two nulls are entries too: without them '10*4' would move from index 9 to 7.
 */
const stacks = ['7*2 8*5', '9*10', '10*2 8*3 11*4', '7*2 9?3 12', '10*2 11*5', '12*2 13*3', '', null, null, '10*4'];

export default {
  task: 47,
  items: { 1: 12_000_000_000 },
  storage: savedStage(2, stacks, [11, 12, 13]),
  after: async () => {
    await untilSettled();
    tapSlots(9, 6);
  },
} satisfies Example;
