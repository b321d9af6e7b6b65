/*
 * Sets up the secretary view at task 20 and hands it two arguments, an ad type and the name of a
 * view.
 */
import { AdConst } from '#host';
import type { Example } from '../../tests/examples.ts';

export default { task: 20, args: [AdConst.Type.SecretaryFetchForFish, 'FishView'] } satisfies Example<'SecretaryView'>;
