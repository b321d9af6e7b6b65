/*
 * Writes the digit string on the paper through writeOn and drops the result.
 */
import { writeOn } from '#levels/kits/lines/player.ts';
import type { Example } from '../../../tests/examples.ts';
import { find } from '../../../tests/player.ts';

export default { after: () => void writeOn(find('paper')!, '1782893') } satisfies Example;
