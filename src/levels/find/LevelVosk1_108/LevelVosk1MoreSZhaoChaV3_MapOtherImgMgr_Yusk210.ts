import { animate, type Node, to } from '#engine';
import { bounce, dissolve, hide, puffAt, reveal, swap } from '../../base/feel/changes.ts';
import { SceneID } from '../scenes/LevelQEL30MoreSZhaoChaV3_Const.ts';
import { LevelQEL30MoreSZhaoChaV3_MapOtherImgMgr_Parent } from '../scenes/LevelQEL30MoreSZhaoChaV3_MapOtherImgMgr_Parent.ts';
import type { LevelVosk1_108 } from './LevelVosk1_108.ts';
import { dressSlots } from './places.ts';

/** A spot's index is its answer, but floor and walls have several. */
const answerOf = (spot: number): number => ({ 17: 6, 18: 2, 19: 2, 20: 6 })[spot] ?? spot;

export class LevelVosk1MoreSZhaoChaV3_MapOtherImgMgr_Yusk210 extends LevelQEL30MoreSZhaoChaV3_MapOtherImgMgr_Parent<LevelVosk1_108> {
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
      // wherever the pile is touched, its top ingot comes to the finger
      startCb: ({ touch }, ingot) => (ingot.worldPosition = touch.current),
      successCb: (_, ingot, spot) => this.#spend(ingot, answerOf(spot.siblingIndex)),
    });
    hide(level.map_5);
    level.boxWoman.active = true;
    level.DBW.changeSolt(level.skeWoman, 'guaizhang', 1);
    level.slideWindowBox.active = true;
    this.touchDoubleClick(level.slideWindowBox, () => this.#openWindow());
  }

  /** For a staging in which the bride has to be led in. In this one she is there from the start. */
  bindBrideDrag(): void {
    const { level } = this;
    this.touchDragArr3({
      tNode: level.skeGirlBox,
      crashNodeArr: [level.skeManBox],
      successCb: () => {
        swap(level.skeGirlBox, level.skeGirl2);
        level.boxGirl.active = true;
        level.DBW.changeSolt(level.skeGirl2, 'lian_1', 1);
      },
    });
  }

  oneSceneFullCb(scene: number, isLast: boolean): void {
    super.oneSceneFullCb(scene, isLast);
    if (scene !== SceneID.S1) return;
    this.level.confetti.active = true;
    this.level.showWinView();
  }

  #openWindow(): void {
    const { level } = this;
    level.playSoundClick();
    hide(level.slideWindowBox, level.windows_5);
    level.windows_2.active = level.windows_6.active = level.boxLuPai.active = true;
    bounce(level.windows_1);
    // only the lattice above is left to mend; the opening belongs to the sign
    level.boxWindow.height = 88;
  }

  #spend(ingot: Node, answer: number): void {
    const { level } = this;
    puffAt(level.puff, ingot.worldPosition);
    this.moveToPreLayer(ingot);
    this.#changes[answer]();
    this.autoShowRightCircleByS1(`${answer}`);
    hide(...level.boxLayer.children.filter((_, spot) => answerOf(spot) === answer));
    this.#react();
    const [spent] = level.moneyBox.children;
    spent.removeFromParent();
    spent.destroy();
    ingot.active = level.moneyBox.children.length > 0;
    const feast = (255 * level.getItemAmountByCompletType()) / level.getAllItemAmount();
    animate(level.feastLight, to(0.8, { opacity: feast }));
    animate(level.sootLight, to(0.8, { opacity: 255 - feast }));
  }

  get #changes(): (() => void)[] {
    const { level: the } = this;
    const dress = (figure: Node, animation: string) => {
      this.playLoopX(figure, animation);
      bounce(figure);
    };
    return [
      () => swap(the.bed_3, the.bed_4),
      () => {
        swap(the.bed_1, the.bed_2);
        the.boxMat.active = true;
      },
      () => dissolve(the.map_3, the.map_4),
      () => {
        swap(the.windows_3, the.windows_7);
        the.windows_5.active = true;
      },
      () => {
        hide(the.windows_1, the.windows_2);
        the.windows_4.active = true;
      },
      () => swap(the.wc_1, the.wc_2),
      () => dissolve(the.map_1, the.map_2),
      () => swap(the.photo_1, the.photo_2),
      () => swap(the.stove_1, the.stove_2),
      () => swap(the.crock_1, the.crock_2),
      () => swap(the.knife_1, the.knife_2),
      () => swap(the.cabinet_1, the.cabinet_2),
      () => dress(the.skeMan, 'idle_2'),
      () => dress(the.skeGirl2, 'idle'),
      () => {
        swap(the.table_1, the.table_2);
        reveal(the.foot_1, the.boxFood);
      },
      () => swap(the.foot_1, the.foot_2),
      () => {
        the.DBW.changeSolt(the.skeWoman, 'guaizhang', -1);
        for (const slot of Object.keys(dressSlots)) the.DBW.changeSolt(the.skeWoman, slot, 1);
        dress(the.skeWoman, 'idle_2');
      },
    ];
  }

  /** The women are amazed until it has been their turn; the groom is glad every time. */
  #react(): void {
    const { level } = this;
    const { DBW, skeMan } = level;
    const isDone = (answer: number) => level.getItemIsComplete([`${answer}`]);
    const amaze = (figure: Node, slot: string, face: number, usual: number) => {
      DBW.changeSolt(figure, slot, face);
      level.scheduleOnce(() => DBW.changeSolt(figure, slot, usual), 0.5);
    };
    if (!isDone(13)) amaze(level.skeGirl2, 'lian_1', 2, 0);
    if (!isDone(16)) amaze(level.skeWoman, 'lian', 0, -1);
    if (isDone(12)) bounce(skeMan);
    else DBW.playOnceXByCountCb(skeMan, 'thanks', 3, () => DBW.playLoopX(skeMan, isDone(12) ? 'idle_2' : 'idle'));
  }
}
