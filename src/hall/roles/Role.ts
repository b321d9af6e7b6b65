/*
 * Joins a role's general row with the row of its kind and works out prices and yields from the
 * result. `Role` holds neutral answers, which `RolePlayer` and `RoleWorker` replace where their
 * kind has a formula. The level isn't kept here: it is asked of RoleLevelCtrl each time, so the
 * methods without a level argument follow every upgrade.
 */
import type { PlayerRow, RoleRow, WorkerRow } from '#data';
import { GBigNum, Log, qel, RoleType, tbl } from '#framework';

/** What the tables say of a role, and what its kind adds. */
type RoleAttributes = Partial<
  Omit<RoleRow & PlayerRow & WorkerRow, 'id'> &
    Record<'baseLevel' | 'maxLevel' | 'isAdCanUpgrade', number> &
    Record<'priceSE' | 'increIncomeSE', string>
>;

const tableOf = (type: number) => ({ [RoleType.Player]: tbl.PlayerTable, [RoleType.Worker]: tbl.WorkerTable })[type];

/** One of the game's people: its kind's formulas over its own numbers. */
export class Role {
  readonly id: number;
  readonly VO: RoleRow;
  readonly attribute: RoleAttributes;

  constructor(row: RoleRow) {
    this.id = row.id;
    this.VO = row;
    const own = tableOf(row.type)?.findById(row.id);
    if (!own) Log.error('Role VO == null,id,type = ', row.id, row.type);
    // Where both rows have a field, that of the kind's table wins. The result is an object of its
    // own, so RoleLevelCtrl can write baseLevel into it without changing a table row.
    const { id, ...attribute } = { ...row, ...own };
    this.attribute = attribute;
  }

  protected get level(): number {
    return qel.RoleLevelCtrl.getRoleLevel(this.id);
  }
  getAttr<K extends keyof RoleAttributes>(key: K): RoleAttributes[K] {
    return this.attribute[key];
  }
  getAmount(key: 'priceSE' | 'increIncomeSE' | 'secIncomeSE' | 'upGradeCostBaseSE'): GBigNum {
    return GBigNum.initWithExcelStr(this.attribute[key]);
  }
  isOwn(): boolean {
    return this.level > 0;
  }

  getBaseClickIncomeByLevel(_level: number): number {
    return 0;
  }
  /**
   * Undefined means that this kind earns nothing by taps; RoleClickIncomeCtrl counts it as zero.
   */
  getClickIncomeByLevel(_level: number): GBigNum | undefined {
    return undefined;
  }
  getClickIncomeAdditionByLevel(): number {
    const { additionCondition, clickIncomeAdditionPrecent = 0 } = this.attribute;
    // Counts only while the role's condition holds, so the same level can answer differently
    // later.
    return qel.ConditionMgr.isConditionEnoughtWithConditionList(additionCondition) ? clickIncomeAdditionPrecent : 0;
  }
  /** The price of reaching the level. */
  getUpgradeRoleNeedResAmountByLevel(_level: number): GBigNum {
    return new GBigNum();
  }
  getSecIncome(): GBigNum | undefined {
    return this.getSecIncomeByLevel(this.level);
  }
  getSecIncomeByLevel(_level: number): GBigNum | undefined {
    return undefined;
  }
  getIncomeAddition(): number {
    return this.getIncomeAdditionByLevel(this.level);
  }
  getIncomeAdditionByLevel(_level: number): number {
    return 1;
  }
  getSW(): number {
    return this.getSWByLevel(this.level);
  }
  getSWByLevel(_level: number): number {
    return 0;
  }
  getSWAddValueByLevel(_level: number): number {
    return 0;
  }
}

export class RolePlayer extends Role {
  getBaseClickIncomeByLevel(level: number): number {
    const base = GBigNum.initWithExcelStr(this.attribute.clickIncomeBaseSE).getSimpleNumber();
    return base + level * qel.PublicMgr.getConfigParam1WithIndex('clickIncomeLevelAddition');
  }
  getClickIncomeByLevel(level: number): GBigNum {
    // The factor jumps at every tenth level: level 1 gives 100, level 9 gives 5 * 1 * 72 + 100 =
    // 460 and level 10 gives 5 * 2 * 90 + 100 = 1000.
    return new GBigNum(Math.floor(5 * (1 + Math.floor(level / 10)) * (level ** 2 - level) + 100));
  }
  getUpgradeRoleNeedResAmountByLevel(level: number): GBigNum {
    // Dearer in jumps of ten levels as well: about 201 for level 9 and 471 for level 10. Level 1
    // comes out as zero, a price that RoleLevelCtrl refuses to sell at.
    return new GBigNum(((100 * (1 + Math.floor(level / 10))) / 1.1) * (level ** 1.1 - level));
  }
}

export class RoleWorker extends Role {
  getUpgradeRoleNeedResAmountByLevel(level: number): GBigNum {
    if (level < 1) return new GBigNum();
    const base = this.getAmount('upGradeCostBaseSE');
    // The first level costs the plain base. With a base of 100 and a factor of 1.5, level 2 costs
    // 100 * (2.25 + 1) = 325.
    return level === 1 ? base : base.mul(GBigNum.initWithPow(this.attribute.upGradeCostFactor ?? 1, level).add(1));
  }
  getIncomeAdditionByLevel(level: number): number {
    return (this.attribute.incomeAdditionBase ?? 0) * level;
  }
  getSWByLevel(level: number): number {
    // Without this a worker who isn't owned would still answer with his base.
    if (level === 0) return 0;
    let sum = this.attribute.swSpeedBase ?? 0;
    // Each gain is rounded down before it is added, so the sum can't be had from one formula. From
    // a base of 100, level 2 adds 5 and level 3 adds 6, which makes 111.
    for (let i = 1; i <= level; i++) sum += this.getSWAddValueByLevel(i);
    return sum;
  }
  getSWAddValueByLevel(level: number): number {
    return level <= 1 ? 0 : Math.floor(0.04 * Math.sqrt(level) * (this.attribute.swSpeedBase ?? 0));
  }
}
