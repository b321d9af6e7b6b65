/**
 * Holds the level's wording and the names of its sound clips.
 */
export const title = '连开八扇门，救她出流沙';

/** By their keys. */
export const tips = {
  1: '把金钥匙拖到木门的锁上。',
  2: '把土拨鼠拖到玻璃门前，让它喊一嗓子。',
  3: '把大炮仗拖到铁门上。',
  4: '把锤子拖到砖墙上。',
  6: '把小鸟拖进鸟屋，再把鸟蛋拖到门上。',
  7: '把游客拖到门前，让她自己敲门。',
  8: '向上滑开石头，把蓝钥匙拖到门上。',
  9: '向左滑开云朵，让太阳晒化冰门。',
};

/**
 * Clip names count up from the position, 5290_nv to 5292_nv, so reordering the lines changes which
 * clip each one plays.
 */
export const lines = [
  ['start', '门上画啥就给啥，\n奶茶都要晒热了！'],
  ['getDown', '就剩一扇冰门，\n太阳躲哪儿了？'],
  ['end', '沙疗做完，\n还送泳池！'],
].map(([id, bubbleText], i) => ({ id, name: `${5290 + i}_nv`, bubbleText, speaker: 'woman' as const }));

/** The clips of what is only heard. */
export const noises = { aaaaa: '5293_Shout', boom: '100_Explode', unlock: '5294_Unlock', hammer: '5295_Hammer' };
