/*
 * Plays the level by dragging stacks onto spots and checks the cases where order or timing
 * matters: the door, the freed sofa, a stack in the hand and the last payment. The fail view is
 * spied on from the start, so a test can tell that it has not come yet as well as that it has.
 */
import { expect, test, vi } from 'vitest';
import { touch } from '#engine';
import { qel } from '#framework';
import { playMove, playMoves, wayOf } from '../../../../tests/office.ts';
import { playLevel } from '../../../../tests/play.ts';
import { run, until } from '../../../../tests/player.ts';
import { WriteLevel_Utils_DragonBones as bones } from '../../mixins/skeletons/WriteLevel_Utils_DragonBones.ts';
import type { LevelOxlo81_123 } from './LevelOxlo81_123.ts';
import { misdirect } from './words.ts';

const start = async () => {
  const { level } = await playLevel<LevelOxlo81_123>('LevelOxlo81_123');
  return { level, failView: vi.spyOn(level, 'showFailView') };
};
/**
 * Gives a move, not a played one, so tests can add a wait or take only its start and end from
 * wayOf.
 */
const pay = (onto: string) => ({ drag: 'moneyBox/money', onto });
const repairs = ['level369_staircase_11', 'level369_red_paint_11', 'level369_window_11', 'nv_11'].map(pay);

// The wait lets the creditor's act at the door finish, since that is when the slot could be put
// back; index -1 means that it is empty.
test('a debt that was paid is not back when the door opens', async () => {
  const { level } = await start();
  await playMoves([pay('level369_chit_11'), { ...pay('dog_11'), wait: 2 }]);
  expect([level.dogAtHome.active, bones.getSlotIndex(level.nan2_1, 'level369_chit_1')]).toEqual([true, -1]);
});

test('a press on the empty end of the tray takes a stack, and a miss puts it back', async () => {
  const { level } = await start();
  const { x, y, width, height } = level.tray.worldBox;
  // 20 in from the tray's right edge, at half its height.
  const gap = { x: x + width - 20, y: y + height / 2 };
  const homes = () => level.moneyBox.children.map(stack => stack.x);
  const before = homes();
  touch.tap(gap);
  await run(0.4);
  expect(homes()).toEqual(before);
  touch.drag(gap, wayOf(pay('nv_11'))[1], 0.2);
  await run(0.4);
  // The payment went through, and the stack missing from the row is the last one.
  expect([level.nv_2.active, homes()]).toEqual([true, before.slice(0, -1)]);
});

test('once the boyfriend has got up, money on his place pays for the sofa', async () => {
  const { level } = await start();
  // Noted before he moves, because the money must land where he used to sit.
  const his = level.nan_11.worldPosition;
  await playMoves([
    { ...pay('dog_11'), wait: 2 },
    { drag: 'nan_move', onto: 'nan_box' },
  ]);
  touch.drag(wayOf(pay('nv_11'))[0], his, 0.2);
  await run(0.4);
  expect(level.level369_sofa_2.active).toBe(true);
});

test('the last stack is still hers while she holds it', async () => {
  const { level, failView } = await start();
  await playMoves(repairs);
  // One stack is held away from every payment while another goes to the sofa: four repairs and the
  // sofa make the five, and the held one prevents the loss.
  const finger = touch.press(wayOf(pay('dog_11'))[0]);
  finger.moveTo({ x: 30, y: 30 });
  await playMove(pay('level369_sofa_11'));
  expect([level.getItemAmountByCompletType(), failView.mock.calls]).toEqual([5, []]);
});

test('the boyfriend gets a hint each time, and is seen out before his last stack loses', async () => {
  const { level, failView } = await start();
  const hints = vi.fn();
  qel.EventLemb.on('LevelShowMisdirectHint', hints);
  // Four repairs and two payments to him use up the six stacks, so the loss is settled while he is
  // still leaving.
  await playMoves([...repairs, pay('nan_11'), pay('nan22_11')]);
  await run(1);
  expect([hints.mock.calls, level.nan2_2.activeInHierarchy, failView.mock.calls]).toEqual([
    [[misdirect], [misdirect]],
    true,
    [],
  ]);
  await until(() => !level.nan2_2.active);
  expect(failView.mock.calls).toEqual([[1.5]]);
});
