/*
 * Drives a played level with simulated touches and timed runs, and checks its props, its reasons
 * for failing and its clock. `enter` supplies the level, and `furnish` puts one prop and two aims
 * into it for the tests that drag. Waits of `run` let the animations finish before positions are
 * compared.
 */
import { expect, test, vi } from 'vitest';
import { Node, touch } from '#engine';
import { playLevel } from '../../../../tests/play.ts';
import { run } from '../../../../tests/player.ts';
import { LOEventName } from '../../entry/LevelOutside_Const.ts';
import type { LevelNeft34PoWuScale_ParentFS } from './LevelNeft34PoWuScale_Parent.ts';
import type { PropRule } from './PropCarrier.ts';

const enter = async () => (await playLevel<LevelNeft34PoWuScale_ParentFS>('LevelPirn1_45', { task: 40 })).level;

/** A prop left of two aims that overlap, in a room that has none of its own. */
const furnish = async (rulesFor: (aims: Node[]) => PropRule[]) => {
  const level = await enter();
  // The aims are 100 wide and 20 apart, so they share a strip of 80; a drop on the second one also
  // touches the first.
  const [prop, ...aims] = [-200, 100, 120].map(x =>
    level.viewBG.addChild(Object.assign(new Node(`at${x}`), { x, width: 100, height: 100 })),
  );
  level._bgViewPropList = [prop];
  level._bgViewPropData = { [prop.name]: rulesFor(aims) };
  // List and rules are filled in before this call, so that the manager it sets up finds them.
  level.initBGViewPropMgr();
  return { level, prop, aims };
};

test('a prop goes home until its rule allows the drop; then the first aim has it, and all waits for the rule', async () => {
  const [tiaoJianCb, successCb] = [vi.fn(() => false), vi.fn()];
  const { level, prop, aims } = await furnish(aim => [{ aim, tiaoJianCb, successCb }]);
  const checked = vi.spyOn(level, 'checkResult');
  touch.drag(prop, aims[1]);
  // On its way home the prop is still in the temporary layer, and no other may be taken.
  expect([prop.parent, level.getBGViewPropMgr().canTouchViewProp()]).toEqual([level.tempLayer, false]);
  await run(0.2);
  expect([prop.parent?.name, prop.x, successCb.mock.calls.length]).toEqual(['viewBG', -200, 0]);

  tiaoJianCb.mockReturnValue(true);
  touch.drag(prop, aims[1]);
  await run(0.2);
  const [[done, , aim]] = successCb.mock.calls;
  // The prop was dropped on `at120`, yet the rule receives `at100`, which comes first among its
  // aims.
  expect([aim.name, prop.parent?.name, level.canAllTouch()]).toEqual(['at100', 'tempLayer', false]);
  done();
  expect([level.canAllTouch(), checked.mock.calls.length]).toEqual([true, 1]);
});

test('a prop that may not move stays, and can still be tapped', async () => {
  const clickCb = vi.fn();
  const { prop, aims } = await furnish(() => ['notMove', { clickCb }]);
  const finger = touch.press(prop.worldPosition).moveTo(aims[0].worldPosition);
  expect(prop.x).toBeCloseTo(-200);
  finger.release();
  await run(0.2);
  // Releasing after the finger has travelled is no click, even though the prop itself stayed put.
  expect(clickCb).not.toHaveBeenCalled();
  touch.tap(prop.worldPosition);
  expect(clickCb).toHaveBeenCalledOnce();
});

test('the first row that is still wrong gives the reason; one without its member never does', async () => {
  const level = Object.assign(await enter(), { isSwept: false, isShut: (): boolean => false });
  level._failParamList = [
    ['nothing', 'isMissing', 0],
    ['dust', 'isSwept', 0],
    ['draught', 'isShut', 0],
  ];
  // `isMissing` does not exist on the level, so row 0 is passed over and `idx` is 1, counted from
  // zero in the full list. A row may name a flag or, like `isShut`, a method.
  expect(level.failTextData()).toEqual({ result: 'dust', idx: 1 });
  level.openV('isSwept');
  expect([level.failTextData().result, level.basicWinCondition()]).toEqual(['draught', false]);
  level.isShut = () => true;
  expect(level.basicWinCondition()).toBe(true);
});

test('more time starts the clock, and its share stays at 1', async () => {
  const level = await enter();
  const ticked = vi.spyOn(level, 'timePerSecondCb');
  level.emit(LOEventName.LevelRequireGoOn);
  expect(ticked).not.toHaveBeenCalled();
  level.emit(LOEventName.LevelRequireAddTime);
  // Long enough for one tick of a second, which has to report 299 and a share of 1.
  await run(1.1);
  expect(ticked).toHaveBeenLastCalledWith(299, 1);
});
