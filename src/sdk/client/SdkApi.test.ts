/*
 * Checks what the SDK's calls send to a faked service and what the caller hears back, from the
 * refusals before the start to the renewal of a session. `ask` waits and gives the list of
 * answers, so a list of one shows that the call was answered just once, and an empty one that
 * nothing came. `begin` gives its list at once, to be filled later. The service's `replies` and
 * `faults` are set by path.
 */
import { expect, test } from 'vitest';
import { clock } from '#engine';
import { makeClient, startClient } from '../../../tests/hosts/client.ts';
import { expectErrors } from '../../../tests/log.ts';
import { omit } from './values.ts';

test('before the start, and without an address, nothing is sent', async () => {
  expectErrors('平台有误');
  const { ask, init, fake } = await makeClient();
  const m = '非法调用！请确认 getGameConf 在初始化回调之后调用！';
  expect(await ask('getGameConfByNetwork')).toEqual([{ fail: { c: 10013, m } }]);
  expect(await ask('request', { url: '/api/x' })).toMatchObject([{ fail: { c: 10014 } }]);
  await init({ host: '' });
  expect(fake.called('request')).toEqual([]);
});

test.each([
  [
    'updateRankInfo',
    { group: 'g', score: 0, other: 1 },
    'game/world-rank-info',
    { group: 'g', score: 0 },
    'req_id token',
  ],
  ['setUserPartialAsset', { partialAsset: 1 }, 'user/partial_asset/set', { partial_asset: 1 }, 'token'],
  [
    'getInviteRecords',
    { page: 0, loc: 'l', start_timestamp: 0 },
    'user/invite_records',
    { page: 0, loc: 'l' },
    'req_id token',
  ],
  ['getJsonConf', { any: 1 }, 'game/json_conf', { any: 1 }, 'req_id token'],
  ['getIpAndRegion', {}, 'ip_region', {}, 'req_id'],
  ['request', { method: 'POST', url: '/api/own', crypto: true, data: { a: '镇' } }, 'own', { a: '镇' }, 'token'],
] as const)('%s sends its own fields and no others', async (name, options, path, fields, added) => {
  const { service, ask } = await startClient();
  service.replies[path] = 'data';
  expect(await ask(name, options)).toEqual([{ success: 'data' }]);
  const [body] = service.bodies(path);
  // What the client adds itself is taken off first, leaving the caller's fields. A 0 in `score` or
  // `page` must survive, and so must the Chinese character in the enciphered request.
  expect(omit(body, 't', 'req_id', 'token')).toEqual(fields);
  expect(['req_id', 'token'].filter(name => body[name]).join(' ')).toBe(added);
});

test.each([
  [7, { c: 7 }],
  ['garble', { c: 900001 }],
  ['cut', { errMsg: 'request:fail TypeError' }],
  ['silence', { errMsg: 'request:fail TimeoutError' }],
] as const)('a failure is told once, as a failure: %s', async (fault, error) => {
  const { fake, service, ask } = await startClient();
  // A service that stays silent fails the call only when the host's patience ends, so that is cut
  // short for the test.
  if (fault === 'silence') fake.patience = 50;
  service.faults['game/add_daily_sign'] = fault;
  expect(await ask('addDailySign')).toMatchObject([{ fail: error }]);
});

test('a count may be 0, a time must be a time, and a caller who throws hears no failure besides', async () => {
  expectErrors('my own');
  const { sdk, service, ask } = await startClient();
  service.replies['lottery/get_daily_count'] = 0;
  expect(await ask('getDailyCount')).toEqual([{ success: 0 }]);
  expect(await ask('dailySignInfo')).toEqual([{ success: { c: 0 } }]);
  // With no reply set the service answers `{ c: 0 }`, which passes for the sign-in info above but
  // not for a time.
  expect(await ask('getServeTime')).toEqual([{ fail: { c: 0 } }]);
  service.replies.timestamp = '3600';
  expect(await ask('getServeTime')).toEqual([{ success: '3600' }]);
  service.faults = { timestamp: 5, ip: 5, req_info: 5 };
  expect([await ask('getServeTime'), await ask('getClientIp')]).toMatchObject(Array(2).fill([{ fail: { c: 5 } }]));
  expect([await sdk.getTest(), await sdk.TestCrypto({ a: 1 })]).toEqual([undefined, { c: 0 }]);
  const success = () => {
    throw new Error('my own');
  };
  expect(await ask('dailySignInfo', { success })).toEqual([]);
});

test('only the same request to a guarded path, within a second and while it is under way, is dropped', async () => {
  const { begin, ask, fake } = await startClient();
  const request = (url: string, loc = 'a') => ({ method: 'POST', url: `/api/${url}`, crypto: true, data: { loc } });
  const video = request('video/request_video');
  // `begin` doesn't wait, so these overlap. The second video request repeats the first and gets no
  // answer at all, while `own` is not guarded and both go through.
  const heard = [video, video, request('own'), request('own')].map(it => begin('request', it));
  // A full second later the same request passes again, though the first is still under way. Other
  // data makes it another request.
  clock.advance(1000);
  heard.push(begin('request', video), begin('request', request('video/request_video', 'b')));
  await fake.idle();
  // The same again with no time gone by, but the one before it has been answered, so it passes.
  heard.push(await ask('request', request('video/request_video', 'b')));
  expect(heard.map(answers => answers.length)).toEqual([1, 0, 1, 1, 1, 1, 1]);
});

test('an expired session fails its request and is renewed for the next, with three tries of the host', async () => {
  const { sdk, fake, service, ask } = await startClient();
  const expire = async () => {
    await expect(sdk.instance.api.recommendTicket({} as never)).rejects.toMatchObject({ c: 12004 });
    // The renewal runs on behind the failed request and must end before its logins are counted.
    await fake.idle();
  };
  service.faults['recommend/mp_ticket'] = 12004;
  fake.refusals.login = {};
  await expire();
  // One login from the start, three from the renewal.
  expect(fake.called('login')).toHaveLength(1 + 3);
  fake.refusals = {};
  await expire();
  expect(fake.stored.user.token).toBe('secretToken1r');
  expect(await ask('addDailySign')).toEqual([{ success: { c: 0 } }]);
});

test('a session that is too short enciphers nothing', async () => {
  expectErrors('session不存在');
  const { sdk, ask } = await startClient();
  // Replaces the session that the start brought, so the failure comes from its length and not from
  // a missing start.
  sdk.instance.config.setHttpSession('short');
  expect(await ask('addDailySign')).toMatchObject([{ fail: { c: 10015 } }]);
});
