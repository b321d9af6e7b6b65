/*
 * Runs the three analytics clients against a faked mini-game host or browser tab and checks the
 * requests that leave them. `inHost` and `inTab` put their fakes on the global object before a
 * client is made, since its constructor looks there at once and reports the first open. A host
 * test looks through `sent`, which empties the log, while a tab test reads one growing list.
 * Storage handed from one client to the next plays a restart.
 */
import { expect, test, vi } from 'vitest';
import { clock, http } from '#engine';
import { noon, putOnPage } from '../../../tests/hosts/client.ts';
import { type Fields, fakeHost } from '../../../tests/hosts/fakeHost.ts';
import { expectErrors } from '../../../tests/log.ts';
import { VorgMp, VorgWeb } from './index.ts';
import { Vorg as VorgHw } from './web-hw.ts';

const domain = { open: 'o.test', event: 'e.test', act: 'a.test', ad: 'd.test', online: 'a.test' };

const inHost = async (stored: Fields = {}, options: Fields = {}) => {
  clock.byHand(noon);
  const fake = fakeHost({ stored, launch: { scene: '7', query: { a: '1' } } });
  putOnPage({ ks: fake.host });
  // `evil` is no settable name. The cast gets it past the type check, so that the first test can
  // see it dropped.
  const log = new VorgMp({ domain, commonParams: { userinfo: '{"appsubid":"s"}', evil: 1 } as object, ...options });
  /** What has been sent since the last look. */
  const sent = async (act?: () => unknown) => {
    act?.();
    await fake.idle();
    return fake.logs.splice(0);
  };
  return { fake, log, sent, first: await sent() };
};

test('a start is logged with the device, and a new player behind it as a return', async () => {
  const { log, sent, first } = await inHost();
  const device = { platform: 3, osversion: '14', pixel: '390*844', network: 'wifi', appqid: 'organic261221' };
  expect(first).toMatchObject([
    { url: 'https://o.test/gamefunction_logs/applet/open', data: { ...device, openway: 0, isreturn: 0, wakeway: '7' } },
  ]);
  expect(JSON.parse(first[0].data.userinfo)).toEqual({ benchmarkLevel: -1, appsubid: 's', querystring: { a: '1' } });
  expect(first[0].data).not.toHaveProperty('evil');
  const returns = [];
  // Only a changed id opens again: `a` is new and gives 1, the second `a` changes nothing, an
  // empty openid leaves `a` in place, and a new unionid alone gives 2.
  for (const params of [{ openid: 'a' }, { openid: 'a' }, { openid: '' }, { unionid: 'u' }])
    returns.push((await sent(() => log.setParams(params))).map(it => it.data.isreturn));
  expect(returns).toEqual([[1], [], [], [2]]);

  // Neither id changes here, so the ad is the only request. The version's parts are padded to two
  // digits, 1.2.10 to 010210, and the day at the end of `appqid` moves on by one with the clock.
  log.setParams({ appver: '1.2.10', appcqid: 'c' });
  clock.advance(86_400_000);
  expect(await sent(() => log.ad({ type: 'show' }))).toMatchObject([
    {
      header: { 'content-type': 'application/json' },
      data: { openid: 'a', appverint: '010210', appqid: 'c261222', ecpm: '' },
    },
  ]);
});

test('the next start keeps who the player is, unless that is unreadable', async () => {
  const { fake, log } = await inHost();
  // The text `null` must come back as that text and not as a missing value, while `obatchid` is
  // made anew at each start.
  log.setParams({ srcqid: 'null' });
  const next = (await inHost(fake.stored)).log.commonParams;
  expect([next.srcqid, next.obatchid === log.commonParams.obatchid]).toEqual(['null', false]);
  expect((await inHost({ XYZ_LOG_COMMON_PARAMS: '{"src' })).first).toHaveLength(1);
});

test('time on the screen that did not get through is sent at the next return', async () => {
  const { fake, sent } = await inHost();
  // A show before the first hide belongs to the launch, which has been reported already. It still
  // restarts the count of time, so 5250 ms pass until the hide.
  expect(await sent(() => fake.emit('Show'))).toEqual([]);
  clock.advance(5250);
  fake.refusals.request = {};
  await sent(() => fake.emit('Hide'));
  fake.refusals = {};
  // The waiting record overtakes the open, which is sent only after the host has told its network.
  const [online, open] = await sent(() => fake.emit('Show'));
  expect([JSON.parse(online.data.batch), open.data]).toMatchObject([[{ onlinetime: '5250' }], { openway: 1 }]);
  expect(await sent(() => fake.emit('Show'))).toHaveLength(1);
});

test('without a host, or without an address, nothing is sent', async () => {
  expectErrors('日志SDK初始化失败');
  const alone = new VorgMp({ domain });
  alone.setParams({ openid: 'a' });
  alone.act({});
  expect(alone.commonParams).toMatchObject({ platform: 7, openid: 'a' });
  const { fake, sent, first } = await inHost({}, { domain: {} });
  expect([first, await sent(() => fake.emit('Hide'))]).toEqual([[], []]);
});

/** A browser's tab; `sent` holds the fields of each request. */
const inTab = () => {
  clock.byHand(noon);
  const storage = (items = new Map()) => ({ getItem: items.get.bind(items), setItem: items.set.bind(items) });
  const screen = { width: 3, height: 4 };
  const document = Object.assign(new EventTarget(), { hidden: false, cookie: 'a=1; _fbp=p', referrer: 'r' });
  putOnPage({
    ...{ document, window: { name: '', screen }, location: { href: 'https://p.test/?q=%20' } },
    ...{ localStorage: storage(), sessionStorage: storage() },
    navigator: { userAgent: 'Mozilla/5.0 (iPhone; CPU iPhone OS 16_1 like Mac OS X) Version/16.1 Safari/604.1' },
  });
  const sent: Fields[] = [];
  // The reply is a script that would leave a mark on the global object if it were run.
  vi.spyOn(http, 'fetch').mockImplementation(async url => {
    sent.push({ path: new URL(url).pathname, ...Object.fromEntries(new URL(url).searchParams) });
    return new Response('globalThis.wasRun = true');
  });
  // A new tab loses the window's name and the session storage but shares the local storage, which
  // holds the uid.
  return { sent, document, newTab: () => putOnPage({ window: { name: '', screen }, sessionStorage: storage() }) };
};

test('a plain page tells a reload from a new tab, and runs no reply', async () => {
  const { sent, newTab } = inTab();
  new VorgWeb({ domain }).setParams({ openid: 'not mine' });
  new VorgWeb({ domain });
  newTab();
  new VorgWeb({ domain });
  expect(sent.map(it => it.openway)).toEqual(['0', '1', '0']);
  // One openid over three clients, as the uid is kept in local storage and a caller may not set
  // it; two batch ids, as the new tab makes its own.
  expect(['openid', 'obatchid'].map(name => new Set(sent.map(it => it[name])).size)).toEqual([1, 2]);
  expect(sent[0]).toMatchObject({ os: 'iOS', osversion: '16.1', device: 'iPhone', jsonp: `__jsonp_cb_${noon}__` });
  // Gives a script in the reply a turn of the event loop to run before its mark is looked for.
  await new Promise(resolve => setTimeout(resolve));
  expect(globalThis).not.toHaveProperty('wasRun');
});

test('the second service also hears when the region changes', () => {
  const { sent, document } = inTab();
  vi.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(-330);
  const log = new VorgHw({ domain: { open: 'https://h.test' } });
  // Only the first is a move: the second names the same region, and the empty one names none.
  for (const region of ['r', 'r', '']) log.setParams({ region });
  document.hidden = true;
  document.dispatchEvent(new Event('visibilitychange'));
  expect(sent.map(it => it.openway)).toEqual(['0', '6', '5']);
  expect(sent[2]).toMatchObject({ path: '/plavost/h5/open', region: 'r', timezone: '+6', url_from: 'r' });
  expect(JSON.parse(sent[2].userinfo)).toMatchObject({ browser: 'Safari', fbp: 'p', querystring: { q: '%20' } });
});
