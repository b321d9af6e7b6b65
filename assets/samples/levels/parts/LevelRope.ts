/*
 * Sets up a rope that shrinks over time, and in every update shortens it, redraws it and checks
 * the result.
 */
import type { Node, Point } from '#engine';
import { Body } from '#engine/physics';
import { WriteLevel_Jeft_Line_Shrink_v2 } from '#levels/kits/rope/WriteLevel_Jeft_Line_Shrink_v2.ts';
import { PlainLevel } from './PlainLevel.ts';

export class LevelRope extends WriteLevel_Jeft_Line_Shrink_v2(PlainLevel) {
  declare timeLabelNode: Node;

  init_onReady(): void {
    // the header's clock counts for the rope
    this.timeLabelNode.name = 'timeLabel';
    // Nodes come first, then data, then the clock and the handlers.
    this.init_node();
    this.init_data();
    this.init_data_1();
    this.initTimeLabel();
    this.initChange1();
    this.monitorEvent();
    this.click_ctx();
    // The barriers are allowed to move only after the setup is done.
    for (const boar of this.barriers) boar.data.can_move = true;
  }
  update(dt: number): void {
    // Shrinking goes before drawing and checking, so both see this frame's rope.
    this.shrinkRope(dt);
    this.realTimeDraw();
    this.check_result();
  }
  onDrawEndCallBack(): void {
    // or the rope would be a catapult
    for (const link of this.nodeArr) link.getComponent(Body)!.linearDamping = 4;
  }
  play_explode_anim(worldPosition: Point): void {
    // The place is set before the node is switched on, so it appears where it should.
    Object.assign(this.explode, { worldPosition, active: true });
  }
}
