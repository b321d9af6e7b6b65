/*
 * Draws the ramps on the ink node, releasing each before the next.
 */
import { draw, ramps } from '#levels/kits/lines/player.ts';
import type { Example } from '../../../tests/examples.ts';
import { find } from '../../../tests/player.ts';

export default { after: () => ramps.map(ramp => draw(find('ink')!, ...ramp).release()) } satisfies Example;
