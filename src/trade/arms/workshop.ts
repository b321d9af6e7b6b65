/*
 * Puts a picture from the 'AllView' bundle on a node, with the path taken relative to
 * CarModifyConst.Pictures.
 */
import type { Node } from '#engine';
import { Sprite2DUtils } from '#framework';
import { CarModifyConst } from './CarModifyConst.ts';

export const showPicture = (node: Node, path: string, done?: () => void): void =>
  Sprite2DUtils.setSpriteFrameByBundleInnerRes(node, 'AllView', `${CarModifyConst.Pictures}/${path}`, done);
