import { assets, clock, Missing, Node, Sprite, type SpriteFrame } from '#engine';
import { Log } from '../core/Log.ts';
import { qel } from '../core/qel.ts';
import { SpriteUtils } from './SpriteUtils.ts';

/** Milliseconds until a picture that couldn't be had is asked for again. */
const pause = 1000;

/** What each node is to show: rows are used again, and a picture may come after the one that was wanted later. */
const wanted = new WeakMap<Node, string>();

const load = (node: Node, bundleName: string, path: string, done?: (node: Node) => void): void => {
  if (!node) return Log.error('[SpriteUtils] node == null');
  const asset = `${bundleName}/${path}`;
  wanted.set(node, asset);
  const isWanted = () => node.isValid && wanted.get(node) === asset;
  qel.BundleLemb.loadBundleInnerResByBundleName(bundleName, path, 'frame', (error, frame) => {
    if (!frame) {
      Log.error('SpriteUtils error = ', error);
      // the network may be back later
      if (!(error instanceof Missing)) clock.after(pause, () => isWanted() && load(node, bundleName, path, done));
    } else if (isWanted()) {
      SpriteUtils.setSpriteFrame(node, frame);
      done?.(node);
    }
  });
};

/** The newer twin of `SpriteUtils`. */
export const Sprite2DUtils = {
  setSpriteFrame(node: Node | null, frame: SpriteFrame | null): void {
    if (!node) return Log.error('[SpriteUtils] node == null');
    if (!node.isValid) return Log.warn('[SpriteUtils] node is destroyed', node.name);
    SpriteUtils.setSpriteFrame(node, frame);
  },
  createSpriteBySpriteFrame(frame: SpriteFrame): Node {
    const node = new Node();
    node.addComponent(Sprite, { frame });
    return node;
  },
  setNetPicture(url: string, node: Node, done?: (frame: SpriteFrame) => void): void {
    if (!url) return Log.error('setNetPicture url == null');
    if (!node) return Log.error('setNetPicture sprNode == null');
    if (!/\.(jpg|png|jpeg|webp)/.test(url)) return Log.error('SpriteUtils setNetPicture 不支持该格式', url);
    wanted.set(node, url);
    assets.loadPicture(url, (error, frame) => {
      if (!frame) return Log.error('SpriteUtils setNetPicture', error);
      if (!node.isValid || wanted.get(node) !== url) return;
      node.active = true;
      SpriteUtils.setSpriteFrame(node, frame);
      done?.(frame);
    });
  },
  /** A node shows what it was last told to, whichever picture comes first. */
  setSpriteFrameByBundleInnerRes: load,
  setSpriteFrameByBundleInnerSpriteFrame: (node: Node, bundleName: string, path: string, done?: () => void): void =>
    load(node, bundleName, path, done),
  setAtlasSpriteFrameInBundle: (
    node: Node,
    bundleName: string,
    atlasPath: string,
    frameName: string,
    done?: () => void,
  ): void => load(node, bundleName, `${atlasPath}/${frameName}`, done),
  setResourceSpriteFrame: (node: Node, path: string): void => load(node, 'resources', path),
  setSpriteFrameByImage: SpriteUtils.setSpriteFrame,
  setGray: SpriteUtils.setSpriteGray,
  /** Shows nothing, also when a picture is still under way. */
  clear(node: Node): void {
    wanted.delete(node);
    const sprite = node.getComponent(Sprite);
    if (sprite) sprite.frame = null;
  },
};
