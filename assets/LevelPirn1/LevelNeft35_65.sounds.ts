/*
 * Makes the level's sound clips from its table of lines.
 */
import { clipsOf } from '#art/scenes.ts';
import { lines } from '#levels/find/LevelNeft35_65/words.ts';

export default clipsOf(lines);
