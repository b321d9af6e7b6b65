import { type Dice, random_int_list, random_int_list_2, random_int_list_3 } from './randomLists.ts';
import {
  type Card,
  cardsOf,
  gridMaxNum,
  gridUpgradleAfterNum,
  isOpen,
  isSingleColorByNodeList,
  roomOf,
  type Slot,
  topOf,
  topRunOf,
} from './slots.ts';

export interface FaPaiParam {
  curMaxLv: number;
  /** So many of the dealt stacks mix two numbers; two more are of one number. */
  notSameColorGridNum: number;
  /** The least and the most cards of one number in a stack. */
  everyGridMoveItemNum: [number, number];
  /** The lowest and the highest number to deal, or the only one. */
  randomAreaLvArr: number[];
  isSendAllMaxCard?: boolean;
}

/** Cards that have come to lie on top of a slot. */
export interface Dealt {
  slot: Slot;
  cards: Card[];
}

/** The rules of the board. Each changes the stacks at once; the pictures follow. */
export class LevelOxlo81_Vrel_GameM {
  readonly gridList: readonly Slot[];
  readonly #dice: Dice;

  constructor(slots: readonly Slot[], dice: Dice) {
    this.gridList = slots;
    this.#dice = dice;
  }

  get #numbers(): number[] {
    return this.gridList.flatMap(slot => slot.cards.map(card => card.lv));
  }
  getCurMaxLv(): number {
    return Math.max(0, ...this.#numbers);
  }
  getCurMinLv(): number {
    return Math.min(999, ...this.#numbers);
  }
  getCurUnlockGridNum(): number {
    return this.gridList.filter(isOpen).length;
  }
  getCurMaxLvGrid(): number {
    return Math.max(0, ...this.gridList.filter(isOpen).map(slot => slot.LV));
  }
  getCanPutGrid(): Slot[] {
    return this.gridList.filter(slot => isOpen(slot) && roomOf(slot) > 0);
  }

  canMoveItemToGrid(from: Slot, target: Slot): boolean {
    return roomOf(target) > 0 && (!target.cards.length || topOf(target) === topOf(from));
  }
  /** As much of the top run as fits; what it has covered turns face up. */
  moveItemToGrid(from: Slot, target: Slot): Card[] {
    const cards = from.cards.splice(from.cards.length - Math.min(topRunOf(from).length, roomOf(target)));
    target.cards.push(...cards);
    for (const card of from.cards.slice(from.cards.findLastIndex(card => !card.isFaceDown) + 1))
      card.isFaceDown = false;
    return cards;
  }
  /** Where the two cards of a merge go that leave a video slot. */
  findPlaceFor(from: Slot): Slot | undefined {
    const slots = this.getCanPutGrid();
    return (
      slots.find(slot => !slot.cards.length) ??
      slots.find(slot => roomOf(slot) >= gridUpgradleAfterNum && topOf(slot) === topOf(from))
    );
  }

  canUpgradleGrid(slot: Slot): boolean {
    return !roomOf(slot) && isSingleColorByNodeList(slot.cards);
  }
  /** Answers the ten that have gone. */
  upgradleGrid({ cards }: Slot): Card[] {
    return cards.splice(0, gridMaxNum, ...cardsOf(cards[0].lv + 1, gridUpgradleAfterNum));
  }

  getFaPaiParam(curMaxLv: number, openSlots: number): FaPaiParam {
    const high = curMaxLv - Math.sign(curMaxLv - 4);
    return {
      curMaxLv,
      notSameColorGridNum: Math.max(0, openSlots - 3),
      everyGridMoveItemNum: [2, openSlots < 5 ? 4 : 6],
      randomAreaLvArr: [high - 3, high].filter(lv => lv > 0),
    };
  }
  /** The numbers of a deal; where they run out, the first stands in. A board may put a draw of its own here. */
  getLvAreaArr = ({ randomAreaLvArr: [low, high] }: FaPaiParam, count: number): number[] =>
    high ? random_int_list_2(this.#dice, low, high, count) : [low];

  faPai(param: FaPaiParam): Dealt[] {
    const numbers = param.isSendAllMaxCard ? [param.curMaxLv] : this.getLvAreaArr(param, groupsIn(param));
    const groups = this.createGroupPai(param, numbers);
    return this.randomPutGrid(this.mendMinLvMoveItem(param, numbers, groups));
  }
  superFaPai(param: FaPaiParam, lv: number): Dealt[] {
    return this.randomPutGrid(this.createGroupPai(param, [param.isSendAllMaxCard ? param.curMaxLv : lv]));
  }
  createGroupPai(param: FaPaiParam, numbers: readonly number[]): Card[][] {
    const count = groupsIn(param);
    const sizes = random_int_list_3(this.#dice, ...param.everyGridMoveItemNum, count);
    const groups = sizes.slice(0, count).map((size, i) => cardsOf(numbers[i] ?? numbers[0], size));
    const paired = random_int_list(this.#dice, 0, count - 1, 2 * param.notSameColorGridNum);
    return [
      ...groups.filter((_, i) => !paired.includes(i)),
      ...paired.flatMap((at, i) => (i % 2 ? [] : [[...groups[at], ...groups[paired[i + 1]]]])),
    ];
  }
  /** Of a mixed group of six or more, the top third gives way to a third number. */
  mixinsColorCutOut(group: Card[], lv: number): Card[] {
    if (group.length < 6 || isSingleColorByNodeList(group)) return group;
    const cut = Math.floor(group.length / 3);
    return [...group.slice(0, -cut), ...cardsOf(lv, cut)];
  }
  /** Helps the lowest number off the board: more of it comes, but no more than a merge takes. */
  mendMinLvMoveItem({ randomAreaLvArr: [low] }: FaPaiParam, numbers: readonly number[], groups: Card[][]): Card[][] {
    const lowest = this.getCurMinLv();
    if (!numbers.includes(low) || lowest > low) return groups;
    const cards = groups.flat();
    if (cards.some(card => card.lv === lowest)) {
      let missing = gridMaxNum - this.#numbers.filter(lv => lv === lowest).length;
      return groups.map(group => group.filter(card => card.lv !== lowest || missing-- > 0));
    }
    const highest = Math.max(...cards.map(card => card.lv));
    for (const card of cards) if (card.lv === highest) card.lv = lowest;
    return groups;
  }
  /** What finds no room is dropped. Cards of a stack's top number come to lie right on it. */
  randomPutGrid(groups: readonly Card[][]): Dealt[] {
    const slots = this.getCanPutGrid();
    return random_int_list(this.#dice, 0, slots.length - 1, groups.length).flatMap((at, i) => {
      const slot = slots[at];
      const differs = (card: Card) => +(card.lv !== topOf(slot));
      const cards = groups[i].slice(0, roomOf(slot)).sort((a, b) => differs(a) - differs(b));
      return cards.length ? this.putGrid(slot, cards) : [];
    });
  }
  putGrid(slot: Slot, cards: Card[]): Dealt {
    slot.cards.push(...cards);
    return { slot, cards };
  }
  /** Mixed stacks of a deal become three hidden cards under an open one: all at rate 1, else half of them or none. */
  randomDrak(param: FaPaiParam, deal: readonly Dealt[], rate = 1): Dealt[] {
    const numbers = rate ? this.getLvAreaArr(param, 2) : [];
    if (new Set(numbers).size < 2) return [...deal];
    return deal.map(({ slot, cards }) => {
      if (cards.length < 4 || isSingleColorByNodeList(cards) || rate < this.#dice(0, 1)) return { slot, cards };
      const [open, hidden] = random_int_list(this.#dice, 0, numbers.length - 1, 2).map(i => numbers[i]);
      slot.cards.splice(-cards.length);
      return this.putGrid(slot, [...cardsOf(hidden, 3).map(card => ({ ...card, isFaceDown: true })), { lv: open }]);
    });
  }

  /** Sorts the cards by number, the highest first; stacks that find no slot leave the board. */
  xiPai(): void {
    const cards = this.gridList.flatMap(slot => (slot.notAcceptFaPai ? [] : slot.cards.splice(0)));
    const numbers = [...new Set(cards.map(card => card.lv))].sort((a, b) => b - a);
    const piles = numbers.map(lv => cards.filter(card => card.lv === lv));
    const stacks = piles.map(pile => pile.splice(0, gridMaxNum));
    for (const rest of piles) while (rest.length) stacks.push(rest.splice(0, gridMaxNum));
    for (const slot of this.gridList) {
      if (slot.unLock && !slot.cards.length) slot.cards.push(...(stacks.shift() ?? []));
      for (const card of slot.cards) card.isFaceDown = false;
    }
  }
}

const groupsIn = (param: FaPaiParam): number => 2 + 2 * param.notSameColorGridNum;
