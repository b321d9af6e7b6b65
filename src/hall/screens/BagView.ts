/*
 * Shows the player's items as one scroll list per tab, with a description of the chosen item. The
 * view remembers the open tab and the chosen item id, and a tab click, a change in the bag or the
 * ShowBagItemDesc event each end in #refresh, which redraws from these two. Cells and the
 * description don't call the view: they emit ShowBagItemDesc, with a row to choose an item and
 * without one to close.
 */
import type { ItemRow } from '#data';
import { copy, type Node } from '#engine';
import {
  ArrayUtils,
  BagDataMgr,
  BaseComponent,
  BasePopup,
  ComUtils,
  Item2DUtils,
  ItemConst,
  LabelUtils,
  nodeMap,
  qel,
  ScrollView2DUtils,
  tbl,
  WEvent,
} from '#framework';

declare global {
  interface GameEvents {
    /** Without a row the description closes. */
    ShowBagItemDesc: [row?: ItemRow];
  }
}

const columns = 4;
const rowGap = 10;
const heldAmount = (id: number): string => `x${qel.ItemGameMgr.getItemAmount(id).formatString(1)}`;

/** What the player holds, by tabs. */
export class BagView extends BasePopup {
  declare dd: Nodes<'BagView'>;
  #tab = 0;
  /**
   * -1 means that nothing is chosen.
   */
  #itemId = -1;
  #lists: ComBagTab[] = [];

  onStart(): void {
    this.autoSearchNode();
    const { storeScrollView, ScrollViewLayer } = this.dd;
    this.#lists = ItemConst.BagConfig.map((_, index) => {
      this.onClick(this.getC(`tabBg${index}`), () => {
        this.#tab = index;
        this.#refresh();
      });
      return ComUtils.touch(ScrollViewLayer.addChild(copy(storeScrollView)), ComBagTab);
    });
    // storeScrollView is the pattern for the lists of the tabs and isn't shown itself.
    storeScrollView.active = false;
    this.eventOn(WEvent.BagItemBNChange, this.#refresh);
    this.eventOn('ShowBagItemDesc', row => {
      this.#itemId = row?.id ?? -1;
      this.#refresh();
    });
    this.#refresh();
  }

  #refresh(): void {
    const { description, labEmpty, labHint } = this.dd;
    const chosen = tbl.ItemTable.findById(this.#itemId);
    // The chosen item may have been used up since the last refresh. Then the description closes
    // and the id is reset, so it doesn't reopen by itself when the item comes back.
    description.active = !!chosen && qel.ItemGameMgr.isItemEngouht(chosen.id, 1);
    if (description.active) ComUtils.touch(description, ComBagDescription).initDescriptionInfo(chosen!);
    else this.#itemId = -1;
    this.#lists.forEach((list, index) => {
      list.node.active = index === this.#tab;
    });
    // Only the list of the open tab is filled; the others wait until their tab is clicked, which
    // refreshes too.
    const hasItems = this.#lists[this.#tab].initTabView(this.#itemId, ItemConst.BagConfig[this.#tab].type);
    labEmpty.active = !hasItems;
    labHint.active = hasItems && !description.active;
  }
}

/** The list of one tab. */
class ComBagTab extends BaseComponent {
  /** Answers whether there is anything in it. */
  initTabView(chosenId: number, type: number): boolean {
    const items = Item2DUtils.getItemConfigByTypeWithHasOne(type, 1).sort((a, b) => a.id - b.id);
    const rows = ArrayUtils.splitArray(items, columns) as ItemRow[][];
    // A last row of two items leaves held[2] and held[3] undefined, and initItem hides those
    // cells.
    const fill = (row: Node, held: ItemRow[]) =>
      row.children.forEach((cell, i) => {
        ComUtils.touch(cell, ComBagItem).initItem(held[i], chosenId);
      });
    ScrollView2DUtils.loadAndShowInnerMask(this.node, rows, fill, true, 1.2, rowGap);
    return items.length > 0;
  }
}

class ComBagItem extends BaseComponent {
  /** Without an item the cell is hidden. */
  initItem(row: ItemRow | undefined, chosenId: number): void {
    this.node.active = !!row;
    if (!row) return;
    const { labName, labAmount, sprIcon, sprSelect, sprBg, sprNode } = nodeMap(this.node);
    LabelUtils.setString(labName, row.name);
    LabelUtils.setString(labAmount, heldAmount(row.id));
    sprSelect.active = row.id === chosenId;
    sprBg.active = !sprSelect.active;
    qel.IconMgr.loadItemIcon(sprIcon, row.id);
    this.onClick(sprNode, () => this.emit('ShowBagItemDesc', row));
  }
}

/** What is known about the chosen item. */
class ComBagDescription extends BaseComponent {
  initDescriptionInfo({ id, name }: ItemRow): void {
    const { labName, labAmount, labPrice, sprIcon, btnCloseDesc } = nodeMap(this.node);
    qel.IconMgr.loadItemIcon(sprIcon, id);
    LabelUtils.setString(labName, name);
    LabelUtils.setString(labAmount, heldAmount(id));
    LabelUtils.setString(labPrice, BagDataMgr.getItemPrice(id).formatString(1));
    this.onClick(btnCloseDesc, () => this.emit('ShowBagItemDesc'));
  }
}
