/*
 * Plays the sample levels with simulated fingers and checks what strokes, joins and traces lead
 * to. Apart from the table of copy offsets, every test opens a sample with `playLevel`, draws in
 * the space of one of its nodes, and lifts the finger so that the stroke is judged. The outcome is
 * read from the plates shown or from `loseTime` and `winTime`, which add up within a test, so the
 * order of the strokes matters. Where a test needs other options, it first takes the sample's own
 * listener off with `offTouchEvent` and then binds the level's method again.
 */
import { afterEach, expect, onTestFinished, test, vi } from 'vitest';
import { Graphics, Label, type Node, type Point, touch } from '#engine';
import { Body, LineCollider, PolygonCollider, physics } from '#engine/physics';
import { ProductConfig } from '#framework';
import type { LevelCopy } from '../../../../assets/samples/levels/parts/LevelCopy.ts';
import type { LevelMaze } from '../../../../assets/samples/levels/parts/LevelMaze.ts';
import type { LevelOneStroke } from '../../../../assets/samples/levels/parts/LevelOneStroke.ts';
import type { LevelPairs } from '../../../../assets/samples/levels/parts/LevelPairs.ts';
import type { LevelRamps } from '../../../../assets/samples/levels/parts/LevelRamps.ts';
import type { LevelTrace } from '../../../../assets/samples/levels/parts/LevelTrace.ts';
import { logged } from '../../../../tests/log.ts';
import { playLevel } from '../../../../tests/play.ts';
import { isShown, run, tap, until } from '../../../../tests/player.ts';
import { draw, mazeWay, ramps, writeOn } from './player.ts';
import { copyOffset, splitAtWaypoints } from './rules.ts';

const at = (x: number, y: number): Point => ({ x, y });

// a panel that is still being loaded would arrive in the next game
afterEach(() => run(0.2));

test('drawn lines carry the ball to its goal, and nothing stands between two of them', async () => {
  const { level } = await playLevel<LevelRamps>('LevelRamps');
  for (const ramp of ramps) draw(level.node, ...ramp).release();
  const [end, start] = [ramps[0].at(-1)!, ramps[1][0]];
  // The first ramp ends at (-140, 150) and the second starts at (-170, -20), so the point probed
  // is (-155, 65). A collider there would mean that the two strokes had been joined into one line.
  const between = at((end[0] + start[0]) / 2, (end[1] + start[1]) / 2);
  expect(physics.colliderAt(level.node.toWorld(between))).toBeNull();
  draw(level.node, [-220, 320], [0, 320]).release();
  // Three strokes have been drawn by now, yet only two line colliders exist: the third stroke adds
  // none.
  expect(level.ink.getComponents(LineCollider).length).toBe(2);
  tap('btnDrop');
  await until(() => isShown('UserVictoryPlate'));
});

test('without a line the ball is lost', async () => {
  await playLevel('LevelRamps');
  tap('btnDrop');
  await until(() => isShown('FailPlate'));
});

test.each([
  ['all-right', at(40, 0)],
  ['all-left', at(-80, 0)],
  ['one-right', at(40, -7)],
  ['one-left', at(-80, -3)],
  ['none', at(0, 0)],
] as const)('a copy is pushed %s', (type, offset) => {
  // With a frame 200 wide the edges lie at 100 and -100. The rightmost x is 60, which gives 100 -
  // 60 = 40; the leftmost is -20, which gives -100 + 20 = -80. Two points share x 60, and the
  // strict comparison keeps the earlier one, so "one-right" lifts by -7 and not by -9.
  expect(copyOffset([at(0, 1), at(-20, 3), at(60, 7), at(60, 9)], type, 200)).toEqual(offset);
});

test('a line in the frame is copied', async () => {
  const { level } = await playLevel<LevelCopy>('LevelCopy');
  // Neither this stroke, which begins at y 200, nor the next, which is only 5 long, may give the
  // twin a collider.
  draw(level.paper, [0, 200], [0, 0]).release();
  draw(level.paper, [0, 0], [5, 0]).release();
  expect(level.twin.getComponent(PolygonCollider)).toBeNull();
  draw(level.paper, [-200, -100], [0, -100]).release();
  await run(0.1);
  // The copy of the stroke at y -100 loses; the one at y 90 then wins in the same game, so a loss
  // doesn't end the level here.
  expect([level.loseTime, level.winTime]).toEqual([1, 0]);
  draw(level.paper, [-200, 90], [0, 90]).release();
  await run(0.1);
  expect(level.winTime).toBe(1);
});

test('a copy with a body lies where it is drawn, at any scale, and the next begins at rest', async () => {
  const { level } = await playLevel<LevelCopy>('LevelCopy');
  const [target_ctx, twin] = [level.ink, level.twin].map(node => node.getComponent(Graphics)!);
  level.initPhysicalWorld();
  // The twin's parent is shrunk to check that the copy is still placed in the parent's own units;
  // the probe below goes through `toWorld` for the same reason.
  level.twin.parent!.scale = 0.5;
  level.offTouchEvent({ elementNode: level.node });
  level.drawn_collider_line_2({ frame: level.paper, target_ctx, ctx_arr: [twin], need_physics: true });
  for (const y of [50, -50]) {
    draw(level.paper, [-200, y], [0, y]).release();
    // One frame is too short for a body at rest to leave the drawn height. In the second round, a
    // speed of over 500 kept from the first would carry it more than 8 units in that frame.
    await run(1 / 60);
    expect(physics.colliderAt(level.twin.parent!.toWorld(at(280, y)))?.tag).toBe(100);
    await run(1);
    expect(level.twin.getComponent(Body)!.velocity.y).toBeLessThan(-500);
  }
});

test('icons are joined to their partners', async () => {
  const { level } = await playLevel<LevelPairs>('LevelPairs');
  const [left, right] = [level.things.children, level.words.children];
  // The position of an argument picks the left icon and its value the right one: `join(0, 2)`
  // drags left 0 to right 0 and left 1 to right 2.
  const join = (...choices: number[]) => choices.map((choice, i) => touch.drag(left[i], right[choice]));
  const lines = () => left.map(icon => icon.children[0].active);
  expect(right.map(({ y }) => y)).toEqual([-10, -260, 240]);
  join(0, 2);
  // The far end of the line, 200 along its own x axis, has to arrive at the partner's height.
  expect(left[0].children[0].toWorld(at(200, 0)).y).toBeCloseTo(right[0].worldPosition.y);
  // Dropping an icon on no partner takes its line away. With only two of three joined nothing is
  // judged yet, so `loseTime` stays 0.
  touch.drag(left[1], level.node);
  touch.drag(left[2], right[1]);
  expect([lines(), level.loseTime]).toEqual([[true, false, true], 0]);
  // Now all three are joined, but left 1 and left 2 wrongly, so the level counts a loss and clears
  // every line.
  join(0, 2);
  expect([lines(), level.loseTime]).toEqual([[false, false, false], 1]);
  join(0, 1, 2);
  expect(level.winTime).toBe(1);
});

test('right pairs lose against a further condition, and a bad order moves nothing', async () => {
  const { level } = await playLevel<LevelPairs>('LevelPairs');
  const icons = { leftIconArr: level.things.children, rightIconArr: level.words.children };
  level.offTouchEvent({ elementNode: level.node });
  // The first order is too short for three icons; the second has the right length, but 3 is no
  // index among 0 to 2.
  for (const initOrderArr of [[0], [2, 1, 3]]) level.connectionIcon({ ...icons, initOrderArr });
  expect(logged.slice(-2)).toEqual([expect.stringContaining('长度不合法--0}'), expect.stringContaining('--2,1,3}')]);
  level.connectionIcon({ ...icons, initOrderArr: [0, 1, 2], extraWinFun: () => false });
  for (const [i, icon] of icons.leftIconArr.entries()) touch.drag(icon, icons.rightIconArr[i]);
  expect([level.loseTime, level.winTime, icons.rightIconArr[0].y]).toEqual([1, 0, -10]);
});

const wayOf = (dots: Node[], dx = 0) => dots.map(({ x, y }) => [x + dx, y]);

test('a shape is traced in one stroke', async () => {
  const { level } = await playLevel<LevelTrace>('LevelTrace');
  const way = wayOf(level.dots.children);
  // Together the halves pass every dot, sharing the third, but each is judged alone and loses.
  for (const half of [way.slice(0, 3), way.slice(2)]) draw(level.node, ...half).release();
  expect([level.loseTime, level.winTime]).toEqual([2, 0]);
  draw(level.node, ...way).release();
  expect(level.winTime).toBe(1);
});

test('a shape is looked for on four sides of where the stroke begins', async () => {
  const { level } = await playLevel<LevelTrace>('LevelTrace');
  const verdicts: unknown[] = [];
  level.offTouchEvent({ elementNode: level.node });
  level.drawnSuitableGraphics_1({
    checkNodeArr: level.dots.children,
    dis: 100,
    endCallback: (_, isTraced) => verdicts.push([isTraced, level.dots.position]),
  });
  // The stroke begins at (-50, 0), and the dots are followed 50 to the right of where they stand.
  // With `dis` 100, the place to the right of the beginning is (50, 0), where the shape is found.
  // The shortened stroke fits nowhere, and the dots are left at (-50, 100), above the beginning.
  const way = [[-50, 0], ...wayOf(level.dots.children, 50)];
  for (const stroke of [way, way.slice(0, 2)]) draw(level.node, ...stroke).release();
  // With this flag set, a stroke that would fit adds no third verdict.
  level.isFire = true;
  draw(level.node, ...way).release();
  expect(verdicts).toEqual([
    [true, at(50, 0)],
    [false, at(-50, 100)],
  ]);
});

test('four characters are written in one stroke each, in either direction and only once', async () => {
  const { level } = await playLevel<LevelOneStroke>('LevelOneStroke');
  const submit = async (crossings: string) => {
    writeOn(level.paper, crossings).release();
    tap('btnSubmit');
    await run(0.6);
  };
  // The finger crosses the paper in a single move, where `draw` would take many small steps. The
  // stroke "64" below is the same line from right to left.
  touch
    .press(level.paper.toWorld(at(-176, 0)))
    .moveTo(level.paper.toWorld(at(176, 0)))
    .release();
  tap('btnSubmit');
  await submit('64');
  tap('btnSubmit');
  expect([level.labFound.opacity, level.loseTime]).toEqual([255, 0]);
  // begun while the last answer is still shown
  writeOn(level.paper, '13971').release();
  await run(2);
  tap('btnSubmit');
  for (const crossings of ['46', '159', '28546', '1782893']) await submit(crossings);
  const found = level.boxes.getComponentsInChildren(Label).map(({ text }) => text);
  expect([found.join(''), level.loseTime, level.winTime]).toEqual(['一口十山', 2, 1]);
});

test('a maze is walked from waypoint to waypoint, and not through walls', async () => {
  const { level } = await playLevel<LevelMaze>('LevelMaze');
  const finds = () => level.finds.children.map(({ active }) => active);
  // This stroke doesn't begin where the walker stands, so it is ignored and doesn't count as a
  // loss.
  draw(level.node, [0, 250], [220, 250]).release();
  await run(3);
  expect(level.loseTime).toBe(0);
  draw(level.node, [-220, 250], [220, -250]).release();
  await until(() => level.loseTime);
  expect(level.walker.position).toEqual(at(-220, 250));
  draw(level.node, ...mazeWay).release();
  await until(() => !finds()[0]);
  // The second find is still there when the first goes: they vanish as the walker gets to them,
  // not when the stroke is released.
  expect(finds()).toEqual([false, true]);
  await until(() => level.winTime);
  expect([finds(), level.walker.position]).toEqual([[false, false], at(220, -250)]);
});

test('a stroke that ends in a waypoint is judged where the figure stands', async () => {
  const { level } = await playLevel<LevelMaze>('LevelMaze');
  draw(level.node, ...mazeWay.slice(0, 2))
    .moveTo(level.finds.children[0].worldPosition)
    .release();
  await until(() => !level.finds.children[0].active);
  await until(() => level.loseTime);
  expect([level.finds.children[0].active, level.walker.position]).toEqual([true, at(-220, 250)]);

  // Both boxes cover x from 5 to 14, so the point at 6 enters two waypoints at once. The first
  // closes a part of two points, the second an empty one, and the point at 7 starts the last part,
  // since neither waypoint is entered twice.
  const twins = [1, 2].map(() => ({ worldBox: { x: 5, y: -1, width: 9, height: 2 } }));
  const { parts } = splitAtWaypoints([at(0, 0), at(6, 0), at(7, 0)], twins);
  expect(parts.map(part => part.length)).toEqual([2, 0, 1]);
});

test("a presenter's pause keeps the stroke", async () => {
  const { level } = await playLevel<LevelMaze>('LevelMaze');
  const [centerCallback, winCallback] = [vi.fn(), vi.fn()];
  ProductConfig.isBranch_Zindo_KOLUser = true;
  // The setting is shared by all tests, so it is put back even if this one fails.
  onTestFinished(() => void (ProductConfig.isBranch_Zindo_KOLUser = false));
  level.offTouchEvent({ elementNode: level.node });
  const things = { thingCenter: level.finds.children[0], thingEnd: level.house };
  level.drawn_maze_line({ role: level.walker, startCollider: level.gate, ...things, centerCallback, winCallback });
  const finger = draw(level.node, ...mazeWay.slice(0, 2));
  // The finger is lifted during the pause, halfway through the maze. The next stroke goes on from
  // the corner reached, and both together must count as one way.
  level.isWebPauseState = true;
  finger.release();
  level.isWebPauseState = false;
  draw(level.node, ...mazeWay.slice(1)).release();
  await until(() => winCallback.mock.calls.length, 15);
  // The callbacks passed in take the place of the sample's own, so the level's counters stay at 0.
  expect([centerCallback.mock.calls.length, level.loseTime, level.winTime]).toEqual([1, 0, 0]);
});
