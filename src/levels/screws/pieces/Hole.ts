import { isInPolygon, type Point } from '#engine';
import type { Nail } from './Nail.ts';
import { meeting, Piece, takeOut } from './Piece.ts';

export type Hole = LevelOxlo42_Parent_HoleComp;

/** Where a screw can be put: in a box, in the spare row or out of sight. It is taken as soon as a screw sets out for it. */
export class LevelOxlo42_Parent_HoleComp extends Piece {
  /** A screw is on its way into it. */
  notTouch = false;
  #nail: Nail | null = null;

  hasNail = () => !!this.#nail;
  getNail = () => this.#nail;
  setNail(nail?: Nail | null): void {
    this.#nail = nail ?? this.#nail;
  }
  deleteNail(): void {
    this.#nail = null;
  }
  setPosByNail(nail: Nail): void {
    this.node.worldPosition = nail.node.worldPosition;
  }
}

export class LevelOxlo42_Parent_HoleMgr {
  readonly holeList: Hole[] = [];

  getHoleList = () => this.holeList;
  addHole(hole: Hole): void {
    this.holeList.push(hole);
  }
  removeHole(hole: Hole): Hole[] {
    return takeOut(this.holeList, hole);
  }
  clearHoleList(): void {
    this.holeList.length = 0;
  }
  /** The screws in them, in their order. */
  get nails(): Nail[] {
    return this.holeList.flatMap(hole => hole.getNail() ?? []);
  }

  getCanPushHoleList(): Hole[] {
    return this.holeList.filter(hole => !hole.hasNail());
  }
  getCanPushHole(): Hole | null {
    return this.getCanPushHoleList()[0] ?? null;
  }
  getCanPushHoleNum(): number {
    return this.getCanPushHoleList().length;
  }
  getHoleIntersectByPolygon(points: Point[]): Hole[] {
    return meeting(this.holeList, points);
  }
  getCenterPosIntersectByPolygon(points: Point[]): Hole[] {
    return this.holeList.filter(hole => isInPolygon(hole.node.worldPosition, points));
  }
}
