/*
 * Passes a short text and a `time` of 9.
 */
import type { Example } from '../../../../tests/examples.ts';

export default { args: { content: '雪还在下', time: 9 } } satisfies Example<'TipsBlueView'>;
