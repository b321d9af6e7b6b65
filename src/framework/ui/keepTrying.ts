import { tryLater } from '../core/tryLater.ts';
import { TipsUtils } from './TipsUtils.ts';

/** Some six seconds. */
export const manyTries = 10;

export const tellOfTrouble = (): void => TipsUtils.showTipsFromTipsConfig('ErrorTips', 2);

/** `tryLater` for what the player waits for: he is told once when it takes long. */
export const keepTrying = (tries: number, again: (tries: number) => void): void => {
  if (tries === manyTries - 1) tellOfTrouble();
  tryLater(tries, again);
};
