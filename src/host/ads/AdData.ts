/** Which host app this build is for; its edition sets the flag. The plain page has none. */
export const AdData = {
  DodaZivav: false,
  isKS: false,
  isTT: false,
  ks_tavik: false,
  ks_lunor: false,
  ks_pesk: false,
  /** When the first rewarded video of the run was asked for. */
  ADCount: '',
  ADStr: '',
};
