import { BasePopup, qel } from '#framework';
import { Platform2DUtils, shareRecording } from '#host';

/** What the win and the fail panel share: the way back to the hall, and the recording to share. */
export class ResultPanel extends BasePopup {
  declare dd: Nodes<'ResultPanel'>;

  onStart(): void {
    this.autoSearchNode();
    const { btnClose, btnCancel, btnShare } = this.dd;
    for (const button of [btnClose, btnCancel]) this.onClick(button, this.leave);
    btnShare.active = !Platform2DUtils.isKS() && !!qel.RecordScreenLemb.getVideoPath();
    this.onClick(btnShare, () => shareRecording(this.constructor.name));
  }

  protected dismiss(): void {
    qel.RecordScreenLemb.cancelShareRecordVideo();
    this.closeSelf();
  }
  protected leave(): void {
    this.dismiss();
    qel.LevelGameMgr.requireCloseGame();
  }
}
