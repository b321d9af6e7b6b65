/*
 * Runs the shutter that covers a locked slot. A tap arrives in clickFn, and the slot's lock type
 * decides whether it opens the slot, asks the level for it or only shows a tip. Opening and
 * locking share one roll of the visible face, during which the mask is on. The drawn state follows
 * slot.unLock, which turns true only after the opening roll but false before the locking one.
 */
import { animate, Component, Mask, type Node, stopAnimations, to } from '#engine';
import { GameEvent } from '../board/events.ts';
import { GridLockType } from '../rules/slots.ts';
import type { LevelOxlo81_Vrel_GridItem } from './LevelOxlo81_Vrel_GridItem.ts';
import { slotSize } from './measures.ts';

/**
 * 270.6 for a slot height of 246, so a face at this offset has moved by more than the whole slot.
 */
const rolledUp = 1.1 * slotSize.height;

/** The shutter before a locked slot. */
export class LevelOxlo81_Vrel_GridLockComp extends Component {
  declare grid: LevelOxlo81_Vrel_GridItem;
  #isOpening = false;

  /**
   * The lock type serves as the index here, so the order of these three nodes must match the
   * numbers of GridLockType.
   */
  get #face(): Node {
    const { canLockBg, lockBg, tempLockBg } = this.grid.KK;
    return [canLockBg, lockBg, tempLockBg][this.grid.slot.lockType];
  }

  updateLockUi(): void {
    const { KK, slot } = this.grid;
    KK.gridLock.active = !slot.unLock;
    for (const face of KK.mask.children) face.active = face === this.#face;
  }
  /** Its number was made: a tap opens it now. */
  becomeReady(): void {
    const { slot, game, KK } = this.grid;
    slot.lockType = GridLockType.canClickUnLock;
    this.updateLockUi();
    game.playAudio('4096_newslot');
    animate(KK.gridLock, to(0.12, { scale: 1.12 }, 'quadOut'), to(0.3, { scale: 1 }, 'backOut'));
  }

  clickFn(): void {
    const { slot, game, KK } = this.grid;
    if (slot.unLock || this.#isOpening) return;
    if (slot.lockType === GridLockType.canClickUnLock) return this.open();
    if (slot.lockType === GridLockType.watchVideoUnlock) return game.level.askForSlot(this.grid);
    // numbers below the first target free none
    const next = Math.max(game.gameM.getCurMaxLv() + 1, game.level.lvTargetList[0]);
    game.level.tipsInitMgr.showNotUnlockNewGridTips(next);
    animate(KK.gridLock, ...[3, -3, 0].map(angle => to(0.06, { angle })));
  }
  open(): void {
    const { slot, game } = this.grid;
    // a video may outlast its board, or be asked for twice
    if (!this.isValid || slot.unLock || this.#isOpening) return;
    // slot.unLock stays false for the half second of the roll, so this flag is what turns away a
    // second tap or a late call to open meanwhile.
    this.#isOpening = true;
    game.playAudio('4097_unlockslot');
    game.level.emit(GameEvent.UnLockAnimationStart);
    this.#roll(0, rolledUp, 0.5, () => {
      this.#isOpening = false;
      // Set only now, because updateLockUi hides the whole lock once it is true and the roll would
      // not be seen.
      slot.unLock = true;
      this.updateLockUi();
      game.touchMgr.updateFaPaiCanClickState();
      game.level.emit(GameEvent.UnLockAnimationFinish);
    });
  }
  lockGrid(): void {
    this.grid.slot.unLock = false;
    // Comes before the roll: it makes the lock and its face active again, so that there is
    // something to see coming down.
    this.updateLockUi();
    this.#roll(rolledUp, 0, 0.3);
    this.grid.game.level.emit(GameEvent.LockAnimationStart);
  }

  /** The mask costs draw calls, so it is on only for this. */
  #roll(from: number, y: number, seconds: number, done?: () => void): void {
    const [face, mask] = [this.#face, this.grid.KK.mask.getComponent(Mask)!];
    stopAnimations(face);
    face.y = from;
    mask.enabled = true;
    animate(face, to(seconds, { y }, 'quadIn'), () => {
      mask.enabled = false;
      done?.();
    });
  }
}
