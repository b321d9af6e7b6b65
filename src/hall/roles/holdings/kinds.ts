// Kinds of role that the role table of this game doesn't use.
import { GBigNum } from '#framework';
import { Role } from '../Role.ts';
import { FixAssetsCtrl } from './FixAssetsCtrl.ts';

export class RoleSecretary extends Role {
  getUpgradeRoleNeedResAmountByLevel(level: number): GBigNum {
    const growth = GBigNum.initWithPow(this.attribute.upGradeCostFactor ?? 1, (level * (level - 1)) / 2);
    return this.getAmount('upGradeCostBaseSE').mul(growth);
  }
}

/** Costs what a secretary does, and earns. */
export class RoleCity extends RoleSecretary {
  getSecIncomeByLevel(level: number): GBigNum {
    return this.getAmount('secIncomeSE').mul(level);
  }
}

class RoleAsset extends Role {
  isOwn(): boolean {
    return FixAssetsCtrl.getInstance().isOwn(this.id);
  }
}
export class RoleCompany extends RoleAsset {}
export class RoleHouse extends RoleAsset {}
export class RoleGuDong extends RoleAsset {}
export class RoleStar extends Role {}
