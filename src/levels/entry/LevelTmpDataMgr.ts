import { qel, Singleton } from '#framework';
import { LevelEvent } from './MiniGameConst.ts';

interface Scratch {
  isCountDownStart?: boolean;
  countDownTime?: number;
  /** Planks that the player may still take away. */
  removeBlock?: number;
}

/** Scratch values of one visit to a level; a replay keeps them. */
export class LevelTmpDataMgr extends Singleton {
  #values: Scratch = {};

  setVal<Key extends keyof Scratch>(key: Key, value: Scratch[Key]): void {
    this.#values[key] = value;
    qel.EventLemb.emit(LevelEvent.LevelTmpDataChange, key, value);
  }
  getVal<Key extends keyof Scratch>(key: Key): Scratch[Key] {
    return this.#values[key];
  }
  sub(key: 'countDownTime' | 'removeBlock', amount: number): void {
    this.setVal(key, (this.getVal(key) ?? 0) - amount);
  }
  clear(): void {
    this.#values = {};
  }
}
