/*
 * Works out which channel and version the game runs as, builds the addresses of remote files from
 * that, and reads values out of lists of switches. The platform's channel comes first; without
 * one, the tester flag decides between the debug entry and the two web entries. Nothing is cached,
 * so a call to setTester can change the channel, the version and the level addresses from the next
 * call on.
 */
import { Log } from '../core/Log.ts';
import { qel } from '../core/qel.ts';
import { StdBool } from '../core/StdBool.ts';
import { UserUtils } from '../saves/UserUtils.ts';
import { StringUtils } from '../words/StringUtils.ts';
import { type ChnVer, ChnVerList, DefaultChnVerKey } from './ChnVerList.ts';
import { ProductConfig } from './ProductConfig.ts';

/** One switch of the list that the publisher's service sends. */
export interface GameConfigEntry<Value = any> {
  key: string;
  isOpen: number;
  value: Value;
}

const testerKey = '_is_tester_';

const channel = (): ChnVer => {
  // The debug entry is reached when the platform names no channel and the tester flag is set.
  if (!DaskUtils.isDaRenWeb()) return qel.Platform.getChannel() ?? ChnVerList[DefaultChnVerKey];
  const page = globalThis as { 'web-mobile-build-type'?: string };
  // Any other build type, or none on the page, gives webKol.
  return page['web-mobile-build-type'] === 'dylive' ? ChnVerList.webKol2 : ChnVerList.webKol;
};

/** Which channel and version this is, where its files lie, and what the service's switches say. */
export const DaskUtils = {
  /** The debug panel's; nothing reads it. */
  openUIScreenshot: false,

  isTester: (): boolean => UserUtils.getBool(testerKey, false),
  setTester: (flag: boolean): void => UserUtils.setBool(testerKey, flag),
  // True when the platform names no channel and the player is no tester; it selects the web
  // entries in channel().
  isDaRenWeb: (): boolean => !qel.Platform.getChannel() && !DaskUtils.isTester(),

  getChn: (): string => channel().chn,
  getVersion: (): string => channel().version,
  /** 2.6.2 gives 20602. */
  getVersionCode: (): number => StringUtils.getVersionNumber(DaskUtils.getVersion()),
  getUUID: (): string => qel.ServerLemb.getUUID(),

  getCommonOssUrl: (): string => ProductConfig.OSSCfgUrl,
  // Puts the platform's version as a folder before the name, inside the folder of the version key:
  // base, key, version, name.
  getOssConfigUrlByName: (name: string): string =>
    DaskUtils.getOssConfigUrlWithProjectByName(`${qel.Platform.getVersion()}/${name}`),
  getOssConfigUrlWithProjectByName: (name: string): string =>
    `${ProductConfig.OSSCfgUrl}${qel.Platform.getVersionKey()}/${name}`,
  // Debug reads the 'tt' folder whatever the channel is. Otherwise the base depends on the
  // platform and the folder is the channel: a page running as webKol asks for 'res/params/webKol/'
  // plus the name and '.json'.
  getOnlineLevelParamByName(name: string): string {
    const { OSSCommonOnlineLevelParam: common, OSSIOSOnlineLevelParam: apps } = ProductConfig;
    if (qel.Platform.isDebug()) return `${common}tt/${name}.json`;
    return `${qel.Platform.isTT() || DaskUtils.isDaRenWeb() ? common : apps}${DaskUtils.getChn()}/${name}.json`;
  },
  getIosCfgOssUrl: (): string => ProductConfig.OSSCfgUrlForIos,
  getIosLevelOssUrl: (): string => ProductConfig.OSSLevelResUrlForIos,
  getOssUrl: (): string =>
    qel.Platform.isIOS() ? DaskUtils.changeIOSUrl(ProductConfig.OSSCfgUrl) : ProductConfig.OSSCfgUrl,
  changeIOSUrl(url: string): string {
    const { ResDomainName, ReleaseDomainNameReplaceString: from, CheckDomainNameReplaceString: to } = ProductConfig;
    // Addresses without the resource domain come back unchanged. Since the pattern is a string,
    // replace changes its first occurrence only.
    return url.includes(ResDomainName) ? url.replace(from, to) : url;
  },

  // With duplicate keys the first entry wins.
  getConfigByKey: (list: GameConfigEntry[], key: string): GameConfigEntry | undefined =>
    list.find(entry => entry.key === key),
  /** The value of a switch that is on. */
  getConfigValueByKey: (list: GameConfigEntry[] | null | undefined, key: string): any =>
    switchValue(list, key, 'getConfigValueByKey', true),
  // Reads the value whether the switch is on or off.
  getConfigValueByKeyNoOpen: (list: GameConfigEntry[] | null | undefined, key: string): any =>
    switchValue(list, key, 'getConfigValueByKeyNoOpen', false),
};

/**
 * Shared by both readers. Each way to fail logs a warning with the key and gives null, so callers
 * never get undefined.
 */
const switchValue = (list: GameConfigEntry[] | null | undefined, key: string, caller: string, mustBeOpen: boolean) => {
  const fail = (why: string) => {
    Log.warn(`DaskUtils ${caller} ${why}`, key);
    return null;
  };
  if (!list) return fail('gameConfig == null,name = ');
  const entry = DaskUtils.getConfigByKey(list, key);
  if (!entry) return fail('config == null,name = ');
  // A strict comparison: isOpen must equal StdBool.True exactly, and other truthy values count as
  // off.
  if (mustBeOpen && entry.isOpen !== StdBool.True) return fail('not isOpen config.isOpen != StdConst.Bool.True');
  // 0, false and an empty string are real values and are returned; null and undefined count as
  // missing.
  return entry.value ?? fail('value == null');
};
