/*
 * Lays the store manager's current goods on the shelf and sends a tap on one to the buying popup.
 * The purchase is made over there, and this screen learns of it by an event: it then lets the
 * tapped icon fly, cheers up the shopkeeper and fills the shelf again. #chosen links the two
 * halves, being set by the tap and read when the event arrives.
 */
import { animate, copy, type Node, Particles, parallel, set, to } from '#engine';
import { TrackSkeleton } from '#engine/skeleton';
import {
  BasePopup,
  GuideConst,
  Item2DUtils,
  ItemConst,
  LabelUtils,
  nodeMap,
  PriceTag,
  qel,
  ScrollView2DUtils,
  Sprite2DUtils,
  TipsUtils,
  ViewInfo,
} from '#framework';
import { AdConst, watchVideo } from '#host';
import { type Good, priceOf } from '../economy/StoreMgr.ts';

/** The corner shop: nine goods, and a new delivery for a video. */
export class StoreView extends BasePopup {
  declare dd: Nodes<'StoreView'>;

  /** The picture of the good that was tapped last. */
  #chosen: Node | null = null;

  fload(): void {
    this.autoSearchNode();
    this.dd.nodeTalk.opacity = 0;
  }
  onStart(): void {
    this.onClick(this.dd.btnClose, () => {
      this.emit('GuideClickGuideBtnWithID', GuideConst.ID.G207);
      this.closeSelf();
    });
    this.onClick(this.dd.btnRefresh, () =>
      watchVideo(AdConst.Type.StoreRefresh, () => qel.StoreMgr.requireUpdateGoodList(true)),
    );
    this.eventOn('StoreUpdateItemInfo', this.#fill);
    this.eventOn('StoreBuyGoodsSuccess', () => {
      // Copied before #fill runs, which greys the icon of a good that has just sold out.
      if (this.#chosen) this.#pack(this.#chosen);
      this.#thank();
      this.#fill();
    });
    this.#fill();
  }
  /**
   * fload has made the talk node invisible; it fades in and out again once the screen is
   * displayed.
   */
  onDisplay(): void {
    animate(this.dd.nodeTalk, to(0.12, { opacity: 255 }), 6, to(0.2, { opacity: 0 }));
  }

  #fill(): void {
    ScrollView2DUtils.loadContent(this.dd.content, qel.StoreMgr.getCurrGoodList(), (cell, good) =>
      this.#show(cell, good),
    );
  }
  #show(cell: Node, good: Good): void {
    const { sprIcon, labName, labPrice, nodePrice, sprSoldOut } = nodeMap(cell);
    const name = Item2DUtils.getName(good.id);
    qel.IconMgr.loadItemIcon(sprIcon, good.id);
    LabelUtils.setString(labName, name);
    LabelUtils.setString(labPrice, priceOf(good).formatString());
    cell.getComponentInChildren(PriceTag)!.enough = qel.StoreMgr.isEnoughtBuy(good);
    sprSoldOut.active = good.times <= 0;
    nodePrice.active = !sprSoldOut.active;
    Sprite2DUtils.setGray(sprIcon, sprSoldOut.active);
    this.onClick(cell, () => {
      // The node is kept and not the good, because #pack needs its picture and its place.
      this.#chosen = sprIcon;
      if (good.times <= 0) TipsUtils.showTips(`物品${name}已售空`);
      else qel.PopupLemb.showView(ViewInfo.StoreBuyGoodView, good);
    });
    // Runs at every filling of the shelf that includes this item, not just at the opening.
    if (good.id === ItemConst.ItemId.LightGlass)
      qel.GuideConditionMgr.playGuidePlotFixLightClickStoreViewWithBuyLight(sprIcon);
  }

  /** What was bought jumps off its shelf, up over the counter and into the basket. */
  #pack(icon: Node): void {
    const { pnlMain, sprBasket, burst } = this.dd;
    // A copy flies, so the cell keeps its own icon, and under pnlMain it moves independently of
    // the list.
    const thing = pnlMain.addChild(copy(icon));
    // The parents differ, so the icon's place is translated from world coordinates into those of
    // pnlMain.
    thing.position = pnlMain.toLocal(icon.worldPosition);
    const { x, y } = pnlMain.toLocal(burst.worldPosition);
    // First a hop of 20 upwards while growing to 1.9, then three movements at once. Since x and y
    // are eased apart from each other, the path bends into a curve.
    animate(
      thing,
      to(0.35, { y: thing.y + 20, scale: 1.9 }, 'backOut'),
      parallel(to(0.5, { x, angle: -25 }), to(0.5, { y }, 'backOut'), to(0.5, { scale: 0.5 }, 'quadIn')),
      () => {
        thing.destroy();
        burst.getComponent(Particles)!.restart();
        animate(sprBasket, set({ scale: 1.25 }), to(0.3, { scale: 1 }, 'backOut'));
      },
    );
  }
  #thank(): void {
    this.dd.shopkeeper.getComponent(TrackSkeleton)!.interject('happy');
  }
}
