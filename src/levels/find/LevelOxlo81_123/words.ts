/**
 * Holds one level's wording as plain data: its title, the tips, a warning against the wrong move,
 * and three spoken lines, one by the woman and two by the man.
 */
export const title = '钱花对地方，日子才会好';

export const tips = [
  '把钱拖给饿肚子的小狗，它会去叫门。',
  '趁钱没花完，拖一沓给老鼠，它会带回更多。',
  '老鼠回来后，把钱拖到掉皮的墙上。',
  '把钱拖到断了的楼梯上。',
  '把钱拖到墙上的红油漆上。',
  '把钱拖给债主，还掉欠条。',
  '把钱拖给姑娘自己。',
  '老鼠回来后，把钱拖到破地板上。',
  '把钱拖到露弹簧的沙发上。',
  '把钱拖到漏雪的天窗上。',
  '门开后把男友拖到门口，再把钱拖过去，给他置办工装。',
];
export const misdirect = '钱不能给男友，他只会接着伸手。';

export const lines = [
  { id: 'start', name: '5469_nv', bubbleText: '就剩六沓了……\n耗子倒会钱生钱。', speaker: 'woman' },
  { id: 'man1', name: '5470_nan', bubbleText: '再来一沓，\n明天准找工作。', speaker: 'man' },
  { id: 'man2', name: '5471_nan', bubbleText: '我出去考察，\n别等我吃饭。', speaker: 'man' },
] as const;
