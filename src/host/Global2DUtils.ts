let isDebug = true;
let isNoAd = true;

/** Switches for the whole run. Without ads, every rewarded video counts as watched. */
export const Global2DUtils = {
  isDebug: (): boolean => isDebug,
  setDebug(flag: boolean): void {
    isDebug = flag;
  },
  isNoAd: (): boolean => isNoAd,
  setNoAd(flag: boolean): void {
    isNoAd = flag;
  },
};
