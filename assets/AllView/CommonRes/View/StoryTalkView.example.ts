/*
 * Opens the story talk with 1 as its argument.
 */
import type { Example } from '../../../../tests/examples.ts';

export default { args: 1 } satisfies Example<'StoryTalkView'>;
