import { qel } from '#framework';
import { run, tap } from '../../../tests/player.ts';

/** On the factory floor: hands in the battery of a stall. */
export const startMachine = async (stall: number): Promise<void> => {
  tap(`MarketView/btnGrid${stall}`);
  await run(0.3);
  tap('UnlockGridPnl/btnSure');
  await run(0.3);
};

/** From the street and back to it: starts every machine whose battery is in the bag. */
export const startMachines = async (): Promise<void> => {
  tap('btnGameList');
  await run(0.6);
  for (const row of qel.MarketMgr.getMarketGridListArr())
    if (!qel.MarketMgr.isUnlockGridById(row.id) && qel.MarketMgr.isEngouhtResUnlockGrid(row))
      await startMachine(row.id);
  tap('MarketView/btnClose');
  await run(0.5);
};
