/*
 * Builds the role objects from the table and answers questions about them by id, kind or
 * ownership. Once the tables are loaded the list is made and RoleInitFinish goes out;
 * RoleLevelCtrl and HungUpMgr wait for that event before they walk the roles. Ownership isn't
 * stored here but follows from the level in RoleLevelCtrl.
 */
import type { RoleRow } from '#data';
import { DataLemb, GBigNum, ItemConst, Log, qel, RoleEnum, RoleType, tbl, WEvent } from '#framework';
import { type Role, RolePlayer, RoleWorker } from './Role.ts';

/** The prestige of a new player, unless a tunable says otherwise. */
const firstPrestige = 10;

const classes: Record<number, new (row: RoleRow) => Role> = {
  [RoleType.Player]: RolePlayer,
  [RoleType.Worker]: RoleWorker,
};

/** The player and the workers; a new player gets the first money here. */
export class RoleCtrl extends DataLemb {
  #roles: Role[] = [];

  onMade(): void {
    this.init('RoleCtrl');
    this.eventOn(WEvent.LoadLocalConfigFinish, this.#makeRoles);
    this.eventOn(WEvent.GameInitReadyFinishLazy, this.#grantFirstStart);
  }

  #makeRoles(): void {
    // Rows whose type has no class are left out, so getRoleById answers null for them although
    // getRoleName still finds a name. The list must be complete before the event below, because
    // its listeners read it.
    this.#roles = tbl.RoleTable.VOList.flatMap(row => (classes[row.type] ? new classes[row.type](row) : []));
    qel.EventLemb.emit(WEvent.RoleInitFinish);
  }

  #grantFirstStart(): void {
    const info = this.getValue('info', { hasFetchInitRes: 0 });
    if (info.hasFetchInitRes) return;
    // The flag is set and saved before anything is given, so a later start or a second event
    // doesn't pay the gift again.
    info.hasFetchInitRes = 1;
    this.saveData();
    const [gold] = qel.PublicMgr.getConfigParam2('PlayerInitializeRes', ['500']);
    qel.ItemGameMgr.requireAddItem(ItemConst.ItemId.Gold, GBigNum.initWithExcelStr(gold));
    // Only a missing setting falls back to firstPrestige; a 0 in the table is kept as 0.
    qel.IQMgr.requireAddIQ(tbl.PublicTable.findById('WorkerInitializeRes')?.param1?.[0] ?? firstPrestige);
  }

  getRoleById(id: number): Role | null {
    return this.#roles.find(role => role.id === id) ?? null;
  }
  getRoleListByType(type: number): Role[] {
    return this.#roles.filter(role => role.VO.type === type);
  }
  /**
   * Filters anew at each call, so a worker who has just got his first level is in the next answer.
   */
  getOwnRoleListByType(type: number): Role[] {
    return this.getRoleListByType(type).filter(role => role.isOwn());
  }
  isRoleOwn(id: number): boolean {
    const role = this.getRoleById(id);
    if (!role) Log.error('RoleCtrl role == null,id = ', id);
    return !!role?.isOwn();
  }
  foreachRole(fn: (role: Role) => void): void {
    this.#roles.forEach(fn);
  }
  getRoleName(id: number): string {
    return tbl.RoleTable.findById(id)?.name ?? '';
  }
  getRoleType(id: number): number | undefined {
    return tbl.RoleTable.findById(id)?.type;
  }
  getAddClickIncomeByLevel(level: number): number {
    const player = this.getRoleById(RoleEnum.Player);
    if (player) return player.getBaseClickIncomeByLevel(level);
    Log.error('requireUpgradeRoleById role is null');
    qel.EventLemb.emit(WEvent.RoleNotFind);
    // Stands for "no player role" and isn't an income; callers have to tell it apart.
    return -1;
  }
}
