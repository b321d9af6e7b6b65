/*
 * Gathers the form and hands it to `FeedBackBevoLemb`. Each chosen picture that loads adds its
 * path to the list to be sent and a thumbnail to the form. Submitting reads the text, the reason
 * and the paths as they are then; an arrival closes the popup, a failure leaves it open and filled
 * in.
 */
import { assets, copy, EditBox, Sprite, type SpriteFrame, ToggleGroup } from '#engine';
import { BasePopup, Log, nodeMap, qel, Toast } from '#framework';
import { Platform2DUtils } from '#host';

/** A reason, a description and screenshots for the publisher. It closes once they have arrived. */
export class FeedBackView extends BasePopup {
  declare dd: Nodes<'FeedBackView'>;
  #screenshots: string[] = [];
  #isSending = false;

  onStart(): void {
    this.autoSearchNode();
    this.dd.nodeScreenshots.active = !Platform2DUtils.isKS();
    this.onClick(this.dd.btnAdd, this.#choose);
    this.onClick(this.dd.btnSubmit, this.#submit);
  }

  #choose(): void {
    qel.FeedBackBevoLemb.chooseFeedbackImageBevo({
      success: ({ tempFilePaths }) => {
        for (const path of tempFilePaths)
          assets.loadPicture(path, (error, frame) => {
            // Loading may end after the popup is gone, hence `isValid`. A picture that fails is
            // logged and not sent.
            if (!frame) Log.warn('load screenshot fail', error);
            else if (this.isValid) this.#attach(path, frame);
          });
      },
      fail: error => Log.warn('choose screenshot fail', error),
    });
  }
  #attach(path: string, frame: SpriteFrame): void {
    this.#screenshots.push(path);
    const entry = this.dd.content.addChild(copy(this.dd.nodeSample));
    entry.active = true;
    nodeMap(entry).sprIcon.getComponent(Sprite)!.frame = frame;
  }

  #submit(): void {
    // Drops further taps while one form is under way. Only a failure lowers the flag, as success
    // closes the popup.
    if (this.#isSending) return;
    const detail = this.dd.editDetail.getComponent(EditBox)!.text;
    if (!detail.trim()) return Toast.show('请补充问题的具体描述', 3);
    this.#isSending = true;
    qel.FeedBackBevoLemb.feedbackBevo({
      type: this.dd.nodeReasons.getComponent(ToggleGroup)!.checked!.node.name.replace('toggle_', ''),
      detail,
      filePath: [...this.#screenshots],
      success: () => this.closeSelf(),
      fail: error => {
        Log.warn('FeedBackView >>>>>>>> 157 fail res = ', error);
        this.#isSending = false;
        Toast.show('暂时无法发送，请稍后再试', 3);
      },
    });
  }
}
