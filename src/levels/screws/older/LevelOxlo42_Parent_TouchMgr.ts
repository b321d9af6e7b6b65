/*
 * Turns taps into moves of screws between holes. A tap on a screw lifts or lowers it; a tap on a
 * hole checks that the planks leave it open and that no other screw stands there, then records the
 * board and sends the lifted screw over. During the flight a hidden copy stands in at the target,
 * and on landing the real screw takes over its pins. canTouch stops all taps, while notTouch stops
 * those on a single screw or hole.
 */
import { copy, type Point } from '#engine';
import type { Body } from '#engine/physics';
import { Log } from '#framework';
import type { Block } from '../pieces/Block.ts';
import type { Hole } from '../pieces/Hole.ts';
import type { Nail } from '../pieces/Nail.ts';
import type { LevelOxlo42_Parent_veRuvArGame } from './LevelOxlo42_Parent_veRuvArGame.ts';
import type { OlderBoard } from './LevelOxlo42_Parent_veRuvArGame001.ts';

/** The board as it was before a move. */
export interface MoveRecord {
  moveNail: Nail;
  oldMoveNailPos: Point;
  oldHoleComp: Hole;
  newHoleComp: Hole;
  blockListData: { block: Block; oldPosition: Point; oldAngle: number; oldBodyType: Body['type'] }[];
}

/** How far a plank's hole may lie beside the board's. */
let putTolerance = 2.5;

/** A tap lifts a screw, and a tap on a free hole moves it there. */
export class LevelOxlo42_Parent_TouchMgr {
  static readonly EventName = { moveNailAimFinish: 'LevelOxlo42_Parent_TouchMgr.moveNailAimFinish' } as const;

  readonly minLevel: OlderBoard;
  readonly game: LevelOxlo42_Parent_veRuvArGame;
  canTouch = true;

  constructor(board: OlderBoard) {
    this.minLevel = board;
    this.game = board.VeRuvArGame;
  }

  initTouch(): void {
    for (const nail of this.game.nails) nail.KK.clickNode.on('touch-end', () => this.#tapNail(nail));
    for (const hole of this.game.holes) hole.node.on('touch-end', () => this.#tapHole(hole));
  }
  setIsTouch = (canTouch: boolean) => void (this.canTouch = canTouch);
  openTouch = () => this.setIsTouch(true);
  offTouch = () => this.setIsTouch(false);
  /** For all boards. */
  setISPUT(tolerance: number): void {
    putTolerance = tolerance;
  }

  #tapNail(nail: Nail): void {
    const board = this.minLevel;
    if (!this.canTouch) return Log.pLog('canTouch ==>', this.canTouch);
    if (nail.notTouch) return Log.pLog('nailComp notTouch ==>', nail.notTouch);
    if (nail.isMoveToHoleing()) return Log.pLog('isMoveToHoleing ==>', true);
    if (board.isShowBlockNode()) {
      nail.notTouch = true;
      // Undoing an earlier move could call for the screw that is about to be destroyed, so the
      // records go.
      board.clearMoveNailData();
      return board.removeNailAnimation(nail);
    }
    board.emit('nail_LiftUp');
    if (board.level.getTouchShock?.()) board.level.vibrateShort();
    board.audioMgr.playAudio(nail.checkAutoLiftUp() ? '6880_BQ' : '6881_ZT');
    // Only the tapped screw may stay up, since a tap on a hole moves the first lifted one it
    // finds.
    this.lowerAll(nail);
  }
  /** Not those that are on their way to a hole, or off the board. */
  get #lifted(): Nail[] {
    return this.game.nails.filter(nail => nail.isLiftUp() && !nail.notTouch);
  }
  lowerAll(but?: Nail): void {
    for (const nail of this.#lifted) if (nail !== but) nail.LiftDown();
  }

  #tapHole(hole: Hole): void {
    if (!this.canTouch) return Log.pLog('canTouch ==>', this.canTouch);
    if (hole.notTouch) return Log.pLog('holeComp notTouch ==>', hole.notTouch);
    // With a tolerance of 2.5, a plank whose hole lies 2 units off lets the screw through, and one
    // whose hole lies 3 off blocks it. A blocked tap lowers what is lifted.
    if (!this.game.isPutNail(hole, putTolerance)) return this.lowerAll();
    const [nail] = this.#lifted;
    if (!nail) return Log.pLog('没有提起来的钉子');
    if (hole.getNail() === nail) return Log.pLog('已经在放置过程中');
    if (this.#isTaken(hole)) return;
    const oldHole = this.game.holes.findLast(other => other.getNail() === nail);
    if (oldHole) this.#move(nail, oldHole, hole);
    else Log.pLog('!oldHoleComp');
  }
  /** A hole forgets a screw that no longer stands in it. */
  #isTaken(hole: Hole): boolean {
    const other = hole.getNail();
    if (!other) return false;
    Log.pLog('如果已经有了其他钉子', '验证这个钉子与洞口是否相交');
    const isThere = other.isIntersectByPolygon(hole.getWPosList());
    Log.pLog(isThere ? '不删除' : '删除');
    if (isThere) return true;
    other.removeAllRelationHoleJoint();
    hole.deleteNail();
    return false;
  }

  #move(nail: Nail, oldHole: Hole, hole: Hole): void {
    // Recorded before anything changes, and with all planks, since any of them may shift or fall
    // once the screw is out.
    this.minLevel.addMoveNailData({
      moveNail: nail,
      oldMoveNailPos: nail.node.position,
      oldHoleComp: oldHole,
      newHoleComp: hole,
      blockListData: this.game.blocks.map(block => ({
        block,
        oldPosition: block.node.position,
        oldAngle: block.node.angle,
        oldBodyType: block.getRigidBody()!.type,
      })),
    });
    // The holes change hands at the start of the flight, not on landing.
    oldHole.deleteNail();
    hole.setNail(nail);
    const placeholder = this.#holdPlace(nail, hole);
    // As a sensor the flying screw doesn't push the planks it passes. The flags stay set until it
    // is down, which also holds off undo and removal.
    nail.collider.sensor = hole.notTouch = nail.notTouch = true;
    nail.moveToByHole(hole, () => this.handelDeleteNailFinish(nail, oldHole, hole, placeholder));
  }
  /** An unseen screw keeps the planks at the hole where they are, while the real one is in the air. */
  #holdPlace(nail: Nail, hole: Hole): Nail {
    const node = Object.assign(copy(nail.node), { name: '提前占位', opacity: 0, parent: nail.node.parent });
    const placeholder = this.minLevel.createNail(node);
    Log.pLog(node.name);
    placeholder.pushIgnoreNode(nail.node);
    placeholder.setPosByHole(hole);
    // Pins the planks at the target to the copy already, before the old pins are released.
    this.game.updateBlockJointAndNailRelation(placeholder);
    return placeholder;
  }

  handelDeleteNailFinish(nail: Nail, _oldHole: Hole, hole: Hole, placeholder: Nail): void {
    const board = this.minLevel;
    // Only now do the planks at the old hole lose this screw; updateAllAwake below drops those
    // that have no other pin.
    nail.removeAllRelationHoleJoint();
    nail.nailAim.setCurAimNodePos(hole.node);
    nail.resetLiftPos();
    nail.nailAim.openMask();
    board.audioMgr.playAudio('6881_ZT');
    nail.LiftDown(() => {
      // Place, release and new pins follow in one go, so that no plank is woken between the copy's
      // hold and the real screw's.
      this.setNailPosFn(nail, hole);
      placeholder.removeAllRelationHoleJoint();
      placeholder.node.destroy();
      this.game.updateBlockJointAndNailRelation(nail);
      nail.collider.sensor = hole.notTouch = nail.notTouch = false;
      board.emit('moveToByHole_nail_LiftDown');
    });
    this.game.updateAllAwake();
    // Tells of the arrival over the hole; the event in the callback above tells that the screw is
    // down.
    board.emit(LevelOxlo42_Parent_TouchMgr.EventName.moveNailAimFinish);
  }
  setNailPosFn(nail: Nail, hole: Hole): void {
    nail.setPosByHole(hole);
  }
}
