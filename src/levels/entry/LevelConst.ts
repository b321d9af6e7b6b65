/*
 * Extends the outer level constants with more keys and a bar type, and sorts two content keys
 * under one type, `Tips`.
 */
import { LOLevelConst, named } from './LevelOutside_Const.ts';

const Tips = 'Tips';

export const LevelConst = {
  DefaultGameId: 4076,
  ContentKey: { ...LOLevelConst.ContentKey, ...named('LevelTopBarBottomData') },
  ContentKeyType: { Tips },
  ContentKeyBelong: { LevelTipsSingleWord: Tips, LevelTipsWordAndImage: Tips } as Record<string, string | undefined>,
  TopBarType: { ...LOLevelConst.TopBarType, LuoSiForTarsk: 100 },
};
