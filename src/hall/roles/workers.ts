// What can be asked about the workers. The hall of this game shows none, so the registry makes none of these.
import { EventSingleton, type GBigNum, qel, RoleType, Singleton, sum, WEvent } from '#framework';
import type { Role } from './Role.ts';

const roleOf = (id: number) => qel.RoleCtrl.getRoleById(id);
const hired = () => qel.RoleCtrl.getOwnRoleListByType(RoleType.Worker);

export class RoleSecIncomeCtrl extends Singleton {
  getTotalSecIncome(): GBigNum {
    return sum(hired().map(worker => worker.getSecIncome()));
  }
  /**
   * Takes the present rate for the whole span; a level gained on the way isn't reflected.
   */
  getSecIncomeByTime(seconds: number): GBigNum {
    return this.getTotalSecIncome().mul(seconds);
  }
  /**
   * An unknown id gives undefined here, while RoleSecSWIncomeCtrl answers 0.
   */
  getSecIncomeByRoleId(id: number): GBigNum | undefined {
    return roleOf(id)?.getSecIncome();
  }
  getSecIncome(id: number, level: number): GBigNum | undefined {
    return roleOf(id)?.getSecIncomeByLevel(level);
  }
}

export class RoleSecSWIncomeCtrl extends Singleton {
  getWorkerSWByLevel(id: number, level: number): number {
    return roleOf(id)?.getSWByLevel(level) ?? 0;
  }
  getWorkerAddSWValueByLevel(id: number, level: number): number {
    return roleOf(id)?.getSWAddValueByLevel(level) ?? 0;
  }
}

/** The prices of all levels that lie ahead, worked out once. */
export class RoleUpgradeNeedCacheMgr extends EventSingleton {
  /**
   * By role id, then by the level itself, so the lists have a gap at the front: a worker at level
   * 3 has its first price at index 4.
   */
  readonly #costs: Record<number, GBigNum[]> = {};

  onMade(): void {
    this.eventOn(WEvent.RoleInitFinish, () => {
      const levels = qel.RoleLevelCtrl;
      for (const worker of qel.RoleCtrl.getRoleListByType(RoleType.Worker)) {
        const { id } = worker;
        // Replaces the list of an earlier run. A worker already at its top level keeps an empty
        // one.
        this.#costs[id] = [];
        for (let level = levels.getRoleLevel(id) + 1; level <= levels.getRoleMaxLevel(id); level++)
          this.#costs[id][level] = worker.getUpgradeRoleNeedResAmountByLevel(level);
      }
    });
  }
  /**
   * There is no entry before RoleInitFinish, for other types of role, or for levels reached by
   * then; RoleLevelCtrl is asked instead.
   */
  getWorkerUpgradeNeedFast(id: number, level: number): GBigNum {
    return this.#costs[id]?.[level] ?? qel.RoleLevelCtrl.getUpgradeRoleNeedResAmountById(id);
  }
}

export class RoleHallStandMgr extends Singleton {
  getHallStandRoleList(): Role[] {
    return hired();
  }
}
