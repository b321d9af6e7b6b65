/*
 * Checks that no answer to a login, however late, wrong or absent, leaves the player stuck before
 * the hall. Mini-game hosts are spoiled through the fake host and the service, the native client
 * through the init of its ZindoSDK. A launch must end in the hall or, where the login fails, in a
 * dialog that leads there once the fault is gone. The last test covers pages that lack what their
 * edition needs.
 */
import { expect, test } from 'vitest';
import { clock } from '#engine';
import { playEdition } from '../../../tests/hosts/edition.ts';
import { type FakeHost, type Fields, fakeHost } from '../../../tests/hosts/fakeHost.ts';
import { type Service, startService } from '../../../tests/hosts/service.ts';
import { allowErrors, expectErrors } from '../../../tests/log.ts';

const login = 'auth/toutiao/login_v2';
/**
 * Nearly every field has the wrong shape, such as a text where a list belongs.
 */
const odd = { user_labels: { 0: 'TESTER' }, game_conf: 'none', loc_conf: [null, 7], ad_conf: {}, share_conf: 'none' };
/**
 * Calls success on the game's clock, not in real time; without an answer it hands over undefined.
 */
const after = (seconds: number, answer?: object) => (options: Fields) =>
  void clock.after(1000 * seconds, () => options.success(answer));
/** The service hears what goes to these paths, and never replies. */
const mute = ({ host }: FakeHost, ...paths: string[]) => {
  // The old function is taken out first, since the new one would otherwise call itself. A matching
  // address stops at some() and isn't passed on.
  const { request } = host;
  host.request = (options: Fields) => paths.some(path => options.url.includes(path)) || request(options);
};

/**
 * The host throws here instead of answering, and the launch must still reach the hall.
 */
const refuseLaunchOptions = ({ host }: FakeHost) => {
  allowErrors('not now');
  host.getLaunchOptionsSync = () => {
    throw new Error('not now');
  };
};

/** How host and service may answer a login, and what is logged when that leads to the dialog instead of the hall. */
const answers: [how: string, logged: string, spoil: (fake: FakeHost, service: Service) => unknown][] = [
  ['good', '', () => {}],
  ['slow', '', ({ host }) => (host.login = after(6, { code: 'c' }))],
  ['empty', '', ({ host }) => (host.login = after(0))],
  ['refused', 'tt.login 12001 {"errMsg":"no"}', ({ refusals }) => (refusals.login = { errMsg: 'no' })],
  ['silent', 'tt.login 12001', ({ silent }) => silent.push('login')],
  ['silent about the network', '', ({ silent }) => silent.push('getNetworkType')],
  ['silent in everything', 'tt.login 12001', ({ silent }) => silent.push('login', 'getNetworkType', 'request')],
  ['refused by the service', 'login_v3 7', (_, { faults }) => (faults[login] = 7)],
  ['never heard of at the service', 'login_v3 500', fake => mute(fake, login)],
  ['a text at the service', 'login_v3 500', (_, { replies }) => (replies[login] = 'fine')],
  ['odd at the service', '', (_, { account }) => (Object.assign(account, { asset: 'none' }).conf = odd)],
  ['good, and the host will not tell how it was launched', '', refuseLaunchOptions],
  ['good, and nothing more is answered', '', fake => mute(fake, 'share/params', 'invite/bind', 'stat/event')],
];

// Three hosts with 13 answers each make 39 launches. An empty logged text stands for the hall, any
// other for the dialog.
test.each((['tt', 'ks', 'wx'] as const).flatMap(name => answers.map(answer => [name, ...answer] as const)))(
  'when the login of %s is %s, the hall or the dialog that leads there comes within 15 seconds',
  async (name, how, logged, spoil) => {
    if (logged) expectErrors(`登录失败 ${logged}`);
    if (how === 'odd at the service') expectErrors('game_conf == null');
    // On tt and ks the refusal also brings an error that begins with "login ".
    if (how === 'refused' && name !== 'wx') expectErrors(/^login /);
    const service = await startService();
    const fake = fakeHost({ service: service.url });
    // Kept from before the spoiling, to be put back for the second try.
    const { login: goodLogin, request } = fake.host;
    spoil(fake, service);
    const game = await playEdition(name, { fake, page: { [name]: fake.host }, point: { task: 13 } });
    const hasHall = () => game.isShown('HallTopUIView');
    const hasDialog = () => fake.called('showModal').length > 0;
    // Stops at the first sign of either end, so a login that takes 6 seconds still fits into the
    // 15.
    for (let left = 15; left > 0 && !hasHall() && !hasDialog(); left -= 0.5) await game.run(0.5);
    // Exactly one of the two must have come.
    expect([hasHall(), hasDialog()]).toEqual([!logged, !!logged]);
    if (!logged) return;

    // Heals all that a case may have spoiled: the host's functions, its refusals and silences, and
    // the service's faults and replies. Only then does a confirmed dialog lead to the hall.
    Object.assign(fake.host, { login: goodLogin, request });
    Object.assign(fake, { refusals: {} }).silent.length = 0;
    Object.assign(service, { faults: {}, replies: {} });
    fake.answers.showModal = { confirm: true };
    await game.reachHall();
  },
);

// The dialog must not come back during the prologue: after 30 seconds it has been shown once. The
// host is healed before the prologue is finished, so the dialog that follows, now confirmed, leads
// to the hall.
test('who closes the dialog plays the prologue in peace, and sees it again at its end', async () => {
  expectErrors('登录失败');
  allowErrors('login ');
  const fake = fakeHost({ service: (await startService()).url });
  fake.refusals.login = {};
  const point = { storage: { StoryPlotDataMgr: '' } };
  const game = await playEdition('ks', { fake, page: { ks: fake.host }, point });
  await game.run(30);
  expect([game.isShown('StoryPlot1'), fake.called('showModal').length]).toEqual([true, 1]);
  fake.refusals = {};
  fake.answers.showModal = { confirm: true };
  await game.tap('btnFinishPlot');
  await game.reachHall();
});

/**
 * What a sound native client hands to success.
 */
const ready = { conf: {}, userConf: { conf: { game_conf: [] } } };
const crash = () => {
  throw new Error('broken');
};
// Every case ends in the hall, even a refusal or a crash, since the Android game can be played
// without the client's answer; the cases differ in what is logged.
test.each<[how: string, logged: string, init: (options: Fields) => unknown]>([
  ['slow', '', after(6, ready)],
  ['refused', '初始化失败', ({ fail }) => clock.after(0, fail)],
  ['silent', '', () => {}],
  ['given within the call', '', ({ success }) => success(ready)],
  ['a crash', '初始化失败', crash],
  ['odd', 'game_conf == null', after(0, { conf: {}, userConf: { conf: odd, asset: 'none' } })],
])('when the start of the native client is %s, the hall comes within 15 seconds', async (_, logged, init) => {
  if (logged) expectErrors(logged);
  const game = await playEdition('android', { page: { ZindoSDK: { init } }, point: { task: 13 } });
  await game.run(15);
  expect(game.isShown('HallTopUIView')).toBe(true);
});

// One case for each way to fail: no host object, a sub-edition that needs the object of ks and not
// one of its own name, a host object with the wrong browser name, and no native SDK.
test.each([
  ['tt', 'tt', { tt: undefined }],
  ['ks_pesk', 'ks', {}],
  ['wx', 'userAgent "MiniGame"', { wx: fakeHost({}).host, navigator: { userAgent: 'Browser' } }],
  ['android', 'ZindoSDK', {}],
] as const)('on a page of %s without %s the launch picture says so', async (name, missing, page) => {
  expectErrors(`The page lacks ${missing}`);
  allowErrors('checkLaunchOptionsSync', '日志SDK初始化失败');
  const game = await playEdition(name, { page });
  await game.run(15);
  expect(game.text('labHint')).toBe(`这个页面缺少 ${missing}\n进不了小镇`);
});
