/*
 * Checks save data, the event bus and the loading of bundles. The save and bundle tests play a
 * hall game and let its time run before they look at the result; the bus tests each make a bus of
 * their own.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { expectErrors, logged } from '../../../tests/log.ts';
import { playHall } from '../../../tests/play.ts';
import { BundleUtils, DataLemb, EventLemb, qel } from '../index.ts';

afterEach(() => vi.restoreAllMocks());

class Diary extends DataLemb {
  pages = { read: 0 };
  onMade(): void {
    this.pages = this.init('Diary').getValue('info', this.pages);
  }
  read(): void {
    this.pages.read++;
    this.saveData();
  }
}

test('a cleared record is not saved again, and an imported one takes its place', async () => {
  const game = await playHall();
  const saved = async () => {
    await game.run(0.1);
    return game.storage.get('Diary');
  };
  const diary = Diary.getInstance();
  diary.read();
  expect(await saved()).toBe('{"original":{"info":null},"secret":{"info":{"read":1}}}');
  qel.EventLemb.emit('ClearCache');
  // Counts and asks for a save as before, yet the stored text must stay empty.
  diary.read();
  expect(await saved()).toBe('');

  qel.UserDataCtrl.setUserDataByGm({ Diary: { original: null, secret: { info: { read: 7 } } } });
  // This write comes after the import and must not reach the storage: 7 stays, not 2.
  diary.setValue('info', { read: 2 });
  expect(await saved()).toBe('{"original":null,"secret":{"info":{"read":7}}}');

  // a copy from elsewhere may have empty places
  qel.UserDataCtrl.setUserData({ ext: { Nobody: null as never } });
  qel.UserDataCtrl.requireSaveAllData();
});

test('a listener that fails costs only itself', () => {
  expectErrors('a fault');
  const bus = new EventLemb();
  const heard = vi.fn();
  bus.eventOn('ItemChange', () => {
    throw new Error('a fault');
  });
  bus.eventOn('ItemChange', heard);
  bus.emit('ItemChange');
  // With no listener left, the second emit adds neither a call nor a fault, so both counts stay at
  // 1.
  bus.clearAllEvent();
  bus.emit('ItemChange');
  expect(heard).toBeCalledTimes(1);
  expect(logged).toHaveLength(1);
});

test('name, function and receiver make a listener', () => {
  const [bus, heard] = [new EventLemb(), vi.fn()];
  bus.on('ClearUserData', heard);
  bus.on('ClearUserData', heard, {});
  // Without a receiver only the first registration goes; the one with {} stays and is heard once.
  bus.off('ClearUserData', heard);
  bus.emit('ClearUserData');
  bus.clearAllEvent();
  expect(heard).toHaveBeenCalledOnce();
});

test('a list of bundles is answered once, when the last of them has come', async () => {
  const game = await playHall();
  const names = ['Texture', 'LevelsDataExt', 'Veruvargame'];
  const allCame = () => names.map(name => !!BundleUtils.getBundle(name));
  expect(allCame()).toEqual([true, false, false]);
  // Looks at the bundles at the moment of the call, so a single result of three trues proves both
  // one answer and its timing.
  const done = vi.fn(allCame);
  BundleUtils.loadBundleList(names, done);
  await game.run(0.5);
  expect(done.mock.results).toEqual([{ type: 'return', value: [true, true, true] }]);
});
