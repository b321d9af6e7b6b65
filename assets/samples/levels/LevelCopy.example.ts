/*
 * Draws a three-point stroke on the paper, peaking at (-100, 10), and releases it.
 */
import { draw } from '#levels/kits/lines/player.ts';
import type { Example } from '../../../tests/examples.ts';
import { find } from '../../../tests/player.ts';

export default { after: () => draw(find('paper')!, [-200, -90], [-100, 10], [0, -90]).release() } satisfies Example;
