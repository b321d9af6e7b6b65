/**
 * Every edition, and the folder whose `install` fits the game to its host.
 * `npm run build -- --mode tt` builds one, with its settings as .env.example names them; it holds no other.
 */
export const editions = {
  tt: 'tt',
  ks: 'ks',
  ks_tavik: 'ks',
  ks_lunor: 'ks',
  ks_pesk: 'ks',
  wx: 'wx',
  dodazivav: 'dodaZivav',
  android: 'android',
  android_live: 'android',
  ios: 'ios',
};

export type EditionName = keyof typeof editions;
