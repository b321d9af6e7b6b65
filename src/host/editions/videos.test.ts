/*
 * Plays the editions against faked hosts and checks what the game hears when a rewarded video is
 * watched, closed, refused, broken or never answered. A maker such as `miniGame` or `native`
 * returns the page to install and a `say` table that translates one vocabulary into that host's
 * own callbacks, so the same script can run on each. The tests start the edition, ask through
 * `qel.AdLemb` and compare the answers; the later ones cover several requests at once and the
 * block on touches.
 */
import { expect, test } from 'vitest';
import { clock } from '#engine';
import { qel } from '#framework';
import { AdConst } from '#host';
import { playEdition } from '../../../tests/hosts/edition.ts';
import { fakeDoda } from '../../../tests/hosts/fakeDoda.ts';
import { type Fields, fakeHost } from '../../../tests/hosts/fakeHost.ts';
import { allowErrors } from '../../../tests/log.ts';
import { hearToasts } from '../../../tests/toasts.ts';
import type { EditionName } from './list.ts';

const type = AdConst.Type.StoreRefresh;

/** What a host may say of the video that it was asked for. */
type Word = 'shown' | 'watched' | 'closed' | 'none' | 'failed';
interface Host {
  page: Fields;
  settings?: Record<string, string>;
  say: Record<Word, () => void>;
}

const miniGame = (name: 'tt' | 'ks' | 'wx') => (): Host => {
  const { host, emit } = fakeHost({});
  // Both do nothing until `show` is called. Each call then swaps in the resolve and reject of its
  // own promise, so `shown` and `none` settle the latest show.
  let [begin, refuse] = [(_: unknown) => {}, (_: unknown) => {}];
  host.createRewardedVideoAd({}).show = () => new Promise((...answers) => ([begin, refuse] = answers));
  return {
    page: { [name]: host },
    say: {
      shown: () => begin({}),
      watched: () => emit('videoClose', { isEnded: true }),
      closed: () => emit('videoClose'),
      none: () => refuse({ errCode: 50002 }),
      failed: () => {
        // Nine errors outlast the retries of `hostVideos` on ks: the first five each begin another
        // show, the sixth finds `shows` at 6 and refuses. On tt nobody listens for errors, and the
        // rejection below does the work.
        for (let i = 0; i < 9; i++) emit('videoError', { errCode: 1 });
        refuse({ errCode: 1 });
      },
    },
  };
};

const native = (hasControl: boolean) => (): Host => {
  const tell =
    (...events: string[]) =>
    () => {
      // Events go out in the order given. A watched video is a reward followed by a close; a close
      // alone means that it was given up early.
      for (const event of events) (globalThis as Fields).JsCallBack?.[event]();
    };
  const ready = { userConf: { conf: { game_conf: [] } }, conf: {} };
  return {
    page: {
      control: hasControl ? { showVideo() {} } : undefined,
      ZindoSDK: { init: ({ success }: Fields) => clock.after(0, () => success(ready)) },
    },
    say: {
      shown: tell('onShowAd'),
      watched: tell('onReward', 'onCloseAd'),
      closed: tell('onCloseAd'),
      none: tell('onAdFailed'),
      failed: tell('onVideoPlayError'),
    },
  };
};

const dodaZivav = (): Host => {
  const { page, settings, asked } = fakeDoda();
  return {
    page,
    settings,
    say: {
      // it has no word for that
      shown: () => {},
      // The newest request's callback takes the error first. Status 1 is a watched video, 0 a
      // closed one, and a text in the first place a failure.
      watched: () => asked.at(-1)!(null, { status: 1 }),
      closed: () => asked.at(-1)!(null, { status: 0 }),
      none: () => asked.at(-1)!('no ad'),
      failed: () => asked.at(-1)!('broken'),
    },
  };
};

/** What the host says, or for how many seconds it says nothing. */
const answers: Record<string, (Word | number)[]> = {
  watched: ['watched'],
  closed: ['closed'],
  never: [180],
  twice: ['watched', 'watched'],
  late: [180, 'watched'],
  none: ['none'],
  failed: ['failed'],
};
const tip = '广告还在准备中，请稍后再试';
/** What the player hears of it: whether the reward is due, and the toasts. */
const exactly = {
  watched: [true],
  closed: [false],
  never: [false, tip],
  twice: [true],
  late: [false, tip, true],
  none: [false, tip],
  failed: [false, tip],
};
/**
 * Where no video is played, each script ends in one `true`: the request is granted, and what the
 * host says later adds nothing.
 */
const always = Object.fromEntries(Object.keys(answers).map(how => [how, [true]]));

test.each<[name: EditionName, makeHost: () => Host, expected: Fields]>([
  ['tt', miniGame('tt'), exactly],
  ['ks', miniGame('ks'), exactly],
  ['ks_tavik', miniGame('ks'), exactly],
  ['ks_lunor', miniGame('ks'), exactly],
  ['ks_pesk', miniGame('ks'), exactly],
  ['wx', miniGame('wx'), always],
  ['dodazivav', dodaZivav, exactly],
  ['android', native(true), exactly],
  ['android_live', native(true), exactly],
  ['ios', native(true), exactly],
  ['android', native(false), always],
])('the edition %s pays exactly for a watched video, whatever the host says', async (name, makeHost, expected) => {
  allowErrors('视频显示失败', '没有可用的广告', '广告组件加载出现问题', 'AdLemb', '播放失败', 'onAdFailed');
  const { page, settings, say } = makeHost();
  const game = await playEdition(name, { page, settings: { VITE_API_URL: '', ...settings }, point: { task: 13 } });
  await game.reachHall();
  const toasts = hearToasts();
  const heard: Record<string, unknown[]> = {};
  const ask = async (how: string, words: (Word | number)[]) => {
    // Each request keeps its own list, so an answer that comes during a later script still shows
    // up under the script that asked.
    const mine: unknown[] = (heard[how] = []);
    qel.AdLemb.requireShowVideoAd({ type, showTips: false, callback: isRewarded => mine.push(isRewarded) });
    await game.run(0.25);
    for (const word of words) {
      // Silence moves the clock in one step. In `late`, 180 seconds bring `false` and the toast,
      // and the video watched afterwards still brings `true`.
      if (typeof word === 'number') clock.advance(word * 1000);
      else say[word]();
      await game.run(0.25);
      // Taking the toasts out of the shared list keeps one from being counted again after the next
      // word.
      mine.push(...toasts().splice(0));
    }
  };
  // All scripts share one game. On tt and ks the unanswered ad of `never` is still open when
  // `twice` begins, and must not pay a second time.
  for (const [how, words] of Object.entries(answers)) await ask(how, words);
  expect(heard).toEqual(expected);

  // the button is alive; one host fetches its script again with the first tap
  for (const how of ['again', 'once more']) await ask(how, ['watched']);
  expect(heard['once more']).toEqual([true]);
});

/** It makes an ad object for each request, plays the first, and refuses the others meanwhile. */
const miniGameWithManyAds = (name: 'tt' | 'ks') => (): Host => {
  const { host } = fakeHost({});
  const closes: ((result: Fields) => void)[] = [];
  host.createRewardedVideoAd = () => {
    // Creation registers the close listener, so the number of listeners so far is this ad's index:
    // 0 may play, 1 and above throw.
    const mine = closes.length;
    const show = async () => {
      if (mine) throw { errCode: 1 };
    };
    return { show, onLoad() {}, onError() {}, onClose: (close: (result: Fields) => void) => void closes.push(close) };
  };
  // Both words close the first ad, though a later request is the one to be answered.
  const say = (isEnded: boolean) => () => closes[0]({ isEnded });
  return {
    page: { [name]: host },
    say: { watched: say(true), closed: say(false), none() {}, failed() {}, shown() {} },
  };
};

test.each([
  ['tt', 'one ad', miniGame('tt')],
  ['tt', 'an ad for each', miniGameWithManyAds('tt')],
  ['ks', 'an ad for each', miniGameWithManyAds('ks')],
  ['ios', 'one ad', native(true)],
  ['dodazivav', 'one ad', dodaZivav],
] as const)('on %s with %s, one watched video pays one request, the last that asked', async (name, _, makeHost) => {
  allowErrors('视频显示失败', '广告组件加载出现问题');
  const { page, settings, say } = makeHost();
  const game = await playEdition(name, { page, settings: { VITE_API_URL: '', ...settings }, point: { task: 13 } });
  await game.reachHall();
  const heard: string[] = [];
  // The three requests come without a frame between them; the first two hear `false`, and the
  // third alone is paid.
  for (const request of [1, 2, 3]) qel.AdLemb.requireShowVideoAd({ callback: is => heard.push(`${request} ${is}`) });
  await game.run(0.25);
  for (let i = 0; i < 2; i++) say.watched();
  // the last may have heard first that there was none
  expect(heard.filter(it => it !== '3 false')).toEqual(['1 false', '2 false', '3 true']);
});

test.each([
  ['tt', miniGame('tt'), [true, false, false, false, false]],
  ['ks', miniGame('ks'), [true, false, false, false, false]],
  ['ios', native(true), [true, false, false, false, false]],
  ['dodazivav', dodaZivav, [true, true, false, false, false]],
] as const)('on %s touches wait for a video, and five seconds at most', async (name, makeHost, expected) => {
  allowErrors('没有可用的广告', '广告组件加载出现问题', '播放失败', 'onAdFailed');
  const { page, settings, say } = makeHost();
  const game = await playEdition(name, { page, settings: { VITE_API_URL: '', ...settings }, point: { task: 13 } });
  await game.reachHall();
  const held: boolean[] = [];
  for (const word of [null, 'shown', 'watched', 'closed', 'none'] as const) {
    qel.AdLemb.requireShowVideoAd({ type, showTips: false });
    // The block is read at 4.751 seconds, just inside the limit, and must be gone at 5.001. Each
    // word but `null` comes right before the first reading and should lift it early, except
    // `shown` on dodazivav, which has no such callback.
    await game.run(4.75);
    if (word) say[word]();
    await game.run(0.001);
    held.push(game.isShown('InputBlock/block'));
    await game.run(0.25);
    expect(game.isShown('InputBlock/block')).toBe(false);
  }
  expect(held).toEqual(expected);
});
