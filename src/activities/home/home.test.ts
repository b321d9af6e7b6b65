/*
 * Plays the rooms in a running hall and looks at what is shown, which animations run and what the
 * managers hold. Most starting points are set through the task, the items in the bag and a saved
 * Home1Mgr record, so a test can begin in the middle of the story. Time is moved on by game.run,
 * and the waits are chosen to fall inside or after an animation.
 */
import { expect, test, vi } from 'vitest';
import { sound, touch } from '#engine';
import { ItemConst, qel, SpineUtils } from '#framework';
import { type Game, playHall } from '../../../tests/play.ts';
import { record } from '../../../tests/saves.ts';

const { BabyBed, LightGlass, Vase } = ItemConst.ItemId;

/** At home in the middle of the story, every talk heard. */
const playFrom = (task: number, chores: Record<string, number> = {}): Promise<Game> => {
  // Window, bed and light count as done (2 is Finish) unless a test passes its own value, which
  // wins because it is spread last.
  const Home1Mgr = record('info', { windowState: 2, bedState: 2, lightState: 2, ...chores });
  return playHall({ task, items: { 1: 8000, 514: 1, 559: 1 }, storage: { Home1Mgr } });
};

test('each part of the story has its room', async () => {
  const game = await playFrom(4);
  // Changing the task alone is not relied on to change the room; the event asks for it, and the
  // short run gives it time to appear.
  const roomAt = async (task: number) => {
    game.qel.MainTaskMgr.debugChangeTaskInfoById(task);
    game.qel.EventLemb.emit('Home3CheckRoomFinishLazy');
    await game.run(0.3);
    return game.find('HallHouseView/pnlMain')!.children.map(({ name }) => name);
  };
  // These tasks lie on both sides of the limits in homeAt: 19 is before the extension, 20 is the
  // extension itself, 31 is the search, and 32 returns to the room of 21.
  expect(await roomAt(19)).toEqual(['Home1']);
  expect(await roomAt(20)).toEqual(['Home3']);
  expect(await roomAt(21)).toEqual(['Home4']);
  expect(await roomAt(31)).toEqual(['Home41']);
  expect(await roomAt(32)).toEqual(['Home4']);
  // A finished plot outweighs the task, so the last room comes whatever the number is.
  const plots = vi.spyOn(game.qel.StoryPlotDataMgr, 'isFinishPlot').mockReturnValue(true);
  expect(await roomAt(54)).toEqual(['Home5']);
  plots.mockRestore();
});

test('the watch is taken only when it is to be sold', async () => {
  const game = await playFrom(4);
  expect(game.isShown('sprVaseLight')).toBe(false);
  // The sale has not been triggered yet, so this tap must open nothing.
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
  // Without the radio in the bag the request is refused and the chore stays at Trigger, so the
  // button can be tapped again below.
  await game.tap('btnBabyBed');
  expect(game.isShown('skeBabyBed')).toBe(false);

  game.qel.ItemGameMgr.requireAddItem(BabyBed, 1);
  await game.run(0.2);
  await game.tap('btnBabyBed');
  expect(game.isShown('skeBabyBed')).toBe(true);
  expect(game.isShown('btnBabyBed')).toBe(false);
  expect(game.qel.MainTaskMgr.getCurrMainTaskId()).toBe(16);
});

const moves = (game: Game, ...people: string[]) => people.map(name => SpineUtils.getRunAnimation(game.find(name)!));

test('both are glad of the mended bed; the girl stays on her chair and weeps no more', async () => {
  const game = await playHall({ task: 1 });
  expect(moves(game, 'skeHero', 'skeRoleSit')).toEqual(['worry', 'ku']);
  game.qel.Home1Mgr.requireShowGoodBed();
  await game.run(0.5);
  expect(moves(game, 'skeHero', 'skeRoleSit')).toEqual(['cheer', 'cheer']);
  // By now the three rounds of joy are over. The hero worries again because the window is still
  // open, while the girl has changed from weeping to idling.
  await game.run(3);
  expect(moves(game, 'skeHero', 'skeRoleSit')).toEqual(['worry', 'idle1']);
  expect(['skeRoleSit', 'skeRoleSitAtBed'].map(game.isShown)).toEqual([true, false]);
});

// The sore look covers 8 to 10; 7 and 11 are the neighbours just outside.
test.for([
  [7, 'default'],
  [8, 'sore'],
  [10, 'sore'],
  [11, 'default'],
] as const)('at task %i the girl looks %s', async ([task, skin]) => {
  const game = await playHall({ task });
  expect(SpineUtils.getCurrentSkinByNode(game.find('skeRoleSitAtBed')!)).toBe(skin);
});

test('the hero is in the room once while he kindles, and the fire turns cold light into warm', async () => {
  const game = await playHall({ task: 2, items: { [LightGlass]: 1 } });
  const shown = () => ['skeHero', 'skeKillBug', 'nodeCold', 'nodeWarm'].filter(game.isShown);
  expect(shown()).toEqual(['skeHero', 'nodeCold']);
  await game.tap('btnChangeLight');
  await game.run(1.5);
  // While skeKillBug kindles the fire, the hero himself is hidden and the light is still cold.
  expect(shown()).toEqual(['skeKillBug', 'nodeCold']);
  await game.run(5);
  expect(shown()).toEqual(['skeHero', 'nodeWarm']);
  expect(moves(game, 'skeHero')).toEqual(['warm']);
});

test('the wind stays in the room', async () => {
  // The spy has to be there before the hall opens, since the wind is taken from the first sound
  // played, by the value that call returned.
  const plays = vi.spyOn(sound, 'playEffect');
  // A mended bed and a window still at Trigger: the wind blows in.
  const game = await playHall({ task: 1, storage: { Home1Mgr: record('info', { windowState: 1, bedState: 2 }) } });
  const [{ value: wind }] = plays.mock.results;
  expect(sound.isPlaying(wind)).toBe(true);
  qel.HallViewMgr.requireGoOutside();
  await game.run(1);
  expect(sound.isPlaying(wind)).toBe(false);
});
