/*
 * Joins a box's node to its own hole and screw managers and to the component that animates it. The
 * constructor fills the hole manager from the node's children; afterwards the box mostly answers
 * questions about colour, room and movement. It keeps no copy of that state but reads it from the
 * node, the managers and the animation's flags.
 */
import { LevelOxloBase_CommonTemplatesCCC } from '../../base/LevelOxloBase_CommonTemplatesCCC.ts';
import { colorOf } from '../colours/LevelOxlo422_LSXC_colorComp.ts';
import { LevelOxlo42_Parent_HoleComp, LevelOxlo42_Parent_HoleMgr } from '../pieces/Hole.ts';
import { LevelOxlo42_Parent_NailMgr } from '../pieces/Nail.ts';
import type { Board, ScrewLevel } from '../pieces/Piece.ts';
import { LevelOxlo422_LSXC_ItemBoxAim } from './LevelOxlo422_LSXC_ItemBoxAim.ts';

export type ItemBox = LevelOxlo422_LSXC_ItemBox;

/** Takes three screws of its colour. A locked one has none. */
export class LevelOxlo422_LSXC_ItemBox extends LevelOxloBase_CommonTemplatesCCC<ScrewLevel, 'holeLayer' | 'lock'> {
  readonly holeMgr = new LevelOxlo42_Parent_HoleMgr();
  readonly nailMgr = new LevelOxlo42_Parent_NailMgr();
  /**
   * Field initialisers run after `super` returns, so `this.node` is already set here.
   */
  readonly aim = this.node.addComponent(LevelOxlo422_LSXC_ItemBoxAim);

  constructor(board: Board, node: ItemBox['node']) {
    super(board.level, node);
    // `removeSelfAim` plays its sound through this board.
    this.aim.minLevel = board;
    for (const hole of this.KK.holeLayer.children)
      this.holeMgr.addHole(new LevelOxlo42_Parent_HoleComp(this.level, hole));
  }

  get color(): number | undefined {
    return colorOf(this.node);
  }
  getHoleMgr = () => this.holeMgr;
  getNailMgr = () => this.nailMgr;
  getCanPushHole = () => this.holeMgr.getCanPushHole();

  /**
   * Once the node is destroyed this answers false without touching its children.
   */
  isLock(): boolean {
    return this.node.isValid && this.KK.lock.active;
  }
  isMoveing(): boolean {
    return this.node.isValid && this.aim.moveing;
  }
  isMarkoveToViewFinish(): boolean {
    return this.node.isValid && this.aim.moveToViewFinish;
  }
  /**
   * True while an unlocked box waits or flies in. When it flies off it moves again, but the
   * arrival flag stays set, so it does not count as coming.
   */
  get isComing(): boolean {
    return !this.isLock() && !this.isMarkoveToViewFinish();
  }
}
