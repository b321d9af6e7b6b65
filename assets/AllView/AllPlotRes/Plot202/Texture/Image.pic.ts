/*
 * Maps goods names to cards, each an object from the story laid on the same blue tile.
 */
import { at, box, down, fill } from '#art/brush.ts';
import { type Pictures, picture } from '#art/picture.ts';
import { comb, dagger, mirror, pendant, seal, sword } from '../../../../StoryScene/parts/handed.ts';

const tile = fill(box(0, 0, 100, 100, 20), down('#6f8ad8', '#46548a'));
/**
 * Takes the arguments of `at`: x, y, drawing, turn and scale. The tile comes first, so it lies
 * underneath.
 */
const card = (...place: Parameters<typeof at>) => ({ ...picture(100, 100, tile + at(...place)), detail: 1.3 });

/** What lies on the tray. */
export default {
  level10_goods_1: card(27, 73, sword, 45, 0.6),
  level10_goods_2: card(38, 64, dagger, 35, 0.66),
  level10_goods_3: card(62, 82, comb, 0, 0.82),
  level10_goods_4: card(42, 79, mirror, 14, 0.7),
  level10_goods_5: card(50, 78, pendant, 0, 0.76),
  level10_goods_6: card(50, 90, seal, 0, 0.8),
} satisfies Pictures;
