/*
 * Declares an example of FishView that asks for task 22 alone.
 */
import type { Example } from '../../tests/examples.ts';

export default { task: 22 } satisfies Example<'FishView'>;
