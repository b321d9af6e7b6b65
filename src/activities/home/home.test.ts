import { expect, test, vi } from 'vitest';
import { touch } from '#engine';
import { ItemConst } from '#framework';
import { type Game, play } from '../../../tests/play.ts';
import { record, savedAt } from '../../../tests/saves.ts';

const { BabyBed, Vase } = ItemConst.ItemId;

/** At home in the middle of the story, every talk heard. */
const playFrom = async (task: number, chores: Record<string, number> = {}): Promise<Game> => {
  const Home1Mgr = record('info', { windowState: 2, bedState: 2, lightState: 2, ...chores });
  const game = await play({ storage: { ...savedAt(task, {}), Home1Mgr } });
  await game.run(6);
  return game;
};

test('each part of the story has its room', async () => {
  const game = await playFrom(4);
  const roomAt = async (task: number) => {
    game.qel.MainTaskMgr.debugChangeTaskInfoById(task);
    game.qel.EventLemb.emit('Home3CheckRoomFinishLazy');
    await game.run(0.3);
    return game.find('HallHouseView/pnlMain')!.children.map(({ name }) => name);
  };
  expect(await roomAt(19)).toEqual(['Home1']);
  expect(await roomAt(20)).toEqual(['Home3']);
  expect(await roomAt(21)).toEqual(['Home4']);
  expect(await roomAt(31)).toEqual(['Home41']);
  expect(await roomAt(32)).toEqual(['Home4']);
  const plots = vi.spyOn(game.qel.StoryPlotDataMgr, 'isFinishPlot').mockReturnValue(true);
  expect(await roomAt(54)).toEqual(['Home5']);
  plots.mockRestore();
});

test('the watch is taken only when it is to be sold', async () => {
  const game = await playFrom(4);
  touch.tap(game.find('btnVase')!);
  await game.run(0.5);
  expect(game.isShown('AcceptPropView')).toBe(false);

  game.qel.Home1Mgr.requireTriggerSellTV();
  await game.tap('btnVase');
  await game.run(0.5);
  await game.tap('AcceptPropView/btnSure');
  await game.run(0.5);
  expect(game.qel.ItemGameMgr.has(Vase)).toBe(true);
  expect(game.isShown('btnVase')).toBe(false);
});

test('the radio is placed once it is there', async () => {
  const game = await playFrom(15, { babyBedState: 1 });
  await game.tap('btnBabyBed');
  expect(game.isShown('skeBabyBed')).toBe(false);

  game.qel.ItemGameMgr.requireAddItem(BabyBed, 1);
  await game.run(0.2);
  await game.tap('btnBabyBed');
  expect(game.isShown('skeBabyBed')).toBe(true);
  expect(game.isShown('btnBabyBed')).toBe(false);
  expect(game.qel.MainTaskMgr.getCurrMainTaskId()).toBe(16);
});
