/*
 * Declares an example of this home that needs only task 21.
 */
import type { Example } from '../../../../tests/examples.ts';

export default { task: 21 } satisfies Example;
