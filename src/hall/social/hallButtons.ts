// What the host adds to the hall's top strip; each stands on its button.
import { loop } from '#engine';
import { BaseComponent, Log, qel, TipsUtils, type UIData, ViewInfo, WEvent } from '#framework';
import { edition, PlatformUtils, runtime } from '#host';
import { ask } from '#sdk';

const { HallHouseView, HallOutsideView, HallRichView } = ViewInfo;

/** Shown at home, while it has something to offer. */
abstract class HomeBtn extends BaseComponent {
  #isHome = true;

  protected abstract isOffered(): boolean;

  /**
   * The listener must also work while the node is inactive, since coming home is what shows the
   * button again. Views other than these three leave `#isHome` as it was, so a popup over the hall
   * hides nothing.
   */
  fload(): void {
    this.eventOn(WEvent.ShowView, (row: UIData) => {
      if (row !== HallHouseView && row !== HallOutsideView && row !== HallRichView) return;
      this.#isHome = row === HallHouseView;
      this.decide();
    });
    // The house may have been shown before this button began to listen.
    this.#isHome = !!qel.PopupLemb.isViewShowing(HallHouseView);
    this.decide();
  }
  protected decide(): void {
    this.node.active = this.#isHome && this.isOffered();
  }
}

export class HallBtnWelfare extends HomeBtn {
  /**
   * On TT it stays false until the host confirms the sidebar, so the button is hidden meanwhile,
   * and also after a failed query.
   */
  #hasSidebar = PlatformUtils.isKS();

  protected isOffered(): boolean {
    return this.#hasSidebar && qel.WalfareLemb.isSupport() && qel.WalfareLemb.canFetchEnterReward();
  }
  fload(): void {
    super.fload();
    this.eventOn(WEvent.WalfareFetch, this.decide);
    const { welfareViewName = 'WelfareView' } = qel.Platform.getSdkConfig();
    this.onClick(this, () => qel.PopupLemb.showView(ViewInfo[welfareViewName]));
    if (PlatformUtils.isTT()) this.#askForSidebar();
  }
  #askForSidebar(): void {
    ask(runtime('tt'), 'checkScene', { scene: 'sidebar' }).then(
      ({ isExist = false }) => {
        // The answer can come after the button has been destroyed.
        this.#hasSidebar = isExist;
        if (this.isValid) this.decide();
      },
      error => Log.warn('HallBtnWelfare checkScene fail', error),
    );
  }
}

/** The floating button takes over from where this one stands. */
export class HallBtnFanKui extends HomeBtn {
  protected isOffered(): boolean {
    return qel.FeedBackLemb.isFeedBackVisible();
  }
  fload(): void {
    super.fload();
    this.onClick(this, () => qel.PopupLemb.showView(ViewInfo.FeedBackView));
    // When the floating button appears, the place is told once more.
    this.eventOn(WEvent.ShowView, row => row === ViewInfo.FeedBackFlyBtnView && this.#tellPlace());
  }
  onEnable(): void {
    this.#tellPlace();
    loop.events.on('resize', this.#tellPlace, this);
  }
  /**
   * While hidden, the button no longer answers a resize, so the place last told while it was shown
   * stands.
   */
  onDisable(): void {
    loop.events.offReceiver(this);
  }
  #tellPlace(): void {
    // The position is read when the delay ends, not when it starts, so changes made in between
    // still count.
    this.scheduleOnce(() => qel.FeedBackBevoLemb.recordTopUIBtnPos(this.node.worldPosition), 0.1);
  }
}

export class HallBtnAddDestop extends BaseComponent {
  fload(): void {
    this.node.active = PlatformUtils.isTT() || PlatformUtils.isWebMobile();
    if (PlatformUtils.isTT()) this.onClick(this, this.#add);
  }
  /**
   * Only a shortcut without an error is announced; after a failure the button can be pressed
   * again.
   */
  #add(): void {
    edition.uniqueApi?.addShortcut(error => {
      TipsUtils.showTips(error ? '添加桌面失败' : '添加桌面成功');
      if (!error) this.emit(WEvent.AddDesktopSuccess);
    });
  }
}

export class HallBtnGongGao extends BaseComponent {
  fload(): void {
    this.onClick(this, () => TipsUtils.showTips('敬请期待'));
  }
}
