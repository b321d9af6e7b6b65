/*
 * Opens the hints of Home3Mgr; whether the button shows is settled once, at the start.
 */
import { qel } from '#framework';
import { RoomPart } from '../RoomPart.ts';
import { showTips } from '../showTips.ts';

export class Home3BtnTips extends RoomPart<Nodes<'Home3'>> {
  onQStart(): void {
    this.dd.btnTips.active = !qel.Home3Mgr.isDragMoneyFinish();
    this.onClick(this.dd.btnTips, () => showTips(qel.Home3Mgr.getTipsStr()));
  }
}
