/*
 * Gives a level component its pictures and parameters and tells it when they are there. `start`
 * first runs the level's own start method, the place to register what to wait for through the
 * `setNetWork...` methods and `requireLevelOnlineParam`. Four polls then watch the sprites, the
 * frames, the animations and all of it together; each calls a method of the level by name and
 * emits the same name up the node tree. The `display...` and animation methods read the fetched
 * pictures by their addresses.
 */
import { Component, FrameAnimation, Node, Sprite, type SpriteFrame, settings } from '#engine';
import { AudioManager } from '../audio/AudioManager.ts';
import { Log } from '../core/Log.ts';
import { qel } from '../core/qel.ts';
import { WEvent } from '../core/WEvent.ts';
import { DaskUtils } from '../start/DaskUtils.ts';
import { ImageManager } from './ImageManager.ts';
import { LoaderUtils } from './LoaderUtils.ts';
import { PrefabInfo } from './PrefabShowLemb.ts';
import { ResUtils } from './ResUtils.ts';

type Target = Node | Component | null | undefined;
type PictureDone = ((error: Error | null, frame: SpriteFrame) => void) | null;
export interface ClipProps {
  /** Pictures a second. */
  sample?: number;
}
export interface StateProps {
  repeatCount?: number;
  /** Seconds of one round. */
  duration?: number;
}

const every = 0.05;
/** While the store reviews the iOS app, its pictures come from another domain. */
export const getHopeUrl = (url: string): string =>
  qel.Platform.isIOS() && qel.ServerLemb.isElderIn() ? DaskUtils.changeIOSUrl(url) : url;

/**
 * Both ways go through `getHopeUrl`, so a picture is looked up under the same address that it was
 * fetched with.
 */
const images = {
  getNetWorkTexture2D: (url: string) => ImageManager.instance.getNetWorkTexture2D(getHopeUrl(url)),
  setNetWorkTexture2D: (...[url, ...rest]: Parameters<ImageManager['setNetWorkTexture2D']>) =>
    ImageManager.instance.setNetWorkTexture2D(getHopeUrl(url), ...rest),
};
const nodeOf = (target: Target): Node | null => (target instanceof Node ? target : (target?.node ?? null));
/**
 * A sprite is taken as it is; otherwise the first one on the node or below it serves, and a node
 * without any gets a new one. Null comes back only when there is no node.
 */
const spriteOf = (target: Target): Sprite | null =>
  target instanceof Sprite
    ? target
    : (nodeOf(target)?.getComponentInChildren(Sprite) ?? nodeOf(target)?.addComponent(Sprite) ?? null);

/** The base of every level: it fetches the level's pictures by address and tells the level when all are there. */
export class ResRequirer extends Component {
  static settings = settings(
    'subStartFunction',
    'onAllUsefulSpritesDownloadedStartImage',
    'onAllUsefulFramesDownloadedStartTexture',
    'onAllUsefulAnimationsDownloadedStartFrames',
    'onAllUsefulResDownloadedStartFunction',
    'usefulFrames',
    'usefulAnimations',
  );

  /** Names of the level's own methods, called one after the other. */
  subStartFunction = 'onStart';
  onAllUsefulSpritesDownloadedStartImage = 'onDownloadedAllUsefulSprites';
  onAllUsefulFramesDownloadedStartTexture = 'onDownloadedAllUsefulFrames';
  onAllUsefulAnimationsDownloadedStartFrames = 'onDownloadedAllUsefulAnimations';
  onAllUsefulResDownloadedStartFunction = 'onReady';

  /** What the level waits for: sprites that must show something, and addresses of pictures. */
  usefulSprites: Sprite[] = [];
  usefulFrames: string[] = [];
  usefulAnimations: Record<string, string[]> = {};
  /**
   * Each flag is set by its poll in `start` and not taken back, so pictures registered after that
   * no longer hold the level up.
   */
  didAllUsefulSpritesDownloadStartImage = false;
  didAllUsefulFramesDownloadStartTexture = false;
  didAllUsefulAnimationsDownloadStartFrames = false;
  didAllUsefulResDownloadStartFunction = false;

  /** The level's name, under which its pictures and words are filed. */
  className = this.constructor.name;
  readonly resUtils = ResUtils;
  readonly audioManager = AudioManager;
  #paramsComing = 0;

  start(): void {
    // This can fill the lists that the polls look at; a list that stays empty counts as complete
    // at the first check.
    this.callPropertFunction(this.subStartFunction);
    this.#await(
      () => this.isAllUsefulSpritesHasImage(),
      () => {
        this.didAllUsefulSpritesDownloadStartImage = true;
        this.#announce(this.onAllUsefulSpritesDownloadedStartImage);
      },
    );
    this.#await(
      () => this.isAllUsefulFramesHasTexture(),
      () => {
        this.didAllUsefulFramesDownloadStartTexture = true;
        this.#announce(this.onAllUsefulFramesDownloadedStartTexture);
      },
    );
    this.#await(
      () => this.isAllUsefulAnimationsHasFrame(),
      () => {
        this.didAllUsefulAnimationsDownloadStartFrames = true;
        this.#announce(this.onAllUsefulAnimationsDownloadedStartFrames);
      },
    );
    // Waits for the flags of the three polls above, besides the parameters. It first looks after
    // 0.05 s instead of 0.15 s, but can't pass before those flags are set.
    this.#await(
      () => this.isAllUsefulResHasData(),
      () => {
        // Set before the announcement, so that handlers already find `isLevelOnReadyAtResRequire`
        // true.
        this.didAllUsefulResDownloadStartFunction = true;
        this.#announce(this.onAllUsefulResDownloadedStartFunction);
        qel.EventLemb.emit(WEvent.LevelOnReady, this.className);
      },
      every,
    );
  }

  /**
   * Looks every 0.05 s without limit, first after `delay`, which is 3 × 0.05 = 0.15 s by default.
   */
  #await(isThere: () => boolean, done: () => void, delay = 3 * every): void {
    const check = () => {
      if (!isThere()) return;
      // Stopped before `done` runs, so that an error in there can't make the poll announce again.
      this.unschedule(check);
      done();
    };
    this.schedule(check, every, Number.POSITIVE_INFINITY, delay);
  }
  /** Calls the level's own method, then tells the node and all that it stands in. */
  #announce(name: string): void {
    this.callPropertFunction(name);
    // The walk starts at the level's own node and ends at the root, so an ancestor can listen
    // without knowing the level.
    for (let node: Node | null = this.node; node; node = node.parent) node.emit(name, this);
  }
  /**
   * An empty name is passed over without a log line; a name that leads to no function is logged.
   * True comes back only when a method has run.
   */
  callPropertFunction(name: string): boolean {
    const fn = (this as unknown as Record<string, unknown>)[name];
    if (typeof fn === 'function') fn.call(this);
    else if (name) Log.pLog(this.constructor.name, '没有实现方法', name);
    return typeof fn === 'function';
  }

  isAllUsefulSpritesHasImage(): boolean {
    // A destroyed sprite would block the level for good, so it counts as done.
    return this.usefulSprites.every(sprite => !sprite.isValid || sprite.frame);
  }
  isAllUsefulFramesHasTexture(): boolean {
    return this.usefulFrames.every(url => images.getNetWorkTexture2D(url));
  }
  isAllUsefulAnimationsHasFrame(): boolean {
    // `every` skips the gaps that unset indexes leave in a list.
    return Object.values(this.usefulAnimations).every(urls => urls.every(url => images.getNetWorkTexture2D(url)));
  }
  isAllUsefulResHasData(): boolean {
    return (
      !this.#paramsComing &&
      this.didAllUsefulSpritesDownloadStartImage &&
      this.didAllUsefulFramesDownloadStartTexture &&
      this.didAllUsefulAnimationsDownloadStartFrames
    );
  }
  isLevelOnReadyAtResRequire(): boolean {
    return this.didAllUsefulResDownloadStartFunction;
  }

  /** The level waits until the target, or the first sprite in it, shows a picture; only the target's own gets this one. */
  setNetWorkSpriteImage(url: string, target?: Target, cb?: PictureDone): void {
    const sprite = spriteOf(target);
    if (sprite) this.usefulSprites.push(sprite);
    images.setNetWorkTexture2D(url, sprite?.node === nodeOf(target) ? sprite : null, cb);
  }
  /** Nobody waits for it. The common background is a prefab of its own. */
  setNetWorkTexture2D(url: string, target?: Target, cb?: PictureDone): void {
    const node = nodeOf(target);
    if (url !== ResUtils.commentImage.mainbg) images.setNetWorkTexture2D(url, node, cb);
    else if (node) qel.PrefabShowLemb.show({ prefaberInfo: PrefabInfo.LevelBgPrefaber, parent: node });
  }
  setNetWorkFrameTexture(url: string, cb?: PictureDone): void {
    images.setNetWorkTexture2D(url, null, cb);
    this.usefulFrames.push(url);
  }
  setNetWorkAnimationFrame(url: string, animationName: string, index: number, cb?: PictureDone): void {
    images.setNetWorkTexture2D(url, null, cb);
    // The index fixes the place in the animation, so the calls may come in any order; a second one
    // for the same index replaces the address.
    (this.usefulAnimations[animationName] ??= [])[index] = url;
  }
  setNetWorkAnimationFrames(animationName: string, urls: readonly string[]): void {
    for (const [index, url] of urls.entries()) this.setNetWorkAnimationFrame(url, animationName, index);
  }

  /** Shows a picture that has already come, and gives the node its size. */
  displayNetWorkSpriteImage(target: Target, url: string): void {
    const [sprite, frame] = [spriteOf(target), images.getNetWorkTexture2D(url)];
    if (sprite && frame) ImageManager.show(sprite, frame);
    else Log.pLog(this.constructor.name, nodeOf(target)?.name, url);
  }
  displayNetWorkSpriteImageWithUrl(url: string, target: Target): void {
    this.displayNetWorkSpriteImage(target, url);
  }
  /** The same without the size. */
  displayNetWorkFrame(target: Target, url: string): void {
    const sprite = spriteOf(target);
    if (sprite) sprite.frame = images.getNetWorkTexture2D(url);
    else Log.pLog(this.constructor.name, url);
  }

  addNetWorkAnimation(target: Target, animationName: string, clipProps?: ClipProps | null): FrameAnimation | null {
    const node = nodeOf(target);
    const urls = this.usefulAnimations[animationName];
    if (!urls || !node) {
      Log.pLog(this.constructor.name, '没有动画', animationName);
      return null;
    }
    // The node's player is used again, so a new animation replaces the frames of the one before.
    const animation = node.getComponent(FrameAnimation) ?? node.addComponent(FrameAnimation);
    // Pictures that aren't there are dropped: four addresses with one missing give three frames.
    animation.frames = urls.flatMap(url => images.getNetWorkTexture2D(url) ?? []);
    // `||` also turns a sample of 0 into 10.
    animation.rate = clipProps?.sample || 10;
    return animation;
  }
  playNetWorkAnimation(
    target: Target,
    animationName: string,
    clipProps?: ClipProps | null,
    { repeatCount = 1, duration = 0 }: StateProps = {},
  ): FrameAnimation | null {
    const animation = this.addNetWorkAnimation(target, animationName, clipProps);
    if (!animation) return null;
    animation.plays = Number.isFinite(repeatCount) ? repeatCount : 0;
    animation.seconds = duration;
    animation.play();
    return animation;
  }

  /** The level is not ready before its parameters, or their error, have come. */
  requireLevelOnlineParam(name: string, cb: (error: Error | null, json?: unknown) => void): void {
    // Counted up before the request goes out, so the ready poll can't pass in between; two open
    // requests count 2, 1, 0.
    this.#paramsComing++;
    LoaderUtils.loadRemote(DaskUtils.getOnlineLevelParamByName(name), 'json', (error, asset) => {
      // Counted down first, and on errors too, so neither a failed load nor a callback that throws
      // keeps the level waiting.
      this.#paramsComing--;
      if (error) Log.error('ResRequirer 在线关卡配置下载错误,可能是没有吧关卡配置传到oss ', name, error);
      // After an error there may be no asset, and `json` is then undefined.
      cb(error, asset?.data);
    });
  }
}
