/*
 * Lets the player take back a move, open a locked hole or remove a screw. Undo pops the records
 * that the touch manager adds with each move, and puts screw, holes and planks back. Removal has
 * two steps: removeNailStart freezes the planks and raises the screws onto a black layer, then the
 * touch manager hands the tapped screw to removeNailAnimation. Both ask the black layer for its
 * state, so initHighlightLayer has to run before them.
 */
import { animate, BlockInput, copy, type Node, to } from '#engine';
import { LevelOxlo_LevelTopicSceneBase } from '../../base/boards/LevelOxlo_LevelTopicSceneBase.ts';
import { LevelOxlo_CCC_HighlightLayerMgr } from '../../base/tools/LevelOxlo_CCC_HighlightLayerMgr.ts';
import { LOEventName } from '../../entry/LevelOutside_Const.ts';
import { Subscriptions } from '../../mixins/Subscriptions.ts';
import type { Nail } from '../pieces/Nail.ts';
import type { ScrewLevel } from '../pieces/Piece.ts';
import type { LevelOxlo42_Parent_TouchMgr, MoveRecord } from './LevelOxlo42_Parent_TouchMgr.ts';
import type { LevelOxlo42_Parent_veRuvArGame } from './LevelOxlo42_Parent_veRuvArGame.ts';
import { LevelOxlo42_veRuvAr_lock } from './LevelOxlo42_veRuvAr_lock.ts';

/** The templates that an older board finds in its level's scene, and the hooks that a level may have. */
export interface OlderLevel extends ScrewLevel {
  holeJoint: Node;
  HoleLockPrefab: Node;
  LVOxlo42_veRuvAr_removeNailTipsPrefab?: Node;
  getTouchShock?(): boolean;
  showNotRevokeTips?(): void;
  showSelectNailRemove?(): void;
}

/** The three helps of an older board: a move undone, a locked hole opened, a screw taken away. */
export abstract class BoardHelps extends Subscriptions(LevelOxlo_LevelTopicSceneBase) {
  declare level: OlderLevel;
  abstract readonly VeRuvArGame: LevelOxlo42_Parent_veRuvArGame;
  abstract readonly touchMgr: LevelOxlo42_Parent_TouchMgr;
  declare highlightLayerMgr: LevelOxlo_CCC_HighlightLayerMgr;
  moveNailData: MoveRecord[] = [];
  lockList: LevelOxlo42_veRuvAr_lock[] = [];
  curClickLockHoleNode: Node | null = null;
  #removalTip?: Node;

  abstract showNailNumberNode(nail: Nail): void;

  /** A screw that is on its way would land on a board that has changed under it. */
  get #isBusy(): boolean {
    return !this.touchMgr.canTouch || this.VeRuvArGame.nails.some(nail => nail.notTouch);
  }
  #copy(template: Node, parent: Node, y = 0): Node {
    const node = parent.addChild(Object.assign(copy(template), { x: 0, y, active: true }));
    this.level.autoSetChildrenNodeNameImg(node);
    return node;
  }

  addMoveNailData(record: MoveRecord): void {
    this.moveNailData.push(record);
  }
  clearMoveNailData(): void {
    this.moveNailData = [];
  }
  recallGame_1(): void {
    // While the black layer is up the planks' bodies are off, so a move can't be undone then.
    if (this.#isBusy || this.isShowBlockNode()) return;
    const record = this.moveNailData.pop();
    if (!record) return this.level.showNotRevokeTips?.();
    const { moveNail: nail, blockListData } = record;
    nail.node.position = record.oldMoveNailPos;
    // it may have been lifted again in its new hole
    nail.nailAim.setCurAimNodePos(nail.node);
    this.touchMgr.lowerAll();
    // The reverse of what the move did to its two holes; other code finds a screw's hole by asking
    // the holes, so just one may name it.
    record.newHoleComp.deleteNail();
    record.oldHoleComp.setNail(nail);
    for (const { block, oldPosition: position, oldAngle: angle } of blockListData) {
      // Static until the pins are back, or the planks would fall from their restored places during
      // the 0.1 seconds below.
      block.getRigidBody()!.type = 'static';
      Object.assign(block.node, { position, angle });
      // A plank that has dropped off since the move counts as present again, and its node is
      // switched on below.
      block.isDestory = false;
    }
    // Pins are found by position, so the old ones go first and the new ones are sought once screw
    // and planks lie where they were.
    nail.removeAllRelationHoleJoint();
    this.showNailNumberNode(nail);
    this.scheduleOnce(() => {
      this.VeRuvArGame.updateBlockJointAndNailRelationAll();
      for (const { block, oldBodyType } of blockListData) {
        block.node.active = true;
        block.getRigidBody()!.type = oldBodyType;
      }
    }, 0.1);
  }

  /**
   * A hole is locked if its node has a descendant named lockMak. The event tells how many locks
   * there are.
   */
  initLock(): void {
    this.lockList = this.VeRuvArGame.holes
      .filter(({ node }) => node.find('lockMak'))
      .map(({ node }) => this.#copy(this.level.HoleLockPrefab, node).getComponent(LevelOxlo42_veRuvAr_lock)!);
    for (const lock of this.lockList) lock.setLevel(this.level, this);
    this.emit(LOEventName.LevelSlotBtn, this.lockList.length);
  }
  /** Opens the hole that was tapped last, or else the first. */
  lockHole(): void {
    const lock = this.lockList.find(({ node }) => node === this.curClickLockHoleNode) ?? this.lockList[0];
    // The event carries false when there was nothing to open, and otherwise the number of locks
    // left: with three locks, the first call sends 2.
    if (!lock) return this.emit(LOEventName.LevelSlotBtn, false);
    lock.lock();
    this.lockList = this.lockList.filter(other => other !== lock);
    this.emit(LOEventName.LevelSlotBtn, this.lockList.length);
    this.curClickLockHoleNode = null;
  }

  protected initHighlightLayer(): void {
    const layer = (this.highlightLayerMgr = new LevelOxlo_CCC_HighlightLayerMgr(this.level));
    layer.initBlackNode();
    layer.getBlackNode().zIndex = 11;
    layer.getBlackBgNode().addComponent(BlockInput);
    // it lies in the level, which outlives the board
    this.pushDestroyBeforeFn(() => this.hideBlackNode());
  }
  isShowBlockNode(): boolean {
    return this.highlightLayerMgr.isShow();
  }
  showBlackNode(): void {
    this.highlightLayerMgr.showBlackNode();
  }
  hideBlackNode(): void {
    this.resetBlackNode();
    this.highlightLayerMgr.hideBlackNode();
  }
  /**
   * The tip is a copy made for one removal, so it goes with the layer's content.
   */
  resetBlackNode(): void {
    this.highlightLayerMgr.resetBlackNode();
    this.#removalTip?.destroy();
  }

  /** The planks stand still until a screw has been chosen. */
  removeNailStart(): void {
    const { level, highlightLayerMgr: layer, VeRuvArGame: game } = this;
    if (this.#isBusy || !game.nails.length) return;
    // If the layer is already up, this takes away the earlier tip, which would otherwise stay
    // beside the new one.
    this.resetBlackNode();
    this.#setPlanksAlive(false);
    // shown first, so that the screws stay in the physical world
    this.showBlackNode();
    for (const { node } of game.nails) layer.addNodeToBlackChildren(node);
    // The picture of a lifted screw is a node of its own, so it has to be raised besides the
    // screw's node. Its mask is closed meanwhile, and removeNailAnimation opens it again.
    const lifted = game.nailMgr.getNailLiftUp()?.nailAim;
    if (lifted) layer.addNodeToBlackChildren(lifted.getCurAimNode()!);
    lifted?.closeMask();
    const tip = level.LVOxlo42_veRuvAr_removeNailTipsPrefab;
    this.#removalTip = tip && this.#copy(tip, layer.getBlackNode(), 380);
    level.showSelectNailRemove?.();
  }
  removeNailAnimation(nail: Nail): void {
    const game = this.VeRuvArGame;
    this.hideBlackNode();
    game.nailMgr.getNailLiftUp()?.nailAim.openMask();
    // The planks move again before the screw is out; its pins hold them until destroyNail lets go.
    this.#setPlanksAlive(true);
    nail.liftUp(() => {
      // Takes the screw out of its holes, the list and the joints at once, while its picture stays
      // to fade. Planks left without a pin are woken after the fade.
      game.destroyNail(nail);
      animate(nail.nailAim.getCurAimNode()!, to(0.3, { opacity: 0 }), () => {
        nail.nailAim.hideCurAnimNode();
        // The board may have been closed during the 0.3 seconds of the fade.
        if (this.isValid) game.updateAllAwake();
      });
    });
  }
  /**
   * Bodies and joints are switched together, so that a plank at rest has no joint at work.
   */
  #setPlanksAlive(isAlive: boolean): void {
    for (const block of this.VeRuvArGame.blocks) {
      block.getRigidBody()!.enabled = isAlive;
      block[isAlive ? 'openJoint' : 'closeJoint']();
    }
  }
}
