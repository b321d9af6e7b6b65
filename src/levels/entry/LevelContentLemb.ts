/*
 * Keeps the level's contents in a map by key, filled and emptied through events or direct calls.
 * Registering a key looks up its type and first removes a different key of that type.
 */
import { EventSingleton, Log } from '#framework';
import { LevelConst } from './LevelConst.ts';

interface Content {
  key: string;
  val: unknown;
  type?: string;
}

/** What the running level offers to be shown: its rule, its tips. Of one type only the latest. */
export class LevelContentLemb extends EventSingleton {
  #contents = new Map<string, Content>();

  onMade(): void {
    this.eventOn('LevelTipsBar3RegisterLevelContent', this.registerLevelContent);
    this.eventOn('LevelTopBarBottomData', (typeStr, wPos) =>
      this.registerLevelContent(LevelConst.ContentKey.LevelTopBarBottomData, { typeStr, wPos }),
    );
    this.eventOn('LevelContentRequireClearLevelContent', this.clearCurLevelContent);
  }

  /**
   * `LevelTipsWordAndImage` pushes out `LevelTipsSingleWord`, as both are `Tips`. The same key
   * again just replaces its value, without the log.
   */
  registerLevelContent(key: string, val: unknown): void {
    const type = LevelConst.ContentKeyBelong[key];
    const other = this.getContentByType(type);
    if (other && other.key !== key) {
      Log.error('LevelContentLemb 清理相同的类型内容:', other.key);
      this.#contents.delete(other.key);
    }
    this.#contents.set(key, { key, val, type });
  }
  clearCurLevelContent(): void {
    Log.log('LevelContentLemb 清理关卡内容');
    this.#contents.clear();
  }
  getContentByKey(key: string): Content | undefined {
    return this.#contents.get(key);
  }
  getContentValByKey(key: string): unknown {
    return this.#contents.get(key)?.val ?? null;
  }
  getContentByType(type?: string | null): Content | null {
    // A key without a type gets null here, so untyped contents never push each other out.
    return (type && [...this.#contents.values()].find(content => content.type === type)) || null;
  }
}
