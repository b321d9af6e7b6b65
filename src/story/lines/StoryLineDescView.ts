/*
 * Fills the popup from the chapter whose id is its argument; without a row the title reads ??? and
 * the text stays empty, while the picture path still follows the id, as img_ju3 for 3.
 */
import { BasePopup, LabelUtils, qel, Sprite2DUtils } from '#framework';

/** One chapter; opened with its id. */
export class StoryLineDescView extends BasePopup<number> {
  declare dd: Nodes<'StoryLineDescView'>;

  onStart(): void {
    this.autoSearchNode();
    const row = qel.StoryLineMgr.getLineVO(this.args);
    LabelUtils.setString(this.dd.labTitle, row?.name ?? '???');
    LabelUtils.setString(this.dd.labDesc, row?.desc ?? '');
    const picture = `Texture/StroyTexture/img_ju${this.args}`;
    Sprite2DUtils.setSpriteFrameByBundleInnerRes(this.dd.sprTitle, 'AllView', picture);
    this.onClick(this.dd.btnSure, this.closeSelf);
  }
}
