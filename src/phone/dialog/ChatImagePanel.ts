/*
 * Lays a copy of the dialog's picture exactly over the original, then animates it to the middle
 * and back. `initialize` has to hand over the picture before `onPnlStart` measures it.
 */
import { animate, type Node, Sprite, stopAnimations, to } from '#engine';
import { BaseAppPnl } from '../shell/BaseApp.ts';

const seconds = 0.25;

/** A picture of the dialog grows to fill the screen, and goes back on a tap. */
export class ChatImagePanel extends BaseAppPnl {
  declare dd: Nodes<'ChatImagePanel'>;

  #picture!: Node;

  initialize(picture: Node): void {
    this.#picture = picture;
  }
  onPnlStart(): void {
    const { btnClick, pnlMain, sprBg, sprImage } = this.dd;
    // the dialog may have been left while this loaded
    if (!this.#picture?.isValid) return this.removeSelf();
    const { x, y, width, height } = this.#picture.worldBox;
    // The smaller ratio keeps the whole picture in view. A 200 by 100 picture in a 600 by 1200
    // panel gets zoom 3: its size is 600 by 300, and it starts at scale 1/3.
    const zoom = Math.min(pnlMain.width / width, pnlMain.height / height);
    const small = { ...pnlMain.toLocal({ x: x + width / 2, y: y + height / 2 }), scale: 1 / zoom };
    sprImage.getComponent(Sprite)!.frame = this.#picture.getComponent(Sprite)!.frame;
    sprImage.setSize(width * zoom, height * zoom);
    Object.assign(sprImage, small);
    animate(sprImage, to(seconds, { x: 0, y: 0, scale: 1 }, 'quadOut'));
    animate(sprBg, to(seconds, { opacity: 150 }, 'quadOut'));
    this.onClick(btnClick, () => {
      // A tap may come while the picture still grows, and then only the way back may run.
      for (const node of [sprImage, sprBg]) stopAnimations(node);
      animate(sprImage, to(seconds, small), () => this.removeSelf());
      animate(sprBg, to(seconds, { opacity: 0 }, 'quadOut'));
    });
  }
}
