/*
 * Turns the word lines of this level into its default export of sound clips, by way of clipsOf.
 */
import { clipsOf } from '#art/scenes.ts';
import { lines } from '#levels/find/LevelNeft35_84/words.ts';

export default clipsOf(lines);
