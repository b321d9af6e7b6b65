/*
 * Holds the title and one tip for each target, in the order of the targets.
 */
import { shortAndLong } from '../../mixins/tips/written.ts';

export const title = '花光所有钱';

export const tips = shortAndLong([
  '把钞票拖到她身下的木板铺上。',
  '把钞票拖给做白日梦的她。',
  '把钞票拖到头顶的灯泡上。',
  '把钞票拖到顶着水桶的拖把上。',
  '把钞票拖到挂着草帽的衣架上。',
  '把钞票拖到放泡面的纸箱上。',
  '把钞票拖到发霉的墙上。',
  '把钞票拖到接漏水的铁盆上。',
  '把钞票拖到小窗户上。',
  '她换装后点开毯子，把钞票拖到破靴子上。',
]);
