/*
 * Puts the antiques on their stands, keeps one slot selected and sells it. Stock, prices and sold
 * signs are read from the manager, and events trigger the redraw after a refill or a change in the
 * bag. A purchase takes the price first and then marks the slot as sold; the event from that
 * closes the shop and opens the appraisal.
 */
import { animate, set, to } from '#engine';
import { BaseComponent, LabelUtils, Log, PriceTag, qel, ViewInfo, WEvent } from '#framework';
import { OldStuff, OldStuffSelectUtils } from './OldStuff.ts';
import { slots } from './OldStuffMgr.ts';
import type { OldStuffView } from './OldStuffView.ts';

type Slot = (typeof slots)[number];

const idAt = (slot: Slot): number | null => qel.OldStuffMgr.getStuffInfoList()[slot]?.id ?? null;

/** The three antiques on offer, each with its price. */
export class OldStuffSelectView extends BaseComponent {
  declare dd: Nodes<'OldStuffSelectView'>;

  #view!: OldStuffView;
  #selected?: Slot;

  initialize(view: OldStuffView): void {
    this.#view = view;
    this.autoSearchNode();
    const { dd } = this;
    // Slot 0 is a valid answer, hence the comparison with undefined below.
    const first = slots.find(idAt);
    if (first === undefined) Log.error('OldStuffSelectView 货架上没有古董');
    else this.#select(first);
    // Comes after the selection, because each antique that finishes loading asks whether its slot
    // is the selected one.
    this.#stock();

    const areas = [dd.btnSelectStuff1, dd.btnSelectStuff2, dd.btnSelectStuff3];
    for (const slot of slots) {
      this.onClick(areas[slot], () => this.#select(slot));
      // The buy button also selects, and an empty slot stops the purchase there.
      this.onClick(dd[`stuffBtn${slot}`], () => this.#select(slot) && this.#buy(slot));
    }
    this.eventOn(WEvent.OldStuffRefreshOldStuff, this.#stock);
    // Gold may come or go while the shop is open, which changes what is affordable.
    this.eventOn(WEvent.BagItemBNChange, this.#showPrices);
    this.eventOn(WEvent.OldStuffSelectOldStuff, () => {
      this.#view.closeSelf();
      qel.PopupLemb.showView(ViewInfo.OldStuffCheckUpView);
    });
  }

  #stock(): void {
    this.#showPrices();
    for (const slot of slots) {
      const id = idAt(slot);
      this.dd[`stuffPos${slot}`].destroyAllChildren();
      if (id) this.#place(slot, id);
    }
  }
  #place(slot: Slot, id: number): void {
    const stand = this.dd[`stuffPos${slot}`];
    OldStuffSelectUtils.loadOldStuffById(
      id,
      (node, stuff) => {
        // another refill may have come while it loaded
        if (id !== idAt(slot)) return node.destroy();
        // Two quick refills can draw the same id for this slot; both loads then pass the check
        // above, and the later one replaces the earlier.
        stand.destroyAllChildren();
        stuff.setScale(0.498);
        stuff.showOutLine(slot === this.#selected);
        stuff.setCententIsBottom(true);
        stand.addChild(node);
        // The stands pop up one after another, at 0, 0.06 and 0.12 seconds.
        animate(stand, set({ scale: 0 }), slot * 0.06, to(0.3, { scale: 1 }, 'backOut'));
        this.#announce();
      },
      this,
    );
  }
  #showPrices(): void {
    for (const slot of slots) {
      const button = this.dd[`stuffBtn${slot}`];
      button.active = !!idAt(slot);
      this.dd[`sprSold${slot}`].active = !button.active;
      LabelUtils.setString(button.find('Label')!, qel.OldStuffMgr.getStuffBuyPriceByIndex(slot).formatString());
      button.getComponentInChildren(PriceTag)!.enough = qel.OldStuffMgr.canAfford(slot);
    }
  }

  /** Answers whether anything stands there. */
  #select(slot: Slot): boolean {
    if (!idAt(slot)) {
      Log.warn('OldStuffSelectView 这个位置没有古董', slot + 1);
      return false;
    }
    this.#selected = slot;
    for (const own of slots) this.dd[`stuffPos${own}`].getComponentInChildren(OldStuff)?.showOutLineNow(own === slot);
    animate(this.dd[`stuffPos${slot}`], to(0.08, { angle: 6 }), to(0.3, { angle: 0 }, 'backOut'));
    this.#announce();
    return true;
  }
  #announce(): void {
    // Listeners count slots from 1; with nothing selected they get 1.
    this.emit(WEvent.OldStuffSelectOldStuffInfo, (this.#selected ?? 0) + 1);
  }
  #buy(slot: Slot): void {
    const shop = qel.OldStuffMgr;
    if (!shop.canAfford(slot)) return this.emit(WEvent.GoldNotEnough);
    shop.requireRemoveGold(shop.getStuffBuyPriceByIndex(slot));
    shop.requireSelectOldStuff(slot);
  }
}
