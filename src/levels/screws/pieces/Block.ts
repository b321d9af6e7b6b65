import { crossesPolygon, isInPolygon, type Node, type Point } from '#engine';
import { RevoluteJoint } from '#engine/physics';
import { Log } from '#framework';
import { LevelOxlo42_Parent_HoleJointComp as HoleJoint, LevelOxlo42_Parent_HoleJointMgr } from './HoleJoint.ts';
import { LevelOxlo42_Parent_NailMgr, type Nail, nailRadius } from './Nail.ts';
import { meeting, SolidPiece, takeOut } from './Piece.ts';

export type Block = LevelOxlo42_Parent_BlockComp;

/** So many of the 64 points around a screw may lie under a plank, and it is still free. */
const grazing = 3;

/** A plank. Its first two children are its pictures: the tinted one, and the one that lies over it. */
export class LevelOxlo42_Parent_BlockComp extends SolidPiece<'holeLayer' | 'nailLayer'> {
  /** The name of its layer. */
  groupId = '0';
  /** It has fallen off the board. */
  isDestory = false;
  /** It waits in the shadow of the lit layers. */
  isDimmed = false;
  readonly blockJointMgr = new LevelOxlo42_Parent_HoleJointMgr();
  readonly nailMgr = new LevelOxlo42_Parent_NailMgr();
  readonly pictures = this.node.children.slice(0, 2);
  readonly #outline = this.collider.outlines[0];
  readonly #reach = Math.max(...this.#outline.map(({ x, y }) => Math.hypot(x, y)));

  getGrounpId = () => this.groupId;
  setGrounpId(id: string): void {
    this.groupId = id;
  }
  getBlockJointMgr = () => this.blockJointMgr;

  covers(nail: Nail): boolean {
    if (!this.node.activeInHierarchy || Number(this.groupId) <= Number(nail.block.groupId)) return false;
    const toOwn = this.node.worldMatrix.invert();
    const { x, y } = toOwn.apply(nail.node.worldPosition);
    if (Math.hypot(x, y) > this.#reach + nailRadius) return false;
    let under = 0;
    return nail.getWPosList().some(point => isInPolygon(toOwn.apply(point), this.#outline) && ++under > grazing);
  }
  isIntersectByPoint(point: Point): boolean {
    return this.collider.holds(point);
  }
  isIncludeByPolygon(inner: Point[]): boolean {
    const outline = this.getWPosList();
    const isOutside = inner.some(point => !isInPolygon(point, outline));
    const fails = isOutside || inner.slice(1).some((point, i) => crossesPolygon(inner[i], point, outline));
    if (fails) Log.pLog(isOutside ? '点在' : '线段相交');
    return !fails;
  }

  addHoleJoint(node: Node, world: Point): HoleJoint {
    return this.addHoleJoint2(this.node.addChild(node), world);
  }
  /** The hole's node keeps its parent. */
  addHoleJoint2(node: Node, world: Point): HoleJoint {
    const joint = new HoleJoint(this.level, node, this.node.addComponent(RevoluteJoint));
    this.blockJointMgr.addHoleJoint(joint);
    joint.bindBlock2(this, world);
    return joint;
  }
  /** Those that the screw touches, or all. */
  closeJoint(nail?: Nail): void {
    for (const joint of this.#jointsAt(nail)) joint.closeJoint();
  }
  openJoint(nail?: Nail): void {
    for (const joint of this.#jointsAt(nail)) joint.openJoint();
  }
  #jointsAt(nail?: Nail): HoleJoint[] {
    const joints = this.blockJointMgr;
    return nail ? joints.getHoleJointIntersectByPolygon(nail.getWPosList()) : joints.getHoleJointList();
  }
}

export class LevelOxlo42_Parent_BlockMgr {
  readonly BlockList: Block[] = [];

  getBlockList = () => this.BlockList;
  addBlock(block: Block): void {
    this.BlockList.push(block);
  }
  removeBlock(block: Block): Block[] {
    return takeOut(this.BlockList, block);
  }
  getBlockIntersectByPolygon(points: Point[]): Block[] {
    return meeting(this.BlockList, points);
  }
  getBlockIncludeByPolygon(points: Point[]): Block[] {
    return this.BlockList.filter(block => block.isIncludeByPolygon(points));
  }
  getBlockIncludeByPoint(point: Point): Block[] {
    return this.BlockList.filter(block => block.isIntersectByPoint(point));
  }
}
