/*
 * Declares an example of this home that needs only task 10.
 */
import type { Example } from '../../../../tests/examples.ts';

export default { task: 10 } satisfies Example;
