/** Who says what at the gate. */
export const lines = {
  1: { tip: '将四个人物拖到对应黑影处' },
  2: { role: 'man', tip: '点击贺平', text: '白露！当初是你勾着我抢营地，\n现在倒全赖到我头上？' },
  3: { role: 'lady', tip: '点击白露', text: '冬生，都是贺平逼我的！\n你就原谅我这一回吧……' },
  4: { role: 'boy', tip: '点击顾冬生', text: '这一下是替年糕还的。\n到此为止，你们两个走吧，\n永远别再回营地！' },
  5: { role: 'girl', tip: '点击姜小满', text: '冬生，你爹留下的铜牌找到了！\n年糕也好好的，一两都没瘦！' },
  6: { role: 'boy', bubble: 'boy2Bubble', text: '小满，谢谢你。这一路有你在，真好。\n走，带上年糕，咱们回家！' },
} as const;
