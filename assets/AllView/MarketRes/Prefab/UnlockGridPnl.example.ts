/*
 * Fills the panel through initPnl with a request for two of item 501 for grid 1.
 */
import { GBigNum } from '#framework';
import { UnlockGridPnl } from '#hall/screens/UnlockGridPnl.ts';
import type { Example } from '../../../../tests/examples.ts';
import { find } from '../../../../tests/player.ts';

export default {
  after: () =>
    find('UnlockGridPnl')!
      .getComponent(UnlockGridPnl)!
      .initPnl({ gridId: 1, itemId: 501, itemNum: new GBigNum(2) }),
} satisfies Example;
