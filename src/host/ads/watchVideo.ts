import { qel } from '#framework';
import type { Placement } from './AdConst.ts';

/** Calls back when the player has earned what the video is for; otherwise nothing happens. */
export const watchVideo = (type: Placement, reward: () => void): void =>
  qel.AdLemb.requireShowVideoAd({ type, showTips: false, callback: isRewarded => isRewarded && reward() });
