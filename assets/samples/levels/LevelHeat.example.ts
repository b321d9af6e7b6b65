/*
 * Drags the coat beside the thermometer, waits, then drags it further left. The finger is not
 * released here.
 */
import { touch } from '#engine';
import type { Example } from '../../../tests/examples.ts';
import { currentLevel } from '../../../tests/levels.ts';
import { run } from '../../../tests/player.ts';
import type { LevelHeat } from './parts/LevelHeat.ts';

export default {
  after: async () => {
    const { yiFu, wenDuBG } = currentLevel<LevelHeat>()!;
    await run(5);
    const finger = touch
      .press(yiFu.worldPosition)
      .moveTo({ x: wenDuBG.worldPosition.x - 40, y: yiFu.worldPosition.y + 200 });
    await run(1);
    // Measured from where the finger is now: 40 left of the bar becomes 190 left.
    finger.moveTo({ x: finger.current.x - 150, y: finger.current.y });
  },
} satisfies Example;
