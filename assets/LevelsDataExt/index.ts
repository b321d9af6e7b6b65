import { MiniGameConfig } from '#levels/entry/MiniGameConfig.ts';
import { noTip, TextData } from '#levels/entry/TextData.ts';

/** The lines for a win and for a loss, where they are not the usual ones. */
const lines: Record<string, [win: string, over?: string]> = {
  LevelOxlo81_103: ['挑战成功！', '失败'],
  LevelVosk2_5: ['游客平安上岸啦！'],
  LevelNeft35_65: ['挑战成功'],
  LevelVosk1_91: ['欠条一张不剩，心里踏实了。'],
  LevelPirn1_46: ['毛病全让你挑出来了！'],
  LevelRusk30_99: ['她又神采奕奕了！'],
  LevelNeft35_49: ['恭喜胜利！'],
  LevelPirn3_25: ['安全到家'],
  LevelOxlo81_123: ['挑战成功！', '请重试'],
  LevelPirn1_45: ['梦醒了，日子还得好好过。'],
  LevelPirn3_34: ['算是找到宝了。'],
  LevelPirn1_40: ['账都还清了，一身轻松。'],
  LevelVosk1_67: ['宫女一个不少，全找到了。'],
  LevelNeft35_84: ['这一回，日子过对了。', '又走上老路了，再来一次吧。'],
  LevelVosk2_25: ['家里总算清静了。'],
  LevelOxlo81_133: ['挑战成功！', '请重试'],
  LevelVosk1_108: ['大郎风风光光娶上亲啦！'],
  LevelPirn3_44: ['是金子总会发光。'],
};

// every level has a record; written tips come with the level itself, as its `textData`
for (const { name, TopBar } of Object.values(MiniGameConfig)) {
  const [win, over = '失败。'] = lines[name] ?? (TopBar === 'LevelTopBarSolt' ? ['挑战成功!', '失败'] : ['挑战成功。']);
  TextData[name] = { win, over, tips: [noTip, noTip], share: '' };
}
