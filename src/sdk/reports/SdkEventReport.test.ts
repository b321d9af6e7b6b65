/*
 * Drives the event reports through a started client and checks what the service gets, what is
 * refused and what is logged. `ask` gives back the answers a call received, so an empty list means
 * it was left unanswered. Time is moved with `clock.advance`, which makes the expected durations
 * exact.
 */
import { expect, test } from 'vitest';
import { clock } from '#engine';
import { makeClient, noon, startClient } from '../../../tests/hosts/client.ts';
import { expectErrors, logged } from '../../../tests/log.ts';

test('a visit of a module has one session, and counts its seconds from the entry', async () => {
  const { service, ask } = await startClient();
  await ask('reportModuleEnter', { module: 'm' });
  clock.advance(1234);
  // The second 9 comes after 10, so it warns twice, for the order and for the repeat, yet all
  // three actions are still sent.
  for (const index of [9, 10, 9]) await ask('reportModuleAction', { module: 'm', index });
  await ask('reportModuleExit', { module: 'm' });
  // No entry was made for this module, so its event has a duration of 0 and a session of its own,
  // the second in the set below.
  await ask('reportModuleAction', { module: 'other', index: 99 });
  const events = service.events('MODULE_EVENT');
  expect(events.map(it => `${it.action} ${it.duration}`).join()).toBe(
    'ENTER 0,ACTION_09 1.23,ACTION_10 1.23,ACTION_09 1.23,EXIT 1.23,ACTION_99 0',
  );
  expect(new Set(events.map(it => it.mod_session)).size).toBe(2);
  expect(logged).toEqual(['事件的顺序不是递增的 m', '事件的打点重复了 m', '没有调用 enter 事件 other']);
});

test.each([
  ['reportModuleEnter', { module: 'a-b' }, 1],
  ['reportModuleAction', { module: 'm', index: 100 }, 2],
  ['reportModuleAction', { module: 'm', index: 0 }, 2],
  ['recordLoadingTimeEnd', {}, 10016],
  ['recordTimeCostEnd', { action: 'a' }, 10016],
] as const)('%s refuses %j', async (name, options, c) => {
  const { service, ask } = await startClient();
  expect([await ask(name, options), service.heard]).toMatchObject([[{ fail: { c } }], []]);
});

test('what the service does not want to hear is dropped without an answer', async () => {
  expectErrors('guide_id 处在', 'stage 处在', 'module 处在');
  // With these lists 3, 5 and 7 are dropped, while 6 and the string '7' go out, and so does 1 in
  // spite of the pair [0, 2].
  const lists = {
    ignore_new_user_guide: [[3, 5], 7, [0, 2]],
    ignore_stage: [[3007, 999_999_999]],
    ignore_module_events: ['m'],
  };
  const game_conf = Object.entries(lists).map(([key, list]) => ({ key, value: { [key]: list } }));
  const { service, ask } = await startClient({ conf: { game_conf } });
  for (const guide_id of [1, 3, 5, 6, 7, '7']) await ask('reportUserGuide', { guide_id });
  expect([await ask('reportEnterStage', { stage: 3007 }), await ask('reportModuleExit', { module: 'm' })]).toEqual([
    [],
    [],
  ]);
  await ask('reportEndStage', { stage: 3006, status: 0, costTime: 4 });
  expect(service.events('USER_ACTION').map(it => it.ext)).toEqual([
    ...[1, 6, '7'].map(guide_id => ({ guide_id })),
    { stage: 3006, status: 0, cost_t: 4, extra: {} },
  ]);
});

test('a loading time is told once, and a later load is remembered as not the first', async () => {
  const { sdk, service, ask, raise } = await startClient();
  sdk.recordLoadingTimeStart();
  clock.advance(2500);
  await ask('recordLoadingTimeEnd', { isFirstLoad: false, result: 0 });
  // The load has already ended, so this Hide adds no event; the next one finds an open start and
  // closes it with a `res` of 4.
  await raise('Hide');
  sdk.recordLoadingTimeStart();
  await raise('Hide');
  expect(service.events('TIME_COST')).toMatchObject([
    { timestamp: noon / 1000, action: 'loading_2nd', ext: { cost: 2.5, res: 0 } },
    { action: 'loading_2nd', ext: { res: 4 } },
  ]);
});

test('collected actions go up by fives, each minute, or at the next start', async () => {
  const { sdk, fake, service } = await startClient();
  const collect = (actions: string) => [...actions].map(action => sdk.reportUserAction({ action }));
  const batches = () =>
    service.bodies('stat/event').map(({ data }) => data.map((it: { action: string }) => it.action).join(''));
  collect('abcdef');
  await fake.idle();
  clock.advance(60_000);
  await fake.idle();
  // Two actions are too few for a batch, so they wait in storage until a second client, started on
  // the same `stored`, sends them in `init`.
  collect('gh');
  expect(batches()).toEqual(['abcde', 'f']);
  await (await makeClient({ service, stored: fake.stored })).init();
  expect(batches()).toContain('gh');
  expect(fake.stored.userAction).toBeUndefined();
});
