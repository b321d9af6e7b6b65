/*
 * Paints five backdrops of one landscape, with sky, clouds, mountains and floor, that differ only
 * in their colours. The scene is clipped to a rounded card, whose border is added after the clip.
 */
import { box, clip, down, fill, line, mix, oval, spot } from '#art/brush.ts';
import { type Pictures, picture } from '#art/picture.ts';
import { white } from '#art/places/paints.ts';
import { cloud } from '#art/places/sky.ts';

/**
 * It serves as clip, sky and border alike. The 2 left on each side hold the outer half of the
 * border, 1.5 wide.
 */
const card = box(2, 2, 270, 200, 16);

/** Light enough for a locked industry to stand out dark against it. */
const ground = (high: string, low: string, floor = '#f2f7ff') =>
  picture(
    274,
    204,
    clip(card, [
      fill(card, down(high, low, low)),
      spot(137, 110, 130, 90, '#fffbe6', 0.8),
      cloud(52, 36, 0.36) + cloud(226, 54, 0.28),
      fill('M0 128L44 84L84 124L128 96L176 130L228 88L274 124V170H0Z', mix(high, white, 0.45)),
      fill('M44 84l17 17l-11 -2l-7 8l-6 -8l-10 2ZM228 88l19 15l-12 0l-7 7l-7 -7l-11 0Z', white),
      fill(oval(137, 196, 260, 52), floor),
      spot(137, 182, 130, 16, '#5a64b8', 0.4),
    ]) + line(card, '#c79f6d', 3),
  );

export default {
  WuLiuYunShu: ground('#62aef0', '#d8f0ff'),
  YingShiYuLe: ground('#a884e8', '#ffd0dc', '#fbe6f0'),
  CheLiangGaiZhuang: ground('#4cc0e8', '#e0fadc', '#b4e8a0'),
  HuaXueZhiZuo: ground('#f8a868', '#fff0c0'),
  AIXinPian: ground('#7490f0', '#c8f4ff', '#dce8ff'),
} satisfies Pictures;
