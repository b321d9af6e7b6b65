/*
 * Sets up the story panel at task 13 with the single argument 1.
 */
import type { Example } from '../../tests/examples.ts';

export default { task: 13, args: 1 } satisfies Example<'StoryLineDescView'>;
