/*
 * Shows what each paid IOU undoes and how the couple take it. A spot's name gives the answer
 * number, and that number is the position of the matching step in the list of changes. Reactions
 * depend on the share already done, and the watch must first be tapped loose before it can take an
 * IOU.
 */
import { animate, type Node, to } from '#engine';
import { bounce, dissolve, hide, swap } from '../../base/feel/changes.ts';
import { PileScript } from '../drag/PileScript.ts';
import type { LevelVosk1_91 } from './LevelVosk1_91.ts';

export class LevelVosk1MoreSZhaoChaV3_MapOtherImgMgr_Yusk179 extends PileScript<LevelVosk1_91> {
  initScene1(): void {
    const { level } = this;
    super.initScene1();
    this.touchClick(level.shoubiBox, () => this.#dropWatch());
  }

  #dropWatch(): void {
    const { level } = this;
    const { watch, skeWoman } = level;
    level.playSoundClick();
    hide(level.shoubiBox);
    this.changeSolt(skeWoman, 'glint', -1);
    watch.active = true;
    // The spot box11 is switched on when the fall of half a second ends, so no IOU can land on the
    // watch in mid-air.
    animate(watch, to(0.5, { y: watch.y - 119 }, 'quadIn'), () => {
      level.box11.active = true;
      bounce(watch);
    });
    this.#act('gasp', 'caught');
  }

  /** "box12_2" is one of the spots of answer 12. */
  protected answerOf(spot: Node): number {
    // Parsing stops at the underscore, so "12_2" gives 12.
    return Number.parseInt(spot.name.slice('box'.length), 10);
  }

  protected react(): void {
    const { level } = this;
    hide(level.pileCue);
    // the night passes as the debts go
    level.shiftLight(level.map_5, level.map_6);
    this.#act(level.shareDone < 0.5 ? 'gasp' : 'nod');
  }

  protected get changes(): (() => void)[] {
    const { level: the } = this;
    const dressDown = (figure: Node) => {
      the.dress(figure, 0);
      bounce(figure);
    };
    // The order is that of the answers: box5 dresses him down, box6 her, and box11 removes the
    // watch. An entry put in the middle would shift all later ones.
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

  /** At first each loss hurts; from halfway on they breathe easier. */
  #act(his: string, hers = his): void {
    const { skeMan, skeWoman, DBW } = this.level;
    // A share below 0.5 gives "idle", from 0.5 "easy", and exactly 1 "free".
    const rest = (figure: Node) =>
      DBW.playLoopX(figure, ['idle', 'easy', 'free'][Math.floor(this.level.shareDone * 2)]);
    // Once everything is done the move is skipped and the figure goes straight to "free".
    const act = (figure: Node, move: string) =>
      this.level.shareDone === 1 ? rest(figure) : DBW.playOnceXByCountCb(figure, move, 1, () => rest(figure));
    act(skeMan, his);
    act(skeWoman, hers);
  }
}
