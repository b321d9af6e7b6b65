/*
 * Ties a plank to a screw at one hole. bindBlock or bindBlock2 comes first, since bindNail works
 * out the anchor from the plank; bindNail then enters the joint in the screw's set and aims the
 * physics joint at the screw's node, and removeNail undoes both sides.
 */
import type { Node, Point } from '#engine';
import type { RevoluteJoint } from '#engine/physics';
import type { Block } from './Block.ts';
import type { Nail } from './Nail.ts';
import { meeting, Piece, type ScrewLevel } from './Piece.ts';

export type HoleJoint = LevelOxlo42_Parent_HoleJointComp;

/** A hole in a plank, and the joint by which the plank hangs on the screw in it. */
export class LevelOxlo42_Parent_HoleJointComp extends Piece {
  readonly jointComp: RevoluteJoint;
  declare block: Block;
  nail: Nail | null = null;
  /**
   * closeJoint and openJoint keep this in step with the physics joint; bindNail and removeNail
   * switch the physics joint alone.
   */
  #isOpen = true;

  constructor(level: ScrewLevel, node: Node, joint: RevoluteJoint) {
    super(level, node);
    this.jointComp = joint;
  }

  isOpenJoint = () => this.#isOpen;
  setOpenJoint(isOpen: boolean): void {
    this.#isOpen = isOpen;
  }
  closeJoint(): void {
    this.#isOpen = this.jointComp.enabled = false;
  }
  openJoint(): void {
    this.#isOpen = this.jointComp.enabled = true;
  }

  /**
   * The node goes under the plank first, because bindBlock2 sets its position in the plank's own
   * coordinates.
   */
  bindBlock(block: Block, world: Point): void {
    block.node.addChild(this.node);
    this.bindBlock2(block, world);
  }
  bindBlock2(block: Block, world: Point): void {
    this.block = block;
    this.node.position = block.node.toLocal(world);
  }

  getNail = () => this.nail;
  /** However deep in the plank the hole's node lies. */
  bindNail(nail: Nail, factor = 1): void {
    // The anchor is in the plank's coordinates, scaled by factor: a hole at (40, 10) with factor
    // 0.5 gives (20, 5). Call removeNail before binding another screw, as that takes the joint out
    // of the former screw's set.
    const { x, y } = this.block.node.toLocal(this.node.worldPosition);
    this.nail = nail;
    nail.joints.add(this);
    Object.assign(this.jointComp, { enabled: true, to: nail.node, anchor: { x: x * factor, y: y * factor } });
  }
  removeNail(): void {
    this.nail?.joints.delete(this);
    this.nail = null;
    Object.assign(this.jointComp, { enabled: false, to: null });
  }
}

export class LevelOxlo42_Parent_HoleJointMgr {
  readonly blockJointList: HoleJoint[] = [];

  getHoleJointList = () => this.blockJointList;
  addHoleJoint(joint: HoleJoint): void {
    this.blockJointList.push(joint);
  }
  getHoleJointIntersectByPolygon(points: Point[]): HoleJoint[] {
    return meeting(this.blockJointList, points);
  }
}
