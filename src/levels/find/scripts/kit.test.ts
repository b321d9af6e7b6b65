// The kit is played on office 9, whose rows a test may change.
import { expect, test, vi } from 'vitest';
import { touch } from '#engine';
import { CircleCollider } from '#engine/physics';
import { SlotSkeleton } from '#engine/skeleton';
import { BaseComponent, plus } from '#framework';
import { expectErrors } from '../../../../tests/log.ts';
import { playMove } from '../../../../tests/office.ts';
import { playLevel, until } from '../../../../tests/play.ts';
import { isShown, run } from '../../../../tests/player.ts';
import type { LevelNeft35_49 } from '../LevelNeft35_49/LevelNeft35_49.ts';
import { LevelNeft35StateCollect } from './LevelNeft35StateCollect.ts';

/**
 * Each test enters the level anew. `mansRow` is the very row that the script reads at a drop, so a
 * test can replace its callback and see the effect.
 */
const enter = async () => {
  const { level } = await playLevel<LevelNeft35_49>('LevelNeft35_49', { task: 40 });
  const script = level.mapOtherImgMgr_Yusk334!;
  const counts = () => ({ found: level.getItemAmountByCompletType(), notes: level.moneyBox1.children.length });
  return { level, script, counts, mansRow: script.getColliderObjByCrashNode(level.box_nan)! };
};
/**
 * This pile is the one whose drops run `futureCb`.
 */
const pay = (onto: string) => playMove({ drag: 'moneyDragBox1', onto });

test('a note that has hardly moved is not dropped', async () => {
  const { level, counts } = await enter();
  const from = level.moneyDragBox1.worldPosition;
  level.box_nan.worldPosition = from;
  // The target has been moved under the pile, so only the distance decides. 15 equals the script's
  // limit and is refused with all 10 notes left; 16 passes, finds one and leaves 9.
  for (const [x, found] of [
    [15, 0],
    [16, 1],
  ]) {
    touch.drag(from, plus(from, { x, y: 0 }), 0.2);
    await run(0.4);
    expect(counts()).toEqual({ found, notes: 10 - found });
  }
});

test('a target with a collider takes only what is dropped inside it', async () => {
  const { level, counts } = await enter();
  // With a radius of 20 and its centre 80 from the target's, the collider begins 60 away from that
  // centre, so a note dropped on the target misses it. The refused drop costs nothing, and the
  // same move succeeds once the offset is zero.
  const collider = Object.assign(level.box_nan.addComponent(CircleCollider), { radius: 20, offset: { x: 0, y: 80 } });
  await pay('box_nan');
  expect(counts()).toEqual({ found: 0, notes: 10 });
  collider.offset = { x: 0, y: 0 };
  await pay('box_nan');
  expect(counts()).toEqual({ found: 1, notes: 9 });
});

// Of 10 notes, the speaking outcome spends one at each drop, which leaves 8 and an open row. No
// outcome spends none. An unknown tag closes the row at the first drop, so the second finds
// nothing to pay and 9 are left.
test.for([
  { outcome: ['wuxianDra_hideTNode', '1'] as [string, string], notes: 8, isDone: false },
  { outcome: undefined, notes: 10, isDone: false },
  { outcome: ['other', '1'] as [string, string], notes: 9, isDone: true },
])('two drops with the outcome $outcome leave $notes notes', async ({ outcome, notes, isDone }) => {
  const { level, counts, mansRow } = await enter();
  level.box_car.active = false;
  mansRow.futureCb = () => outcome;
  await pay('box_nan');
  await pay('box_nan');
  expect([counts(), mansRow.isDone]).toEqual([{ found: 0, notes }, isDone]);
});

// Either way the misdirect spends one note and shows the hint. With the flag the game is finished
// at once, but the view comes only after the line's time, hence the wait at the end.
test.for([false, true])('a misdirect ends the level by itself only if asked to: %s', async isUseWuDaoFail => {
  const { level, script } = await enter();
  script.isUseWuDaoFail = isUseWuDaoFail;
  expectErrors('sayByID ==> id 错误');
  await playMove({ drag: 'moneyDragBox2', onto: 'box_nan' });
  expect([isShown('labHint'), level.moneyBox2.children.length]).toEqual([true, 9]);
  expect(level.isGameFinish()).toBe(isUseWuDaoFail);
  if (isUseWuDaoFail) await until(() => isShown('MiniGameFailPnl'), 10);
});

test('her belt and socks stay on whatever she acts', async () => {
  const { level } = await enter();
  for (const spot of ['box_nv', 'box_jiao_3', 'box_car', 'box_nv2', 'box_nan']) await pay(spot);
  await run(3);
  const her = level.skeNv1.getComponent(SlotSkeleton)!;
  // A slot that is missing altogether gives undefined, so the test fails on that as well as on a
  // wrong display.
  expect(['anquandai', 'shenti_1'].map(name => her.slot(name)?.displayIndex)).toEqual([0, 3]);
});

test('false money sticks to what it was spent on, and good money still gets past it', async () => {
  const { level, counts } = await enter();
  const stuck: string[] = [];
  // The names pile up from call to call, so each payment also checks that the earlier notes are
  // still seen. Both lists are sorted because the walk follows the tree and not the order of
  // paying.
  const cheat = async (onto: string, step: string) => {
    expectErrors('sayByID ==> id 错误');
    await playMove({ drag: 'moneyDragBox2', onto });
    stuck.push(`stuck_${step}`);
    const seen: string[] = [];
    level.node.walk(({ name, activeInHierarchy }) => activeInHierarchy && name.startsWith('stuck') && seen.push(name));
    expect(seen.sort()).toEqual(stuck.sort());
  };
  await cheat('box_nan', 'man');
  await cheat('level334_map_1', 'map');
  // This target has already taken false money, and the good note must still find its answer there.
  await pay('box_nan');
  expect([counts().found, level.skeLanChe.active]).toEqual([1, false]);
  await cheat('level334_car_2_4', 'roof');
  expect(level.box_nan2.children[0].active).toBe(true);
  await cheat('box_nan2', 'hisBelt');
  // nothing invites to fasten it any more
  expect(level.box_nan2.children[0].active).toBe(false);
});

test('the collector tells when its last state is reached', async () => {
  await enter();
  const level = new BaseComponent();
  const states = new LevelNeft35StateCollect(level);
  expect(states.isCollectOver()).toBe(true);
  const over = vi.fn();
  states.registerCollectOverEvents(over);
  // Both states start at 0 with the target 1, so 'door' alone leaves 'lamp' unequal and nothing is
  // emitted yet.
  states.init(['door', 'lamp'].map(state => ({ state, nowState: 0, targetState: 1 })));
  states.collect('door');
  expect(over).not.toHaveBeenCalled();
  states.collect('lamp');
  expect(over).toHaveBeenCalledOnce();
  // it ends with its level
  level.end();
  // All states are still reached, so this emits once more; the count stays at one because nobody
  // is listening now.
  states.collect('lamp');
  expect(over).toHaveBeenCalledOnce();
});
