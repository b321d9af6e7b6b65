/*
 * Three controllers share one way of paying gold: an amount is read from the tunables, announced,
 * and added to the items. The share and desktop ones are set off by an event and give up if
 * WalfareLemb says that the reward is gone; the sidebar one is asked for directly and first checks
 * how the game was launched. After paying, each marks its reward in WalfareLemb, which holds the
 * record.
 */
import type { TunableId } from '#data';
import { EventSingleton, GBigNum, ItemConst, Log, qel, RoleEnum, TipsUtils, Toast, WEvent } from '#framework';
import { ask } from '#sdk';
import { edition } from '../edition.ts';
import { PlatformUtils } from '../PlatformUtils.ts';
import { runtime } from '../runtime.ts';
import { isUnsupported } from '../system/uniqueApi.ts';

/** Waits for what earns one of the host's rewards, and pays it. */
class WalfareCtrlBase extends EventSingleton {
  fetchReward(itemId: number, amount: GBigNum): void {
    qel.EventLemb.emit(WEvent.ChatRewardItem, itemId, amount);
    qel.ItemGameMgr.requireAddItem(itemId, amount);
  }
  /**
   * Takes the first entry of the tunable's param2; the fallback is written in the same text form,
   * because either may reach the parser.
   */
  protected payGold(tunable: TunableId, fallback: string): void {
    const amount = qel.PublicMgr.getConfigParamWithIndex(tunable, 'param2', 0, fallback);
    this.fetchReward(ItemConst.ItemId.Gold, GBigNum.initWithExcelStr(amount));
  }

  /**
   * An arrow function, because WalfareLemb hands it out as a field of its own and `this` must not
   * change.
   */
  getUpgradeRoleNeedGoldWithMultiple = (multiple: number): GBigNum =>
    qel.RoleLevelCtrl.getUpgradeRoleNeedResAmountById(RoleEnum.Player).mul(multiple);
  /**
   * Keeps the amount between the two bounds. With an upgrade cost of 30, bounds of 10 and 100 and
   * a multiple of 5, the 150 becomes 100; a multiple of 2 gives 60 unchanged. The lower bound is
   * tested first and wins if the bounds are crossed.
   */
  getRewardAmount = (low: GBigNum, high: GBigNum, multiple: number): GBigNum => {
    const amount = this.getUpgradeRoleNeedGoldWithMultiple(multiple);
    if (amount.warNum(low) < 0) return low;
    return amount.warNum(high) > 0 ? high : amount;
  };
}

/** Once a day, for coming from the host's sidebar. */
export class WalfareEnterCtrl extends WalfareCtrlBase {
  /**
   * Filled by the first canUse and kept, so the host is examined once for each controller.
   */
  #verdict?: [canUse: boolean, why: string];

  onMade(): void {
    this.eventOn(WEvent.TTAppInfoRefresh, this.countLaunch);
  }
  countLaunch(): void {
    // Launches after today's reward was taken don't count.
    if (this.comeFromSideBar() && qel.WalfareLemb.canFetchEnterReward()) qel.WalfareLemb.addLaunchFromSidebarTime();
  }

  comeFromSideBar(): boolean {
    const { SystemTTInfoLemb: tt, SystemKSInfoLemb: ks } = qel;
    // TT has to report both the home page and the sidebar card; KS is recognised by its launch
    // source alone. On other hosts the answer is false.
    if (PlatformUtils.isTT()) return tt.isAppInfoLaunchFrom('homepage') && tt.isAppInfoLocation('sidebar_card');
    return PlatformUtils.isKS() && ks.isAppInfoLaunchFrom('sidebar_miniprogram');
  }
  requireFetchWalfare(): void {
    if (!this.comeFromSideBar()) {
      Toast.show('请从从抖音首页侧边栏进入游戏', 3);
      // Nothing is paid on this path: the player is led to the sidebar and has to come back
      // through it.
      return this.navigateToScene();
    }
    this.payGold('WelfareEntryRewardMul', '2|4');
    qel.WalfareLemb.markFetchWelfareEnterInfo();
    // Sent last, so that listeners already find the reward marked as taken.
    qel.EventLemb.emit(WEvent.WalfareFetch);
  }

  /**
   * On KS this does nothing if the edition offers no such call, and the player is told the
   * outcome. On TT the outcome is only logged.
   */
  navigateToScene(): void {
    if (PlatformUtils.isKS())
      edition.uniqueApi?.addButtonToSideBar?.(error => {
        if (error) TipsUtils.showTips(isUnsupported(error) ? '暂不支持该功能' : '设为常用失败');
        else TipsUtils.showTips('设为常用成功');
      });
    else if (PlatformUtils.isTT())
      ask(runtime('tt'), 'navigateToScene', { scene: 'sidebar' }).then(
        () => Log.log('navigate to scene success'),
        error => Log.log('navigate to scene fail: ', error),
      );
  }

  /** Whether the host can lead to its sidebar. */
  canUse(): boolean {
    const [canUse, why] = (this.#verdict ??= judgeSidebar());
    Log.log(why);
    return canUse;
  }
}

/**
 * The host must be known to exist before its functions are looked up, and the first test that
 * fails supplies the reason that canUse logs.
 */
const judgeSidebar = (): [boolean, string] => {
  const host = runtime('tt');
  if (!host) return [false, '不可以使用侧边栏复访功能：非 tt 平台'];
  if (!host.navigateToScene || !host.checkScene) return [false, '不可以使用侧边栏复访功能：无相关接口'];
  if (!qel.SystemTTInfoLemb.isAndroid()) return [false, '不可以使用侧边栏复访功能：非 android 系统'];
  return [true, '可以使用侧边栏复访功能'];
};

/** Once a day, for a shared recording. */
export class WalfareShareCtrl extends WalfareCtrlBase {
  onMade(): void {
    this.eventOn(WEvent.ShareVideoSuccess, this.requireFetchWalfare);
  }
  requireFetchWalfare(): void {
    // The event may come several times a day; the first one pays and the others end here.
    if (!qel.WalfareLemb.canFetchShareReward()) return Log.log('已分享领取了今天的奖励');
    this.payGold('WelfareShareRewardEffect', '5|2');
    qel.WalfareLemb.markFetchWelfareShareInfo();
  }
}

/** Once ever, for a shortcut on the desktop. */
export class WalfareDesktopCtrl extends WalfareCtrlBase {
  onMade(): void {
    this.eventOn(WEvent.AddDesktopSuccess, this.requireFetchWalfare);
  }
  requireFetchWalfare(): void {
    // The flag outlives the change of day, so later shortcuts end here for good.
    if (!qel.WalfareLemb.canFetchDesktopReward()) return Log.log('已分享领取了添加桌面的奖励');
    this.payGold('WelfareAddDeskRewardEffect', '1|3');
    qel.WalfareLemb.markFetchWelfareDesktopInfo();
  }
}
