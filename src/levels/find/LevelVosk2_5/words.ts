export const title = '接长绳子，救她上来';

/** By their keys. */
export const tips = {
  1: '把右边的红旗拖给游客。',
  2: '把天上的鸽子拖给游客。',
  3: '把崖下的长草拖给游客。',
  4: '把崖壁上的藤蔓拖给游客。',
  5: '把石台上的小蛇拖给游客。',
  7: '把大叔披着的大衣拖给游客。',
  8: '把大叔的假发拖给游客。',
  9: '把大叔的滑雪裤拖给游客。',
  10: '把雪堆里的船桨拖给游客。',
  11: '把游客翘起的靴子拖到她手上。',
  12: '把挂着的渔网拖给游客。',
};

const said = [
  '绳子太短啦！\n活的穿的用的，\n统统递给我！',
  '旗子先借我，\n回头送锦旗。',
  '鸽子真好，\n没放我鸽子。',
  '这才真叫\n救命稻草啊。',
  '藤蔓结实，\n还带着花。',
  '它自己打结，\n还挺熟练。',
  '袜子就算了，\n山上冻脚。',
  '大衣拿去，\n我里头有礼服。',
  '救人要紧，\n发型不要紧。',
  '放心，\n我穿了两条。',
  '带桨上山，\n来划云海的？',
  '鞋带这么长，\n总算用上了。',
  '云海没有鱼，\n先捞我吧。',
];

/** At the start, and after each answer. He speaks of his own things; grass and vine have one clip. */
export const lines = said.map((bubbleText, i) => {
  const answer = i - 1;
  const isHis = answer >= 6 && answer <= 8;
  return {
    id: i ? `${answer}` : 'start',
    name: `${5004 + (answer < 3 ? i : answer)}_${isHis ? 'nan' : 'nv'}`,
    bubbleText,
    speaker: isHis ? ('man' as const) : ('woman' as const),
  };
});
