/*
 * Counts the starts of the game on this device and keeps the version key a player began with, both
 * in one saved record. The key is settled once, on the first start that finds none, and later
 * picks the row of prefixes put before level numbers in reports.
 */
import { DataLemb, Log, maybe, where } from '#framework';
import { PlatformUtils } from '../PlatformUtils.ts';

const VersionConfig = {
  V1: {
    key: 'V1',
    name: 'play-v1',
    urlShortStr: '',
    recordForEnterLevel: '',
    recordForLevelSuc: '',
    recordForLevelAd: '',
  },
  V2: {
    key: 'V2',
    name: 'play-v2',
    urlShortStr: '-v2',
    recordForEnterLevel: 'V2',
    recordForLevelSuc: '2',
    recordForLevelAd: 'V2',
  },
} as const;

type VersionKey = keyof typeof VersionConfig;
type VersionRow = (typeof VersionConfig)[VersionKey];

export const NewHandConst = { VersionConfig, PreVersionStrName: 'V1', CurVersionStrName: 'V2' } as const;

/** How often the game was started on this device, and with which version the player began. */
export class NewHandLemb extends DataLemb {
  #data!: { initTime: number; playInfo: { playVersionKey: VersionKey } | null };

  onMade(): void {
    const playInfo = maybe({ playVersionKey: where<VersionKey>(key => key === 'V1' || key === 'V2') });
    this.#data = this.init('NewHandLemb').getValue('NewHandData', { initTime: 0, playInfo });
    // Must run before the count goes up, since zero starts marks a new player. A saved count of 3
    // without a key gives V1; a fresh 0 gives V2, and the count then becomes 1.
    this.#data.playInfo ??= { playVersionKey: this.#data.initTime > 0 ? 'V1' : 'V2' };
    this.#data.initTime++;
    this.saveData();
  }

  isNewHand(): boolean {
    Log.log('NewHandLemb', this.#data.initTime);
    return this.#data.initTime === 1;
  }

  getVersionConfig(): VersionRow {
    // Outside TT this is the V1 row even for a stored V2, whereas isPlayerWithVersion compares the
    // stored key.
    return VersionConfig[(PlatformUtils.isTT() && this.#data.playInfo?.playVersionKey) || 'V1'];
  }
  getVersionUrlConfigShortStr(): string {
    return this.getVersionConfig().urlShortStr;
  }
  recordForEnterLevelConvert(x: number | string): string {
    return this.getVersionConfig().recordForEnterLevel + x;
  }
  recordForLevelSucConvert(x: number | string): number {
    // The prefix is joined as text before the conversion: level 7 gives 27 under V2 and 7 under
    // V1.
    return Number(this.getVersionConfig().recordForLevelSuc + x);
  }
  recordForLevelAdConvert(x: number | string): string {
    return this.getVersionConfig().recordForLevelAd + x;
  }
  isPlayerWithVersion(row?: VersionRow): boolean {
    if (!row) Log.error('NewHandLemb newHandVersionConfig is null');
    return !!row && row.key === this.#data.playInfo?.playVersionKey;
  }

  setPlayVersionKeyForDebug(playVersionKey: VersionKey): void {
    this.#data.playInfo = { playVersionKey };
    this.saveData();
  }
  setOldHandDebug(): void {
    this.#data.initTime = 10;
    this.saveData();
  }
}
