import type { Node } from '#engine';
import type { LevelJeftBase } from '../LevelJeftBase.ts';
import { type GuideStep, type GuideTouch, Level_CCC_newPlayer } from './Level_CCC_newPlayer.ts';

/** The mild guide: the level can be played beside it, and steps that the player has done already are passed over. */
export class Level_CCC_guideMgr_Click2<Step extends GuideStep = GuideStep> extends Level_CCC_newPlayer<Step> {
  constructor(level: LevelJeftBase, node: Node) {
    super(level, node);
    const { TouchStart, StartStep, FinishStep } = Level_CCC_newPlayer.EventName;
    node.on(TouchStart, this.#touched, this);
    // the step's own target is touched through the guide alone
    level.eventOn(StartStep, () => this.getCurStepUiData()?.btnNode?.find('clickNode')?.setSize(0, 0));
    level.eventOn(FinishStep, this.#skipWhatIsDone, this);
  }

  #touched(...[index, isInside, event, step]: GuideTouch<Step>): void {
    if (!isInside) return this.openPenetrate();
    this.closePenetrate();
    step.callback?.(index, isInside, step, event);
  }

  #skipWhatIsDone(finished: number): void {
    const last = this.getGuideDataLen();
    if (finished >= last) return;
    let target = finished + 1;
    while (this.isFinishByGuideIndex(target)) target++;
    if (target > last) return this.finishFn();
    if (target === finished + 1) return;
    this.openOnceContinueNext();
    this.goto(target);
  }
}
