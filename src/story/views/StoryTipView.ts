import { Label } from '#engine';
import { BasePopup } from '#framework';

/** What to do in a room; opened with the text. */
export class StoryTipView extends BasePopup<string | undefined> {
  onStart(): void {
    this.autoSearchNode();
    this.dd.labTips.getComponent(Label)!.text = this.args || '无提示';
    this.onClick(this.dd.btnClose, this.closeSelf);
    this.onClick(this.dd.btnSure, this.closeSelf);
  }
}
