/*
 * Plays the start of a client against a made-up host and service and checks what the player, the
 * service and the log get to hear. Most tests make a client, spoil or prepare the host or the
 * service, then run `init` and look at the recorded calls. The clock is moved by hand, so waiting
 * takes no real time. A service or a store handed on to a second client stands for a later start
 * on the same device.
 */
import { expect, test } from 'vitest';
import { clock } from '#engine';
import { makeClient, noon, putOnPage, startClient } from '../../../tests/hosts/client.ts';
import { expectErrors, logged } from '../../../tests/log.ts';
import { omit } from './values.ts';

const login = 'auth/toutiao/login_v2';

test('a first start logs in, tells where the player came from, and keeps its secrets out of the log', async () => {
  // Each field tries a rule of its own: the line break would begin another header, the snow sign
  // isn't ASCII, `ad_params` belongs in the login body but not in the headers, and `videoTopics`
  // is dropped altogether.
  const query = { channel_class: 'a\r\nevil: 1', channel_entry: '雪 1', ad_params: 'ad', videoTopics: 'x', loc: '镇' };
  const launch = { scene: '7', query, referrerInfo: { from: '❄️' } };
  const { sdk, fake, service, init } = await makeClient({ launch });
  // Makes the service report a new player, which the `__reg` in the time event below depends on.
  service.account.register = 1;
  sdk.showConsole(true);
  const steps: number[] = [];
  const heard = await init({ onLoadProgress: (step: number) => steps.push(step) });

  expect(heard).toMatchObject([{ success: { userConf: { hashed_uid: 'u1' }, archive: { version: 5 } } }]);
  expect(heard[0].success.launchOptions.query).not.toHaveProperty('videoTopics');
  expect(steps).toEqual([1, 2, 3, 4, 8, 9, 10, 11, 12, 18, 21, 22, 23]);
  expect(service.heard[0]).toMatchObject({
    path: login,
    body: { code: 'a&b=c', anonymous_code: 'anon', ad_params: 'ad', t: noon / 1000 },
    headers: { platform: 'android', model: '%E9%9B%AA%201', scene: '7', 'app-ver': '1.2' },
  });
  const { headers } = service.heard[0];
  // Here the space stays and only the sign is encoded, while the model above went through the full
  // encoding and has `%20`.
  expect([headers['channel-class'], headers['channel-entry']]).toEqual(['aevil: 1', '%E9%9B%AA 1']);
  expect(JSON.parse(headers['mp-query'])).toEqual(omit(query, 'ad_params', 'videoTopics'));
  expect(JSON.parse(headers['referrer-info'])).toEqual(launch.referrerInfo);
  expect(service.bodies('game/invite/bind')).toMatchObject([{ scene: '7', query: { loc: '镇' } }]);
  expect(service.events('TIME_COST')).toMatchObject([{ action: 'sdk_init__reg' }]);
  expect(fake.stored.user).toEqual({ token: service.token, session: service.session, code: 'a&b=c' });
  // Shows that storing the user was logged at all; without this, the missing secret in the next
  // check would prove little.
  expect(logged.join()).toContain('saveStorage:user');
  expect(logged.join()).not.toContain('secret');
});

// The last column is the way the start went, as told in its time event: `__cs` with the stored
// session, `__login` with a new login.
test.each([
  ['both accept it', {}, 'sdk_init__cs'],
  ['the service has forgotten it', { token: 'other' }, 'sdk_init__login'],
  ['it has no time left', { replies: { 'auth/check_session/v2': { ttl: 0 } } }, 'sdk_init__login'],
  ['the host refuses it', {}, 'sdk_init__login'],
])('a stored session, when %s', async (how, change, way) => {
  const first = await startClient();
  // Takes over the first client's service and store, so this start finds a session that was really
  // given out.
  const { fake, service, init } = await makeClient({ service: first.service, stored: first.fake.stored });
  Object.assign(service, change);
  // The title steers the test: only the case with "host" in its name makes the host refuse, so
  // renaming a case can change what it tries.
  if (how.includes('host')) fake.refusals.checkSession = {};
  expect(await init()).toMatchObject([{ success: { userConf: { token: service.token } } }]);
  expect(service.events('TIME_COST')).toMatchObject([{ action: way }]);
  expect(fake.called('login')).toHaveLength(way === 'sdk_init__cs' ? 0 : 1);
});

type Client = Awaited<ReturnType<typeof makeClient>>;
// The middle column ends the dialog's text and the logged error. A refusal keeps the service's
// code, and a body that can't be deciphered gives the cipher's own 900001.
test.each<[string, string, (client: Client) => unknown]>([
  ['a refusal', 'login_v3 10009', ({ service }) => (service.faults[login] = 10009)],
  ['a body in another key', 'login_v3 900001', ({ service }) => (service.faults[login] = 'garble')],
  ['a broken line', 'login_v3 500', ({ service }) => (service.faults[login] = 'cut')],
  ['no network', 'login_v3 500', ({ fake }) => (fake.refusals.request = {})],
  ['a reply without settings', 'login_v3 500', ({ service }) => (service.replies[login] = { token: 't' })],
  ['a reply without a token', 'login_v3 500', ({ service }) => (service.replies[login] = { conf: {} })],
  ["the host's refusal", 'tt.login 12001', ({ fake }) => (fake.refusals.login = {})],
])('after %s only the button of the dialog tries again', async (_, code, spoil) => {
  expectErrors(`登录失败 ${code}`);
  const client = await makeClient();
  const { fake, service, init } = client;
  // Spoils the client before `init`, so the very first login meets the fault.
  spoil(client);
  let isBusy = true;
  const heard = await init({ isBusy: () => isBusy });
  expect([fake.called('login').length, fake.stored.user]).toEqual([1, undefined]);

  // Moves the clock on, then lets the work that has come due finish.
  const wait = (seconds: number) => {
    clock.advance(1000 * seconds);
    return fake.idle();
  };
  // who has closed the dialog sees it again once he can't go on
  for (let i = 0; i < 3; i++) await wait(3);
  // Nine seconds have passed while the player was busy, and the dialog hasn't come back.
  expect(fake.called('showModal')).toHaveLength(1);
  isBusy = false;
  await wait(3);
  const content = expect.stringMatching(`\r\n${code}$`);
  expect(fake.called('showModal')).toMatchObject(Array(2).fill({ title: '登录失败', content }));
  // Showing the dialog again is no new try: there is still one login, and the game has heard
  // neither success nor failure.
  expect([fake.called('login').length, heard]).toEqual([1, []]);
  // Mends every fault at the moment the button is pressed, so the try that follows can succeed.
  fake.answers.showModal = () => {
    [service.faults, fake.refusals, service.replies[login]] = [{}, {}, undefined];
    return { confirm: true };
  };
  await wait(3);
  expect(heard).toEqual([{ success: expect.anything() }]);
  // `a&b` is the beginning of the host's login code, which must stay out of the log like the
  // token.
  expect(logged.join()).not.toMatch(/secret|a&b/);
});

test('outside a mini-game nothing is sent, and the start says nothing', async () => {
  expectErrors('平台有误');
  const { fake, init, ask } = await makeClient();
  // With this user agent the settings return before a host is set, so a request is refused with
  // 10014 and never gets to the host.
  putOnPage({ navigator: { userAgent: 'Browser' } });
  expect(await init()).toEqual([]);
  expect(await ask('getServeTime')).toMatchObject([{ fail: { c: 10014 } }]);
  expect(fake.calls).toEqual([]);
});

// The columns are the account the service gives, what the host refuses, and what `onAuthorizeInfo`
// is told. The fresh profile was authorized 1000 seconds before the test's noon.
test.each([
  ['fresh', { userinfo_status: 1, last_auth_time: noon / 1000 - 1000 }, {}, [{ userinfo_status: true }]],
  ['missing', {}, {}, [{ avatarUrl: 'a', userinfo_status: false }]],
  ['refused', {}, { getUserInfo: {}, authorize: {} }, []],
  ['behind settings that fail', {}, { getSetting: {} }, []],
  ['that of nobody', { user_type: 'anonymous' }, {}, []],
])('the player gets in with a profile that is %s', async (how, account, refusals, told) => {
  const { sdk, fake, service, init } = await makeClient();
  Object.assign(service.account, account);
  Object.assign(fake, { refusals }).answers.getUserInfo = { rawData: 'raw', userInfo: { avatarUrl: 'a' } };
  sdk.addUserInfoButton(true);
  const profiles: unknown[] = [];
  // Takes `success` out of the first answer in every case, so a failing profile must not keep the
  // player out.
  const [{ success }] = await init({ onAuthorizeInfo: (profile: unknown) => profiles.push(profile) });
  expect(profiles).toEqual(told);
  expect(success.userConf.avatarUrl).toBe(how === 'missing' ? 'a' : undefined);
});

test('after two starts, leaving and coming back are still told once each', async () => {
  const { sdk, fake, service, init, raise } = await startClient();
  // The second start could add the host's listeners again; the single events below show that each
  // is told once.
  await init();
  // Forgets the requests of both starts, so that the counts below hold only what the raised events
  // cause.
  service.heard.length = 0;
  sdk.recordLoadingTimeStart();
  await raise('Hide', { mode: 'close' });
  expect(service.events('TIME_COST')).toMatchObject([{ action: 'loading_1st', ext: { res: 4 } }]);
  expect(service.events('ACTIVE_TIME')).toMatchObject([{ action: 'exit' }]);

  await raise('Show', { scene: '1' });
  await raise('Show', { scene: '9', query: '{"a":1}' });
  // The query was raised as JSON text and reaches the service as an object, under the scene of the
  // latest return.
  expect(service.heard.at(-1)).toMatchObject({ headers: { scene: '9' }, body: { query: { a: 1 } } });
  expect([sdk.getScene(), service.bodies('game/invite/bind').length]).toEqual(['9', 2]);
  fake.answers.showModal = { confirm: true };
  await raise('UpdateReady');
  expect(fake.called('applyUpdate')).toHaveLength(1);
});

test("a real name is asked for once on a device, and told without the player's token", async () => {
  const { fake, service, init } = await makeClient();
  fake.refusals.authenticateRealName = { errCode: 2 };
  await init({ isShowRealNameVerify: true });
  // Both starts share a service and a store, so the single report covers the two together. The
  // comparison is exact: a token in the body would fail it.
  await (await makeClient({ service, stored: fake.stored })).init({ isShowRealNameVerify: true });
  expect(service.bodies('stat/report_debug_info')).toEqual([
    { info: { errCode: 2, report_key: 'check_realname' }, req_id: expect.any(String), t: noon / 1000 },
  ]);
});
