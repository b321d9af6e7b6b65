import { touch } from '#engine';
import { qel } from '#framework';
import { currentLevel, leaveLevel } from '../../../tests/levels.ts';
import { textOf } from '../../../tests/mergeBoards.ts';
import { find, isShown, run, tap } from '../../../tests/player.ts';
import type { LevelOxlo81_Vrel_subParent as Board } from './board/LevelOxlo81_Vrel_subParent.ts';
import { GridLockType, isOpen, isSingleColorByNodeList, roomOf, type Slot, topOf, topRunOf } from './rules/slots.ts';
import type { LevelOxlo81_103 } from './stages/LevelOxlo81_103.ts';

export const currentBoard = (): Board => currentLevel<LevelOxlo81_103>()?.sceneMgr?.board as Board;
/** What the first slots hold, in words. */
export const stacks = (count = 5): string[] => currentBoard().game.gameM.gridList.slice(0, count).map(textOf);

/** Lets time pass until the board can be played and nothing moves on it. */
export const untilSettled = async (frame = 0.15): Promise<void> => {
  for (let left = 10; left > 0; left -= frame) {
    await run(frame, frame);
    const board = currentBoard();
    const isBusy = () =>
      board.game.isMoving || board.game.isMerging || board.game.grids.some(grid => grid.getNotTouch());
    if (board?.isPlaying && !isBusy()) return;
  }
  throw new Error('The board does not come to rest');
};

/** Slots count from 1. */
export const tapSlots = (...slots: number[]): void => {
  for (const slot of slots) touch.tap(currentBoard().game.grids[slot - 1].node);
};

/** Taps where the tutorial's hand lies, for so many steps or to its end. */
export const followTutorial = async (steps = Number.POSITIVE_INFINITY): Promise<void> => {
  for (let step = 0; step < steps && isShown('newPlayer'); step++) {
    const hand = find('sdl_game_hand')!;
    touch.tap(hand.x < 999 ? hand.worldPosition : find('gridLayer')!);
    await run(1.3, 0.1);
  }
};

/** A run goes onto a stack of its number, best onto one that holds nothing else; failing that, into an empty slot. */
export const simpleMove = (all: readonly Slot[]): [from: Slot, target: Slot] | undefined => {
  const slots = all.filter(slot => slot.unLock);
  const pairs = slots.flatMap(from =>
    slots.flatMap((target): [Slot, Slot][] =>
      from !== target && from.cards.length && roomOf(target) ? [[from, target]] : [],
    ),
  );
  const matching = pairs.filter(([from, target]) => topOf(from) === topOf(target));
  return (
    matching.find(([, target]) => isSingleColorByNodeList(target.cards)) ??
    matching.find(([from, target]) => topRunOf(from).length <= roomOf(target)) ??
    pairs.find(([from, target]) => isOpen(target) && !target.cards.length && !isSingleColorByNodeList(from.cards))
  );
};

export type Turn = 'unlock' | 'merge' | 'move' | 'deal' | 'shuffle';

const chooseTurn = (): [Turn, ...slots: Slot[]] => {
  const { gameM, touchMgr } = currentBoard().game;
  const lockedBy = (type: number) => gameM.gridList.find(slot => !slot.unLock && slot.lockType === type);
  const ready = lockedBy(GridLockType.canClickUnLock);
  if (ready) return ['unlock', ready];
  if (!touchMgr.mergeBtnNouTouch) return ['merge'];
  const move = simpleMove(gameM.gridList);
  if (move) return ['move', ...move];
  return touchMgr.faPaiNotTouch ? ['shuffle'] : ['deal'];
};

/** One turn of a simple player, by touch. Answers what he did. */
export const playTurn = async (): Promise<Turn> => {
  const [turn, ...slots] = chooseTurn();
  const button = ({ merge: 'mergeBtn', deal: 'faPaiBtn', shuffle: 'xiPaiBtn' } as Record<string, string>)[turn];
  if (button) tap(`LevelTopBarComposeNumber/${button}`);
  tapSlots(...slots.map(slot => currentBoard().game.gameM.gridList.indexOf(slot) + 1));
  if (turn === 'unlock') await run(0.6, 0.3);
  await untilSettled(0.4);
  return turn;
};

const canPayDeal = (): boolean => {
  const { id, price } = qel.ComposeNumberSingleton.getSubLevelCost();
  return qel.ItemGameMgr.isItemEngouht(id, price);
};

/** In the level: plays until the score is reached, or the next deal is too dear. Answers how often each turn was made. */
export const mergeUntilScore = async (score: number) => {
  const tally: Partial<Record<Turn, number>> = {};
  await untilSettled();
  await followTutorial();
  for (let turns = 0; qel.ComposeNumberMgr.getScore() < score; turns++) {
    if (turns > 500 * score) throw new Error(`The score stays at ${qel.ComposeNumberMgr.getScore()}`);
    if (chooseTurn()[0] === 'deal' && !canPayDeal()) break;
    const turn = await playTurn();
    tally[turn] = (tally[turn] ?? 0) + 1;
  }
  return tally;
};

/** From the rich district and back to it. */
export const researchUntil = async (score: number): Promise<void> => {
  tap('btnCompose');
  await mergeUntilScore(score);
  await leaveLevel('LevelTopBarComposeNumber/btnClose');
};
