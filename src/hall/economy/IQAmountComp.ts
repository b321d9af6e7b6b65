import { BaseComponent, LabelUtils, qel } from '#framework';

/** A label with the player's prestige. */
export class IQAmountComp extends BaseComponent {
  onStart(): void {
    this.#refresh();
    this.eventOn('IQChange', this.#refresh);
  }
  #refresh(): void {
    LabelUtils.setString(this.node, qel.IQMgr.getIQ());
  }
}
