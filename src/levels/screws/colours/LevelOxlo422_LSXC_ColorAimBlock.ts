import type { Block } from '../pieces/Block.ts';
import { fadeTo, LevelOxlo422_LSXC_ColorRenderBlock } from './renders.ts';

const dim = (block: Block, isDimmed: boolean): void => {
  block.isDimmed = isDimmed;
  block.KK.holeLayer.active = block.KK.nailLayer.active = !isDimmed;
  // or its joints would look for their screws in every frame
  if (isDimmed) block.closeJoint();
  else block.openJoint();
};

/** Below the lit layers a plank is a mere shadow, without holes and screws. */
export const LevelOxlo422_LSXC_ColorAimBlock = {
  hidePlank(block: Block): void {
    if (block.isDimmed) return;
    dim(block, true);
    block.getRigidBody()!.type = 'static';
    for (const picture of block.pictures) {
      // one that was not seen before comes out of nothing
      if (!picture.activeInHierarchy) Object.assign(picture, { color: 0, opacity: 0 });
      fadeTo(picture, 0, 80);
    }
  },
  /** Answers whether it was dimmed. */
  showPlank(block: Block): boolean {
    if (!block.isDimmed) return false;
    dim(block, false);
    block.node.getComponent(LevelOxlo422_LSXC_ColorRenderBlock)?.refreshSp();
    fadeTo(block.pictures[1], 0xffffff, 255);
    return true;
  },
};
