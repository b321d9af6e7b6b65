/*
 * Runs a brick puzzle with two bricks and a count of three seconds. The nodes of the scene are
 * handed to the parent kit, which does the timing, and the seconds are written out as text here.
 */
import { Label } from '#engine';
import { WithNodes } from '#levels/base/WithNodes.ts';
import { picturesOf } from '#levels/entry/levelFiles.ts';
import { Bricks } from '#levels/kits/puzzles/Bricks.ts';
import { PlainLevel } from './PlainLevel.ts';

const { boundBox } = picturesOf('_LevelCommon/WriteLevel_ImageTipPeripheral', ['boundBox']);

export class LevelBricks extends Bricks(WithNodes('LevelBricks', PlainLevel)) {
  /** The same plate for every second, with the number written on it. */
  static resUtils = { time_Node: boundBox, count_2: boundBox, count_1: boundBox };
  hasMoreOpportunitiesPlay = false;
  brik_count = 2;
  max_time = 3;
  time_num = 3;

  init_onReady(): void {
    this.initPhysicalWorld();
    this.brik_arr = this.bricks.children;
    // The label must exist in the scene; the exclamation mark only quiets the type check.
    this.count_label = this.labLeft.getComponent(Label)!;
    this.click_brik();
    this.addScript_brik_bottom();
  }
  brik_time_callback(): void {
    // The parent's step goes first, so the text shows the time_num it leaves behind.
    super.brik_time_callback();
    this.labSeconds.getComponent(Label)!.text = `${this.time_num}`;
  }
}
