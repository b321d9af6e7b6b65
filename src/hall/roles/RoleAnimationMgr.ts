import type { Node } from '#engine';
import { Loader2DUtils, Log, Singleton, tbl } from '#framework';

/** Brings the secretaries' portraits. */
export class RoleAnimationMgr extends Singleton {
  /** The portrait belongs to the caller, and comes only while its owner lives. */
  loadRoleAnimationById(secretaryId: number, onLoaded: (portrait: Node) => void, owner?: Node): void {
    const secretary = tbl.SecretaryTable.findById(secretaryId);
    if (!secretary) return Log.error('RoleAnimationMgr sVO == null roleId = ', secretaryId);
    const row = tbl.AnimationTable.findById(secretary.animation);
    if (!row) return Log.error('RoleAnimationMgr VO == null roleId = ', secretaryId);
    Loader2DUtils.loadPrefabSucCallbackNode(row.bundleName, row.path, onLoaded, owner);
  }
}
