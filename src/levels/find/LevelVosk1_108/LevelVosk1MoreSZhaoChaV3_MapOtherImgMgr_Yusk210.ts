/*
 * Changes the flatbread shop piece by piece into a wedding hall as answers are paid for. A spot's
 * sibling index is turned into an answer number, and that number picks the entry in the list of
 * changes. After that react shows how the three figures take it, asking the level which answers
 * are complete. The window is a case apart: a double tap opens it and brings up the sign.
 */
import type { Node } from '#engine';
import { bounce, dissolve, hide, reveal, swap } from '../../base/feel/changes.ts';
import { PileScript } from '../drag/PileScript.ts';
import { SceneID } from '../scenes/LevelQEL30MoreSZhaoChaV3_Const.ts';
import type { LevelVosk1_108 } from './LevelVosk1_108.ts';
import { dressSlots } from './places.ts';

export class LevelVosk1MoreSZhaoChaV3_MapOtherImgMgr_Yusk210 extends PileScript<LevelVosk1_108> {
  initScene1(): void {
    const { level } = this;
    super.initScene1();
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
      // When she reaches the groom, the dragged figure gives way to skeGirl2, and boxGirl becomes
      // active.
      successCb: () => {
        swap(level.skeGirlBox, level.skeGirl2);
        level.boxGirl.active = true;
        level.DBW.changeSolt(level.skeGirl2, 'lian_1', 1);
      },
    });
  }

  oneSceneFullCb(scene: number, isLast: boolean): void {
    super.oneSceneFullCb(scene, isLast);
    if (scene === SceneID.S1) this.level.confetti.active = true;
  }

  #openWindow(): void {
    const { level } = this;
    level.playSoundClick();
    // Hiding slideWindowBox also takes away the node that the double tap is bound to.
    hide(level.slideWindowBox, level.windows_5);
    level.windows_2.active = level.windows_6.active = level.boxLuPai.active = true;
    bounce(level.windows_1);
    // only the lattice above is left to mend; the opening belongs to the sign
    level.boxWindow.height = 88;
  }

  /** A spot's index is its answer, but floor and walls have several. */
  protected answerOf({ siblingIndex: spot }: Node): number {
    // Spots 17 and 20 both give answer 6, the walls, and 18 and 19 give answer 2, the floor. Any
    // other spot keeps its index: spot 8 is answer 8, the stove.
    return { 17: 6, 18: 2, 19: 2, 20: 6 }[spot] ?? spot;
  }

  protected get changes(): (() => void)[] {
    const { level: the } = this;
    const dress = (figure: Node, animation: string) => {
      this.playLoopX(figure, animation);
      bounce(figure);
    };
    // The position in this list is the answer number, from 0 to 16, so a new entry in the middle
    // would shift all later ones. The level's tipOfAnswer has the same order, and react relies on
    // 12, 13 and 16 being groom, bride and matchmaker.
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
        // The food and its box come up together with the new table. The next entry then exchanges
        // foot_1 for foot_2.
        reveal(the.foot_1, the.boxFood);
      },
      () => swap(the.foot_1, the.foot_2),
      () => {
        // Display index -1 shows nothing in a slot, so the guaizhang that initScene1 turned on
        // goes away before the dress slots switch to their second display.
        the.DBW.changeSolt(the.skeWoman, 'guaizhang', -1);
        for (const slot of Object.keys(dressSlots)) the.DBW.changeSolt(the.skeWoman, slot, 1);
        dress(the.skeWoman, 'idle_2');
      },
    ];
  }

  /** The women are amazed until it has been their turn; the groom is glad every time. */
  protected react(): void {
    const { level } = this;
    const { DBW, skeMan } = level;
    level.shiftLight(level.sootLight, level.feastLight);
    const isDone = (answer: number) => level.getItemIsComplete([`${answer}`]);
    // Shows another face for half a second and then the usual one. For the matchmaker the usual
    // value is -1, which leaves the slot lian empty.
    const amaze = (figure: Node, slot: string, face: number, usual: number) => {
      DBW.changeSolt(figure, slot, face);
      level.scheduleOnce(() => DBW.changeSolt(figure, slot, usual), 0.5);
    };
    if (!isDone(13)) amaze(level.skeGirl2, 'lian_1', 2, 0);
    if (!isDone(16)) amaze(level.skeWoman, 'lian', 0, -1);
    // Once he has his robe he just bounces. Otherwise he claps three times, and isDone(12) is
    // asked again at the end, because he may be paid in the meantime; an answer remembered from
    // the start would put him back into idle.
    if (isDone(12)) bounce(skeMan);
    else DBW.playOnceXByCountCb(skeMan, 'thanks', 3, () => DBW.playLoopX(skeMan, isDone(12) ? 'idle_2' : 'idle'));
  }
}
