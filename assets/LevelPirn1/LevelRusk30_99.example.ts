/*
 * Plays the level by nine deeds and a skirt that comes last, in two full runs and two that bring
 * the skirt too soon.
 */
import { type Move, officeExample } from '../../tests/office.ts';

// the strip shows words only, and the level says so for each
const logs = 'res-1图片不存在';
const give = (thing: string, tip: number, wait: number): Move => ({ drag: thing, onto: 'boxGirl', tip, wait, logs });
const send = (place: string, tip: number, wait: number): Move => ({ drag: 'boxGirl', onto: place, tip, wait, logs });

const begin: Move = { tap: 'shouJiKCView' };
/** Tips 1 to 9. */
export const deeds: Move[][] = [
  [{ tap: 'touYingYi', tip: 1, wait: 7.6, logs }],
  [{ tap: 'box5', tip: 2, wait: 2.4, logs }],
  [{ tap: 'shouJi' }, { tap: 'shouJiView', tip: 3, wait: 2.4, logs }],
  [give('xiangPian', 4, 2.4)],
  [send('boxBinXiang', 5, 3)],
  [give('qiQiu', 6, 1.8)],
  [give('shuiTong', 7, 1.8)],
  [{ tap: 'boxGirl', times: 2, tip: 8, wait: 1.5, logs }],
  [send('boxYuShi', 9, 1.5)],
];
export const skirt: Move = { drag: 'qunZi', onto: 'boxGirl' };
/**
 * The deeds are kept as groups, so reversing them leaves the steps inside one in order: shouJi is
 * still tapped before shouJiView.
 */
const play = (some: Move[][], last = skirt) => [begin, ...some.flat(), last];

/**
 * The skirt carries tip 10 only after all nine deeds; the short runs use it without a tip.
 */
export default {
  ...officeExample(
    { 'by its tips': play(deeds, { ...skirt, tip: 10 }), backwards: play(deeds.toReversed(), { ...skirt, tip: 10 }) },
    { 'by the skirt at once': play([]), 'by the skirt one deed too early': play(deeds.slice(1)) },
  ),
  spares: ['20', '21', '22'],
};
