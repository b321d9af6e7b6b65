/*
 * Starts the native editions against two fakes, the client `sdk` and the wrapper's `control`, and
 * checks which calls they get and what the game makes of the answers. A test launches an edition,
 * finds a recorded call with `called` and plays the host's part by running the callbacks in it.
 * `take` hands over the names of the calls since it was last used, so its place in a test matters.
 * Time moves by `clock.advance` and `game.run`, which lets pauses of a minute pass at once.
 */
import { expect, test, vi } from 'vitest';
import { clock, screen } from '#engine';
import { DaskUtils, EventLemb, qel, ViewInfo } from '#framework';
import { AdConst, edition, ShowFullVideo, ShowInterstitialAd2, setEdition, watchVideo } from '#host';
import { putOnPage } from '../../../tests/hosts/client.ts';
import { fakeWrapper, playEdition } from '../../../tests/hosts/edition.ts';
import type { Fields } from '../../../tests/hosts/fakeHost.ts';
import { expectErrors, logged } from '../../../tests/log.ts';
import { TorvaAndroidDyLLemb } from './android/TorvaAndroidDyLLemb.ts';
import { TorvaIosLemb } from './ios/TorvaIosLemb.ts';
import type { EditionName } from './list.ts';

/**
 * The tests look for two of these values: `n1` must arrive as the player's id, and `secret` must
 * not appear in the log.
 */
const result = { hashed_uid: 'n1', conf: {}, userConf: { session: 'secret', conf: { game_conf: [] } } };
const type = AdConst.Type.StoreRefresh;
/**
 * Looked up at each use, because `Listener` puts the object on the page only when an edition
 * starts.
 */
const wrapper = (): Fields => (globalThis as Fields).JsCallBack;

/**
 * With `hasControl` false the page has no `control`, so `native` builds no bridge and the edition
 * has no `playVideo`.
 */
const launch = async (name: EditionName, hasControl = true) => {
  const [sdk, control] = [fakeWrapper(), fakeWrapper()];
  const page = { ZindoSDK: sdk.thing, control: hasControl ? control.thing : undefined };
  return { sdk, control, game: await playEdition(name, { page, point: { task: 20 } }) };
};
const inHall = async (...how: Parameters<typeof launch>) => {
  const launched = await launch(...how);
  await launched.game.run(2.5);
  // The start must have been asked for before it can be answered, hence the run above. Not every
  // edition calls `init`, hence the `?.`.
  launched.sdk.called('init')[0]?.success(result);
  await launched.game.reachHall();
  return launched;
};
/**
 * Each event becomes one string, its name and arguments joined by commas. An event without
 * arguments is the bare name.
 */
const listen = (...names: Parameters<EventLemb['eventOn']>[0][]) => {
  const heard: string[] = [];
  for (const name of names) new EventLemb().eventOn(name, (...args: unknown[]) => heard.push([name, ...args].join()));
  return heard;
};

// The columns are the edition, its channel and version, the guide steps it reports, and the other
// calls that its client gets.
test.each([
  ['android', 'game-x 1.20.0', [1, 11], ['init']],
  ['android_live', 'androiddylive 1.57.0', [], ['getUserLabels']],
  ['ios', 'ios 1.3.9', [], []],
] as const)(
  'the edition %s reaches the hall, and pays for what the wrapper has rewarded',
  async (name, chn, steps, calls) => {
    const { sdk, control } = await inHall(name);
    expect(`${DaskUtils.getChn()} ${DaskUtils.getVersion()}`).toBe(chn);
    qel.RecorderLemb.dotTaskBegin(21);
    expect(sdk.called('reportUserGuide').map(it => it.guideID)).toEqual(steps);
    expect(sdk.take().filter(call => call !== 'reportUserGuide')).toEqual(calls);
    const answers: boolean[] = [];
    // Each string is the life of one video. The first is paid once: after `onCloseAd` the bridge
    // holds no video, so the second close and the late reward change nothing. The second closes
    // without a reward, and the third fails in spite of its reward, so both answer false.
    for (const events of ['onReward onCloseAd onCloseAd onReward', 'onCloseAd', 'onReward onVideoPlayError']) {
      // The request below comes while this one is under way and takes its outcome over, so this
      // one may hear only false. Six requests thus lead to three calls of `showVideo`.
      qel.AdLemb.requireShowVideoAd({ callback: isRewarded => expect(isRewarded).toBe(false) });
      qel.AdLemb.requireShowVideoAd({ callback: isRewarded => answers.push(isRewarded) });
      for (const event of events.split(' ')) wrapper()[event]();
    }
    expect([answers, control.called('showVideo').length]).toEqual([[true, false, false], 3]);
    expect(logged.join()).not.toContain('secret');
  },
);

test('a wrapper without ads grants each video', async () => {
  await inHall('android', false);
  const pay = vi.fn();
  watchVideo(type, pay);
  expect(pay).toBeCalled();
});

test('screens ask for their ads, two kinds of them not too often', async () => {
  const { game, control } = await inHall('ios');
  const visit = async (
    view: 'SettingView' | 'SecretaryView' | 'AcceptPropWithDoubleView' | 'HallRichView',
    args?: any,
    button = 'btnClose',
  ) => {
    // A minute is longer than either gap that `spaced` keeps, so no visit loses its ad to the
    // visit before.
    clock.advance(60_000);
    qel.PopupLemb.showView(ViewInfo[view], args);
    await game.run(1);
    if (button) await game.tap(`${view}/${button}`);
    await game.run(1);
    return control.take().join(' ');
  };
  expect(await visit('SettingView')).toBe('showInterstitial showFeedAd destroyFeedAd');
  expect(await visit('SecretaryView', [type, 'FishView'])).toBe('showInterstitial2');
  expect(await visit('AcceptPropWithDoubleView', [[{ id: 504, amount: 1 }], type], 'btnSure')).toBe(
    'showInterstitial2 showFeedAd destroyFeedAd',
  );
  expect(await visit('HallRichView', undefined, '')).toBe('showFullVideo');
  // `ShowInterstitialAd2` needs 30 seconds since it last went through, `ShowFullVideo` 60. After
  // the first step both go. At 29 seconds neither does, at 30 the interstitial alone, at 59
  // neither, since the interstitial has waited only 29, and at 60 both.
  const asked = [60, 29, 1, 29, 1].map(seconds => {
    clock.advance(seconds * 1000);
    ShowInterstitialAd2();
    ShowFullVideo();
    return control.take().length;
  });
  expect(asked).toEqual([2, 0, 1, 0, 2]);
});

test.each(['init', 'login'])('a failed %s is tried again with growing pauses, and succeeds once', async call => {
  expectErrors(/(初始化|登录)失败/);
  const { sdk, game } = await launch(call === 'init' ? 'android' : 'android_live');
  // With this controller `login` follows a successful `init`, which is why the test answers `init`
  // first.
  if (call === 'login') setEdition({ ...edition, controller: TorvaAndroidDyLLemb });
  await game.run(2.5);
  const heard = listen('TorvaSdkInitFinish');
  // `keepTrying` handles an answer in a promise, and sets its pause only there. Waiting for a
  // timer lets those handlers finish before the clock is moved.
  const answered = () => new Promise(resolve => setTimeout(resolve));
  if (call === 'login') sdk.called('init')[0].success();
  const pauses: number[] = [];
  for (let tries = 1; tries <= 8; tries++) {
    await answered();
    // The second failure of the same attempt must not start a second row of retries.
    for (let i = 0; i < 2; i++) sdk.called(call).at(-1)!.fail({});
    await answered();
    let seconds = 0;
    // Counts the seconds until one more call appears. The limit of 99 ends the loop if none ever
    // does.
    for (; sdk.called(call).length === tries && seconds < 99; seconds++) clock.advance(1000);
    pauses.push(seconds);
  }
  expect(pauses).toEqual([1, 2, 4, 8, 16, 32, 60, 60]);
  // Every attempt succeeds twice, even those that have failed. Only the ninth is still open, so
  // the start is announced once.
  for (const attempt of [...sdk.called(call), ...sdk.called(call)]) attempt.success(result);
  await answered();
  expect([heard.length, qel.ServerLemb.getUUID()]).toEqual([1, 'n1']);
  await game.reachHall();
});

test("the client's own videos: a reward needs its proof, and a full-screen one comes alone", async () => {
  expectErrors('参数错误', '正在显示中', '全屏视屏报错', '没有插屏广告');
  const { sdk } = await inHall('ios');
  const ios = TorvaIosLemb.getInstance();
  const onClose = vi.fn();
  // The request without a type has no place and is only logged. The other two reach the client,
  // and only the first of them gets its proof below.
  for (const request of [{}, { type }, { type }]) ios.showRewardVideo(request, onClose);
  sdk.called('showRewardVideo')[0].onAdverify();
  for (const video of sdk.called('showRewardVideo')) video.onClose();
  expect(onClose.mock.calls).toEqual([[true], [false]]);

  const [heard, pause] = [listen('FullScreenShowError'), vi.spyOn(qel.AudioCtrl, 'pauseMusic')];
  // Each round asks for a video, then fires the event on the latest one that reached the client.
  // Rounds two and four ask while one is showing and are refused, so the count stays. The error
  // and the close free the way for rounds three and five. The music pauses at the two `onShow`.
  const shown = ['onShow', 'onError', 'onShow', 'onClose', 'onClose'].map(event => {
    ios.showFullVideo({ type });
    sdk.called('showFullscreenVideo').at(-1)![event]();
    return sdk.called('showFullscreenVideo').length;
  });
  expect([shown, heard.length, pause.mock.calls.length]).toEqual([[1, 1, 2, 2, 3], 1, 2]);
  sdk.take();
  // Neither the interstitial nor the entry into a game leads to a call here; only the exit does.
  ios.showInterstitial({ type });
  ios.dotGameEnter();
  ios.dotGameExit(3);
  expect(sdk.take()).toEqual(['reportModuleExit']);
});

test('a banner is asked for once, stands at the bottom, and stays away when it was hidden while it loaded', async () => {
  expectErrors('加载广告失败');
  const { sdk } = await inHall('android');
  const heard = listen('BannerShowError', 'BannerSdkShowSuccess', 'BannerSdkBannerClose');
  const [onShown, onHidden] = [vi.fn(), vi.fn()];
  qel.TorvaLemb.showBanner({ type }, onShown);
  const [banner] = sdk.called('getBanner');
  banner.callback({ bannerKey: 'k' });
  // Code 1 is a failed load and emits `BannerShowError`; code 0 is a success and shows the banner.
  for (const c of [1, 0]) banner.loadCallback({ c });
  banner.showCallback();
  expect(sdk.called('showBannerAd')).toEqual([{ bannerKey: 'k', x: 0, y: screen.window.height - 300 }]);
  sdk.take();
  // The key is known by now, so this goes straight to `showBannerAd` without another `getBanner`.
  qel.TorvaLemb.showBanner({ type });
  qel.TorvaLemb.hideBanner({ type }, onHidden);
  // The client never calls `closeCallback` here; the banner's own timer of 1500 ms reports the
  // close.
  clock.advance(1500);
  expect(heard).toEqual(['BannerShowError', 'BannerSdkShowSuccess', 'BannerSdkBannerClose']);
  // A load that ends after the hiding must close the banner again, hence the second
  // `closeBannerAd`.
  banner.loadCallback({ c: 0 });
  expect(sdk.take()).toEqual(['showBannerAd', 'closeBannerAd', 'closeBannerAd']);
  expect([onShown.mock.calls.length, onHidden.mock.calls.length]).toEqual([1, 1]);
});

test('the live edition offers a newer package, and opens only web addresses', async () => {
  expectErrors('refuses to open');
  const { sdk, game } = await inHall('android_live');
  const heard = listen('GameExistANewVersion');
  const open = vi.fn();
  putOnPage({ window: { open } });
  const check = (answer: Fields | null) => {
    qel.CheckUpdateLemb.checkUpdate();
    sdk.called('checkAndroidUpdate').at(-1)!.success(answer);
  };
  check(null);
  for (const download_url of ['http://a.test', 'a.test:80/http.apk', 'javascript:alert("http")']) {
    check({ download_url, description: '新' });
    await game.run(1);
    await game.tap('ComfirmView/btnYes');
    await game.run(1);
  }
  expect(open.mock.calls.map(([url]) => url)).toEqual(['http://a.test', 'https://a.test:80/http.apk']);
  // The event's first argument is false for the empty answer and true for each answer with a
  // package, whether or not its address opens.
  expect(heard.map(it => it.split(',')[1])).toEqual(['false', 'true', 'true', 'true']);
});
