import { make, type Node } from '#engine';
import { Log, qel, Singleton, tbl } from '#framework';

/** Brings the secretaries' portraits. */
export class RoleAnimationMgr extends Singleton {
  /** The portrait belongs to the caller; one that can't be had never arrives. */
  loadRoleAnimationById(secretaryId: number, onLoaded: (portrait: Node) => void): void {
    const secretary = tbl.SecretaryTable.findById(secretaryId);
    if (!secretary) return Log.error('RoleAnimationMgr sVO == null roleId = ', secretaryId);
    const row = tbl.AnimationTable.findById(secretary.animation);
    if (!row) return Log.error('RoleAnimationMgr VO == null roleId = ', secretaryId);
    qel.BundleLemb.loadBundleInnerResByBundleName(row.bundleName, row.path, 'prefab', (error, prefab) => {
      if (prefab) onLoaded(make(prefab.data));
      else Log.error('RoleAnimationMgr 加载动画失败 error = ', error);
    });
  }
}
