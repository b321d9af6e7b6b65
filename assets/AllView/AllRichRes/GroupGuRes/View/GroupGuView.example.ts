/*
 * Opens the group's main screen on the same saved talk, without arguments.
 */
import type { Example } from '../../../../../tests/examples.ts';
import { midTalk } from '../parts/midTalk.ts';

export default midTalk satisfies Example<'GroupGuView'>;
