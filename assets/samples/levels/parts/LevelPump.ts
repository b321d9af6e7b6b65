/*
 * Ties taps on the pump to the scene's progress bar through the kit, and wins the level once the
 * count of 10 is reached.
 */
import { ProgressBar } from '#engine';
import { WithNodes } from '#levels/base/WithNodes.ts';
import { TappedBar } from '#levels/kits/puzzles/TappedBar.ts';
import { PlainLevel } from './PlainLevel.ts';

export class LevelPump extends TappedBar(WithNodes('LevelPump', PlainLevel)) {
  init_onReady(): void {
    const proBar = this.bar.getComponent(ProgressBar);
    this.clickProgressBar({ elementNode: this.pump, proBar, winCount: 10, winCallBack: () => this.winOverEvent() });
  }
}
