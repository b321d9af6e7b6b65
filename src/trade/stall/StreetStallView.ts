/*
 * Ties the stall together: draws the grids, ticks the street once a second and turns taps, events
 * and videos into calls on StreetStallDataMgr. A listing arrives as StreetStallConstListingOfitems
 * for the grid selected before; a tap on a grid or a customer goes through #serve, where a sale
 * needs somebody who is asking. Once goods or prices have changed, #refresh has to run, since the
 * data does not redraw anything by itself. A video can answer after the view is gone, so its
 * reward changes the data in any case and touches nodes only while isValid holds.
 */
import { type Node, settings } from '#engine';
import { TrackSkeleton } from '#engine/skeleton';
import {
  BasePopup,
  ComFlyMoney,
  GuideConst,
  Item2DUtils,
  ItemConst,
  Loader2DUtils,
  qel,
  TipsUtils,
  WEvent,
} from '#framework';
import { AdConst } from '#host';
import type { ComGuideClickExtendPos } from '#story/guide/widgets/ComGuideClick.ts';
import { ComStreetStallPropItem } from './ComStreetStallPropItem.ts';
import { ComStreetStallRole } from './ComStreetStallRole.ts';
import { type Prefab, StreetStallRoleCtrl } from './StreetStallRoleCtrl.ts';

const { Gold, Vase } = ItemConst.ItemId;
/** The stall opens without waiting for these customers. */
const latecomers = ['baozugong', 'qingWa', 'popo'];

/** The stall: six grids of goods, and a street full of people who may want them. */
export class StreetStallView extends BasePopup {
  static settings = settings({ roleArr: 'prefab', korvin: 'prefab' });
  declare dd: Nodes<'StreetStallView'>;
  roleArr: Prefab[] = [];
  korvin!: Prefab;

  readonly #customers = new StreetStallRoleCtrl();
  #grids!: ComStreetStallPropItem;
  /** Seconds until people come even to an empty stall. */
  #quietSeconds = 3;
  /**
   * Falls with the first demand of the visit, whatever good it is for.
   */
  #isFirstDemand = true;

  fload(): void {
    this.autoSearchNode();
    // a late video may have brought the goods of the last visit back
    if (!qel.StreetStallDataMgr.getItemIdArrOnStore().length) qel.StreetStallDataMgr.initStreetStallData();
  }
  onStart(): void {
    const { dd, roleArr, korvin } = this;
    this.#grids = dd.propItem.getComponent(ComStreetStallPropItem)!;
    this.#refresh();
    this.eventOn('StreetStallConstListingOfitems', this.#list);
    this.eventOn('StreetStallConstGridsChange', this.#refresh);
    this.eventOn('StreetStallConstClickSellItem', this.#serve);
    this.eventOn('StreetStallConstSellAllItem', this.#clearOut);
    this.eventOn('StreetStallConstRoleSendDemand', this.#offerGuide);
    this.eventOn('StreetStallConstRoleSendDemand', this.#greet);
    this.onClick(dd.btnAddPrice, this.#raisePrices);
    this.onClick(dd.btnSellAll, this.#sellListed);
    this.onClick(dd.btnClose, () => {
      this.closeSelf();
      this.emit('GuideClickGuideBtnWithID', GuideConst.ID.G307);
    });
    // The controller gets the roleArr of this view itself, not a copy, so prefabs pushed later
    // take part in its draw.
    this.#customers.initRoleCtrl({ roleArr, korvin, layers: dd.roleLayer.children });
    this.schedule(() => this.#tick(), 1);
    for (const name of latecomers) this.scheduleOnce(() => this.#invite(name), 1.2);
  }
  onDestroy(): void {
    this.#customers.destroy();
    // Bares the grids for the next visit. A video still unanswered holds on to the old ones.
    qel.StreetStallDataMgr.initStreetStallData();
  }

  #tick(): void {
    // With goods listed, the street starts on this very tick. Since the count only falls, it also
    // goes on after the grids have become empty.
    if (qel.StreetStallDataMgr.getItemIdArrOnStore().length) this.#quietSeconds = 0;
    // Lowered before the test: at an empty stall 3 becomes 2, 1 and 0, so the third tick brings
    // the first people.
    if (--this.#quietSeconds <= 0) this.#customers.requireCreateRole();
  }
  #invite(name: string): void {
    const add = (prefab: Prefab) => {
      // Has to come first, as makeAddNewRole looks up the prefab's place in this array.
      this.roleArr.push(prefab);
      this.#customers.makeAddNewRole(prefab);
    };
    Loader2DUtils.loadPrefabSuc('Animation', `StreetStall/Prefab/${name}`, add, this);
  }
  /** The keeper turns to somebody who waits. */
  #greet(): void {
    const waiting = this.dd.roleLayer.getComponentsInChildren(ComStreetStallRole).find(role => role.isShowingBubble());
    if (waiting) this.dd.keeper.scaleX = waiting.node.scaleX;
  }
  #offerGuide(itemId: number): void {
    const isDue = this.#isFirstDemand && itemId === Vase && !qel.GuideCtrl.isFinisedGuide(GuideConst.ID.G306);
    // Cleared even when the guide is not due: if the first customer wants something else, the hand
    // stays away for the rest of the visit.
    this.#isFirstDemand = false;
    if (!isDue) return;
    const label = this.#grids.getNameLabel(qel.StreetStallDataMgr.getGridIndexByItemId(itemId)!);
    qel.GuideConditionMgr.playStreeStallClickSellGood(label.worldPosition);
  }

  #list(itemId: number): void {
    // Read before requireListingOfitems, which clears the selection; the hop below still needs it.
    const index = qel.StreetStallDataMgr.getSelectGridIndex();
    qel.StreetStallDataMgr.requireListingOfitems(itemId);
    this.#refresh();
    if (index !== null) this.#grids.hop(index);
  }
  #raisePrices(): void {
    // True means that no listed grid has a raise left, or that none is listed, so no video is
    // offered.
    if (qel.StreetStallDataMgr.isCanAddPrice()) return TipsUtils.showTips('当前已经超过了涨价次数');
    qel.StreetStallDataMgr.watchVideo(AdConst.Type.StreetStallChangItemPrice, () => {
      TipsUtils.showTips('摊位货物售价已提升50%');
      qel.StreetStallDataMgr.requireUpdateCurrItemPriceByAd();
      // Goes out even when this view is closed, for a stall opened since then has to redraw as
      // well.
      this.emit('StreetStallConstGridsChange');
      if (!this.isValid) return;
      for (const index of qel.StreetStallDataMgr.getGridMap().keys()) this.#grids.hop(index);
      this.#act('happy');
    });
  }

  #serve(index: number, tapped: ComStreetStallRole | null): void {
    const itemId = qel.StreetStallDataMgr.getGridItemId(index);
    this.#customers.requireFinishedRoleDemand(itemId, tapped, ({ comp }) => {
      // By now the customer has been sent off, so an item that left the bag some other way costs
      // the sale but keeps nobody waiting.
      if (Item2DUtils.isZeroToItemNum(itemId!)) return TipsUtils.showTipsWithAnim('货品已卖完');
      this.#showGain(comp.getSprItemNode());
      qel.StreetStallDataMgr.requireClickSellItem(index);
      // Only after the sale, so that the refresh finds a sold-out good at zero and clears its
      // grid.
      this.#afterSale();
      this.dd.keeper.scaleX = comp.node.scaleX;
      this.#act('give');
      if (itemId === Vase) this.emit('GuideClickGuideBtnWithID', GuideConst.ID.G306);
    });
  }
  #sellListed(): void {
    if (!qel.StreetStallDataMgr.getGoodsStoreListArr().length) return TipsUtils.showTips('当前没有物品可以出售');
    qel.StreetStallDataMgr.watchVideo(AdConst.Type.StreetStallSellAllItem, () =>
      qel.StreetStallDataMgr.requireSellAllGridItem(total => {
        // Lets the open stall clear the grids, even if it is a later one. When a second video
        // finds the goods already gone, the total is 0 and no coins fly.
        this.emit('StreetStallConstGridsChange');
        // a video may outlast the visit
        if (this.isValid && total.sign() > 0) this.#celebrate();
        this.emit('GuideClickGuideBtnWithID', GuideConst.ID.G306);
        this.emit(WEvent.ChatRewardItem, Gold, total);
      }),
    );
  }
  #clearOut(): void {
    // The grids are cleared before the event below makes an open store list refill.
    this.#celebrate();
    this.emit('StreetStallConstSellAllItemFinished');
  }

  #refresh(): void {
    // Sold-out goods have to leave the data before the grids are drawn from it.
    qel.StreetStallDataMgr.updateGridMap();
    this.#grids.fill();
  }
  #afterSale(): void {
    this.#refresh();
    (this.dd.guideLayer.getComponent('ComGuideClickExtendPos') as ComGuideClickExtendPos).hideGuideAnim();
  }
  /** The grids are swept bare. */
  #celebrate(): void {
    this.#afterSale();
    this.#showGain(this.dd.propItem);
    this.#act('happy');
  }
  #showGain({ worldPosition }: Node): void {
    this.getComponent(ComFlyMoney)!.playFlyMoneyAnim(worldPosition, { totalMoneyNum: 12, radius: 100, maxRadius: 120 });
  }
  #act(animation: 'give' | 'happy'): void {
    this.dd.skeKeeper.getComponent(TrackSkeleton)!.interject(animation);
  }
}
