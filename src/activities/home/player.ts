// How the later rooms are played by touch.
import { touch } from '#engine';
import { find, isShown, run, tap } from '../../../tests/player.ts';
import { spots } from './home3/spots.ts';

export const dragTo = async (thing: string, target: string): Promise<void> => {
  touch.drag(find(thing)!, find(target)!, 0.3);
  await run(0.5);
};

/** Drags the next piece of money there. */
export const payFor = (target: string): Promise<void> =>
  dragTo(find('Home3/nodeMoney')!.children.find(piece => piece.active)!.name, target);

export const startExtension = async (): Promise<void> => {
  await run(0.2);
  tap('Home3/btnStart');
  await run(0.8);
};

/** At home, until the new room stands. */
export const extendShelter = async (): Promise<void> => {
  await startExtension();
  for (const { box } of spots) await payFor(box);
  await run(0.3);
  tap('ComfirmView/btnYes');
  await run(0.6);
};

export const hearTalks = async (): Promise<void> => {
  await run(0.3);
  for (let taps = 0; taps < 20 && isShown('StoryTalkRes'); taps++) {
    tap('StoryTalkRes/btnFast');
    await run(0.5);
  }
};

/** Taps a clue, and hears out what is said about it. */
export const findClue = (clue: number): Promise<void> => {
  tap(`Home41/btnBox${clue}`);
  return hearTalks();
};

export const startSearch = async (): Promise<void> => {
  await run(0.2);
  tap('Home41/btnFindLine');
  await run(0.3);
};

/** At home, until the last talk is over. */
export const searchForClues = async (): Promise<void> => {
  await startSearch();
  for (const clue of [1, 2, 3, 4]) await findClue(clue);
};
