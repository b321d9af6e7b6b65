import { animate, type Node, to } from '#engine';
import { bounce, dissolve, hide, puffAt, reveal, swap } from '../../base/feel/changes.ts';
import { SceneID } from '../scenes/LevelQEL30MoreSZhaoChaV3_Const.ts';
import { LevelQEL30MoreSZhaoChaV3_MapOtherImgMgr_Parent } from '../scenes/LevelQEL30MoreSZhaoChaV3_MapOtherImgMgr_Parent.ts';
import type { LevelVosk2_7 } from './LevelVosk2_7.ts';

/** A spot's index is its answer, but walls and floor have several. */
const answerOf = (spot: number): number => ({ 15: 2, 16: 2, 17: 2, 18: 3, 19: 3 })[spot] ?? spot;

export class LevelVosk2MoreSZhaoChaV3_MapOtherImgMgr_Yusk212V2 extends LevelQEL30MoreSZhaoChaV3_MapOtherImgMgr_Parent<LevelVosk2_7> {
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
      // wherever the pile is touched, its top note comes to the finger
      startCb: ({ touch }, note) => (note.worldPosition = touch.current),
      successCb: (_, note, spot) => this.#spend(note, answerOf(spot.siblingIndex)),
    });
    this.touchSlide(level.slideChuangLianBox, { x: -30, y: 0 }, () => this.#openCurtain());
    hide(level.slideDoorBox, level.door_4, level.door_8);
    level.boxZhiPi.active = true;
  }

  oneSceneFullCb(scene: number, isLast: boolean): void {
    super.oneSceneFullCb(scene, isLast);
    if (scene === SceneID.S1) this.level.showWinView();
  }

  #openCurtain(): void {
    const { level } = this;
    level.playSoundClick();
    hide(level.slideChuangLianBox);
    swap(level.curtain_1, level.curtain_2);
    swap(level.curtain_3, level.curtain_4);
    // it hangs in a bunch now, and leaves the window free
    level.boxCurtain.width = 88;
    level.boxSanLun.active = true;
  }

  #spend(note: Node, answer: number): void {
    const { level } = this;
    puffAt(level.puff, note.worldPosition);
    this.moveToPreLayer(note);
    this.#changes[answer]();
    this.autoShowRightCircleByS1(`${answer}`);
    hide(...level.boxLayer.children.filter((_, spot) => answerOf(spot) === answer));
    const [spent] = level.moneyBox.children;
    spent.removeFromParent();
    spent.destroy();
    note.active = level.moneyBox.children.length > 0;
    this.#warmUp();
    if (answer !== 4) this.#cheer();
  }

  get #changes(): (() => void)[] {
    const { level: the } = this;
    return [
      () => swap(the.bed_1, the.bed_2),
      () => swap(the.mat_1, the.mat_2),
      () => {
        dissolve(the.bk_3, the.bk_4);
        dissolve(the.oldDoor, the.newDoor);
      },
      () => dissolve(the.bk_1, the.bk_2),
      () => {
        this.playLoopX(the.skeWoman, 'idle_2');
        bounce(the.skeWoman);
      },
      () => swap(the.quilt_1, the.quilt_2),
      () => swap(the.skeMan, the.man),
      () => swap(the.skeFire, the.warmer2),
      () => swap(the.shoes_1, the.shoes_2),
      () => swap(the.poster_1, the.poster_2),
      () => dissolve(the.oldChuangLian, the.newChuangLian),
      () => {
        swap(the.door_2, the.door_3);
        swap(the.door_6, the.door_7);
      },
      () => reveal(the.window_1, the.window_2),
      () => reveal(the.lamp_1, the.lamp_2),
    ];
  }

  /** With each answer the light is a little warmer. */
  #warmUp(): void {
    const { level } = this;
    const warmth = (255 * level.getItemAmountByCompletType()) / level.getAllItemAmount();
    animate(level.warmLight, to(0.8, { opacity: warmth }));
    animate(level.coldLight, to(0.8, { opacity: 255 - warmth }));
  }

  #cheer(): void {
    const { skeMan, man, skeWoman, DBW } = this.level;
    const thank = (figure: Node, times: number, outfit = '') =>
      DBW.playOnceXByCountCb(figure, `thanks${outfit}`, times, () => DBW.playLoopX(figure, `idle${outfit}`));
    thank(skeWoman, 4, this.level.getItemIsComplete(['4']) ? '_2' : '');
    if (skeMan.active) thank(skeMan, 1);
    else bounce(man);
  }
}
