/*
 * Goes to the next scene, makes one screw move, picks another screw and presses the remove button.
 */
import { touch } from '#engine';
import type { Example } from '../../../tests/examples.ts';
import { currentLevel } from '../../../tests/levels.ts';
import { run, tap } from '../../../tests/player.ts';
import type { LevelPlanks } from './parts/LevelPlanks.ts';

export default {
  after: async () => {
    const level = currentLevel<LevelPlanks>()!;
    level.nextScene();
    await run(3);
    // Read after the scene change and the wait, so that they belong to the new board.
    const { nails, holes } = level.board.VeRuvArGame;
    tap('switchNailNumber/btn');
    for (const { node } of [nails[1], holes[4], nails[0]]) {
      touch.tap(node.worldPosition);
      await run(0.7);
    }
    tap('btnRemove');
  },
} satisfies Example;
