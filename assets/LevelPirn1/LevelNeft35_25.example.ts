/*
 * Lists two orders of moves that solve the level, one following the tips and one quite different.
 * A tip's number less one is the index of its box, so the list of boxes must keep the order of the
 * tips.
 */
import { type Move, type OfficeExample, officeExample } from '../../tests/office.ts';

// biome-ignore format: many on a line
const boxes = [
  'box_yeye', 'box_yeye_bandeng', 'box_door', 'box_fangzi', 'box_caigang', 'box_window', 'box_fire', 'box_nainai',
  'box_chicken', 'box_chicken_xie', 'box_shengzi', 'box_moon',
];
/** By their tips' numbers. */
export const pay = (...tips: number[]): Move[] =>
  tips.map(tip => ({ drag: 'moneyDragBox', onto: boxes[tip - 1], tip }));
export const hangRope: Move = { drag: 'level7011_line_1', onto: 'box_qiangBi' };
const leadHerAside: Move = { drag: 'boxNaiNai', onto: 'box_out' };

/**
 * In both orders the rope is hung before note 11, whose spot is inactive at first. Only the first
 * order leads her aside.
 */
export default {
  ...officeExample({
    'by its tips': [...pay(1, 2, 3, 4, 5, 6, 7), leadHerAside, ...pay(8, 9, 10), hangRope, ...pay(11, 12)],
    'from the sky down': [...pay(12, 5), hangRope, ...pay(4, 11, 6, 3, 9, 10, 8, 7, 1, 2)],
  }),
  spares: ['12', '13'],
} satisfies OfficeExample;
