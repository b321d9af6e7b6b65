export const title = '别看脸，帮他俩换回来';
export const signs = {
  left: '里面是保姆',
  right: '里面是总裁',
  rating: '收视率',
  curtain: '醒来以后……',
  wrap: '换回来啦，杀青！',
  retake: '重拍',
};

/** What is written beside the tray: the first words hint at whose it is. */
export const props = [
  ['一起买菜的', '王婶'],
  ['来催开会的', '秘书'],
  ['用了十年的', '锅铲'],
  ['等着签字的', '文件'],
  ['下厨穿的', '碎花围裙'],
  ['谈生意穿的', '西装'],
  ['常做却没尝过的', '山珍海味'],
  ['边开会边吃的', '沙拉'],
  ['欠了三年的', '工钱'],
  ['教人当老板的', '管理书'],
];

export const tips = props.map(([, prop], step) => `把${prop}拖到${step % 2 ? '右边，给总裁' : '左边，给保姆'}。`);
export const hints = props.map(
  ([, prop], step) => `误导项:操作失误，请重新开始（不要拖动${prop}到${step % 2 ? '左' : '右'}边）`,
);

/** Her opening line, then one for each prop that comes her way. */
const housekeeper = [
  '我是保姆刘姨呀！\n咋进了总裁的身子？',
  '王婶，菜放下，\n快去抢鸡蛋！',
  '开会？姑娘慢走，\n我锅还开着呢。',
  '老伙计，\n还是你顺手！',
  '这纸不吸油，\n洗洗晾着吧。',
  '围裙一系，\n心里踏实。',
  '这料子溅不得油，\n拿走！',
  '做了二十年，\n原来这么鲜！',
  '这菜还没炒呢，\n端回去！',
  '三年的工钱，\n一分不少！',
  '一道菜谱都没有，\n不看！',
];
const boss = [
  '我才是总裁！\n怎么成了我家保姆？',
  '我真不认识您……\n放下枕头！',
  '认声音就对了。\n会议照开！',
  '煎个蛋而已，\n怎么就炸了？',
  '签了！\n这个季度稳了。',
  '我连火都不会开，\n拿走！',
  '西装一穿，\n底气回来了。',
  '应酬天天吃，\n撤了吧。',
  '三分钟吃完，\n接着开会。',
  '发出去的钱，\n怎么又飞回来了？',
  '第一章：\n按时发工钱……',
];

/** A step's line ends in "-1" on the prop's own side. Each keeps the voice that they had before the swap. */
const spoken = <const Who, const Bubble>(texts: string[], side: number, speaker: Who, bubble: Bubble) =>
  texts.map((bubbleText, i) => {
    const id = i ? `${i - 1}-${(i - 1) % 2 === side ? 1 : 2}` : `start-${side + 1}`;
    return { id, bubbleText, speaker, bubble };
  });

export const lines = [
  ...spoken(housekeeper, 0, 'woman', 'bubbleMan'),
  ...spoken(boss, 1, 'man', 'bubbleHuangDi'),
  { id: 'fail', bubbleText: '卡！东西给错了人，\n这下换不回来啦！', speaker: 'oldMan', bubble: 'bubble' } as const,
].map((line, i) => ({ ...line, name: `${7171 + i}_shuo` }));
