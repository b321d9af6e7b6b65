/*
 * Runs the play in which notes dropped on spots of a room renew it. A spot is turned into an
 * answer, the answer picks its change from a list, and the reaction shifts the light and lets the
 * couple give thanks. Opening the curtain is a step of its own, which counts as no answer but
 * makes `boxSanLun` active.
 */
import type { Node } from '#engine';
import { bounce, dissolve, hide, reveal, swap } from '../../base/feel/changes.ts';
import { PileScript } from '../drag/PileScript.ts';
import type { LevelVosk2_7 } from './LevelVosk2_7.ts';

export class LevelVosk2MoreSZhaoChaV3_MapOtherImgMgr_Yusk212V2 extends PileScript<LevelVosk2_7> {
  initScene1(): void {
    const { level } = this;
    super.initScene1();
    this.touchSlide(level.slideChuangLianBox, { x: -30, y: 0 }, () => this.#openCurtain());
    hide(level.slideDoorBox, level.door_4, level.door_8);
    level.boxZhiPi.active = true;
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

  /** A spot's index is its answer, but walls and floor have several. */
  protected answerOf({ siblingIndex: spot }: Node): number {
    // Spots 15 to 17 all mean the walls and 18 and 19 the floor; a spot not listed, such as 7, is
    // its own answer.
    return { 15: 2, 16: 2, 17: 2, 18: 3, 19: 3 }[spot] ?? spot;
  }

  /**
   * The position is the answer, 0 to 13, so the order has to match `tipOfAnswer` and the spots.
   */
  protected get changes(): (() => void)[] {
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
        // From now on she is in her second outfit, and `react` has to use the names with `_2`, or
        // her next thanks would bring back the first.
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

  protected react(answer: number): void {
    const { skeMan, man, skeWoman, coldLight, warmLight } = this.level;
    this.level.shiftLight(coldLight, warmLight);
    // Her change of outfit has its own animation and bounce, which a thanks would interrupt.
    if (answer === 4) return;
    const thank = (figure: Node, times: number, outfit = '') =>
      this.interject(figure, `thanks${outfit}`, times, `idle${outfit}`);
    thank(skeWoman, 4, this.level.getItemIsComplete(['4']) ? '_2' : '');
    // After answer 6 he is the plain picture `man`, which has no animation to play and bounces
    // instead.
    if (skeMan.active) thank(skeMan, 1);
    else bounce(man);
  }
}
