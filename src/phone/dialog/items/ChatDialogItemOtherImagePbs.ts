/*
 * Loads a friend's picture, fits it into a box and decides whether it shows plainly or blurred
 * behind a video button. The height is known only after loading, so it is set in the load callback
 * and announced afterwards. Both a watched video and a picture that needs none end in `unlock`.
 */
import type { ChatContentRow, ChatRow } from '#data';
import { clock, type Node } from '#engine';
import { Node2DUtils, qel, WEvent } from '#framework';
import { AdConst, watchVideo } from '#host';
import { ChatAppPnlMgr } from '../../shell/ChatAppPnlMgr.ts';
import { ChatDialogItemBase } from './ChatDialogItemBase.ts';

const box = { width: 220, height: 220 };

/** A friend's picture; one that costs a video is blurred until that was watched. */
export class ChatDialogItemOtherImagePbs extends ChatDialogItemBase {
  declare dd: Nodes<'ChatDialogItemOtherImagePbs'>;

  initialize({ id, imageName, isNeedAd }: ChatContentRow, chat: ChatRow): void {
    this.showHead(chat.targetId);
    const { btnAd, sprAd, sprImage, sprImageBlur } = this.dd;
    const unlock = () => {
      // the video was watched, also when the phone has closed meanwhile
      qel.ChatMgr.requireMarkImageHadSee(id);
      // The mark above is kept even when the node is gone; only the display is skipped.
      if (!this.isValid) return;
      sprImage.active = true;
      sprImageBlur.active = btnAd.active = false;
    };
    this.onClick(sprImage, () => ChatAppPnlMgr.getInstance().showImage(sprImage));
    this.onClick(btnAd, () => watchVideo(AdConst.Type.ChatImage, unlock));
    this.#load(sprImage, `${imageName}`, () => {
      // This is the size after scaling. A picture drawn at 220 by 110 puts sprAd at 110, -55.
      const [width, height] = [sprImage.width * sprImage.scale, sprImage.height * sprImage.scale];
      this.setHeight(height);
      // The line may have been removed during the wait, hence the check.
      clock.after(100, () => this.isValid && this.emit(WEvent.ChatItemSizeChange));
      // A free picture is marked as seen too, and no blurred one is loaded for it.
      if (!isNeedAd || qel.ChatMgr.isImageHadSee(id)) return unlock();
      this.#load(sprImageBlur, `${imageName}_blur`, () => {
        btnAd.setSize(width, height);
        sprAd.position = { x: width / 2, y: -height / 2 };
        sprImageBlur.active = btnAd.active = true;
      });
    });
    qel.ChatContentShowMgr.markHadShowOtherImage(id);
  }

  #load(node: Node, name: string, done: () => void): void {
    qel.IconMgr.loadIconByName(node, name, () => {
      Node2DUtils.scaleInsizeRect(node, box);
      done();
    });
  }
}
