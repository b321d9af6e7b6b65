import { clock } from '#engine';
import { tryLater } from '../core/tryLater.ts';
import { TipsUtils } from './TipsUtils.ts';

/** Some six seconds, when they fail at once. */
const manyTries = 10;
/** Milliseconds after which the player need not wait for so many: a request from which nothing comes takes longer. */
const longWait = 10_000;

export const tellOfTrouble = (): void => TipsUtils.showTipsFromTipsConfig('ErrorTips', 2);

/**
 * `tryLater` for what the player waits for: each try calls `again` if it fails. When that takes long he is told, once;
 * the tries go on unless `told` answers false.
 */
export const keepTrying = (attempt: (again: () => void) => void, told: () => unknown = () => {}): void => {
  const begin = clock.elapsed();
  let isTold = false;
  const load = (tries: number): void =>
    attempt(() => {
      const isLong = tries === manyTries - 1 || clock.elapsed() - begin > longWait;
      if (isLong && !isTold) {
        isTold = true;
        tellOfTrouble();
        if (told() === false) return;
      }
      tryLater(tries, load);
    });
  load(0);
};
