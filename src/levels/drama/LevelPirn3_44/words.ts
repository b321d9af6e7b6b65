/**
 * Gives one scene its words: headings, the things to hand out, a tip for each and the spoken
 * lines. Tips follow from the order of the things, and each spoken row becomes an object that also
 * names its speaker. A key with a minus sign marks a wrong step.
 */
export const title = '让他们的人生重回正轨';
export const task = '享福的给假太子\n立业的给真太子';
export const moral = '各归其位';
export const later = '二十年后...';
export const roles = { left: '假太子', right: '真太子' };

/** In their order: the first goes to the left, the next to the right, and so on. */
// biome-ignore format: a table
export const things = [
  '软垫龙椅', '管饱的窝头', '传世名画', '磨豆腐的石磨', '御用仙丹',
  '豆腐摊的幌子', '宠儿子的贵妃', '开店的本钱', '解闷的鹦鹉', '认亲的半块玉',
];
/**
 * Index 0 is told to go left and index 1 right, so moving an entry of `things` by one place flips
 * the side in its tip.
 */
export const tips = things.map((thing, i) => `把${thing}拖给${i % 2 ? '右边的真太子' : '左边的假太子'}。`);
export const hint = '误导项：你已操作失误，请重新开始！';

const speakers = { bubbleN1: 'man', bubbleN3: 'youth', bubbleN4: 'woman' } as const;

/**
 * The speaker follows from the bubble, not from the key: 8 is an even step, yet `bubbleN1` makes
 * it the `man`.
 */
export const lines = (
  [
    ['0', '6517_da', 'bubbleN4', '趁皇后睡着，\n把太子换成我儿！'],
    ['1', '6497_zhe', 'bubbleN1', '这椅子够软，\n早朝就免了。'],
    ['2', '6508_zhe', 'bubbleN3', '这下吃饱了，\n想找点活干！'],
    ['3', '6498_zhe', 'bubbleN1', '这画真贵！\n没挂倒吧？'],
    ['4', '6509_bang', 'bubbleN3', '帮大忙了，\n我会磨豆腐！'],
    ['5', '6499_zhe', 'bubbleN1', '这一声，崩飞\n十八层袍子！'],
    ['6', '6511_lu', 'bubbleN3', '路过的尝尝，\n豆腐开张喽！'],
    ['7', '6500_mei', 'bubbleN1', '没事，闯了祸\n有母妃兜着。'],
    ['8', '6501_zhe', 'bubbleN1', '这金子归我！\n你再挣去吧。'],
    ['9', '6502_gei', 'bubbleN1', '把它拿走！\n说我是假的！'],
    ['10', '6510_wo', 'bubbleN3', '我这半块玉，\n正好对上了！'],
    ['-1', '6512_wo', 'bubbleN3', '我坐这个，\n要吃官司的！'],
    ['-2', '6503_ni', 'bubbleN1', '你让本太子\n啃窝头？'],
    ['-3', '6513_wo', 'bubbleN3', '我连挂画的\n墙都没有。'],
    ['-4', '6504_ni', 'bubbleN1', '你当本太子\n是驴吗？'],
    ['-5', '6514_chi', 'bubbleN3', '吃错药了，\n我缩水啦！'],
    ['-6', '6505_wo', 'bubbleN1', '我堂堂太子，\n去摆摊？'],
    ['-7', '6515_wo', 'bubbleN3', '我先躲躲，\n她来抓我了！'],
    ['-8', '6506_jiu', 'bubbleN1', '就这么点？\n不够塞牙缝。'],
    ['-9', '6516_wo', 'bubbleN3', '我自己都\n还喂不饱呢。'],
    ['-10', '6507_lao', 'bubbleN1', '老天都帮我，\n玉归我啦！'],
  ] as const
).map(([key, name, bubble, bubbleText]) => ({ key, name, bubble, speaker: speakers[bubble], bubbleText }));
