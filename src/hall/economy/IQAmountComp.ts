import { BaseComponent, LabelUtils, qel } from '#framework';
import { IQEvent } from './IQMgr.ts';

/** A label with the player's prestige. */
export class IQAmountComp extends BaseComponent {
  onStart(): void {
    this.#refresh();
    this.eventOn(IQEvent.IQChange, this.#refresh);
  }
  #refresh(): void {
    LabelUtils.setString(this.node, qel.IQMgr.getIQ());
  }
}
