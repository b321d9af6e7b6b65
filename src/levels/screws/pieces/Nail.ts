/*
 * Keeps the state of a screw and leaves its movement to a NailAim. A move runs from liftUp through
 * moveToByHole to LiftDown, with isUnderWay set from the first call until the last animation has
 * ended. Planks hang on the screw through joints, a set that HoleJoint fills and empties, and the
 * manager answers questions about all screws of a board from these states.
 */
import type { Node, Point } from '#engine';
import { colorOf } from '../colours/LevelOxlo422_LSXC_colorComp.ts';
import type { Block } from './Block.ts';
import type { Hole } from './Hole.ts';
import type { HoleJoint } from './HoleJoint.ts';
import { LevelOxlo42_Parent_NailAim } from './NailAim.ts';
import { type Board, meeting, SolidPiece, takeOut } from './Piece.ts';

export type Nail = LevelOxlo42_Parent_NailComp;
export const nailRadius = 23;
/**
 * A screw needs just these two parts of its board, so anything that has them can own one.
 */
type Owner = Pick<Board, 'level' | 'nailAimConfig'>;

/** A screw. */
export class LevelOxlo42_Parent_NailComp extends SolidPiece<'clickNode' | 'common_nail_1'> {
  readonly minLevel: Owner;
  readonly nailAim: LevelOxlo42_Parent_NailAim;
  /** Those that hang on it. */
  readonly joints = new Set<HoleJoint>();
  /** The plank that it was made on, also when it has left it. */
  declare block: Block;
  /** It has been moved; it is bound for a box. */
  notTouch = false;
  notMove = false;
  /** From its lift until it is down in its new hole. */
  isUnderWay = false;
  #isLiftUp = false;

  constructor(board: Owner, node: Node) {
    super(board.level, node);
    this.minLevel = board;
    this.nailAim = new LevelOxlo42_Parent_NailAim(this);
  }

  get color(): number | undefined {
    return colorOf(this.node);
  }

  isLiftUp = () => this.#isLiftUp;
  isMoveToHoleing = () => this.nailAim.isMoveToHoleing();
  liftUp(done?: () => void): void {
    // Both flags are set before the animation starts, so a second tap during the lift already
    // finds the screw lifted.
    this.#isLiftUp = this.isUnderWay = true;
    this.nailAim.liftUp(done);
  }
  LiftDown(done?: () => void): void {
    // The screw stops counting as lifted at once but stays under way until the animation is over.
    this.#isLiftUp = false;
    this.nailAim.liftDown(() => {
      this.isUnderWay = false;
      done?.();
    });
  }
  /** Lifts it or puts it back; answers whether it is lifted. */
  checkAutoLiftUp(done?: () => void): boolean {
    if (this.#isLiftUp) this.LiftDown(done);
    else this.liftUp(done);
    // The calls above change the flag before they return, so this is the new state, even though
    // the animation is still running.
    return this.#isLiftUp;
  }
  moveToByHole(hole: Hole, done?: () => void): void {
    this.nailAim.moveToByHole(hole, done);
  }
  resetLiftPos(): void {
    this.nailAim.resetLiftPos();
  }
  setPosByHole(hole: Hole): void {
    this.node.worldPosition = hole.node.worldPosition;
  }

  getJointList(): HoleJoint[] {
    // A closed joint stays in the set but is left out here, so that it isn't taken for one that
    // holds a plank.
    return [...this.joints].filter(joint => joint.jointComp.enabled);
  }
  removeAllRelationHoleJoint(): HoleJoint[] {
    const joints = this.getJointList();
    // The list is a copy, so removeNail can delete from the set during the loop. Each plank is
    // woken first, since a sleeping body might stay where it is after losing its joint.
    for (const joint of joints) {
      joint.block.getRigidBody()!.awake = true;
      joint.removeNail();
    }
    return joints;
  }
}

export class LevelOxlo42_Parent_NailMgr {
  readonly nailList: Nail[] = [];

  getNailList = () => this.nailList;
  addNail(nail: Nail): void {
    this.nailList.push(nail);
  }
  removeNail(nail: Nail): void {
    takeOut(this.nailList, nail);
  }
  hasNail(nail: Nail): Nail | undefined {
    return this.nailList.find(other => other === nail);
  }
  get isAnyUnderWay(): boolean {
    return this.nailList.some(nail => nail.isUnderWay);
  }
  getNailLiftUp(): Nail | null {
    // A screw that is already travelling to a hole doesn't count, so it can't be sent to a second
    // one.
    return this.nailList.find(nail => nail.isLiftUp() && !nail.isMoveToHoleing()) ?? null;
  }
  getNailIntersectByPolygon(points: Point[]): Nail[] {
    return meeting(this.nailList, points);
  }
}
