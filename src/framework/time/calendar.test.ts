/*
 * Plays the hall through the shared test helpers and checks what depends on dates and absences.
 * One test moves the device's clock, one runs whole game days, and one sends the hide and show
 * events itself.
 */
import { expect, test, vi } from 'vitest';
import { clock } from '#engine';
import { playHall } from '../../../tests/play.ts';
import { press, run } from '../../../tests/player.ts';
import { qel } from '../core/qel.ts';
import { CycConst, CycMgr } from './CycMgr.ts';
import { OfflineCounterMgr } from './OfflineCounterMgr.ts';

// Buttons must not measure their waiting time by the date, or an hour's step back would leave them
// dead.
test("the device's clock is set back: every button lives on", async () => {
  const game = await playHall({ task: 13 });
  clock.setDate(clock.now() - 3_600_000);
  await press('btnBag', 'BagView/btnClose', 'btnSetting');
  expect(['BagView', 'SettingView'].map(game.isShown)).toEqual([false, true]);
});

test('a cycle fires at its time of each day, until it is removed', async () => {
  await playHall();
  const [cycles, kept, removed] = [CycMgr.getInstance(), vi.fn(), vi.fn()];
  for (const callback of [kept, removed]) cycles.registerCyc(callback, null, CycConst.type.Day, 3600);
  // At 300 game seconds a second, 288 seconds are one game day, so each run passes 3600 once.
  await run(288, 1);
  cycles.removeCyc(removed, null, CycConst.type.Day, 3600);
  await run(288, 1);
  expect([kept.mock.calls.length, removed.mock.calls.length]).toEqual([2, 1]);
});

test.for([
  [3, []],
  [120, [[120]]],
] as const)('an absence of %i s is told as %j, once', async ([seconds, told]) => {
  await playHall();
  OfflineCounterMgr.getInstance();
  const heard = vi.fn();
  qel.EventLemb.eventOn('SyncOffLineTime', away => heard(Math.round(away)));
  qel.EventLemb.emit('GameInitReadyFinishLazy');
  qel.EventLemb.emit('GameHide');
  clock.advance(seconds * 1000);
  // The second GameShow must stay silent, since the first report sets the saved time back to 0.
  for (const _ of [1, 2]) qel.EventLemb.emit('GameShow');
  expect(heard.mock.calls).toEqual(told);
});
