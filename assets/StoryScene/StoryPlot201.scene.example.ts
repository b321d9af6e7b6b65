/*
 * Defines an `after` that waits for `placeEverybody` before tapping `rBox101`, whose parent starts
 * inactive.
 */
import { placeEverybody, tapThrough } from '#story/plots/player.ts';
import type { Example } from '../../tests/examples.ts';

const after = async () => {
  await placeEverybody();
  await tapThrough(['rBox101'], 2);
};
export default { task: 53, after } satisfies Example;
