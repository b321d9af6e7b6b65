/*
 * Draws the street stall's grids from `StreetStallDataMgr` and turns taps on them into actions. A
 * tap on a locked grid offers a video, on a filled one it announces a sale, and on an empty one it
 * opens the store. Nothing is kept here, so the owner has to call `fill` when grids, prices or
 * held amounts change.
 */
import { animate, type Node, set, stopAnimations, to } from '#engine';
import { BaseComponent, GuideConst, Item2DUtils, LabelUtils, qel, Sprite2DUtils, ViewInfo } from '#framework';
import { AdConst, watchVideo } from '#host';

/** The six grids. Parts of one kind lie in one layer, so that they are drawn together; grid i has child i of each. */
export class ComStreetStallPropItem extends BaseComponent {
  declare dd: Nodes<'ComStreetStallPropItem'>;

  fload(): void {
    this.autoSearchNode();
    for (const [index, tray] of this.dd.sprBgLayer.children.entries()) this.onClick(tray, () => this.#tap(index));
  }

  fill(): void {
    for (const index of this.dd.sprBgLayer.children.keys()) this.#draw(index);
  }
  getNameLabel(index: number): Node {
    return this.dd.labIconLayer.children[index];
  }
  /** The good on a grid jumps. */
  hop(index: number): void {
    const icon = this.dd.sprIconLayer.children[index];
    // A second tap within the 0.35 seconds starts the jump afresh, where two animations would pull
    // at the same scale.
    stopAnimations(icon);
    animate(icon, set({ scale: 1.4 }), to(0.35, { scale: 1 }, 'backOut'));
  }

  #draw(index: number): void {
    const { dd } = this;
    const { itemId, isUnlock, price } = qel.StreetStallDataMgr.getGridMap()[index];
    const part = (layer: Node) => layer.children[index];
    // Three looks: locked shows the video sign, open and empty the plus, and a filled grid the
    // five parts of its good.
    part(dd.sprVideoLayer).active = !isUnlock;
    part(dd.sprAddLayer).active = isUnlock && !itemId;
    for (const layer of [dd.sprIconLayer, dd.labIconLayer, dd.sprCostBgLayer, dd.sprCostIconLayer, dd.labCostLayer])
      part(layer).active = !!itemId;
    // Takes the old picture away, so it can't show up again when the grid is next filled.
    if (!itemId) return Sprite2DUtils.clear(part(dd.sprIconLayer));
    qel.IconMgr.loadItemIcon(part(dd.sprIconLayer), itemId);
    const held = qel.ItemGameMgr.getItemAmount(itemId).formatString(1);
    LabelUtils.setString(part(dd.labIconLayer), `${Item2DUtils.getName(itemId)}x${held}`);
    LabelUtils.setString(part(dd.labCostLayer), price.formatString(1));
  }

  #tap(index: number): void {
    const stall = qel.StreetStallDataMgr;
    const { itemId, isUnlock } = stall.getGridMap()[index];
    if (!isUnlock)
      return watchVideo(AdConst.Type.StreetStallUnlockGrid, () =>
        stall.requireUnlockGridIndex(index, () => this.emit('StreetStallConstGridsChange')),
      );
    if (itemId) {
      this.hop(index);
      // Null because no customer asked; a customer's bubble sends the same event with himself.
      return this.emit('StreetStallConstClickSellItem', index, null);
    }
    this.emit('GuideClickGuideBtnWithID', GuideConst.ID.G305);
    // Before the store opens, so that the choice is already there for it to read.
    stall.setSelectGridIndex(index);
    qel.PopupLemb.show(ViewInfo.StreetStallStoreView);
  }
}
