/*
 * Asks for a voice line, a bubble text and both marks in a row, with no run between them.
 */
import type { Example } from '../../../tests/examples.ts';
import { currentLevel } from '../../../tests/levels.ts';
import type { LevelParcel } from './parts/LevelParcel.ts';

export default {
  after: () => {
    const level = currentLevel<LevelParcel>()!;
    level.voices.sayById(1);
    // Passes bubbleBag explicitly.
    level.voices.getSayParent().playWenZi2('咦？', 3, level.bubbleBag);
    level.showRightSprite({ x: 60, y: -260 });
    level.showErrorSprite({ x: -190, y: -170 }, 0.5, level.node, 3);
  },
} satisfies Example;
