/*
 * Makes the clips from the same lines that the scene lists.
 */
import { clipsOf } from '#art/scenes.ts';
import { lines } from '#levels/drama/LevelPirn3_34/words.ts';

export default clipsOf(lines);
