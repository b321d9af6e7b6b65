/*
 * Asks small stores for their first answers, changes them and looks at what storage and a second
 * start make of it. The later tests put the same saving under strain: a device that refuses
 * writes, tips left open, and a service copy of the save in the wrong shape. Time passes only
 * through game.run, so a change is given a run before storage is read.
 */
import { expect, test, vi } from 'vitest';
import { storage } from '#engine';
import { expectErrors } from '../../../tests/log.ts';
import { play, playHall } from '../../../tests/play.ts';
import { DaskUtils } from '../index.ts';

test('the small stores answer on day one and remember', async () => {
  // Both lines come from lookups below that ask on purpose for something that isn't there.
  expectErrors('PublicMgr config ==null WorkerInitializeRes', 'RemoteMgr has no nothing');
  const game = await playHall();
  const { GameConfig, CountingLemb, PublicMgr, RemoteMgr, SettingMgr, UserDataCtrl } = game.qel;

  expect([GameConfig.hasPropTipsCard(1), GameConfig.usePropTipsCard(1)]).toEqual([false, false]);
  GameConfig.addPropTipsCard(2);
  // Asking for 3 with 2 in hand fails and takes nothing, so the 2 can still be used, which leaves
  // 0.
  expect([GameConfig.usePropTipsCard(3), GameConfig.usePropTipsCard(2), GameConfig.getPropTipsCard()]).toEqual([
    false,
    true,
    0,
  ]);

  expect(PublicMgr.getConfigParam1WithIndex('RedPacketCD')).toBe(30);
  // The last argument answers when the config is missing.
  expect(PublicMgr.getConfigParam1WithIndex('WorkerInitializeRes', 0, 5)).toBe(5);
  // Time away is held between 0 and one day of 86,400 seconds: -3 becomes 0, and 100,000 becomes
  // 86,400.
  expect([-3, 100_000].map(sec => PublicMgr.fixOffLineTimeSec(sec))).toEqual([0, 86_400]);
  expect(RemoteMgr.getValueBy3Key('CommonConfig', 'StroyPlotToOffice', 'isOpen')).toBe(0);
  expect(RemoteMgr.getValueBy3Key('CommonConfig', 'nothing', 'isOpen')).toBeUndefined();

  expect(DaskUtils.getVersionCode()).toBe(20602);
  const switches = [{ key: 'a', isOpen: 0, value: 7 }];
  // A closed entry (isOpen 0) hides its value from the first reader; the second doesn't look at
  // the switch.
  expect(DaskUtils.getConfigValueByKey(switches, 'a')).toBeNull();
  expect(DaskUtils.getConfigValueByKeyNoOpen(switches, 'a')).toBe(7);

  CountingLemb.addCountingByName('x', 3);
  SettingMgr.setValByKey('canShake', false);
  await game.run(60);
  // Without a number the count goes up by one: 3 + 1 = 4. The short run that follows must be
  // enough to bring it into storage.
  CountingLemb.addCountingByName('x');
  await game.run(0.1);
  expect(JSON.parse(game.storage.get('CountingLemb')!)).toEqual({ original: null, secret: { Counting: { x: 4 } } });
  expect(UserDataCtrl.getUserConfigByKey('CountingLemb')!.secret.Counting).toEqual({ x: 4 });

  // The second start gets nothing but the saved texts, so its answers have to come from them.
  const later = await play({ storage: Object.fromEntries(game.storage) });
  await later.run(4);
  expect(later.qel.SettingMgr.getValByKey('canShake')).toBe(false);
  expect(later.qel.CountingLemb.getCountingByName('x')).toBe(4);
});

test.for([
  ['keeps nothing', {}],
  ['still refuses what the last run wrote', { changes: '[["a","b"]]' }],
] as const)('a player whose device %s is told, and plays on', async ([, texts]) => {
  expectErrors('could not be saved');
  // Taken before the spy replaces it, so that the mock can still run the real claim.
  const { claim } = storage;
  // Writing breaks just before the real claim runs, so the game meets a device that refuses from
  // its first save on.
  vi.spyOn(storage, 'claim').mockImplementationOnce(() => {
    storage.place!.setItem = () => {
      throw new Error('full');
    };
    claim.call(storage);
  });
  const game = await play({ storage: texts });
  await game.run(4.5);
  expect(game.text('Toast')).toContain('进度没能存进手机');
});

test('tips that were opened in an earlier run are closed again, those of this run stay open', async () => {
  const { GameConfig } = (await playHall()).qel;
  GameConfig.initObject('tips', { first: false });
  GameConfig.setObjectItem('tips', { first: true });
  // By this first look the true set just before is gone, from the answer as well as from storage.
  // The one set after the look stays.
  expect([GameConfig._getTipsOpenStateObject('tips'), storage.get('tips')]).toEqual([
    { first: false },
    '{"first":false}',
  ]);
  GameConfig.setObjectItem('tips', { first: true });
  expect(GameConfig._getTipsOpenStateObject('tips')).toEqual({ first: true });
});

test.each([
  ['no record', 'odd'],
  ['without records', { ext: 'odd' }],
  ['with things among its records', { ext: { a: 7, b: null, c: 'odd' } }],
])("the service's copy of a save may be %s: the game saves on", async (_, asset) => {
  const game = await playHall();
  const { CountingLemb, UserDataCtrl } = game.qel;
  UserDataCtrl.setUserData(asset);
  await game.run(61);
  CountingLemb.addCountingByName('x');
  await game.run(0.1);
  // Whatever was handed in, the copy must be able to take records again.
  expect(Object.keys(UserDataCtrl.getUserData())).toContain('CountingLemb');
  expect(JSON.parse(game.storage.get('CountingLemb')!).secret.Counting).toEqual({ x: 1 });
});
