/**
 * Holds the level's texts, where place decides the key: the first tip and the first fact belong to
 * deed 1, and so on. Reordering one list without the other would pair a deed with the wrong words.
 */
export const title = '帮助新郎找到真正的新娘';
export const task = '递东西、点一点、拉一拉\n让新郎想起她的事';
export const moral = '百年好合';
export const shopSign = '臭豆腐';

export const tips = [
  '点一下新郎的鞋。',
  '按住新郎的前脚，一直拉到豆腐上。',
  '把秤拖给新郎。',
  '把卷尺拖给新郎。',
  '把大蒜拖给新郎。',
  '把哑铃拖给新郎。',
  '按住新郎嘴里的吹吹卷，一直拉到新娘们那里。',
  '把打气筒拖给新郎。',
];

const facts = [
  '这鞋是她纳的，\n我老婆会做鞋！',
  '就是这个味儿！\n我老婆爱吃臭豆腐。',
  '我老婆摆摊卖菜，\n从不缺斤短两。',
  '我老婆会裁衣裳，\n一尺多长，比比看？',
  '我老婆吃碗面，\n要就三头蒜！',
  '我老婆扛两袋米，\n上六楼不带喘。',
  '我老婆会吹唢呐，\n比这个响多了！',
  '我老婆从不生气，\n气都存在我这儿。',
];

/**
 * The facts get keys 1 to 8, and the line added after them gets 9, which #marry plays.
 */
export const lines = [
  ...facts.map((bubbleText, i) => ({ name: `${5813 + i}_wo`, bubble: 'bubbleN1', bubbleText })),
  { name: '5821_lao', bubble: 'bubbleN2', bubbleText: '老婆，可找到你了！\n样样都行的，只有你。' },
].map((line, i) => ({ ...line, key: `${i + 1}`, speaker: 'man' as const }));
