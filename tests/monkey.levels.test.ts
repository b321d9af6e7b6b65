import { expect, test } from 'vitest';
import { loadLevelBundles, sceneOf } from '#levels/entry/levelFiles.ts';
import { MiniGameConfig } from '#levels/entry/MiniGameConfig.ts';
import { enterLevel } from './levels.ts';
import { Monkey } from './monkey.ts';
import { playHall } from './play.ts';
import { gameDay, until } from './player.ts';
import { seedChance } from './road/watch.ts';

test.for(Object.keys(MiniGameConfig))(
  'senseless touches do no harm in %s',
  { timeout: 120_000 },
  async (name, { skip }) => {
    const monkey = new Monkey(seedChance());
    monkey.isCurious = true;
    await playHall({ task: 62, items: { 1: 1e11 } });
    let isLoaded = false;
    loadLevelBundles(MiniGameConfig[name].relyBundleList, () => (isLoaded = true));
    await until(() => isLoaded);
    skip(!sceneOf(name), 'it has no scene yet');

    await enterLevel(name);
    await monkey.play(gameDay, 'btnClose');
    await monkey.leaveAndCheck();
    expect(monkey.faults).toEqual([]);
  },
);
