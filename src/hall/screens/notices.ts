/*
 * Four small popups that tell or ask something, each set up from its args in onStart. In the first
 * three the confirming button runs its optional callback before closeSelf, so the callback comes
 * while the popup is not yet told to close. The last has no button and closes by a timer.
 */
import { BasePopup, type ConfirmOptions, type GetPropInfo, LabelUtils, qel, ViewInfo, type ViewKey } from '#framework';

/** Where a missing item can be had. */
export class GetPropView extends BasePopup<GetPropInfo> {
  declare dd: Nodes<'GetPropView'>;

  onStart(): void {
    this.autoSearchNode();
    const { desc, viewName, skipViewCallback } = this.args;
    LabelUtils.setString(this.dd.labDesc, desc);
    this.onClick(this.dd.btnCancel, this.closeSelf);
    this.onClick(this.dd.btnSure, () => {
      skipViewCallback?.();
      qel.PopupLemb.showView(ViewInfo[viewName as ViewKey]);
      this.closeSelf();
    });
  }
}

/** Yes or no. */
export class ComfirmView extends BasePopup<ConfirmOptions> {
  declare dd: Nodes<'ComfirmView'>;

  onStart(): void {
    this.autoSearchNode();
    // The defaults replace undefined alone: a btnNoVisible of null hides the No button, while
    // leaving it out shows it.
    const { desc = '', yesCb, noCb, btnNoVisible = true } = this.args;
    const { labDesc, btnYes, btnNo } = this.dd;
    LabelUtils.setString(labDesc, desc);
    btnNo.active = !!btnNoVisible;
    // Makes the handler for either button; without a callback it simply closes.
    const answer = (callback?: () => void) => () => {
      callback?.();
      this.closeSelf();
    };
    this.onClick(btnYes, answer(yesCb));
    this.onClick(btnNo, answer(noCb));
  }
}

export class WarnView extends BasePopup<{ content: string; btnStr: string; cb?: () => void }> {
  declare dd: Nodes<'WarnView'>;

  onStart(): void {
    this.autoSearchNode();
    const { content, btnStr, cb } = this.args;
    LabelUtils.setString(this.dd.labContent, content);
    LabelUtils.setString(this.dd.labSureStr, btnStr);
    this.onClick(this.dd.btnSure, () => {
      cb?.();
      this.closeSelf();
    });
  }
}

/** Goes by itself. */
export class TipsBlueView extends BasePopup<{ content: string; time?: number }> {
  onStart(): void {
    const { content, time } = this.args;
    LabelUtils.setString(this.getC('labContent')!, content);
    // A time of 0 counts as not given and becomes 1.
    this.scheduleOnce(() => this.closeSelf(), time || 1);
  }
}
