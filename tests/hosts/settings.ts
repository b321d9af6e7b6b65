/** The settings of an edition under test. None of these addresses exists: the fakes answer for them. */
export const settings = {
  VITE_API_URL: 'https://service.test',
  VITE_CHANNEL: 'game-x',
  VITE_AD_UNIT: 'unit7',
  VITE_APP_TYPE_ID: 'type7',
  VITE_LOGIN_URL: 'https://login.test',
  VITE_LOG_OPEN_HOST: 'open.test',
  VITE_LOG_ACT_HOST: 'act.test',
  VITE_LOG_AD_HOST: 'ad.test',
};

/** Where `npm test` builds the TT edition with them. */
export const builtEdition = '.cache/dist-tt';
