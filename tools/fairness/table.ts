/*
 * Measures how hard the screw boards are by having two players play the same deals, and prints a
 * row for each board. The careful player's wins decide whether a board is too hard; the hasty
 * player's average judges the boards together.
 */
import { Log } from '#framework';
import { careful, enterBoard, freeScrews, hasty, playBoard } from '#levels/screws/player.ts';
import { playHall } from '../../tests/play.ts';

const row = (...cells: unknown[]) => console.log(cells.map(cell => `${cell}`.padStart(9)).join(''));
const percent = (part: number) => `${Math.round(part * 100)} %`;

/** Answers whether the rates are as they should be. A board that can't be won even with revives throws. */
export const printTable = async (boards: number[], deals: number): Promise<boolean> => {
  Log.sink = (level, args) => /error/i.test(level) && console.error(...args);
  let [isFair, allHasty] = [true, 0];
  row('board', 'screws', 'layers', 'free', 'careful', 'hasty', 'revives');
  for (const number of boards) {
    await playHall();
    const { VeRuvArGame: game, KK } = await enterBoard(number);
    const sizes = [game.nails.length, KK.BlockLayer.children.length, percent(freeScrews().length / game.nails.length)];
    let [carefulWins, hastyWins, mostRevives] = [0, 0, 0];
    for (let deal = 1; deal <= deals; deal++) {
      await enterBoard(number, deal);
      const revives = await playBoard(careful);
      if (!revives) carefulWins++;
      mostRevives = Math.max(mostRevives, revives);
      // The careful player has played this deal, so it is entered anew for the hasty one.
      await enterBoard(number, deal);
      if (!(await playBoard(hasty, false))) hastyWins++;
    }
    // Of 100 deals the careful player must win 85 without a revive, and on board 1 all of them.
    const isHard = carefulWins < deals * (number === 1 ? 1 : 0.85);
    row(
      number,
      ...sizes,
      percent(carefulWins / deals),
      percent(hastyWins / deals),
      mostRevives,
      isHard ? 'too hard' : '',
    );
    isFair &&= !isHard;
    // Boards weigh the same in the average: of 50 boards, one with a rate of 70 % adds 0.014.
    allHasty += hastyWins / deals / boards.length;
  }
  console.log(`The hasty player wins ${percent(allHasty)}; over all boards it should be 50 to 85 %.`);
  return isFair && allHasty >= 0.5 && allHasty <= 0.85;
};
