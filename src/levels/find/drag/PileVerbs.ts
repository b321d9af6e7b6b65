import type { Node, TouchEvent } from '#engine';
import { SceneID } from '../scenes/LevelQEL30MoreSZhaoChaV3_Const.ts';
import { LevelQEL30MoreSZhaoChaV3_MapOtherImgMgr_Parent as Script } from '../scenes/LevelQEL30MoreSZhaoChaV3_MapOtherImgMgr_Parent.ts';
import type { LevelQEL30MoreSZhaoChaV3_Parent } from '../scenes/LevelQEL30MoreSZhaoChaV3_Parent.ts';

/** For money and the like: the top of a pile is carried, and for each hit one of the pile is spent. */
export class PileVerbs<Level extends LevelQEL30MoreSZhaoChaV3_Parent> extends Script<Level> {
  protected _forbiddenSceneIDs = [SceneID.S1, SceneID.S2, SceneID.S3];

  /** Wherever it is touched, it comes to the finger. It is home again when the script hears of a hit. */
  touchPile(top: Node, crashNodeArr: readonly Node[], paid: (event: TouchEvent, target: Node) => void): void {
    this.touchDragArr3({
      tNode: top,
      tBoxNode: top.child('moneyMiddle') ?? top,
      crashNodeArr,
      ignoreHideCrashNode: true,
      startCb: ({ touch }) => (top.worldPosition = touch.current),
      successCb: (event, _, target) => {
        this.moveToPreLayer(top);
        paid(event, target);
      },
    });
  }
  isPointColliderTarget(event: TouchEvent, node: Node): boolean {
    return this.level.hadCollider(node) && this.level.isTouchNode(event, node);
  }
  spendOne(pile?: Node | null): void {
    const piece = pile?.children[0];
    piece?.removeFromParent();
    piece?.destroy();
  }
}
