/*
 * Passes this level's lines to clipsOf and exports the clips it returns.
 */
import { clipsOf } from '#art/scenes.ts';
import { lines } from '#levels/repair/LevelPirn1_40/words.ts';

export default clipsOf(lines);
