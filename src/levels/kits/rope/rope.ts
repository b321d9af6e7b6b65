/*
 * Builds the rope as a chain of physics bodies and tightens it frame by frame. makeRope lays a
 * static head, one link for each pair of neighbouring points and a static tail, then ties every
 * node to the one before it by a distance joint. shrink shortens the links and renews these ties,
 * and it changes the array it is given, so the caller's list stays the rope.
 */
import { Node, type Point } from '#engine';
import { Body, BoxCollider, DistanceJoint, physics } from '#engine/physics';
import { MathUtils, minus, PointUtils } from '#framework';
import { type ContactCallback, WriteLevel_Utils_Contact } from '../../mixins/physics/WriteLevel_Utils_Contact.ts';
import { WriteLevel_Rusk_Enum } from '../switches/WriteLevel_Rusk_Enum.ts';

const tag = WriteLevel_Rusk_Enum.TypeDraw.Rope;
const group = 'ball';
const distance = PointUtils.getDisatance;

export const rounded = ({ x, y }: Point): Point => ({ x: Math.round(x), y: Math.round(y) });

/** Evenly between two points, about `spacing` apart. */
export const between = (from: Point, to: Point, spacing: number): Point[] => {
  // Over a distance of 100 with a spacing of 35, n is 3 and two points come out, at one and two
  // thirds. For points closer than half a spacing n is 0, and Array.from treats the length of −1
  // as an empty list.
  const n = Math.round(distance(from, to) / spacing);
  return Array.from({ length: n - 1 }, (_, i) => rounded(MathUtils.smoothClosePos(from, to, (i + 1) / n)));
};

const makeEnd = (name: string, position: Point): Node => {
  const node = Object.assign(new Node(name), { position });
  node.addComponent(Body, { type: 'static', fixedRotation: true, group });
  // A sensor reports contacts without blocking, so the ends of the rope push nothing aside.
  node.addComponent(BoxCollider, { size: { width: 5, height: 5 }, sensor: true, tag });
  return node;
};

/** A link hangs down from its place; the next one holds on to its lower end. */
const tie = (node: Node, previous: Node): void => {
  // The joint is written only when something has changed, as shrink comes by for the links in each
  // frame.
  const joint = node.getComponent(DistanceJoint)!;
  if (joint.to !== previous || joint.toAnchor?.y !== -previous.height)
    Object.assign(joint, { to: previous, toAnchor: { x: 0, y: -previous.height } });
};
const setHeight = (link: Node, height: number): void => {
  if (height === link.height) return;
  link.height = height;
  // The link's origin is at its top, so the middle of its collider lies half a height below: −17.5
  // for a height of 35.
  link.getComponent(BoxCollider)!.offset = { x: 0, y: -height / 2 };
};

/** Head, links and tail along the points. */
export const makeRope = (points: readonly Point[], width: number, onBeginContact: ContactCallback): Node[] => {
  // links that have shrunk overlap their second neighbours
  physics.ignore(group);
  const links = points.slice(1).map((end, i) => {
    // An unturned link points down, so a quarter turn is added to lay it along the way to the next
    // point.
    const angle = PointUtils.getAngleByVector(minus(end, points[i])) + 90;
    const link = Object.assign(new Node(`rope${i + 1}`), { position: points[i], angle, width });
    // The last link is fixed like the two ends; those between can move.
    const type = i === points.length - 2 ? 'static' : 'dynamic';
    link.setAnchor(0.5, 1);
    link.addComponent(Body, { type, gravityScale: 0.005, fixedRotation: true, group });
    link.addComponent(BoxCollider, { density: 500, restitution: 0, friction: 0, tag });
    link.addComponent(DistanceJoint, { length: 1, frequency: 2.5, dampingRatio: 0.8 });
    link.addComponent(WriteLevel_Utils_Contact).onBeginContact = onBeginContact;
    link.data.startHight = distance(points[i], end);
    setHeight(link, link.data.startHight);
    return link;
  });
  const tail = makeEnd('wei', points.at(-1)!);
  tail.setAnchor(0.5, 0);
  tail.addComponent(DistanceJoint, { length: 5 });
  const rope = [makeEnd('tou', points[0]), ...links, tail];
  // Slicing off the head shifts the index by one, so rope[i] is the node before this one. The head
  // itself is tied to nothing.
  for (const [i, node] of rope.slice(1).entries()) tie(node, rope[i]);
  return rope;
};

/** Every link gets shorter; a long rope also loses at most one that has come close to the one before. */
export const shrink = (rope: Node[], dt: number): void => {
  for (let i = 1; i < rope.length; i++) {
    const [previous, node, next] = [rope[i - 1], rope[i], rope[i + 1]];
    // The first link and the tail are never taken out, and a rope of fewer than 15 nodes keeps
    // them all.
    if (i > 1 && next && rope.length >= 15 && distance(previous.position, node.position) <= 10) {
      // The next node is tied to the previous one before the link between them is destroyed, so
      // the chain stays closed. The return follows because the indices have shifted; the links
      // after it shrink again in the next frame.
      tie(next, previous);
      rope.splice(i, 1)[0].destroy();
      return;
    }
    const start = node.data.startHight!;
    // A link that was 35 long loses 28 a second and stops at 4, as a tenth of 35 is below that
    // bound; one of 60 stops at 6. The tail has no startHight and is left out.
    if (next)
      setHeight(node, Math.max(MathUtils.fixNumberInRange(start * 0.1, [4, 8]), node.height - 0.8 * start * dt));
    // The link before has just been shortened, so its lower end has moved and the joint must
    // follow; this is why the loop runs from head to tail.
    tie(node, previous);
  }
};
