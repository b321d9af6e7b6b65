/*
 * Runs the guide's counting and its saved records in a started game. One test follows calls and
 * events as steps are tapped, one starts from older or half-finished records and looks at what is
 * left of them, and one checks that the guide's progress doesn't keep a player from the first
 * task.
 */
import { expect, test, vi } from 'vitest';
import { qel } from '#framework';
import { playHall } from '../../../tests/play.ts';
import { record } from '../../../tests/saves.ts';

const finished = (...ids: number[]) => ids.filter(id => qel.GuideCtrl.isFinisedGuide(id));

test('a step is reported once, with its last count, and the last step finishes all', async () => {
  const game = await playHall({ task: 3, guide: 302 });
  const reports = vi.spyOn(qel.RecorderLemb, 'dotNewerLoadingGuide');
  const heard: unknown[] = [];
  qel.EventLemb.eventOn('GuideFinishGuideWithID', id => heard.push(id));
  // Step 304 takes two taps: false, then true and its event, and the third finds it done. 1001 has
  // no row, so it is counted but never finishes. 405 finishes the whole guide, which is why 306 is
  // then done without a tap.
  for (const id of [304, 304, 304, 1001, 405, 306])
    qel.GuideCtrl.requireClickGuide(
      id,
      isFinished => heard.push(isFinished),
      () => heard.push('before'),
    );
  expect(heard).toEqual([false, true, 304, 'before', false, true, 405, 'before']);
  expect(reports.mock.calls).toEqual([[133], [144]]);
  await game.run(0.1);
  expect(JSON.parse(game.storage.get('GuideCtrl')!).secret.info.isFinish).toBe(1);
});

// The last two rows differ in 205. Without it the way to the store begins anew and 203 and 204 are
// cleared; with it 203 stays and 207 is added, since the store has been left.
test.for([
  ['of version 2', { version: 2, guideMap: { 11: 1, 23: 1, 27: 1 }, isFinish: 0 }, [204, 205, 207, 304]],
  ['without a version, at its last step', { guideMap: { 33: 1 } }, [203, 204, 205, 207, 304, 405]],
  ['of an unknown version', { version: 7, guideMap: { 23: 1 } }, []],
  ['from the way to the store', { version: 3, versionMap: { 3: { 203: 1, 204: 1 } } }, []],
  ['from the store', { version: 3, versionMap: { 3: { 203: 1, 205: 1 } } }, [203, 205, 207]],
] as const)('a record %s is brought up to date', async ([, info, steps]) => {
  const game = await playHall({ storage: { GuideCtrl: record('info', info) } });
  expect(finished(203, 204, 205, 207, 304, 405)).toEqual(steps);
  const { version, guideMap } = JSON.parse(game.storage.get('GuideCtrl')!).secret.info;
  expect({ version, guideMap }).toEqual({ version: 3, guideMap: {} });
});

test('a player whose tasks are lost gets the first one, however far the guide is', async () => {
  await playHall({ task: 1, guide: 201, storage: { MainTaskMgr: '' } });
  expect(qel.MainTaskMgr.getCurrMainTaskId()).toBe(1);
});
