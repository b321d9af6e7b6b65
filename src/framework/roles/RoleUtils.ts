import type { Placement } from '#host';
import { Log } from '../core/Log.ts';
import { qel } from '../core/qel.ts';
import { GBigNum } from '../money/GBigNum.ts';
import { RoleAdType, RoleEnum } from './RoleConst.ts';

type Callback = () => void;

/** The video that may stand in for a kind's price, under "Role<kind>CoinNotEnough". No kind of this game has one. */
export const roleAdTypes: Record<string, Placement | undefined> = {};

const growth = (base: GBigNum, [power, factor, step]: readonly number[], x: number): GBigNum => {
  const value = base.mul(x ** power).mul(new GBigNum(factor).pow(x / step));
  return value.warNum(1) < 0 ? new GBigNum(1) : value;
};

/** What upgrades share: videos in place of money, and rules of numbers. */
export const RoleUtils = {
  getPlayerName: (): string => qel.RoleCtrl.getRoleName(RoleEnum.Player),
  isRoleNeedAdComfirm: (role: { attribute: { adType?: number } }): boolean =>
    role.attribute.adType === RoleAdType.AdInComfirm,

  getNotEnoughtGoldTimingAdConfig(id: number): Placement | undefined {
    const key = `Role${qel.RoleCtrl.getRoleType(id)}CoinNotEnough`;
    if (!roleAdTypes[key]) Log.error('RoleUtils has no video for', key, id);
    return roleAdTypes[key];
  },
  showAd2ReplaceUseRes(id: number, onRewarded: Callback): void {
    const type = RoleUtils.getNotEnoughtGoldTimingAdConfig(id);
    if (type) qel.AdLemb.requireShowVideoAd({ type, showTips: false, callback: is => is && onRewarded() });
  },
  showAdComfirm2ReplaceUseRes(id: number, onConfirm: Callback, onCancel?: Callback, onNoAdType?: Callback): void {
    const type = RoleUtils.getNotEnoughtGoldTimingAdConfig(id);
    if (type) RoleUtils.showAdByAdComfirm(type, onConfirm, onCancel);
    else onNoAdType?.();
  },
  showAdByAdComfirm(adType: Placement, onConfirm: Callback, onCancel?: Callback): void {
    const texts = { content: '', cancelText: '放弃', confirmText: '视频解锁' };
    qel.PopupLemb.showByName('AdComfirmView', { adType, ...texts, onConfirm, onCancel });
  },

  /** a × x^b × c^(x / d), at least 1. */
  calculateCommonValue: ([base, ...curve]: readonly number[], x: number): GBigNum =>
    growth(new GBigNum(base), curve, x),
  calculateCommonValueWithBase: (curve: readonly number[], x: number, base: GBigNum): GBigNum => growth(base, curve, x),
  /** Prices are whole while a player can see their last digit. */
  calculateIntUpgrageCost: (amount: GBigNum): GBigNum =>
    amount.getPower() <= 12 ? new GBigNum(Math.ceil(amount.getSimpleNumber())) : amount,
};
