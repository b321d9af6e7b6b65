import { animate, type Node, to } from '#engine';
import {
  BasePopup,
  Item2DUtils,
  ItemConst,
  LabelUtils,
  nodeMap,
  PriceTag,
  qel,
  ScrollView2DUtils,
  TipsUtils,
  ViewInfo,
} from '#framework';
import { AdConst, watchVideo } from '#host';
import { type Good, priceOf } from '../economy/StoreMgr.ts';

const guideStep = 207;

/** The corner shop: nine goods, and a new delivery for a video. */
export class StoreView extends BasePopup {
  fload(): void {
    this.autoSearchNode();
    this.dd.nodeTalk.opacity = 0;
  }
  onStart(): void {
    this.onClick(this.dd.btnClose, () => {
      this.emit('GuideClickGuideBtnWithID', guideStep);
      this.closeSelf();
    });
    this.onClick(this.dd.btnRefresh, () =>
      watchVideo(AdConst.Type.StoreRefresh, () => qel.StoreMgr.requireUpdateGoodList(true)),
    );
    this.eventOn('StoreUpdateItemInfo', this.#fill);
    this.eventOn('StoreBuyGoodsSuccess', this.#fill);
    this.#fill();
  }
  onDisplay(): void {
    animate(this.dd.nodeTalk, to(0.12, { opacity: 255 }), 6, to(0.2, { opacity: 0 }));
  }

  #fill(): void {
    ScrollView2DUtils.loadContent(this.dd.content, qel.StoreMgr.getCurrGoodList(), (cell, good) =>
      this.#show(cell, good),
    );
  }
  #show(cell: Node, good: Good): void {
    const { sprIcon, labName, labPrice, sprSoldOut } = nodeMap(cell);
    const name = Item2DUtils.getName(good.id);
    qel.IconMgr.loadItemIcon(sprIcon, good.id);
    LabelUtils.setString(labName, name);
    LabelUtils.setString(labPrice, priceOf(good).formatString());
    cell.getComponentInChildren(PriceTag)!.enough = qel.StoreMgr.isEnoughtBuy(good);
    sprSoldOut.active = good.times <= 0;
    this.onClick(cell, () => {
      if (good.times <= 0) TipsUtils.showTips(`物品${name}已售空`);
      else qel.PopupLemb.showView(ViewInfo.StoreBuyGoodView, good);
    });
    if (good.id === ItemConst.ItemId.LightGlass)
      qel.GuideConditionMgr.playGuidePlotFixLightClickStoreViewWithBuyLight(sprIcon);
  }
}
