const bubble = 'roleBubble';

/** Who says what at the company's door. A tip marks the item that unmasks. */
export const lines = {
  1: { bubble, role: 'DaYe', text: '冬生，那几个怪人还等着见你。\n好歹我看不准，你递样东西试试。' },
  2: { bubble, role: 'DaYe', text: '按绿色按钮是放人进门，\n按红色按钮是轰人。没露馅的轰不动！' },
  3: { bubble, role: 'LaoRen', text: '好剑，好剑。\n可惜太长，不合老夫的心意。' },
  4: {
    bubble,
    role: 'LaoRen',
    tip: '选择匕首，并点击红色按钮',
    text: '哈哈，还是短的顺手！\n这才是老夫吃饭的真家伙！',
  },
  5: { bubble, role: 'NvGui', text: '好精巧的梳子。\n公子，替奴家梳梳头可好？' },
  6: { bubble, role: 'NvGui', tip: '选择镜子，并点击红色按钮', text: '嘻嘻嘻，可算照见了……\n你说，我——美——吗——' },
  7: { bubble, role: 'YaoJing', text: '贤侄，你还记得这块玉佩吗？\n你小时候，我还抱过你呢！' },
  8: {
    bubble,
    role: 'YaoJing',
    tip: '选择玉玺，并点击红色按钮',
    text: '玉玺到手，朕就是皇帝！\n尔等还不快快跪下称臣！',
  },
  9: { bubble, clip: 'cuowu' },
} as const;
