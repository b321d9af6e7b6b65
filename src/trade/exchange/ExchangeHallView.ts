/*
 * Builds one page for each market from a single template and shows the page of the chosen tab,
 * with the trend text, chart and broker that match it. Taps don't change the display directly: a
 * tab sets currTABType and sends an event, a video asks ExchangeHallMgr for a new trend, and the
 * handlers then redraw from the saved state. Sales made in a page arrive by the same events.
 */
import { animate, copy, Particles, set, settings, to } from '#engine';
import { TrackSkeleton } from '#engine/skeleton';
import { BasePopup, LabelUtils, Log, nodeMap, qel } from '#framework';
import { AdConst, watchVideo } from '#host';
import { ExchangeHallEvent, ExchangeHallTradeType } from './ExchangeHallConst.ts';
import { TradeTypeScrollView } from './TradeTypeScrollView.ts';

const { Scenery, Mine, Energy } = ExchangeHallTradeType;
const tabs = [
  ['btnScenery', Scenery],
  ['btnMine', Mine],
  ['btnEnergy', Energy],
] as const;
const colors = { rise: 0xea5114, fall: 0x2b9a52 };

/** The exchange: a tab for each market, and the broker who tells how it goes. */
export class ExchangeHallView extends BasePopup {
  static settings = settings('currTABType');
  declare dd: Nodes<'ExchangeHallView'>;
  currTABType: number = Scenery;

  onStart(): void {
    this.autoSearchNode();
    const { dd } = this;
    for (const type of qel.ExchangeHallMgr.getExchangeHallTypeArr())
      dd.PageLayer.addChild(copy(dd.pageScrollView)).getComponent(TradeTypeScrollView)!.setPageType(type);
    for (const [name, type] of tabs)
      this.onClick(dd[name], () => {
        // Has to come before the event, because the refresh reads it to choose page, trend and tab
        // look.
        this.currTABType = type;
        this.emit(ExchangeHallEvent.ExchangeHallUpdateTABView);
        // Drawn here and not in the tab event's handler, since a sale sends that event too and
        // should not make the chart grow again.
        this.#drawChart();
      });
    this.onClick(dd.btnRefresh, () =>
      watchVideo(AdConst.Type.ExchangeHallPriceRefresh, () =>
        qel.ExchangeHallMgr.requireUpdateInfoByVideo(this.currTABType),
      ),
    );
    this.eventOn(ExchangeHallEvent.ExchangeHallUpdateTABView, this.#refresh);
    // Comes once for each market, so a new day runs both handlers three times, whichever tab is
    // open.
    this.eventOn(ExchangeHallEvent.ExchangeHallUpdateInfoFinish, this.#refresh);
    this.eventOn(ExchangeHallEvent.ExchangeHallUpdateInfoFinish, this.#drawChart);
    this.eventOn(ExchangeHallEvent.ExchangeHallExchangeTimeChange, this.#cheer);
    this.#refresh();
  }

  #refresh(): void {
    const count = qel.ExchangeHallMgr.getExchangeTime();
    // 9999 is still written out; from 10000 on the label stays at 9999+.
    LabelUtils.setString(this.dd.labExchangeNum, count > 9999 ? '9999+' : count);
    this.#showTrend();
    for (const [name, type] of tabs) {
      const { sprBg, sprBgSelect, labTabGray, labTabNormal } = nodeMap(this.dd[name]);
      sprBgSelect.active = labTabNormal.active = type === this.currTABType;
      sprBg.active = labTabGray.active = type !== this.currTABType;
    }
    // Pages are found by their market and not by position, so their order in the layer doesn't
    // matter.
    const pages = this.dd.PageLayer.children;
    const page = pages.find(own => own.getComponent(TradeTypeScrollView)!.getPageType() === this.currTABType);
    if (!page) return Log.error('ExchangeHallView >>>>>>>> 没有该页签数据:', this.currTABType);
    // one that appears fills itself
    if (page.active) page.getComponent(TradeTypeScrollView)!.initScrollView();
    // Must follow the check above: a page switched on first would fill itself in onEnable and then
    // be filled a second time.
    for (const own of pages) own.active = own === page;
  }
  #showTrend(): void {
    const { dd } = this;
    const isRising = qel.ExchangeHallMgr.isCurrEHPercentMoreThan100(this.currTABType);
    LabelUtils.setString(dd.labMarket, qel.ExchangeHallMgr.getExchangeHallDesc(this.currTABType));
    dd.labMarket.color = isRising ? colors.rise : colors.fall;
    dd.arrowUp.active = dd.chartUp.active = dd.brokerUp.active = isRising;
    dd.arrowDown.active = dd.chartDown.active = dd.brokerDown.active = !isRising;
  }

  #drawChart(): void {
    // The height is set to zero first, so the chart grows from the ground even if the last
    // animation was still running.
    animate(this.dd.nodeChart, set({ scaleY: 0 }), to(0.4, { scaleY: 1 }, 'backOut'));
  }
  #cheer(): void {
    const { brokerUp, brokerDown, burst, labExchangeNum } = this.dd;
    // Only the broker who is visible cheers; which one that is was decided by the last #showTrend.
    (brokerUp.active ? brokerUp : brokerDown).getComponent(TrackSkeleton)!.interject('cheer');
    burst.getComponent(Particles)!.restart();
    // Only the bounce happens here. The new number is written by the refresh that sell asks for
    // just afterwards.
    animate(labExchangeNum, set({ scale: 1.6 }), to(0.35, { scale: 1 }, 'backOut'));
  }
}
