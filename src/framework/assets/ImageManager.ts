import { assets, clock, loop, Node, placeholder, Sprite, type SpriteFrame } from '#engine';
import { Log } from '../core/Log.ts';
import { qel } from '../core/qel.ts';
import { tryLater } from '../core/tryLater.ts';

type Finish = (error: Error | null, frame: SpriteFrame) => void;

const maxTries = 3;
const pause = 100;
/** Milliseconds after which a request counts as hanging: some hosts need it begun anew, elsewhere it is the last try. */
const patience = 5000;

/** The pictures that levels fetch by address. */
export class ImageManager {
  static readonly instance = new ImageManager();
  /** Addresses that were given up, with the scene that shows placeholders for them. */
  #lost = new Map<string, Node | null>();

  /**
   * Shows the picture on a sprite, or on the node's own, which takes its size. One that stays missing is replaced by a
   * placeholder, so that a level can start; the callback gets it together with the error. The picture takes its place as
   * soon as it can be had.
   */
  setNetWorkTexture2D(url: string, target?: Node | Sprite | null, cb?: Finish | null): void {
    if (!url) return;
    const sprite = target instanceof Node ? target.getComponent(Sprite) : target;
    const finish: Finish = (error, frame) => {
      if (!error) this.#replace(url, frame);
      if (sprite?.isValid) ImageManager.show(sprite, frame);
      cb?.(error, frame);
    };
    const held = assets.picture(url);
    if (held) finish(null, held);
    else if (qel.Platform.mayRequestsHang()) this.#loadWatched(url, 0, finish);
    else this.#load(url, 1, finish);
  }

  #load(url: string, count: number, finish: Finish): void {
    const begin = clock.elapsed();
    assets.loadPicture(url, (error, frame) => {
      if (frame) return finish(null, frame);
      if (count >= maxTries || clock.elapsed() - begin > patience) return this.#giveUp(url, error, finish);
      Log.warn('因图片请求失败:', error, '将自动重新加载', count);
      clock.after(pause, () => this.#load(url, count + 1, finish));
    });
  }
  /** An answer of any kind ends it; silence starts it afresh. */
  #loadWatched(url: string, restarts: number, finish: Finish): void {
    let isDropped = false;
    const callOff = clock.after(patience, () => {
      isDropped = true;
      assets.dropPictureRequest(url);
      if (restarts >= maxTries) return this.#giveUp(url, new Error(`Load image ( ${url} ) failed`), finish);
      Log.log('因图片请求过长时间没有回调：强制重新加载：', url);
      this.#loadWatched(url, restarts + 1, finish);
    });
    assets.loadPicture(url, (error, frame) => {
      if (isDropped) return;
      callOff();
      if (frame) finish(null, frame);
      else this.#giveUp(url, error, finish);
    });
  }
  #giveUp(url: string, error: Error | null, finish: Finish): void {
    Log.error('因图片请求连续多次失败，不再继续:', error);
    if (!this.#isLost(url)) {
      this.#lost.set(url, loop.scene);
      this.#askAgain(url);
    }
    finish(error, placeholder(url));
  }

  /** In the running scene; the next one begins with tries of its own. */
  #isLost(url: string): boolean {
    return this.#lost.get(url) === loop.scene;
  }
  #askAgain(url: string, tries = maxTries): void {
    tryLater(tries, next => {
      if (!this.#isLost(url)) this.#lost.delete(url);
      else assets.loadPicture(url, (_, frame) => (frame ? this.#replace(url, frame) : this.#askAgain(url, next)));
    });
  }
  #replace(url: string, frame: SpriteFrame): void {
    if (!this.#isLost(url)) return;
    this.#lost.delete(url);
    loop.scene?.walk(node => {
      const sprite = node.getComponent(Sprite);
      if (sprite?.frame?.assetPath === url) ImageManager.show(sprite, frame);
    });
  }

  newNetWorkSpriteFrame(url: string): SpriteFrame | null {
    const frame = this.getNetWorkTexture2D(url);
    return frame && { ...frame };
  }
  getNetWorkTexture2D(url: string): SpriteFrame | null {
    return assets.picture(url) ?? (this.#isLost(url) ? placeholder(url) : null);
  }

  static show(sprite: Sprite, frame: SpriteFrame): void {
    sprite.frame = frame;
    // a placeholder fills the room that the picture would have had
    const isStandIn = ImageManager.instance.#isLost(frame.assetPath) && sprite.fit === 'node';
    if (!isStandIn) sprite.node.setSize(frame.width, frame.height);
  }
}
