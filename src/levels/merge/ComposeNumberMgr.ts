/*
 * Keeps the player's stage, score, reached numbers and last board of the number-merge game in one
 * stored record. Getters read straight from it, and setters pass through one private method that
 * merges the change in and saves. Raising the score and opening a slot also send an event, so that
 * the bar and a running board can follow.
 */
import { DataLemb, type GBigNum, listOf, maybe, qel, where } from '#framework';
import { MiniGameConfig } from '../entry/MiniGameConfig.ts';
import { ComposeNumberEvent } from './ComposeNumberEvent.ts';
import { type BoardRecord, savedBoard, slotOf } from './rules/record.ts';
import { checkIsWillFullAllGird, isOpen } from './rules/slots.ts';

/**
 * A whole number from `least` up. A stage of 0 fails the test: the offset (stage - 1) * 6 would be
 * -6 and shift the card numbers down.
 */
const countFrom = (least: number) => where<number>(n => Number.isInteger(n) && n >= least, least);
const info = {
  isNewHand: 1,
  /** The stage. */
  rank: countFrom(1),
  score: countFrom(0),
  /** The highest numbers that were reached in this stage; a target among them has paid. */
  finshedLvNumArr: listOf(0),
  holeList: maybe(savedBoard),
};

/** How far the player is in the number-merge game, and the board as he left it. */
export class ComposeNumberMgr extends DataLemb {
  onMade(): void {
    this.init('ComposeNumberMgr');
  }
  get #info() {
    return this.getValue('info', info);
  }
  #set(changes: Partial<typeof info>): void {
    Object.assign(this.#info, changes);
    this.saveData();
  }

  runToComposeNumberGame(): void {
    qel.LevelGameMgr.requireEnterComposeNumber(MiniGameConfig.LevelOxlo81_103);
  }

  getIsNewHand(): boolean {
    return !!this.#info.isNewHand;
  }
  setIsNewHand(isNewHand: boolean): void {
    this.#set({ isNewHand: +isNewHand });
  }

  getCurrSubLevel(): number {
    return this.#info.rank;
  }
  setCurrSubLevel(rank: number): void {
    this.#set({ rank });
  }
  requireAddSubLevel(step = 1): void {
    this.setCurrSubLevel(this.getCurrSubLevel() + step);
  }

  getScore(): number {
    return this.#info.score;
  }
  setScore(score = 0): void {
    this.#set({ score });
  }
  /**
   * The event comes after the score is stored, because its listeners read the new score to work
   * out the price. setScore alone tells nobody.
   */
  addScore(score = 0): void {
    this.setScore(this.getScore() + score);
    qel.EventLemb.emit(ComposeNumberEvent.ComposeNumberUpdateLevelState);
  }

  isFinishedLvNum(n: number): boolean {
    return this.#info.finshedLvNumArr.includes(n);
  }
  addFinshedLvNum(n = 0): void {
    if (!this.isFinishedLvNum(n)) this.#set({ finshedLvNumArr: [...this.#info.finshedLvNumArr, n] });
  }
  requireResetFinshedLvNum(): void {
    this.#set({ finshedLvNumArr: [] });
  }
  /**
   * With targets 5, 6, 7 and 5 reached this gives 6; with all reached, the last one, 7; with no
   * targets, 0.
   */
  requireGetNextTargetLvNum(targets?: readonly number[]): number {
    return targets?.find(n => !this.isFinishedLvNum(n)) ?? targets?.at(-1) ?? 0;
  }

  getRecordList(): BoardRecord | null {
    return this.#info.holeList;
  }
  checkHasRecordList(): boolean {
    return !!this.getRecordList();
  }
  requireSetRecordList(holeList: BoardRecord): void {
    this.#set({ holeList });
  }
  /**
   * Empties the slots but keeps the rest of the record, so checkHasRecordList stays true
   * afterwards. The length of gridStateList tells whether there is a board.
   */
  requireResetRecordList(): void {
    const record = this.getRecordList();
    if (record) this.requireSetRecordList({ ...record, gridStateList: [] });
  }
  /** On the stored board, and on the one that is played, if there is one. */
  requireOpenSlot(slot: number): void {
    // Changed in place, past #set, so it needs the saveData below.
    const saved = this.getRecordList()?.gridStateList[slot];
    if (saved) saved.unLock = true;
    this.saveData();
    qel.EventLemb.emit(ComposeNumberEvent.ComposeNumberOpenSlot, slot);
  }
  /** Whether the stored board has room for a deal. */
  isCanFaPai(): boolean {
    // Without a record or an open slot the answer is yes.
    const slots = this.getRecordList()?.gridStateList.map(slotOf) ?? [];
    return !slots.some(isOpen) || !checkIsWillFullAllGird(slots);
  }

  isEnoughtItemToBuy(id: number, amount?: GBigNum): boolean {
    return !amount?.sign() || qel.ItemGameMgr.isItemEngouht(id, amount);
  }
  requireUsedItem(id: number, amount: GBigNum): void {
    qel.ItemGameMgr.requireRemoveItem(id, amount);
  }
}
