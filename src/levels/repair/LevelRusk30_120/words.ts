/*
 * Holds the level's wording: its title, the hints, and the captain's verdicts keyed by sound clip.
 */
import { shortAndLong } from '../../mixins/tips/written.ts';

export const title = '机长回来前收拾好客舱';

export const stepTips = {
  1: '把红色制服拖给打盹的空姐。',
  2: '把空少蒙眼的丝巾拖回给空姐。',
  3: '把蓝色制服拖给打盹的空少。',
  4: '点开右上方的行李架，把花放进去。',
  5: '把红酒和两只酒杯拖到餐车上。',
  7: '把螺丝刀拖到他睡坏的座椅上。',
  8: '点头顶的摄像头，删掉照片。',
  10: '再点行李架把它关好，然后迎机长。',
  '-1': '行李架还关着，空姐上岗后才能点开。',
};

/**
 * Ten hints in playing order: steps 4 and 5 are each split in two, and the one keyed -1 is left
 * out.
 */
export const tips = shortAndLong([
  ...[stepTips[1], stepTips[2], stepTips[3]],
  '点开右上方的行李架。',
  '把花拖进行李架。',
  '把红酒拖到餐车上。',
  '把两只酒杯拖到餐车上。',
  ...[stepTips[7], stepTips[8], stepTips[10]],
]);

/** The captain's, by their clips. */
export const verdicts = {
  '2549_N': '你们刚才在干什么！',
  '2550_N': '你们是不是偷偷喝酒了！',
  '2552_N': '你们是不是又在摸鱼！',
  '2554_N': '你们是不是又没在干活！',
  '2555_G': '干得不错，\n给你升职加薪',
};

// biome-ignore format: many on a line
export const noises = [
  '2551_Q', '2553_N', '2556_D', '2557_X', '2558_T', '2559_N', '2560_X', '628_ClickSprire',
] as const;
