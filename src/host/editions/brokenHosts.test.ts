/*
 * Breaks a host's functions one at a time and checks that the game copes. Both tests launch the
 * game on a fake host with a local service, and take host and fault from one table. The first lets
 * a sound launch show which functions are read, then launches anew for each of them with that one
 * spoiled. The second keeps a single game running, and spoils and restores the functions in turn
 * while it makes wishes.
 */
import { expect, test } from 'vitest';
import { clock } from '#engine';
import { qel, tbl } from '#framework';
import { AdConst } from '#host';
import { playEdition } from '../../../tests/hosts/edition.ts';
import { type FakeHost, type Fields, fakeHost } from '../../../tests/hosts/fakeHost.ts';
import { type Service, startService } from '../../../tests/hosts/service.ts';
import { allowErrors, logged } from '../../../tests/log.ts';
import type { HostName } from '../runtime.ts';

/** What may be wrong with one function of a host. */
const faults = {
  // Each fault gets the host's own function and answer, and returns what takes its place; here the
  // place stays empty, so a plain call throws a TypeError.
  missing: () => undefined,
  throwing: () => () => {
    throw new Error('broken');
  },
  // Neither success nor fail is ever called, so the game has to go on without the host's word.
  silent: () => () => undefined,
  /** It answers within the call; what has no such answer does as ever. */
  hasty:
    (own: (...args: Fields[]) => unknown, answer: Fields = {}) =>
    (...args: Fields[]) =>
      args[0]?.success ? args[0].success(answer) : own(...args),
};
const hosts = [
  ['tt', 'missing'],
  ['tt', 'throwing'],
  ['tt', 'silent'],
  ['tt', 'hasty'],
  ['ks', 'throwing'],
  ['ks', 'silent'],
  ['wx', 'throwing'],
] as const;

/**
 * Both ends are 13, the task at which the launch below starts.
 */
const range = { winCountFrom: 13, winCountTo: 13 };
const value = { isOpen: 1, unComShortcut: range, comShortcutForKs: range };
const conf = { game_conf: [{ key: 'ComShortcutAuto', isOpen: 1, value }] };

/**
 * The spoiling comes before the page takes fake.host, so the game meets the changed host from its
 * first call, and spoil may even put another object in its place.
 */
const launch = async (name: HostName, { url }: Service, spoil?: (fake: FakeHost) => unknown) => {
  const fake = fakeHost({ service: url });
  fake.answers.system = { appName: 'Douyin' };
  spoil?.(fake);
  const game = await playEdition(name, { fake, page: { [name]: fake.host }, point: { task: 13 } });
  return { fake, game };
};

/** Where the host's exceptions must not get to. */
const harmed = () => logged.filter(line => /^(Making |A listener |A delayed |\w+\.\w+ failed)/.test(line));

test.each(hosts)('on %s no function that is %s keeps the hall from coming, or the next task', async (name, fault) => {
  allowErrors('');
  const service = await startService(conf);
  const play = async (spoil: (fake: FakeHost) => unknown): Promise<string> => {
    const { fake, game } = await launch(name, service, spoil);
    const hasDialog = () => fake.called('showModal').length > 0;
    // At most 30 steps of half a second, cut short by the hall or the dialog.
    for (let left = 15; left > 0 && !game.isShown('HallTopUIView') && !hasDialog(); left -= 0.5) await game.run(0.5);
    if (!game.isShown('HallTopUIView')) return hasDialog() ? 'dialog' : 'nothing';
    // With all parts of task 13 able to finish, the end of the story talk should lead to task 14.
    for (const id of tbl.MainTaskTable.findById(13)!.miniTaskIdList!)
      qel.MainTaskMgr.getMiniTaskById(id)!.isTaskCanFinish = () => true;
    qel.EventLemb.emit('StoryTalkFinishLazy', 1);
    for (const event of ['Hide', 'Show']) fake.emit(event, {});
    await game.run(0.25);
    return `task ${qel.MainTaskMgr.getCurrMainTaskId()}`;
  };

  const asked = new Set<string>();
  // Set.add returns the set, which is truthy, so the read goes on to the real function. A function
  // counts as asked when it is read, even if it isn't called.
  const note = (fake: FakeHost) => {
    const { host } = fake;
    fake.host = new Proxy(host, { get: (_, key: string) => asked.add(key) && host[key] });
  };
  const goal = await play(note);
  // The sound run must reach task 14 itself, or the comparisons below would mean nothing. That
  // checkShortcut was read shows that the configured shortcut came into play on tt and ks.
  expect([goal, asked.has('checkShortcut')]).toEqual(['task 14', name !== 'wx']);
  const ends: Fields = {};
  for (const key of asked) {
    // A fresh game for each function keeps the faults from adding up.
    const end = await play(({ host, answers }) => (host[key] = faults[fault](host[key], answers[key])));
    if (end !== goal) ends[key] = end;
  }
  // nobody gets in without these: he can try again
  expect(ends).toEqual({ request: 'dialog', ...(fault !== 'hasty' && { login: 'dialog' }) });
  expect(harmed()).toEqual([]);
});

test.each(hosts)(
  'on %s with one function %s every wish has its answer, and the next one is granted',
  async (name, fault) => {
    allowErrors('');
    const { fake, game } = await launch(name, await startService(conf));
    await game.reachHall();
    const { host, answers } = fake;
    const { Platform, RecordScreenLemb, RecorderLemb, SystemLemb, WalfareLemb } = qel;
    // Gives the last answer heard, or undefined if there was none, which is not the same as a
    // refusal. Without an answer the clock jumps three minutes, so that time limits can run out
    // before the next wish.
    const watch = async () => {
      const heard: boolean[] = [];
      qel.AdLemb.requireShowVideoAd({ type: AdConst.Type.StoreRefresh, callback: isDue => heard.push(isDue) });
      await game.run(0.25);
      fake.emit('videoClose', { isEnded: true });
      await game.run(0.25);
      if (!heard.length) clock.advance(180_000);
      return heard.at(-1);
    };
    const unanswered: string[] = [];
    // Besides the host itself, the objects that it hands out for videos and recording have
    // functions to spoil.
    for (const part of [host, host.createRewardedVideoAd({}), host.getGameRecorderManager()])
      for (const [key, own] of Object.entries<any>(part)) {
        part[key] = faults[fault](own, answers[key]);
        RecordScreenLemb.startRecordVideo();
        RecordScreenLemb.stopRecordVideo();
        RecordScreenLemb.shareVideo();
        Platform.shake();
        Platform.showConfirmView('', '');
        RecorderLemb.reportScene({ sceneId: 1 });
        SystemLemb.copy('');
        WalfareLemb.isSupport();
        WalfareLemb.navigateToScene();
        // While the function is broken, false is answer enough; once it is restored, the next
        // video must pay.
        if ((await watch()) === undefined) unanswered.push(key);
        part[key] = own;
        if (!(await watch())) unanswered.push(`${key}, later`);
      }
    expect([unanswered, harmed()]).toEqual([[], []]);
  },
);
