import { BasePopup, qel } from '#framework';
import type { Placement } from '#host';
import { MiniGameConst } from '../entry/MiniGameConst.ts';

/** A video lets play go on; who says no has lost. */
export class LastChancePanel<Args> extends BasePopup<Args> {
  declare dd: Nodes<'LastChancePanel'>;

  protected offer(video: Placement, reward: () => void): void {
    this.onClick(this.dd.btnClose, this.giveUp);
    this.onClick(this.dd.btnAd, () => qel.LevelGameMgr.watchVideo(video, reward));
  }
  protected giveUp(): void {
    this.closeSelf();
    this.emit(MiniGameConst.Event.GameFail);
  }
}
