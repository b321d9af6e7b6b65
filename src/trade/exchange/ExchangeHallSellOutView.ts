import { BasePopup, LabelUtils, qel, Random2DUtils, SysCostSysName } from '#framework';
import { AdConst, watchVideo } from '#host';
import { sell } from './deals.ts';
import type { Asset } from './ExchangeHallMgr.ts';

interface Offer {
  info?: [chance: number, low: number, high: number];
  /** What is being sold, at the price of that moment. */
  list: Asset;
}

/** A rich buyer cuts in on a sale, and pays more for a video. */
export class ExchangeHallSellOutView extends BasePopup<Offer> {
  declare dd: Nodes<'ExchangeHallSellOutView'>;
  #isOver = false;

  onStart(): void {
    this.autoSearchNode();
    const { dd } = this;
    const [, low, high] = this.args.info ?? qel.ExchangeHallMgr.getExchangeHallSellOutRandomMarkup();
    const markup = Random2DUtils.randInt(low, high);
    LabelUtils.setString(dd.labContent, `${markup}%`);
    qel.IconMgr.loadExchangeHallIcon(dd.sprIcon, qel.ExchangeHallTableCtrl.getEHTIconNameById(this.args.list.id));
    this.onClick(dd.btnCancel, () => this.#sell(0));
    this.onClick(dd.btnVideo, () => watchVideo(AdConst.Type.ExchangeHallRaiseIncome, () => this.#sell(markup)));
  }

  /** A video may answer after the other button has sold it. */
  #sell(markup: number): void {
    if (this.#isOver) return;
    this.#isOver = true;
    sell(this.args.list, markup, qel.SysCostMgr.getSysOutputItemId(SysCostSysName.ExchangeHall));
    this.closeSelf();
  }
}
