// What a newcomer does until he has the watch.
import { touch } from '#engine';
import { ItemConst, qel } from '#framework';
import { readChat } from '#phone/player.ts';
import { followHand } from '#story/guide/player.ts';
import { hearTalk } from '#story/talks/player.ts';
import { find, isShown, run, tap, until } from '../player.ts';
import { task } from './town.ts';

export const dragPlank = async (plank: string, to: string): Promise<void> => {
  touch.drag(find(plank)!, find(to)!, 0.5);
  await run(3.5);
};

/**
 * The order decides, since the first move that is due gets made. What pops up comes before the
 * chores, and the bed, due until it is good, holds back whatever is listed after it.
 */
const moves: [name: string, isDue: () => unknown, make: () => unknown][] = [
  ['map', () => isShown('StoryLineView'), () => tap('StoryLineView/btnSure')],
  ['talk', () => isShown('StoryTalkRes'), hearTalk],
  ['buy', () => isShown('StoreBuyGoodView'), () => tap('StoreBuyGoodView/btnBuy')],
  ['take', () => isShown('AcceptPropView'), () => tap('AcceptPropView/btnSure')],
  ['bed', () => !qel.Home1Mgr.isBedGood(), () => dragPlank('sprWoodBed', 'boxBadBed')],
  ['window', () => task() === 1, () => dragPlank('sprWoodWindow', 'boxWindow')],
  [
    'stove',
    () => qel.ItemGameMgr.has(ItemConst.ItemId.LightGlass),
    async () => {
      tap('btnChangeLight');
      // Holds the player here until the task has changed, so the next look at the moves starts
      // from task 3, where the chat is due.
      await until(() => task() === 3);
    },
  ],
  ['chat', () => task() === 3, readChat],
  ['watch', () => isShown('btnVase') && task() === 4, () => tap('btnVase')],
];

/** Follows the hand; where none shows, he does the first thing that he sees. Answers the move, or what the hand meant. */
export const makeOpeningMove = async (): Promise<string> => {
  // Time has to pass before he looks, so that what the last move set off can come on screen.
  await run(0.6);
  if (isShown('GuideView')) return `☞${await followHand()}`;
  const move = moves.find(([, isDue]) => isDue());
  if (!move) throw new Error(`Nothing leads on in task ${task()}`);
  await move[2]();
  return move[0];
};
