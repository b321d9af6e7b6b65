/*
 * Assembles the WX edition from the shared mini-game parts, with its own platform and a controller
 * that only logs module steps. It supplies no `playVideo`, recorder or extra host calls, and
 * videos.test.ts expects each request for a video to be rewarded here.
 */
import { ChnVerList, Log } from '#framework';
import type { Edition } from '../../edition.ts';
import { MulPlatformConfig } from '../../MulPlatformConfig.ts';
import { BaseTorvaPlatformLemb } from '../../torva/BaseTorvaPlatformLemb.ts';
import { miniGame } from '../shared/miniGame.ts';
import { TorvaAds } from '../shared/TorvaAds.ts';
import { TorvaMiniGameLemb } from '../shared/TorvaMiniGameLemb.ts';
import { PlatformWx } from './PlatformWx.ts';

/** It sends neither feedback nor the steps of modules. */
export class TorvaWXLemb extends TorvaMiniGameLemb {
  ads = new TorvaAds();
  /**
   * Borrowed straight from the base prototype, past the mini-game class between them.
   */
  feedbackBevo = BaseTorvaPlatformLemb.prototype.feedbackBevo;

  dotModuleIndex(module: string, index: number, printKey = ''): void {
    Log.pLog('BaseTorvaPlatformLemb dotModuleIndex Subclass override', module, index, printKey);
  }
}

export const install = (): Edition => ({
  ...miniGame('wx', { ...MulPlatformConfig.MUVO, versionKey: 'wx' }, TorvaWXLemb),
  name: 'wx',
  channel: ChnVerList.wx,
  adUnit: '',
  playVideo: undefined,
  platform: PlatformWx,
  recorder: undefined,
  uniqueApi: undefined,
  onHallStart: undefined,
});
