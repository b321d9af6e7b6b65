/** Where the game fetches what it does not bring along, and what its tips card is called. */
export const ProductConfig = {
  /** Level pictures lie beside the page. */
  ResDomainName: 'res/',
  OSSCfgUrl: 'res/config/',
  OSSCommonOnlineLevelParam: 'res/params/',
  PropTipsCardUnitName: '把',
  PropTipsCardName: '钥匙',
};
