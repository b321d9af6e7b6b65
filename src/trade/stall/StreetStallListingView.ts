/*
 * Shows one good with its amount and price. It lists nothing itself: btnListing emits the good's
 * id, and the stall view puts it on the selected grid.
 */
import type { ItemRow } from '#data';
import { BagDataMgr, BasePopup, LabelUtils, Log, qel, ViewInfo } from '#framework';

/** One good, before it goes on the selected grid. Either way out leads back to the stall. */
export class StreetStallListingView extends BasePopup<{ data: ItemRow }> {
  declare dd: Nodes<'StreetStallListingView'>;

  onStart(): void {
    this.autoSearchNode();
    const { dd } = this;
    const { id, name } = this.args.data;
    qel.IconMgr.loadItemIcon(dd.sprIcon, id);
    LabelUtils.setString(dd.labName, name);
    LabelUtils.setString(dd.labAmount, qel.ItemGameMgr.getItemAmount(id).formatString(1));
    LabelUtils.setString(dd.labCost, BagDataMgr.getItemPrice(id).formatString(1));
    this.onClick(dd.btnClose, this.#close);
    this.onClick(dd.btnListing, () => {
      Log.log('StreetStallListingView 上货 ', name);
      // Goes out before #close, whose null event refills the store list, so that the good just
      // listed is missing there.
      this.emit('StreetStallConstListingOfitems', id);
      this.#close();
    });
  }

  #close(): void {
    // The popup closes in a later step; until then a second tap would emit again.
    this.node.isTouchable = false;
    this.emit('StreetStallConstSelectStoreProp', null);
    qel.PopupLemb.closeView(ViewInfo.StreetStallStoreView);
    this.scheduleOnce(() => this.closeSelf());
  }
}
