/*
 * Shows a popup whose bar runs down in korvinDelayTime seconds, here 5. The video's reward sells
 * through StreetStallDataMgr first and tells the stall afterwards, so that the views redraw from
 * what is left. Button, bar and reward all end in #close, which also sends Korvin off.
 */
import { animate, ProgressBar, to } from '#engine';
import { BasePopup, GuideConst, qel } from '#framework';
import { AdConst } from '#host';
import { StreetStallConst } from './StreetStallConst.ts';

/** The richest man in town passes by: for a video he buys every good in the bag. */
export class StreetStallEventView extends BasePopup {
  declare dd: Nodes<'StreetStallEventView'>;

  #isClosed = false;

  onStart(): void {
    this.autoSearchNode();
    const { btnVideo, btnListing, barTime } = this.dd;
    this.onClick(btnListing, this.#close);
    this.onClick(btnVideo, () =>
      qel.StreetStallDataMgr.watchVideo(AdConst.Type.StreetStallSellAllItemWithDralm, () => {
        qel.StreetStallDataMgr.requireSellAllItem();
        this.emit('StreetStallConstSellAllItem');
        this.emit('GuideClickGuideBtnWithID', GuideConst.ID.G306);
        this.#close();
      }),
    );
    const seconds = StreetStallConst.Time.korvinDelayTime;
    animate(barTime.getComponent(ProgressBar)!, to(seconds, { progress: 0 }), () => this.#close());
  }

  #close(): void {
    // The bar can run out while the video still plays; the reward then calls again, and he must
    // not be sent off twice.
    if (this.#isClosed) return;
    this.#isClosed = true;
    this.emit('StreetStallConstRoleMoveOut', StreetStallConst.RoleID.Korvin);
    this.closeSelf();
  }
}
