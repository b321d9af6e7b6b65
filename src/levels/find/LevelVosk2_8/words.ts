export const title = '帮她穿暖和了再出门';
export const prompt = '两件里挑一件，点一下';

/** 0 is the left one, 1 the right. */
export const warmSides = [1, 1, 1, 0, 0, 1, 1];

/** For each pair: its pictures' name, what the summer thing and the warm one are called, and the hint after the wrong one. */
export const pairs = (
  [
    ['hair', '海滩发型', '辫子绒帽', '耳朵全露在外头，要冻红的。'],
    ['sleeve', '镂空毛衣', '高领毛衣', '全是窟窿，风可高兴了。'],
    ['coats', '防晒外套', '羽绒服', '今天的太阳不上班。'],
    ['socks', '薄纱短袜', '羊毛长袜', '这么薄，脚趾头先有意见。'],
    ['bags', '冰棍网兜', '保温水壶', '外头的冰已经够多了。'],
    ['trousers', '沙滩短裤', '厚棉裤', '沙滩还在两米厚的雪底下。'],
    ['shoe', '人字拖', '雪地靴', '人字拖可蹚不了雪。'],
  ] as const
).map(([picture, summer, warm, hint], step) => ({
  picture,
  summer,
  warm,
  hint,
  tip: `点${warmSides[step] ? '右' : '左'}边的${warm}。`,
}));

export const lines = (
  [
    ['start', 'bubbleGirl', 'oldWoman', '外头下暴雪呢，\n挑暖和的穿！'],
    ['xuan', 'bubbleGirl', 'oldWoman', '哪个暖和？'],
    ['left', 'bubbleGirl3', 'woman', '这个！'],
    ['right', 'bubbleGirl3', 'woman', '就它！'],
    ['win', 'bubbleBoy1', 'youth', '雪真大！\n堆雪人去！'],
    ['lose', 'bubbleBoy2', 'man', '零下三十度，\n快回屋去！'],
  ] as const
).map(([id, bubble, speaker, bubbleText], i) => ({ id, name: `${6400 + i}_${id}`, bubble, speaker, bubbleText }));

export const boom = { id: 'boom', name: '6406_boom' };
