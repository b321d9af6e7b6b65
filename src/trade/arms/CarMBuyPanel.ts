/*
 * Shows the picture and current price of one base and asks the manager to buy it, closing on
 * refusal or once the purchase is reported.
 */
import { animate, type Node, RichText, to } from '#engine';
import { BaseComponent, qel } from '#framework';
import { ShowInterstitialAd2 } from '#host';
import { showPicture } from './workshop.ts';

const run = (colour: string, text: string) => `<color=${colour}><b>${text}</b></color>`;

/** Asks before a base is bought. */
export class CarMBuyPanel extends BaseComponent {
  declare dd: Nodes<'CarMBuyPanel'>;

  #pos = 1;

  initialize(_node: Node, pos: number): void {
    this.#pos = pos;
  }
  fload(): void {
    this.autoSearchNode();
    // Picture and price both depend on the position handed to initialize.
    showPicture(this.dd.sprIcon, `ui/${this.#pos}`);
    this.#showPrice();
    this.dd.pnlMain.scale = 0.7;
    animate(this.dd.pnlMain, to(0.2, { scale: 1 }, 'backOut'));
  }
  onStart(): void {
    ShowInterstitialAd2();
    // The click itself does not close the panel: if the Gold is short no success event comes, and
    // the question stays open.
    this.onClick(this.dd.btnOk, () => qel.CarModifyMgr.requireBuyCar(this.#pos));
    this.onClick(this.dd.btnNo, this.removeSelf);
    this.eventOn('CarModifyBuyCarSucc', this.removeSelf);
    // a video that answers late changes the price
    this.eventOn('CarModifyFreshCarSucc', this.#showPrice);
  }

  #showPrice(): void {
    // Read from the manager each time, since a refresh replaces the offer.
    const price = qel.CarModifyMgr.getPriceByPos(this.#pos).formatString();
    this.dd.labDesc.getComponent(RichText)!.text =
      run('#FFFFFF', '组装武器') + run('#77E865', price) + run('#FFFFFF', '/次');
  }
}
