/*
 * Remembers which chapter is current and leaves the level inside it to `LevelCurPlayingLemb`, so a
 * switch of chapter does not touch the progress of the others. It also passes hints on to the top
 * bar's data and split-tip steps to the recorder, and hands calls about tip cards to `GameConfig`.
 * `LevelOrderManager` offers the current chapter and level under other names.
 */
import { DataLemb, Log, ProductConfig, qel } from '#framework';

/**
 * Looks `GameConfig` up at the moment of the call, and logs a warning with each use.
 */
const cards = () => {
  Log.warn('LevelLemb 弃用所有 GameConfig');
  return qel.GameConfig;
};

/** The chapter and the level in it that reports speak of, and the keys that open tips. Hosted levels don't move it. */
export class LevelLemb extends DataLemb {
  #info = { curGameId: 1, curLevel: 1 };

  onMade(): void {
    Log.log('LevelLemb 弃用类型,应该是不再使用的管理器 LevelLemb');
    this.#info = this.init('LevelLemb').getValue('LevelInfo', this.#info);
    this.eventOn('LevelShowMisdirectHint', hint => qel.LevelTopBarData.setData('LevelShowMisdirectHint', hint));
    this.eventOn('SplitTipLevelOperate', (level, step) => qel.RecorderLemb.dotSplitTipLevelOperate(level, step));
  }

  getCurGameId(): number {
    return this.#info.curGameId;
  }
  setCurGameId(id: number): void {
    this.#info.curGameId = id;
    this.saveData();
  }
  /**
   * Reads the chapter's own record, not `#info.curLevel`: after level 7 in chapter 1, a switch to
   * a chapter without an entry gives 0.
   */
  getCurLevel(): number {
    return this.getCurLevelByGameId(this.#info.curGameId);
  }
  getCurChapterCurrentLevel(): number {
    return this.getCurLevel();
  }
  getCurLevelByGameId(id: number): number {
    return qel.LevelCurPlayingLemb.getCurLevel(id);
  }
  setCurLevel(level: number): void {
    this.#info.curLevel = level;
    this.setCurGameIdAndCurLevel(this.#info.curGameId, level);
    this.saveData();
  }
  resetCurLevel(): void {
    this.setCurLevel(1);
  }
  /**
   * Does not save `curGameId` itself: `setCurLevel` does so afterwards, and
   * `setCurChapterCurrentLevel` passes the id that is current already.
   */
  setCurGameIdAndCurLevel(id: number, level: number): void {
    this.#info.curGameId = id;
    qel.LevelCurPlayingLemb.setCurLevel(id, level);
  }
  setCurChapterCurrentLevel(level: number): void {
    Log.warn('LevelLemb 弃用接口,现在使用LevelCurPlayingLemb');
    this.setCurGameIdAndCurLevel(this.#info.curGameId, level);
  }
  /**
   * Chapter 1 gives an empty string instead of its number, so callers must be ready for both
   * types.
   */
  getSpecialGameId(id: number): number | '' {
    return id === 1 ? '' : id;
  }
  getSpecialCurGameId(): number | '' {
    return this.getSpecialGameId(this.#info.curGameId);
  }

  getPropTipsCard = (): number => cards().getPropTipsCard();
  setPropTipsCard = (count: number): void => cards().setPropTipsCard(count);
  usePropTipsCard = (count: number): boolean => cards().usePropTipsCard(count);
  hasPropTipsCard = (count: number): boolean => cards().hasPropTipsCard(count);
  /**
   * The event goes out after `GameConfig` was told, and carries the amount added, not the total.
   */
  addPropTipsCard(count: number): void {
    cards().addPropTipsCard(count);
    qel.EventLemb.emit('AddTipsCard', count);
  }
  getToastTextToGetTipsCard(count: number): string {
    return `恭喜获得${count}${ProductConfig.PropTipsCardUnitName}${ProductConfig.PropTipsCardName}`;
  }
}

/**
 * `qel` is read inside the functions, so this object can be made before the managers exist.
 */
export const LevelOrderManager = {
  getCurrentStartType: (): number => qel.LevelLemb.getCurGameId(),
  getCurrentGameCurrentLevel: (): number => qel.LevelLemb.getCurChapterCurrentLevel(),
  setCurrentGameCurrentLevel: (level: number): void => qel.LevelLemb.setCurChapterCurrentLevel(level),
};
