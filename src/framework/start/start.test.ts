/*
 * Runs the launch from the picture to the hall: its timing, its patience with failing loads, the
 * gate's order of events, a full data reset and a damaged record. Most tests start a game with
 * play and move it on with run; the gate's test does without a game and drives the clock itself.
 * listen records event names in the order heard, and saved takes a comparable copy of the storage.
 */
import { expect, test, vi } from 'vitest';
import { assets, clock, loop, scenes } from '#engine';
import { expectErrors, logged } from '../../../tests/log.ts';
import { type Game, play } from '../../../tests/play.ts';
import { pastPrologue } from '../../../tests/saves.ts';
import { forgetListeners } from '../core/EventLemb.ts';
import { Dask, DaskUtils, EventLemb, type EventName, GameInitEventMgr, qel, User2DUtils, WEvent } from '../index.ts';

/**
 * The order in which a player past the prologue hears these: the gate's three events, then the
 * hall's scene.
 */
const ready: EventName[] = [
  WEvent.GameInitReadyFinishFirst,
  WEvent.GameInitReadyFinish,
  WEvent.GameInitReadyFinishLazy,
  'SceneLoad',
];
/**
 * The returned array goes on filling while the game runs, so a test can look at it again after
 * each step.
 */
const listen = (names: EventName[]): string[] => {
  const heard: string[] = [];
  for (const name of names) new EventLemb().eventOn(name, () => heard.push(name));
  return heard;
};

test('picture, registry, gate and hall follow one another within four seconds', async () => {
  const game = await play({ storage: pastPrologue });
  const heard = listen([WEvent.DASKGameLembLazyInitializeEvent, ...ready]);
  // The picture takes two seconds to fade in. Just before that the spinner is still hidden and the
  // registry is not made.
  await game.run(1.9);
  expect(heard).toEqual([]);
  expect(game.find('sprLoad')!.active).toBe(false);
  await game.run(1);
  expect(game.find('sprLoad')!.active).toBe(true);
  expect(heard).toEqual([WEvent.DASKGameLembLazyInitializeEvent]);
  // The registry exists now, but the gate has not opened yet.
  expect(game.qel.GameInitEventMgr.isGameReady()).toBe(false);
  await game.run(0.8);
  // The first entry is the registry's own event, checked above.
  expect(heard.slice(1)).toEqual(ready);
  expect(scenes.current).toBe('Main2Scene');
  expect(game.find('Canvas/Tips')).toBeTruthy();
  // the launch picture goes once the room covers it
  expect(game.isShown('nodeSprBgHall')).toBe(true);
  await game.run(1.5);
  expect(['nodeSprBgHall', 'Home1'].map(game.isShown)).toEqual([false, true]);
});

test('a bad network delays the hall and keeps nothing from it', async () => {
  expectErrors("can't be read", 'PopupLemb uiData');
  const game = await play({ storage: pastPrologue });
  /** Fails three times before it comes. */
  const shaky = <T>(load: () => Promise<T>) => {
    let tries = 0;
    return () => (tries++ < 3 ? Promise.reject(new Error('no network')) : load());
  };
  const shakyAll = <T>(loads: Record<string, () => Promise<T>>) =>
    Object.fromEntries(Object.entries(loads).map(([name, load]) => [name, shaky(load)]));
  const bundles = Object.entries(assets.bundles).map(([name, load]) => {
    // Both levels fail: the bundle itself is wrapped below, and each prefab in its manifest is
    // wrapped here.
    const open = async () => {
      const { default: manifest } = await load();
      return { default: { ...manifest, prefabs: shakyAll(manifest.prefabs) } };
    };
    return [name, shaky(open)] as const;
  });
  assets.bundles = Object.fromEntries(bundles);
  // Far more than the four seconds of a good network, to leave room for the repeated tries.
  await game.run(12);
  expect(['Home1', 'HallTopUIView', 'UIDView'].map(game.isShown)).toEqual([true, true, true]);
  vi.restoreAllMocks();
});

test('the gate opens once, whatever comes first', () => {
  const gate = [WEvent.TorvaSdkInitFinish, WEvent.LoadLocalConfigFinish, WEvent.LoadRemoteConfigFinish] as const;
  // No game makes the registry here, so the one entry through which the gate emits is filled by
  // hand.
  qel.EventLemb = EventLemb.getInstance();
  clock.byHand(0);
  forgetListeners();
  // All six orders of the three events; each digit is an index into gate.
  for (const order of ['012', '021', '102', '120', '201', '210']) {
    const mgr = new GameInitEventMgr();
    mgr.onMade();
    const heard = listen(ready);
    for (const i of order) {
      // Longer than both of the gate's delays, 20 and 40, so an opening before the third event
      // would be heard.
      clock.advance(100);
      expect(heard).toEqual([]);
      qel.EventLemb.emit(gate[Number(i)]);
    }
    // At 20 the first two events come together; the lazy one follows at 40, after the next
    // advance.
    clock.advance(20);
    expect(mgr.isGameReady()).toBe(true);
    expect(heard).toEqual(ready.slice(0, 2));
    clock.advance(20);
    expect(heard).toEqual(ready.slice(0, 3));
    // Gate and listeners go before the next order, so that each round hears just its own gate.
    mgr.destroy();
    forgetListeners();
  }
});

/** Records that chance fills anew. */
const drawn = ['CarModify', 'ExchangeHallMgr', 'StoreMgr', 'ThrowCircleMgr'];
/** What lies on the device; moments of time are all alike. */
const saved = ({ storage }: Game): Record<string, string> =>
  Object.fromEntries(
    [...storage]
      .filter(([key, text]) => text && !drawn.includes(key))
      .map(([key, text]) => [key, text.replace(/\d{10,}(\.\d+)?/g, 'now')]),
  );

test('a data reset equals a first start, and everybody hears again', async () => {
  const game = await play();
  await game.run(6.5);
  const first = saved(game);
  // Proves that the clock's record was written, so the comparison at the end covers time played as
  // well.
  expect(JSON.parse(first.GameClockMgr).secret.info.time).toBeGreaterThan(0);

  // Changes several kinds of records, so that the reset has something to undo.
  qel.SettingMgr.setValByKey('canShake', false);
  qel.CountingLemb.addCountingByName('x', 3);
  qel.GameConfig.addPropTipsCard(2);
  qel.LightLemb.setLight(0.5);
  DaskUtils.setTester(true);
  await game.run(110);
  // Without this difference, the equality at the end would prove nothing about the reset.
  expect(saved(game)).not.toEqual(first);

  // Scene and registry are torn down, the stored data is cleared, and only then does the launch
  // scene load again.
  loop.scene!.destroy();
  Dask.getInstance().destroy();
  User2DUtils.clearAll();
  const heard = listen(ready);
  scenes.load('MainScene');
  // The same span as the first run, so that records which depend on time played can match.
  await game.run(6.5);
  // the prologue does not wait for the gate
  expect(heard).toEqual(['SceneLoad', ...ready.slice(0, 3)]);
  expect(saved(game)).toEqual(first);
  expect(qel.SettingMgr.getValByKey('canShake')).toBe(true);
  expect(qel.CountingLemb.getCountingByName('x')).toBe(0);
  expect(DaskUtils.isTester()).toBe(false);
});

// The settings record breaks off in the middle of a string and can't be parsed, while its two
// neighbours are whole.
test('a damaged record costs that record alone', async () => {
  expectErrors('cannot be read');
  const game = await play({
    storage: {
      GameClockMgr: '{"original":{},"secret":{"info":{"days":7,"time":3600}}}',
      SettingMgr: '{"original":{},"secret":{"in',
      CountingLemb: '{"original":{},"secret":{"Counting":{"x":4}}}',
    },
  });
  await game.run(4);
  expect(game.qel.GameClockMgr.getGameDaysInfo().days).toBe(7);
  expect(game.qel.CountingLemb.getCountingByName('x')).toBe(4);
  // The damaged record falls back to the default, while the days and the count above come from
  // storage.
  expect(game.qel.SettingMgr.getValByKey('canShake')).toBe(true);
  // One message for one bad record: the whole ones cause none.
  expect(logged.filter(line => line.includes('cannot be read'))).toHaveLength(1);
});
