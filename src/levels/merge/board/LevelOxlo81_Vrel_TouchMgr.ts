/*
 * Decides what a tap means and passes it to the game. The first tap on a slot lifts its top run,
 * the second puts it down, moves it or is refused. Deals, merges and shuffles check the state
 * again when they are asked for, since a dimmed button still gets taps. What is allowed is worked
 * out afresh from the game's flags and the rules, apart from the lifted slot and an owed shuffle,
 * which are kept here.
 */
import { LOAdConst } from '../../entry/LevelOutside_Const.ts';
import { opacityOf } from '../ComposeNumberEvent.ts';
import type { Dealt, FaPaiParam } from '../rules/LevelOxlo81_Vrel_GameM.ts';
import type { LevelOxlo81_Vrel_GridItem as Grid } from '../slots/LevelOxlo81_Vrel_GridItem.ts';
import { GameEvent } from './events.ts';
import type { LevelOxlo81_Vrel_Game } from './LevelOxlo81_Vrel_Game.ts';
import type { LevelOxlo81_Vrel_subParent as Board } from './LevelOxlo81_Vrel_subParent.ts';

/** A draw that places nothing is rare; it is repeated this often at most. */
const draws = 50;

/** Turns taps on the slots and on the board's three buttons into moves, and knows what can be done now. */
export class LevelOxlo81_Vrel_TouchMgr {
  readonly level: Board;
  readonly game: LevelOxlo81_Vrel_Game;
  /** The slot whose top run is lifted. */
  startGrid: Grid | null = null;
  #owesShuffle = false;

  constructor(level: Board, game: LevelOxlo81_Vrel_Game) {
    this.level = level;
    this.game = game;
  }

  initTouch(): void {
    for (const grid of this.game.grids) grid.node.on('touch-start', () => this.clickGrid(grid));
    this.level.eventOn(GameEvent.PlayGridUpgradleAnimAllFinish, () => this.#owesShuffle && this.clickXiPai(true));
    this.bindButtons();
  }
  protected bindButtons(): void {
    const { level } = this;
    level.mergeBtn.on('touch-start', () => this.clickMerge());
    level.faPaiBtn.on('touch-start', () => this.clickFaPai());
    level.xiPaiBtn.on('touch-start', () =>
      level.showVideoToGetSomething({
        type: 'userCallback',
        adLoc: LOAdConst.LocType.GameKestraShuffle,
        userCallback: () => this.clickXiPai(true),
      }),
    );
  }

  /**
   * Decides two things at once: a full board blocks the deal and brings up the shuffle. A subclass
   * that changes it changes both.
   */
  protected get isFull(): boolean {
    return !this.game.gameM.getCanPutGrid().length;
  }
  get #mergeable(): Grid[] {
    return this.game.grids.filter(grid => this.game.gameM.canUpgradleGrid(grid.slot));
  }
  get faPaiNotTouch(): boolean {
    return !this.level.isPlaying || this.game.isMerging || this.game.isDealing || this.isFull;
  }
  /**
   * Stricter than the deal: a merge waits for all flights, while a deal may start during the
   * player's own move.
   */
  get mergeBtnNouTouch(): boolean {
    return !this.level.isPlaying || this.game.isMerging || this.game.isMoving || !this.#mergeable.length;
  }
  /**
   * A merge doesn't hide it, so a video can end in the middle of one; clickXiPai deals with that.
   */
  get xiPaiBtnShow(): boolean {
    return this.level.isPlaying && !this.game.isDealing && !this.#owesShuffle && this.isFull;
  }
  /** Whoever changes one of the three calls this in the same frame. */
  updateFaPaiCanClickState(): void {
    const { faPaiBtn, mergeBtn, xiPaiBtn } = this.level;
    faPaiBtn.opacity = opacityOf(this.faPaiNotTouch);
    mergeBtn.opacity = opacityOf(this.mergeBtnNouTouch);
    xiPaiBtn.active = this.xiPaiBtnShow;
  }
  closeAllBtnTouch(): void {
    this.#lockButtons(true);
  }
  openAllBtnCouth(): void {
    this.#lockButtons(false);
  }
  /**
   * Doesn't ask what the game allows. The next updateFaPaiCanClickState corrects the opacity but
   * leaves isTouchable alone.
   */
  #lockButtons(isLocked: boolean): void {
    const { faPaiBtn, mergeBtn, xiPaiBtn } = this.level;
    for (const button of [mergeBtn, faPaiBtn, xiPaiBtn])
      Object.assign(button, { isTouchable: !isLocked, opacity: opacityOf(isLocked) });
  }

  clickGrid(grid: Grid): void {
    const { game, startGrid: source } = this;
    if (!this.level.isPlaying) return;
    // A closed slot answers for itself, and a run lifted elsewhere stays lifted.
    if (!grid.slot.unLock) return grid.lock.clickFn();
    // An empty slot is of use as a target, but not as a start.
    if (grid.getNotTouch() || !(source || grid.slot.cards.length)) return;
    if (!source) {
      this.startGrid = grid;
      grid.stack.playSelectGridAnimation();
      return game.playAudio('4091_select');
    }
    if (source === grid) {
      this.resetAllGridSelectState();
      return game.playAudio('4091_select');
    }
    // The choice ends here whether the move is allowed or not, so the next tap starts afresh.
    this.startGrid = null;
    if (game.gameM.canMoveItemToGrid(source.slot, grid.slot)) return game.move(source, grid);
    game.playAudio('4095_wrong');
    source.stack.lvNotSameAnimation();
  }
  resetAllGridSelectState(): void {
    this.startGrid?.stack.updateMoveItemPos_animation();
    this.startGrid = null;
  }

  clickMerge(): void {
    if (this.mergeBtnNouTouch) return;
    const grids = this.#mergeable;
    // A lifted run is put down if its slot is about to merge; one lifted in another slot stays
    // lifted.
    if (grids.includes(this.startGrid!)) this.resetAllGridSelectState();
    this.game.handleUpgradleGrid(grids);
  }

  clickFaPai(isSendAllMaxCard = false): void {
    if (this.faPaiNotTouch) return;
    this.faPaiFn(this.game.gameM.getCurMaxLv(), this.level.randomSendDarkCard, isSendAllMaxCard);
  }
  /**
   * Has no check of its own, because the opening deal comes here directly and not through
   * clickFaPai.
   */
  faPaiFn(curMaxLv: number, faceDownRate: number, isSendAllMaxCard = false): void {
    const { game, level } = this;
    const param = game.gameM.getFaPaiParam(curMaxLv, game.gameM.getCurUnlockGridNum());
    this.resetAllGridSelectState();
    let deal = this.getFaPaiData({ ...param, isSendAllMaxCard });
    // Counts the first draw, so there are at most 49 repeats. They go without the wish for highest
    // cards, and if all fail, an empty deal is played.
    for (let tries = 1; !deal.length && tries < draws; tries++) deal = this.getFaPaiData(param);
    // Sent after the draw, so a listener that ends the mode doesn't change this deal.
    if (game.isSuperFaPaiMode()) level.emit(GameEvent.SuperFaPaiStart);
    game.faPaiStartAnimation(game.gameM.randomDrak(param, deal, faceDownRate));
  }
  getFaPaiData(param: FaPaiParam): Dealt[] {
    const { game, level } = this;
    if (!game.isSuperFaPaiMode()) return game.gameM.faPai(param);
    return game.gameM.superFaPai(param, level.superFaPaiData.getSuperFaPaiLv());
  }

  /** A video that ends in the middle of a merge gets its shuffle after that. */
  clickXiPai(isRewarded: boolean): void {
    // When the merge is over, the same call comes again with isMerging false, which clears the
    // debt and lets the shuffle through.
    this.#owesShuffle = isRewarded && this.game.isMerging;
    if (!isRewarded || this.#owesShuffle || !this.level.isPlaying) return this.updateFaPaiCanClickState();
    // Done before the cards change slots, while the lifted run still lies in its own.
    this.resetAllGridSelectState();
    this.game.xiPai();
  }
}
