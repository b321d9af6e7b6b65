/*
 * Starts the game from damaged storage, with a manager that throws or with a device that refuses,
 * and checks that it still runs. The table spoils one record at a time, the sweep after it spoils
 * all records at once, and the last tests break a manager or the storage itself. Outside the
 * sweep, each test announces its errors with expectErrors before the step that causes them; the
 * sweep sorts the log itself.
 */
import { expect, test, vi } from 'vitest';
import { loop, storage } from '#engine';
import { expectErrors, judgeLog, logged } from '../../../tests/log.ts';
import { type Game, play, playHall, restart, startHall, until } from '../../../tests/play.ts';
import { record } from '../../../tests/saves.ts';
import { qel, ViewInfo } from '../index.ts';

const info = (value: unknown) => record('info', value);
/**
 * Reads the record as it stands in storage after the start, so a case can check what was written
 * back and not only what a manager answers.
 */
const savedInfo = (game: Game, key: string) => JSON.parse(game.storage.get(key)!).secret.info;
const task = () => qel.MainTaskMgr.getCurrMainTaskId();
/**
 * The ids before 13, the task that the cases expect to be the current one.
 */
const done = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12];

// Each row gives the storage key, the damaged text put there, a look at the running game and what
// it must show. In lists the good neighbours of a misfit survive: of the company ids 77 and 4,
// only 4 is left.
test.for<[key: string, text: string, look: (game: Game) => unknown, seen: unknown]>([
  ['NewHandLemb', record('NewHandData', 5), () => qel.NewHandLemb.isNewHand(), true],
  ['RecorderLemb', info('text'), task, 13],
  ['GameClockMgr', info({ days: 7, time: 'noon' }), game => /第7天/.test(game.text('labGameDay')), true],
  ['ItemBNCtrl', record('ItemList', [{ id: 1, num: 70, power: 'x' }]), game => game.text('labMoney'), '70'],
  [
    'ItemBNCtrl',
    record('ItemList', [null, { id: 99_999, num: 1, power: 0 }, { id: 1, num: 70, power: 0 }]),
    game => JSON.parse(game.storage.get('ItemBNCtrl')!).secret.ItemList,
    [{ id: 1, num: 70, power: 0 }],
  ],
  ['BuyCompanyMgr', info({ hadBuyCompanyIdList: [77, 4] }), () => qel.BuyCompanyMgr.getHadBuyCompanyIdList(), [4]],
  ['MainTaskMgr', info({ lastTaskId: 12, taskInfo: { id: 999 }, finishIdList: done }), task, 13],
  ['MainTaskMgr', info({ lastTaskId: 12, taskInfo: { id: 13 }, finishIdList: {} }), task, 13],
  ['IQMgr', info({ iq: -1 }), () => qel.IQMgr.getIQ(), 0],
  [
    'ExchangeHallMgr',
    info({ houseRentalArr: ['text', { id: 5001, isHas: 1 }] }),
    () => [5000, 5001].map(id => qel.ExchangeHallMgr.getExchangeHallListDataById(id)?.isHas),
    [0, 1],
  ],
  ['OfficeMgr', info({ unLockArr: ['one'] }), () => qel.OfficeMgr.isUnLockLevelById(1), true],
  ['OfficeMgr', info({ finishArr: [1, null] }), game => savedInfo(game, 'OfficeMgr').enterArr, [1]],
  ['GraduateSchoolMgr', info({ passArr: Array(50).fill(null) }), () => qel.GraduateSchoolMgr.isFinishAllLevel(), false],
  [
    'MiniGameTips',
    info({ textTips: { a: 5, b: { 1: 1 } } }),
    game => savedInfo(game, 'MiniGameTips').textTips,
    { b: { 1: 1 } },
  ],
  [
    'LevelCurPlayingLemb',
    record('GameLevelCurInfo', { 3: { level: 'x' } }),
    () => qel.LevelCurPlayingLemb.getCurLevel(3),
    0,
  ],
])('what does not fit in %s costs itself and one line (%$)', async ([key, text, look, seen]) => {
  expectErrors(`"${key}" held what doesn't fit`);
  const game = await playHall({ task: 13, storage: { [key]: text } });
  expect(look(game)).toEqual(seen);
  // One line for the whole record, however much of it had to go: the ItemList row with both a null
  // and the id 99,999 also logs just one.
  expect(logged.filter(line => line.includes("doesn't fit"))).toHaveLength(1);
});

test('whatever stands in any place of any record, the game starts with a task, money and a clock', async () => {
  const game = await playHall({ task: 30, items: { 1: 900_000 } });
  // These calls and the short run after them give the managers more to save, so that the snapshot
  // has more for the sweep to spoil.
  qel.SecretaryMgr.requireAddSecretary('FishView', 1010);
  qel.ItemGameMgr.requireRemoveItem(1, 5);
  qel.ShoppingListMgr.setShoppingList('NPCCollect', [{ id: 501, amount: 2 }]);
  await game.run(2);
  // The snapshot stays as texts, because spoil changes what it gets in place and each round must
  // begin with whole records.
  const whole = Object.fromEntries(game.storage);

  /** Every value that lies so deep in a record is replaced. */
  const spoil = (value: any, depth: number, junk: unknown): unknown => {
    // Depth counts down to 0 at the values to replace: with depth 2, { secret: { info: 5 } }
    // becomes { secret: { info: junk } }. A branch that ends sooner stays as it is.
    if (!depth) return junk;
    if (value && typeof value === 'object') for (const key in value) value[key] = spoil(value[key], depth - 1, junk);
    return value;
  };
  // Five depths with six kinds of junk make 30 full starts, hence the time limit of two minutes at
  // the end.
  for (const depth of [2, 3, 4, 5, 6])
    for (const junk of ['text', 1e300, -1, null, [[]], { a: {} }]) {
      // Texts that don't begin with a brace are left out of the start altogether, so spoil gets
      // objects only.
      const texts = Object.entries(whole)
        .filter(([, text]) => text.startsWith('{'))
        .map(([key, text]) => [key, JSON.stringify(spoil(JSON.parse(text), depth, junk))]);
      const hurt = await startHall(Object.fromEntries(texts));
      qel.PopupLemb.show(ViewInfo.StoreView);
      await hurt.run(2);
      const what = `${JSON.stringify(junk)} at depth ${depth}`;
      // Having no current task is accepted only if the manager itself says that there is no first
      // task.
      expect(task() ?? qel.MainTaskMgr.isNoFirstTask(), what).toBeTruthy();
      // The minus sign is refused too, so that a junk value of -1 can't show up as negative money
      // or time.
      expect(hurt.text('labMoney') + hurt.text('labGameTime'), what).not.toMatch(/NaN|undefined|Infinity|-/);
      const others = judgeLog().filter(line => !/doesn't fit|cannot be read/.test(line));
      expect(others, what).toEqual([]);
    }
}, 120_000);

test('a manager that throws while it is made does not stop the others', async () => {
  // This start only serves to reach the manager's prototype. The spy has to sit there and not on
  // the instance, because the next start makes a new one.
  await playHall();
  expectErrors('Making HeadIconMgr failed');
  vi.spyOn(Object.getPrototypeOf(qel.HeadIconMgr), 'onMade').mockImplementation(() => {
    throw new Error('broken');
  });
  const game = await play();
  // Without this wait, the missing manager below could simply mean that the start hadn't got that
  // far.
  await until(() => game.qel.RecorderLemb);
  expect(qel.HeadIconMgr).toBeUndefined();
});

test.for(['ItemBNCtrl', 'BuyCompanyMgr'])(
  'a purchase is saved whole, though the device refused %s until the page closed',
  async key => {
    const game = await playHall({ task: 13, items: { 1: 500_000 } });
    const place = storage.place!;
    expectErrors('could not be saved');
    // Only writes of the one key fail; all others still reach the real place.
    storage.place = {
      ...place,
      setItem(own, text) {
        if (own === key) throw new Error('full');
        place.setItem(own, text);
      },
    };
    qel.BuyCompanyMgr.requireBuyCompany('UnderWaterView');
    await game.run(2);
    const later = await restart(game);
    // Both halves of the purchase must come back together: the company is owned, and the money,
    // 500,000 before, shows 0.
    expect([qel.BuyCompanyMgr.hadBuyCompany('UnderWaterView'), later.text('labMoney')]).toEqual([true, '0']);
  },
);

test('storage that throws when it is read stops no frame', async () => {
  await playHall();
  const { getItem } = storage.place!;
  storage.place!.getItem = () => {
    throw new Error('forbidden');
  };
  expectErrors('could not be saved');
  storage.set('key', 'text');
  expect(() => loop.step(0.1)).not.toThrow();
  // Gives the place its reader back for whatever uses it after this test.
  storage.place!.getItem = getItem;
});
