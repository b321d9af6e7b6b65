/*
 * Stores a level under the id of its chapter, saves with each change, and answers 0 for a chapter
 * that has no entry yet.
 */
import { DataLemb, mapOf } from '#framework';

/** The current level of each chapter. */
export class LevelCurPlayingLemb extends DataLemb {
  #levels: Record<number, { level: number; gameId?: number }> = {};

  onMade(): void {
    this.#levels = this.init('LevelCurPlayingLemb').getValue('GameLevelCurInfo', mapOf({ level: 0 }));
  }
  setCurLevel(gameId: number, level: number): void {
    this.#levels[gameId] = { level, gameId };
    this.saveData();
  }
  getCurLevel(gameId: number): number {
    return this.#levels[gameId]?.level ?? 0;
  }
}
