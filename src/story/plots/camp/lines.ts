/** Who says what at the gate. */
export const lines = {
  1: { tip: '将四个人物拖到对应黑影处' },
  2: { role: 'man', tip: '点击贺平', text: '白露！当初是你哄着我抢营地，\n现在倒想全推给我？' },
  3: { role: 'lady', tip: '点击白露', text: '冬生，都是贺平逼我的！\n你就原谅我这一回吧……' },
  4: { role: 'boy', tip: '点击顾冬生', text: '年糕的账，到此为止。\n去给熊奎刷厕所吧，\n永远别再回营地！' },
  5: { role: 'girl', tip: '点击姜小满', text: '冬生，你爹留下的铜牌找到了！\n年糕也好好的，一两都没瘦！' },
  6: { role: 'boy', bubble: 'boy2Bubble', text: '小满，谢谢你。日记里那句话，我也是。\n有你在真好。走，带年糕回家！' },
} as const;
