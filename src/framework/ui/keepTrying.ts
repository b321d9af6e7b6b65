import { clock } from '#engine';
import { Singleton } from '../core/Singleton.ts';
import { tbl } from '../core/tbl.ts';
import { tryLater } from '../core/tryLater.ts';
import { TipsUtils } from './TipsUtils.ts';

/** Some six seconds, when they fail at once. */
const manyTries = 10;
/** Milliseconds after which the player need not wait for so many: a request from which nothing comes takes longer. */
const longWait = 10_000;

/** Less than the next thing that he asks for takes to fail. */
const sameTrouble = 5000;

/** Of what fails together the player hears once. */
class Trouble extends Singleton {
  #toldAt = Number.NEGATIVE_INFINITY;

  tell(): void {
    // the prologue may come before the words
    if (!tbl.TipsTable || clock.elapsed() - this.#toldAt < sameTrouble) return;
    this.#toldAt = clock.elapsed();
    TipsUtils.showTipsFromTipsConfig('ErrorTips', 2);
  }
}

/**
 * `tryLater` for what the player waits for: each try calls `again` if it fails. When that takes long he is told, once;
 * the tries go on unless `late` answers false. Answers how to tell him before anything has failed.
 */
export const keepTrying = (attempt: (again: () => void) => void, late: () => unknown = () => {}): (() => void) => {
  const begin = clock.elapsed();
  let isTold = false;
  const tell = () => {
    if (!isTold) Trouble.getInstance().tell();
    isTold = true;
  };
  const load = (tries: number): void =>
    attempt(() => {
      if (tries >= manyTries - 1 || clock.elapsed() - begin > longWait) {
        tell();
        if (late() === false) return;
      }
      tryLater(tries, load);
    });
  load(0);
  return tell;
};
