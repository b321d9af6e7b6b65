/*
 * Draws mazeWay over the main layer and drops the result without calling release().
 */
import { draw, mazeWay } from '#levels/kits/lines/player.ts';
import type { Example } from '../../../tests/examples.ts';
import { find } from '../../../tests/player.ts';

export default { after: () => void draw(find('level_mainLayer')!, ...mazeWay) } satisfies Example;
