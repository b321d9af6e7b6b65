/** The street with its people, five bubbles, snow and notes that fly. */
import { qel, WEvent } from '#framework';
import { find } from '../../tests/player.ts';
import { playScene } from './bare.ts';
import { openTown } from './town.ts';

const companies = ['Fish', 'UnderWater', 'Circle', 'FixCar', 'Market'];

export const run = async (which: string): Promise<void> => {
  await openTown();
  await playScene(which, frame => {
    const payer = companies[(frame / 60) % companies.length];
    if (payer) qel.EventLemb.emit(WEvent.HallTopUIFlyMoney, find(`btn${payer}SecIncome`)!);
  });
};
