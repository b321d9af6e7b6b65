import type { Node, TouchEvent } from '#engine';
import { hide, puffAt } from '../../base/feel/changes.ts';
import { SceneID } from '../scenes/LevelQEL30MoreSZhaoChaV3_Const.ts';
import type { LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag } from './LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag.ts';
import { PileVerbs } from './PileVerbs.ts';

type PileLevel = LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag &
  Record<'moneyBox' | 'moneyDragBox' | 'boxLayer' | 'puff', Node>;

/** A scene with a `Pile`: each piece pays for one change, and the last one wins. */
export abstract class PileScript<Level extends PileLevel> extends PileVerbs<Level> {
  /** Several spots may have one answer. */
  protected abstract answerOf(spot: Node): number;
  /** What each answer does to the picture. */
  protected abstract get changes(): (() => void)[];
  /** After the answer has scored. */
  protected abstract react(answer: number): void;

  initScene1(): void {
    const { moneyDragBox, boxLayer } = this.level;
    this.touchPile(moneyDragBox, boxLayer.children, (event, spot) => this.#spend(event, this.answerOf(spot)));
  }

  oneSceneFullCb(scene: number, isLast: boolean): void {
    super.oneSceneFullCb(scene, isLast);
    if (scene === SceneID.S1) this.level.showWinView();
  }

  #spend({ touch }: TouchEvent, answer: number): void {
    const { puff, boxLayer, moneyBox, moneyDragBox } = this.level;
    puffAt(puff, touch.current);
    hide(...boxLayer.children.filter(spot => this.answerOf(spot) === answer));
    this.spendOne(moneyBox);
    this.changes[answer]();
    this.autoShowRightCircleByS1(`${answer}`);
    moneyDragBox.active = !this.level.isAllComplete();
    this.react(answer);
  }
}
