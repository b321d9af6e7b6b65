/*
 * Declares an example of this home that needs only task 54.
 */
import type { Example } from '../../../../tests/examples.ts';

export default { task: 54 } satisfies Example;
