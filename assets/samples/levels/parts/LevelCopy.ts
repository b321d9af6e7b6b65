/*
 * Lets the player draw on the paper while a twin line is drawn along with it, and judges the
 * twin's end result.
 */
import { Graphics } from '#engine';
import { Collider } from '#engine/physics';
import { WithNodes } from '#levels/base/WithNodes.ts';
import { CopiedLines } from '#levels/kits/lines/CopiedLines.ts';
import { PlainLevel } from './PlainLevel.ts';

export class LevelCopy extends CopiedLines(WithNodes('LevelCopy', PlainLevel)) {
  init_onReady(): void {
    this.drawn_collider_line_2({
      frame: this.paper,
      target_ctx: this.ink.getComponent(Graphics)!,
      ctx_arr: [this.twin.getComponent(Graphics)!],
      // Only the twin's collider is tested against the goal; where the player's own line ends does
      // not count.
      callback: () => {
        if (this.twin.getComponent(Collider)!.meets(this.goal.getComponent(Collider)!)) this.winOverEvent(1, this.goal);
        else this.loseOver(1, this.goal);
      },
    });
  }
}
