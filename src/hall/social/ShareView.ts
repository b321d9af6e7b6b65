/*
 * Asks whether to share the clip; both refusing buttons drop it and close the popup.
 */
import { BasePopup, qel } from '#framework';
import { shareRecording } from '#host';

/** Offers the clip that the host has just finished. */
export class ShareView extends BasePopup {
  declare dd: Nodes<'ShareView'>;

  onStart(): void {
    this.autoSearchNode();
    for (const button of [this.dd.btnClose, this.dd.btnCancel]) this.onClick(button, this.#dismiss);
    // A falsy result of `shareRecording` leaves the popup open.
    this.onClick(this.dd.btnSure, () => shareRecording('ShareView') && this.#dismiss());
  }
  #dismiss(): void {
    qel.RecordScreenLemb.cancelShareRecordVideo();
    this.closeSelf();
  }
}
