/*
 * Keeps the number of tip cards, the level count of each chapter and the open state of tips.
 * Adding and spending cards both go through one private step that stores the new number, logs it
 * and then emits it, while setPropTipsCard stores without telling anyone. The cards are stored
 * through UserUtils; the level counts live in memory alone.
 */
import { Log } from '../core/Log.ts';
import { qel } from '../core/qel.ts';
import { LocalStorageLemb } from './LocalStorageLemb.ts';
import { UserUtils } from './UserUtils.ts';

const Key = { propTipsCards: 'lvlTipsCards' };
const Event = { UpdatePropTipsCard: 'GameConfigEventUpdatePropTipsCard' } as const;

declare global {
  interface GameEvents {
    GameConfigEventUpdatePropTipsCard: [count: number];
  }
}

/** The cards that open a tip in a level. */
export class GameConfig extends LocalStorageLemb {
  /** By chapter. */
  static readonly #levelCounts: Record<number, number | undefined> = {};
  /**
   * Keys already read in this run; their stored state is no longer thrown away.
   */
  readonly #asked = new Set<string>();

  getPropTipsCard(): number {
    // The number is stored as a float, so a fraction is cut off here: 2.7 counts as 2 cards.
    return Math.trunc(UserUtils.getFloatVal(Key.propTipsCards));
  }
  setPropTipsCard(count: number): void {
    UserUtils.setFloatVal(Key.propTipsCards, count);
  }
  addPropTipsCard(n: number): void {
    this.#change(n, 'addPropTipsCard');
  }
  /** False when there are not enough; then none is spent. */
  usePropTipsCard(n: number): boolean {
    // With 2 cards, asking for 3 ends here: nothing is stored and no event goes out.
    if (!this.hasPropTipsCard(n)) return false;
    this.#change(-n, 'usePropTipsCard');
    return true;
  }
  hasPropTipsCard(n: number): boolean {
    return this.getPropTipsCard() >= n;
  }

  getLevelCountN(chapter: number): number | undefined {
    // Shared by all instances, and undefined for a chapter until its count has been set.
    return GameConfig.#levelCounts[chapter];
  }
  setLevelCountN(chapter: number, count: number): void {
    GameConfig.#levelCounts[chapter] = count;
  }
  /** Each run begins with the key's default. */
  _getTipsOpenStateObject(key: string): unknown {
    // Only the first read in a run removes what an earlier run left. Later reads must keep the
    // state, or changes made during this run would be lost.
    if (!this.#asked.has(key)) this.removeItem(key);
    this.#asked.add(key);
    return this.getObjectItem(key);
  }

  #change(by: number, what: string): void {
    const count = this.getPropTipsCard() + by;
    this.setPropTipsCard(count);
    Log.log(`${what} propTipsCard=${count}`);
    // Emitted after storing, so a listener that reads the count gets the same number.
    qel.EventLemb.emit(Event.UpdatePropTipsCard, count);
  }
}

export const GameConfigStatics = { Event, Key };
