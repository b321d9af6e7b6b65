import type { Node, TouchEvent } from '#engine';
import { LabelUtils } from '#framework';
import type { LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag } from '../drag/LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag.ts';
import { SceneID } from '../scenes/LevelQEL30MoreSZhaoChaV3_Const.ts';
import { LevelQEL30MoreSZhaoChaV3_MapOtherImgMgr_Parent } from '../scenes/LevelQEL30MoreSZhaoChaV3_MapOtherImgMgr_Parent.ts';

export type Side = 'left' | 'right';

/** For a scene whose props come one after the other, each to be given to the left or to the right. */
export class PropsInTurn<
  Level extends LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag & { daojuLayer: Node; labProp: Node },
> extends LevelQEL30MoreSZhaoChaV3_MapOtherImgMgr_Parent<Level> {
  protected _forbiddenSceneIDs = [SceneID.S1];
  /** In their order; a copy, since a prop in the hand has left its layer. */
  daojuList: Node[] = [];

  initScene1(): void {
    this.daojuList = [...this.level.daojuLayer.children];
  }

  /** Beside the tray; without a prop's name, nothing. */
  protected askFor(name?: string): void {
    LabelUtils.setString(this.level.labProp, name ? `把${name}拖给谁？` : '');
  }

  /** A prop that meets both boxes goes left. It stays where it was dropped. */
  protected offerProps(left: Node, right: Node, given: (prop: Node, side: Side, event: TouchEvent) => void): void {
    for (const tNode of this.daojuList)
      this.touchDragArr3({
        tNode,
        crashNodeArr: [left, right],
        successCb: (event, prop, box) => given(prop, box === left ? 'left' : 'right', event),
      });
  }
}
