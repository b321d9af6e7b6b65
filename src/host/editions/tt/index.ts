/*
 * Assembles the TT edition from the shared mini-game parts and TT's own controller, recorder and
 * host calls. Installing already acts on the host, by logging in and by listening for the
 * recorder's stop, so the runtime should be on the page before.
 */
import { ChnVerList } from '#framework';
import type { Edition } from '../../edition.ts';
import { MulPlatformConfig } from '../../MulPlatformConfig.ts';
import { hostVideos } from '../shared/hostVideos.ts';
import { miniGame, reportChannel, reportPlayer } from '../shared/miniGame.ts';
import { recorderOfTT } from './RecordScreenTT.ts';
import { TorvaTTLemb } from './TorvaTTLemb.ts';
import { UniqueAPITTUtils } from './UniqueAPITTUtils.ts';

export const install = (): Edition => {
  const adUnit = import.meta.env.VITE_AD_UNIT ?? '';
  reportPlayer('tt');
  return {
    ...miniGame('tt', MulPlatformConfig.TT, TorvaTTLemb),
    name: 'tt',
    channel: ChnVerList.tt,
    adUnit,
    playVideo: hostVideos('tt', adUnit),
    platform: undefined,
    recorder: recorderOfTT(),
    uniqueApi: UniqueAPITTUtils,
    onHallStart: () => reportChannel('tt'),
  };
};
