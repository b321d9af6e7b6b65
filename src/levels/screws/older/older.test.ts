/*
 * Plays the level through taps and waits, and checks the outcome on the live board. enter starts
 * it and waits until the first board takes touches; move is the pair of taps that carries a screw.
 * board and game look up the current board at each call, so they follow the level to its second
 * board, while a board or plank kept in a variable stays the old one. Places are in the board's
 * own coordinates, which world converts for the taps.
 */
import { expect, test, vi } from 'vitest';
import { type Point, touch } from '#engine';
import { DaskUtils, qel } from '#framework';
import { PlatformUtils } from '#host';
import type { LevelPlanks } from '../../../../assets/samples/levels/parts/LevelPlanks.ts';
import { currentLevel } from '../../../../tests/levels.ts';
import { playLevel } from '../../../../tests/play.ts';
import { isShown, press, run, tap, text, until } from '../../../../tests/player.ts';

type Place = [x: number, y: number];
const board = () => currentLevel<LevelPlanks>()!.board;
const game = () => board().VeRuvArGame;
const world = ([x, y]: Place): Point => board().node.toWorld({ x, y });
const screws = () => game().nails.map(({ node }) => [node.x, node.y].map(Math.round));
/**
 * The board can be missing between two scenes, hence the optional call. The extra half second
 * outlasts the 0.3 seconds after which the planks turn dynamic.
 */
const untilOpen = async (index = 1) => {
  await until(
    () => board()?.sceneIndex === index && board().isOnLoad() && board().node.opacity && board().touchMgr.canTouch,
  );
  await run(0.5);
};
const enter = async () => {
  const played = await playLevel<LevelPlanks>('LevelPlanks');
  await untilOpen();
  return played;
};
/**
 * The first tap lifts the screw, 0.35 seconds let the lift finish, and the second tap sends it
 * off. A short wait leaves it in the air for the checks that follow.
 */
const move = async (from: Place, to: Place, wait = 3) => {
  touch.tap(world(from));
  await run(0.35);
  touch.tap(world(to));
  await run(wait);
};
// biome-ignore format: the holes of the first board
const [left, middle, right, free, locked]: Place[] = [[-140, 100], [0, 100], [140, 100], [-140, 300], [140, 300]];

test('a plank swings on its last screw and falls without it; the second board wins the level', async () => {
  await enter();
  const [plank] = game().blocks;
  await move(left, free, 6);
  // Hanging on the right screw alone, the plank comes to rest upright: an angle from 85 up to 95
  // degrees rounds to 9.
  expect([Math.round(plank.node.angle / 10), plank.isDestory]).toEqual([9, false]);
  await move(right, left, 1);
  await untilOpen(2);
  expect(text('timeLabelNode')).toBe('3:00');

  // behind solid wood
  await move([190, 150], [20, 150], 0.5);
  expect([screws(), game().nailMgr.getNailLiftUp()]).toEqual([
    [
      [-150, 150],
      [190, 150],
      [-150, -110],
    ],
    null,
  ]);
  await press('btnOpen');
  await move([-150, -110], [20, 320]);
  await move([190, 150], [190, 320]);
  await move([-150, 150], [190, 150]);
  await until(() => isShown('MiniGameWinPnl'));
});

test('it is lost when the time is up and no more is taken', async () => {
  await enter();
  // One second more than the three minutes on the clock.
  await run(181, 0.5);
  await press('MiniGameTimeOutPnl/btnCancel');
  await until(() => isShown('MiniGameFailPnl'));
});

test('a screw goes through a hole of the plank, not through wood that is as far from the origin as that hole', async () => {
  await enter();
  const { x, y } = world(middle);
  // Keeps the distance of the middle hole from the world's origin but turns the direction by 0.07
  // radians, so the hole moved there lies over wood. A check that compared distances alone would
  // let the screw through.
  const [reach, turn] = [Math.hypot(x, y), Math.atan2(y, x) - 0.07];
  const { node } = game().holes[3];
  node.worldPosition = { x: reach * Math.cos(turn), y: reach * Math.sin(turn) };
  await move(left, [node.x, node.y], 1);
  expect(screws()).toEqual([left, right]);
  await move(left, middle);
  expect([screws(), game().nails[0].getJointList().length]).toEqual([[middle, right], 1]);
  // With precision 0 the angle may be off by less than half a degree, so the plank hangs level on
  // both screws.
  expect(game().blocks[0].node.angle).toBeCloseTo(0, 0);
});

test('undoing brings back screws and a falling plank, but not while a screw is in the air', async () => {
  const { level } = await enter();
  const nothing = vi.spyOn(level, 'showNotRevokeTips');
  const [plank] = game().blocks;
  // After 0.1 seconds the screw is still in the air, so the undo that follows has to be ignored;
  // the screws checked after the next move show that it stayed in its new hole.
  await move(left, free, 0.1);
  tap('btnUndo');
  await run(6);
  await move(right, left, 0.7);
  expect(screws()).toEqual([free, left]);
  for (const _ of [1, 2]) {
    tap('btnUndo');
    await run(1);
  }
  await run(2);
  expect([screws(), nothing.mock.calls.length]).toEqual([[left, right], 0]);
  // Math.abs also turns -0 into 0, which toEqual would tell apart when a tiny negative angle is
  // rounded.
  expect([plank.node.y, plank.node.angle].map(value => Math.round(Math.abs(value)))).toEqual([100, 0]);
  await move(right, free);
  // Now the left screw holds the plank, so it swings the other way than in the first test, where
  // the angle was positive.
  expect(plank.node.angle).toBeLessThan(-45);
});

test('the second board begins anew at once too, and a plank that fell before an undone move stays fallen', async () => {
  const { level } = await enter();
  level.nextScene();
  await untilOpen(2);
  const first = board();
  tap('btnAgain');
  await run(0.07);
  // After only 0.07 seconds a new board with the same index takes touches, which leaves no time
  // for pieces that appear in turns.
  expect([board() === first, board().sceneIndex, board().touchMgr.canTouch]).toEqual([false, 2, true]);
  await press('btnOpen');
  await move([-150, 150], [20, 320]);
  await move([190, 150], [190, 320], 8);
  const fallen = () => game().blocks.map(block => !!block.isDestory);
  expect(fallen()).toEqual([true, false]);
  await move([20, 320], [190, 150], 1);
  await press('btnUndo');
  // The first plank fell during the move before the undone one, so its flag has to survive the
  // undo.
  expect([screws()[0], fallen()]).toEqual([
    [20, 320],
    [true, false],
  ]);
  await move([-150, -110], [190, 150]);
  await until(() => isShown('MiniGameWinPnl'));
});

test('a locked hole takes no screw until it is opened', async () => {
  await enter();
  const told: unknown[] = [];
  // The parameter is the first argument of the event and hides the hole of the same name.
  qel.EventLemb.on('LevelSlotBtn', left => told.push(left));
  touch.tap(world(left));
  touch.drag(world(locked), world([150, 300]));
  await run(1);
  expect([screws(), told]).toEqual([[left, right], []]);
  for (const _ of [1, 2]) touch.tap(world(locked));
  await run(1);
  await press('btnOpen');
  expect([screws(), told]).toEqual([
    [locked, right],
    [0, 0, false],
  ]);
});

test('a removed screw frees its plank and ends all undoing; the others keep their numbers', async () => {
  const { level, storage } = await enter();
  const nothing = vi.spyOn(level, 'showNotRevokeTips');
  // A hidden label gives false and a shown one its rounded x, so the list tells both which numbers
  // are visible and where they stand.
  const numbers = () =>
    board()
      .switchNailNumberMgr.getNailNumList()
      .map(label => label.active && Math.round(label.x));
  expect(numbers()).toEqual([false, false]);
  tap('switchNailNumber/btn');
  await move(right, middle, 0.1);
  // The number of the moving screw is hidden while it is in the air and comes back at x = 0 once
  // it is down.
  expect(numbers()).toEqual([-140, false]);
  await run(1);
  expect([numbers(), storage.get('LVOxlo42_veRuvAr_switchNailNumber_isOpen')]).toEqual([[-140, 0], 'true']);

  await press('btnRemove');
  // the dark takes this one
  touch.tap(level.btnAgain);
  touch.tap(world(middle));
  await run(3);
  board().switchNailNumberComp!.show();
  // The list still has two entries: the label of the removed screw stays hidden, and the other
  // isn't renumbered.
  expect([screws(), numbers(), board().isShowBlockNode()]).toEqual([[left], [-140, false], false]);
  expect(game().blocks[0].node.angle).toBeLessThan(-45);
  await press('btnUndo');
  expect(nothing).toHaveBeenCalledOnce();
});

test('a board that begins anew stands at once, and outside the web page it has no numbers', async () => {
  await enter();
  tap('switchNailNumber/btn');
  await move(left, free, 1);
  vi.spyOn(DaskUtils, 'isDaRenWeb').mockReturnValue(false);
  vi.spyOn(PlatformUtils, 'isWebMobile').mockReturnValue(false);
  tap('btnAgain');
  await run(0.07);
  expect([screws(), board().touchMgr.canTouch]).toEqual([[left, right], true]);
  await run(1);
  // The second that has passed is longer than the 0.3 seconds for which the planks are static, so
  // a height of 100 shows that the screws really hold the plank.
  expect([isShown('switchNailNumber'), isShown('nailNumber'), Math.round(game().blocks[0].node.y)]).toEqual([
    false,
    false,
    100,
  ]);
});
