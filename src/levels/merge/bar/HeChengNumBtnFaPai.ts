/*
 * Shows what the next deal costs and whether the player can pay it, working both out afresh at
 * each event that may change them.
 */
import { BaseComponent, LabelUtils, qel, WEvent } from '#framework';
import { ComposeNumberEvent } from '../ComposeNumberEvent.ts';

const colors = { enough: 0xffffff, short: 0xff9c8a };

/** The price on the deal button; red while the player hasn't that much. */
export class HeChengNumBtnFaPai extends BaseComponent {
  declare dd: Nodes<'HeChengNumBtnFaPai'>;

  fload(): void {
    this.autoSearchNode();
    qel.IconMgr.loadItemIcon(this.dd.costIcon, qel.ComposeNumberSingleton.getSubLevelCost().id);
    // The price hangs on the score, its colour on the bag as well, hence two events for one
    // method.
    this.eventOn(ComposeNumberEvent.ComposeNumberUpdateLevelState, this.#showPrice);
    this.eventOn(WEvent.BagItemBNChange, this.#showPrice);
    this.#showPrice();
  }
  #showPrice(): void {
    const { id, price } = qel.ComposeNumberSingleton.getSubLevelCost();
    LabelUtils.setString(this.dd.labCost, price.formatString());
    this.dd.labCost.color = qel.ComposeNumberMgr.isEnoughtItemToBuy(id, price) ? colors.enough : colors.short;
  }
}
