/*
 * Passes both the message and the button's wording.
 */
import type { Example } from '../../../../tests/examples.ts';

export default { args: { content: '网络不太好，请稍后再试', btnStr: '知道了' } } satisfies Example<'WarnView'>;
