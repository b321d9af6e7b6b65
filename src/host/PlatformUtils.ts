/*
 * Tells where the game runs, from two sources: the edition, and what the running app shows of
 * itself through globals, the user agent or a host runtime. PlatformUtils leans on the edition for
 * the host; Platform2DUtils copies it and overrides some answers. The copied functions still call
 * PlatformUtils by name, so an override does not reach into them: Platform2DUtils.isAndroid goes
 * on asking PlatformUtils.isOppo.
 */
import { screen } from '#engine';
import { Log, ProductConfig } from '#framework';
import { systemInfoOf } from '#sdk';
import { edition } from './edition.ts';
import { runtime } from './runtime.ts';

const page = globalThis as { qq?: unknown; qg?: { setLoadingProgress?: unknown }; hbs?: unknown };

/** The device, and whether a native wrapper runs the game. */
export const device = {
  get isNative(): boolean {
    return edition.place === 'native';
  },
  os(): 'iOS' | 'Android' | 'Windows' | 'other' {
    const { userAgent, maxTouchPoints } = navigator;
    // An iPad may present itself as a Macintosh; several touch points tell it from a real Mac,
    // which falls through to 'other'.
    if (/iP(hone|ad|od)/.test(userAgent) || (/Macintosh/.test(userAgent) && maxTouchPoints > 1)) return 'iOS';
    return (userAgent.match(/Android|Windows/)?.[0] as 'Android' | 'Windows' | undefined) ?? 'other';
  },
};

/** The native builds: one for live shows, one without ads. */
export const QelConst = {
  get IsAndroidZhiBo(): boolean {
    return edition.name === 'android_live';
  },
  get IsEmptyPackage(): boolean {
    return edition.name === 'android';
  },
};

const never = (): boolean => false;

/** Which edition this is and where it runs. */
export const PlatformUtils = {
  isDebug: never,
  isTT: (): boolean => edition.place === 'tt',
  isKS: (): boolean => edition.place === 'ks',
  isWechat: (): boolean => edition.place === 'wx',
  isWechatNG: never,
  isNotTTDouYin: never,
  isDebugBrowser: never,
  // Neither a wx runtime nor a phone: a desktop browser, for instance. isPhone is a const declared
  // further down, so this must not be called while the module is still loading.
  isDebugOS: (): boolean => !runtime('wx') && !isPhone(),
  isDebugPlatform: (): boolean => PlatformUtils.isDebugOS(),
  isWebMobile: (): boolean => edition.place === 'browser',
  isAndroid: (): boolean =>
    device.isNative && device.os() === 'Android' && !PlatformUtils.isOppo() && !PlatformUtils.isVivo(),
  isIOS: (): boolean => device.isNative && device.os() === 'iOS',
  isAndroidDyLive: (): boolean => QelConst.IsAndroidZhiBo,
  isQQ: (): boolean => !!page.qq,
  // isOV goes first, since it proves that qg exists before it is read. With qg and no hbs,
  // setLoadingProgress decides: present means Oppo, absent means Vivo. When both globals exist,
  // isOV and isHW are both false.
  isOppo: (): boolean => PlatformUtils.isOV() && !!page.qg!.setLoadingProgress,
  isVivo: (): boolean => PlatformUtils.isOV() && !page.qg!.setLoadingProgress,
  isOV: (): boolean => !!page.qg && !page.hbs,
  isHW: (): boolean => !!page.hbs && !page.qg,
  isWebForDaRen: (): boolean => ProductConfig.isBranchForDouyinVideo,
};

/**
 * Tablets that os() reports as iOS or Android count as phones here too.
 */
const isPhone = () => ['iOS', 'Android'].includes(device.os());

/** The same questions; whether this is TT is answered by the app that the game finds itself in. */
export const Platform2DUtils = {
  ...PlatformUtils,
  // A KS edition says false even if a tt runtime is found.
  isTT: (): boolean => !Platform2DUtils.isKS() && !!runtime('tt'),
  isQQ: never,
  isOppo: never,
  isVivo: never,
  isOV: never,
  isHW: never,
  isDebugOS: (): boolean => !Platform2DUtils.isWechat() && !isPhone(),
  // Has to be overridden as well: the copied version would ask PlatformUtils.isDebugOS and miss
  // the override above.
  isDebugPlatform: (): boolean => Platform2DUtils.isDebugOS(),
  isCommonIOS: (): boolean => device.os() === 'iOS',
  isIOSSys: (): boolean => device.os() === 'iOS',
  isPad(): boolean {
    const { width, height } = screen.window;
    Log.log('Platform2DUtils isPad', width, height);
    // Goes by the window's shape, whichever way it is turned: 1024×768 gives 1.33 and is a pad,
    // 844×390 gives 2.16 and is not. Exactly 1.5 is not.
    return Math.max(width, height) / Math.min(width, height) < 1.5;
  },
  isTTDouYin: (): boolean => appName() === 'Douyin',
  // Not the opposite of isTTDouYin: when the app's name is unknown, both are false.
  isNotTTDouYin: (): boolean => ![undefined, 'Douyin'].includes(appName()),
};

/** Undefined outside the TT host, and when that does not tell. */
const appName = (): string | undefined => (Platform2DUtils.isTT() ? systemInfoOf(runtime('tt')).appName : undefined);
