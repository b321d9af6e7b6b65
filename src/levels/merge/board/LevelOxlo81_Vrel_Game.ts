/*
 * Holds the slots of one board and carries out moves, deals, shuffles and merges. In each of them
 * the rules change the stacks at once, and the pictures catch up by animation. Flights under way
 * and the merge flag say what is still being shown; the touch manager reads them to lock its
 * buttons, so it is told after each change. The touch manager is set from outside after
 * construction and must be there before the first move or deal. Ends of flights and merges go out
 * as events on the board.
 */
import { animate, clock, Mask, to } from '#engine';
import { WriteLevel_Utils_Audio } from '../../mixins/sounds/WriteLevel_Utils_Audio.ts';
import { type Dealt, LevelOxlo81_Vrel_GameM } from '../rules/LevelOxlo81_Vrel_GameM.ts';
import { type Card, GridLockType, gridMaxNum, type Slot } from '../rules/slots.ts';
import {
  faPai_moveToOtherGridTimeConfig,
  moveToOtherGridTimeConfig,
  secondsOf,
  type Timing,
  upgridleGridTimeConfig,
} from '../slots/LevelOxlo81_Vrel_GridAnimationComp.ts';
import { LevelOxlo81_Vrel_GridItem as Grid } from '../slots/LevelOxlo81_Vrel_GridItem.ts';
import { LevelOxlo81_Vrel_MoveItem } from '../slots/LevelOxlo81_Vrel_MoveItem.ts';
import { slotPlace } from '../slots/measures.ts';
import { GameEvent } from './events.ts';
import { prefabs } from './files.ts';
import type { LevelOxlo81_Vrel_subParent as Board } from './LevelOxlo81_Vrel_subParent.ts';
import type { LevelOxlo81_Vrel_TouchMgr } from './LevelOxlo81_Vrel_TouchMgr.ts';

/**
 * Runs one board: it changes the rules' stacks and plays what follows. The end of a flight or a merge is a timer of
 * the board's, never a card's own movement, so that no tap and no long frame can keep it from coming.
 */
export class LevelOxlo81_Vrel_Game {
  readonly level: Board;
  readonly gameM: LevelOxlo81_Vrel_GameM;
  readonly grids: Grid[];
  declare touchMgr: LevelOxlo81_Vrel_TouchMgr;
  /** As of the start or the last merge. */
  curMaxLv: number;
  isMerging = false;
  /** One for each slot that cards are on their way to. */
  readonly #flights: Timing[] = [];
  /**
   * Keyed by the card object itself, so a card keeps its picture when it changes slots.
   */
  readonly #items = new Map<Card, LevelOxlo81_Vrel_MoveItem>();
  #superMode = false;
  /**
   * Lets the first landing sound at any clock time.
   */
  #lastLanding = Number.NEGATIVE_INFINITY;

  constructor(level: Board, slots: Slot[]) {
    this.level = level;
    this.gameM = new LevelOxlo81_Vrel_GameM(slots, (low, high) => level.random_int(low, high));
    // Must be known before the slots are made, as #createGrid compares their LV with it.
    this.curMaxLv = this.gameM.getCurMaxLv();
    this.grids = slots.map((slot, i) => this.#createGrid(slot, i));
    for (const grid of this.grids) {
      for (const [i, card] of grid.slot.cards.entries()) this.moveItemOf(card).node.position = grid.getPosByIndex(i);
      grid.stack.updateMoveItemPos_animation();
    }
  }
  #createGrid(slot: Slot, index: number): Grid {
    // A closed slot without a lock type is decided here: open if its number is reached or it holds
    // cards, else waiting for its number. Slots with another lock type stay as they are.
    if (!slot.unLock && slot.lockType === GridLockType.none) {
      slot.unLock = this.#isReached(slot) || slot.cards.length > 0;
      if (!slot.unLock) slot.lockType = GridLockType.waitLvUnLock;
    }
    const node = this.level.instantiate(prefabs.gridItem, this.level.gridLayer);
    Object.assign(node, { name: `grid${index + 1}`, position: slotPlace(index), opacity: 0 });
    animate(node, 0.02 * index, to(0.1, { opacity: 255 }));
    const grid = node.getComponent(Grid)!;
    grid.KK.mask.getComponent(Mask)!.enabled = false;
    grid.initGridData(this, slot);
    grid.lock.updateLockUi();
    return grid;
  }
  /**
   * Slots open one number ahead: with 5 as the highest card, LV 6 is reached and LV 7 is not.
   */
  #isReached(slot: Slot): boolean {
    return slot.LV <= this.curMaxLv + 1;
  }
  gridOf(slot: Slot): Grid {
    return this.grids.find(grid => grid.slot === slot)!;
  }

  /** A card gets its picture when that is first needed. */
  moveItemOf(card: Card): LevelOxlo81_Vrel_MoveItem {
    if (!this.#items.has(card)) {
      const { level } = this;
      const item = level.instantiate(prefabs.moveItem, level.moveItemLayer).getComponent(LevelOxlo81_Vrel_MoveItem)!;
      this.#items.set(card, Object.assign(item, { card }));
    }
    return this.#items.get(card)!;
  }
  release(card: Card, seconds = 0): void {
    const item = this.moveItemOf(card);
    // Forgotten before the animation ends, so that nobody is handed a picture that is about to be
    // destroyed.
    this.#items.delete(card);
    item.play(to(seconds, { scale: 0, angle: 90 }, 'backIn'), () => item.node.destroy());
  }

  playAudio(name: string): void {
    this.level.getComponent(WriteLevel_Utils_Audio)!.playAudio(name);
  }
  /** Cards that land together make one sound. */
  playLanding(): void {
    // A silent landing doesn't move the mark. With landings at 0, 20 and 40, those at 0 and 40
    // sound.
    if (clock.elapsed() - this.#lastLanding < 25) return;
    this.#lastLanding = clock.elapsed();
    this.playAudio('4092_move');
  }

  get isMoving(): boolean {
    return this.#flights.length > 0;
  }
  /**
   * Compares the timing object itself, so a copy with equal values wouldn't count as a deal. A
   * shuffle flies with the same object and counts as one.
   */
  get isDealing(): boolean {
    return this.#flights.includes(faPai_moveToOtherGridTimeConfig);
  }
  #fly(grid: Grid, cards: readonly Card[], timing: Timing, source?: Grid): void {
    this.#flights.push(timing);
    grid.stack.moveToOtherGridMoveItemPos_animation(cards, timing);
    animate(this.level.node, secondsOf(timing, cards.length), () => {
      // Flights with the same timing are interchangeable, so removing the first match is enough.
      // It has to go before the buttons are updated, or the last landing would leave the merge
      // button locked.
      this.#flights.splice(this.#flights.indexOf(timing), 1);
      // a merge that began meanwhile shows its own new cards
      if (!(this.isMerging && grid.getNotTouch())) grid.stack.paint();
      // A slot that takes no dealt cards closes again once its last card has left and landed. If
      // other cards came in meanwhile, it stays open.
      if (source?.slot.notAcceptFaPai && source.slot.unLock && !source.slot.cards.length) source.lock.lockGrid();
      this.touchMgr.updateFaPaiCanClickState();
      this.level.emit(GameEvent.Landed, grid.slot, source?.slot);
    });
  }

  move(source: Grid, target: Grid): void {
    // From here on the rules count the cards as lying in the target, though their pictures have
    // yet to fly.
    const cards = this.gameM.moveItemToGrid(source.slot, target.slot);
    source.stack.updateMoveItemPos_animation();
    target.holdFor(secondsOf(moveToOtherGridTimeConfig, cards.length));
    this.#fly(target, cards, moveToOtherGridTimeConfig, source);
    this.touchMgr.updateFaPaiCanClickState();
  }

  /** The cards of a deal fly in from the deal button. */
  faPaiStartAnimation(deal: readonly Dealt[]): void {
    const { moveItemLayer, controls } = this.level;
    // The button lies under another parent than the cards, so its place is converted through world
    // coordinates.
    const position = moveItemLayer.toLocal(controls.faPaiBtn.worldPosition);
    this.playAudio('4094_dealcard');
    for (const { slot, cards } of deal) {
      for (const card of cards) Object.assign(this.moveItemOf(card).node, { position, scale: 0, angle: -40 });
      this.#fly(this.gridOf(slot), cards, faPai_moveToOtherGridTimeConfig);
    }
    this.#sent();
  }
  xiPai(): void {
    const cardsOnBoard = () => this.gameM.gridList.flatMap(slot => slot.cards);
    // Listed before the rules shuffle, since the stacks no longer show afterwards which cards were
    // taken away. Those missing from the new list lose their pictures; the others fly to their new
    // places.
    const before = cardsOnBoard();
    this.gameM.xiPai();
    const kept = new Set(cardsOnBoard());
    for (const card of before) if (!kept.has(card)) this.release(card, 0.4);
    this.playAudio('4098_shuffle');
    for (const grid of this.grids) {
      grid.updateSigns();
      if (grid.slot.cards.length) this.#fly(grid, grid.slot.cards, faPai_moveToOtherGridTimeConfig);
    }
    this.#sent();
  }
  #sent(): void {
    this.touchMgr.updateFaPaiCanClickState();
    this.level.emit(GameEvent.CardsSent);
  }

  /** Merges these slots side by side: the ten sink together, two grow, and after a breath the board is free. */
  handleUpgradleGrid(grids: readonly Grid[]): void {
    // Needs at least one slot, as the last one is handed to #endMerge; clickMerge sees to that.
    const [sinking, growing] = [secondsOf(upgridleGridTimeConfig, gridMaxNum), 0.5];
    this.isMerging = true;
    this.playAudio('4093_synthesis');
    for (const grid of grids) {
      grid.stack.removeOldFastListNodeAnimation(this.gameM.upgradleGrid(grid.slot));
      grid.updateSigns();
      // As long as the whole sequence below, so the slots are held until the merge ends.
      grid.holdFor(sinking + growing, () => this.level.emit(GameEvent.PlayGridUpgradleAnimFinish));
    }
    // Raised before the burst, which opens slots by it: when the highest card goes from 5 to 6,
    // slots of LV 7 become ready.
    this.curMaxLv = this.gameM.getCurMaxLv();
    this.touchMgr.updateFaPaiCanClickState();
    const burst = () => {
      this.level.checkUnlockNewGrid();
      for (const grid of grids) {
        grid.stack.playGridUpgradleAnim();
        this.level.emit(GameEvent.RemoveOldFastListNodeAnimationAllFinish, grid.slot);
      }
    };
    // Both steps hang on the board's node. Stopping its animations, as retire does, drops them,
    // and the merge flag then stays set.
    animate(this.level.node, sinking, burst, growing, () => this.#endMerge(grids.at(-1)!));
  }
  /** What was made in a video slot moves out of it, if it can. */
  #endMerge(last: Grid): void {
    // Cleared first, because the button update and the listeners of the final event ask for it. An
    // owed shuffle would otherwise be put off again.
    this.isMerging = false;
    // Of several merged slots just the last is looked at. If the rules find no place, the cards
    // stay where they are.
    const place = last.slot.notAcceptFaPai && this.gameM.findPlaceFor(last.slot);
    if (place) {
      this.touchMgr.resetAllGridSelectState();
      this.move(last, this.gridOf(place));
    }
    this.touchMgr.updateFaPaiCanClickState();
    // Sent last, when the board's state is settled: the check for the end of the stage and an owed
    // shuffle start from it.
    this.level.emit(GameEvent.PlayGridUpgradleAnimAllFinish);
  }
  checkUnlockNewGrid(): void {
    for (const { slot, lock } of this.grids) {
      if (slot.unLock || slot.lockType !== GridLockType.waitLvUnLock || !this.#isReached(slot)) continue;
      lock.becomeReady();
      this.level.emit(GameEvent.UpgradleUnlockNewGrid, slot);
    }
  }

  isSuperFaPaiMode(): boolean {
    return this.#superMode;
  }
  openSuperFaPaiMode(): void {
    if (this.#superMode) return;
    this.#superMode = true;
    this.level.emit(GameEvent.OpenSuperFaPaiMode);
  }
  closeSuperFaPaiMode(): void {
    this.#superMode = false;
    this.level.emit(GameEvent.CloseSuperFaPaiMode);
  }
}
