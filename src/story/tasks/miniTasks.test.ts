/*
 * Runs mini tasks through the factory and the event bus: each test makes a task from a patched
 * table row, drives it by events or manager calls, and compares what the task then reports.
 */
import { expect, test, vi } from 'vitest';
import type { MiniTaskRow } from '#data';
import { MiniTaskType, qel, tbl } from '#framework';
import { expectErrors } from '../../../tests/log.ts';
import { playHall } from '../../../tests/play.ts';
import type { MiniTaskBase } from './MiniTaskBase.ts';

/** A sub-task from a row that the table doesn't have. */
const make = async (own: Partial<MiniTaskRow>): Promise<MiniTaskBase> => {
  await playHall({ task: 13 });
  // The first table row fills the fields a test doesn't name; own is spread last, so its values
  // win.
  const row = { ...tbl.MiniTaskTable.VOList[0], id: 9999, ...own };
  vi.spyOn(tbl.MiniTaskTable, 'findById').mockReturnValue(row);
  return qel.MiniTaskFactory.createTaskById(row.id)!;
};
/**
 * A callback that is never called leaves undefined, which tells an unsupported task from one that
 * refuses with false.
 */
const byHand = (task: MiniTaskBase): boolean | undefined => {
  let answer: boolean | undefined;
  task.requireFinishSonTask(isDone => (answer = isDone));
  return answer;
};

test.each([
  ['FishThrowTimes', 'FishThrowRod', { told: 2, progress: '2/2', byHand: true }],
  ['ModifyCarTimes', 'CarModifyAddTimesSucc', { told: 0, progress: '0/2', byHand: undefined }],
] as const)('%s counts up to its target', async (type, event, expected) => {
  const task = await make({ type: MiniTaskType[type], taskParamNum: [2] });
  let told = 0;
  qel.EventLemb.eventOn('MiniTaskDataChange', () => void told++);
  // With a target of 2, the first event must leave the task unfinished and the second must finish
  // it.
  for (const isDone of [false, true]) {
    qel.EventLemb.emit(event);
    expect(task.isTaskCanFinish()).toBe(isDone);
  }
  // The error is announced beforehand, because byHand on the next line is what logs it.
  if (!expected.byHand) expectErrors('未支持 requireFinishSonTask');
  expect({ told, progress: task.getProgressStr(), byHand: byHand(task) }).toEqual(expected);
});

test('a task that names a level waits for the win of that one', async () => {
  const task = await make({ type: MiniTaskType.FinishWordLevel, taskParamStr: ['LevelVosk2_5'], taskParamNum: null });
  // The wins come in order, so the first answer is taken before the named level is won.
  const answers = ['LevelVosk2_7', 'LevelVosk2_5'].map(level => {
    qel.OfficeMgr.requireFinishedLevelCb(level);
    return byHand(task);
  });
  expect(answers).toEqual([false, true]);
});

test('a type without a class gives a task that refuses to end', async () => {
  expectErrors('MiniTaskFactory task == null');
  expect(byHand(await make({ type: MiniTaskType.Incomplete }))).toBe(false);
});
