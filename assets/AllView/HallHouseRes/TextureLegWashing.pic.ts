/*
 * Draws four item icons for the foot washing, all of one size.
 */
import { emoji } from '#art/icon.ts';
import { type Pictures, picture } from '#art/picture.ts';
import { clippers } from '#art/things/gear.ts';
import { footBath, roseOil } from '#art/things/medicines.ts';

/**
 * Nothing is moved here, so a drawing must already fit 96 by 96.
 */
const icon = (drawing: string) => ({ ...picture(96, 96, drawing), detail: 1.4 });

export default {
  item_1: icon(footBath),
  item_2: icon(clippers),
  item_8: icon(roseOil),
  item_9: icon(emoji('high-heeled-shoe', 48, 48, 92)),
} satisfies Pictures;
