import type { TouchEvent } from '#engine';
import { Log, qel, TipsUtils } from '#framework';
import { LOEventName } from '../entry/LevelOutside_Const.ts';
import { MiniPanleConfig } from '../entry/MiniGameConfig.ts';
import type { ItemBox } from './boxes/LevelOxlo422_LSXC_ItemBox.ts';
import type { LevelOxlo42_LSXC_veRuvArGame } from './LevelOxlo42_LSXC_veRuvArGame.ts';
import type { Block } from './pieces/Block.ts';
import type { Hole } from './pieces/Hole.ts';
import type { Nail } from './pieces/Nail.ts';
import type { Board } from './pieces/Piece.ts';

declare global {
  interface GameEvents {
    nail_LiftUp: [];
    moveToByHole_nail_LiftDown: [];
    'LevelOxlo42_Parent_TouchMgr.moveNailAimFinish': [];
  }
}

/** The rules of a board: what a tap does, where waiting screws go, and when it is lost. */
export class LevelOxlo422_LSXC_TouchMgr {
  static readonly EventName = { moveNailAimFinish: 'LevelOxlo42_Parent_TouchMgr.moveNailAimFinish' } as const;

  readonly minLevel: Board;
  readonly game: LevelOxlo42_LSXC_veRuvArGame;
  canTouch = false;
  gameFail = false;
  /** A revive is on offer. */
  curShowFailing = false;
  /** The next plank that is touched breaks. */
  #canRemoveBlock = false;
  /** A dead end was seen while screws were still under way. */
  #isFailDue = false;

  constructor(board: Board) {
    this.minLevel = board;
    this.game = board.VeRuvArGame;
  }

  initTouch(): void {
    for (const nail of this.game.nails) {
      const { clickNode } = nail.KK;
      // a covered screw must not take the tap from a free one beside it
      clickNode.on('touch-start', () => {
        clickNode.letsTouchesThrough = !this.#canRemoveBlock && this.game.isCovered(nail);
      });
      clickNode.on('touch-end', () => clickNode.letsTouchesThrough || this.#tapNail(nail));
    }
    for (const box of this.game.boxes.filter(box => box.isLock()))
      box.KK.lock.child('common_cover_11')!.on('touch-end', () => this.#tapLock(box));
  }
  setIsTouch = (canTouch: boolean) => void (this.canTouch = canTouch);
  openTouch = () => this.setIsTouch(true);
  offTouch = () => this.setIsTouch(false);

  #tapNail(nail: Nail): void {
    if (this.gameFail) return;
    if (this.#canRemoveBlock && this.#isBreakable(nail.block)) return this.#break(nail.block);
    if (!this.canTouch) return Log.pLog('canTouch ==>', this.canTouch);
    if (nail.notTouch) return Log.pLog('nailComp notTouch ==>', nail.notTouch);
    if (this.game.isCovered(nail)) return;
    const target = this.game.getCanPushItemBoxAndHole(nail.color);
    if (!target) return this.checkFail();
    const { audioMgr } = this.minLevel;
    this.minLevel.emit('nail_LiftUp');
    audioMgr.playAudio('7552_click');
    this.moveNailToHole(nail, ...target, () => audioMgr.playAudio('7553_push'));
  }
  #tapLock(box: ItemBox): void {
    const board = this.minLevel;
    // a video may outlast its board
    const unlock = () => board.isValid && board.unLockBox(box, () => this.#goOn(false));
    if (!this.game.boxes.includes(box)) return;
    if (board.colorCtrl.boxList.length) board.emit(LOEventName.LevelUnLockBox, unlock);
    else TipsUtils.showTips('没有新的盒子了，别浪费哦');
  }

  /** `done` comes with the end of the flight. The hole is taken at once. */
  moveNailToHole(nail: Nail, box: ItemBox | undefined, hole: Hole, done?: () => void): void {
    if (nail.notMove || nail.isUnderWay) return;
    const board = this.minLevel;
    board.level.nailLiftAimColorComp.setColor(nail.color!);
    Object.assign(nail, { notTouch: true, notMove: !!box });
    this.game.removeNail(nail);
    nail.node.moveTo(hole.node);
    hole.setNail(nail);
    box?.nailMgr.addNail(nail);
    board.scheduleOnce(() => board.updateShowLayer());
    if (!box && this.isCanCallFail()) this.offTouch();
    // nothing can go wrong any more; what still hangs will fall
    if (!board.nextSceneName && this.game.nails.every(nail => nail.notMove)) board.level.decide();
    nail.liftUp(() => {
      this.game.updateBlockAwakeByNail(nail);
      nail.moveToByHole(hole, () => {
        this.handelDeleteNailFinish(nail, hole, box);
        done?.();
      });
    });
  }
  handelDeleteNailFinish(nail: Nail, hole: Hole, box?: ItemBox): void {
    nail.nailAim.setCurAimNodePos(hole.node);
    this.refNailMask(nail);
    nail.LiftDown(() => {
      this.setNailPosFn(nail, hole);
      if (box) this.game.nailMgr.removeNail(nail);
      this.minLevel.emit('moveToByHole_nail_LiftDown');
      // where a box leaves, the one that follows decides
      const isBoxLeaving = this.checkCanRemoveItemBox();
      this.#goOn(!isBoxLeaving && (!box || this.#isFailDue));
    });
    this.minLevel.emit(LevelOxlo422_LSXC_TouchMgr.EventName.moveNailAimFinish);
  }
  refNailMask(nail: Nail): void {
    nail.resetLiftPos();
    nail.nailAim.openMask();
  }
  setNailPosFn(nail: Nail, hole: Hole): void {
    Object.assign(hole.node.addChild(nail.node), { scale: 1, angle: 0 });
    nail.setPosByHole(hole);
  }

  /** After each landing and each box's arrival. Taps are on afterwards, unless the board has failed. */
  #goOn(mayFail: boolean): void {
    if (!this.checkTopHoleCanMoveToBox() && mayFail) this.checkFail();
    if (!this.gameFail) this.openTouch();
  }
  checkCanRemoveItemBox(): boolean {
    return this.game.updateItemBoxList(() => {
      this.gameFail = false;
      this.#goOn(true);
    });
  }
  /** Sends waiting screws on to their boxes; answers whether there were any. */
  checkTopHoleCanMoveToBox(): boolean {
    const { topHoleMgr, topHideHoleMgr } = this.game;
    let hasSent = false;
    for (const hole of [...topHoleMgr.getHoleList(), ...topHideHoleMgr.getHoleList()]) {
      const nail = hole.getNail();
      const target = nail && !nail.isUnderWay && this.game.getCanPushItemBoxAndHole(nail.color, true);
      if (!target) continue;
      hole.deleteNail();
      this.moveNailToHole(nail, ...target);
      hasSent = true;
    }
    return hasSent;
  }

  /** The spare holes are full, and no box on its way in will take one of their screws. */
  get #isStuck(): boolean {
    const { topHoleMgr, boxes } = this.game;
    if (topHoleMgr.getCanPushHole()) return false;
    return !boxes.some(box => box.isComing && topHoleMgr.nails.some(nail => nail.color === box.color));
  }
  isCanCallFail(): boolean {
    return !this.curShowFailing && this.#isStuck;
  }
  checkFail(offersRevive = true): void {
    const isStuck = this.isCanCallFail();
    this.#isFailDue = isStuck && this.game.nailMgr.isAnyUnderWay;
    if (!isStuck || this.#isFailDue) return;
    this.gameFail = true;
    if (!offersRevive) return;
    this.curShowFailing = true;
    const board = this.minLevel;
    const canUnlock = () => board.colorCtrl.boxList.length > 0 && this.game.boxes.some(box => box.isLock());
    // its video may outlast the offer, and even the board
    const help = () => {
      if (!board.isValid) return;
      if (canUnlock()) return board.handleLevelUnLockBoxRevive(this.#revive);
      board.handleLevelClearTopHoleBoxRevive();
      this.#revive();
    };
    board.emit(canUnlock() ? LOEventName.LevelUnLockBoxRevive : LOEventName.LevelClearTopHoleBoxRevive, help);
    this.#watchOffer();
  }
  readonly #revive = () => {
    this.gameFail = this.curShowFailing = false;
    this.#goOn(false);
  };
  /** A video that was under way, or a box, may still free the board. Then the offer goes, as saying no to it loses. */
  #watchOffer(): void {
    const { MiniGameRevivePnl: offer } = MiniPanleConfig;
    if (!qel.MiniGameMgr.isShowingView(offer)) return;
    if (!this.#isStuck) qel.MiniGameMgr.closePnl(offer);
    // one that is still loading can't be closed yet
    if (qel.MiniGameMgr.isShowingView(offer)) this.minLevel.scheduleOnce(() => this.#watchOffer());
    else this.#revive();
  }

  openTouchRemoveBlock(): void {
    this.offRemoveBlock();
    this.#canRemoveBlock = true;
    for (const block of this.game.blocks) {
      const [picture] = block.pictures;
      const touched = ({ touch }: TouchEvent) => {
        // its picture is a rectangle
        picture.letsTouchesThrough = !this.#isBreakable(block) || !block.isIntersectByPoint(touch.current);
        if (!picture.letsTouchesThrough) this.#break(block);
      };
      picture.on('touch-start', touched, this);
    }
  }
  offRemoveBlock(): void {
    this.#canRemoveBlock = false;
    for (const { pictures } of this.game.blocks) pictures[0].offReceiver(this);
  }
  #isBreakable(block: Block): boolean {
    return block.node.activeInHierarchy && !block.isDimmed && this.game.blocks.includes(block);
  }
  #break(block: Block): void {
    this.offRemoveBlock();
    this.minLevel.removeBlock(block);
  }
}
