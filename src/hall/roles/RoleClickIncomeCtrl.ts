/*
 * Works out what one tap in the hall brings and pays it. The incomes of the owned roles are added
 * up, then multiplied once by 1 plus all their additions. `requireAddClickIncome` puts the result
 * in the bag as gold and tells listeners, while the way for automatic taps only sends the amount.
 */
import { DataLemb, GBigNum, ItemConst, qel, RoleEnum, WEvent } from '#framework';

/** What a tap earns: the player's income, raised by the workers. */
export class RoleClickIncomeCtrl extends DataLemb {
  onMade(): void {
    this.init('RoleClickIncomeCtrl');
    this.getValue('info', { clickLevel: 0 });
  }

  getTotalClickIncome(): GBigNum {
    let sum = new GBigNum();
    let factor = 1;
    qel.RoleCtrl.foreachRole(role => {
      if (!role.isOwn()) return;
      sum = sum.add(this.getClickIncomeByLevel(role.id, qel.RoleLevelCtrl.getRoleLevel(role.id)));
      // The additions are fractions and add up instead of multiplying: an income of 1000 with 0.2
      // and 0.1 becomes 1000 * 1.3 = 1300.
      factor += role.getClickIncomeAdditionByLevel();
    });
    return sum.mul(factor);
  }
  getClickIncomeByLevel(roleId: number, level: number): GBigNum {
    return qel.RoleCtrl.getRoleById(roleId)?.getClickIncomeByLevel(level) ?? new GBigNum();
  }
  getTotalClickIncomeAdditionPrecentByType(type: number): number {
    // Takes in roles that aren't owned too, unlike the total above.
    return qel.RoleCtrl.getRoleListByType(type).reduce((sum, role) => sum + role.getClickIncomeAdditionByLevel(), 0);
  }
  getUpgradeClickLevelCost(): GBigNum {
    return qel.RoleLevelCtrl.getUpgradeRoleNeedResAmountById(RoleEnum.Player);
  }

  requireAddClickIncome(multiple = 1): void {
    this.requireAddClickOutputIncome(this.getTotalClickIncome(), ItemConst.ItemId.Gold, multiple);
  }
  requireAddClickOutputIncome(amount: GBigNum, itemId: number, multiple = 1): void {
    qel.ItemGameMgr.requireAddItem(itemId, amount.clone().mul(multiple));
    qel.EventLemb.emit(WEvent.AddClickIncome);
  }
  /** Only tells; whoever taps by itself pays by itself. */
  requireAddClickIncomeByAutoClick(): void {
    qel.EventLemb.emit(WEvent.AddClickIncomeByAutoClick, this.getTotalClickIncome());
    qel.EventLemb.emit(WEvent.FlyMoneyByAutoClick);
  }
}
