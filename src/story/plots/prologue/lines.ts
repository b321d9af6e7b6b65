/** Who says what in the prologue. Each line but the last is an answer, and has the tip that leads to it. */
export const lines = {
  1: { role: 'lady', tip: '点击门口的白露', text: '这营地如今归我和贺平了！\n你们两个，马上给我滚出去！' },
  2: { role: 'girl', tip: '点击姜小满', text: '营地是冬生建的！\n外头这么大的雪，\n会冻死人的！' },
  3: { role: 'man', tip: '点击顾冬生', text: '好兄弟，多谢你替我盖好了营地。\n这儿没你的位子了，慢走不送！' },
  4: {
    role: 'lady',
    tip: '点击贺平的口袋，取出日记',
    text: '姜小满，你的日记我可全看了。\n偷偷喜欢他三年？那就陪他冻着去！',
  },
  5: { role: 'enemy', tip: '点击来看热闹的熊奎', text: '哟，这不是顾大当家吗？\n我的营地还缺个刷厕所的，来不来？' },
  6: { role: 'boy', tip: '再点击顾冬生', text: '用不着你操心！\n被抢走的，一样一样\n都要拿回来！' },
  manSay: { role: 'enemy', text: '哼，嘴倒挺硬。\n先活过这场大雪再说吧！' },
} as const;
export type LineId = `${keyof typeof lines}`;

export const epilogue = '被逐出营地的顾冬生，\n带着姜小满躲进破旧的避难所，\n一切从头再来。';
