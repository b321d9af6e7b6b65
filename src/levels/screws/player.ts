/** How a screw board is played by touch, by somebody who knows only what is on the screen. */
import { touch } from '#engine';
import { qel } from '#framework';
import { currentLevel, enterLevel, leaveLevel } from '../../../tests/levels.ts';
import { isShown, press, run, tap, until } from '../../../tests/player.ts';
import type { Nail } from './pieces/Nail.ts';
import type { Board, ScrewLevel } from './pieces/Piece.ts';

export const currentBoard = () => currentLevel<ScrewLevel>()?.getSceneMgr().getCurScene() as Board;
const game = () => currentBoard().VeRuvArGame;

/** Also those that show through the glass. */
const seenScrews = (): Nail[] => game().nails.filter(nail => !nail.notTouch && nail.node.activeInHierarchy);
const isFree = (nail: Nail) => !game().isCovered(nail);
export const freeScrews = (): Nail[] => seenScrews().filter(isFree);
export const fitsBox = (nail: Nail): boolean => !!game().getCanPushItemBoxAndHole(nail.color, true);
export const tapScrew = (nail: Nail): void => void touch.tap(nail.node.worldPosition);

/** Which of the free screws goes to a spare hole, when none fits a box. */
export type Player = (free: Nail[]) => Nail;

export const hasty: Player = free => free[Math.floor(Math.random() * free.length)];

/** The one that frees most: what lies under its plank, above all for the open boxes, by the screws that this costs. */
export const careful: Player = free => {
  const covered = seenScrews().filter(nail => !free.includes(nail));
  const worth = ({ block }: Nail) =>
    covered.reduce((sum, nail) => sum + (block.covers(nail) ? (fitsBox(nail) ? 4 : 1) : 0), 0.1) /
    Math.max(1, block.nailMgr.getNailList().length) ** 2;
  return free.map(nail => ({ nail, worth: worth(nail) })).sort((a, b) => b.worth - a.worth)[0].nail;
};

const isCalm = () => !game().nailMgr.isAnyUnderWay && !game().boxes.some(box => box.isComing);

/** One move, or a moment's wait for screws and boxes that are on their way. */
export const makeMove = async (player = careful): Promise<void> => {
  const fitting = seenScrews().find(nail => fitsBox(nail) && isFree(nail));
  const free = !fitting && isCalm() ? freeScrews() : [];
  if (fitting || free.length) tapScrew(fitting ?? player(free));
  await run(0.4, 0.1);
};

/** Plays up to the win panel, and answers how many revives that took; or up to the first offer, if it takes none. */
export const playBoard = async (player = careful, takesRevives = true): Promise<number> => {
  let revives = 0;
  for (let moves = 0; !qel.LevelGameMgr.hasResult; moves++) {
    if (moves > 1500) throw new Error(`${qel.LevelGameMgr.getLevelName()} is stuck`);
    if (!currentBoard().touchMgr.curShowFailing) await makeMove(player);
    else if (!takesRevives) return 1;
    else {
      await run(2, 0.1);
      if (!isShown('MiniGameRevivePnl')) continue;
      tap('MiniGameRevivePnl/btnAd');
      revives++;
    }
  }
  return revives;
};

/** Lets time pass until the board takes taps. */
export const untilDealt = async (): Promise<Board> => {
  for (let left = 10; !currentBoard()?.touchMgr.canTouch || !isShown('LevelTopBarSolt'); left -= 0.1) {
    if (left < 0) throw new Error(`${qel.LevelGameMgr.getLevelName()} deals no board`);
    await run(0.1);
  }
  return currentBoard();
};

/** From the rich district and back to it: one board. Who takes no revive gives it up at the first offer. */
export const experiment = async (takesRevives: boolean): Promise<void> => {
  tap('btnElectronic');
  await untilDealt();
  await playBoard(careful, takesRevives);
  await run(1, 0.1);
  if (qel.LevelGameMgr.hasResult) return leaveLevel('MiniGameWinPnl/btnClose');
  await until(() => isShown('MiniGameRevivePnl'));
  await run(0.7);
  await press('MiniGameRevivePnl/btnClose');
  await leaveLevel('MiniGameFailPnl/btnClose');
};

const chance = Math.random;

/** The same number gives the same colours. */
export const enterBoard = async (board: number, deal = 1): Promise<Board> => {
  let state = board * 1000 + deal;
  const seeded = () => {
    state = (state + 0x9e3779b9) | 0;
    const mixed = Math.imul(state ^ (state >>> 16), 0x21f0aaad);
    return (Math.imul(mixed ^ (mixed >>> 15), 0x735a2d97) >>> 0) / 2 ** 32;
  };
  // a board starts its clock right before it deals
  qel.EventLemb.once('LevelRequireGoOn', () => (Math.random = seeded));
  try {
    await enterLevel(`LevelOxlo423_${board}`);
    return await untilDealt();
  } finally {
    Math.random = chance;
  }
};

/** No level lists it; a host could. */
export const enterGuidedBoard = (): Promise<Board> => {
  qel.EventLemb.once('SubLevelPrefabNameList', (_, answer) => answer({ 1: 'LevelOxlo423_1_B' }));
  return enterBoard(1);
};
