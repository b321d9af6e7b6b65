import type { Box, Point } from '#engine';
import { isInBox, PointUtils } from '#framework';

/** To which side of its frame a copy is pushed; "one" also brings that end to the middle height. */
export type CopyType = 'all-right' | 'all-left' | 'one-right' | 'one-left' | 'none';

export const copyOffset = (points: readonly Point[], type: CopyType, frameWidth: number): Point => {
  const [, how, to] = type.match(/^(all|one)-(right|left)$/) ?? [];
  if (!to) return { x: 0, y: 0 };
  const side = to === 'right' ? 1 : -1;
  const end = points.reduce((outmost, point) => (side * point.x > side * outmost.x ? point : outmost));
  return { x: (side * frameWidth) / 2 - end.x, y: how === 'one' ? -end.y : 0 };
};

/** Traces are noted on a square of side 2 × `r`, with y down; they are shrunk about its middle and then shifted. */
export const defaultFit = { xProport: 0.8, yProport: 0.8, xDis: 0, yDis: -80, r: 375, errorValue: 60 };
export type Fit = typeof defaultFit;

export const placeTrace = (trace: readonly Point[], { xProport, yProport, xDis, yDis, r }: Fit): Point[] =>
  trace.map(({ x, y }) => ({ x: r + (x - r) * xProport + xDis, y: -(r + (y - r) * yProport) + yDis }));

/** It begins and ends where the trace does, and passes all its points. */
export const follows = (stroke: readonly Point[], trace: readonly Point[], slack: number): boolean =>
  [0, -1].every(end => PointUtils.getDisatance(trace.at(end)!, stroke.at(end)!) <= slack) &&
  trace.slice(0, -1).every(point => stroke.some(drawn => PointUtils.getDisatance(point, drawn) < slack));

/** The point that first enters a waypoint closes a part; so there is one part more than waypoints entered. */
export const splitAtWaypoints = <Waypoint extends { worldBox: Box }>(
  stroke: readonly Point[],
  waypoints: readonly Waypoint[],
) => {
  const parts: Point[][] = [[]];
  const entered: Waypoint[] = [];
  for (const point of stroke) {
    parts.at(-1)!.push(point);
    for (const waypoint of waypoints) {
      if (entered.includes(waypoint) || !isInBox(point, waypoint.worldBox)) continue;
      entered.push(waypoint);
      parts.push([]);
    }
  }
  return { parts, entered };
};
