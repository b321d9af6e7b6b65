/*
 * Measures how far nodes are apart and picks the nearest of a list, either by positions in the
 * parents or by places in the world. The picks compare squared distances, which rank just like
 * plain ones.
 */
import type { Component, Node, Point } from '#engine';
import { Log } from '../core/Log.ts';
import { PointUtils } from '../geometry/PointUtils.ts';
import { NodeUtils } from './NodeUtils.ts';

const { calSimpleDisatance: squared, getDisatance: distance } = PointUtils;
/**
 * A node without a parent counts as standing at 0, 0.
 */
const { getWorldPos } = NodeUtils;

/** Of equals the first. */
const nearest = <T>(point: Point, targets: T[], placeOf: (target: T) => Point): T =>
  targets.reduce((best, target) => (squared(point, placeOf(target)) < squared(point, placeOf(best)) ? target : best));

/** Distances between nodes: each in its own parent, or in the world. */
export const DistanceUtils = {
  // Two local positions compare only when both nodes share a parent, since each is relative to its
  // own.
  get2TargetDistanceSqrAtLocal: (a: Node, b: Node): number => squared(a.position, b.position),
  get2TargetDistanceAtLocal: (a: Node, b: Node): number => distance(a.position, b.position),
  get2TargetDistanceSqrAtWorld: (a: Node, b: Node): number => squared(getWorldPos(a), getWorldPos(b)),
  get2TargetDistanceAtWorld: (a: Node, b: Node): number => distance(getWorldPos(a), getWorldPos(b)),
  // An empty list is reported and gives undefined.
  getMinDistanceTargetAtLocal(node: Node, targets: Node[] = []): Node | undefined {
    if (targets.length) return nearest(node.position, targets, target => target.position);
    Log.error('DistanceUtils getMinDistanceTargetAtLocal targetsList.length == 0');
  },
  // Needs at least one target: `reduce` has no starting value here and throws a TypeError on an
  // empty list.
  getMinDistanceTargetAtWorld: (node: Node, targets: Node[]): Node => nearest(getWorldPos(node), targets, getWorldPos),
  getMinDistanceTargetAtWorld2: <T extends Component>(node: Node, components: T[]): T =>
    nearest(getWorldPos(node), components, component => getWorldPos(component.node)),
};
