/** The edition that this build is for: none of the host apps, a page that stands for itself. */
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
