/*
 * Gives the level its spoken clips, plus one effect under the `knock` key.
 */
import { effects } from '#art/effects.ts';
import { clipsOf } from '#art/scenes.ts';
import { knock, lines } from '#levels/find/LevelVosk1_67/words.ts';

export default { ...clipsOf(lines), [knock]: effects.knock };
