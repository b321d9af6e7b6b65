/*
 * Shows the hint button only while a treatment is under way, and asks Home2Mgr for the text anew
 * at each click.
 */
import { qel } from '#framework';
import { RoomPart } from '../RoomPart.ts';
import { showTips } from '../showTips.ts';

export class Home2BtnTips extends RoomPart<Nodes<'Home2'>> {
  onQStart(): void {
    this.onClick(this.dd.btnTips, () => showTips(qel.Home2Mgr.getTipsStr()));
    for (const name of ['Home2StartBaoZha', 'Home2BackHome'] as const) this.eventOn(name, this.#show);
    this.#show();
  }
  #show(): void {
    this.dd.btnTips.active = qel.Home2Mgr.isStartBaoZa();
  }
}
