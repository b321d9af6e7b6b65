/*
 * Lets the player choose how many of one good to buy, and shows the total price. The buttons go
 * through #choose, which keeps the amount in range and moves the slider; the slider, already in
 * its place, calls #show directly. #show records the amount that #buy later uses.
 */
import { Slider } from '#engine';
import { BasePopup, Item2DUtils, LabelUtils, Log, PriceTag, qel } from '#framework';
import { type Good, priceOf } from '../economy/StoreMgr.ts';

/** How many of a good, and what they cost together. */
export class StoreBuyGoodView extends BasePopup<Good> {
  declare dd: Nodes<'StoreBuyGoodView'>;
  #amount = 1;

  fload(): void {
    this.autoSearchNode();
  }
  onStart(): void {
    const { args: good, dd } = this;
    qel.IconMgr.loadItemIcon(dd.sprIcon, good.id);
    LabelUtils.setString(dd.labName, Item2DUtils.getName(good.id));
    LabelUtils.setString(dd.labUnitPrice, priceOf(good).formatString());
    dd.nodeBar.active = good.times > 1;
    this.onClick(dd.btnSub, () => this.#choose(this.#amount - 1));
    this.onClick(dd.btnAdd, () => this.#choose(this.#amount + 1));
    // With 5 in stock, a progress of 0.5 gives 1 + round(0.5 * 4) = 3.
    dd.slider.on('slide', ({ progress }: Slider) => this.#show(1 + Math.round(progress * (good.times - 1))), this);
    this.onClick(dd.btnBuy, this.#buy);
    this.#choose(1);
  }

  #choose(amount: number): void {
    const { times } = this.args;
    // The lower bound wins: with none left, min(0, 1) is 0 and the amount becomes 1, which #buy
    // then refuses.
    this.#show(Math.max(1, Math.min(times, amount)));
    // The slider's formula turned round: 3 out of 5 stands at 2 / 4 = 0.5. A single piece would
    // mean dividing by 0.
    this.dd.slider.getComponent(Slider)!.progress = times > 1 ? (this.#amount - 1) / (times - 1) : 0;
  }
  #show(amount: number): void {
    const { labAmount, labPrice, btnBuy } = this.dd;
    const price = priceOf(this.args, amount);
    this.#amount = amount;
    LabelUtils.setString(labAmount, amount);
    LabelUtils.setString(labPrice, price.formatString());
    btnBuy.getComponentInChildren(PriceTag)!.enough = qel.ItemGameMgr.isItemEngouht(this.args.type, price);
  }

  #buy(): void {
    if (this.args.times <= 0) return Log.error('StoreBuyGoodView 数量不足');
    if (!qel.StoreMgr.isEnoughtBuyAndNotify(this.args, this.#amount)) return;
    qel.StoreMgr.requireBuyGoods(this.args, this.#amount);
    this.closeSelf();
  }
}
