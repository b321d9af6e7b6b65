export const title = '让抱错的千金各归各位';
export const caption = '二十年后...';
export const signs = { left: '享福', right: '上进' };

/** What each prop is called beside the tray: its first words hint at its side. */
export const props = [
  '解馋的\n大公鸡',
  '干活顶饿的\n清汤面',
  '臭美用的\n吹风机',
  '剪辫子换学费的\n剪刀',
  '兜风显摆的\n跑车',
  '送外卖的\n电动车',
  '甜言蜜语的\n情书',
  '考大学的\n课本',
  '叫人躺着的\n静养医嘱',
  '找回真千金的\n亲子鉴定',
];

export const tips = props.map(
  (prop, step) => `把${prop.split('\n')[1]}拖给${step % 2 ? '右边的农家姑娘' : '左边的大小姐'}。`,
);
export const hint = '误导项：你已操作失误，请重新开始！';

const fitting = [
  '鸡肉炸一桶，\n鸡毛絮棉袄！',
  '吃饱了，\n再劈三担柴！',
  '头发吹得高，\n烦恼追不着。',
  '辫子卖了，\n学费有啦！',
  '雪堆！\n还我靴子！',
  '白天送外卖，\n晚上攒书钱。',
  '他看上的，\n怕是那栋楼。',
  '考上啦！\n没白熬夜。',
  '玩累了，静养。\n咦，他人呢？',
  '原来我才是\n这家的闺女！',
];
const unfitting = [
  '我哪舍得吃，\n还得倒贴米。',
  '清汤寡水，\n拿走拿走！',
  '家里没插座，\n用不上。',
  '别碰我的\n宝贝头发！',
  '有了跑车，\n谁还干活呀。',
  '连顶都没有，\n我才不骑。',
  '光顾着看信，\n功课全忘了。',
  '厚薄正好，\n垫桌脚吧。',
  '让我躺着？\n活儿谁干呀。',
  '这个嘛……\n还是别看了。',
];

/** The lines of the one on the left. */
export const spokenLeft = ['0', '2', '4', '8', '11', '13', '15', '17', '19'];
const said = [...fitting, ...unfitting].map((bubbleText, i) => {
  const id = `${i}`;
  return { id, bubbleText, speaker: spokenLeft.includes(id) ? ('woman' as const) : ('girl' as const) };
});
/** After the old man's: a line for each prop on its own side, then one for each on the other. */
export const lines = [
  { id: 'start', bubbleText: '糟了，两家的娃娃抱错啦！\n这往后可怎么好……', speaker: 'oldMan' as const },
  ...said,
].map((line, i) => ({ ...line, name: `${6049 + i}_${i ? 'shuo' : 'zao'}` }));
