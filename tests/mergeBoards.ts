import { recordOf } from '#levels/merge/rules/record.ts';
import { type Card, cardsOf, emptyBoard, type Slot } from '#levels/merge/rules/slots.ts';
import { record } from './saves.ts';

/** From the bottom up: "4*2 6?3 5" is two fours, three hidden sixes and a five. */
const stackOf = (text: string): Card[] =>
  [...text.matchAll(/(\d+)(?:([*?])(\d+))?/g)].flatMap(([, lv, how, count = 1]) =>
    cardsOf(+lv, +count).map(card => (how === '?' ? { ...card, isFaceDown: true } : card)),
  );
/** The same way back. */
export const textOf = ({ cards }: Slot): string =>
  cards
    .map(({ lv, isFaceDown }) => `${lv}${isFaceDown ? '?' : '*'} `)
    .join('')
    .replace(/(\b\d+[*?] )\1*/g, (all, one) => `${one.trim()}${all.length / one.length} `.replace('*1 ', ' '))
    .trim();

/** The slots with a stack are open, the others as on a new board. */
export const boardOf = (stacks: (string | null)[], firstTarget = 5): Slot[] =>
  emptyBoard(firstTarget).map((slot, i) => {
    const stack = stacks[i];
    if (stack != null) return { ...slot, cards: stackOf(stack), unLock: true };
    return slot.unLock || slot.notAcceptFaPai ? slot : { ...slot, lockType: 1 };
  });

/** What lies on the device of a player who left such a board of this stage. */
export const savedStage = (stage: number, stacks: (string | null)[], reached: number[] = [], rank = stage) => {
  const targets = [5, 6, 7, 8, 10].map(n => n + 6 * (stage - 1));
  const score = 10 * (rank - 1) + reached.length;
  const holeList = recordOf(boardOf(stacks, targets[0]), targets, targets[0]);
  return { ComposeNumberMgr: record('info', { isNewHand: 0, rank, score, finshedLvNumArr: reached, holeList }) };
};
