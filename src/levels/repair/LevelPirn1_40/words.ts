/*
 * Holds the title, the tips and the spoken lines of the office. The tips follow the order of the
 * targets, while a line finds its target by key, so lines may be left out but tips may not change
 * places.
 */
import { shortAndLong } from '../../mixins/tips/written.ts';

export const title = '还掉所有信用卡';

export const tips = shortAndLong([
  '把信用卡拖给一身名牌的他。',
  '把信用卡拖给穿皮草的她。',
  '把信用卡拖到水晶吊扇上。',
  '把信用卡拖到窗外的飞机上。',
  '把信用卡拖到豪华橱柜上。',
  '把信用卡拖到电竞桌上。',
  '把信用卡拖到发光的地板上。',
  '把信用卡拖到架子上的名酒上。',
  '把信用卡拖到金条上。',
  '把信用卡拖到煮龙虾的金锅上。',
  '把信用卡拖到摇钱树上。',
  '向左滑开挂画，把卡拖到私房钱上。',
]);

const his = (key: number, name: string, bubbleText: string) => ({ key, name, bubbleText, speaker: 'man' as const });
/**
 * The later speaker overrides the one spread in from his.
 */
const hers = (...line: Parameters<typeof his>) => ({ ...his(...line), speaker: 'woman' as const });

/** Wok and tree go without a word. */
export const lines = [
  his(0, '3535_F', '名牌退了，\n明天去上班。'),
  hers(1, '3536_Y', '还是旧毛衣\n穿着踏实。'),
  hers(2, '3537_Z', '大雪天的，\n蒲扇都多余。'),
  hers(3, '3538_D', '买个菜而已，\n骑车就到了。'),
  hers(4, '3539_P', '反正咱俩\n只会煮面。'),
  hers(5, '3540_S', '三块屏幕，\n也没见你赢过。'),
  hers(6, '3541_C', '关了彩灯才知道，\n天早就亮了。'),
  hers(7, '3542_B', '喝茶吧，\n续水不要钱。'),
  hers(8, '3543_Z', '金条又不能烧，\n煤球多暖和。'),
  his(11, '3544_W', '我的私房钱……\n就剩张收据了。'),
];
