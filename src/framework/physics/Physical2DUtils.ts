/*
 * Reads and changes the physics parts of a node, looking each part up anew so that nothing is kept
 * between calls. Lookups of a body or a single collider go through `found`, which logs a missing
 * one and lets the call end without effect. Loops over all colliders pass silently when there are
 * none.
 */
import type { Node, Point } from '#engine';
import { Body, Collider, type Joint } from '#engine/physics';
import { Log } from '../core/Log.ts';

/**
 * Hands the part on unchanged, so that a lookup can be reported and used in one expression.
 */
export const found = <T>(part: T | null): T | null => {
  if (!part) Log.error('PhysicalUtils com == null');
  return part;
};
export const bodyOf = (node: Node): Body | null => found(node.getComponent(Body));

/** Changes one setting of the node's body. */
const setter =
  <Name extends keyof Body>(name: Name) =>
  (node: Node, value: Body[Name]): void => {
    // Looked up at each call, not when the setter is made, so one setter serves all nodes.
    const body = bodyOf(node);
    if (body) body[name] = value;
  };
const setType = setter('type');
const fixRotation = setter('fixedRotation');
const awake = setter('awake');

const removeAllCollider = (node: Node): void => {
  for (const collider of node.getComponents(Collider)) collider.destroy();
};
const removeBody = (node: Node): void => bodyOf(node)?.destroy();

/** A node's body, colliders and joints; what is missing is reported. */
export const Physical2DUtils = {
  setBodyStatic: (node: Node): void => setType(node, 'static'),
  setBodyDynamic: (node: Node): void => setType(node, 'dynamic'),
  setBodyKinematic: (node: Node): void => setType(node, 'kinematic'),
  setBodyActive: setter('enabled'),
  // Wrapped only to give `fixed` its default; the plain setter needs a value.
  fixRotation: (node: Node, fixed = true): void => fixRotation(node, fixed),
  setGraviteScale: setter('gravityScale'),
  getGraviteScale: (node: Node): number | undefined => bodyOf(node)?.gravityScale,
  awake: (node: Node, on = true): void => awake(node, on),

  // Reaches every collider of the node, while `physicalColliderSensor` changes just the one that
  // the lookup returns.
  setAllCollisionSensor(node: Node, sensor: boolean): void {
    for (const collider of node.getComponents(Collider)) collider.sensor = sensor;
  },
  physicalColliderSensor(node: Node, sensor: boolean): void {
    const collider = found(node.getComponent(Collider));
    if (collider) collider.sensor = sensor;
  },
  applyCollider: (node: Node): void => found(node.getComponent(Collider))?.changed(),

  // A missing body reads as standing still; `getAngleV` and `getGraviteScale` give undefined
  // instead.
  getLinearV: (node: Node): Point => bodyOf(node)?.velocity ?? { x: 0, y: 0 },
  setLinearV: setter('velocity'),
  setLinearVX(node: Node, x: number): void {
    const body = bodyOf(node);
    // Assigns a whole vector and carries the other part over: 3, 4 with x 7 becomes 7, 4.
    if (body) body.velocity = { x, y: body.velocity.y };
  },
  setLinearVY(node: Node, y: number): void {
    const body = bodyOf(node);
    if (body) body.velocity = { x: body.velocity.x, y };
  },
  setLinearVDamping: setter('linearDamping'),
  // Unlike `setLinearVDamping` it also wakes the body, unless `wake` is false.
  setLinearDamping(node: Node, damping: number, wake = true): void {
    const body = bodyOf(node);
    if (!body) return;
    body.linearDamping = damping;
    // False leaves the body as it is and doesn't put it to sleep.
    if (wake) body.awake = true;
  },
  setAngularDamping: setter('angularDamping'),
  getAngleV: (node: Node): number | undefined => bodyOf(node)?.angularVelocity,
  setAngleV: setter('angularVelocity'),
  applyForceToCenter: (node: Node, force: Point, wake = true): void => bodyOf(node)?.push(force, wake),

  removeAllCollider,
  removeBody,
  // The colliders go even when the body is missing and gets reported.
  removeAllPhysical(node: Node): void {
    removeAllCollider(node);
    removeBody(node);
  },
  // The joint must already be on the node; only its other end is set. `abstract new` lets an
  // abstract joint class serve as the type to look for.
  connectBody(node: Node, other: Node, type: abstract new () => Joint): void {
    const joint = node.getComponent(type);
    if (joint) joint.to = other;
    else Log.error('PhysicalUtils connectBody com == null');
  },
};
