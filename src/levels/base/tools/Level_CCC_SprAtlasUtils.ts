import { type Node, Sprite, type SpriteFrame } from '#engine';
import { ComUtils } from '#framework';
import type { Atlas } from '../loading/LevelCCC_BundleMgr.ts';

type Shown = (node: Node, frame: SpriteFrame) => void;

const safeGetSpriteComponent = (node: Node): Sprite => ComUtils.touch(node, Sprite);

/** A name that the atlas lacks changes nothing. */
const setImgByAtlas = (name: string, node: Node, atlas: Atlas, shown?: Shown): void => {
  const frame = atlas[name];
  if (!frame) return;
  safeGetSpriteComponent(node).frame = frame;
  shown?.(node, frame);
};

export const Level_CCC_SprAtlasUtils = {
  safeGetSpriteComponent,
  setImgByAtlas,
  /** For all nodes below; the callback hears only of the root's own children. */
  autoSetChildrenNodeNameImgByAtlas(root: Node, atlas: Atlas, shown?: Shown): void {
    root.walk(node => setImgByAtlas(node.name, node, atlas, node.parent === root ? shown : undefined));
  },
  setNodeSizeToAtlasSprSize(node: Node): void {
    const frame = node.getComponent(Sprite)?.frame;
    if (frame) node.setSize(frame.width, frame.height);
  },
};
