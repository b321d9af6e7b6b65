/*
 * Fills one market's list with a row for each asset and lets the player trade from it. A page
 * fills itself whenever it becomes visible, and ExchangeHallView fills the visible one again after
 * a sale or a new trend. A purchase redraws just its own row, while a sale goes through deals.ts,
 * whose event brings the refresh. Each row also serves as memory, because its nodes still tell
 * what was shown before.
 */
import { animate, type Node, set, settings, to } from '#engine';
import {
  BaseComponent,
  ComFlyMoney,
  LabelUtils,
  Log,
  nodeMap,
  qel,
  Random2DUtils,
  ScrollView2DUtils,
  ViewInfo,
} from '#framework';
import { buy, pricesOf, sell } from './deals.ts';
import { ExchangeHallTradeType } from './ExchangeHallConst.ts';
import type { Asset } from './ExchangeHallMgr.ts';

/** The assets of one market, each with the button that buys or sells it. */
export class TradeTypeScrollView extends BaseComponent {
  static settings = settings('pageType');
  pageType: number = ExchangeHallTradeType.None;

  setPageType(type: number): void {
    this.pageType = type;
  }
  getPageType(): number {
    return this.pageType;
  }
  onEnable(): void {
    this.initScrollView();
  }

  initScrollView(): void {
    const assets = qel.ExchangeHallTableCtrl.getEHTypeListByType(this.pageType);
    // all are copied before the first is filled: a row remembers whether it showed a holding
    ScrollView2DUtils.loadContent(this.getC('content')!, assets);
    for (const [i, { id, icon, name }] of assets.entries()) {
      // Rows and assets are matched by index, so an asset that is skipped below must still have
      // its row.
      const row = this.getC('content')!.children[i];
      const asset = qel.ExchangeHallMgr.getExchangeHallListDataById(id);
      if (!asset) {
        Log.error('TradeTypeScrollView currData == null,config.id = ', id);
        continue;
      }
      row.name = `asset${id}`;
      if (icon) qel.IconMgr.loadExchangeHallIcon(nodeMap(row).sprIcon, icon);
      LabelUtils.setString(nodeMap(row).labName, name);
      // The button keeps this copy, so a trade is made at the price on display even if a new trend
      // changes the stored record.
      this.#show(row, { ...asset });
    }
  }

  #show(row: Node, asset: Asset): void {
    const dd = nodeMap(row);
    const { now, paid } = pricesOf(asset);
    LabelUtils.setString(dd.labCost1, now.formatString());
    LabelUtils.setString(dd.labCost2, paid.formatString());
    // Has to run before the next line overwrites nodeHeld: shown as held but no longer owned means
    // it was just sold, and only then do coins fly.
    if (dd.nodeHeld.active && !asset.isHas)
      this.getComponent(ComFlyMoney)!.playFlyMoneyAnim(dd.btnSell.worldPosition, { radius: 50, maxRadius: 110 });
    dd.nodeHeld.active = dd.labStr1.active = dd.labCost1.active = !!asset.isHas;
    // The comparison gives -1, 0 or 1 for a price below, equal to or above what was paid, and i -
    // 1 maps these to loss, even and gain.
    for (const [i, look] of [dd.sprLoss, dd.sprEven, dd.sprGain].entries()) look.active = i - 1 === now.warNum(paid);

    const buttons = [dd.btnLowBuy, dd.btnBuy, dd.btnSell, dd.btnHightSell];
    // Held adds 2 and a rising market adds 1: an unbought asset in a rising market gives 1,
    // btnBuy, and a held one in a falling market gives 2, btnSell.
    const shown = (asset.isHas ? 2 : 0) + Number(qel.ExchangeHallMgr.isCurrEHPercentMoreThan100(this.pageType));
    for (const [i, button] of buttons.entries()) button.active = i === shown;
    this.onClick(buttons[shown], () => (asset.isHas ? this.#sell(asset) : this.#buy(row, asset)));
  }

  #buy(row: Node, asset: Asset): void {
    // When the gold doesn't suffice, the row and its button stay as they are.
    if (!buy(asset)) return;
    this.#show(row, { ...asset, isHas: 1 });
    qel.AudioCtrl.playSound('soundRight');
    animate(nodeMap(row).sprIcon, set({ scale: 1.5 }), to(0.35, { scale: 1 }, 'backOut'));
  }
  #sell(asset: Asset): void {
    const info = qel.ExchangeHallMgr.getExchangeHallSellOutRandomMarkup();
    // A chance of 0 never brings the rich buyer, and anything above 100 always does. When he
    // comes, nothing is sold until his popup is answered.
    if (Random2DUtils.randInt(0, 100) >= info[0]) sell(asset);
    else qel.PopupLemb.showView(ViewInfo.ExchangeHallSellOutView, { info, list: asset });
  }
}
