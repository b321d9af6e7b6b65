import type { Node } from '#engine';
import { hide, puffAt } from '../../base/feel/changes.ts';
import { SceneID } from '../scenes/LevelQEL30MoreSZhaoChaV3_Const.ts';
import { LevelQEL30MoreSZhaoChaV3_MapOtherImgMgr_Parent } from '../scenes/LevelQEL30MoreSZhaoChaV3_MapOtherImgMgr_Parent.ts';
import type { LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag } from './LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag.ts';

type PileLevel = LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag &
  Record<'moneyBox' | 'moneyDragBox' | 'moneyMiddle' | 'boxLayer' | 'puff', Node>;

/** A scene with a `Pile`: each piece pays for one change, and the last one wins. */
export abstract class PileScript<
  Level extends PileLevel,
> extends LevelQEL30MoreSZhaoChaV3_MapOtherImgMgr_Parent<Level> {
  /** Several spots may have one answer. */
  protected abstract answerOf(spot: Node): number;
  /** What each answer does to the picture. */
  protected abstract get changes(): (() => void)[];
  /** After the answer has scored. */
  protected abstract react(answer: number): void;

  onMade(): void {
    super.onMade();
    this.setForbiddenSceneIDs([SceneID.S1, SceneID.S2, SceneID.S3]);
  }

  initScene1(): void {
    const { level } = this;
    this.touchDragArr3({
      tNode: level.moneyDragBox,
      tBoxNode: level.moneyMiddle,
      crashNodeArr: level.boxLayer.children,
      ignoreHideCrashNode: true,
      // wherever the pile is touched, its top piece comes to the finger
      startCb: ({ touch }, piece) => (piece.worldPosition = touch.current),
      successCb: (_, piece, spot) => this.#spend(piece, this.answerOf(spot)),
    });
  }

  oneSceneFullCb(scene: number, isLast: boolean): void {
    super.oneSceneFullCb(scene, isLast);
    if (scene === SceneID.S1) this.level.showWinView();
  }

  #spend(piece: Node, answer: number): void {
    const { puff, boxLayer, moneyBox } = this.level;
    puffAt(puff, piece.worldPosition);
    this.moveToPreLayer(piece);
    hide(...boxLayer.children.filter(spot => this.answerOf(spot) === answer));
    const [spent] = moneyBox.children;
    spent?.removeFromParent();
    spent?.destroy();
    this.changes[answer]();
    this.autoShowRightCircleByS1(`${answer}`);
    piece.active = !this.level.isAllComplete();
    this.react(answer);
  }
}
