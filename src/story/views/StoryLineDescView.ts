/*
 * Shows a chapter's name, text and picture; the labels are filled at once, the picture when it has
 * loaded.
 */
import { Label, Sprite } from '#engine';
import { BasePopup, qel } from '#framework';

/** One chapter; opened with its id. */
export class StoryLineDescView extends BasePopup<number> {
  onStart(): void {
    this.autoSearchNode();
    const row = qel.StoryLineMgr.getLineVO(this.args);
    this.dd.labTitle.getComponent(Label)!.text = row?.name ?? '???';
    this.dd.labDesc.getComponent(Label)!.text = row?.desc ?? '';
    qel.BundleLemb.loadBundleInnerResByBundleName(
      'AllView',
      `Texture/StroyTexture/img_ju${this.args}`,
      'frame',
      (_, frame) => {
        // The popup may be gone before the picture arrives, and a failed load may bring no frame.
        if (this.isValid && frame) this.dd.sprTitle.getComponent(Sprite)!.frame = frame;
      },
    );
    this.onClick(this.dd.btnSure, this.closeSelf);
    this.onClick(this.dd.btnClose, this.closeSelf);
  }
}
