/*
 * Shows the amount, the steps for the running host and the button that fits the player's state.
 * That state lives in `WalfareLemb`; it is read at the start and again on three events, so an open
 * popup follows a player who goes to the sidebar and returns.
 */
import { BasePopup, LabelUtils, qel, TipsUtils, WEvent } from '#framework';
import { PlatformUtils, WalfareUtils } from '#host';

/** The daily reward for coming from the host's sidebar, and the way there. */
export class WelfareView extends BasePopup {
  declare dd: Nodes<'WelfareView'>;

  onStart(): void {
    this.autoSearchNode();
    const { btnEnterSidebar, btnFetch, btnNoFetch, labMoney, nodeMid } = this.dd;
    this.onClick(btnFetch, () => {
      qel.WalfareLemb.requireFetchWalfareEnter();
      this.closeSelf();
    });
    this.onClick(btnNoFetch, () => TipsUtils.showTips('今天的福利已经领取'));
    this.onClick(btnEnterSidebar, qel.WalfareLemb.navigateToScene);
    LabelUtils.setString(labMoney, WalfareUtils.getWalfareGoldRewardAmount().formatString());
    // A host whose configured name matches no child shows no steps.
    for (const steps of nodeMid.children) steps.active = steps.name === qel.Platform.getSdkConfig().welfareNodeName;
    this.#showButtons();
    for (const name of [WEvent.WalfareFetch, WEvent.LaunchInfoChange, WEvent.TTAppInfoRefreshLazy] as const)
      this.eventOn(name, this.#showButtons);
  }

  /**
   * Taken goes before earned, so at most one button shows. Off TT, who has neither gets none.
   */
  #showButtons(): void {
    const [isTaken, isEarned] = [qel.WalfareLemb.isToDayWalfareHadFetch(), qel.WalfareLemb.comeFromSideBar()];
    this.dd.btnNoFetch.active = isTaken;
    this.dd.btnFetch.active = !isTaken && isEarned;
    this.dd.btnEnterSidebar.active = !isTaken && !isEarned && PlatformUtils.isTT();
  }
}

/** The same with the steps of the KS host. */
export class WelfareKsView extends WelfareView {}
