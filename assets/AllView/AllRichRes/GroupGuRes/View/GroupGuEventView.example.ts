/*
 * Opens the event dialog in the middle of a talk; its arguments match the saved entry [162, 0, 2].
 */
import type { Example } from '../../../../../tests/examples.ts';
import { midTalk } from '../parts/midTalk.ts';

export default { ...midTalk, args: [162, 2] } satisfies Example<'GroupGuEventView'>;
