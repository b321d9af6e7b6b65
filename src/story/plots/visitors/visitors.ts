export interface Item {
  label: string;
  icon: string;
  line: string;
  /** The visitor's animations, while the line lasts and afterwards. */
  during: string;
  after: string;
}
const item = (label: string, icon: string, line: string, during: string, after: string): Item => ({
  label,
  icon,
  line,
  during,
  after,
});

/** In the order of their coming. All three are impostors: none may be let in. */
export const visitors = [
  {
    role: 'LaoRen',
    card: 'level10_plank_1',
    wreck: 'play1',
    items: [item('剑', 'level10_goods_1', '3', 'say2', 'idle2'), item('匕首', 'level10_goods_2', '4', 'say', 'idle3')],
    title: '自称：云游剑仙',
    notes: '一招剑法也不会。\n腰上挂着个空鞘，\n只有巴掌长。',
  },
  {
    role: 'NvGui',
    card: 'level10_plank_2',
    wreck: 'play2',
    items: [
      item('梳子', 'level10_goods_3', '5', 'say2', 'idle2'),
      item('镜子', 'level10_goods_4', '6', 'say', 'idle3'),
    ],
    title: '自称：戏班花旦',
    notes: '走过雪地没有脚印。\n挂着个空的圆框，\n总往里照自己的脸。',
  },
  {
    role: 'YaoJing',
    card: 'level10_plank_3',
    wreck: 'play3',
    items: [item('玉佩', 'level10_goods_5', '7', 'say', 'idle'), item('玉玺', 'level10_goods_6', '8', 'say', 'idle3')],
    title: '自称：远房表叔',
    notes: '一不留神就说“朕”。\n揣着写好的圣旨，\n只差盖一个大印。',
  },
] as const;
export type Visitor = (typeof visitors)[number];
