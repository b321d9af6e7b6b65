/**
 * Holds the level's texts, joined to its steps by key. Tips and lines share the keys of the
 * things, and a key below 0 belongs to a thing that is too weak and has a hint instead of a tip.
 */
export const title = '帮她搭建长梯回家';
export const task = '把邻居家的东西\n拖到梯子的缺口上';
export const moral = '远亲不如近邻';

/** In the order in which they are shown. */
export const tips: [key: number, text: string][] = [
  [1, '一楼：把杠铃拖到梯子的缺口上。'],
  [21, '一楼：把拖把拖到缺口上。'],
  [2, '二楼：把阿姨手里的长靴拖过去。'],
  [22, '二楼：把墙上的水管拖过去。'],
  [23, '三楼：把窗帘拖过去。'],
  [3, '三楼：把师傅的长柄刷拖过去。'],
  [24, '四楼：把晾衣竹竿拖过去。'],
  [25, '四楼：先把护发素拖给姑娘，再拖她的长发。'],
  [6, '五楼：把空调外机拖过去。'],
  [7, '五楼：把藤蔓拖过去。'],
  [8, '六楼：把晾着的衣服拖过去。'],
  [26, '六楼：把小狗叼着的绳子拖过去。'],
];
export const hints = { '-4': '辫子又干又细，一踩就断。', '-5': '护发素的瓶子太脆，该用在头发上。' };

/**
 * Keys from 21 to 26 have no line here, so those things are placed without a word.
 */
export const lines = (
  [
    ['0', '5477_K', 'bubbleN1', 'woman', '梯子断了！谁借\n我点结实东西？'],
    ['1', '5478_N', 'bubbleN2', 'man', '拿去！正好\n我也不想练了。'],
    ['2', '5479_Z', 'bubbleN3', 'oldWoman', '这可是真皮的，\n踩轻点儿！'],
    ['3', '5482_Z', 'bubbleN4', 'oldMan', '这下好了，\n提前收工。'],
    ['-4', '5480_S', 'bubbleN5', 'girl', '都分叉了，\n能行吗……'],
    ['-5', '5481_S', 'bubbleN5', 'girl', '玻璃瓶子，\n能踩吗……'],
    ['6', '5483_H', 'bubbleN5', 'girl', '大冬天的，\n它正闲着。'],
    ['7', '5484_G', 'bubbleN5', 'girl', '奶奶种的藤，\n比铁还硬。'],
    ['8', '5485_W', 'bubbleN5', 'girl', '秋裤冻硬了，\n正好落脚。'],
  ] as const
).map(([key, name, bubble, speaker, bubbleText]) => ({ key, name, bubble, speaker, bubbleText }));
