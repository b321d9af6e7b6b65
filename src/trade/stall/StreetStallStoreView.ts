import type { ItemRow } from '#data';
import { animate, type Node, stopAnimations, to } from '#engine';
import { ArrayUtils, BasePopup, qel, ScrollView2DUtils } from '#framework';
import { ComStreetStallStoreItem } from './ComStreetStallStoreItem.ts';

/** The goods that can still be put on the stall, four to a line. */
export class StreetStallStoreView extends BasePopup {
  declare dd: Nodes<'StreetStallStoreView'>;

  /** Which line of the list a node showed last. */
  readonly #shown = new Map<Node, number>();

  fload(): void {
    this.autoSearchNode();
    this.onClick(this.dd.btnClose, () => {
      qel.StreetStallDataMgr.setSelectGridIndex(null);
      this.closeSelf();
    });
  }
  onDisplay(): void {
    this.dd.scrollView.active = true;
    this.#fill();
    this.eventOn('StreetStallConstSelectStoreProp', this.#fill);
    this.eventOn('StreetStallConstSellAllItemFinished', this.#fill);
  }

  #fill(selected: ItemRow | null = null): void {
    const lines = ArrayUtils.splitArray(qel.StreetStallDataMgr.getStoreListArr(), 4) as ItemRow[][];
    this.dd.nodeEmpty.active = !lines.length;
    ScrollView2DUtils.loadAndShowInnerMask(this.dd.scrollView, lines, (line, goods, index) => {
      // a node that is used again must not show another line's goods while it waits
      if (this.#shown.get(line) !== index) line.opacity = 0;
      this.#shown.set(line, index);
      const draw = () => {
        for (const [i, cell] of line.children.filter(child => child.name === 'item').entries())
          cell.getComponent(ComStreetStallStoreItem)!.show(goods[i], goods[i] === selected);
      };
      stopAnimations(line);
      animate(line, 0.02 * index, draw, to(0.1, { opacity: 255 }));
    });
  }
}
