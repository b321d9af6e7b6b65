/*
 * Offers the hint while the room is being made warm. The button is worked out again from Home1Mgr
 * at the start and after each event that moves the window or the bed.
 */
import { qel } from '#framework';
import { showTips } from '../showTips.ts';
import { Home1Part } from './Home1Part.ts';

export class Home1BtnTips extends Home1Part {
  onQStart(): void {
    this.onClick(this.dd.btnTips, () => showTips(qel.Home1Mgr.getTipsStr()));
    for (const name of ['Home1TriggerWarming', 'Home1CloseWindow', 'Home1ShowGoodBed'] as const)
      this.eventOn(name, this.#show);
    this.#show();
  }
  #show(): void {
    this.dd.btnTips.active = qel.Home1Mgr.isShowBtnTips();
  }
}
