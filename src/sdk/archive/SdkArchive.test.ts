/*
 * Plays a client against a faked host and service and checks which save wins, the device's or the
 * service's, and when one is uploaded. Time is moved with `clock.advance`, and the bodies that
 * reached the upload path are the evidence. The later tests cover an archive that the login left
 * out and a profile that the player refused.
 */
import { expect, test } from 'vitest';
import { clock } from '#engine';
import { makeClient, startClient } from '../../../tests/hosts/client.ts';

const uploads = 'user/asset/update';

test('an update goes up every thirty seconds, when it is forced, or when the game leaves the screen', async () => {
  const { service, ask, raise } = await startClient();
  const update = async (seconds: number, version: number, more = {}) => {
    clock.advance(seconds * 1000);
    // 1 when the update was sent and answered, 0 when it only stayed on the device and the call
    // got no answer.
    return (await ask('updateUserArchive', { version, ext: { version }, ...more })).length;
  };
  expect([await update(0, 6), await update(10, 7)]).toEqual([1, 0]);
  // Leaving uploads version 7 and restarts the thirty seconds, so 8 comes too early at 29. The
  // forced 9 restarts them again: 10 comes after 29 and waits, 11 a second later makes 30 and goes
  // up.
  await raise('Hide');
  const snapshot = { force: true, takeSnapshot: true, snapshotRemark: 'r' };
  expect([await update(29, 8), await update(0, 9, snapshot), await update(29, 10), await update(1, 11)]).toEqual([
    0, 1, 0, 1,
  ]);
  expect(service.bodies(uploads).map(it => [it.version, it.snapshot_remark].join())).toEqual([
    '6,',
    '7,',
    '9,r',
    '11,',
  ]);
  expect(await ask('getUserArchive')).toEqual([{ success: { version: 11, ext: { version: 11 } } }]);
});

const copy = (version: number, hashed_uid = 'u1') => JSON.stringify({ version, ext: 'local', hashed_uid });
test.each([
  ['a newer one wins', copy(7), 5, true],
  ['any wins over none', copy(0), 0, true],
  ['one as old loses', copy(5), 5, false],
  ["another player's loses", copy(7, 'u2'), 5, false],
  ['a broken one is none', '{"vers', 5, false],
])('of the copy on the device, %s', async (_, archiveInfo, version, wins) => {
  const { service, init } = await makeClient({ stored: { archiveInfo, last_update_timestamp: 12.7 } });
  service.account.asset = { version, ext: 'cloud' };
  const [{ success }] = await init();
  // The same object, since the merge writes into the archive it was given.
  expect(success.archive).toBe(success.userConf.asset);
  expect(success.archive).toMatchObject(wins ? { ext: 'local', last_update_timestamp: 12 } : { ext: 'cloud' });
  // A winning copy goes up once, a losing one not at all.
  expect(service.bodies(uploads)).toHaveLength(+wins);
});

test("another player's copy doesn't go up when the game leaves the screen", async () => {
  const { service, raise } = await startClient({ stored: { archiveInfo: copy(7, 'u2') } });
  await raise('Hide');
  expect(service.bodies(uploads)).toEqual([]);
});

test('where the login brings no archive it is fetched, and the game starts even when that fails', async () => {
  const { service, init } = await makeClient();
  service.account.asset = undefined;
  service.replies['user/asset'] = { version: 3 };
  expect((await init())[0].success.archive).toEqual({ version: 3 });
  service.faults['user/asset'] = 1;
  expect((await init())[0].success.archive).toEqual({});
});

test('a refused profile leads to the settings, and fails when it stays refused', async () => {
  const { fake, service, ask } = await startClient();
  fake.refusals.getUserInfo = {};
  // The settings are opened but grant nothing here, so the host isn't asked for the profile again.
  expect(await ask('getTTUserInfo')).toEqual([{ fail: { m: '用户未同意授权' } }]);
  fake.answers.openSetting = () => {
    fake.refusals = {};
    return { authSetting: { 'scope.userInfo': true } };
  };
  // A fault at this path must not keep the answer of `user/info` from the caller.
  service.faults['auth/toutiao/authorize'] = 1;
  service.replies['user/info'] = 'me';
  expect(await ask('getTTUserInfo')).toEqual([{ success: 'me' }]);
});
