import type { Node } from '#engine';
import { SpineUtils, Sprite2DUtils } from '#framework';
import { CarModifyConst } from './CarModifyConst.ts';

export const showPicture = (node: Node, path: string, done?: () => void): void =>
  Sprite2DUtils.setSpriteFrameByBundleInnerRes(node, 'AllView', `${CarModifyConst.Pictures}/${path}`, done);

/** The gunsmith does something once, and goes back to what he did. */
export const act = (smith: Node, animation: 'work' | 'happy', then: 'idle' | 'watch'): void =>
  SpineUtils.playOnce(smith, animation, () => SpineUtils.playLoop(smith, then));
