import { copy } from '#engine';
import type { ItemBox } from './boxes/LevelOxlo422_LSXC_ItemBox.ts';
import { LevelOxlo422_LSXC_ItemBoxMgr } from './boxes/LevelOxlo422_LSXC_ItemBoxMgr.ts';
import { type Block, LevelOxlo42_Parent_BlockMgr } from './pieces/Block.ts';
import { type Hole, LevelOxlo42_Parent_HoleMgr } from './pieces/Hole.ts';
import { LevelOxlo42_Parent_NailMgr, type Nail } from './pieces/Nail.ts';
import type { Board, Piece } from './pieces/Piece.ts';

/** What is on a board, what holds what, and where a screw may go. */
export class LevelOxlo42_LSXC_veRuvArGame {
  readonly minLevel: Board;
  /** The screws that have not landed in a box. */
  readonly nailMgr = new LevelOxlo42_Parent_NailMgr();
  /** Fallen planks stay listed; a broken one doesn't. */
  readonly blockMgr = new LevelOxlo42_Parent_BlockMgr();
  readonly topHoleMgr = new LevelOxlo42_Parent_HoleMgr();
  /** Out of sight; their screws wait for a box too, and are in nobody's way. */
  readonly topHideHoleMgr = new LevelOxlo42_Parent_HoleMgr();
  readonly itemBoxMgr = new LevelOxlo422_LSXC_ItemBoxMgr();

  constructor(board: Board) {
    this.minLevel = board;
  }

  get nails(): Nail[] {
    return this.nailMgr.getNailList();
  }
  get blocks(): Block[] {
    return this.blockMgr.getBlockList();
  }
  get boxes(): ItemBox[] {
    return this.itemBoxMgr.getItemBoxList();
  }

  /** Every hole of every plank gets its screw. */
  initRelation(): void {
    for (const block of this.blocks)
      for (const hole of block.KK.holeLayer.children) {
        // upright, however the plank is turned
        const place = { name: 'nail', active: true, position: hole.position, angle: -block.node.angle };
        const node = block.KK.nailLayer.addChild(Object.assign(copy(this.minLevel.KK.nailPrefab), place));
        const nail = Object.assign(this.minLevel.createNail(node), { block });
        for (const list of [this.nailMgr, block.nailMgr]) list.addNail(nail);
        block.addHoleJoint2(hole, hole.worldPosition).bindNail(nail);
      }
  }
  /** Planks and screws bump only into those of their own layer. */
  initBlockIgnoreCollision(): void {
    for (const block of this.blocks)
      for (const piece of [block, ...block.nailMgr.getNailList()]) piece.getRigidBody()!.layer = block.groupId;
  }
  /** Off for a frame, so that its contacts begin anew. */
  updateColliderEnabledBy({ collider }: Pick<Piece, 'collider'>): void {
    collider.enabled = false;
    this.minLevel.scheduleOnce(() => collider.isValid && (collider.enabled = true));
  }
  updateColliderEnabledByList(pieces: Pick<Piece, 'collider'>[]): void {
    for (const piece of pieces) this.updateColliderEnabledBy(piece);
  }

  isCovered(nail: Nail): boolean {
    return this.blocks.some(block => block.covers(nail));
  }
  /** A hole in the best box of that colour, unless that box is still on its way; else a spare one. */
  getCanPushItemBoxAndHole(color: number | undefined, boxOnly = false): [ItemBox | undefined, Hole] | undefined {
    const box = this.itemBoxMgr.getCanPushItemBoxByColor(color);
    if (box?.isMarkoveToViewFinish()) return [box, box.getCanPushHole()!];
    const spare = boxOnly ? null : this.topHoleMgr.getCanPushHole();
    return spare ? [undefined, spare] : undefined;
  }

  /** From now on the screw holds nothing. */
  removeNail(nail: Nail): void {
    nail.block.nailMgr.removeNail(nail);
    nail.removeAllRelationHoleJoint();
    nail.getRigidBody()?.destroy();
  }
  getJointCountByBlock(block: Block): number {
    return block.node.isValid ? block.blockJointMgr.getHoleJointList().filter(joint => joint.nail).length : 0;
  }
  /** On its last screw a plank swings, without one it falls. */
  updateBlockAwakeByNail({ block }: Nail): void {
    if (block.node.active && this.getJointCountByBlock(block) <= 1)
      Object.assign(block.getRigidBody()!, { type: 'dynamic', awake: true });
  }

  /** Full boxes leave once their last screw is down. Answers whether any did. */
  updateItemBoxList(replaced: () => void): boolean {
    const full = this.boxes.filter(box => !box.getCanPushHole() && !box.nailMgr.isAnyUnderWay);
    for (const box of full) this.minLevel.removeItemBox(box, replaced);
    return full.length > 0;
  }
}
