/*
 * Drags eleven things onto boxWoman, in tip order and then in reverse.
 */
import { type Move, officeExample } from '../../tests/office.ts';

// biome-ignore format: many on a line
const tipOf = {
  brand_1: 1, skePigeonBox: 2, grass: 3, map_3: 4, skeSnakeBox: 5, waitaoBox: 7, hariBox: 8, kuziBox: 9, paddle_2: 10,
  xieziBox: 11, net: 12,
};
/**
 * String keys keep their written order, so the tips rise from 1 to 12, with no move for 6.
 */
const moves = Object.entries(tipOf).map(([drag, tip]): Move => ({ drag, onto: 'boxWoman', tip }));

export default officeExample({ 'by its tips': moves, backwards: moves.toReversed() });
