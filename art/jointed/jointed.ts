import type { BoneData, BoneTrack, SkeletonData } from '../../src/engine/skeleton/data.ts';
import { at } from '../brush.ts';
import { cropped, type Drawing, type Figure, type Move, markup, rig, type SlotPlan, type Track } from '../figure.ts';

type Point = [x: number, y: number];
type Side = 'middle' | 'left' | 'right' | 'top' | 'bottom';

/** All parts are drawn where they stand, in one drawing with y down; 0, 0 is the figure's root. */
export interface Part {
  /** Several are the displays of the part's slot; none makes a mere joint. */
  draw?: Drawing | (Drawing | null)[];
  /** Shifts the drawing, or says where the middle of a picture lies. */
  at?: Point;
  /** What it turns and stretches about. */
  pivot?: Side | Point;
  /** The part that it moves along with. */
  on?: string;
  /** The display shown at first; −1 none. */
  show?: number;
  opacity?: number;
}

/** x, y (up), angle (counter-clockwise) and scales against the rest, evenly spread over the animation's time. */
export interface PartMove extends Partial<Record<BoneTrack, Track>> {
  opacity?: Track;
  show?: number | [second: number, index: number][];
}

/** Through these sizes, in both directions alike. */
export const grows = (sizes: number[]): PartMove => ({ scaleX: sizes, scaleY: sizes });

/** A figure from any pictures: parts by name, hindmost first, and animations as [seconds, part → how it moves]. */
export const jointed = (
  parts: Record<string, Part>,
  animations: Record<string, [seconds: number, moves?: Record<string, PartMove>]>,
  box?: SkeletonData['box'],
): Figure => {
  const pivots: Record<string, Point> = { root: [0, 0] };
  const bones: Record<string, Omit<BoneData, 'name'>> = { root: {} };
  const slots: Record<string, SlotPlan> = {};
  let [left, right, top, bottom] = [Infinity, -Infinity, Infinity, -Infinity];
  for (const [name, { draw, at: [dx, dy] = [0, 0], pivot = 'middle', on = 'root', ...slot }] of Object.entries(parts)) {
    const drawings = [draw ?? null].flat();
    const seen = drawings.find(drawing => drawing !== null);
    const { x, y, picture } = seen ? cropped(markup(seen)) : { x: 0, y: 0, picture: { width: 0, height: 0 } };
    const [halfWidth, halfHeight] = [picture.width / 2, picture.height / 2];
    const middle: Point = [x + dx, dy - y];
    const [px, py] =
      typeof pivot === 'object'
        ? pivot
        : ([
            middle[0] + { left: -halfWidth, right: halfWidth }[pivot as 'left']! || middle[0],
            middle[1] + { top: -halfHeight, bottom: halfHeight }[pivot as 'top']! || middle[1],
          ] as Point);
    pivots[name] = [px, py];
    const parent = pivots[on];
    if (!parent) throw new Error(`"${name}" hangs on "${on}", which is no part before it`);
    bones[name] = { parent: on, x: px - parent[0], y: parent[1] - py };
    if (!seen) continue;
    slots[name] = {
      bone: name,
      displays: drawings.map(drawing => drawing && at(dx - px, dy - py, markup(drawing))),
      ...slot,
    };
    if (slot.show !== -1 && slot.opacity !== 0) {
      [left, right] = [Math.min(left, middle[0] - halfWidth), Math.max(right, middle[0] + halfWidth)];
      [top, bottom] = [Math.min(top, middle[1] - halfHeight), Math.max(bottom, middle[1] + halfHeight)];
    }
  }
  const moves = Object.entries(animations).map(([name, [time, moved = {}]]): [string, Move] => {
    const move = { time, bones: {}, shows: {}, opacity: {} } as Required<Omit<Move, 'events'>>;
    for (const [part, { show, opacity, ...tracks }] of Object.entries(moved)) {
      if (!(part in pivots)) throw new Error(`"${name}" moves "${part}", which is no part`);
      if (Object.keys(tracks).length) move.bones[part] = tracks;
      if (show !== undefined) move.shows[part] = show;
      if (opacity !== undefined) move.opacity[part] = opacity;
    }
    return [name, move];
  });
  return rig({
    box: box ?? [left, -bottom, right - left, bottom - top],
    bones,
    slots,
    moves: Object.fromEntries(moves),
  });
};

/** One round of a cycle, entered at a part of it, from 0 to 1: `[0, 10, 20]` at 1/3 is `[10, 20, 0, 10]`. */
export const cycle = (values: number[], start = 0) => {
  const from = Math.round(start * values.length) % values.length;
  return [...values.slice(from), ...values.slice(0, from), values[from]!];
};
