/*
 * Passes this level's lines to clipsOf and exports the clips it returns.
 */
import { clipsOf } from '#art/scenes.ts';
import { lines } from '#levels/find/LevelOxlo81_133/words.ts';

export default clipsOf(lines);
