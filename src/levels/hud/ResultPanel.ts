import { BasePopup, Log, qel, TipsUtils } from '#framework';
import { Platform2DUtils } from '#host';

/** What the win and the fail panel share: the way back to the hall, and the recording to share. */
export class ResultPanel extends BasePopup {
  declare dd: Nodes<'ResultPanel'>;

  onStart(): void {
    this.autoSearchNode();
    const { btnClose, btnCancel, btnShare } = this.dd;
    for (const button of [btnClose, btnCancel]) this.onClick(button, this.leave);
    btnShare.active = !Platform2DUtils.isKS() && !!qel.RecordScreenLemb.getVideoPath();
    this.onClick(btnShare, this.#share);
  }

  protected dismiss(): void {
    qel.RecordScreenLemb.cancelShareRecordVideo();
    this.closeSelf();
  }
  protected leave(): void {
    this.dismiss();
    qel.LevelGameMgr.requireCloseGame();
  }
  #share(): void {
    const { RecordScreenLemb } = qel;
    if (!RecordScreenLemb.getVideoPath()) {
      Log.error(`${this.constructor.name}  qel.RecordScreenLemb.getVideoPath() == null`);
      return TipsUtils.showTips('录屏准备中...');
    }
    RecordScreenLemb.shareVideo(() => this.emit('ShareVideoSuccess'));
    RecordScreenLemb.clearVideo();
  }
}
