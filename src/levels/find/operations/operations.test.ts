/*
 * Plays a real level and drags boxes over its first scene to pin down what the binding helpers do
 * on a hit, a miss and a repeat. `start` builds a bench node with one box called "thing", a binder
 * and its manager, and a spy on the script's scoring method. A test adds spots and pictures, binds
 * the thing to them, then moves it with `hold` or `drop` and compares visibility, slot indices and
 * recorded scores. The expected scores are pairs of scene and answer key taken from the level's
 * own data, so a change to those answers can break them.
 */
import { expect, test, vi } from 'vitest';
import { assets, middleOf, Node, touch } from '#engine';
import { SlotSkeleton, TrackSkeleton } from '#engine/skeleton';
import { qel } from '#framework';
import { playLevel } from '../../../../tests/play.ts';
import { run } from '../../../../tests/player.ts';
import type { LevelOxlo81_123 } from '../LevelOxlo81_123/LevelOxlo81_123.ts';
import {
  Level_CCC_EventOperationBase_showRightCircle as Reporter,
  Level_CCC_EventOperationBase_showHideNodeList as Swapper,
} from './companions.ts';
import { LevelOxlo_moneyActionWrapperUtils as flights } from './LevelOxlo_moneyActionWrapperUtils.ts';
import { LevelOxlo_TouchWrapperUtils as wrapper } from './LevelOxlo_TouchWrapperUtils.ts';
import { LevelOxlo81MoreSZhaoChaV3_EventOperationMgrV2 as Manager } from './LevelOxlo81MoreSZhaoChaV3_EventOperationMgrV2.ts';
import { LevelOxlo81MoreSZhaoChaV3_eventBindV2 as Binder } from './LevelOxlo81MoreSZhaoChaV3_eventBindV2.ts';

/** Plain boxes in rows over office 11, which lends its answers and figures. */
const start = async () => {
  const { level } = await playLevel<LevelOxlo81_123>('LevelOxlo81_123');
  const script = level.getMapOtherImg()!;
  const root = level.getMSceneMgr().getCurScene()!.addChild(new Node('bench'));
  const manager = new Manager(level, script);
  const binder = new Binder(level, script, manager);
  binder.setRootNode(root);
  const add = (name: string, active = true, parent = root) => {
    // Counted before the new box joins, so the first one gets 0. Boxes fill rows of four: box 5
    // has i = 4 and lands at x = -225, y = 250, straight below the first. A box with another
    // parent keeps its default position.
    const i = root.children.length;
    const node = parent.addChild(Object.assign(new Node(name), { active }));
    if (parent === root) node.position = { x: (i % 4) * 150 - 225, y: 400 - (i >> 2) * 150 };
    node.setSize(60, 60);
    return node;
  };
  /** Its slot "arm" shows the first of two. */
  const addFigure = (Kind: typeof SlotSkeleton | typeof TrackSkeleton = SlotSkeleton) => {
    const node = Object.assign(add('figure'), { x: 300, y: -400 });
    const figure = node.addComponent<SlotSkeleton | TrackSkeleton>(Kind, {
      skeleton: assets.get('LevelPirn1/LevelOxlo81_123/mouse', 'skeleton'),
    });
    return { figure: node, shown: () => figure.slot('arm')!.displayIndex };
  };
  // The spy still runs the real method. Its list of calls is live, so a test can take it here and
  // see what was scored later.
  const scored = vi.spyOn(script, 'autoShowSceneRightCircle');
  return { level, root, manager, binder, add, addFigure, scored: scored.mock.calls, thing: add('thing') };
};

/**
 * The drop point when no target is given, which the tests count as a miss. Boxes added to the
 * bench must stay clear of it.
 */
const nowhere = { x: 200, y: 300 };
/**
 * Leaves the finger down, so that a test can look at the state during the drag. The caller has to
 * release it.
 */
const hold = (node: Node, onto?: Node) => {
  const finger = touch.press(middleOf(node));
  finger.moveTo(onto ? middleOf(onto) : nowhere);
  return finger;
};
/**
 * The wait after the release is needed because a hit is not handled within the release itself but
 * a little later.
 */
const drop = async (node: Node, onto?: Node) => {
  hold(node, onto).release();
  await run(0.3);
};
const actives = (...nodes: Node[]) => nodes.map(node => node.active);

// The drop lands on the twin, yet both nodes called dog_11 go. With them go the thing, dog_1 and
// thing_hide, while dog_2 and thing_show appear. The event carries the answer key and the name of
// the spot, here "0" and "dog_11".
test('a spent thing swaps by both names, and closes every spot of its name', async () => {
  const { binder, add, thing, scored } = await start();
  const [spot, twin, ...pictures] = [
    add('dog_11'),
    add('dog_11'),
    add('dog_1'),
    add('thing_hide'),
    add('dog_2', false),
    add('thing_show', false),
  ];
  const heard = vi.fn();
  qel.EventLemb.on('showRightCircleByNodeName', heard);
  binder.bindDrag_tq(thing, [spot, twin]);
  await drop(thing, twin);
  expect(actives(thing, spot, twin, ...pictures)).toEqual([false, false, false, false, false, true, true]);
  expect([scored, heard.mock.calls]).toEqual([[[0, '0']], [['0', 'dog_11']]]);
});

test('a spot counts the drops of all things, each once, and its answer scores once', async () => {
  const { binder, add, thing, scored } = await start();
  const [other, spot, twin] = [add('other'), add('nv_11'), add('nv_11')];
  const calls: string[] = [];
  // Three steps meet four drops. They run as 1 by thing, 2 by other and 3 by thing, so the count
  // belongs to the spot and not to what is dropped. The fourth drop finds no step left and adds
  // neither a call nor a score.
  const steps = [1, 2, 3].map(n => (_: unknown, node: Node) => calls.push(`${n} ${node.name}`));
  for (const node of [thing, other]) binder.bindDrag_tq2(node, [spot, twin], { nv_11: steps });
  for (const node of [thing, other, thing, other]) await drop(node, spot);
  expect([calls, scored]).toEqual([['1 thing', '2 other', '3 thing'], [[0, '6']]]);
});

// The log reads by drop: "up b", then "up miss" while closed, "up a" once reopened, and a lone
// "up" when the spot vanishes before the hit is handled. The drop after the clearing adds nothing.
// The second bind gives no "up" of its own, and a doubled drag would show as a doubled "up".
test('a node bound twice has one drag, and its spots can be closed without harm to their layer', async () => {
  const { binder, add, thing } = await start();
  const [layer, b] = [add('layer'), add('b')];
  const a = add('a', true, layer);
  const calls: string[] = [];
  const say = (word: string) => () => calls.push(word);
  binder.touchDragArr3(thing, layer.children, say('up'), say('a'), say('miss'));
  binder.touchDragArr3(thing, [b], undefined, say('b'));
  await drop(thing, b);
  // Closed twice but opened once further down, which shows that closings do not add up. The
  // layer's own child list was passed as the spots, so the check on `layer.children` proves that
  // closing leaves that list alone.
  wrapper.closeCrashByNode(thing);
  wrapper.closeCrashByNode(thing);
  await drop(thing, a);
  expect(layer.children).toEqual([a]);
  wrapper.openCrashByNode(thing);
  await drop(thing, a);
  // hidden in the frame before the script would hear of it
  hold(thing, a).release();
  a.active = false;
  await run(0.1);
  wrapper.clearAllTouchByNode(thing);
  await drop(thing, b);
  expect([calls.join(' '), thing.parent!.name]).toEqual(['up b up miss up a up', 'bench']);
});

test('an answer can wait, and other names can stand for the spot', async () => {
  const { level, manager, binder, add, thing, scored } = await start();
  const [spot, picture] = [add('dog_11'), add('cat_2', false)];
  // Changes the level's live record before the drop. The drop runs 0.3 seconds and the next wait
  // 1.1, which makes 1.4 and is short of 1.5, so the picture has changed but nothing is scored.
  // Another 0.3 makes 1.7 and the score is there.
  level.getOneDaAnCfg(0, '6')!.dt = 1.5;
  binder.bindDrag_tq2(thing, [spot]);
  // Both helpers are looked up after the bind, since they must exist by then. The key node turns
  // the score into that of nv_11, and the other name makes cat_2 appear, although the spot itself
  // is still dog_11.
  manager.getEventOperationByNodeClass(thing, Reporter)!.setKeyNode(add('nv_11'));
  manager.getEventOperationByNodeClass(thing, Swapper)!.setEoName('cat_11');
  await drop(thing, spot);
  await run(1.1);
  expect([picture.active, scored]).toEqual([true, []]);
  await run(0.3);
  expect(scored).toEqual([[0, '6']]);
});

// biome-ignore format: a case a line
test.for([
  [SlotSkeleton, 1, 1], [SlotSkeleton, '-1', -1], [SlotSkeleton, undefined, 0],
  [TrackSkeleton, 1, 1], [TrackSkeleton, 'arm_1', 1], [TrackSkeleton, 'off', -1],
] as const)('a row shows, hides and dresses: %#', async ([Kind, value, index]) => {
  const { binder, add, addFigure, thing } = await start();
  const [spot, fresh, both] = [add('spot'), add('fresh', false), add('both', false)];
  const { figure, shown } = addFigure(Kind);
  // A row lists the thing, its spots, what to show, what to hide and which slots to dress. `both`
  // stands in the two middle lists and ends hidden, so hiding wins. The entry with a null figure
  // is passed over without stopping the one after it.
  binder.bindDrag_drag([[thing, [spot], [fresh, both], [both], [[null, 'arm', 0], [figure, 'arm', value]]]]);
  await drop(thing, spot);
  expect([...actives(thing, spot, fresh, both), shown()]).toEqual([true, true, true, false, index]);
});

test('the story can hold a row back', async () => {
  const { manager, binder, add, thing } = await start();
  const spot = add('spot');
  // Starts as an empty function, so if the manager never calls the hook, the last check fails
  // instead of the test throwing.
  let goOn = () => {};
  manager.successCbBefore2 = (_event, _node, _data, next) => (goOn = next);
  binder.bindDrag_drag2([[thing, [spot], [], [spot]]]);
  await drop(thing, spot);
  expect(spot.active).toBe(true);
  goOn();
  expect(spot.active).toBe(false);
});

test('a copy takes the next list of slots after each hit, and a miss puts back what was there', async () => {
  const { root, binder, add, addFigure, thing } = await start();
  const [source, ...spots] = [add('paper', false), add('a'), add('b')];
  const { figure, shown } = addFigure();
  // The slot reads 1 while held and 0 after the miss, then 1 while held and still 1 after the hit.
  // The next drag takes the second list and reads -1, and its miss goes back to 1, not to the
  // original 0. The hit also removes spot "a".
  binder.bindDrag_hideSkeSlot2(thing, figure, source, spots, [[['arm', 1]], [['arm', -1]]]);
  const seen: number[] = [];
  for (const onto of [undefined, spots[0], undefined]) {
    const finger = hold(thing, onto);
    expect(root.children.at(-1)).toMatchObject({ name: 'paper', active: true, worldPosition: finger.current });
    seen.push(shown());
    finger.release();
    await run(0.1);
    seen.push(shown());
  }
  expect(seen).toEqual([1, 0, 1, 1, -1, 1]);
  expect(root.children.map(({ name }) => name)).toEqual(['thing', 'paper', 'b', 'figure']);
});

test('a thing is taken off the figure that its children name', async () => {
  const { binder, add, addFigure, thing, scored } = await start();
  const spot = add('spot');
  const { shown } = addFigure();
  // The children are the instructions: the first is the picture whose name scores, the second
  // names the figure after an underscore, and the third names the slot.
  const [picture] = ['nv_11', '_figure', 'arm'].map(name => add(name, true, thing));
  binder.bindDrag_hideSkeSlot(thing, [spot]);
  const finger = hold(thing);
  expect([picture.opacity, shown()]).toEqual([255, -1]);
  finger.release();
  expect([picture.opacity, shown()]).toEqual([0, 0]);
  // A child under the slot's node gives the display to show after a hit, here 1. Without it the
  // earlier miss simply put 0 back.
  add('1', true, thing.children[2]);
  await drop(thing, spot);
  expect([thing.isValid, shown(), scored]).toEqual([false, 1, [[0, '6']]]);
});

test('a pile loses its top only by a hit', async () => {
  const { binder, add, thing } = await start();
  const [source, spot] = [add('note', false), add('spot')];
  const pile = [add('low', true, thing), add('top', true, thing)];
  binder.bindDrag_hideChildNode(thing, source, [spot]);
  // The top of the pile is hidden while its copy is dragged and returns on a miss. The hit then
  // removes it for good together with the spot, leaving the low one.
  const finger = hold(thing);
  expect(actives(...pile)).toEqual([true, false]);
  finger.release();
  expect(actives(...pile)).toEqual([true, true]);
  await drop(thing, spot);
  expect([thing.children, spot.isValid]).toEqual([[pile[0]], false]);
});

test('a copy stands in for its thing, and scores by its own name', async () => {
  const { root, binder, add, thing, scored } = await start();
  const [source, spot, fresh] = [add('nv_11', false), add('spot'), add('fresh', false)];
  const heard = vi.fn();
  binder.bindDrag_dragClone([[thing, source, [spot], [fresh]]], { spot: heard });
  const finger = hold(thing);
  expect(thing.opacity).toBe(0);
  finger.release();
  expect(thing.opacity).toBe(255);
  await drop(thing, spot);
  // The thing is gone from the bench while the hidden source and the spot remain. The score is
  // that of nv_11, the source's name, and the extra callback is found by the name of the spot.
  expect([root.children, fresh.active, scored, heard.mock.calls.length]).toEqual([
    [source, spot, fresh],
    true,
    [[0, '6']],
    1,
  ]);
});

test('money flies to its targets one after the other', async () => {
  const { root, add, thing } = await start();
  const targets = [add('endPos'), add('endPos'), add('endPos')];
  const arrived = vi.fn();
  flights.moveToAim(flights.getEndPosNodeList(root), thing, 0.3, arrived);
  // With 0.3 seconds a flight, two have arrived by 0.6 and the third is due at 0.9, so 0.75 falls
  // between them. The callback gets the index of the target and the last index, hence [0, 2] and
  // [1, 2].
  await run(0.75);
  expect(arrived.mock.calls).toEqual([
    [0, 2],
    [1, 2],
  ]);
  await run(0.3);
  expect(root.children.slice(-3)).toMatchObject(targets.map(({ position }) => ({ position, opacity: 0 })));
});
