/*
 * Passes the tip as a plain string.
 */
import type { Example } from '../../../../tests/examples.ts';

export default { args: '拖动木板，把床修好。' } satisfies Example<'StoryTipView'>;
