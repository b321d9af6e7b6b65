export const title = '找到太监室 里的全部宫女';

export const tips = [
  '点开被子，再点打牌的宫女。',
  '点开衣柜，再点里面的宫女。',
  '点开地毯，再点下面的宫女。',
  '点桌上的信封，再点假条。',
  '把嬷嬷的锤子拖到花瓶上，再点宫女。',
  '向右滑开墙纸，再点后面的宫女。',
  '点开桌布，再点桌下的宫女。',
  '把锤子拖到裂开的墙上，再点宫女。',
  '点开箱子，再点里面的宫女。',
  '把锤子拖到空衣柜的暗格上，再点宫女。',
];

/** The steward speaks them all, by the answer's key. One line each: a second would cover the hiding places. */
export const lines = [
  ['qbz', '打牌也不叫上我！'],
  ['zyg', '又找着一位！'],
  ['qyf', '我的衣裳都挂哪儿了？'],
  ['zls', '难怪这地毯会打喷嚏。'],
  ['swy', '人没到，假条算一个。'],
  ['hyn', '还有呢，接着找。'],
  ['qhc', '你是怎么进去的？'],
  ['qb', '一百个？盒饭不够了！'],
  ['sfc', '我说点心怎么少了。'],
  ['jcqb', '这墙是昨天才砌的！'],
  ['dmm', '醒醒，该你上场了。'],
  ['zrss', '暗格连我都不知道！'],
].map(([clip, bubbleText], i) => ({ id: `1-${i}`, name: `${3058 + i}_${clip}`, bubbleText, speaker: 'man' as const }));

export const knock = '105_Knock';
