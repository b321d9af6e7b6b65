/*
 * Plays the level with seven breaks, which make the eight sentences of the title.
 */
import { breakAfter } from '#levels/kits/words/player.ts';
import type { Example } from '../../../tests/examples.ts';

export default { after: () => breakAfter(2, 5, 9, 14, 18, 21, 24) } satisfies Example;
