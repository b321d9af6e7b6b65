import { animate, type Node, to } from '#engine';
import { bounce, dissolve, hide, puffAt, swap } from '../../base/feel/changes.ts';
import { SceneID } from '../scenes/LevelQEL30MoreSZhaoChaV3_Const.ts';
import { LevelQEL30MoreSZhaoChaV3_MapOtherImgMgr_Parent } from '../scenes/LevelQEL30MoreSZhaoChaV3_MapOtherImgMgr_Parent.ts';
import type { LevelVosk1_91 } from './LevelVosk1_91.ts';

/** "box12_2" is one of the spots of answer 12. */
const answerOf = (spot: Node): number => Number.parseInt(spot.name.slice('box'.length), 10);

export class LevelVosk1MoreSZhaoChaV3_MapOtherImgMgr_Yusk179 extends LevelQEL30MoreSZhaoChaV3_MapOtherImgMgr_Parent<LevelVosk1_91> {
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
      startCb: ({ touch }, iou) => (iou.worldPosition = touch.current),
      successCb: (_, iou, spot) => this.#settle(iou, answerOf(spot)),
    });
    this.touchClick(level.shoubiBox, () => this.#dropWatch());
  }

  oneSceneFullCb(scene: number, isLast: boolean): void {
    super.oneSceneFullCb(scene, isLast);
    if (scene === SceneID.S1) this.level.showWinView();
  }

  #dropWatch(): void {
    const { level } = this;
    const { watch, skeWoman } = level;
    level.playSoundClick();
    hide(level.shoubiBox);
    this.changeSolt(skeWoman, 'glint', -1);
    watch.active = true;
    animate(watch, to(0.5, { y: watch.y - 119 }, 'quadIn'), () => {
      level.box11.active = true;
      bounce(watch);
    });
    this.#react('gasp', 'caught');
  }

  #settle(iou: Node, answer: number): void {
    const { level } = this;
    puffAt(level.puff, iou.worldPosition);
    this.moveToPreLayer(iou);
    hide(...level.boxLayer.children.filter(spot => answerOf(spot) === answer));
    const [spent] = level.moneyBox.children;
    spent?.removeFromParent();
    spent?.destroy();
    this.#changes[answer]();
    this.autoShowRightCircleByS1(`${answer}`);
    iou.active = this.#paid < 1;
    // the night passes as the debts go
    animate(level.map_6, to(0.8, { opacity: 255 * this.#paid }));
    animate(level.map_5, to(0.8, { opacity: 255 * (1 - this.#paid) }));
    this.#react(this.#paid < 0.5 ? 'gasp' : 'nod');
  }

  get #changes(): (() => void)[] {
    const { level: the } = this;
    const dressDown = (figure: Node) => {
      the.dress(figure, 0);
      bounce(figure);
    };
    return [
      () => swap(the.fan_2, the.fan_1),
      () => swap(the.cabinet_4, the.cabinet_3),
      () => swap(the.cabinet_2, the.cabinet_1),
      () => swap(the.broom_2, the.broom_1),
      () => swap(the.table_2, the.table_1),
      () => dressDown(the.skeMan),
      () => {
        this.changeSolt(the.skeWoman, 'shouhuan', -1);
        dressDown(the.skeWoman);
      },
      () => swap(the.vase_2, the.vase_1),
      () => swap(the.table_4, the.table_3),
      () => swap(the.food_2, the.food_1),
      () => swap(the.door_2, the.door_1),
      () => hide(the.watch),
      () => dissolve(the.map_4, the.map_3),
      () => dissolve(the.map_2, the.map_1),
    ];
  }

  /** From 0 to 1. */
  get #paid(): number {
    return this.level.getItemAmountByCompletType() / this.level.getAllItemAmount();
  }

  /** At first each loss hurts; from halfway on they breathe easier. */
  #react(his: string, hers = his): void {
    const { skeMan, skeWoman, DBW } = this.level;
    const rest = (figure: Node) => DBW.playLoopX(figure, ['idle', 'easy', 'free'][Math.floor(this.#paid * 2)]);
    const act = (figure: Node, move: string) =>
      this.#paid === 1 ? rest(figure) : DBW.playOnceXByCountCb(figure, move, 1, () => rest(figure));
    act(skeMan, his);
    act(skeWoman, hers);
  }
}
