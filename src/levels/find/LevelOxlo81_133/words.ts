/**
 * Holds the title, tips, warning and spoken lines of the level. The tips stand in the order of the
 * level's spots, and the lines in the order of the ids by which the script calls them.
 */
export const title = '帮孩子重回正轨';

export const tips = [
  '把护士手里的证明拖给爸爸。',
  '把保险柜里的钱拖给弟弟，他会买书。',
  '再把钱拖给弟弟，书就换成了玩具。',
  '弟弟长大了，把四沓钱一沓一沓拖给他。',
  '把扫帚拖给姐姐，让她扫院子。',
  '把树桩上的工钱拖给姐姐，她会养鸡。',
  '把卖鸡蛋的钱拖给姐姐，她会蒸包子。',
  '把卖包子的钱拖给姐姐，留着念书。',
  '等弟弟那边花完钱，把通知书拖给姐姐。',
  '把钱拖到开裂的土墙上。',
  '把钱拖给姐姐，添身新衣裳。',
  '把钱拖到瘸腿的桌子上。',
  '把钱拖到破板凳上。',
  '把钱拖到掉抽屉的柜子上。',
];
export const misdirect = '光给钱，孩子可回不了正轨。';

/**
 * The label goes into both `speaker` and `name`; the nurse, for one, speaks as `woman`.
 */
const [nurse, father, boy, youth, girl] = ['woman', 'man', 'child', 'youth', 'girl'] as const;

const spoken = [
  [nurse, 'bubbleNurse', '当年是龙凤胎！\n这证明得给孩子爸。'],
  [father, 'bubbleMan', '我还有个闺女？\n多少年也得找！'],
  [father, 'bubbleFather', '爸去找你姐，\n缺啥自己买。'],
  [boy, 'bubbleBoy', '书买了一堆，\n没人给我讲。'],
  [boy, 'bubbleBoy', '还是玩具好，\n不用人教。'],
  [girl, 'bubbleGirl', '奶奶歇着，\n院子我包了！'],
  [girl, 'bubbleGirl', '工钱换母鸡，\n赶集卖蛋去！'],
  [girl, 'bubbleGirl', '蛋钱换白面，\n蒸包子去卖！'],
  [girl, 'bubbleGirl', '一个没剩！'],
  [girl, 'bubbleGirl', '这笔不动，\n留着念书。'],
  [father, 'bubbleFather', '爸还得出门，\n这四沓拿着。'],
  [youth, 'bubbleBoy', '先换张“书桌”。'],
  [youth, 'bubbleBoy', '行头也得跟上。'],
  [youth, 'bubbleBoy', '有车了，去哪儿呢？'],
  [youth, 'bubbleBoy', '最后一沓，全下单！'],
  [youth, 'bubbleBoy', '啥都买过了，\n就缺人陪我吃饭。'],
  [father, 'bubbleFather', '怪爸光会给钱。\n走，一块找你姐！'],
  [girl, 'bubbleWoman', '我考上啦！\n还登了报！'],
  [father, 'bubbleGuest', '闺女！爸看了报，\n可算找着你了！'],
  [father, 'bubbleHome', '爸不走了。\n先把家拾掇好！'],
] as const;

/**
 * Ids and names come from the position: the first line is `1` and `5714_woman`. A line put in
 * between would shift those after it, and the script's `sayById` numbers would have to follow.
 */
export const lines = spoken.map(([speaker, bubble, bubbleText], i) => ({
  id: `${i + 1}`,
  name: `${5714 + i}_${speaker}`,
  speaker,
  bubble,
  bubbleText,
}));
