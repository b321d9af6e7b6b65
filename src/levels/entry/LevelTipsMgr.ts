/*
 * Keeps account of which tips the player has opened and tells the level to show them. Text tips
 * are marked by level and tip index, picture tips by level and sub-level, and both kinds of mark
 * are saved. Showing a tip marks it first and then emits the event that carries its text or
 * address. The temporary picture and the paid pictures live in memory only.
 */
import { DataLemb, Log, mapOf, qel, StdBool } from '#framework';
import { LevelEvent } from './MiniGameConst.ts';
import { type LevelTexts, noTip, TextData } from './TextData.ts';

/**
 * Level name, then tip index or sub-level, then StdBool.True once opened.
 */
type Marks = Record<string, Record<number, number>>;
const savedMarks: Marks = mapOf(mapOf(0));
const levelName = () => qel.LevelGameMgr.getLevelName();
const subLevel = () => qel.LevelGameMgr.getSubLevel();

/** A level's tips cost a video once, and are free from then on. */
export class LevelTipsMgr extends DataLemb {
  #info!: Record<'textTips' | 'imageTips', Marks>;
  #imageUrl: string | null = null;
  #paidImages = new Set<string>();

  onMade(): void {
    this.#info = this.init('MiniGameTips').getValue('info', { textTips: savedMarks, imageTips: savedMarks });
  }
  #mark(marks: Marks, index: number, level = levelName()): void {
    // The first mark of a level creates its inner table.
    (marks[level] ??= {})[index] = StdBool.True;
    this.saveData();
  }

  getOriginLevelData(): LevelTexts | null {
    return this.getOriginLevelDataByName(levelName());
  }
  getOriginLevelDataByName(name: string): LevelTexts | null {
    return TextData[name] ?? null;
  }
  getLevelTextData(index = 1, level = levelName()): string | null {
    return this.getOriginLevelDataByName(level)?.tips[index] ?? null;
  }
  hasTextData(index = 1): boolean {
    // A missing text is treated like noTip, so both answer false.
    return (this.getLevelTextData(index) ?? noTip) !== noTip;
  }
  isTextTipsHadOpen(index = 1): boolean {
    return this.#info.textTips[levelName()]?.[index] === StdBool.True;
  }
  /** A video may have been watched for a level that the player has left. */
  requireShowTextTips(index = 1, level = levelName()): void {
    this.#mark(this.#info.textTips, index, level);
    qel.EventLemb.emit(LevelEvent.LevelShowTextTips, this.getLevelTextData(index, level));
  }
  /**
   * An arrow function, like the next one, so that it can be handed over as a bare callback and
   * keep its this.
   */
  isTmpTextTipsHadOpen = (): boolean => this.isTextTipsHadOpen(1);
  requireShowTextTmpTips = (): void => this.requireShowTextTips(1);

  getTipsImageUrl(): string | null {
    // Sub-levels count from 1 and the addresses from 0: sub-level 3 reads url[2]. A level without
    // addresses gives null.
    return this.getOriginLevelData()?.url?.[subLevel() - 1] ?? null;
  }
  isLevelHasImageTips(): boolean {
    return !!this.getTipsImageUrl();
  }
  isImageTipsHadOpen(): boolean {
    return this.#info.imageTips[levelName()]?.[subLevel()] === StdBool.True;
  }
  requireShowImageTips(): void {
    Log.log('LevelTipsMgr 请求显示图片提示');
    this.#mark(this.#info.imageTips, subLevel());
    qel.EventLemb.emit(LevelEvent.LevelShowImageTips, this.getTipsImageUrl());
  }
  requireShowImageTipsFromMyTipsImageUrl(): void {
    qel.EventLemb.emit(LevelEvent.LevelShowImageTips);
  }

  /** A picture that the level wants the tips panel to show. */
  setTmpTipsImageUrl(url: string | null): void {
    this.#imageUrl = url;
  }
  getTmpTipsImageUrl(): string | null {
    return this.#imageUrl;
  }
  /**
   * Lasts for one visit: LevelGameMgr.requireCloseGame clears the set.
   */
  markMyTipsImageHadUseAd(): void {
    this.#paidImages.add(levelName());
  }
  isMyTipsImageHadUseAd(): boolean {
    return this.#paidImages.has(levelName());
  }
  clearMarkMyTipsImageHadUseAd(): void {
    this.#paidImages.clear();
  }

  clearOpenTipsInfo(name: string): void {
    delete this.#info.textTips[name];
    delete this.#info.imageTips[name];
  }
  clearOpenTipsIfLevelNeed(name: string): void {
    const texts = TextData[name];
    if (!texts) return Log.error('LevelTipsMgr data ==null');
    // Only an explicit 0 clears the marks; a level that leaves saveTips out keeps them.
    if (texts.saveTips !== 0) return;
    Log.log('LevelTipsMgr 此关卡清理提示数据 levelName = ', name);
    this.clearOpenTipsInfo(name);
  }
}
