/*
 * Sends saves out and in, mostly through the cheat panel, and checks both the stored records and
 * the game that loads them. An import is meant for the next start, so the tests restart before
 * they read amounts. Between import and restart they often change something on purpose, because a
 * running manager that saves its old state would overwrite what was imported.
 */
import { expect, test, vi } from 'vitest';
import { clock, http, storage } from '#engine';
import { Map2DUtils, qel, TipsUtils } from '#framework';
import { expectErrors } from '../../../tests/log.ts';
import { type Game, playHall, restart, startHall, until } from '../../../tests/play.ts';
import { boxBeside, cheat, openCheats } from '../player.ts';
import { exportSave, importSave } from './transfer.ts';

const [out, into] = ['获取当前数据', '导入数据(手机)'];
const gold = () => qel.ItemGameMgr.getItemAmount(1).getSimpleNumber();
/**
 * Loads as 700 gold: num 7 with power 2 stands for 7 times 100.
 */
const purse = { secret: { ItemList: [{ id: 1, num: 7, power: 2 }] } };
/**
 * Nulls are cleared here as they are in an export, so that both can be compared directly.
 */
const recordsOn = (game: Game) => {
  const texts = [...game.storage].filter(([, text]) => text.includes('"secret"'));
  const records = Object.fromEntries(texts.map(([key, text]) => [key, JSON.parse(text)]));
  Map2DUtils.clearAllNull(records);
  return JSON.parse(JSON.stringify(records));
};
const open = async () => {
  const game = await playHall({ task: 13, items: { 1: 100 } });
  await openCheats();
  vi.spyOn(TipsUtils, 'showTips');
  return game;
};

test('a late save goes out whole and unharmed, and is the same game on an empty device', async () => {
  expectErrors('文本框内有数据');
  // The two nulls must be missing from the export, while times keeps its 3.
  const counted = '{"original":null,"secret":{"i":{"times":3,"none":null}}}';
  const late = await playHall({ task: 62, storage: { MNTD9999: counted } });
  await openCheats();
  // Taken before the export, to show that clearing nulls there changes neither the stored records
  // nor the data in memory.
  const before = [recordsOn(late), JSON.stringify(qel.UserDataCtrl.getUserData())];
  const text = exportSave();
  expect([JSON.parse(text), JSON.stringify(qel.UserDataCtrl.getUserData())]).toEqual(before);
  expect(text).toContain('"MNTD9999":{"secret":{"i":{"times":3}}}');
  await cheat(out);
  expect(Object.keys(JSON.parse(boxBeside(out).text))).toEqual(Object.keys(JSON.parse(text)));
  const state = () => [qel.MainTaskMgr.getCurrMainTaskId(), gold(), qel.CarModifyMgr.getAddCarModifyTimes()];
  const was = state();

  const empty = await startHall({}, clock.now());
  qel.GMCtrl.showGMView();
  await empty.run(0.5);
  await cheat(into, text);
  // New gold and 70 seconds of play give the running managers cause to save; the imported records
  // must outlast that.
  qel.ItemGameMgr.requireAddItem(1, 5);
  await empty.run(70, 0.5);
  expect(recordsOn(empty)).toMatchObject(JSON.parse(text));
  await restart(empty);
  expect(state()).toEqual(was);
});

test('what is no save is refused', async () => {
  expectErrors('文本框内有数据');
  const game = await open();
  const keys = Object.keys(recordsOn(game));
  const cut = JSON.stringify({ ItemBNCtrl: purse }).slice(0, -3);
  // The blank is not an empty text, so it is parsed and does not fetch the shared save. The list
  // is refused although its element looks like a record, and the last text lacks its three closing
  // brackets and cannot be parsed.
  for (const text of [' ', '{}', 'null', '7', '"ab"', '[{"secret":{}}]', '{"ItemBNCtrl":5}', '{"RoleCtrl":{}}', cut]) {
    // Without this the toast for an earlier text would satisfy the check.
    vi.mocked(TipsUtils.showTips).mockClear();
    await cheat(into, text);
    expect(TipsUtils.showTips).toHaveBeenCalledWith('这不是存档数据');
  }
  expect(Object.keys(recordsOn(game))).toEqual(keys);
  await restart(game);
  expect([gold(), qel.MainTaskMgr.getCurrMainTaskId()]).toEqual([100, 13]);
});

test('a part of a save touches only what it holds, and the rest is saved on', async () => {
  expectErrors('文本框内有数据');
  const game = await open();
  // Only the purse is a record. The null and the plain string are dropped, so the task stays 13
  // and the tester flag is not stored.
  await cheat(into, JSON.stringify({ ItemBNCtrl: purse, MainTaskMgr: null, _is_tester_: 'true' }));
  // The gold cheat acts on a record that was imported and must not replace it; the weapon count
  // belongs to one that was not, and must still be saved.
  await cheat('清理金币');
  await cheat('组装武器次数+1');
  expect(game.storage.has('_is_tester_')).toBe(false);
  await restart(game);
  expect([gold(), qel.MainTaskMgr.getCurrMainTaskId(), qel.CarModifyMgr.getAddCarModifyTimes()]).toEqual([700, 13, 1]);
});

test.for([6, 3])('a save of %i MB does not fit, and the game is saved on', async megabytes => {
  expectErrors('文本框内有数据');
  const game = await open();
  const place = storage.place!;
  storage.place = {
    ...place,
    // Counts the texts under the other keys plus the new one, since a write replaces the old text
    // of its own key.
    setItem(key, text) {
      const others = [...game.storage].filter(([own]) => own !== key);
      if (others.reduce((sum, [, { length }]) => sum + length, text.length) > 5e6) throw new Error('full');
      place.setItem(key, text);
    },
  };
  // With 6, the two halves hold 3,000,000 characters each and together pass the limit of
  // 5,000,000. With 3 they come to 3,000,000 in all, and the import must be refused as well.
  const half = { secret: { info: 'x'.repeat(megabytes * 5e5) } };
  importSave(JSON.stringify({ ItemBNCtrl: purse, MainTaskMgr: half, RoleCtrl: half }));
  expect(TipsUtils.showTips).toHaveBeenLastCalledWith('存档太大，手机里放不下');
  qel.ItemGameMgr.requireAddItem(1, 5);
  await game.run(0.1);
  await restart(game);
  // 100 and the 5 added later: the purse would have fitted by itself, but nothing of a refused
  // save may stay.
  expect([gold(), qel.MainTaskMgr.getCurrMainTaskId()]).toEqual([105, 13]);
});

test('an empty box fetches the shared save, or says after a few tries that it cannot', async () => {
  expectErrors('远程读档', '参数获取失败', 'Failed to load', '读取远程测试数据失败');
  const game = await open();
  const fetch = vi.spyOn(http, 'fetch').mockImplementation(async () => new Response('', { status: 404 }));
  const told = (toast: string) => until(() => vi.mocked(TipsUtils.showTips).mock.lastCall?.[0] === toast, 60);
  await cheat(into);
  await told('读取远程测试数据失败, 稍后重试');
  // Leaves time for a further request, which would break the count of three below.
  await game.run(3);
  expect(fetch.mock.calls.map(([url]) => url)).toEqual(Array(3).fill('res/config/testData/DataFimb.json'));

  fetch.mockImplementation(async () => Response.json({ ItemBNCtrl: purse }));
  await cheat(into);
  await told('填充测试数据成功!');
  await game.run(0.1);
  await restart(game);
  expect(gold()).toBe(700);
});
