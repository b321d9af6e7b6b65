/*
 * Plays fourteen payments in three different orders, the last with other spots that give the same
 * tips.
 */
import { type Move, officeExample } from '../../tests/office.ts';

/** Nobody has a line for it. */
const pay = (onto: string, tip: number): Move => ({ drag: 'moneyDragBox', onto, tip, logs: 'sayByID ==> id 错误' });

/** Tips 1 to 13. */
const open = ['0', '1', '2', '3', '4_1', '5', '6', '13_1', '7', '8', '9', '10', '12_2'].map((spot, i) =>
  pay(`box${spot}`, i + 1),
);
/**
 * box11 starts inactive in the scene, so the tap comes before its payment, in the backwards run
 * too.
 */
const watch: Move[] = [{ tap: 'shoubiBox', wait: 0.3 }, pay('box11', 14)];

export default officeExample({
  'by its tips': [...open, ...watch],
  backwards: [...watch, ...open.toReversed()],
  'by other bits of table, floor and wall': [
    ...open.with(4, pay('box4_4', 5)).with(7, pay('box13_3', 8)).with(12, pay('box12_3', 13)),
    ...watch,
  ],
});
