export const title = '帮女孩减到100斤';

export const tips = [
  '点击投影仪。',
  '点击音响。',
  '点击手机。',
  '移动海报给女孩。',
  '移动女孩到冰箱。',
  '移动气球给女孩。',
  '移动桶装水给女孩。',
  '双击女孩的瑜伽裤倒出零食。',
  '移动女孩去浴室。',
  '移动裙子给女孩。',
];
export const hints = ['这样可轻不下来。', '先把裤兜里的零食倒出来。'];

/** By answer: its words in the strip, and what she says. */
export const deeds = {
  0: ['王子海报', '我的舞伴真精神！\n跳热了，脱一件。'],
  1: ['手机短信', '他都出门了？\n急得我脱了件马甲。'],
  2: ['投影仪', '跟着舞队跳一段，\n里头又少一层。'],
  3: ['冰箱', '给冰箱除完冰，\n我先化了一层。'],
  4: ['气球', '气球吹大一圈，\n衣服少了一层。'],
  5: ['音响', '这曲子带劲，\n护膝都蹦掉了。'],
  6: ['桶装水', '举着桶喝水，\n比举哑铃还出汗。'],
  7: ['瑜伽裤', '一冬的零食，\n原来都在兜里。'],
  8: ['浴室（清空瑜伽裤）', '洗个热水澡，\n秋衣少穿两件。'],
  20: ['马桶', '坐久了冷，\n又披上一件。'],
  21: ['洗面奶', '水真凉，\n围巾还我。'],
  22: ['浴室（未清空瑜伽裤）', '兜里的饼干，\n全泡发了。'],
};

export const others = {
  kc: '冬衣太厚，先减到100斤，\n裙子留到最后再穿！',
  paiDu: '呼，轻快多了。',
  qunZi: '正合身！\n今晚我要跳到散场。',
  qunZiBad: '卡住了……\n里头还有好几层呢。',
};

/** Her lines that are heard, by their clips. */
export const lines = Object.entries({
  '1710_Nan': others.kc,
  '1713_Nan': deeds[0][1],
  '1714_Jie': deeds[1][1],
  '1715_Ben': deeds[2][1],
  '1716_Ren': deeds[3][1],
  '1717_Ti': deeds[4][1],
  '1718_Mei': deeds[5][1],
  '1719_He': deeds[6][1],
  '1720_Ling': deeds[7][1],
  '1721_cuo': deeds[8][1],
  '1723_Da': others.qunZi,
  '1724_A': others.qunZiBad,
}).map(([name, bubbleText]) => ({ name, bubbleText, speaker: 'woman' as const }));

/** What her phone shows: at the start, and when it is tapped. */
export const messages = {
  invitation: '今晚迎春舞会，\n等你来跳第一支！',
  reminder: '我已经出门啦。\n天暖，少穿点！',
};
