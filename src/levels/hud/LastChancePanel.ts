import { BasePopup } from '#framework';
import { type Placement, watchVideo } from '#host';
import { MiniGameConst } from '../entry/MiniGameConst.ts';

/** A video lets play go on; who says no has lost. */
export class LastChancePanel<Args> extends BasePopup<Args> {
  declare dd: Nodes<'LastChancePanel'>;
  #isLost = false;

  protected offer(video: Placement, reward: () => void): void {
    this.onClick(this.dd.btnClose, this.giveUp);
    this.onClick(this.dd.btnAd, () =>
      watchVideo(video, () => {
        // the player gave up while the video was on its way
        if (this.#isLost) return;
        reward();
        this.closeSelf();
      }),
    );
  }
  protected giveUp(): void {
    this.#isLost = true;
    this.closeSelf();
    this.emit(MiniGameConst.Event.GameFail);
  }
}
