import { copy, type Node } from '#engine';
import { Log, PointUtils } from '#framework';
import { WriteLevel_Utils_Collider } from '../../mixins/physics/WriteLevel_Utils_Collider.ts';
import { type Block, LevelOxlo42_Parent_BlockMgr } from '../pieces/Block.ts';
import { type Hole, LevelOxlo42_Parent_HoleMgr } from '../pieces/Hole.ts';
import { LevelOxlo42_Parent_NailMgr, type Nail } from '../pieces/Nail.ts';
import type { OlderBoard } from './LevelOxlo42_Parent_veRuvArGame001.ts';

const isNear = (a: Node, b: Node, tolerance: number): boolean =>
  PointUtils.getDisatance(a.worldPosition, b.worldPosition) <= tolerance;

/** What is on an older board, and what holds what: all of it is found by where the pieces lie. */
export class LevelOxlo42_Parent_veRuvArGame {
  readonly minLevel: OlderBoard;
  readonly nailMgr = new LevelOxlo42_Parent_NailMgr();
  readonly blockMgr = new LevelOxlo42_Parent_BlockMgr();
  readonly holeMgr = new LevelOxlo42_Parent_HoleMgr();
  readonly nails = this.nailMgr.getNailList();
  readonly blocks = this.blockMgr.getBlockList();
  readonly holes = this.holeMgr.getHoleList();
  readonly expandPoints = WriteLevel_Utils_Collider.expandPoints;

  constructor(board: OlderBoard) {
    this.minLevel = board;
  }

  getNailMgr = () => this.nailMgr;
  getBlockMgr = () => this.blockMgr;
  getHoleMgr = () => this.holeMgr;

  initialize(): void {
    this.minLevel.level.openPhysics();
  }
  initRelation(): void {
    this.createHoleAndNailrelation();
    this.createBlockHoleJoint();
    this.updateBlockJointAndNailRelationAll();
  }
  /** The same, bit by bit, for the player to watch. */
  initRelation_delay(done: () => void): void {
    this.createHoleAndNailrelation();
    this.createBlockHoleJoint_delay(() => this.updateBlockJointAndNailRelationAll_delay(done));
  }

  createHoleAndNailrelation(): void {
    for (const nail of this.nails)
      for (const hole of this.#holesAt(nail).filter(hole => !hole.hasNail())) {
        hole.setNail(nail);
        hole.setPosByNail(nail);
      }
  }
  #holesAt(nail: Nail): Hole[] {
    return this.holeMgr.getHoleIntersectByPolygon(nail.getWPosList());
  }

  createBlockHoleJoint(): void {
    for (const block of this.blocks) for (const hole of this.#holesUnder(block)) this.#drill(block, hole);
  }
  createBlockHoleJoint_delay(done: () => void): void {
    const rows = this.blocks.map(block => this.#holesUnder(block).map(hole => () => this.#drill(block, hole)));
    this.minLevel.inTurns(0.01, rows, done);
  }
  #holesUnder(block: Block): Hole[] {
    return this.holeMgr.getCenterPosIntersectByPolygon(block.getWPosList());
  }
  #drill(block: Block, { node }: Hole): void {
    if (node.find('notBlockHole')) return;
    const { level } = this.minLevel;
    const joint = block.addHoleJoint(Object.assign(copy(level.holeJoint), { active: true }), node.worldPosition);
    // the template may still be waiting for its own pictures
    level.autoSetChildrenNodeNameImg(joint.node);
  }

  updateBlockJointAndNailRelationAll(): void {
    for (const nail of this.nails) this.updateBlockJointAndNailRelation(nail);
  }
  updateBlockJointAndNailRelationAll_delay(done: () => void): void {
    this.minLevel.inTurns(0.05, [this.nails.map(nail => () => this.updateBlockJointAndNailRelation(nail))], done);
  }
  /** Pins every plank that has a hole where the screw stands. */
  updateBlockJointAndNailRelation(nail: Nail): void {
    const outline = nail.getWPosList();
    nail.node.active = true;
    for (const block of this.blockMgr.getBlockIncludeByPolygon(this.expandPoints(outline, -10)))
      for (const joint of block.blockJointMgr.getHoleJointIntersectByPolygon(outline)) {
        if (!isNear(joint.node, nail.node, 5)) continue;
        // a screw that has just set out from here would let go of it when it arrives
        joint.removeNail();
        joint.bindNail(nail);
      }
  }

  /** A screw goes through a plank only where that has a hole. */
  isPutNail(hole: Hole, tolerance = 5): boolean {
    const over = this.blockMgr.getBlockIntersectByPolygon(this.expandPoints(hole.getWPosList(), -8));
    Log.pLog('blockArr.length ==>', over.length);
    return over.every(
      block =>
        block.isDestory ||
        block.blockJointMgr.getHoleJointList().some(({ node }) => isNear(node, hole.node, tolerance)),
    );
  }

  /** Planks that nothing pins fall. */
  updateBlockAwake(): void {
    for (const block of this.blocks)
      if (!block.blockJointMgr.getHoleJointList().some(({ nail, jointComp }) => nail && jointComp.enabled))
        Object.assign(block.getRigidBody()!, { type: 'dynamic', awake: true });
  }
  readonly updateAllAwake = this.updateBlockAwake;

  /** Planks bump only into those of their own group, and into every screw. */
  initBlockIgnoreCollision(): void {
    for (const block of this.blocks) block.getRigidBody()!.layer = block.groupId;
  }

  destroyNail(nail: Nail): void {
    for (const hole of [...this.#holesAt(nail), ...this.holes.filter(hole => hole.getNail() === nail)])
      hole.deleteNail();
    this.nailMgr.removeNail(nail);
    nail.removeAllRelationHoleJoint();
    nail.node.destroy();
  }
}
