/** The stall with a full street of customers, and a sale every two seconds. */
import { qel, RandomUtils } from '#framework';
import { listAtStall } from '#trade/stall/player.ts';
import { tap, run as wait } from '../../tests/player.ts';
import { playScene } from './bare.ts';
import { openTown } from './town.ts';

export const run = async (which: string): Promise<void> => {
  await openTown();
  // somebody comes every second, so that all rounds are equally crowded
  RandomUtils.getRandIntInRange = least => least;
  tap('btnStreetStall');
  await wait(1);
  for (const good of [21, 22, 23]) {
    qel.ItemGameMgr.requireAddItem(good, 900);
    await listAtStall(good);
  }
  await wait(15);
  await playScene(which, frame => {
    if (frame % 120 === 0) qel.EventLemb.emit('StreetStallConstClickSellItem', (frame / 120) % 3, null);
  });
};
