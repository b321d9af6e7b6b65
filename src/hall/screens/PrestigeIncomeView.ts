import { BasePopup, type GBigNum, LabelUtils, qel, ViewInfo } from '#framework';

/** A manager whose incomes grow with prestige. */
interface Earner {
  /** A second, with the present rank. */
  getTotalSecIncomeSec(): GBigNum;
  getTotalSecIncomeSecWithNoAnyAddition(): GBigNum;
}

const perSecond = (income?: GBigNum): string => `${income?.formatString(1) ?? 0}/秒`;

/** What the next rank of prestige would bring; opened with the earner's name on the registry. */
export class PrestigeIncomeView extends BasePopup<{ viewMgr?: string } | null> {
  declare dd: Nodes<'PrestigeIncomeView'>;

  onStart(): void {
    this.autoSearchNode();
    const { IQMgr, PopupLemb } = qel;
    const earner = (qel as unknown as Record<string, Earner>)[this.args?.viewMgr ?? ''];
    const next = IQMgr.getNextRank(IQMgr.getCurrAdditionRank());
    const texts = {
      labCurrPrestige: IQMgr.getIQ(),
      labCurrIncome: perSecond(earner?.getTotalSecIncomeSec()),
      labNextPrestige: IQMgr.getIQAmountByRank(next),
      labNextIncome: perSecond(
        earner?.getTotalSecIncomeSecWithNoAnyAddition().mul(IQMgr.getAdditionWithSelfRadio(next)),
      ),
    };
    for (const [name, text] of Object.entries(texts)) LabelUtils.setString(this.getC(name)!, text);
    this.onClick(this.dd.btnBack, this.closeSelf);
    this.onClick(this.dd.btnSure, () => {
      PopupLemb.showView(ViewInfo.OfficeView);
      this.closeSelf();
      if (PopupLemb.isViewShowing(ViewInfo.MarketView)) PopupLemb.closeView(ViewInfo.MarketView);
    });
  }
}
