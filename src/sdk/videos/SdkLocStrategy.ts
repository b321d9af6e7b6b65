import { clock } from '#engine';
import type { ServerConf } from '../client/replies.ts';
import { SdkConst } from '../client/SdkConst.ts';
import type { SdkCore } from '../client/SdkCore.ts';
import { SdkPart } from '../client/SdkPart.ts';

const { CLOSE, SHARE, VIDEO_AD, BOTH } = SdkConst.LOC_STATUS;

/** By their stored names: shares that succeeded, that failed, that failed in a row, and videos. */
const counters = {
  shareS: { bucket: 'share', limit: 'success_times' },
  shareF: { bucket: 'share', limit: 'fail_times' },
  sc: { bucket: 'share', limit: 'continuously_fail_times' },
  ad: { bucket: 'video', limit: 'show_ad_times' },
} as const;
type Counter = keyof typeof counters;
export type LocConf = ServerConf['loc_conf'][number];
/** What the player has done at one location, as it is stored. */
export interface LocCount {
  /** Without its year. */
  day?: string;
  share?: Partial<Record<Counter, number>>;
  video?: Partial<Record<Counter, number>>;
}

/** The strategies that change over when one of these counters has reached its limit. */
const watched: Record<string, Counter[]> = {
  N_TIME_AD_FIRST: ['ad'],
  N_SHARE_FIRST: ['shareS', 'shareF'],
  AD_AFTER_N_SHARE_CONTINUOUSLY_FAIL: ['sc'],
  'N_SHARE_FIRST,AD_AFTER_N_SHARE_CONTINUOUSLY_FAIL': ['shareS', 'shareF', 'sc'],
};

/** Whether one location's reward is earned by a share or by a video, by what the player has done there today. */
export class SdkLocStrategy extends SdkPart {
  #conf: LocConf;
  #today: string;
  #counts = { shareS: 0, shareF: 0, sc: 0, ad: 0 };

  constructor(core: SdkCore, conf: LocConf) {
    super(core);
    this.#conf = conf;
    const date = new Date(clock.now());
    this.#today = `${date.getMonth()}/${date.getDate()}`;
    const stored = core.locations.locCount[conf.loc];
    if (conf.config?.period === 'day' && stored?.day === this.#today)
      for (const name of watched[conf.strategy] ?? []) this.#counts[name] = stored[counters[name].bucket]?.[name] || 0;
  }

  /** One of the first four of `LOC_STATUS`. Under review nothing is shared. */
  getShareOrVideo(): number {
    const { status, strategy, config } = this.#conf;
    const isReviewed = !!this.core.conf.auditStatus;
    const share = isReviewed ? CLOSE : SHARE;
    if (!status) return CLOSE;
    if (strategy === 'AD_ONLY') return VIDEO_AD;
    if (strategy === 'SHARE_ONLY') return share;
    if (strategy === 'BOTH_AD_AND_SHARE') return isReviewed ? VIDEO_AD : BOTH;
    if (strategy === 'AD_SHARE_IN_TURN') return this.#takeTurn(isReviewed ? VIDEO_AD : SHARE);
    if (!watched[strategy]) return CLOSE;
    const isReached = !config || watched[strategy].some(name => this.#hasReached(name, counters[name].limit));
    const wantsVideo = strategy === 'N_TIME_AD_FIRST' ? !isReached : isReached;
    return wantsVideo && !this.core.config.isVideoRunout ? VIDEO_AD : share;
  }

  #takeTurn(share: number): number {
    const { config } = this.#conf;
    const { isVideoRunout } = this.core.config;
    if (config?.start === 'ad') {
      if (!this.#hasReached('ad', 'ad_times') && !isVideoRunout) return VIDEO_AD;
      this.#counts.ad = 0;
      config.start = 'share';
      return share;
    }
    if (config?.start !== 'share') return CLOSE;
    if (!this.#hasReached('shareS', 'share_times') || isVideoRunout) return share;
    this.#counts.shareS = 0;
    config.start = 'ad';
    return VIDEO_AD;
  }
  #hasReached(name: Counter, limit: Extract<keyof NonNullable<LocConf['config']>, `${string}_times`>): boolean {
    return this.#counts[name] >= (this.#conf.config![limit] ?? Number.POSITIVE_INFINITY);
  }

  /** Unless it is "success", a video that was closed early counts too. */
  get adCountType(): string {
    return this.#conf.config?.ad_count_type || 'success';
  }
  videoAddCount(): void {
    this.#set('ad');
  }
  closeVideo(): void {
    this.core.config.isVideoRunout = true;
  }
  countShare(isSuccess: boolean): void {
    this.#set(isSuccess ? 'shareS' : 'shareF');
    this.#set('sc', isSuccess ? 0 : undefined);
  }

  #set(name: Counter, value = this.#counts[name] + 1): void {
    const { locations, util } = this.core;
    const { bucket } = counters[name];
    const entry = locations.locCount[this.#conf.loc];
    this.#counts[name] = value;
    locations.locCount[this.#conf.loc] = {
      ...entry,
      [bucket]: { ...entry?.[bucket], [name]: value },
      day: this.#today,
    };
    util.saveStorage('locCount', JSON.stringify(locations.locCount));
  }
}
