/** Where the game fetches what it does not bring along, and what its tips card is called. */
export const ProductConfig = {
  /** Level pictures lie beside the page; a built one has a folder for each version of them. */
  ResDomainName: import.meta.env.RES ?? 'res/',
  OSSCfgUrl: 'res/config/',
  OSSCommonOnlineLevelParam: 'res/params/',
  /** The iOS app's own bases, and what changes in a picture's address while the store reviews it. */
  OSSIOSOnlineLevelParam: 'res/params/',
  OSSCfgUrlForIos: 'res/config/',
  OSSLevelResUrlForIos: 'res/',
  ReleaseDomainNameReplaceString: '',
  CheckDomainNameReplaceString: '',
  /** For presenters, whose page can pause a level. */
  isBranch_Zindo_KOLUser: false,
  /** On the older screw boards, the request for a hole undoes a move instead. */
  OxloTestLevel: false,
  /** For recorded clips, which show no blinking alarm. */
  isBranchForDouyinVideo: false,
  /** The word puzzles show their testers' button. */
  testLevel: false,
  PropTipsCardUnitName: '把',
  PropTipsCardName: '钥匙',
};
