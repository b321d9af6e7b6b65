/*
 * Plays the level through in three orders, each spending 17 ingots and opening the window before
 * the sign is paid for.
 */
import { type Move, officeExample } from '../../tests/office.ts';

const pay = (onto: string, tip: number): Move => ({ drag: 'moneyDragBox', onto, tip });

/** Tips 1 to 16. */
// biome-ignore format: many on a line
const indoors = [
  'boxBed', 'boxMat', 'boxFloor', 'boxWindow', 'boxPail', 'boxWall', 'boxPhoto', 'boxStove', 'boxCrock', 'boxKnife',
  'boxCabinet', 'skeManBox', 'boxGirl', 'boxTable', 'boxFood', 'boxWoman',
].map((spot, i) => pay(spot, i + 1));
const open: Move = { tap: 'slideWindowBox', times: 2 };
const sign = pay('boxLuPai', 17);

/**
 * Indices are one less than the tips, so `with(2, …)` swaps the floor of tip 3. In the shuffled
 * order the bed (0) still precedes the mat (1), and the table (13) the food (14): the mat and food
 * spots start inactive.
 */
export default officeExample({
  'by its tips': [...indoors, open, sign],
  'with the window opened first': [
    open,
    sign,
    ...[15, 13, 14, 12, 11, 10, 9, 8, 7, 6, 5, 4, 3, 2, 0, 1].map(i => indoors[i]),
  ],
  'by other bits of wall and floor': [
    ...indoors.with(2, pay('boxRightFloor', 3)).with(5, pay('boxRoof', 6)),
    open,
    sign,
  ],
});
