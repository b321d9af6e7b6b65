/*
 * Checks the physics, outline, touch and rectangle helpers on nodes placed under the loop's root.
 * The loop is reset before each test and the world is switched off after it, so a test that needs
 * moving bodies or rays turns the world on itself. Positions and sizes are chosen so that the
 * expected numbers can be worked out by hand.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { loop, Node, touch } from '#engine';
import { Body, BoxCollider, PolygonCollider, physics } from '#engine/physics';
import { expectErrors, logged } from '../../../tests/log.ts';
import { Rect2DUtils } from '../geometry/Rect2DUtils.ts';
import { RectUtils } from '../geometry/RectUtils.ts';
import { TouchUtils } from '../touch/TouchUtils.ts';
import { ColliderUtils } from './ColliderUtils.ts';
import { CollisionPhy2DUtils } from './CollisionPhy2DUtils.ts';
import { PhysicalExtUtils } from './PhysicalExtUtils.ts';
import { PhysicalSwitch } from './PhysicalSwitch.ts';
import { PhysicalUtils } from './PhysicalUtils.ts';

beforeEach(() => {
  loop.reset();
});
afterEach(() => {
  physics.isOn = false;
});

const box = (x: number, y: number, width: number, height: number) => ({ x, y, width, height });
/**
 * Without a size the node is a mere point, which is enough where only its position or its
 * collider's own points matter.
 */
const place = (x: number, y: number, width = 0, height = 0) => {
  const node = new Node();
  node.position = { x, y };
  node.setSize(width, height);
  return loop.root.addChild(node);
};

test('the world runs while a screen with a switch lives', () => {
  const old = place(0, 0);
  old.addComponent(PhysicalSwitch);
  const next = place(0, 0);
  next.addComponent(PhysicalSwitch);
  // The second switch is already living when the first one goes, so the set is not empty and the
  // world stays on. Only the end of the last switch turns it off.
  old.destroy();
  expect(physics.isOn).toBe(true);
  next.destroy();
  expect(physics.isOn).toBe(false);
});

test('bodies are steered; a missing one is only reported', () => {
  expectErrors('PhysicalUtils com == null');
  physics.isOn = true;
  const node = place(0, 0, 20, 20);
  PhysicalUtils.setLinearV(node, { x: 1, y: 1 });
  expect(PhysicalUtils.getLinearV(node)).toEqual({ x: 0, y: 0 });
  // One report comes from setting the velocity and one from reading it, since the node has no body
  // yet. The read still answers with a zero velocity.
  expect(logged).toEqual(['PhysicalUtils com == null', 'PhysicalUtils com == null']);
  node.addComponent(Body, { type: 'static' });
  node.addComponent(BoxCollider);
  PhysicalUtils.setBodyDynamic(node);
  PhysicalUtils.followWPos(node, { x: 0, y: 50 });
  // The target is 50 units away, within the slow range: 50 × 1500 / 100 = 750.
  expect(PhysicalUtils.getLinearV(node)).toEqual({ x: 0, y: 750 });
  PhysicalUtils.followWPos(node, { x: -300, y: 0 });
  // No frame has run yet, so the node is still at 0, 0 and the target is 300 units away, which
  // gives the full 1500.
  expect(PhysicalUtils.getLinearV(node)).toEqual({ x: -1500, y: 0 });
  // Only y is given, so the x velocity of -1500 from the step before is left alone and must carry
  // on by itself.
  PhysicalExtUtils.repeatLinearV(node, { x: 0, y: -200 });
  for (let frame = 0; frame < 30; frame++) loop.step(1 / 60);
  // Thirty frames of 1/60 make half a second: -1500 × 0.5 = -750.
  expect(node.x).toBeCloseTo(-750, 0);
  // At -200 the way down would be -100 in half a second. The bounds leave up to 20 units for what
  // the world adds between two settings of the velocity.
  expect(node.y).toBeLessThan(-100);
  expect(node.y).toBeGreaterThan(-120);
  PhysicalUtils.removeAllPhysical(node);
  const { x, y } = node;
  // A whole second passes, so a body or a repeated velocity that was left behind would show as a
  // clear move.
  loop.step(1);
  expect(node.position).toEqual({ x, y });
});

test('outlines: one turns with its node, the other only moves', () => {
  const points = [
    { x: 0, y: 0 },
    { x: 100, y: 0 },
    { x: 100, y: 10 },
    { x: 0, y: 10 },
  ];
  // Turned by 90 degrees, the outline covers x 40 to 50 and y 50 to 150; only moved, it covers x
  // 50 to 150 and y 50 to 60. The target's outline starts at 45, 140 and so meets the turned one
  // alone.
  const node = place(50, 50);
  node.angle = 90;
  const collider = node.addComponent(PolygonCollider, { points });
  const target = place(45, 140);
  target.addComponent(PolygonCollider, { points });
  const [, end] = ColliderUtils.getPolyComWorldPosListBy(collider);
  // The second point, 100, 0, turns into 0, 100 and is then moved by 50, 50. Rounding takes away
  // the small error of the rotation.
  expect([end.x, end.y].map(Math.round)).toEqual([50, 150]);
  expect(ColliderUtils.polygonPolygon(node, target)).toBe(true);
  expect(CollisionPhy2DUtils.isWorldPolygonPolygonIntersect(node, target)).toBe(false);
  // The target now covers y 55 to 65, which overlaps the unturned outline's 50 to 60.
  target.y = 55;
  expect(CollisionPhy2DUtils.isWorldPolygonPolygonIntersect(node, target)).toBe(true);
});

test('a touch counts on the colliders of a node, or on its box when it has none', () => {
  const node = place(50, 50, 100, 100);
  const real: boolean[] = [];
  TouchUtils.beginTouch(node, event => real.push(TouchUtils.isRealTouch(event, node)));
  const tap = () => {
    for (const x of [10, 90]) touch.tap({ x, y: 50 });
    // Hands over the results and empties the list, so the next round holds just its own two taps.
    return real.splice(0);
  };
  expect(tap()).toEqual([true, true]);
  // The collider's middle lies at x 10, so it reaches from -10 to 30: the tap at 10 hits it, the
  // one at 90 doesn't.
  const collider = node.addComponent(BoxCollider, { size: { width: 40, height: 40 }, offset: { x: -40, y: 0 } });
  expect(tap()).toEqual([true, false]);
  collider.enabled = false;
  // A disabled collider is still a collider of the node, so the node's box does not step in for
  // it.
  expect(tap()).toEqual([false, false]);
});

test('a ray is stopped by what is no target', () => {
  physics.isOn = true;
  const [from, front, wall, hidden] = [0, 100, 200, 300].map(x => place(x, 0, 20, 20));
  for (const node of [front, wall, hidden]) {
    node.addComponent(Body, { type: 'static' });
    node.addComponent(BoxCollider);
  }
  // Moved off the line y = 0, front no longer stands between the start and the other two.
  front.y = 50;
  // The wall is not among the targets here, so it hides the node behind it.
  expect(ColliderUtils.getTargetListByRayNoCollisionAnyOne(from, [hidden, front])).toEqual([front]);
  // As a target itself the wall stops nothing, and the result keeps the order of the list that was
  // given.
  expect(ColliderUtils.getTargetListByRayNoCollisionAnyOne(from, [hidden, wall])).toEqual([hidden, wall]);
});

test('rectangles', () => {
  const frame = box(0, 0, 100, 100);
  // A node of width 20 is kept 10 from the edges. One of width 120 cannot fit and ends with its
  // right edge on the frame's: 40 + 60 = 100, wherever it began.
  for (const [x, width, to] of [
    [0, 20, 10],
    [95, 20, 90],
    [50, 120, 40],
    [70, 120, 40],
  ]) {
    const node = place(x, 50, width, 20);
    RectUtils.limitNodeAtWorldRect(node, frame);
    expect(node.position).toEqual({ x: to, y: 50 });
  }
  expect(RectUtils.rectInsideRect(frame, frame)).toBe(true);
  expect(Rect2DUtils.union(box(0, 0, 10, 10), box(5, 5, 10, 10))).toEqual(box(0, 0, 15, 15));
  // With a radius of 5 the circle at 103 reaches back to 98, inside the frame, while the one at
  // 106 ends at 101.
  const meets = [50, 103, 106].map(x => Rect2DUtils.isCircleCrossRectangle(x, 50, 5, frame));
  expect(meets).toEqual([true, true, false]);
});
