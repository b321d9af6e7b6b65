/*
 * Turns a click on a prop into a video, and the video's callback into an event for the board. The
 * base class fixes the order: refusal first, then the video, then the optional reward and the
 * prop's own use. The subclasses supply the placement, the refusal and the event. The glass prop
 * also keeps a pending use in the level's temporary data, which blocks a second video until the
 * use is finished.
 */
import { BaseComponent, qel, TipsUtils } from '#framework';
import { AdConst, type Placement } from '#host';
import { LOEventName } from '../../entry/LevelOutside_Const.ts';
import { MiniGameConst } from '../../entry/MiniGameConst.ts';
import type { LevelTopBarSolt } from './LevelTopBarSolt.ts';

/** Each use of a prop costs a video. */
abstract class PropButton extends BaseComponent {
  protected abstract video: Placement;
  declare protected topBar: LevelTopBarSolt;

  /** Why a video would be wasted now. */
  protected refusal(): string | false {
    return false;
  }
  protected use(): void {}

  initialize(topBar: LevelTopBarSolt, rewarded?: () => void, video?: Placement): void {
    this.topBar = topBar;
    // A placement passed in replaces the class's own, and `getAdTpye` then gives that one too.
    this.video = video ?? this.video;
    this.onClick(this.node, () => {
      const refusal = this.refusal();
      if (refusal) return TipsUtils.showTips(refusal);
      qel.LevelGameMgr.watchVideo(this.video, () => {
        rewarded?.();
        this.use();
      });
    });
  }
  getAdTpye(): Placement {
    return this.video;
  }
}

export class NingLuoSiBtnAddHole extends PropButton {
  protected video: Placement = AdConst.Type.MiniGameSoltAddHole;

  protected use(): void {
    // The answer comes back through the callback: true hides the button, false shows it.
    this.emit(LOEventName.LevelAddHole, isFull => (this.node.active = !isFull));
  }
}

export class NingLuoSiBtnBrokenGlass extends PropButton {
  protected video: Placement = AdConst.Type.MiniGameSoltBrokenGlass;

  initialize(...args: Parameters<PropButton['initialize']>): void {
    super.initialize(...args);
    // Has to follow `super.initialize`, because it reaches the label through `topBar`. It also
    // clears any use left in the temporary data.
    this.makeRemoveBlockState();
    this.eventOn(MiniGameConst.Event.SlotBrokenGlassFinish, () => this.makeRemoveBlockState());
  }
  protected refusal(): string | false {
    return this.isCanRemoveBlock() && '还有未使用的碎玻璃次数';
  }
  protected use(): void {
    this.emit(LOEventName.LevelRemoveBlock);
    this.makeRemoveBlockState(1);
  }

  /**
   * Sets the count instead of adding to it: 1 after a video, 0 at the start and when the finish
   * event comes. The label shows as long as the count is not 0.
   */
  makeRemoveBlockState(uses = 0): void {
    qel.LevelTmpDataMgr.setVal('removeBlock', uses);
    this.topBar.dd.labBtnDesc.active = this.isCanRemoveBlock();
  }
  isCanRemoveBlock(): boolean {
    return !!qel.LevelTmpDataMgr.getVal('removeBlock');
  }
}

export class NingLuoSiBtnRemoveNail extends PropButton {
  protected video: Placement = AdConst.Type.MiniGameSoltRemoveNail;

  protected refusal(): string | false {
    let canClear = false;
    // The answer has to come during the emit, since the next line reads it. With no listener
    // `canClear` stays false and the click is refused.
    this.emit(LOEventName.LevelCanClearTopHole, can => (canClear = can));
    return !canClear && '孔位上没有螺丝，别浪费哦';
  }
  protected use(): void {
    this.emit(LOEventName.LevelClearTopHole);
  }
}

/** No bar has it; what it does is given to `initialize`. */
export class NingLuoSiBtnSkip extends PropButton {
  protected video: Placement = AdConst.Type.MiniGameSoltSkip;
}
