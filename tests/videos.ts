import { vi } from 'vitest';
import { qel } from '#framework';

/** From now on videos wait: each that is asked for adds the way to end it. */
export const holdVideos = (): ((isRewarded: boolean) => void)[] => {
  const answers: ((isRewarded: boolean) => void)[] = [];
  vi.spyOn(qel.AdLemb, 'requireShowVideoAd').mockImplementation(({ callback }) => void answers.push(callback!));
  return answers;
};
