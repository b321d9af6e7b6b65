import { qel } from '#framework';
import { noTip, TextData } from '../TextData.ts';
import { LevelOrder } from './LevelOrder.ts';

/** The words of a chapter's levels by their numbers; it knows none before `loadData`. */
export class TextManager {
  static readonly instance = new TextManager();
  #texts: typeof TextData = {};

  loadData(): void {
    this.#texts = TextData;
  }
  /** Only the first chapter has an order. */
  #of(level: number, gameId = qel.LevelLemb.getCurGameId()) {
    return gameId === 1 ? this.#texts[LevelOrder.getLevelTextKeyByLevel(level) ?? ''] : undefined;
  }
  winText = (level: number) => this.#of(level)?.win;
  overText = (level: number) => this.#of(level)?.over;
  shareText = (level: number) => this.#of(level)?.share;
  tipsText = (gameId: number, level: number) => this.#of(level, gameId)?.tips;
  isNoWordTips(gameId: number, level: number): boolean {
    const tips = this.tipsText(gameId, level);
    return !tips?.length || (tips[0] === noTip && tips[1] === noTip);
  }
}
