import { BasePopup, LabelUtils } from '#framework';

/** What to do in a room; opened with the text. */
export class StoryTipView extends BasePopup<string | undefined> {
  declare dd: Nodes<'StoryTipView'>;

  onStart(): void {
    this.autoSearchNode();
    LabelUtils.setString(this.dd.labTips, this.args || '无提示');
    this.onClick(this.dd.btnSure, this.closeSelf);
  }
}
