/*
 * Exports an `after` that calls `handItem` with 1.
 */
import { handItem } from '#story/plots/player.ts';
import type { Example } from '../../tests/examples.ts';

export default { task: 64, after: () => handItem(1) } satisfies Example;
