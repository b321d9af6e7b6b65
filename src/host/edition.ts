import { type ChnVer, Log } from '#framework';
import { log, zindo } from '#sdk';
import type { DefaultPlatform } from './ads/CurPlatform.ts';
import type { EditionName } from './editions/list.ts';
import { type AppConfig, MulPlatformConfig } from './MulPlatformConfig.ts';
import type { PlatformBase } from './Platform.ts';
import type { RecordScreenBase } from './recording/RecordScreenBase.ts';
import { type HostName, runtime } from './runtime.ts';
import type { UniqueApi } from './system/uniqueApi.ts';
import type { BaseTorvaPlatformLemb } from './torva/BaseTorvaPlatformLemb.ts';

/** What a host tells of its video: it is on the screen, was watched to its end or closed before that, or there is none. */
export type VideoNews = 'shown' | 'watched' | 'closed' | 'none';

/** All that sets one host's build of the game apart. What a host lacks is undefined, and the game does without. */
export interface Edition {
  name: EditionName | 'web';
  /** What the game runs in: an app that holds mini-games, a native wrapper, or a browser. */
  place: HostName | 'native' | 'browser';
  config: AppConfig;
  /** Pages choose theirs among those for pages. */
  channel: ChnVer | undefined;
  /** The host's unit of rewarded videos. */
  adUnit: string;
  /** The host's own way to a rewarded video. */
  playVideo: ((tell: (how: VideoNews) => void) => void) | undefined;
  /** The wrapper that shows the other ads. */
  wrapper: DefaultPlatform | undefined;
  /** How the game asks the publisher's service. */
  controller: typeof BaseTorvaPlatformLemb | undefined;
  statistics: typeof log.client;
  /** What its app can do for the game; that of TT is known everywhere, since it shows the plain page too. */
  platform: { getInstance(): PlatformBase } | undefined;
  /** Without one, a clip and its share are only acted out. */
  recorder: (() => RecordScreenBase) | undefined;
  uniqueApi: UniqueApi | undefined;
  onHallStart: (() => void) | undefined;
}

export const plainPage: Edition = {
  name: 'web',
  place: 'browser',
  config: MulPlatformConfig.DODAZIVAV,
  channel: undefined,
  adUnit: '',
  playVideo: undefined,
  wrapper: undefined,
  controller: undefined,
  statistics: undefined,
  platform: undefined,
  recorder: undefined,
  uniqueApi: undefined,
  onHallStart: undefined,
};

/** What this build is; whatever else tells where the game runs reads it here. */
export let edition = plainPage;

export const setEdition = (next: Edition): void => {
  edition = next;
  log.client = next.statistics;
};

/** What the page should have brought before the game's script, and did not; .env.example tells what each needs. */
export const missingOnPage = (): string | undefined => {
  const { place, controller } = edition;
  const isApp = place !== 'native' && place !== 'browser';
  const missing = [
    isApp && !runtime(place) && place,
    isApp && controller && !navigator.userAgent.includes('MiniGame') && 'userAgent "MiniGame"',
    !isApp && controller && !zindo() && 'ZindoSDK',
  ].find(Boolean);
  if (!missing) return;
  Log.error(`The page lacks ${missing}, which the edition ${edition.name} needs`);
  return missing;
};
