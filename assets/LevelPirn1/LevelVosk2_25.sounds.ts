/*
 * Gives the level one clip set, made from its spoken lines.
 */
import { clipsOf } from '#art/scenes.ts';
import { lines } from '#levels/find/LevelVosk2_25/words.ts';

export default clipsOf(lines);
