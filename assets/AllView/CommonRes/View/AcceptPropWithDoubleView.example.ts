/*
 * Passes the item list first, then the ad type.
 */
import { AdConst } from '#host';
import type { Example } from '../../../../tests/examples.ts';

export default {
  args: [[{ id: 502, num: 1 }], AdConst.Type.RubbishDoubleFetch],
} satisfies Example<'AcceptPropWithDoubleView'>;
