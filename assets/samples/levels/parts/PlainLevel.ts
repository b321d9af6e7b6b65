import { Label } from '#engine';
import { qel } from '#framework';
import { LevelQELBase } from '#levels/base/LevelQELBase.ts';

/** A level without pictures of its own and without a clock, under the office's bar. Its kit ends it. */
export class PlainLevel extends LevelQELBase {
  static resUtils = {};

  initTopBar(): void {
    this.node.find('timeLabelNode')!.getComponent(Label)!.text = '--:--';
    this.scheduleOnce(() => qel.LevelGameMgr.showTopBar({ level: this }), 0.12);
  }
}
