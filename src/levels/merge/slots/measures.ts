import type { Point } from '#engine';

/** What the board's pictures and its scripts share. */
export const slotSize = { width: 156, height: 246 };
export const cardSize = { width: 124, height: 76, thickness: 14 };
/** Of a covered card this much shows. */
export const cardStep = 15;

/** Four in a row, around the middle of the tray. */
export const slotPlace = (index: number): Point => ({ x: ((index % 4) - 1.5) * 172, y: (1 - (index >> 2)) * 258 });
/** The middle of a card's face, over the middle of its slot. */
export const cardHeight = (index: number): number => -61 + index * cardStep;

/** The faces repeat every ten numbers. */
export const convertToLv = (n: number): number => n % 10 || 10;
/** The deep colour of each face, from 1. */
// biome-ignore format: one line
export const colorConfigMap = ['', '#f0b500', '#e31c29', '#ab40bf', '#424cbf', '#2978bb', '#078908', '#1cbc81', '#f56609', '#da3b7f', '#572e24'];
/** Around the digits of a number: its colour, a third darker. */
export const outlineOf = (n: number): number => {
  const colour = Number.parseInt(colorConfigMap[convertToLv(n)].slice(1), 16);
  return [16, 8, 0].reduce((sum, shift) => sum + (Math.round(((colour >> shift) & 255) * 0.66) << shift), 0);
};
