/*
 * Plays fourteen payments in three orders, the last with other patches of wall and floor for tips
 * 3 and 4.
 */
import { type Move, officeExample } from '../../tests/office.ts';

const pay = (onto: string, tip: number): Move => ({ drag: 'moneyDragBox', onto, tip });
/**
 * Slides 120 to the left.
 */
const openCurtain: Move = { slide: 'slideChuangLianBox', by: { x: -120, y: 0 } };

/** Tips 1 to 13. */
// biome-ignore format: many on a line
const open = [
  'boxBed', 'boxMat', 'boxSideWall', 'boxFloor', 'boxWoman', 'boxQuilt', 'boxMan', 'boxFire', 'boxShoes', 'boxPoster',
  'boxCurtain', 'boxLamp', 'boxZhiPi',
].map((spot, i) => pay(spot, i + 1));
/**
 * boxSanLun starts inactive in the scene, so the curtain is slid aside before the payment there.
 */
const window = [openCurtain, pay('boxSanLun', 14)];

export default officeExample({
  'by its tips': [...open, ...window],
  backwards: [...window, ...open.toReversed()],
  'by other bits of wall and floor': [...open.with(2, pay('boxLintel', 3)).with(3, pay('boxLeftFloor', 4)), ...window],
});
