/** What an online service could say about this build; nobody asks one. */
export const OnlineConfig = {
  status: 'InReview',
  chooseFalseTimes: 2,
  firstHandArise: 4,
  detectContentSecurityStrict: 1,
  /** 1 would keep the picture tips of levels locked. */
  tipsNumber: undefined as number | undefined,
};
