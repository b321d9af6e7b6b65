/*
 * Asks a sample question about leaving, passed as `desc`.
 */
import type { Example } from '../../../../tests/examples.ts';

export default { args: { desc: '确定要离开吗？' } } satisfies Example<'ComfirmView'>;
