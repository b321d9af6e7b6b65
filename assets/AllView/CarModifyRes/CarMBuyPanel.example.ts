/*
 * Opens the weapon picking panel at task 37 with no items of its own.
 */
import type { Example } from '../../../tests/examples.ts';

export default { task: 37 } satisfies Example;
