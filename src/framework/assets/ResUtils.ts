import { ProductConfig } from '../start/ProductConfig.ts';

/** How the addresses of level pictures begin. */
export const ResUtils_Ext_Levels2 = {
  AA: ProductConfig.ResDomainName,
  BB: '_old_version_/torva/file/new/levels/',
};

/** Addresses of level pictures by the level's class name; the levels' data adds them. */
export const ResUtils: Record<string, Record<string, string>> = {
  commentImage: { mainbg: `${ResUtils_Ext_Levels2.AA}${ResUtils_Ext_Levels2.BB}WaiWeiRes/commonBG.png` },
};
