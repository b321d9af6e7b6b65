/*
 * Shows either the placed radio or, during its own task, the button to place it. A tap only asks
 * Home1Mgr; the view changes when the event confirms it, so a refused tap changes nothing.
 */
import { MainTaskConst, qel } from '#framework';
import { Home1Part } from './Home1Part.ts';

/** The radio, and the button that places it. */
export class Home1BabyBed extends Home1Part {
  onQStart(): void {
    this.onClick(this.dd.btnBabyBed, () => qel.Home1Mgr.requireUseBabyBed());
    this.eventOn('Home1UseBabyBed', this.#show);
    this.#show();
  }
  #show(): void {
    const isPlaced = qel.Home1Mgr.isUseBabyBed();
    this.dd.skeBabyBed.active = isPlaced;
    this.dd.btnBabyBed.active = !isPlaced && qel.MainTaskMgr.isCurTaskId(MainTaskConst.TaskId.BuyBabyBed);
  }
}
