/*
 * Once the level is ready, hands the cloth and the children of `marks` to the rubbing kit, whose
 * callbacks report to `winOverEvent` and move the cloth.
 */
import { WithNodes } from '#levels/base/WithNodes.ts';
import { RubbedMarks } from '#levels/kits/puzzles/RubbedMarks.ts';
import { PlainLevel } from './PlainLevel.ts';

export class LevelWipe extends RubbedMarks(WithNodes('LevelWipe', PlainLevel)) {
  init_onReady(): void {
    this.rubTargetCrash_1({
      elementNode: this.cloth,
      crashNodeArr: this.marks.children,
      showLose: true,
      rubCallback: event => this.winOverEvent(1, event),
      endCallback: () => this.moveTargetTo(this.cloth),
    });
  }
}
