import { clock } from '#engine';

/** For what failed: again on a later turn, with pauses that grow to a second. */
export const tryLater = (tries: number, again: (tries: number) => void): void => {
  clock.after(tries < 2 ? 0 : Math.min(1000, 100 * 2 ** (tries - 2)), () => again(tries + 1));
};
