/*
 * Checks the shared level tools against the real engine loop: countdown, collider geometry, drawn
 * paths, collision filters, path moves, node pools and number texts. Before each test the games
 * are forgotten and an empty scene is loaded, and add puts its nodes into that scene. Time passes
 * only where a test awaits run, so the seconds given there decide what has happened by the time of
 * an expectation. Tests that switch physics on switch it off again, as that switch is shared.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { Component, Label, loop, Node, type Point } from '#engine';
import { Body, BoxCollider, physics } from '#engine/physics';
import { forgetGames } from '../../../tests/play.ts';
import { run } from '../../../tests/player.ts';
import { WriteLevel_CountDown } from './components/WriteLevel_CountDown.ts';
import { WriteLevel_NumberChangeText } from './components/WriteLevel_NumberChangeText.ts';
import { PathMoves } from './nodes/PathMoves.ts';
import { WriteLevel_Utils_Collider as colliders } from './physics/WriteLevel_Utils_Collider.ts';
import { WriteLevel_Utils_Ctx } from './physics/WriteLevel_Utils_Ctx.ts';
import { WriteLevel_Utils_TagFilter } from './physics/WriteLevel_Utils_TagFilter.ts';
import { WriteLevel_pool } from './pools/WriteLevel_pool.ts';

const add = (props: Partial<Node> = {}) => loop.scene!.addChild(Object.assign(new Node('thing'), props));
const points = (...pairs: number[][]): Point[] => pairs.map(([x, y]) => ({ x, y }));
const rounded = (list: Point[]) => list.map(({ x, y }) => [Math.round(x), Math.round(y)]);
const newScene = async () => {
  loop.changeScene(() => new Node('scene'));
  // Gives the loop time to make the change, so that loop.scene is the new scene when a test adds
  // its nodes.
  await run(0.1);
};

beforeEach(async () => {
  forgetGames();
  await newScene();
});

test('a count ends once, and goes on with more time', async () => {
  const label = add().addComponent(Label);
  const count = label.node.addComponent(WriteLevel_CountDown, { countDownCallback: vi.fn() });
  count.setNeedFormat(true);
  count.init(2);
  count.startCount();
  await run(5);
  count.startCount();
  await run(2);
  // Two seconds give three calls, the last with true. The second startCount adds none, so an ended
  // count is not started over; only addTime sets it going again.
  expect(vi.mocked(count.countDownCallback).mock.calls.join(' ')).toBe('false,2 false,1 true,0');
  expect(label.text).toBe('0:00');
  count.addTime(120);
  await run(1.1);
  expect(label.text).toBe('1:58');
});

test.each<[Partial<Node>, Point, number[]]>([
  [{}, { x: 0, y: 0 }, [-50, -25]],
  [{ scale: 2 }, { x: 0, y: 0 }, [-104, -54]],
  [{ angle: 90 }, { x: 10, y: 0 }, [25, -40]],
  [{ scaleX: -1 }, { x: 5, y: 10 }, [44, -14]],
])('the outline of a box under %j', (props, offset, corner) => {
  const collider = add({ ...props, width: 100, height: 50 }).addComponent(BoxCollider, { offset });
  expect(rounded(colliders.getColliderWorldPoints(collider))[0]).toEqual(corner);
});

test('a disabled collider takes no touch, but still stops a line', () => {
  const [off, on] = [0, 200].map(x => add({ x, width: 100, height: 100 }).addComponent(BoxCollider));
  off.enabled = false;
  const nodes = [off.node, on.node];
  expect(points([0, 0], [200, 0]).map(point => colliders.touchBanCollider2(point, nodes).flag)).toEqual([-1, 1]);
  // The line runs down x = 0, where only the disabled box stands, since the other one covers 150
  // to 250. A hit can therefore come from no other collider.
  expect(colliders.rayCastBanCollider({ x: 0, y: 200 }, { x: 0, y: 0 }, nodes)).toBe(true);
});

test('a hand-drawn path keeps its corners', () => {
  // The point 50, 2 is a wobble on the way and 100, 3 lies just beside the corner, so both are to
  // go, while the real corner near 100, 0 has to stay.
  const path = points([0, 0], [50, 2], [100.2, 0], [100, 3], [100, 100]);
  expect(rounded(WriteLevel_Utils_Ctx.optimizePath(path)).join(' ')).toBe('0,0 100,0 100,100');
});

test('a line that grew gets its whole length when it is made solid again', async () => {
  const [node, localPathArr] = [add(), points([0, 0], [100, 0])];
  const harden = () => colliders.createBodyByPath({ node, localPathArr, bodyData: { type: 'static' } });
  harden();
  physics.isOn = true;
  await run(0.1);
  // The same array grows in place and is handed over again. The probe at 150 lies beyond the old
  // end at 100, so a body kept from the first call would miss it.
  localPathArr.push({ x: 200, y: 0 });
  harden();
  expect(physics.colliderAt({ x: 150, y: 0 })?.node).toBe(node);
  physics.isOn = false;
});

test.each<[Partial<WriteLevel_Utils_TagFilter>, boolean]>([
  [{}, false],
  [{ ignoreTags: [3] }, true],
  [{ ignoreLikeNames: [''] }, false],
  [{ allowTags: [4] }, true],
  [{ allowLikeNames: ['fl', 'oor'] }, false],
])('a body with the filter %j falls through the floor: %s', async (rules, fallsThrough) => {
  const floor = add({ name: 'floor', y: -100, width: 400, height: 40 });
  floor.addComponent(Body, { type: 'static' });
  floor.addComponent(BoxCollider, { tag: 3 });
  const box = add({ width: 40, height: 40 });
  for (const part of [Body, BoxCollider]) box.addComponent<Component>(part);
  box.addComponent(WriteLevel_Utils_TagFilter, rules);
  physics.isOn = true;
  await run(1);
  physics.isOn = false;
  // The floor reaches from -120 to -80, so a box 40 high that is held rests near -60, and one
  // below -120 has passed right through.
  expect(box.y < -120).toBe(fallsThrough);
});

test.each(['moveToTarget', 'moveToTarget_1', 'moveToTarget_2', 'moveToTarget_3'] as const)(
  '%s reaches the last point and ends once',
  async move => {
    const [elementNode, endCallback] = [add(), vi.fn()];
    // The two middle points are only 2 apart, so a move has to cope with a very short stretch
    // between two long ones. It must still be under way after 0.9 seconds and be over by 1.3.
    const pointArr = points([0, 0], [150, 0], [152, 0], [152, 150]);
    new (PathMoves(Component))()[move]({ elementNode, pointArr, endCallback });
    await run(0.9);
    expect(endCallback).not.toHaveBeenCalled();
    await run(0.4);
    expect([elementNode.position, endCallback.mock.calls.length]).toEqual([pointArr[3], 1]);
  },
);

test('spare nodes are used again, and end with the scene', async () => {
  const pools = new (WriteLevel_pool(class {}))();
  const template = add();
  pools.add_node_map('a', template);
  const node = pools.get_node_by_pool('a')!;
  pools.put_node_by_pool('a', node);
  // The template itself is not handed out, and a node that was put back comes out again as the
  // same object.
  expect([node === template, pools.get_node_by_pool('a') === node]).toEqual([false, true]);
  pools.put_node_by_pool('a', node);
  // The node is spare and outside any use at this moment, so it is the pool that has to let it go
  // when the scene changes.
  await newScene();
  expect(node.isValid).toBe(false);
});

test.each([
  [9999, 9999],
  [123456, '12万3'],
  [120056, '12万'],
  [2e7, '2000万'],
  [2.5e8, '2亿5'],
])('%d reads as %s', (n, text) => expect(WriteLevel_NumberChangeText.getDisplayNumText(n, 10000)).toBe(text));
