/*
 * Holds a level's step tips, works out the order in which they are read, and passes them on to the
 * tips bar one after another. onMade builds the data first and then the key list from it, and the
 * progress methods rely on both. onTipComplete marks a step and lets emitNext announce the first
 * unfinished one, while keys below 0 branch off to a hint. The flags isDone and isEmit sit on the
 * step objects themselves, so the announcements and the text lists read the same state.
 */
import { Log } from '#framework';
import type { Level } from '../../base/Level.ts';
import { LOEventName, LOLevelConst } from '../../entry/LevelOutside_Const.ts';
import { MiniGameConst } from '../../entry/MiniGameConst.ts';
import type { Class } from '../mixin.ts';
import type { Subscriber } from '../Subscriptions.ts';

export interface StepTip {
  tips: string;
  /** Its place in the list that the player reads, from 1. */
  showIdx?: number;
  isDone?: boolean;
  /** The tips bar knows it. */
  isEmit?: boolean;
}
/** By step. Under a key below 0 stands the hint for a known wrong move. */
export type StepTips = Record<string, StepTip>;
type Key = string | number;

/** A tip for each step of a level that has `createTips`, and hints after wrong moves. */
export const LevelVosk1DynamicTips = <B extends Class<Level & Subscriber>>(Base: B) =>
  class extends Base {
    dynamicTipsData: StepTips | null = null;
    /** The steps' keys, in the order in which they are shown. */
    showIdxList: string[] = [];

    onMade(): void {
      super.onMade();
      this.dynamicTipsData = this.createTips();
      this.showIdxList = this.createShowIdxList();
    }
    /**
     * An instance field, so a level has to replace it with a field of its own: a method on a
     * subclass prototype would be hidden by this one. Null means that the level has no tips.
     */
    createTips = (): StepTips | null => null;

    initGameJ_LevelVosk1DynamicTips(): void {
      this.eventOn(LOEventName.LevelDynamicTipsTexts, answer => answer(this.getDynamicTipsTexts()));
      this.eventOn(MiniGameConst.Event.LevelDynamicTipsAllTexts, answer => answer(this.getDynamicTipsAllTexts()));
    }

    isDynamicTips(): boolean {
      return !!this.dynamicTipsData;
    }
    getDynamicTipsData(): StepTips | null {
      return this.dynamicTipsData;
    }
    isMisdirect(key: Key): boolean {
      // Both '-1' and -1 give true. A key that does not begin with a number parses to NaN, which
      // is not below 0, so it counts as a step.
      return Number.parseInt(`${key}`, 10) < 0;
    }
    getMisdirectHintText(key: Key): string | undefined {
      return this.dynamicTipsData?.[key]?.tips;
    }

    /** By `showIdx`, up to the first step without one. */
    createShowIdxList(): string[] {
      const entries = Object.entries(this.dynamicTipsData ?? {});
      const list: string[] = [];
      for (const [position, [key, { showIdx }]] of entries.entries()) {
        if (this.isMisdirect(key)) continue;
        if (showIdx === undefined) break;
        // The position counts through the entries, where integer keys come first in ascending
        // order. With key 1 at showIdx 2 and key 2 at showIdx 1, position 0 finds key 2 and
        // position 1 finds key 1, so the list is 2, 1.
        const shown = entries.find(([, step]) => step.showIdx === position + 1);
        if (shown) list.push(shown[0]);
      }
      return list.length ? list : this.createShowIdxListByDefault();
    }
    createShowIdxListByDefault(): string[] {
      return Object.keys(this.dynamicTipsData ?? {}).filter(key => !this.isMisdirect(key));
    }

    getUseDynamicTipsTopBarBottomType(): string {
      return LOLevelConst.TopBarBottomType.DynamicTips;
    }
    setDynamicTipsTopBarType(): void {
      if (!this.isDynamicTips()) return;
      this.setTopBarType(LOLevelConst.TopBarType.IncreasingDifficulty);
      this.setTopBarBottomType(this.getUseDynamicTipsTopBarBottomType());
    }

    /**
     * Called with the key alone it clears both flags, so that emitNext can announce the step
     * again; it emits nothing itself.
     */
    changeTipsItemState(key: Key, isDone = false, isEmit = false): void {
      const step = this.dynamicTipsData?.[key];
      if (step) Object.assign(step, { isDone, isEmit });
    }
    onTipComplete(key: Key): void {
      const step = this.dynamicTipsData?.[key];
      if (!step) return;
      if (this.isMisdirect(key)) return this.onCompleteMisdirect(key);
      step.isDone = true;
      this.emit(LOEventName.SplitTipLevelOperate, this.className, `${key}`);
      this.emitNext();
    }
    /** Tells the tips bar of the first step that is still to do, once. */
    emitNext(): void {
      // Steps may be done out of order. If 2 is finished before 1, the search still stops at 1,
      // which isEmit keeps from being announced twice; finishing 1 then leads straight to 3.
      const key = this.showIdxList.find(key => !this.dynamicTipsData![key].isDone);
      const step = key && this.dynamicTipsData![key];
      if (!step || step.isEmit) return;
      step.isEmit = true;
      const { LevelTipsSingleWord } = LOLevelConst.ContentKey;
      this.emit(LOEventName.LevelTipsBar3RegisterLevelContent, LevelTipsSingleWord, { key, word: step.tips });
      Log.pLog('dynamicTips emitNext key wprd==', key, step.tips);
    }

    onCompleteMisdirect(key: Key = '-1'): void {
      const hint = this.getMisdirectHintText(key);
      // A key without a text is logged as an error only where the level has tips; elsewhere the
      // call does nothing.
      if (hint) this.emit(LOEventName.LevelShowMisdirectHint, hint);
      else if (this.isDynamicTips()) Log.error('LevelVosk1DynamicTips >>>>>>>> 191 =>', `找不到${key}`);
    }
    finishErrorItem(key?: Key): void {
      this.onCompleteMisdirect(key);
    }

    getDynamicTipsAllTexts(): string {
      return this.#numbered(step => step.tips);
    }
    /** Only the steps that are done. */
    getDynamicTipsTexts(): string {
      return this.#numbered(step => (step.isDone ? step.tips : '(未获得)'));
    }
    #numbered(textOf: (step: StepTip) => string): string {
      return this.showIdxList.map((key, i) => `${i + 1}. ${textOf(this.dynamicTipsData![key])}\n`).join('');
    }
  };
