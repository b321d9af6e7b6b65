/*
 * Builds the edition for ks and its sub-editions from the shared mini-game parts, with this host's
 * videos, platform and unique functions. Installing it already reports the player; the start of
 * the hall reports him again, together with the channel.
 */
import { ChnVerList, Log } from '#framework';
import { log } from '#sdk';
import type { Edition } from '../../edition.ts';
import { MulPlatformConfig } from '../../MulPlatformConfig.ts';
import { hostVideos } from '../shared/hostVideos.ts';
import { miniGame, reportChannel, reportPlayer } from '../shared/miniGame.ts';
import { TorvaMiniGameLemb } from '../shared/TorvaMiniGameLemb.ts';
import { PlatformKs } from './PlatformKs.ts';
import { UniqueAPIKSUtils } from './UniqueAPIKSUtils.ts';

/** It has no ads but the rewarded video, and no pictures for feedback. */
export class TorvaKsLemb extends TorvaMiniGameLemb {}

/**
 * The keys are also the names that install accepts, so a new sub-edition needs its node here.
 */
const welfareNodes = { ks: 'nodeKS', ks_tavik: 'nodeTAVIK', ks_lunor: 'nodeLUNOR', ks_pesk: 'nodePESK' };

/** The sub-editions differ in their name and their settings. */
export const install = (name: keyof typeof welfareNodes): Edition => {
  const adUnit = import.meta.env.VITE_AD_UNIT ?? '';
  const welfare = { welfareViewName: 'WelfareKsView', welfareNodeName: welfareNodes[name] } as const;
  // Kept as a function because it runs twice: now, and whenever the hall starts.
  const login = () => reportPlayer('ks', import.meta.env.VITE_APP_TYPE_ID);
  Log.log('进入快手登录');
  login();
  return {
    ...miniGame('ks', { ...MulPlatformConfig.MUVO, ...welfare }, TorvaKsLemb),
    name,
    channel: ChnVerList.kuaishou,
    adUnit,
    playVideo: hostVideos('ks', adUnit),
    platform: PlatformKs,
    recorder: undefined,
    uniqueApi: UniqueAPIKSUtils,
    // The channel is reported before the second login.
    onHallStart() {
      log.act({ actentryid: '100006', subactid: '', type: 'show' });
      reportChannel('ks');
      login();
    },
  };
};
