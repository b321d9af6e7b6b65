import type { ItemRow } from '#data';
import { BagDataMgr, ComTouchItemBase, LabelUtils, qel, ViewInfo } from '#framework';

/** From the bottom up; the card's plain back lies under them all. */
const layers = [
  'item',
  'sprNode',
  'sprSelect',
  'sprIcon',
  'sprCostBg',
  'sprCostIcon',
  'labCost',
  'labName',
  'labAmount',
];

/** One good of the list. Its parts stand on the line, so that those of a kind are drawn together. */
export class ComStreetStallStoreItem extends ComTouchItemBase {
  declare dd: Nodes<'ComStreetStallStoreItem'>;

  #good?: ItemRow;

  show(good: ItemRow | undefined, isSelected: boolean): void {
    const { dd } = this;
    if (!dd.sprNode) this.#spread();
    this.#good = good;
    for (const node of Object.values(dd)) node.active = !!good;
    if (!good) return;
    dd.sprSelect.active = isSelected;
    dd.sprBg.active = !isSelected;
    qel.IconMgr.loadItemIcon(dd.sprIcon, good.id);
    LabelUtils.setString(dd.labName, good.name);
    LabelUtils.setString(dd.labAmount, `x${qel.ItemGameMgr.getItemAmount(good.id).formatString(1)}`);
    LabelUtils.setString(dd.labCost, BagDataMgr.getItemPrice(good.id).formatString(1));
  }

  #spread(): void {
    this.autoSearchNode();
    this.filterItemNode(this.node.parent!, this.dd, layers);
    this.onClick(this.dd.sprNode, () => {
      const data = this.#good!;
      this.clickNodeMapWithAnim(this.dd);
      this.emit('StreetStallConstSelectStoreProp', data);
      qel.PopupLemb.show(ViewInfo.StreetStallListingView, { data });
    });
  }
}
