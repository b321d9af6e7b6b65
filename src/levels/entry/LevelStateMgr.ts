/*
 * Decides by level name whether the graduate school or the office is in charge, and passes the
 * reward and the next level on to that side. It keeps no state: the question is asked anew with
 * each call, and a name the school doesn't claim counts as the office's.
 */
import { qel, Singleton } from '#framework';
import { MiniGameConfig } from './MiniGameConfig.ts';

export const LevelGameConst = {
  LevelTypeState: {
    Office: { hasNext: true, winDesc: '成功解决事务，获得声望', failDesc: '解决失败，再试一次吧！' },
    VeRuvAr: { hasNext: true, winDesc: '成功完成研究，获得声望', failDesc: '研发失败，再试一次吧！' },
  },
};

/** The reward, the next level and the result's words: the graduate school's, or else the office's. */
export class LevelStateMgr extends Singleton {
  isVeRuvAr(levelName: string): boolean {
    return qel.GraduateSchoolMgr.checkIsInGraduateSchool(levelName);
  }
  acceptReward(levelName: string, done?: (reward: { prestigeNum: number }) => void): void {
    const payer = this.isVeRuvAr(levelName) ? qel.GraduateSchoolMgr : qel.OfficeMgr;
    payer.requireFinishedLevelCb(levelName, (_, prestigeNum) => done?.({ prestigeNum }));
  }
  /**
   * On the office's road done hears the answer before the next level is entered; the school takes
   * over entirely.
   */
  nextGame(levelName: string, done?: (hasNext: boolean) => void): void {
    if (this.isVeRuvAr(levelName)) return qel.GraduateSchoolMgr.requireGoToLevel();
    const next = qel.OfficeMgr.getNextLevelName(levelName);
    done?.(!!next);
    if (next) qel.LevelGameMgr.requireEnterLevelScence(MiniGameConfig[next]);
  }
  getStateInfo(levelName: string) {
    return LevelGameConst.LevelTypeState[this.isVeRuvAr(levelName) ? 'VeRuvAr' : 'Office'];
  }
}
