/*
 * Fetches picture frames from bundles or addresses, or copies them from another node, and shows
 * them. Frames that were loaded or copied go through `setSpriteFrame`, which checks node, frame
 * and sprite in that order. Requests for the same node aren't compared here, so the answer that
 * comes last is the one shown.
 */
import { type Component, Node, Sprite, type SpriteFrame } from '#engine';
import { Log } from '../core/Log.ts';
import { qel } from '../core/qel.ts';
import { LoaderUtils } from './LoaderUtils.ts';

type Shown = (node: Node, frame: SpriteFrame) => void;
type FrameDone = (error: Error | null, frame: SpriteFrame | null) => void;

const setSpriteFrame = (target: Node | Component | null | undefined, frame: SpriteFrame | null | undefined): void => {
  const node = target instanceof Node ? target : target?.node;
  // A node may be destroyed while its picture is loading, so this isn't logged, unlike a missing
  // frame or sprite.
  if (!node?.isValid) return;
  // The sprite keeps the picture it has; null doesn't clear it.
  if (!frame) return Log.error('[SpriteUtils] spriteFrame == null');
  const sprite = node.getComponent(Sprite);
  if (sprite) sprite.frame = frame;
  else Log.warn('[SpriteUtils] Sprite == null', node.name);
};

const setBundleSprite = (node: Node, bundleName: string, path: string, cb?: Shown): void =>
  qel.BundleLemb.loadBundleInnerResByBundleName(bundleName, path, 'frame', (error, frame) => {
    // On failure `cb` isn't called; the log line is all that tells of it.
    if (!frame) return Log.error('SpriteUtils ######### 138 path,err = ', path, error);
    setSpriteFrame(node, frame);
    cb?.(node, frame);
  });

/**
 * Takes `what` first and gives back a callback for the loader. That one logs the loader's error
 * and hands the caller a new one that names the address or path.
 */
const answer =
  (what: string, cb: FrameDone): FrameDone =>
  (error, frame) => {
    if (error) Log.error('SpriteUtils error = ', error);
    // `&&` lets a null error through as null.
    cb(error && new Error(`加载远程资源失败:${what}`), frame);
  };

/** Puts pictures on the sprites of nodes. */
export const SpriteUtils = {
  setSpriteFrame,
  setSpriteFrameBySpritNode(target: Node | null, source: Node | null): void {
    if (!target) return Log.error('SpriteUtils setSpriteFrameBySpritNode node1 == null');
    if (!source) return Log.error('SpriteUtils setSpriteFrameBySpritNode node2 == null');
    setSpriteFrame(target, source.getComponent(Sprite)?.frame);
  },
  setSpriteGray(node: Node, gray: boolean): void {
    const sprite = node.getComponent(Sprite);
    if (sprite) sprite.grey = gray;
    else Log.warn('[SpriteUtils] com == null');
  },
  setGrayMaterial(sprite: Sprite, gray: boolean): void {
    sprite.grey = gray;
  },
  loadNetSpriteFrame(url: string, cb: FrameDone): void {
    if (url) LoaderUtils.loadRemote(url, 'frame', answer(url, cb));
    else Log.error('SpriteUtils url == null');
  },
  setNetSpriteFrame(node: Node | null, url: string, cb?: FrameDone): void {
    if (!node) return Log.error('SpriteUtils node == null');
    SpriteUtils.loadNetSpriteFrame(url, (error, frame) => {
      if (frame) setSpriteFrame(node, frame);
      // Runs after success and failure alike, and after the frame has been put on.
      cb?.(error && new Error('加载精灵帧失败'), frame);
    });
  },
  loadInnerBundleSpriteFrame(bundleName: string, path: string, cb: FrameDone): void {
    if (!bundleName) return Log.error('SpriteUtils bundleName == null');
    if (!path) return Log.error('SpriteUtils url == null');
    qel.BundleLemb.loadBundleInnerResByBundleName(bundleName, path, 'frame', answer(path, cb));
  },
  setResourceSprite: (node: Node, path: string, cb?: Shown): void => setBundleSprite(node, 'resources', path, cb),
  setBundleSprite,
  /** The widths of the borders that don't stretch. */
  setSpriteFrameScaleInfo(node: Node | null, left: number, right: number, top: number, bottom: number): void {
    if (!node) return Log.error('SpriteUtils node == null');
    const sprite = node.getComponent(Sprite);
    if (!sprite) return Log.error('SpriteUtils com == null');
    if (!sprite.frame) return Log.error('SpriteUtils spriteFrame == null,需要先设置精灵帧才能设置九宫格信息');
    // The frame is copied, so other sprites that share it keep their borders. The order changes
    // too: left 1, right 2, top 3, bottom 4 become [1, 3, 2, 4].
    sprite.frame = { ...sprite.frame, slice: [left, top, right, bottom] };
  },
};
