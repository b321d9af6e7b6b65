/*
 * Picks a random screw board to enter and keeps the record of wins. A win notes the board's index
 * once, raises the pass count, saves, tells listeners and adds to the IQ. The noted indexes then
 * steer the next pick towards boards not yet won.
 */
import { DataLemb, listOf, qel, RandomUtils, TipsUtils } from '#framework';
import { type LevelRow, MiniGameConfig, screwLevels } from './MiniGameConfig.ts';

export const GraduateSchoolEvent = { PassLevel: 'GraduateSchoolEventPassLevel' } as const;

/** The fifty screw boards in random order; every win pays. */
export class GraduateSchoolMgr extends DataLemb {
  /**
   * `passArr` holds positions in `screwLevels`, so reordering that list would assign the recorded
   * wins to other boards. `passCount` also counts repeated wins and can exceed its length.
   */
  #info = { passArr: [] as number[], passCount: 0 };

  onMade(): void {
    this.eventOn('GameInitReadyFinish', () => {
      this.#info = this.init('GraduateSchoolMgr').getValue('info', { passArr: listOf(0), passCount: 0 });
    });
  }

  requireGoToLevel(): void {
    const row = this.getRandomLevelConfig();
    if (row) qel.LevelGameMgr.requireEnterVeRuvAr(row);
    else TipsUtils.showTipsWithAnim('没有找到对应关卡');
  }
  /**
   * The index must be pushed before `requireAddPassCount`, which does the saving.
   */
  requireFinishedLevelCb(levelName: string, cb?: (isPaid: boolean, prestige: number) => void): void {
    const index = screwLevels.indexOf(levelName);
    if (index >= 0 && !this.isFinishLevel(index)) this.#info.passArr.push(index);
    this.requireAddPassCount();
    qel.IQMgr.requireAddIQ(1);
    cb?.(true, 1);
  }
  requireAddPassCount(count = 1): void {
    this.#info.passCount += count;
    this.saveData();
    qel.EventLemb.emit(GraduateSchoolEvent.PassLevel, count);
  }

  checkIsInGraduateSchool(levelName: string): boolean {
    return screwLevels.includes(levelName);
  }
  isFinishLevel(index: number): boolean {
    return this.#info.passArr.includes(index);
  }
  /**
   * Comparing lengths is enough because an index is pushed only if it isn't there yet.
   */
  isFinishAllLevel(): boolean {
    return this.#info.passArr.length >= screwLevels.length;
  }
  getPassCount(): number {
    return this.#info.passCount;
  }
  /** One that is not won yet, as long as there is one. */
  getRandomLevelName(): string | null {
    // With 0 and 1 won out of three boards, only 2 is left; once that is won too, all three are
    // back in the pool.
    const pool = screwLevels.filter((_, index) => this.isFinishAllLevel() || !this.isFinishLevel(index));
    return pool[RandomUtils.randInt(0, pool.length)] ?? null;
  }
  getRandomLevelConfig(): LevelRow | null {
    return MiniGameConfig[this.getRandomLevelName() ?? ''] ?? null;
  }
}
