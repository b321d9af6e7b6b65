/*
 * Turns the slots of a board into plain data for storage and back. Each stack is split into two
 * parallel lists, numbers and face-down flags, which are joined again by index. Reading starts
 * from an empty board, so a saved slot beyond the twelfth is ignored.
 */
import { listOf, where } from '#framework';
import { emptyBoard, GridLockType, gridMaxNum, type Slot } from './slots.ts';

const savedSlot = {
  moveItemArr: listOf(where<number>(lv => Number.isInteger(lv) && lv > 0)),
  LV: 1,
  unLock: false,
  lockType: where<number>(type => Object.values<number>(GridLockType).includes(type), GridLockType.none),
  notAcceptFaPai: false,
  /** For each card, 1 if it lies face down. */
  drawUnknownMoveItemData: listOf(0),
};

/** The shape of a stored board. */
export const savedBoard = {
  _Vrel_curLevelID: 5,
  gridStateList: listOf(savedSlot),
  curMaxLv: 0,
  lvTargetList: listOf(0),
  dataLogo: '',
};
export type BoardRecord = typeof savedBoard;

/**
 * With the targets 5, 6, 7, 8 and 10, dataLogo becomes 5_10. Neither it nor curMaxLv is used when
 * slots are read back.
 */
export const recordOf = (slots: readonly Slot[], targets: readonly number[], levelId: number): BoardRecord => ({
  _Vrel_curLevelID: levelId,
  gridStateList: slots.map(({ cards, ...slot }) => ({
    moveItemArr: cards.map(card => card.lv),
    ...slot,
    drawUnknownMoveItemData: cards.map(card => (card.isFaceDown ? 1 : 0)),
  })),
  curMaxLv: Math.max(0, ...slots.flatMap(slot => slot.cards.map(card => card.lv))),
  lvTargetList: [...targets],
  dataLogo: `${targets[0]}_${targets.at(-1)}`,
});

/**
 * Cards past the tenth are cut off, and one without a flag lies face up.
 */
export const slotOf = ({ moveItemArr, drawUnknownMoveItemData: faceDown, ...slot }: typeof savedSlot): Slot => ({
  ...slot,
  cards: moveItemArr.slice(0, gridMaxNum).map((lv, i) => (faceDown[i] ? { lv, isFaceDown: true } : { lv })),
});
/** What the record lacks is as on a new board. */
export const slotsOf = ({ gridStateList: saved, lvTargetList: [first] }: BoardRecord): Slot[] =>
  emptyBoard(first).map((slot, i) => (saved[i] ? slotOf(saved[i]) : slot));
