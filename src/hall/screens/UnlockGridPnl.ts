/*
 * Fills a panel with the offer to open one market grid for a number of items, and carries it out
 * when the player agrees. initPnl needs the nodes that fload has found. Both buttons merely hide
 * the node, so the panel can be shown again with another offer.
 */
import { BaseComponent, type GBigNum, Item2DUtils, LabelUtils, qel, tbl } from '#framework';

interface Offer {
  gridId: number;
  itemId: number;
  itemNum: GBigNum;
  unLockFinishedCb?: (() => void) | null;
}

/** Over the market: a stand is opened for some items. */
export class UnlockGridPnl extends BaseComponent {
  declare dd: Nodes<'UnlockGridPnl'>;

  fload(): void {
    this.autoSearchNode();
  }

  initPnl(offer: Offer): void {
    const { itemId, itemNum } = offer;
    const { sprIcon, labDesc, labNum, labDescTips, btnSure, btnClosePnl } = this.dd;
    const needed = itemNum.formatString(2);
    const held = qel.ItemGameMgr.getItemAmount(itemId).formatString(2);
    // The item's own tip comes first, then the general one from the table; with neither, the label
    // stays empty.
    const hint = Item2DUtils.getConfig(itemId)?.tips || tbl.TipsTable.findById('ItemNotEnought')?.word;
    qel.IconMgr.loadItemIcon(sprIcon, itemId);
    LabelUtils.setString(labDesc, `提交 ${Item2DUtils.getName(itemId)} (${held}/${needed})可解锁`);
    LabelUtils.setString(labNum, needed);
    LabelUtils.setString(labDescTips, hint ? `(${hint})` : '');
    this.onClick(btnClosePnl, this.#hide);
    this.onClick(btnSure, () => this.#unlock(offer));
  }

  #unlock({ gridId, itemId, itemNum, unLockFinishedCb }: Offer): void {
    this.#hide();
    // The amount in the text dates from initPnl, so it is checked anew. Too little ends it here,
    // without the callback.
    if (!qel.ItemGameMgr.isItemEngouhtAndNotify(itemId, itemNum)) return;
    qel.MarketMgr.requireUnlockGridWithRes(gridId, itemId, itemNum);
    unLockFinishedCb?.();
  }
  #hide(): void {
    this.node.active = false;
  }
}
