/**
 * Separates getting a banner's key from what then becomes of the banner.
 */
export const TorvaConst = {
  BannerInitState: { Null: -1, Initing: 10, InitFinish: 11 },
  BannerState: { Null: 0, LoadFinish: 10, TryShowing: 20, ShowFinish: 30, Close: 40 },
};
