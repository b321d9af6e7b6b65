/*
 * Opens the view at task 30, without arguments.
 */
import type { Example } from '../../../../tests/examples.ts';

export default { task: 30 } satisfies Example<'PrestigeIncomeView'>;
