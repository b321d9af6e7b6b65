/*
 * Gives its subclasses their common ground: looking up a role's amounts, counting seconds and
 * moving Gold. A subclass says through isOwn what is owned and hands buy a callback that records
 * the purchase, which buy runs or passes on once it has picked the means of payment.
 */
import { clock } from '#engine';
import { DataLemb, GBigNum, ItemConst, Log, qel, RoleUtils, WEvent } from '#framework';
import type { Role } from '../Role.ts';

const { Gold } = ItemConst.ItemId;

/** Roles that are bought once, and earn from then on. */
export abstract class Holdings extends DataLemb {
  abstract isOwn(id: number): boolean;

  /**
   * An unknown role, or an amount it lacks, counts as zero.
   */
  protected amountOf(id: number, key: Parameters<Role['getAmount']>[0]): GBigNum {
    return qel.RoleCtrl.getRoleById(id)?.getAmount(key) ?? new GBigNum();
  }
  protected secondsSince<K extends string>(times: Record<K, number>, name: K): number {
    // Part seconds are dropped: 10.5 seconds count as 10.
    return Math.floor(qel.PublicMgr.fixOffLineTimeMill(clock.now() - this.begun(times, name)) / 1000);
  }
  protected canPay(id: number): boolean {
    return qel.ItemGameMgr.isItemEngouht(Gold, this.amountOf(id, 'priceSE'));
  }
  protected pay(amount: GBigNum): boolean {
    return qel.ItemGameMgr.requireAddItem(Gold, amount);
  }

  /** For Gold; when that is short, for a video where the role allows one. */
  protected buy(id: number, own: () => void): void {
    // own runs right here only on the Gold path, and only when the removal succeeds. On the video
    // paths it is handed to RoleUtils, so the role may not be owned yet when buy returns.
    const role = qel.RoleCtrl.getRoleById(id);
    if (!role || this.isOwn(id)) Log.error(`${this.constructor.name} can't buy the role`, id);
    else if (this.canPay(id)) qel.ItemGameMgr.requireRemoveItem(Gold, role.getAmount('priceSE')) && own();
    else if (!qel.RoleLevelCtrl.isRoleUpgradeCanUseAd(id)) qel.EventLemb.emit(WEvent.GoldNotEnough);
    else if (RoleUtils.isRoleNeedAdComfirm(role)) RoleUtils.showAdComfirm2ReplaceUseRes(id, own);
    else RoleUtils.showAd2ReplaceUseRes(id, own);
  }
}
