/*
 * Plays a sample level with simulated fingers and checks which callbacks the touch verbs of its
 * script make, and where the touched nodes end up. `start` loads the level anew for a test and
 * hands out its nodes, its script and two mocks. A test binds verbs to the nodes first, then
 * strokes them, lets time run and counts the calls. Nothing is awaited inside `pull`, so a test
 * can hold a finger down while it changes the level, and `stroke` is the whole gesture with its
 * release.
 */
import { expect, test, vi } from 'vitest';
import { middleOf, type Node, Sprite, touch } from '#engine';
import { BoxCollider } from '#engine/physics';
import { plus, qel } from '#framework';
import { device } from '#host';
import type { LevelRooms } from '../../../../assets/samples/levels/parts/LevelRooms.ts';
import { playLevel } from '../../../../tests/play.ts';
import { isShown, run } from '../../../../tests/player.ts';
import { MiniPanleConfig } from '../../entry/MiniGameConfig.ts';

/**
 * Both mocks answer undefined, which a click or a slide takes as done, so the verb stays spent
 * unless a test sets another answer.
 */
const start = async () => {
  const { level } = await playLevel<LevelRooms>('LevelRooms');
  const { thing, target } = level;
  return { level, thing, target, script: level.getMapOtherImg()!, heard: vi.fn(), missed: vi.fn() };
};
type Stage = Awaited<ReturnType<typeof start>>;
type Step = [dx: number, dy: number];

/** From the middle of a node, step by step; the finger stays down. */
const pull = (node: Node, ...steps: Step[]) => {
  // The middle is worked out at the moment of the press, so a node that an earlier stroke has
  // moved is still found.
  const finger = touch.press(middleOf(node));
  // Each step counts from where the finger is now: `toTarget` goes 5 and then 245, which ends 250
  // to the right, and `rub` ends where it began.
  for (const [x, y] of steps) finger.moveTo(plus(finger.current, { x, y }));
  return finger;
};
const stroke = async (node: Node, ...steps: Step[]) => {
  // Without steps this is a tap. The short run afterwards gives the release time to take effect
  // before the next stroke.
  pull(node, ...steps).release();
  await run(0.1);
};
const up = { x: 0, y: 30 };
// biome-ignore format: one stroke
const rub: Step[] = [[20, 0], [-20, 0], [20, 0], [-20, 0]];
// biome-ignore format: one stroke
const toTarget: Step[] = [[5, 0], [245, 0]];

// biome-ignore format: a case a line
test.for<[string, (stage: Stage) => void, tooLittle: Step[][], enough: Step[][]]>([
  ['tap', it => it.script.touchClick(it.thing, it.heard), [[[8.1, 0]]], [[[8, 0]]]],
  ['double tap', it => it.script.touchDoubleClick(it.thing, it.heard), [[]], [[], []]],
  ['slide', it => it.script.touchSlide(it.thing, up, it.heard), [[[0, 29]], [[0, -60]]], [[[-90, 30]]]],
  ['two slides', it => it.script.touchManySlide(it.thing, up, it.heard), [[[0, 40]]], [[[0, 40]]]],
  ['rub', it => it.script.touchRub(it.thing, it.heard), [rub.slice(1), rub.slice(1)], [rub]],
  ['rub with a tool', it => it.script.touchRubCrash({ tNode: it.thing, crashNode: it.target, successCb: it.heard }), [rub], [[...toTarget, ...rub]]],
])('%s fires once, and only when it is complete', async ([, bind, tooLittle, enough]) => {
  const stage = await start();
  bind(stage);
  // These strokes must not add up to a success: the two short rubs have six moves between them,
  // more than the four of a full one. The two slides are the exception, where one stroke is too
  // little and the next completes the pair.
  for (const steps of tooLittle) await stroke(stage.thing, ...steps);
  await run(0.3);
  expect(stage.heard).not.toHaveBeenCalled();
  // The complete gesture is made twice, and the second one must go unheard. For the double tap
  // that is four taps and one call.
  for (const steps of [...enough, ...enough]) await stroke(stage.thing, ...steps);
  expect(stage.heard).toHaveBeenCalledOnce();
});

test('only false arms a node again, and its verbs share that', async () => {
  const { script, thing, heard, missed } = await start();
  // The first tap gets false and leaves the node armed, the second gets 0 and ends it, so the
  // third isn't heard. Being falsy is not enough.
  script.touchClick(thing, heard.mockReturnValueOnce(false).mockReturnValue(0));
  script.touchSlide2(thing, up, missed);
  for (let i = 0; i < 3; i++) await stroke(thing);
  // A slide of 50 is well over the 30 that is asked for, but the tap has already used up the node
  // for both verbs.
  await stroke(thing, [0, 50]);
  expect([heard.mock.calls.length, missed.mock.calls.length]).toEqual([2, 0]);
});

test('a slide needs a picture that may be panned, its twin does not', async () => {
  const { script, thing, target, heard, missed } = await start();
  script.touchSlide(thing, up, missed);
  script.touchSlide2(target, up, heard);
  // From here on the picture can't be panned, which silences `touchSlide` but not `touchSlide2`,
  // though both nodes get the same stroke.
  script.closeMapTouch();
  for (const node of [thing, target]) await stroke(node, [0, 50]);
  expect([heard.mock.calls.length, missed.mock.calls.length]).toEqual([1, 0]);
});

test('a long press wins only when it lasts', async () => {
  const { script, thing, heard, missed } = await start();
  script.longPressTarget(thing, undefined, heard, missed);
  // The limit that applies without a second argument lies between these two times. The short press
  // comes first, which also shows that a miss leaves the node armed.
  for (const seconds of [1.4, 1.6]) {
    const finger = pull(thing);
    await run(seconds);
    finger.release();
  }
  expect([heard.mock.calls.length, missed.mock.calls.length]).toEqual([1, 1]);
});

/**
 * The literal names let `script[verb]` be called with its types checked.
 */
const drags = ['touchDragArr2', 'touchDragArr3', 'touchDragByCollider'] as const;

test.for(drags)('%s: lifted in the hand, home after a miss, left where it hits', async verb => {
  const { level, script, thing, target, heard, missed } = await start();
  // All that a lift may change, taken as plain values so that before and after can be compared in
  // one go.
  const look = () => [
    thing.parent!.name,
    thing.siblingIndex,
    thing.position,
    thing.scale,
    thing.getComponent(Sprite)!.rim,
  ];
  const home = look();
  // This verb goes by colliders, and without one even a drag onto the target is a miss.
  if (verb === 'touchDragByCollider') thing.addComponent(BoxCollider);
  script[verb]({ tNode: thing, crashNodeArr: [level.mail, target, level.beiJin2], successCb: heard, failCb: missed });
  // Far from where both drags end, at −205 and at 250, so this node can't be the one that is hit.
  level.beiJin2.x = 2000;

  const finger = pull(thing, [-5, 0], [-200, 0]);
  await run(0.3);
  expect(thing.scale).toBeGreaterThan(1);
  expect(thing.getComponent(Sprite)!.rim).toBeGreaterThan(0);
  finger.release();
  // `touchDragArr2` takes a moment to travel home. The other two get no time at all and must be
  // back as soon as the finger is up.
  if (verb === 'touchDragArr2') await run(0.2);
  expect(look()).toEqual(home);
  await run(0.3);
  expect([missed.mock.calls.length, level.tempLayer.children.length, thing.view.renderable]).toEqual([1, 0, true]);

  // The miss hasn't used up the drag, so the same node can still score.
  await stroke(thing, ...toTarget);
  // The third argument of the success callback is the node that was hit.
  expect(heard.mock.calls.map(([, , hit]) => hit.name)).toEqual(['target']);
  // The thing stays where it was let go, 0 + 5 + 245 = 250, and only its size goes back.
  expect([thing.x, thing.scale]).toEqual([250, 1]);
});

test.for([true, false])('a hidden target is passed over if that is asked for: %s', async ignoreHideCrashNode => {
  const { script, thing, target, heard } = await start();
  script.touchDragArr3({ tNode: thing, crashNodeArr: [target], ignoreHideCrashNode, successCb: heard });
  // Hidden after the verb is bound, so what counts is the state at the time of the drop.
  target.active = false;
  await stroke(thing, ...toTarget);
  expect(heard).toHaveBeenCalledTimes(ignoreHideCrashNode ? 0 : 1);
});

test('two fingers, or two releases in one frame, score once; a finger from before a block scores nothing', async () => {
  const { level, script, thing, target, heard } = await start();
  script.touchDragArr3({ tNode: thing, crashNodeArr: [target], successCb: heard });
  const fingers = [pull(thing, ...toTarget), pull(thing)];
  // The second finger lifts first and no time passes between the two, so both releases fall into
  // one frame.
  for (const finger of fingers.toReversed()) finger.release();
  await stroke(thing);
  expect(heard).toHaveBeenCalledOnce();

  const finger = pull(thing);
  // The block comes between press and release, and the count must stay at one.
  level.showBlockNode();
  finger.release();
  await run(0.1);
  expect(heard).toHaveBeenCalledOnce();
});

test('what is held while a panel opens goes home when it is let go, and scores nothing', async () => {
  const { level, script, thing, target, heard, missed } = await start();
  const home = thing.position;
  script.touchDragArr3({ tNode: thing, crashNodeArr: [target], successCb: heard, failCb: missed });
  // The thing is already over its target, so without the panel letting go would score.
  const finger = pull(thing, ...toTarget);
  qel.MiniGameMgr.OpenPanle(MiniPanleConfig.MiniGameTimeOutPnl);
  await run(0.5);
  finger.release();
  await run(0.3);
  expect([heard.mock.calls.length, missed.mock.calls.length, level.tempLayer.children.length]).toEqual([0, 1, 0]);
  expect(thing.position).toEqual(home);
});

test.for(drags)('%s: home from a wrong drop a thing shakes its head, home from a tap it does not', async verb => {
  const { script, thing, target } = await start();
  if (verb === 'touchDragByCollider') thing.addComponent(BoxCollider);
  script[verb]({ tNode: thing, crashNodeArr: [target] });
  const home = thing.position;
  const sways = async (...steps: Step[]) => {
    // The stroke has had its 0.1 seconds by the time that the sampling starts.
    await stroke(thing, ...steps);
    let widest = 0;
    // Looks 15 times, 0.04 seconds apart, so 0.6 seconds in all. Only the swing towards positive x
    // is measured, and more than 1 counts as a shake.
    for (let left = 15; left--; await run(0.04)) widest = Math.max(widest, thing.view.pivot.x);
    return widest > 1;
  };
  // The elements are awaited in order, so the wrong drop is over before the tap begins.
  expect([await sways([-200, 0]), await sways()]).toEqual([true, false]);
  expect([thing.position, thing.view.pivot.x]).toEqual([home, expect.closeTo(0)]);
});

test('a tap that finds nothing leaves a ring, and one during a block an hourglass', async () => {
  const { level, script, thing, target, heard } = await start();
  script.touchClick(thing, heard);
  script.touchDragArr3({ tNode: target, crashNodeArr: [] });
  const left = async (at: Node) => {
    touch.tap(at);
    await run(0.1);
    // Looks while the mark is still up; the 1.5 seconds after it clear the screen for the next
    // tap.
    const marks = ['ring', 'hourglass'].filter(isShown);
    await run(1.5);
    return marks;
  };
  // A node that can be dragged counts as found even though it has nothing to be dropped on.
  expect([await left(thing), await left(target), await left(level.bgMaskNode)]).toEqual([[], [], ['ring']]);
  // it has been done
  expect(await left(thing)).toEqual(['ring']);
  level.showBlockNode();
  expect(await left(thing)).toEqual(['hourglass']);
});

test('colliders decide what a press takes', async () => {
  const { script, thing, target, heard, missed } = await start();
  script.touchDragByCollider({ tNode: thing, crashNodeArr: [target], successCb: heard, failCb: missed });
  await stroke(thing, ...toTarget);
  // The collider now lies 500 to the right of the thing. The stroke is the same as before, and
  // again it is a miss that leaves the thing at 0.
  thing.addComponent(BoxCollider, { offset: { x: 500, y: 0 } });
  await stroke(thing, ...toTarget);
  expect([thing.x, heard.mock.calls.length, missed.mock.calls.length]).toEqual([0, 0, 2]);
});

test('a copy is gone after a miss, and belongs to the script after a hit', async () => {
  const { level, script, thing, target, heard, missed } = await start();
  const copies = { cloneNode: thing, cloneParent: level.tempLayer };
  script.touchCloneDrag({ tNode: thing, ...copies, crashNode: target, successCb: heard, failCb: missed });
  await stroke(thing, [-200, 0]);
  await stroke(thing, ...toTarget);
  // The second argument of both callbacks is the copy. After the miss it has been destroyed, while
  // the one that hit is still the only child of its layer.
  expect(missed.mock.calls[0][1].isValid).toBe(false);
  expect(level.tempLayer.children).toEqual([heard.mock.calls[0][1]]);
  expect([thing.x, level.tempLayer.children[0].x]).toEqual([0, 250]);
});

// biome-ignore format: a case a line
test.for<[string, (stage: Stage) => void, Step[], x: number, y: number]>([
  ['a track ends at its aim', it => it.script.touchMovementInAnyDir({ tNode: it.thing, originPos: it.thing.position, aimPos: { x: -100, y: -200 }, endCb: it.heard }), [[-300, 40]], -100, -200],
  ['a slanted one goes by the axis that lags', it => it.script.touchMovementInAnyDir({ tNode: it.thing, originPos: it.thing.position, aimPos: { x: 100, y: -100 }, endCb: it.heard }), [[80, 25]], 25, -175],
  ['a step past the end of an axis is dropped', it => it.script.touchMovementInXDirOrYDir(it.thing, { x: 0, y: -200 }, { x: 0, y: -100 }, it.heard), [[30, 60], [0, 60]], 0, -140],
  ['a free drag stays', it => it.script.touchTouShi(it.thing), [[30, 60]], 30, -140],
  ['an offset drag jumps back', it => it.script.touchADragCollisionBWithOffset(it.thing, it.target, up), [[-90, 0]], 0, -200],
  ['or stays on its target', it => it.script.touchADragCollisionBWithOffset(it.thing, it.target, up), toTarget, 250, -170],
])('%s', async ([, bind, steps, x, y]) => {
  const stage = await start();
  bind(stage);
  await stroke(stage.thing, ...steps);
  // The thing starts at (0, −200). On the slanted track a move of (80, 25) is 80% of the way in x
  // but 25% in y, so it gets to (25, −175). On the upright one the first step reaches −140, and
  // the second would reach −80, past the end at −100, so it is dropped whole and not cut short.
  expect(stage.thing.position).toEqual({ x, y });
});

test.for([
  ['Windows', 1.06],
  ['Android', 1],
] as const)('on %s a notch of the wheel zooms to %f, and only while the picture may be panned', async ([os, scale]) => {
  vi.spyOn(device, 'os').mockReturnValue(os);
  const { level, script, thing } = await start();
  const notch = () => touch.wheel({ point: middleOf(thing), scrollX: 0, scrollY: 120 });
  notch();
  script.closeMapTouch();
  // This second notch must do nothing: on Windows the scale stays at the 1.06 of the first.
  notch();
  expect(level.beiJinScaleNode.scale).toBeCloseTo(scale);
});

test('a thing grows while it is pressed, and is as before at once', async () => {
  const { script, thing } = await start();
  script.touchScale(thing, 2);
  const finger = pull(thing);
  await run(0.4);
  expect(thing.scale).toBe(2);
  finger.release();
  // Pressed again straight after the release, the thing must not take its enlarged size for its
  // own, and 0.1 seconds later it is at exactly 1.
  await stroke(thing);
  expect(thing.scale).toBe(1);
});

test('a thing shows its other picture in the hand, and its own after a miss', async () => {
  const { level, script, thing, target, missed } = await start();
  const shown = vi.spyOn(level, 'displayImg').mockReturnValue();
  script.touchDragAndChangeTNodeSpr({ tNode: thing, crashNodeArr: [target], changeSprName: 'held', failCb: missed });
  await stroke(thing, [-200, 0]);
  expect(shown.mock.calls.map(([key, node]) => `${key} on ${node?.name}`)).toEqual(['held on thing', 'thing on thing']);
  expect(missed).toHaveBeenCalledOnce();
});

test('a press brings a thing to the top, and a tap closes it each time that it is shown', async () => {
  const { script, thing, target } = await start();
  script.touchChangeSiblingIndex([thing, target]);
  script.touchClickClose([thing, target]);
  // `target` comes up twice, since closing by a tap must work again after the node is shown anew,
  // unlike a click that is done after one call.
  for (const node of [target, thing, target]) {
    node.active = true;
    await stroke(node);
    expect([node.parent!.children.at(-1)!.name, node.active]).toEqual([node.name, false]);
  }
});
