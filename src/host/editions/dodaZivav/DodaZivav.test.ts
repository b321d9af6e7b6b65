/*
 * Runs the dodazivav edition against a fake of the host's script, from the loading of the script
 * to the payment. The helper inHall brings a game to the hall and returns a watch function, which
 * asks for a video, answers the waiting requests with a chosen ending and counts the payments. The
 * tests vary the endings, the signature and the settings.
 */
import { expect, test, vi } from 'vitest';
import { qel } from '#framework';
import { AdConst, watchVideo } from '#host';
import { playEdition } from '../../../../tests/hosts/edition.ts';
import { fakeDoda } from '../../../../tests/hosts/fakeDoda.ts';
import { expectErrors, logged } from '../../../../tests/log.ts';

type Ending = [error: unknown, result?: object];
/**
 * Status 1 without an error is the one ending that pays.
 */
const watched: Ending = [null, { status: 1 }];

const inHall = async (doda = fakeDoda(), changed = {}) => {
  const game = await playEdition('dodazivav', { page: doda.page, settings: { ...doda.settings, ...changed } });
  await game.reachHall();
  /** How often the player is paid for a video that ends so. */
  const watch = async (...ending: Ending) => {
    const pay = vi.fn();
    watchVideo(AdConst.Type.StoreRefresh, pay);
    // Taking the replies out of the list lets each be answered only once.
    for (const reply of doda.asked.splice(0)) reply(...ending);
    await game.run(0.25);
    return pay.mock.calls.length;
  };
  return { ...doda, watch, game };
};

test('each scene loads the checked script; a watched video pays, and a failed one loads it again', async () => {
  expectErrors('播放失败');
  const { scripts, watch, game, settings } = await inHall();
  const script = {
    src: settings.VITE_DODA_SCRIPT_URL,
    integrity: settings.VITE_DODA_SCRIPT_HASH,
    crossOrigin: 'anonymous',
  };
  expect(scripts).toMatchObject([script, script]);
  // The third ending is an error, which drops the host's script. So the fourth video can't play,
  // though its ending would pay; it only fetches the script again, and the fifth pays. That makes
  // three scripts: one for each of the two scenes and one after the failure.
  const endings: Ending[] = [watched, [null, { status: 2 }], ['broken'], watched, watched];
  const paid = [];
  for (const ending of endings) paid.push(await watch(...ending));
  expect([paid, scripts.length, game.fetched]).toEqual([[1, 0, 0, 0, 1], 3, []]);
  expect(logged.join()).not.toContain('secret');
});

test('a host that refuses a second request while it plays the first pays the one that waits', async () => {
  expectErrors('播放失败**** busy');
  const { asked } = await inHall();
  const heard: string[] = [];
  for (const request of [1, 2]) qel.AdLemb.requireShowVideoAd({ callback: is => heard.push(`${request} ${is}`) });
  asked[1]('busy');
  // The end of the first video is told twice, yet there is one payment, and it goes to request 2.
  for (let i = 0; i < 2; i++) asked[0](...watched);
  expect(heard).toEqual(['1 false', '2 false', '2 true']);
});

// The second try counts too: the first one fetches the script anew, and its signature must be
// refused again.
test('a host with a wrong signature plays no video', async () => {
  expectErrors('wrong signature');
  const { watch } = await inHall(fakeDoda('forged'));
  expect([await watch(...watched), await watch(...watched)]).toEqual([0, 0]);
});

test.each([
  { VITE_DODA_SCRIPT_URL: '' },
  { VITE_DODA_SCRIPT_URL: 'http://doda.test/sdk.js' },
  { VITE_DODA_SCRIPT_HASH: '' },
  { VITE_DODA_SCRIPT_HASH: 'md5-AAAA' },
])('with %j no script is loaded', async changed => {
  // An empty address means that no script is wanted, which is no error; the other three cases are
  // logged.
  if (changed.VITE_DODA_SCRIPT_URL !== '') expectErrors('only from an https address');
  const { scripts, watch } = await inHall(fakeDoda(), changed);
  expect([await watch(...watched), scripts]).toEqual([0, []]);
});
