/*
 * Lays out the street: which door opens which view, which bubbles pay, and when the collector
 * stands there. Doors go to the base class with a gate key and a callback, bubbles as small
 * objects whose functions read the current state when called. Income events refresh the bubbles or
 * send money flying; events about tasks, conditions and goods bind the collector again.
 */
import { GuideConst, qel, TipsUtils, ViewInfo, type ViewKey, WEvent } from '#framework';
import { type Bubble, MapPlace } from './MapPlace.ts';

/** The companies of the street by the names of their bubbles. */
const companies = {
  Fish: 'FishView',
  UnderWater: 'UnderWaterView',
  Circle: 'ThrowCircleView',
  FixCar: 'FixCarView',
  Market: 'MarketView',
};

/**
 * Gives back an opener instead of opening at once, which is why doors with more to do call the
 * result themselves.
 */
const show = (name: ViewKey) => () => qel.PopupLemb.showView(ViewInfo[name]);

/** The snowed-in street with its ten doors. */
export class HallOutsideView extends MapPlace {
  declare dd: Nodes<'HallOutsideView'>;

  onStart(): void {
    super.onStart();
    for (const name of ['CompanySecIncomeEvent.RefreshSecIncome', 'CompanySecIncomeEvent.GetSecIncome'] as const)
      this.eventOn(name, this.refreshBubbles);
    this.eventOn('SecIncomeEventAcceptTotalSecIncome', viewName => {
      // For 'FishView' this finds the pair ['Fish', 'FishView'], and the money flies from
      // btnFishSecIncome. A view outside the table finds nothing and is passed over.
      const paid = Object.entries(companies).find(([, own]) => own === viewName);
      // the factory also pays indoors, while the street is hidden
      if (paid && this.node.activeInHierarchy)
        this.emit(WEvent.HallTopUIFlyMoney, this.getC(`btn${paid[0]}SecIncome`)!);
    });
    for (const name of [
      'MainTaskAcceptMainTask',
      'MainTaskNextTask',
      // the gate has just shown the door again
      WEvent.ConditionChange,
      'ShoppingListRefresh',
      'NPCCollectUploadItem',
    ] as const)
      this.eventOn(name, this.#bindCollector);
  }

  bindDoors(): void {
    this.#bindCollector();
    this.bindDoor(this.dd.btnRubbish, 'RubbishView', show('RubbishView'));
    this.bindDoor(this.dd.btnStore, 'StoreView', () => {
      show('StoreView')();
      this.emit('GuideClickGuideBtnWithID', GuideConst.ID.G204);
    });
    this.bindDoor(this.dd.btnHunting, 'HuntingView', show('HuntingView'));
    this.bindDoor(this.dd.btnFish, 'FishView', show('FishView'));
    this.bindDoor(this.dd.btnGameList, 'MarketView', show('MarketView'));
    this.bindDoor(this.dd.btnUnderWater, 'UnderWaterView', show('UnderWaterView'));
    // The guide hears of this tap before the view is shown; at the store it is the other way
    // round.
    this.bindDoor(this.dd.btnStreetStall, 'StreetStallView', () => {
      this.emit('GuideClickGuideBtnWithID', GuideConst.ID.G304, this.dd.btnStreetStall);
      show('StreetStallView')();
    });
    this.bindDoor(this.dd.btnCircle, 'ThrowCircleView', show('ThrowCircleView'));
    // Gate key and view differ here: FixCarView is what the door is bound to, CarMSelectView is
    // what it shows.
    this.bindDoor(this.dd.btnFixCar, 'FixCarView', show('CarMSelectView'));
  }

  bubbles(): Bubble[] {
    return Object.entries(companies).map(([of, viewName]) => ({
      of,
      pot: () => qel.SecIncomeMgr.getTotalSecIncome(viewName),
      collect: () => qel.SecIncomeMgr.requireAcceptTotalSecIncome(viewName),
      isOwned: () => qel.BuyCompanyMgr.hadBuyCompany(viewName),
    }));
  }

  /** The collector comes with the fifth task and later only when there is something to collect. */
  #bindCollector(): void {
    // Without a current task the number is 0 and the collector stays away. Tasks 5, 6 and 7 bring
    // him in any case; from 8 on a needed item must be there.
    const task = qel.MainTaskMgr.getCurrMainTaskId() ?? 0;
    const button = this.dd.btnNPCCollect;
    button.active = task >= 5 && (task <= 7 || qel.NPCCollectMgr.hasNeededItem());
    if (!button.active) return;
    this.bindDoor(this.dd.btnNPCCollect, 'NPCCollectView', () => {
      // Asked again at the tap, since during tasks 5 to 7 the button can stand there with nothing
      // to collect.
      if (!qel.NPCCollectMgr.hasNeededItem()) return TipsUtils.showTips('现在没有需要收购的货物');
      qel.NPCCollectMgr.setBtNPCClick(true);
      show('NPCCollectView')();
    });
  }
}
