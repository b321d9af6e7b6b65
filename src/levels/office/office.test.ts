/*
 * Plays the office as a player would, with taps on the cards and panels of a running game, and
 * checks pages, locks, prestige, timed unlocks and leaving early. openOffice starts a hall with an
 * optional saved record and shows the view; the other helpers read the visible page, enter a case,
 * win it or wait for the return. Most wins are declared through the GameWin event, while one test
 * really plays the cases through. The game moves on only while run or until is awaited, so the
 * order of taps and waits is part of what is tested.
 */
import { expect, test, vi } from 'vitest';
import { records, tables } from '#data';
import { clock, middleOf, scenes, touch } from '#engine';
import { qel, tbl, ViewInfo } from '#framework';
import { exampleOf } from '../../../tests/examples.ts';
import { currentLevel, untilPlayable } from '../../../tests/levels.ts';
import { expectErrors } from '../../../tests/log.ts';
import { type OfficeExample, playMoves } from '../../../tests/office.ts';
import { type Game, playHall, restart, startHall, until } from '../../../tests/play.ts';
import { record } from '../../../tests/saves.ts';
import * as levelFiles from '../entry/levelFiles.ts';
import { MiniGameConst } from '../entry/MiniGameConst.ts';

const openOffice = async (info?: object, levelName?: string): Promise<Game> => {
  // Without info there is no saved record, so the game starts with a player who has not been in
  // the office.
  const game = await playHall({ task: 40, storage: info && { OfficeMgr: record('info', info) } });
  qel.PopupLemb.show(ViewInfo.OfficeView, { levelName });
  await game.run(1);
  return game;
};
/** The part of a card on the page that is in sight. */
const onPage = (game: Game, part: string) =>
  game.find('OfficeView/content')!.children[Number.parseInt(game.text('labPageIndex'), 10) - 1].find(part)!;
const tapCard = async (game: Game, slot: number) => {
  touch.tap(onPage(game, `card${slot}`));
  // One frame only, so that a test can look at what happens directly after the tap.
  await game.run(1 / 30);
};
const enter = async (game: Game, slot: number) => {
  await tapCard(game, slot);
  await untilPlayable();
};
const win = async (game: Game) => {
  qel.EventLemb.emit(MiniGameConst.Event.GameWin);
  await game.run(0.6);
};
const backInOffice = async (game: Game) => {
  await until(() => game.isShown('OfficeView'));
  await game.run(1);
};
/**
 * A digit for each slot, 1 where the lock shows: '0111' means that only the first case on the page
 * is open.
 */
const locks = (game: Game) => [0, 1, 2, 3].map(slot => +onPage(game, `lock${slot}`).active).join('');

test('a case pays once and opens the next, and the way back ends on its page', async () => {
  const game = await openOffice({ unLockArr: [1, 2, 3, 4], finishArr: [1, 2, 3] });
  const prestige = qel.IQMgr.getIQ();
  // Watches from before the first entry, so that the replay further down is seen as well and can
  // be shown to add no call.
  const entries = vi.spyOn(qel.RecorderLemb, 'dotOfficeBeginGame');
  await enter(game, 3);
  await win(game);
  expect([game.text('labWinDesc'), game.text('labPrestigeNum')]).toEqual(['成功解决事务，获得声望', '+1']);
  const won = currentLevel();
  await game.tap('btnNext');
  await untilPlayable(won);
  await game.tap('LevelTopBarText/btnClose');
  await backInOffice(game);
  // Winning case 4 opened case 5, the first on page 2, and the view comes back on that page
  // because case 5 was the one being left.
  expect([game.text('labPageIndex'), locks(game)]).toEqual(['2/6', '0111']);

  await game.tap('btnLeft');
  await game.run(0.6);
  expect(onPage(game, 'tick3').active).toBe(true);
  await enter(game, 3);
  await win(game);
  expect(game.text('labPrestigeNum')).toBe('+0');
  await game.tap('btnCancel');
  await backInOffice(game);
  expect(qel.IQMgr.getIQ()).toBe(prestige + 1);
  // Case 4 is entered twice but stands here once, followed by case 5.
  expect(entries.mock.calls).toEqual([[4], [5]]);
  await game.tap('OfficeView/btnClose');
  await game.run(0.5);
  expect(['HallOutsideView', 'HallHouseView', 'btnBackHome'].map(game.isShown)).toEqual([true, false, true]);
});

test('the last page has the cases that are left, and after the last one comes the office', async () => {
  const cases = records(tables.OfficeConfig);
  const { id, levelName } = cases.at(-1)!;
  // With 22 cases this would be 6 pages and a last slot of 1, leaving two cards on the last page.
  const [pages, lastSlot] = [Math.ceil(cases.length / 4), (cases.length - 1) % 4];
  const game = await openOffice({ unLockArr: [id] }, levelName);
  // The view already stands on the last page, so this tap must change nothing.
  await game.tap('btnRight');
  await game.run(0.6);
  expect(game.text('labPageIndex')).toBe(`${pages}/${pages}`);
  expect([0, 1, 2, 3].map(slot => onPage(game, `card${slot}`).active)).toEqual(
    [0, 1, 2, 3].map(slot => slot <= lastSlot),
  );
  await enter(game, lastSlot);
  await win(game);
  await game.tap('btnNext');
  await backInOffice(game);
  expect(game.text('labPageIndex')).toBe(`${pages}/${pages}`);
});

test('a swipe over a card turns the page and opens nothing', async () => {
  // Case 2, under the finger, is unlocked, so a swipe mistaken for a tap would leave the hall and
  // show up in the scene name.
  const game = await openOffice({ unLockArr: [1, 2] });
  const from = middleOf(onPage(game, 'card1'));
  const finger = touch.press(from);
  for (const way of [100, 250, 450]) {
    finger.moveTo({ x: from.x - way, y: from.y });
    await game.run(0.05);
  }
  finger.release();
  await game.run(1);
  expect([game.text('labPageIndex'), scenes.current]).toEqual(['2/6', 'Main2Scene']);
});

test('a video opens one case for good and three open all for a day; what was won then stays open', async () => {
  let game = await openOffice();
  expect(locks(game)).toBe('0111');
  await tapCard(game, 2);
  await game.run(0.5);
  await game.tap('btnUnLockLevel');
  await game.run(0.5);
  // The video opened the third card alone; the second and fourth keep their locks.
  expect(locks(game)).toBe('0101');
  await tapCard(game, 1);
  expect(game.text('ladTimeNum')).toBe('24');
  // The panel shows 0, 1 and 2 of 3 before the respective tap; the third video completes the
  // count, which opens everything and closes the panel.
  for (const watched of [0, 1, 2]) {
    await game.run(0.5);
    expect(game.text('ladAdNum')).toBe(`(${watched}/3)`);
    await game.tap('btnUnLock24h');
  }
  await game.run(0.5);
  expect([locks(game), game.isShown('OfficeUnLockLevelPnl')]).toEqual(['0000', false]);
  // Wins case 9 during the open day, which has to leave 9 and its successor 10 open afterwards.
  qel.OfficeMgr.requireFinishedLevelCb(qel.OfficeMgr.getVOLevelNameById(9));
  await game.run(0.1);

  const open = () =>
    qel.OfficeMgr.getOfficeVOList().flatMap(({ id }) => (qel.OfficeMgr.isUnLockLevelById(id) ? id : []));
  // Starts again from the saved storage 86,380 seconds later, 20 short of a day, so all cases are
  // still open at first and the next 20 seconds bring the end.
  game = await startHall(Object.fromEntries(game.storage), clock.now() + 86_380_000);
  expect(open()).toHaveLength(tbl.OfficeTable.VOList.length);
  await game.run(20, 0.5);
  // Case 1 is open from the start, 3 by its video, 9 by the win and 10 as the one after it.
  expect(open()).toEqual([1, 3, 9, 10]);
  await restart(game);
  expect([open(), qel.OfficeMgr.getUnLockAllLevelAdCount()]).toEqual([[1, 3, 9, 10], 0]);
});

test('cases that opened for a day by a clock that ran ahead are shut a day after it was set right', async () => {
  const day = 86_400;
  // The saved time lies far ahead of the test's clock. If the day were counted from it, the cases
  // would stay open for years.
  const game = await openOffice({ adUnLock: { time: Date.UTC(2040) / 1000, count: 3, level: [] } });
  const isOpen = () => qel.OfficeMgr.isUnLockLevelById(20);
  const hours: boolean[] = [];
  // The second step ends about a minute short of a day after the start and the third passes it, so
  // the lock has to return between the two.
  for (const seconds of [1, day - 60, 120]) {
    clock.advance(1000 * seconds);
    await game.run(2, 1);
    hours.push(isOpen());
  }
  expect(hours).toEqual([true, true, false]);
});

test('a case without its scene leaves the player in the office, also after a win', async () => {
  const { sceneOf } = levelFiles;
  vi.spyOn(levelFiles, 'sceneOf').mockImplementation(level => (level === 'LevelVosk2_5' ? undefined : sceneOf(level)));
  expectErrors('has no scene');
  const game = await openOffice({ unLockArr: [1, 2] });
  // The level without a scene is reached in two ways: by this tap on its card, and below as the
  // next case after a win.
  await tapCard(game, 1);
  await game.run(1);
  await enter(game, 0);
  await win(game);
  await game.tap('btnNext');
  await backInOffice(game);
  expect(scenes.current).toBe('Main2Scene');
});

test('all cases are won in their order, each leading to the next, and pay a star each', {
  timeout: 180_000,
}, async () => {
  const game = await openOffice();
  const prestige = qel.IQMgr.getIQ();
  await enter(game, 0);
  const played = [];
  // The office comes into sight again only after the last case, so the loop ends by itself and
  // needs no count.
  while (!game.isShown('OfficeView')) {
    const [name, level] = [qel.LevelGameMgr.getLevelName(), currentLevel()];
    played.push(name);
    const { wins } = (await exampleOf(name)) as OfficeExample;
    await playMoves(Object.values(wins)[0]);
    await until(() => game.isShown('MiniGameWinPnl'), 20);
    await game.run(0.6);
    await game.tap(game.isShown('btnNext') ? 'btnNext' : 'MiniGameWinPnl/btnClose');
    // Waits for the level to be replaced or gone; without this, the next round could take the
    // level just won for the new one.
    await until(() => currentLevel() !== level);
    if (currentLevel()) await untilPlayable();
    else await backInOffice(game);
  }
  // Comparing the whole list shows the order and also that no case was skipped or played twice.
  expect(played).toEqual(tbl.OfficeTable.VOList.map(row => row.levelName));
  expect(qel.IQMgr.getIQ() - prestige).toBe(tbl.OfficeTable.VOList.length);
});

test('while a case loads, a second tap does nothing', async () => {
  const game = await openOffice({ unLockArr: [1, 2] });
  touch.tap(onPage(game, 'card0'));
  // No frame passes between the two taps, and case 2 is unlocked too, so it is only the loading of
  // the first that can hold the second back.
  touch.tap(onPage(game, 'card1'));
  await untilPlayable();
  expect(qel.LevelGameMgr.getLevelName()).toBe('LevelVosk2_7');
});

test.each([0, 1, 2, 3])(
  'who leaves %i frames after the tap stays out, or is in with all that he needs',
  async frames => {
    const game = await openOffice();
    touch.tap(onPage(game, 'card0'));
    await game.run(frames / 30);
    // Once the view is gone there is no button, and the tap goes to the origin instead; owners
    // tells whether anything took it.
    const { owners } = touch.tap(game.find('OfficeView/btnClose') ?? { x: 0, y: 0 });
    await game.run(2);
    // A later tap that nothing took means that the level had already replaced the office, so the
    // player has to be able to win there. With 0 frames only the way out is accepted.
    if (frames && !owners.length) {
      await win(game);
      return expect(game.isShown('MiniGameWinPnl')).toBe(true);
    }
    expect([scenes.current, qel.MiniGameMgr.isOpening]).toEqual(['Main2Scene', false]);
    // Loading the hall afresh shows that nothing is left over from the cancelled entry that would
    // bring the office back.
    qel.SceneMgr.loadHallScene();
    await game.run(2);
    expect(game.isShown('OfficeView')).toBe(false);
  },
);
