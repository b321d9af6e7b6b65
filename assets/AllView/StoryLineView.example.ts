/*
 * Sets up the story line at task 40, with no arguments.
 */
import type { Example } from '../../tests/examples.ts';

export default { task: 40 } satisfies Example<'StoryLineView'>;
