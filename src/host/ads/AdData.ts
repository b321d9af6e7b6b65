import { edition } from '../edition.ts';

/** Which host app this build is for; the plain page has none. */
export const AdData = {
  get DodaZivav(): boolean {
    return edition.name === 'dodazivav';
  },
  get isKS(): boolean {
    return edition.name === 'ks';
  },
  get isTT(): boolean {
    return edition.name === 'tt';
  },
  get ks_tavik(): boolean {
    return edition.name === 'ks_tavik';
  },
  get ks_lunor(): boolean {
    return edition.name === 'ks_lunor';
  },
  get ks_pesk(): boolean {
    return edition.name === 'ks_pesk';
  },
  /** When the first rewarded video of the run was asked for. */
  ADCount: '',
  ADStr: '',
};
