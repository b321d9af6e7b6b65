/** What the kits play where a level brings no text of its own. */

/** "/" is a break that must be made, "-" one that may. */
export const brokenText = '下雪了/天黑了/风也大了/孩子-快回家/炉火正旺/汤还热/门没锁/等你';

/** Row by row. Each idiom lies on one set of cells only, so no right trace can spoil another. */
export const idiomGrid =
  '一心一意上大公无空发扬光下一人私前绝海大后心山人意后阔天来居忘海气风私空成上乎所万发心杂千上念以事如心念以万念不意想事成理服人忘';
export const idioms = [
  ...['一心一意', '意气风发', '发扬光大', '大公无私', '私心杂念', '念念不忘', '忘乎所以', '以理服人'],
  ...['人山人海', '海阔天空', '空前绝后', '后来居上', '上下一心', '心想事成', '成千上万', '万事如意'],
];

export const pieces = ['一起', '我们', '吧', '小屋里', '喝', '今晚', '在', '热汤'];
export const sentences = ['我们今晚在小屋里一起喝热汤吧', '今晚我们在小屋里一起喝热汤吧'];
