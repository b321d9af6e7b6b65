export const title = '找出12样古代没有的东西';

/** In the order of the hot spots. */
// biome-ignore format: many on a line
export const answers = [
  '密码锁', '小汽车', '警示牌', '安全帽', '奶茶', '空调', '摄像头', '红绿灯', '电脑', '灭火器', '手机', '飞机',
];

export const tips = ['密码锁、小汽车、飞机', '查看答案后，点击绿圈里的地方。\n点一下天上的云，飞机就藏在后面。'];
