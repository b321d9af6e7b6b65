export interface Card {
  lv: number;
  isFaceDown?: boolean;
}

export const GridLockType = { none: -1, canClickUnLock: 0, waitLvUnLock: 1, watchVideoUnlock: 2 } as const;

export interface Slot {
  /** It can be opened once the highest card is one below this. */
  LV: number;
  /** From the bottom up. */
  cards: Card[];
  unLock: boolean;
  /** Stays as it was when the slot is opened. */
  lockType: number;
  /** A slot for a video: nothing is dealt into it, and it locks again when it is emptied. */
  notAcceptFaPai: boolean;
}

/** So many cards fit a slot, and so many equal ones merge. */
export const gridMaxNum = 10;
/** So many of the next number are left by a merge. */
export const gridUpgradleAfterNum = 2;
const defaultUnlockGridnum = 5;
const firstVideoSlot = 9;

export const cardsOf = (lv: number, count: number): Card[] => Array.from({ length: count }, () => ({ lv }));
export const isOpen = (slot: Slot): boolean => slot.unLock && !slot.notAcceptFaPai;
export const roomOf = (slot: Slot): number => gridMaxNum - slot.cards.length;
export const topOf = (slot: Slot): number | undefined => slot.cards.at(-1)?.lv;
export const isSingleColorByNodeList = (cards: readonly Card[]): boolean => cards.every(({ lv }) => lv === cards[0].lv);
/** The top card with those of its number right under it. */
export const topRunOf = (slot: Slot): Card[] =>
  slot.cards.slice(slot.cards.findLastIndex(({ lv }) => lv !== topOf(slot)) + 1);
export const checkIsWillFullAllGird = (slots: readonly Slot[]): boolean =>
  slots.filter(isOpen).reduce((room, slot) => room + roomOf(slot), 0) <= 6;

/** The twelve slots at the beginning of a stage; each target but the last frees one. */
export const emptyBoard = (firstTarget: number): Slot[] =>
  Array.from({ length: 12 }, (_, i) => ({
    LV: i < 4 ? i + 1 : firstTarget + i - 4,
    cards: [],
    unLock: i < defaultUnlockGridnum,
    lockType: i < firstVideoSlot ? GridLockType.none : GridLockType.watchVideoUnlock,
    notAcceptFaPai: i >= firstVideoSlot,
  }));
/** The very first board: the tutorial counts on its cards. */
export const firstBoard = (): Slot[] =>
  emptyBoard(5).map((slot, i) => ({ ...slot, cards: i === 0 || i === 2 ? cardsOf(1, 5) : [] }));
