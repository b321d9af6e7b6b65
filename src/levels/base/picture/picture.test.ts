/*
 * Plays levels with simulated fingers and checks how panning, pinching and carrying share the
 * touches of one picture. The first test compares layouts after a resize, the middle ones use a
 * sample level from enter, and the last wins a whole level while zoomed. Expected scales follow
 * from the zoom component's 0.005 per unit of finger distance and from the way pinch splits its
 * movement into steps.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { design, middleOf, type Node, type Point, screen, touch } from '#engine';
import { plus } from '#framework';
import example from '../../../../assets/LevelPirn1/LevelVosk2_7.example.ts';
import type { LevelRooms } from '../../../../assets/samples/levels/parts/LevelRooms.ts';
import { nodesOf, playMove } from '../../../../tests/office.ts';
import { playLevel, until } from '../../../../tests/play.ts';
import { isShown, run } from '../../../../tests/player.ts';
import type { LevelVosk2_7 } from '../../find/LevelVosk2_7/LevelVosk2_7.ts';
import type { PictureLevel } from './PictureLevel.ts';

const phone = [390, 844] as const;
const tablet = [820, 1180] as const;

const enterAt = async ([width, height]: readonly [number, number], name: string) => {
  // The size is set before the level starts, so its window is fitted to this screen from the
  // beginning. The design size comes back even when the test fails, so that later tests find it.
  screen.resize(width, height);
  onTestFinished(() => screen.resize(design.width, design.height));
  return (await playLevel<PictureLevel>(name, { task: 40 })).level;
};
const boxOf = ({ worldBox: { x, y, width, height } }: Node) => [x, y, width, height].map(Math.round);
const look = ({ bgMaskNode, _mapMgr }: PictureLevel) => [bgMaskNode, _mapMgr.mapBgTouchScaleCom.node].map(boxOf);

// of each kind one, and the one whose picture has a shape of its own
test.for(['LevelVosk2_7', 'LevelPirn1_46', 'LevelPirn1_45'])(
  'after the screen changed its shape %s looks as after a fresh start',
  async name => {
    for (const [from, to] of [
      [phone, tablet],
      [tablet, phone],
    ]) {
      const fresh = look(await enterAt(to, name));
      const level = await enterAt(from, name);
      screen.resize(to[0], to[1]);
      // The window refits itself a frame after the size change, so the boxes may be read only
      // after some time has passed.
      await run(0.1);
      expect(look(level)).toEqual(fresh);
    }
  },
);

const enter = async () => {
  const { level } = await playLevel<LevelRooms>('LevelRooms');
  const { thing, target, beiJinScaleNode: picture } = level;
  const script = level.getMapOtherImg()!;
  const heard = vi.fn();
  return { level, script, thing, target, picture, heard };
};
/** Two fingers come down, so many seconds apart, and the second goes its way. Answers what lifts both. */
const pinch = async (from: Node | Point, other: Node | Point, way: Point, seconds = 0.1) => {
  // A node has a name and is pressed at its middle; a plain point is pressed as it is.
  const at = (place: Node | Point) => touch.press('name' in place ? middleOf(place) : place);
  const still = at(from);
  // PictureWindow takes two presses on the picture less than 250 milliseconds apart for a pinch,
  // so 0.1 seconds is one at once and a whole second is not.
  await run(seconds);
  const moved = at(other);
  // The first step only measures the distance between the fingers, so just the last 80 percent of
  // the way changes the scale when they part in a straight line.
  for (const share of [0.2, 0.6, 1]) moved.moveTo(plus(moved.start, { x: way.x * share, y: way.y * share }));
  return () => {
    for (const finger of [still, moved]) finger.release();
  };
};

test('two fingers enlarge the picture up to 2.5 times, and then one pans it', async () => {
  const { level, picture } = await enter();
  const rest = [level.foot, level.title, level.timeLabelNode].map(boxOf);
  const middle = middleOf(picture);
  const pan = async (by: Point) => {
    touch.drag(middle, plus(middle, by), 0.2);
    // The drag takes 0.2 seconds, so it is over before the position is read.
    await run(0.3);
    return [picture.x, picture.y].map(Math.round);
  };
  // At its first scale the picture has no spare room to move into, so panning leaves it in place.
  expect(await pan({ x: 100, y: 100 })).toEqual([0, 0]);
  // 80 of the 100 units count, and 80 × 0.005 adds 0.4 to the scale of 1.
  (await pinch({ x: 300, y: 600 }, { x: 400, y: 600 }, { x: 100, y: 0 }))();
  expect(picture.scale).toBeCloseTo(1.4);
  // 560 × 0.005 would add 2.8 to 1.4, so the upper bound of 2.5 cuts it off.
  (await pinch({ x: 20, y: 600 }, { x: 40, y: 600 }, { x: 700, y: 0 }))();
  expect(picture.scale).toBe(2.5);
  expect(await pan({ x: 300, y: 40 })).toEqual([300, 40]);
  // The picture stops where its edge meets the window's: 750 wide at 2.5 times, it reaches (1875 −
  // 750) / 2 = 562.5 beyond each side, which rounds to 563.
  expect(await pan({ x: 300, y: 0 })).toEqual([563, 40]);
  expect([level.foot, level.title, level.timeLabelNode].map(boxOf)).toEqual(rest);
});

test('a pinch neither taps nor takes what lies under its fingers', async () => {
  const { level, script, thing, target, picture, heard } = await enter();
  const home = thing.position;
  // Carrying the thing 250 to the right does reach the target, as a later test shows, so a silent
  // callback here means that the pinch took the touch away.
  script.touchDragArr3({ tNode: thing, crashNodeArr: [target], successCb: heard });
  for (const [still, moved, x, seconds] of [
    [level.phone, thing, 250, 0.1],
    [thing, level.phone, -100, 0.1],
    [level.phone, level.beiJin1, 250, 1],
  ] as const) {
    (await pinch(still, moved, { x, y: 0 }, seconds))();
    await run(0.5);
    expect([heard.mock.calls.length, level.getMSceneMgr().getCurDaAnIdx()]).toEqual([0, 0]);
    expect([thing.parent!.name, thing.position]).toEqual(['beiJin1', home]);
    expect(picture.scale).toBeGreaterThan(1);
    // Each round has to start unzoomed, or the check above would pass without a pinch.
    picture.scale = 1;
  }
});

test('a finger on its way keeps what it carries, whoever taps beside it', async () => {
  const { script, thing, target, heard } = await enter();
  const successCb = heard.mockImplementation(() => script.moveToPreLayer(thing));
  script.touchDragArr3({ tNode: thing, crashNodeArr: [target], successCb });
  const aside = { x: 200, y: 900 };
  for (const tapsFirst of [true, false]) {
    // A tap just before the grab does count as a pinch at first, but lifting it unmoved ends that.
    // A tap after the first move finds the time of the earlier press cleared and never pairs with
    // the hand.
    const before = tapsFirst && touch.press(aside);
    const hand = touch.press(middleOf(thing));
    if (before) before.release();
    hand.moveTo(plus(hand.start, { x: 50, y: 0 }));
    const after = !tapsFirst && touch.press(aside);
    hand.moveTo(plus(hand.start, { x: 250, y: 0 }));
    hand.release();
    if (after) after.release();
    await run(0.1);
  }
  expect(heard).toHaveBeenCalledTimes(2);
});

test('whoever carries something and rests a second finger on the picture drops it where he wants', async () => {
  const { level, script, thing, target, picture, heard } = await enter();
  script.touchDragArr3({ tNode: thing, crashNodeArr: [target], successCb: heard });
  // After a whole second the grab is no pinch, so the thing keeps its touch and the picture
  // neither grows nor moves.
  (await pinch(level.beiJin1, thing, { x: 250, y: 0 }, 1))();
  await run(0.1);
  expect([heard.mock.calls.length, picture.scale, picture.x]).toEqual([1, 1, 0]);

  // what stays where it was dropped belongs to the picture from then on
  const place = () => target.toLocal(thing.worldPosition);
  const before = place();
  (await pinch({ x: 300, y: 900 }, { x: 400, y: 900 }, { x: 200, y: 0 }))();
  await run(0.1);
  touch.drag({ x: 300, y: 900 }, { x: 400, y: 1000 }, 0.2);
  await run(0.3);
  expect([picture.scale.toFixed(1), picture.x]).toEqual(['1.8', 100]);
  expect([place().x - before.x, place().y - before.y].map(Math.round)).toEqual([0, 0]);
});

test('office 1 is won while its picture is enlarged', async () => {
  const { level } = await playLevel<LevelVosk2_7>('LevelVosk2_7', { task: 40 });
  // 128 of the 160 units count, so the scale becomes 1 + 0.64.
  (await pinch({ x: 300, y: 700 }, { x: 400, y: 700 }, { x: 160, y: 0 }))();
  const moves = example.wins.backwards;
  for (const move of moves) {
    expect(level.beiJinScaleNode.scale).toBeCloseTo(1.64);
    // over the floor, where nothing else is meant by a stroke
    const floor = { x: 375, y: 260 };
    // Each pan shifts the picture, so the place is looked up anew for every move. The stroke then
    // brings the move's last node towards the middle of the screen, as far as the picture's edges
    // allow.
    const target = middleOf(nodesOf(move).at(-1)!);
    touch.drag(floor, plus(floor, { x: 375 - target.x, y: 700 - target.y }), 0.2);
    await run(0.3);
    await playMove(move);
  }
  expect(level.getMSceneMgr().getCurDaAnIdx()).toBe(14);
  await until(() => isShown('MiniGameWinPnl'));
  // Finishing the level returns the picture to its first scale in 0.4 seconds.
  expect(level.beiJinScaleNode.scale).toBe(1);
});
