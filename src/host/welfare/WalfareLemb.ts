/*
 * Keeps one saved record of the rewards already taken and of launches from the sidebar, and puts a
 * single front before three controllers. The controllers ask this class whether a reward is still
 * open, pay it themselves, and report back through the mark methods, which save at once. Only the
 * flags of the two daily rewards are cleared when a new day is noticed, and that is checked in
 * onMade alone.
 */
import { clock } from '#engine';
import { DataLemb, GBigNum, Log, maybe, StdBool, StringUtils, Time2DUtils, WEvent } from '#framework';
import { systemInfoOf } from '#sdk';
import { PlatformUtils } from '../PlatformUtils.ts';
import { runtime } from '../runtime.ts';
import { WalfareDesktopCtrl, WalfareEnterCtrl, WalfareShareCtrl } from './controllers.ts';

/** The KS host has a sidebar from 12.2.10 on. */
const firstKsWithSidebar = 120210;

export const WalfareUtils = {
  /** What the popups promise. */
  getWalfareGoldRewardAmount(): GBigNum {
    // No lookup takes place: the amount is the same fixed 50000 on each call.
    Log.warn('WalfareMgr  红包没有返回值,直接给予50000金币');
    return new GBigNum(50_000);
  },
};

/** Which of the host's rewards are taken. A new day counts from its first start. */
export class WalfareLemb extends DataLemb {
  #enter = new WalfareEnterCtrl();
  #share = new WalfareShareCtrl();
  #desktop = new WalfareDesktopCtrl();
  #controllers = [this.#enter, this.#share, this.#desktop];

  onMade(): void {
    this.init('WalfareLemb');
    for (const controller of this.#controllers) controller.onMade();
    const { fetchTimeMill } = this.#info;
    // Null means that no day has been noted yet. isDesktop is left out of the reset below, which
    // is what makes that reward a single one.
    if (fetchTimeMill === null || !Time2DUtils.isSameDay(fetchTimeMill, clock.now()))
      this.#note({ fetchTimeMill: clock.now(), isEnter: StdBool.False, isShare: StdBool.False });
    this.eventOn(WEvent.TTAppInfoRefresh, () => this.#enter.countLaunch());
  }
  destroy(): void {
    super.destroy();
    for (const controller of this.#controllers) controller.destroy();
  }

  /**
   * The object here gives the starting values. Changes go through `#note`, since writing to a
   * field alone would not save it.
   */
  get #info() {
    return this.getValue('info', {
      isDesktop: 0,
      isShare: 0,
      isEnter: 0,
      fetchTimeMill: maybe(0),
      launchFromSidebarTime: 0,
    });
  }
  /**
   * Touches only the keys that are passed; the rest of the record stays as it was.
   */
  #note(changes: Record<string, number>): void {
    Object.assign(this.#info, changes);
    this.saveData();
  }

  isSupport(): boolean {
    if (PlatformUtils.isWechat()) return false;
    if (!PlatformUtils.isKS()) return PlatformUtils.isTT();
    // The threshold spells 12.2.10 as 12, 02, 10, and that release itself is included.
    return StringUtils.getVersionNumber(String(systemInfoOf(runtime('ks')).version)) >= firstKsWithSidebar;
  }

  isToDayWalfareHadFetch = (): boolean => !this.canFetchEnterReward();
  canFetchEnterReward = (): boolean => !this.#info.isEnter;
  canFetchShareReward = (): boolean => !this.#info.isShare;
  canFetchDesktopReward = (): boolean => !this.#info.isDesktop;
  /**
   * One counted launch is enough, and the count stays until the reward is marked as taken.
   */
  canFinishEnterTask = (): boolean => this.#info.launchFromSidebarTime > 0;

  /**
   * Taking the reward also uses up the launches: after two of them the count goes from 2 to 0, and
   * canFinishEnterTask is false again.
   */
  markFetchWelfareEnterInfo = (): void => this.#note({ isEnter: StdBool.True, launchFromSidebarTime: 0 });
  markFetchWelfareShareInfo = (): void => this.#note({ isShare: StdBool.True });
  markFetchWelfareDesktopInfo = (): void => this.#note({ isDesktop: StdBool.True });
  addLaunchFromSidebarTime = (count = 1): void =>
    this.#note({ launchFromSidebarTime: this.#info.launchFromSidebarTime + count });

  requireFetchWalfareEnter = (): void => this.#enter.requireFetchWalfare();
  requireFetchShareEnter = (): void => this.#share.requireFetchWalfare();
  requireFetchDesktopEnter = (): void => this.#desktop.requireFetchWalfare();
  comeFromSideBar = (): boolean => this.#enter.comeFromSideBar();
  navigateToScene = (): void => this.#enter.navigateToScene();
  /**
   * These copy arrow functions out of the controller, so `this` inside them remains the
   * controller. `#enter` has to be declared above them, as fields are set in order.
   */
  getUpgradeRoleNeedGoldWithMultiple = this.#enter.getUpgradeRoleNeedGoldWithMultiple;
  getRewardAmount = this.#enter.getRewardAmount;
}
