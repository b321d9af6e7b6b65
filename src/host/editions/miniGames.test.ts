/*
 * Plays the mini-game editions from launch to hall and beyond, and checks what they send, pay and
 * save. Each test starts from launch, which joins a local service, a fake host and a game at task
 * 13. What the game sends is then read from three places: the service's events and bodies, the
 * fake host's logs, and the addresses fetched by http. Other tests cover the launch picture, the
 * device's save, retries, empty settings and the login service's replies.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { http, scenes } from '#engine';
import { DaskUtils, qel, ViewInfo } from '#framework';
import { AdConst, BignumRanLemb, Global2DUtils, watchVideo } from '#host';
import { log } from '#sdk';
import { playEdition } from '../../../tests/hosts/edition.ts';
import { type Fields, fakeHost } from '../../../tests/hosts/fakeHost.ts';
import { startService } from '../../../tests/hosts/service.ts';
import { expectErrors, logged } from '../../../tests/log.ts';
import { record } from '../../../tests/saves.ts';
import type { EditionName } from './list.ts';
import { reportPlayer } from './shared/miniGame.ts';

/**
 * The given conf wins over the defaults. The first two letters of the name are the host's object
 * on the page, so ks_lunor gets ks.
 */
const launch = async (name: EditionName, conf: Fields = {}, settings = {}) => {
  const service = await startService({ audit_status: 1, user_labels: ['TESTER'], ...conf });
  const fake = fakeHost({ service: service.url, launch: { query: { channel: 'c7' } } });
  const point = { task: 13, items: { 1: 500 } };
  const game = await playEdition(name, { fake, page: { [name.slice(0, 2)]: fake.host }, point, settings });
  /** One field of the statistics' logs of a kind. */
  const logs = (kind: string, field: string) => fake.logs.filter(it => it.url.endsWith(kind)).map(it => it.data[field]);
  return { service, fake, game, logs };
};

/**
 * Shared by the four ks editions. The two logins come from the install and from the start of the
 * hall.
 */
const ks = { chn: 'kuaishou 1.2.2', isReviewed: true, modules: ['TaskBegin0'], acts: ['100006'], logins: 2 };
test.each([
  ['tt', { chn: 'tt 2.6.2', isReviewed: false, modules: ['TaskBegin0', '1_module_see_ad'], acts: [], logins: 1 }],
  ['ks', ks],
  ['ks_tavik', ks],
  ['ks_lunor', ks],
  ['ks_pesk', ks],
  ['wx', { chn: 'wx 1.83.1', isReviewed: true, modules: [], acts: [], logins: 0 }],
] as const)('the edition %s reaches the hall, reports, and pays for a watched video', async (name, expected) => {
  const { service, fake, game, logs } = await launch(name);
  await game.reachHall();
  const { ServerLemb, RecorderLemb, LevelLemb } = qel;
  // The service labels the player a tester in every case, but on wx the game doesn't take him for
  // one.
  expect([ServerLemb.getUUID(), ServerLemb.isTestER()]).toEqual(['u1', name !== 'wx']);
  expect(service.events('USER_ACTION').map(it => it.ext.guide_id)).toEqual(expect.arrayContaining([1, 11]));
  expect(service.events('TIME_COST').some(it => it.action === 'loading_1st')).toBe(name === 'tt');
  // The module of the watched ad begins with the game's id, here the 1 of '1_module_see_ad'.
  vi.spyOn(LevelLemb, 'getCurGameId').mockReturnValue(1);
  RecorderLemb.dotTaskBegin(14);
  RecorderLemb.dotGameSeeAdBegin();
  await fake.idle();
  // Modules are compared without duplicates and in reverse order, which puts 'TaskBegin0' before
  // '1_module_see_ad', as digits sort before letters. Logins are counted by fetches, because they
  // don't go through the host's request.
  expect({
    chn: `${DaskUtils.getChn()} ${DaskUtils.getVersion()}`,
    isReviewed: ServerLemb.isElderIn(),
    modules: [...new Set(service.events('MODULE_EVENT').map(it => it.module))].sort().reverse(),
    acts: logs('activity', 'actentryid'),
    logins: game.fetched.length,
  }).toEqual(expected);
  expect(logs('open', 'apptypeid')).toContain('type7');

  const pay = vi.fn();
  // The video closed early comes first. On tt and ks the payments count 0, then 1. On wx they
  // count 1, then 2, since there the player is paid however the video ends.
  for (const isEnded of [false, true]) {
    watchVideo(AdConst.Type.StoreRefresh, pay);
    fake.emit('videoLoad');
    fake.emit('videoClose', { isEnded });
    expect(pay).toBeCalledTimes(name === 'wx' ? 1 + +isEnded : +isEnded);
  }
  await fake.idle();
  if (name !== 'wx') {
    // The host's login code is a&b=c, so the address is right only if the code is encoded.
    const address = `https://login.test/AppletUtils/ks/code2session?appTypeId=${name === 'tt' ? '' : 'type7'}&code=a%26b%3Dc`;
    expect(game.fetched[0]).toBe(address);
    expect(fake.logs.at(-1)!.data).toMatchObject({ type: 'close', adunitid: 'unit7', openid: 'open7', appcqid: 'c7' });
    // On ks a video closed early is logged as cancel, while tt logs nothing for it; the watched
    // one ends with close on both.
    expect(logs('adv', 'type').join(' ')).toBe(
      `preload show load ${name === 'tt' ? '' : 'cancel '}preload show load close`,
    );
    expect(logs('open', 'srcqid')[0]).toBe('c7');
  }
  // Neither secrets nor the raw login code may get into the log.
  expect(logged.join()).not.toMatch(/secret|a&b/);
});

// The edition is ks each time, and only the build's MODE picks the marks. The registration number
// belongs to the picture of ks_lunor.
test.each([
  ['test', []],
  ['ks', ['logo_tavik']],
  ['ks_lunor', ['logo_lunor', 'rz_lunor']],
])('the launch picture of the build "%s" begins with %j', async (MODE, marks) => {
  const { game } = await launch('ks', {}, { MODE, VITE_REGISTRATION: '登记号 7' });
  await game.run(0.5);
  expect(['logo_tavik', 'logo_lunor', 'rz_tavik', 'rz_lunor'].filter(game.isShown)).toEqual(marks);
  if (MODE === 'ks_lunor') expect(game.text('rz_lunor')).toBe('登记号 7');
});

test("the service's copy never takes the place of the device's save, and nothing goes up", async () => {
  const { service, fake, game } = await launch('tt');
  const copy = JSON.parse(record('info', { taskInfo: { id: 90 } }));
  // The copy has a high version and task 90 under every key of the device's save, so taking over
  // any of it would show in the task, the money or the storage.
  service.account.asset = { version: 99, ext: Object.fromEntries([...game.storage.keys()].map(key => [key, copy])) };
  await game.reachHall();
  // Leaving the game is the moment at which a save might go up, and none may.
  fake.emit('Hide');
  await game.run(1);
  expect([qel.MainTaskMgr.isCurTaskId(13), game.text('labMoney')]).toEqual([true, '500']);
  expect([...game.storage.values()].join()).not.toMatch(/"id":90\b|secret(Token|S)/);
  expect(service.bodies('user/asset/update')).toEqual([]);

  qel.PopupLemb.showView(ViewInfo.StoryLineView);
  await game.run(1);
  expect(fake.logs.map(it => it.data.actentryid)).toContain('100003');
});

test('without a network the launch waits at the dialog, and goes on when the player tries again', async () => {
  expectErrors('登录失败');
  const { fake, game } = await launch('ks');
  let confirm!: (answer: Fields) => void;
  // The dialog stays open until the test calls confirm, which shows that the launch really waits
  // for the player.
  fake.host.showModal = ({ success }: Fields) => (confirm = success);
  fake.refusals.request = {};
  await game.run(8);
  expect(scenes.current).toBe('MainScene');
  // The network is back before the player confirms, because confirming starts the next try.
  fake.refusals = {};
  confirm({ confirm: true });
  await game.reachHall();
});

test('after a data reset the service starts again', async () => {
  const { service, game } = await launch('tt');
  await game.reachHall();
  // The account changes behind the running game, so u2 can come only from a new login after the
  // reset.
  service.account.hashed_uid = 'u2';
  qel.PopupLemb.showView(ViewInfo.SettingWarnView);
  await game.run(1);
  await game.tap('SettingWarnView/btnSure');
  await game.run(4);
  expect(qel.ServerLemb.getUUID()).toBe('u2');
});

test('with empty settings the game plays, and sends nothing', async () => {
  const names = ['API_URL', 'LOGIN_URL', 'LOG_OPEN_HOST', 'LOG_ACT_HOST', 'LOG_AD_HOST'];
  const { fake, game } = await launch('ks', {}, Object.fromEntries(names.map(name => [`VITE_${name}`, ''])));
  await game.reachHall();
  // Both ways out are checked: the host's request and the page's own fetch.
  expect([fake.called('request'), game.fetched]).toEqual([[], []]);
});

test('with ads on, WX plays videos through the service; ranks go there too, and ads that it lacks do nothing', async () => {
  expectErrors('TorvaTTRewardVideoLemb err');
  // The service has to open this place for videos before a request for it can play one.
  const loc_conf = [{ loc: 'store_refresh', status: 1, strategy: 'BOTH_AD_AND_SHARE' }];
  const { service, fake, game } = await launch('wx', { loc_conf });
  await game.reachHall();
  Global2DUtils.setNoAd(false);
  // The switch is global, so it is set back even if the test fails.
  onTestFinished(() => Global2DUtils.setNoAd(true));
  const callback = vi.fn();
  const request = { type: AdConst.Type.StoreRefresh, callback, showTips: false };
  for (const isEnded of [true, false]) {
    await game.run(2.5);
    qel.AdLemb.requireShowVideoAd(request);
    await fake.idle();
    fake.emit('videoClose', { isEnded });
  }
  const [ranked, fail] = [vi.fn(), vi.fn()];
  BignumRanLemb.getInstance().upload(ranked);
  // These get the same callback as the videos, which has still been called just twice at the end:
  // true for the watched video, false for the other. So none of them answers.
  for (const show of ['showBanner', 'showFullVideo', 'showSplash', 'showInterstitial'] as const)
    qel.TorvaLemb[show](request);
  qel.TorvaLemb.feedbackBevo({ type: '', detail: '', filePath: [], fail });
  await fake.idle();
  expect(callback.mock.calls).toEqual([[true], [false]]);
  expect(service.bodies('bignum_rank/report_score')).toMatchObject([{ category: 'totalPassOrEnter', score_str: '1' }]);
  // The upload reports back once, and the feedback, which can't be sent, fails once.
  expect([ranked.mock.calls.length, fail.mock.calls.length]).toEqual([1, 1]);
});

// The code must be the text "200": as a number it is refused with the service's msg, and as a text
// it passes but the openid is lacking. A reply that isn't JSON is reported without its content.
test.each([
  ['{"code":200,"msg":"odd","data":{"openid":"x"}}', '请求未成功: odd'],
  ['{"code":"200","data":{}}', '未能从返回数据中提取 openid'],
  ['secret', '解析返回的 JSON'],
])('the login service says %s', async (reply, complaint) => {
  expectErrors(complaint);
  const { fake } = await launch('wx');
  // Replaced only after the launch; wx logs in by no fetch of its own, so the call below is the
  // one that gets this reply.
  vi.mocked(http.fetch).mockResolvedValue(new Response(reply));
  reportPlayer('wx');
  await fake.idle();
  await vi.waitUntil(() => logged.join().includes(complaint));
  // A bad reply leaves the statistics without an openid.
  expect([log.client!.commonParams.openid, logged.join().includes('secret')]).toEqual([undefined, false]);
});
