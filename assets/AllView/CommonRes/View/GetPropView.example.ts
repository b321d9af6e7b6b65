/*
 * Says where item 501 is sold and names `StoreView`.
 */
import type { Example } from '../../../../tests/examples.ts';

export default { args: { itemId: 501, desc: '交易所有售', viewName: 'StoreView' } } satisfies Example<'GetPropView'>;
