import type { Typing } from '#levels/kits/words/Typing.ts';

/** What every level that is typed into does at its start. */
export const startTyping = (level: InstanceType<ReturnType<typeof Typing>>): void => {
  level.initData();
  level.initEditBox();
  level.initNextBt();
  level.startOpenWord();
  level.clickNextBt();
  level.isShowTestBtn();
  level.clickTestBtn();
  level.set_openWord_tips();
};
