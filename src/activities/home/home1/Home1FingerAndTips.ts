/*
 * Shows the arrow during the first task, after the first talk and while neither bed nor window is
 * done. Events that may change this lead to a fresh check of all conditions.
 */
import { GuideConst, MainTaskConst, qel } from '#framework';
import { Home1Part } from './Home1Part.ts';

const firstTalk = 1;

/** Shows a new player how a plank gets to the bed. */
export class Home1FingerAndTips extends Home1Part {
  onQStart(): void {
    for (const name of ['Home1CloseWindow', 'Home1TriggerWarming', 'Home1ShowGoodBed', 'StoryTalkFinishLazy'] as const)
      this.eventOn(name, this.#show);
    for (const name of ['Home1CloseWindowAnimationBegin', 'Home1BeginFixBed'] as const)
      this.eventOn(name, () => {
        // Hidden at once when the work begins, without asking the managers.
        this.dd.skeJianTou.active = false;
      });
    this.#show();
  }
  #show(): void {
    const { GuideCtrl, Home1Mgr, MainTaskMgr, StoryTalkMgr } = qel;
    const isNeeded =
      MainTaskMgr.isCurTaskId(MainTaskConst.TaskId.TaskFirsId) &&
      StoryTalkMgr.isStoryFinish(firstTalk) &&
      Home1Mgr.isTriggerWarming() &&
      !Home1Mgr.isWindowHadClose() &&
      !Home1Mgr.isBedGood();
    this.dd.skeJianTou.active = isNeeded;
    // Reported on each check that finds the arrow needed, so it can be sent more than once.
    if (isNeeded) GuideCtrl.requireReportGuide(GuideConst.ID.G105);
  }
}
