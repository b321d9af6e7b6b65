/*
 * Passes a level's wish for a video on to AdLemb. The plain variants drop the flag and type, so
 * AdLemb may fill in the current level's placement.
 */
import { Log, qel } from '#framework';
import type { VideoRequest } from './AdLemb.ts';

type Show = (callback?: VideoRequest['callback'], flag?: boolean, type?: VideoRequest['type']) => void;

/**
 * The flag has no effect; it holds the second position, so that type stays third.
 */
const showVideo: Show = (callback, _flag, type) => {
  Log.log('AdUtils 广告位：', type);
  qel.AdLemb.requireShowVideoAd({ type, callback });
};
const showPlainVideo: Show = callback => showVideo(callback);

/** What levels ask for videos with. */
export const AdUtils = {
  showVideo,
  showVideoLevelTips: showVideo,
  showVideoLevelTopbarTips: showPlainVideo,
  showVideoLevelTopbarSkip: showPlainVideo,
  showVideoLevelTipscards: showPlainVideo,
  showVideoLevelPlayedResultLoseTip: showPlainVideo,
  showVideoLevelTopbarReplay: showPlainVideo,
  isReadyShowVideoLevelTipscards: (): boolean => true,
};
