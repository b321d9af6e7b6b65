/*
 * Follows the ways in which a clip, the sidebar or a shortcut turns into gold. `launch` runs an
 * edition against a fake host, and the tests emit what the host would report, such as
 * `recorderStop` or `Show`, at the moment they choose; late, doubled and empty answers are tried
 * that way. The purse starts at zero, so after `launch` the amount of gold is all that has been
 * paid so far.
 */
import { expect, test } from 'vitest';
import { clock, scenes } from '#engine';
import { qel, ViewInfo } from '#framework';
import type { Level } from '#levels/base/Level.ts';
import { MiniGameConst } from '#levels/entry/MiniGameConst.ts';
import { playEdition } from '../../../tests/hosts/edition.ts';
import { type Fields, fakeHost } from '../../../tests/hosts/fakeHost.ts';
import { startService } from '../../../tests/hosts/service.ts';
import { currentLevel, enterLevel } from '../../../tests/levels.ts';
import { allowErrors, expectErrors } from '../../../tests/log.ts';
import { playHall, playLevel, restart, startHall, until } from '../../../tests/play.ts';
import { press, text } from '../../../tests/player.ts';
import { hearToasts } from '../../../tests/toasts.ts';
import type { EditionName } from '../../host/editions/list.ts';

/**
 * Item 1 is the gold, which `point` sets to 0.
 */
const gold = () => qel.ItemGameMgr.getItemAmount(1).getSimpleNumber();
const point = { task: 3, items: { 1: 0 } };

/**
 * `answers` are what the fake host replies, with a sidebar present unless overridden; `app`
 * replaces members of the host object itself, before the game starts.
 */
const launch = async (name: EditionName, answers: Fields = {}, app: Fields = {}) => {
  const service = await startService();
  const fake = fakeHost({ service: service.url });
  Object.assign(fake.host, app);
  Object.assign(fake.answers, { checkScene: { isExist: true }, ...answers });
  // The first two letters name the host object on the page, so `ks_tavik` finds its host under
  // `ks`, like plain KS.
  const game = await playEdition(name, { fake, page: { [name.slice(0, 2)]: fake.host }, point });
  await game.reachHall();
  /** Records for so long, and lets the host hand over the clip. */
  const record = async (seconds: number, clip: Fields = { videoPath: 'clip' }) => {
    qel.RecordScreenLemb.startRecordVideo();
    await game.run(seconds);
    qel.RecordScreenLemb.stopRecordVideo();
    // Stopping brings no clip by itself; the host's report does, and here it follows at once.
    fake.emit('recorderStop', clip);
    await game.run(0.5);
  };
  return { game, fake, record, toasts: hearToasts() };
};

test('on the plain page a share pays once a day, also over a restart', async () => {
  // Reassigned below, because `shareTwice` has to tap in the game that runs at the time.
  let game = await playHall(point);
  const shareTwice = async () => {
    // Only the difference counts, so the desktop reward paid between two rounds does not blur the
    // result.
    const before = gold();
    await enterLevel('LevelBare');
    qel.EventLemb.emit(MiniGameConst.Event.GameFail);
    await until(() => game.isShown('btnShare'));
    // Two taps in one level earn a single 50,000.
    for (let i = 0; i < 2; i++) await game.run(1).then(() => game.tap('btnShare'));
    return gold() - before;
  };
  expect(await shareTwice()).toBe(50_000);
  qel.EventLemb.emit('AddDesktopSuccess');
  await game.run(0.1);
  game = await restart(game);
  expect(await shareTwice()).toBe(0);
  // 86,400,000 ms is one day: with the same storage the share pays again, while the desktop reward
  // stays taken.
  game = await startHall(Object.fromEntries(game.storage), clock.now() + 86_400_000);
  expect([await shareTwice(), qel.WalfareLemb.canFetchDesktopReward()]).toEqual([50_000, false]);
});

test('a level keeps a picture of the middle, outside its scene and no longer than it lasts', async () => {
  const game = await playLevel<Level>('LevelBare');
  await until(() => game.level.captureSpr);
  const { frame, node } = game.level.captureSpr!;
  // The sprite is held by the level, but a search of the scene does not find its node.
  expect([frame?.width, frame?.height, game.find('CaptureNode')]).toEqual([500, 600, null]);
  qel.LevelGameMgr.requireCloseGame();
  await until(() => !currentLevel());
  // The node is outside the scene, so it has to be destroyed along with the level rather than by a
  // change of scene.
  expect(node.isValid).toBe(false);
});

test('on TT a level records itself and takes no picture', async () => {
  const { game, fake } = await launch('tt');
  await enterLevel('LevelBare');
  await game.run(1);
  expect([fake.called('start'), currentLevel<Level>()!.captureSpr]).toEqual([[{ duration: 300 }], null]);
});

test('a level left in the middle ends its recording, and nobody is asked about the clip', async () => {
  const { game, fake } = await launch('tt');
  for (const clip of ['first', 'second']) {
    await enterLevel('LevelBare');
    // Six seconds are enough for an offer, so it is not the length that keeps `ShareView` away.
    await game.run(6);
    qel.LevelGameMgr.requireCloseGame();
    await game.run(1);
    // The clip arrives after the level has closed. The second round shows that the first leaves
    // nothing behind that would block a new start.
    fake.emit('recorderStop', { videoPath: clip });
    await game.run(1);
  }
  expect([fake.called('start').length, fake.called('stop').length, game.isShown('ShareView')]).toEqual([2, 2, false]);
});

const refuse = () => {
  throw new Error('no recorder');
};
// From a missing function to a recorder that accepts its listener and then fails on every start
// and stop.
test.each([
  ['lacks it', undefined],
  ['gives none', () => undefined],
  ['throws', refuse],
  ['gives one that throws', () => ({ onStop() {}, start: refuse, stop: refuse })],
])(
  'on TT without a recorder a level is played and paid like any other: the host %s',
  async (_, getGameRecorderManager) => {
    // Allowed rather than expected, as the first two hosts never throw it.
    allowErrors('no recorder');
    const { game } = await launch('tt', {}, { getGameRecorderManager });
    await enterLevel('LevelVosk2_7');
    qel.EventLemb.emit(MiniGameConst.Event.GameWin);
    await until(() => game.isShown('MiniGameWinPnl'));
    await game.run(1);
    // Without a clip there is no share button, but the prestige for the win is still given.
    expect([game.isShown('btnShare'), game.text('labPrestigeNum')]).toEqual([false, '+1']);
    await press('MiniGameWinPnl/btnNext');
    await until(() => scenes.current !== 'LevelVosk2_7');
  },
);

test('a clip is offered when it is long enough, and paid when the host has shared it', async () => {
  const { game, fake, record, toasts } = await launch('tt');
  // Four seconds are below the least length of five, so a toast comes instead of the offer.
  await record(4);
  expect([toasts(), game.isShown('ShareView')]).toEqual([['录屏时间不能低于 5 秒，请重新录屏,'], false]);

  // The host turns the share down: nothing is paid, and the clip is dropped all the same, so its
  // echo must not bring the offer back.
  fake.refusals.shareAppMessage = { errMsg: 'cancel' };
  await record(6);
  await press('ShareView/btnSure');
  expect(fake.called('shareAppMessage')).toMatchObject([{ channel: 'video', extra: { videoPath: 'clip' } }]);
  // an echo of the same clip
  fake.emit('recorderStop', { videoPath: 'clip' });
  await game.run(0.5);
  expect([gold(), game.isShown('ShareView'), qel.RecordScreenLemb.getVideoPath()]).toEqual([0, false, null]);

  delete fake.refusals.shareAppMessage;
  await record(6);
  await press('ShareView/btnSure');
  // The three stops are those of the 4 s recording and the two of 6 s.
  expect([gold(), fake.called('stop').length]).toEqual([50_000, 3]);
});

test('without a clip nothing is offered or shared', async () => {
  expectErrors('录屏失败', 'getVideoPath() == null');
  const { game, fake, record, toasts } = await launch('tt');
  // The recording is long enough, but the host reports it without a path.
  await record(6, {});
  expect([game.isShown('ShareView'), qel.RecordScreenLemb.stopRecordVideo()]).toEqual([false, false]);
  // Opened by hand, the popup has nothing to share: it stays open after the press, and the host is
  // not called.
  qel.PopupLemb.show(ViewInfo.ShareView);
  await game.run(0.5);
  await press('ShareView/btnSure');
  expect([toasts(), game.isShown('ShareView'), fake.called('shareAppMessage')]).toEqual([['录屏准备中...'], true, []]);
});

test('a clip that comes after the next recording has begun leaves that one running', async () => {
  const { game, fake, toasts } = await launch('tt');
  const { RecordScreenLemb: recorder } = qel;
  recorder.startRecordVideo();
  await game.run(6);
  recorder.stopRecordVideo();
  // This start comes before the host has delivered the stopped clip, which then arrives twice.
  recorder.startRecordVideoIfNotMarkAtStopStartRecord();
  for (let i = 0; i < 2; i++) fake.emit('recorderStop', { videoPath: 'old' });
  await game.run(6);
  // A true result of the last stop tells that the new recording was still running in spite of the
  // old clip.
  expect([toasts(), game.isShown('ShareView'), recorder.stopRecordVideo()]).toEqual([[], false, true]);
  fake.emit('recorderStop', { videoPath: 'new' });
  expect(recorder.getVideoPath()).toBe('new');
});

test('a start that must wait begins instead of the offer, and its label stops at five minutes', async () => {
  expectErrors('不能重复播放');
  const { game, fake } = await launch('tt');
  qel.RecordScreenLemb.startRecordVideo();
  // The first recording still runs, so this start waits for the host's `recorderStop` and then
  // begins with its own 900 s, in place of the offer.
  qel.RecordScreenLemb.startRecordVideoIfNotMarkAtStopStartRecord(900);
  await game.run(6);
  fake.emit('recorderStop', { videoPath: 'clip' });
  game.find('nodeVideo')!.active = true;
  await game.run(2.25);
  expect([fake.called('start').at(-1), game.isShown('ShareView')]).toEqual([{ duration: 900 }, false]);
  expect(text('labVideoTime')).toBe('00:02');
  // The clock jumps 400 s ahead. With the two seconds before, that would read 06:42, but the label
  // stops at `longestClip`.
  clock.advance(400_000);
  await game.run(0.25);
  expect(text('labVideoTime')).toBe('05:00');
});

test('on TT the welfare leads to the sidebar, and pays who comes back from it', async () => {
  const { game, fake } = await launch('tt');
  // Two hosts' steps are in the list, so that showing the wrong ones would be noticed.
  const shown = () => ['btnEnterSidebar', 'btnFetch', 'btnNoFetch', 'nodeTT', 'nodeMUVO'].filter(game.isShown);
  await press('btnWelfare');
  expect([shown(), game.text('WelfareView/labMoney')]).toEqual([['btnEnterSidebar', 'nodeTT'], '5万']);
  await press('btnEnterSidebar');
  expect([fake.called('navigateToScene')[0].scene, gold()]).toEqual(['sidebar', 0]);
  // Going to the sidebar pays nothing; the host's report of a return from it is what swaps the
  // button for the one that fetches.
  fake.emit('Show', { scene: '021036' });
  await press('btnFetch');
  expect([gold(), game.isShown('WelfareView'), game.isShown('btnWelfare')]).toEqual([50_000, false, false]);
  // The hall button is gone by now, so the popup is opened directly to see the taken state.
  qel.PopupLemb.show(ViewInfo.WelfareView);
  await game.run(0.5);
  expect(shown()).toEqual(['btnNoFetch', 'nodeTT']);
});

// The KS versions have to be compared part by part as numbers: as text, 12.2.10 would come before
// 12.2.9.
test.for([
  ['tt', { checkScene: { isExist: true } }, true],
  ['tt', { checkScene: { isExist: false } }, false],
  ['ks', { system: { version: '12.2.10' } }, true],
  ['ks', { system: { version: '12.2.9' } }, false],
] as const)('the welfare button on %s with %j: %s, and only at home', async ([name, answers, isThere]) => {
  const { game } = await launch(name, answers);
  // Three looks: at home, outside, and home again.
  const seen = [game.isShown('btnWelfare')];
  for (const go of ['requireGoOutside', 'requireBackHome'] as const) {
    qel.HallViewMgr[go]();
    await game.run(0.5);
    seen.push(game.isShown('btnWelfare'));
  }
  expect(seen).toEqual([isThere, false, isThere]);
});

test.for([
  ['ks', 'nodeKS'],
  ['ks_tavik', 'nodeTAVIK'],
  ['ks_lunor', 'nodeLUNOR'],
  ['ks_pesk', 'nodePESK'],
] as const)("%s shows its own host's steps, and pays there", async ([name, steps]) => {
  const { game, fake } = await launch(name, { system: { version: '13.0.0' } });
  // The player arrives from the sidebar before the popup is opened, so the reward can be fetched
  // right away.
  fake.emit('Show', { from: 'sidebar_miniprogram' });
  await press('btnWelfare');
  expect(game.isShown(`WelfareKsView/${steps}`)).toBe(true);
  await press('btnFetch');
  expect(gold()).toBe(50_000);
});

test('KS pays only who came from its sidebar, and offers the others its list', async () => {
  expectErrors(/addCommonUse|-10005/);
  const { game, fake, toasts } = await launch('ks');
  // No refusal, code -10005 and another code lead to the three toasts below, in this order.
  for (const refusal of [null, { code: -10005 }, { code: 1 }]) {
    if (refusal) fake.refusals.addCommonUse = refusal;
    qel.WalfareLemb.requireFetchWalfareEnter();
    await game.run(0.25);
  }
  // Toasts that mention the sidebar are left out, so only the answers about the list are compared.
  expect(toasts().filter(toast => !toast.includes('侧边栏'))).toEqual([
    '设为常用成功',
    '暂不支持该功能',
    '设为常用失败',
  ]);
  fake.emit('Show', { from: 'sidebar_miniprogram' });
  // Arriving from the sidebar pays nothing by itself; the reward has to be fetched.
  expect(gold()).toBe(0);
  qel.WalfareLemb.requireFetchWalfareEnter();
  expect(gold()).toBe(50_000);
});

test('a shortcut is paid once, and only when the host has made it', async () => {
  expectErrors('addShortcut');
  const { game, fake } = await launch('tt', { system: { appName: 'Douyin' } });
  game.find('nodeAddDestop')!.active = true;
  const purse: number[] = [];
  // The host refuses once, then makes the shortcut twice: 0, then 100,000, and no more for the
  // second.
  for (const refusals of [{ addShortcut: {} }, {}, {}]) {
    fake.refusals = refusals;
    await game.run(0.25);
    await press('btnAddDestop');
    purse.push(gold());
  }
  expect(purse).toEqual([0, 100_000, 100_000]);
});
