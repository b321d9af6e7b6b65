/*
 * Holds tables about chapters, keyed by game id, and finds scene names by level number and back.
 * The setters merge new data into the tables, and counts must be set before orders, because an
 * order is checked against the count of its chapter. Lookups without a game id use the chapter
 * that `LevelLemb` calls current.
 */
import { Log, qel, Singleton } from '#framework';
import { levelIn, type Order } from './LevelOrder.ts';

/** The base of a set of chapters: their titles and levels. */
export class BaseLevelCfg extends Singleton {
  protected _gameIds: number[] = [];
  protected _levelCounts: Record<string, number> = {};
  protected _chapterNames: Record<string, string> = {};
  protected _chapterOrders: Record<string, Order> = {};
  protected _mainGameId = -1;
  protected _otherLineGameIds: number[][] = [[], []];

  /**
   * Without ids this is -Infinity, as `Math.max` gives for no arguments.
   */
  getMaxGameId = () => Math.max(...this._gameIds);
  getGameIds = () => this._gameIds;
  getGameIdCount = () => this._gameIds.length;
  /**
   * Hands out the table itself, not a copy, so a caller's change lands here.
   */
  getLevelCounts = () => this._levelCounts;
  getLevelCountByGameId = (id: number) => this._levelCounts[id];
  getChapterNames = () => this._chapterNames;
  getChapterNameByGameId = (id: number) => this._chapterNames[id];
  getChapterOrders = () => this._chapterOrders;
  getChapterOrderByGameId = (id: number) => this._chapterOrders[id];
  getMainGameId = () => this._mainGameId;
  getOtherLineGameIds = () => this._otherLineGameIds;

  setLevelCountsByObj(counts: Record<string, unknown> | null): void {
    if (!counts) return Log.error('BaseLevelCfg ------------ 70 ', counts);
    // Values that are not numbers are skipped, and ids that are not named keep their old count.
    for (const [id, count] of Object.entries(counts)) if (typeof count === 'number') this._levelCounts[id] = count;
  }
  /** An order with a gap is left out. */
  setChapterOrders(orders: Record<string, Order>): void {
    for (const [id, order] of Object.entries(orders)) {
      // With a count of 2 and the order `{ 1: 'c' }`, level 2 is the gap. An id without a count
      // makes an empty array, so its order passes unchecked.
      const gap = Array.from({ length: this._levelCounts[id] }, (_, i) => i + 1).find(level => !order[level]);
      if (gap) {
        Log.error(`game ${id} Error in sorting detection levels: not found\u3000${gap} shut`);
        Log.error('Wrong sorting of default levels,key = ', id);
      } else this._chapterOrders[id] = order;
    }
  }

  /**
   * A chapter without an order logs an error and gives undefined instead of throwing.
   */
  getLevelClassFileByLevel(level: number, gameId = qel.LevelLemb.getCurGameId()): string | undefined {
    if (!this._chapterOrders[gameId]) Log.error('BaseLevelCfg order == null,gameId = ', gameId);
    return this._chapterOrders[gameId]?.[level];
  }
  getLevelTextKeyByLevel(level: number): string | undefined {
    return this.getLevelClassFileByLevel(level);
  }
  /**
   * Searches the current chapter alone and gives -1 for a name that is not in it.
   */
  getLevelByLevelClassFile(name: string): number {
    const level = levelIn(this._chapterOrders[qel.LevelLemb.getCurGameId()], name);
    if (level < 0) Log.warn('No scenes found', name, 'Sequence number of level');
    return level;
  }
}
