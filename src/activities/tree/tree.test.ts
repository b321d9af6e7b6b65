/*
 * Tries the tree's numbers, its finds and the opening of its screen in a hall started by
 * `playHall`. The expected values rest on the data tables, so a change to `GodTreeConfig` or the
 * tunables can alter them.
 */
import { expect, test } from 'vitest';
import { qel, ViewInfo } from '#framework';
import { expectErrors, logged } from '../../../tests/log.ts';
import { playHall } from '../../../tests/play.ts';
import { isShown, run } from '../../../tests/player.ts';
import { PlantTreeViewConfig } from './PlantTreeConst.ts';

test('an older record gets its missing count, and levels raise power and income', async () => {
  // `openBoxTimes` is missing here, so the 1 expected below is 0 plus one.
  const info = { powerLevel: 7, incomeLevel: 8 };
  await playHall({ storage: { PlantTreeMgr: JSON.stringify({ secret: { info } }) } });
  const { PlantTreeMgr: tree } = qel;
  expect(tree.checkPowerIsOnMaxLevel()).toBe(false);
  // Level 7 becomes 8, which is the limit the check compares with.
  tree.requireAddPlantTreePowerLevel();
  tree.requireAddOpenTreasureBoxTimes();
  expect([tree.getPlantTreePowerValue(), tree.getPlantTreeIncomeValue()]).toEqual([500, 5]);
  expect([tree.checkPowerIsOnMaxLevel(), tree.getOpenTreasureBoxTimes()]).toEqual([true, 1]);
});

test('what is found depends on the depth, and is never the treasure', async () => {
  await playHall();
  const { PlantTreeMgr: tree } = qel;
  const found = (depth: number, excluded?: number[]) =>
    new Set(Array.from({ length: 500 }, () => tree.getPlantTreeArticleItem(depth, excluded).id));
  // Only row 1 has a `minDepth` under 1000; with it excluded, the fallback gives row 2.
  expect([found(999), found(999, [1])]).toEqual([new Set([1]), new Set([2])]);
  expect(found(10_000)).toEqual(new Set([1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12]));
  const ids = tree.getAllPlantTreeArticleItemListArr().map(({ id }) => id);
  // The 34 entries of limited number come before the first filler, and row 13, the box, is left
  // out.
  expect([ids.length, ids[0], ids.indexOf(1), ids.includes(13)]).toEqual([89, 12, 34, false]);
});

test('a game that is opening lets no other open', async () => {
  await playHall({ task: 13 });
  // Both calls come before the first preload is done, so the second is dropped.
  for (const view of [ViewInfo.BagView, ViewInfo.SettingView]) qel.PlantTreeGameMgr.OpenGame(view);
  await run(1);
  expect(['BagView', 'SettingView'].map(isShown)).toEqual([true, false]);
});

test('the digging, whose screen the game lacks, costs one log line and holds up no other', async () => {
  expectErrors('There is no prefab');
  await playHall({ task: 13 });
  const before = logged.length;
  qel.PlantTreeGameMgr.OpenGame(PlantTreeViewConfig.PlantTreeGameView);
  await run(1);
  expect(logged.slice(before)).toEqual(['PopupLemb There is no prefab "AllView/PlantTreeRes/View/PlantTreeGameView"']);
  // Opens only if the failed preload also called back and so cleared `#isOpening`.
  qel.PlantTreeGameMgr.OpenGame(ViewInfo.BagView);
  await run(1);
  expect(isShown('BagView')).toBe(true);
});
