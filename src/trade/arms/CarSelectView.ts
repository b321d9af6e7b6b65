/*
 * Shows the bases on offer and opens a buying panel for the one that is tapped. It holds no stock
 * itself: #fill reads the sold flags and prices from qel.CarModifyMgr at the start and again after
 * each purchase or delivery. A video only sends a request, and the screen changes when the
 * manager's event comes back.
 */
import { type AssetTypes, animate, guarded, make, set, settings, to } from '#engine';
import { TrackSkeleton } from '#engine/skeleton';
import { BasePopup, ComFlyMoney, ItemConst, LabelUtils, Log, qel, ViewInfo, WEvent } from '#framework';
import { AdConst, watchVideo } from '#host';
import { CarMBuyPanel } from './CarMBuyPanel.ts';
import { CarModifyConst } from './CarModifyConst.ts';

const { Positions } = CarModifyConst;

/** The arms factory's counter: four bases to choose from, and a new delivery for a video. */
export class CarSelectView extends BasePopup {
  static settings = settings({ CarMBuyPanelPrefab: 'prefab' });
  declare dd: Nodes<'CarSelectView'>;
  CarMBuyPanelPrefab!: AssetTypes['prefab'];

  fload(): void {
    this.autoSearchNode();
    this.#fill();
  }
  onStart(): void {
    const { dd } = this;
    for (const pos of Positions) this.onClick(dd[`btnCar${pos}`], () => this.#offer(pos));
    this.onClick(dd.btnVideo, () =>
      watchVideo(AdConst.Type.CarModifyRefresh, () =>
        guarded('CarSelectView', () => qel.CarModifyMgr.requireRefreshCar()),
      ),
    );
    this.eventOn('CarModifyFreshCarSucc', this.#deliver);
    // The bought car becomes the args of the bench. The counter behind it is refilled now, so the
    // base already shows as sold when the player returns.
    this.eventOn('CarModifyBuyCarSucc', car => {
      qel.PopupLemb.showView(ViewInfo.CarMModifyView, car);
      this.#fill();
    });
    this.eventOn(WEvent.ChatRewardItem, id => {
      // Other rewards pass without the flying money.
      if (id !== ItemConst.ItemId.Gold) return;
      this.getComponent(ComFlyMoney)!.playFlyMoneyAnim();
      dd.smith.getComponent(TrackSkeleton)!.interject('happy');
    });
  }

  #fill(): void {
    const { dd } = this;
    for (const pos of Positions) {
      const isSold = qel.CarModifyMgr.isCarHadSellByPos(pos);
      dd[`btnCar${pos}`].active = dd[`nodeCarPrice${pos}`].active = !isSold;
      dd[`sprSell${pos}`].active = isSold;
      LabelUtils.setString(dd[`labCarPrice${pos}`], qel.CarModifyMgr.getPriceByPos(pos).formatString());
    }
  }
  /** The new crates drop into their places, one after the other. */
  #deliver(): void {
    this.#fill();
    this.dd.smith.getComponent(TrackSkeleton)!.interject('happy');
    // Each place waits 0.08 s longer than the one before: 0.08 s for place 1, 0.32 s for place 4.
    for (const pos of Positions)
      animate(
        this.dd[`sprCar${pos}`],
        set({ y: 120, opacity: 0 }),
        pos * 0.08,
        to(0.3, { y: 0, opacity: 255 }, 'backOut'),
      );
  }
  #offer(pos: number): void {
    // Asks the manager again instead of relying on the button being hidden.
    if (qel.CarModifyMgr.isCarHadSellByPos(pos)) return Log.log('CarSelectView 已售出', pos);
    const panel = make(this.CarMBuyPanelPrefab.data);
    // The panel is told its place before it joins the tree, so it is never shown without one.
    panel.getComponent(CarMBuyPanel)!.initialize(panel, pos);
    this.node.addChild(panel);
  }
}
