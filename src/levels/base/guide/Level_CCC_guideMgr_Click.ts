import type { Node } from '#engine';
import type { LevelJeftBase } from '../LevelJeftBase.ts';
import { type GuideStep, type GuideTouch, Level_CCC_newPlayer } from './Level_CCC_newPlayer.ts';

/** The strict guide: a touch reaches the level only through the hole of a step that says so. */
export class Level_CCC_guideMgr_Click<Step extends GuideStep = GuideStep> extends Level_CCC_newPlayer<Step> {
  constructor(level: LevelJeftBase, node: Node) {
    super(level, node);
    node.on(Level_CCC_newPlayer.EventName.TouchStart, this.#touched, this);
  }

  #touched(...[index, isInside, event, step]: GuideTouch<Step>): void {
    this.closePenetrate();
    if (!step.isPenetrate) return step.callback?.(index, isInside, step, event);
    if (!isInside) return;
    this.openPenetrate();
    this.next();
    // or it would stay open for all touches while the next step is waited for
    this.level.scheduleOnce(() => this.closePenetrate());
  }
}
