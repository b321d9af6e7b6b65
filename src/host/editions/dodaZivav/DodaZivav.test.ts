import { createHash } from 'node:crypto';
import { expect, test, vi } from 'vitest';
import { AdConst, watchVideo } from '#host';
import { playEdition } from '../../../../tests/hosts/edition.ts';
import type { Fields } from '../../../../tests/hosts/fakeHost.ts';
import { expectErrors, logged } from '../../../../tests/log.ts';

const settings = {
  VITE_DODA_SCRIPT_URL: 'https://doda.test/sdk.js',
  VITE_DODA_SCRIPT_HASH: `sha384-${'A'.repeat(64)}`,
  VITE_DODA_APP_KEY: 'key',
  VITE_DODA_APP_SECRET: 'secret',
};
const signature = createHash('md5').update('appkey=key&appsecret=secret&ts=5&uid=雪').digest('base64');

const inHall = async (sign: string, changed = {}) => {
  const scripts: Fields[] = [];
  let video: unknown[] = [];
  const calls: Fields = {
    init: (_key: string, reply: any) => queueMicrotask(() => reply(null, { ts: 5, uid: '雪', sign })),
    playRewardAd: (reply: any) => queueMicrotask(() => reply(...video)),
  };
  const append = (script: Fields) => queueMicrotask(() => scripts.push(script) && script.onload());
  const document = { createElement: () => ({ remove() {} }), body: { append } };
  const page = { document, __XCgs: { call: (name: string) => calls[name] } };
  const game = await playEdition('dodazivav', { page, settings: { ...settings, ...changed } });
  await game.reachHall();
  /** How often the player is paid for a video that ends so. */
  const watch = async (...ending: unknown[]) => {
    const pay = vi.fn();
    video = ending;
    watchVideo(AdConst.Type.StoreRefresh, pay);
    await game.run(0.25);
    return pay.mock.calls.length;
  };
  return { scripts, watch, game };
};
const watched = [null, { status: 1 }];

test('each scene loads the checked script; a watched video pays, and a failed one loads it again', async () => {
  expectErrors('播放失败');
  const { scripts, watch, game } = await inHall(signature);
  const script = {
    src: settings.VITE_DODA_SCRIPT_URL,
    integrity: settings.VITE_DODA_SCRIPT_HASH,
    crossOrigin: 'anonymous',
  };
  expect(scripts).toMatchObject([script, script]);
  const paid = [];
  for (const ending of [watched, [null, { status: 2 }], ['broken'], watched, watched])
    paid.push(await watch(...ending));
  expect([paid, scripts.length, game.fetched]).toEqual([[1, 0, 0, 0, 1], 3, []]);
  expect(logged.join()).not.toContain('secret');
});

test('a host with a wrong signature plays no video', async () => {
  expectErrors('wrong signature');
  const { watch } = await inHall('forged');
  expect([await watch(...watched), await watch(...watched)]).toEqual([0, 0]);
});

test.each([
  { VITE_DODA_SCRIPT_URL: '' },
  { VITE_DODA_SCRIPT_URL: 'http://doda.test/sdk.js' },
  { VITE_DODA_SCRIPT_HASH: '' },
  { VITE_DODA_SCRIPT_HASH: 'md5-AAAA' },
])('with %j no script is loaded', async changed => {
  if (changed.VITE_DODA_SCRIPT_URL !== '') expectErrors('only from an https address');
  const { scripts, watch } = await inHall(signature, changed);
  expect([await watch(...watched), scripts]).toEqual([0, []]);
});
