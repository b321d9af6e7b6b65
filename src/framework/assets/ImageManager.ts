import { assets, clock, Node, placeholder, Sprite, type SpriteFrame } from '#engine';
import { Log } from '../core/Log.ts';

const maxTries = 3;
const pause = 100;

/** The pictures that levels fetch by address. */
export class ImageManager {
  static readonly instance = new ImageManager();
  /** Addresses whose last request failed. */
  #lost = new Set<string>();

  /**
   * Shows the picture on a sprite, or on the node's own, which takes its size. One that stays missing is replaced by a
   * placeholder, so that a level can start; the callback gets it together with the error. The next request tries again.
   */
  setNetWorkTexture2D(
    url: string,
    target?: Node | Sprite | null,
    cb?: ((error: Error | null, frame: SpriteFrame) => void) | null,
  ): void {
    if (!url) return;
    const sprite = target instanceof Node ? target.getComponent(Sprite) : target;
    const finish = (error: Error | null, frame: SpriteFrame) => {
      if (sprite?.isValid) ImageManager.show(sprite, frame);
      cb?.(error, frame);
    };
    this.#lost.delete(url);
    const held = assets.picture(url);
    if (held) finish(null, held);
    else this.#load(url, 1, finish);
  }

  #load(url: string, count: number, finish: (error: Error | null, frame: SpriteFrame) => void): void {
    assets.loadPicture(url, (error, frame) => {
      if (frame) return finish(null, frame);
      if (count >= maxTries) {
        Log.error('因图片请求连续多次失败，不再继续:', error);
        this.#lost.add(url);
        return finish(error, placeholder(url));
      }
      Log.warn('因图片请求失败:', error, '将自动重新加载', count);
      clock.after(pause, () => this.#load(url, count + 1, finish));
    });
  }

  getNetWorkTexture2D(url: string): SpriteFrame | null {
    return assets.picture(url) ?? (this.#lost.has(url) ? placeholder(url) : null);
  }

  static show(sprite: Sprite, frame: SpriteFrame): void {
    sprite.frame = frame;
    // a placeholder fills the room that the picture would have had
    const isStandIn = ImageManager.instance.#lost.has(frame.assetPath) && sprite.fit === 'node';
    if (!isStandIn) sprite.node.setSize(frame.width, frame.height);
  }
}
