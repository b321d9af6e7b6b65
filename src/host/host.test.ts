/*
 * Checks the rules of the host layer: when videos are granted, what waits for the publisher's
 * service, what its start sets, how stages are reported, and how shortcuts, sidebar returns and
 * server time behave. Only the first test plays a whole game; the others call `start` for a bare
 * registry, mostly after `beEdition` or `playIn` has chosen an edition. `QuietController` lets a
 * test decide through `ready` when the service has started, and time moves by hand through
 * `clock`.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { clock, loop, Node, scenes, storage } from '#engine';
import { Dask, EventLemb, qel } from '#framework';
import { log } from '#sdk';
import { putOnPage } from '../../tests/hosts/client.ts';
import { beEdition } from '../../tests/hosts/edition.ts';
import { fakeHost } from '../../tests/hosts/fakeHost.ts';
import { expectErrors, logged } from '../../tests/log.ts';
import { forgetGames, play } from '../../tests/play.ts';
import { isShown } from '../../tests/player.ts';
import type { Edition } from './edition.ts';
import { install as installKS } from './editions/ks/index.ts';
import { TorvaMiniGameLemb } from './editions/shared/TorvaMiniGameLemb.ts';
import { install as installTT } from './editions/tt/index.ts';
import {
  AdConst,
  AdUtils,
  AdVideoLimitTimeLemb,
  device,
  Global2DUtils,
  NewHandConst,
  PlatformUtils,
  RealTimeCtrl,
  ServerTimeCtrl,
} from './index.ts';
import { reporters } from './reports/reporters.ts';

/** The registry alone, without a scene. */
const start = (saved: Record<string, string> = {}) => {
  forgetGames(1e12);
  loop.root.addChild((loop.scene = new Node('scene'))).addChild(new Node('Canvas'));
  // Saved entries must be in storage before the registry is made, because its members may read
  // them as they come up.
  for (const [key, text] of Object.entries(saved)) storage.set(key, text);
  Dask.getInstance();
};
/** As the edition of an app that holds the game, and in it. */
const playIn = (place: 'tt' | 'ks', app: object = {}, changes: Partial<Edition> = {}) => {
  const fake = fakeHost({});
  // The host has to be on the page before the edition is installed, since installing already looks
  // up the runtime. Fields of `app` replace those of the fake, and `changes` replace those of the
  // edition.
  putOnPage({ [place]: Object.assign(fake.host, app) });
  beEdition({ ...(place === 'tt' ? installTT() : installKS('ks')), ...changes });
  return fake;
};

let ads: string[];
beforeEach(() => {
  ads = [];
  vi.spyOn(log, 'ad').mockImplementation(({ type, adunitid, adslot, code }) => {
    // `join` writes an undefined field as nothing, which is why an ad without a unit reads
    // 'preload,,激励,0'.
    ads.push([type, adunitid, adslot, code].join());
  });
});
afterEach(() => {
  vi.restoreAllMocks();
  // Restoring mocks does not reach this flag, so a test that turned ads on would leave them on for
  // the next.
  Global2DUtils.setNoAd(true);
});

test('on a plain page the game knows its edition, is ready after a second, and grants each video at once', async () => {
  const game = await play();
  while (!qel.RecorderLemb) await game.run(0.1);
  expect(qel.Platform.getVersion()).toBe('1.0.1');
  expect(qel.Platform.getVersionKey()).toBe('dodazivav');
  expect(qel.ServerLemb.isElderIn()).toBe(true);
  const heard: unknown[] = [];
  // The listener notes its arguments and the elder flag at that very moment. The expected `[[],
  // false]` therefore says that the event carries nothing and that the flag, still true above, is
  // settled before it goes out.
  new EventLemb().eventOn('TorvaSdkInitFinish', (...args) => heard.push(args, qel.ServerLemb.isElderIn()));
  await game.run(0.8);
  expect(heard).toEqual([]);
  expect(qel.ServerLemb.localGameConfig).toEqual([]);
  await game.run(2);
  expect(heard).toEqual([[], false]);
  expect([qel.ServerLemb.isTorvaShield(), qel.SdkTagMgr.isTester(), qel.SdkTagMgr.isKOL()]).toEqual([
    false,
    true,
    false,
  ]);

  const callback = vi.fn();
  qel.AdLemb.requireShowVideoAd({ type: AdConst.Type.StoreRefresh, callback, showTips: false });
  // Checked without moving the clock, so the grant has to come within the call itself.
  expect(callback.mock.calls).toEqual([[true]]);
  expect(ads).toEqual(['preload,,激励,0']);
  // A reward given without a video does not count as a rewarded video; the next test, where videos
  // are played, counts two.
  expect(qel.CountingLemb.getCountingByName('RewardVideoRewardCount')).toBe(0);
});

test('where videos are played, two of them are two seconds apart', () => {
  start();
  Global2DUtils.setNoAd(false);
  const answers: string[] = [];
  const askAt = (seconds: number) => {
    // Moves to an absolute moment counted from the 1e12 given to `forgetGames`: asking at 2.5
    // after 1.5 advances one second.
    clock.advance(1e12 + seconds * 1000 - clock.now());
    qel.AdLemb.requireShowVideoAd({
      callback: isRewarded => answers.push(`${seconds} ${isRewarded}`),
      showTips: false,
    });
  };
  // The pause also holds from the start, so 1.5 is refused. 2.5 is granted, 3.5 comes only one
  // second after it, and 4.6 comes 2.1 seconds after it. Had the refusal at 3.5 begun a new pause,
  // 4.6 would be refused too.
  askAt(1.5);
  expect(answers).toEqual(['1.5 false']);
  askAt(2.5);
  expect(answers).toHaveLength(1);
  askAt(3.5);
  // a refusal does not begin the pause anew
  askAt(4.6);
  // A grant arrives by the clock and not within the call, as the unchanged length after 2.5 shows.
  // This empty step delivers the one for 4.6.
  clock.advance(0);
  expect(answers).toEqual(['1.5 false', '2.5 true', '3.5 false', '4.6 true']);
  expect(qel.CountingLemb.getCountingByName('RewardVideoRewardCount')).toBe(2);

  // With this switch on, a request is granted within the call and regardless of the pause: 4.7 is
  // a tenth of a second after the last grant.
  qel.EventLemb.emit('DebugNoVideo', true);
  askAt(4.7);
  expect(answers.at(-1)).toBe('4.7 true');
});

/** A host with the publisher's service, whose start the test decides. */
class QuietController extends TorvaMiniGameLemb {
  /**
   * Left empty so that nothing starts by itself. `ready` later feeds a result to the inherited
   * handler.
   */
  initialize(): void {}
  showRewardVideo = vi.fn();
  recordLoadingTimeStart = vi.fn();
  recordLoadingTimeEnd = vi.fn();
  ready(result: unknown): void {
    this.acceptInitResult(result);
  }
}

test('what is asked before the service starts waits and keeps its order', () => {
  expectErrors('BaseTorvaInitLemb', '初始化用户数据失败');
  beEdition({ controller: QuietController });
  const sent: unknown[] = [];
  // Each fake call notes its name, then its module or stage, then its index or status. Missing
  // parts are filtered out, so an exit reads 'reportModuleExit TaskBegin0'.
  const ZindoSDK = Object.fromEntries(
    ['reportModuleEnter', 'reportModuleAction', 'reportModuleExit', 'reportEndStage'].map(name => [
      name,
      ({ module, index, stage, status }: Record<string, unknown>) =>
        sent.push([name, module ?? stage, index ?? status].filter(value => value !== undefined).join(' ')),
    ]),
  );
  putOnPage({ ZindoSDK });
  start();
  const host = QuietController.getInstance() as QuietController;
  qel.TorvaLemb.dotRecordLoadingTimeStart({ isFirstLoad: true });
  qel.TorvaLemb.dotRecordLoadingTimeEnd({ isFirstLoad: true });
  // The start of loading is passed on at once, while its end is among the things that wait.
  expect([host.recordLoadingTimeStart.mock.calls.length, host.recordLoadingTimeEnd.mock.calls.length]).toEqual([1, 0]);
  const step = vi.spyOn(host, 'dotModuleIndex');
  // Of these five calls only the six lines below reach the client. Step 99 has an action of its
  // own, step 100 brings none, and nothing names `LVDotOld`.
  qel.TorvaLemb.dotModuleIndex('TaskBegin0', 99);
  qel.TorvaLemb.dotModuleIndex('TaskBegin0', 100);
  qel.TorvaLemb.dotModuleIndex('LVDotOld', 1);
  qel.TorvaLemb.reportEndStage({ gameId: 3, level: 7, martLevel: 3007, isWin: false });
  qel.TorvaLemb.dotLevelSuccess(3, 7, 0);
  expect(sent).toEqual([]);
  // An empty result logs errors but still counts as the start: what waited is let go, and later
  // calls pass straight through.
  host.ready({});
  expect(host.recordLoadingTimeEnd).toBeCalled();
  expect(step).toBeCalledWith('TaskBegin0', 99, '');
  expect(sent).toEqual([
    'reportModuleEnter TaskBegin0',
    'reportModuleAction TaskBegin0 99',
    'reportModuleExit TaskBegin0',
    'reportModuleEnter TaskBegin0',
    'reportModuleExit TaskBegin0',
    'reportEndStage 3007 1',
  ]);
  qel.TorvaLemb.reportModuleExit('now');
  expect(sent.at(-1)).toBe('reportModuleExit now');
  const fail = vi.fn();
  // The fake client knows the four report calls and no more, so feedback must end in `fail`
  // instead of leaving the caller without an answer.
  qel.TorvaLemb.feedbackBevo({ type: '', detail: '', filePath: [], fail });
  expect(fail).toBeCalled();
});

test('the start of the service sets what everybody reads, and its session stays out of the log', () => {
  expectErrors('BaseTorvaInitLemb');
  beEdition({ controller: QuietController });
  start();
  const seen: unknown[] = [];
  // Both events look at the same three values. Equal results mean that all of them are set before
  // the first event goes out, so a listener may read them at either.
  const look = () => seen.push([qel.ServerLemb.getUUID(), qel.ServerLemb.isElderIn(), qel.ServerLemb.isTorvaShield()]);
  new EventLemb().eventOn('TimeToInitGameConfig', look);
  new EventLemb().eventOn('TorvaSdkInitFinish', look);
  // Several entries may share one key. The values here are the string '0', 1, null and the number
  // 0; the lookup below must survive the null and answer with the string.
  const entry = (value: unknown) => ({ key: 'game_control', isOpen: 0, value });
  const game_conf = [
    entry({ strategy_configure: '0' }),
    entry({ strategy_configure: 1 }),
    entry(null),
    entry({ strategy_configure: 0 }),
  ];
  const host = QuietController.getInstance() as QuietController;
  // The audit status comes as the string '1' and must still count as 1.
  host.ready({ userConf: { hashed_uid: 'u1', conf: { audit_status: '1', game_conf }, token: 'secret' } as object });
  expect(seen).toEqual([
    ['u1', true, false],
    ['u1', true, false],
  ]);
  expect(qel.ServerLemb.getConfigLastValueBy2Key('game_control', 'strategy_configure')).toBe('0');

  // A stored '1' raises the shield although the service did not ask for it, and '-1' gives false
  // again.
  storage.set('.DebugConst.ServerLemb._isShield', '1');
  expect(qel.ServerLemb.isTorvaShield()).toBe(true);
  storage.set('.DebugConst.ServerLemb._isShield', '-1');
  expect(qel.ServerLemb.isTorvaShield()).toBe(false);

  // A second start without a configuration falls back to the elder state and the id '0000' instead
  // of keeping what the first one set.
  host.ready({ userConf: { token: 'secret' } as object });
  expect([qel.ServerLemb.isElderIn(), qel.ServerLemb.getUUID()]).toEqual([true, '0000']);
  expect(logged.filter(line => line.includes('secret'))).toEqual([]);
  expect(logged).toContain('BaseTorvaInitLemb !res.userConf.conf == null');
});

test('labels make testers, and give the rewards without the videos', () => {
  expectErrors('game_conf == null');
  playIn('tt', {}, { controller: QuietController, playVideo: undefined });
  start();
  Global2DUtils.setNoAd(false);
  const callback = vi.fn();
  // The request comes first and its answer is read last. No time passes between the two readings,
  // so the labels alone turn the refusal into a grant.
  const askAndRead = () => {
    qel.AdLemb.requireShowVideoAd({ callback, showTips: false });
    const { SdkTagMgr, ServerLemb, TagLemb } = qel;
    return [
      SdkTagMgr.isTester(),
      ServerLemb.isTestER(),
      SdkTagMgr.isKOL(),
      TagLemb.isKOL(),
      callback.mock.lastCall![0],
    ];
  };
  expect(askAndRead()).toEqual([false, false, false, false, false]);
  (QuietController.getInstance() as QuietController).ready({ userConf: { conf: { user_labels: ['TESTER', 'KOL'] } } });
  expect(askAndRead()).toEqual([true, true, true, true, true]);
});

test('the live edition has so many rewarded videos a day', () => {
  beEdition({ name: 'android_live' });
  start();
  const limit = AdVideoLimitTimeLemb.getInstance();
  // Five rewards are within bounds while no limit is known, and also under a limit of 6. The sixth
  // reaches the limit, and reaching it already counts as over.
  limit.addAdVideoRewardTime(5);
  expect(limit.isOverTime()).toBe(false);
  qel.ServerLemb.initGaneConfig([{ key: 'game_control', isOpen: 0, value: { max_daily_reward_video: 6 } }]);
  expect(limit.isOverTime()).toBe(false);
  limit.addAdVideoRewardTime();
  expect(limit.isOverTime()).toBe(true);
  // A day later the count begins again, so the next reward is the first of its day and not the
  // seventh.
  clock.advance(24 * 3600 * 1000);
  limit.addAdVideoRewardTime();
  expect(limit.isOverTime()).toBe(false);
});

test('stages are reported under the names of their bands', () => {
  expectErrors('param.gameId == null');
  playIn('tt');
  start();
  const sent: string[] = [];
  const take = (call: string) => (name?: any, step?: any) => {
    // Stages are noted by their `martLevel`, modules by name, and a step only where it is a
    // number.
    sent.push(`${call} ${name.martLevel ?? name}${typeof step === 'number' ? ` ${step}` : ''}`);
  };
  vi.spyOn(qel.TorvaLemb, 'reportEnterStage').mockImplementation(take('begin'));
  vi.spyOn(qel.TorvaLemb, 'reportEndStage').mockImplementation(take('end'));
  vi.spyOn(qel.TorvaLemb, 'reportModuleEnter').mockImplementation(take('enter'));
  vi.spyOn(qel.TorvaLemb, 'reportModuleAction').mockImplementation(take('step'));
  vi.spyOn(qel.TorvaLemb, 'reportModuleExit').mockImplementation(take('exit'));
  const sentBy = (act: () => void) => {
    sent.length = 0;
    act();
    return sent.join(', ');
  };
  const { RecorderLemb } = qel;
  // Level 51 of game 3 is stage 3 × 1000 + 51 = 3051. It opens the band 51 to 100, where its step
  // is 51 - 50 = 1. The two Stay modules are entered here and left open until the stage ends.
  expect(sentBy(() => RecorderLemb.reportEnterStage({ gameId: 3, level: 51 }))).toBe(
    'begin 3051, enter EnterGame3_51_100, step EnterGame3_51_100 1, exit EnterGame3_51_100, ' +
      'enter StayWinGame3_51_100, enter StayFailExitGame3_51_100',
  );
  // Level 50 still belongs to the first band, whose names carry no range. A win steps and closes
  // the StayWin module only.
  expect(sentBy(() => RecorderLemb.reportEndStage({ gameId: 3, level: 50, isWin: true }))).toBe(
    'end 3050, enter WinGame3, step WinGame3 50, exit WinGame3, step StayWinGame3 50, exit StayWinGame3',
  );
  // Level 1234 falls in the band 1201 to 1250 with step 1234 - 1200 = 34. No `end` line is
  // expected for it.
  expect(sentBy(() => RecorderLemb.reportEndStage({ gameId: 3, level: 1234, isWin: false }))).toBe(
    'step StayFailExitGame3_1201_1250 34, exit StayFailExitGame3_1201_1250',
  );
  expect(sentBy(() => RecorderLemb.reportEnterStage({ level: 7 } as any))).toBe('');
  vi.spyOn(qel.LevelLemb, 'getCurGameId').mockReturnValue(3);
  vi.spyOn(qel.LevelLemb, 'getCurLevel').mockReturnValue(7);
  // Game and level come from `LevelLemb` here, not from arguments. Unlike the win names, these
  // write out the first band too.
  expect(sentBy(() => RecorderLemb.dotRecordRewardAdInLevelBegin())).toBe(
    'enter 3_1_50_LevelAdShow_V2, step 3_1_50_LevelAdShow_V2 7, exit 3_1_50_LevelAdShow_V2',
  );
});

test.each([
  ['RecorderDebugLemb', 'guide'],
  ['RecorderSelfLemb', 'guide module'],
  ['RecorderWXLemb', 'guide module stage'],
  ['RecorderAndroidLemb', 'guide module stage game'],
  ['RecorderIOSLemb', 'guide module stage game level'],
] as const)('%s passes on: %s', (name, expected) => {
  start();
  const kinds = {
    reportUserGuide: 'guide',
    reportModule: 'module',
    reportEnterStage: 'stage',
    dotGameEnter: 'game',
    dotLevelEnter: 'level',
  };
  const sent: string[] = [];
  // Each reporter is offered all five reports in this fixed order, so the joined text shows which
  // ones it lets through. The table's rows grow by one kind at a time.
  for (const report of Object.keys(kinds) as (keyof typeof kinds)[]) {
    vi.spyOn(qel.TorvaLemb, report).mockImplementation(() => void sent.push(kinds[report]));
    reporters[name].report(report);
  }
  expect(sent.join(' ')).toBe(expected);
});

test('a level without a placement of its own is counted by its number', () => {
  expectErrors('BaseTorvaInitLemb', '初始化用户数据失败');
  beEdition({ place: 'native', controller: QuietController });
  vi.spyOn(device, 'os').mockReturnValue('Android');
  vi.spyOn(scenes, 'current', 'get').mockReturnValue('LevelX');
  start();
  Global2DUtils.setNoAd(false);
  // Switched off explicitly, because a native Android edition can grant a request without any
  // video, as a later test expects.
  qel.EventLemb.emit('DebugNoVideo', false);
  const host = QuietController.getInstance() as QuietController;
  host.ready({});
  vi.spyOn(qel.LevelLemb, 'getCurGameId').mockReturnValue(4076);
  const level = vi.spyOn(qel.LevelLemb, 'getCurLevel');
  const callback = vi.fn();
  // Game 4076 has a placement for level 50 but none for 51, so the second request carries no name.
  // Three seconds between them clear the pause between videos, and the extra millisecond lets the
  // request reach the host.
  const asked = [50, 51].map(number => {
    level.mockReturnValue(number);
    clock.advance(3000);
    AdUtils.showVideoLevelTopbarTips(callback);
    clock.advance(1);
    return host.showRewardVideo.mock.lastCall![0].type?.locName;
  });
  expect(asked).toEqual(['lvl_50', undefined]);
  const [, onClose, onError] = host.showRewardVideo.mock.lastCall!;
  const end = vi.spyOn(qel.RecorderLemb, 'dotRecordRewardAdInLevelEnd');
  clock.advance(3000);
  expect(isShown('InputBlock/block')).toBe(true);
  // One request is answered three times here. Closing early lifts the block on touches without
  // reporting an end; the watched video and the error each report one, and the callback hears
  // every answer in turn.
  onClose(false);
  expect(isShown('InputBlock/block')).toBe(false);
  expect(end).not.toBeCalled();
  onClose(true);
  onError({ tips: 'x' });
  expect(end).toBeCalledTimes(2);
  expect(callback.mock.calls).toEqual([[false], [true], [false]]);
});

test('the first start is a new player; a record from before versions is an old one', () => {
  const data = () => JSON.parse(storage.get('NewHandLemb')!).secret.NewHandData;
  start();
  expect(qel.NewHandLemb.isNewHand()).toBe(true);
  // `initTime` counts the starts, from 1 here. The saved record below has 3 and no `playInfo`, so
  // it becomes 4 and is marked V1 instead of V2.
  expect(data()).toEqual({ initTime: 1, playInfo: { playVersionKey: 'V2' } });
  expect(qel.NewHandLemb.getVersionConfig()).toBe(NewHandConst.VersionConfig.V1);
  playIn('tt');
  expect(qel.NewHandLemb.recordForLevelSucConvert(5)).toBe(25);
  start({ NewHandLemb: '{"original":{},"secret":{"NewHandData":{"initTime":3}}}' });
  expect(data()).toEqual({ initTime: 4, playInfo: { playVersionKey: 'V1' } });
});

test('the shortcut is offered once, after the task that was drawn', async () => {
  expectErrors('ks.checkShortcut');
  for (const host of ['tt', 'ks'] as const) {
    // Both hosts run within one test, so the spies of the first have to be taken off before the
    // second begins.
    vi.restoreAllMocks();
    const addShortcut = vi.fn();
    const addCommonUse = vi.fn();
    const fake = playIn(host, {
      getSystemInfoSync: () => ({ appName: 'Douyin' }),
      // On tt the check says that no shortcut exists; on ks it fails, and the offer is still
      // expected to follow.
      checkShortcut: ({ success, fail }: any) =>
        host === 'tt' ? success({ status: { exist: false } }) : fail({ code: 1 }),
      addShortcut,
      addCommonUse,
    });
    start();
    // A range from 3 to 3 leaves task 3 as the only possible draw.
    const range = { winCountFrom: 3, winCountTo: 3 };
    const turnOn = (ranges: object) =>
      qel.ServerLemb.initGaneConfig([{ key: 'ComShortcutAuto', isOpen: 1, value: { isOpen: 1, ...ranges } }]);
    qel.ServerLemb.setElderIn(false);
    let done = 1;
    // Tasks are finished in order: with `done` at 3, tasks 1, 2 and 3 count as finished and 4 does
    // not.
    vi.spyOn(qel.MainTaskMgr, 'isTaskFinish').mockImplementation(task => [1, 2, 3, 4].slice(0, done).includes(task));
    const add = host === 'tt' ? addShortcut : addCommonUse;
    const ranges = { unComShortcut: range, comShortcutForKs: range };
    // Each row gives the finished tasks, the ranges and the calls so far. Missing or empty ranges
    // offer nothing, task 1 is too early, task 3 makes the one offer, and the total stays 1 after
    // task 4.
    for (const [task, given, calls] of [
      [3, {}, 0],
      [3, { unComShortcut: {}, comShortcutForKs: {} }, 0],
      [1, ranges, 0],
      [3, ranges, 1],
      [4, ranges, 1],
    ] as const) {
      done = task;
      turnOn(given);
      qel.ShortcutAutoLemb.autoAddShortcutOrCommonUse();
      await fake.idle();
      expect(add).toBeCalledTimes(calls);
    }
    expect(host === 'tt' ? addCommonUse : addShortcut).not.toBeCalled();
  }
});

test.each([
  ['tt', { scene: '021036' }, () => qel.SystemTTInfoLemb.isAppInfoLocation('')],
  ['ks', { from: 'sidebar_miniprogram' }, () => qel.SystemKSInfoLemb.isAppInfoLaunchFrom('sidebar_miniprogram')],
] as const)(
  'a return from the sidebar of %s counts, also between two games, and is told once',
  (host, options, came) => {
    expectErrors('not now');
    // Reading the launch options fails at first, so the sidebar can be learnt from a show alone.
    // The host calls through this variable, which lets the end of the test swap in options that
    // work.
    let launch = (): object => {
      throw new Error('not now');
    };
    const { emit } = playIn(host, { getLaunchOptionsSync: () => launch() });
    start();
    const seen = [came()];
    for (let resets = 0; resets < 2; resets++) {
      Dask.getInstance().destroy();
      // The show arrives while no registry exists, and the one made next still has to know of it.
      emit('Show', options);
      Dask.getInstance();
    }
    seen.push(came());
    const heard = vi.fn();
    new EventLemb().eventOn('TTAppInfoRefreshLazy', heard);
    emit('Show', { scene: '1' });
    // one host goes by the last show
    expect([...seen, came()]).toEqual([false, true, host === 'tt']);
    // Two resets lie behind, so a listener left over from an earlier registry would appear as a
    // second call.
    expect(heard).toBeCalledTimes(host === 'tt' ? 1 : 0);
    // a show without a word is as the launch was
    launch = () => options;
    emit('Show');
    expect(came()).toBe(true);
  },
);

test("the publisher's time is asked for six times, and the clock that follows it never goes back", () => {
  expectErrors('请求服务器时间失败次数过多');
  let answer: (options: any) => void = ({ fail }) => fail('down');
  const getServeTime = vi.fn(options => answer(options));
  putOnPage({ ZindoSDK: { getServeTime } });
  start();
  const onError = vi.fn();
  const times: number[] = [];
  const onGet = ({ timestamp }: { timestamp: number }) => times.push(timestamp);
  qel.EventLemb.emit('TorvaSdkInitFinish');
  ServerTimeCtrl.getInstance().getNow({ onError });
  clock.advance(1000);
  // Both the event and `getNow` want the time, yet six attempts in all are made within the second,
  // and the caller hears of the failure once.
  expect(getServeTime).toBeCalledTimes(6);
  expect(onError).toBeCalledTimes(1);

  // The service answers in seconds, as text or as a number; '3600' becomes 3,600,000 milliseconds.
  answer = ({ success }) => success('3600');
  const real = RealTimeCtrl.getInstance();
  real.getNow({ onGet });
  clock.advance(1000);
  // The service still says 3600 a second later, but the clock has reached 3,601,000 and keeps
  // that. Only the later 7200, which lies ahead, moves it.
  real.refreshNow();
  real.getNow({ onGet });
  answer = ({ success }) => success(7200);
  real.refreshNow();
  real.getNow({ onGet });
  expect(times).toEqual([3_600_000, 3_601_000, 7_200_000]);
  real.destroy();
});

test('a native Android edition has no ads; the runtime of a phone maker is another', () => {
  beEdition({ place: 'native' });
  vi.spyOn(device, 'os').mockReturnValue('Android');
  start();
  Global2DUtils.setNoAd(false);
  const callback = vi.fn();
  qel.AdLemb.requireShowVideoAd({ callback });
  expect(callback.mock.calls).toEqual([[true]]);

  // This object on the page outweighs the device, whose system still reads as Android: `isOppo`
  // holds and `isAndroid` no longer does.
  putOnPage({ qg: { setLoadingProgress: true } });
  expect([PlatformUtils.isOppo(), PlatformUtils.isVivo(), PlatformUtils.isAndroid()]).toEqual([true, false, false]);
});

test('inside a host app the plain build asks by its dialog, however little else the app offers', async () => {
  expectErrors('showModal');
  let answer = {};
  putOnPage({ tt: { showModal: ({ success }: any) => success(answer) } });
  start();
  const callback = vi.fn();
  // The loop assigns the variable that `showModal` reads and does not wait between turns, so each
  // dialog must be asked for within its own call. An answer with neither field counts as a
  // refusal.
  for (answer of [{ confirm: true }, { cancel: true }, {}]) qel.Platform.showConfirmView('', '', callback);
  await vi.waitUntil(() => callback.mock.calls.length === 3);
  expect(callback.mock.calls).toEqual([[true], [false], [false]]);
  // with the buttons of a page
  expect(PlatformUtils.isWebMobile()).toBe(true);
});
