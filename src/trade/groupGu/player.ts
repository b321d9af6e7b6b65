import { qel, tbl } from '#framework';
import { find, isShown, press } from '../../../tests/player.ts';
import { GroupGuConst } from './GroupGuConst.ts';

/** The path of something in a partner's row of the list. */
export const inRowOf = (partnerId: number, name: string): string => {
  // the rows are copies of one, and have to be told apart
  find('GroupGuView/content')!.children[partnerId - 2].name = `partner${partnerId}`;
  return `GroupGuView/partner${partnerId}/${name}`;
};

/** Or goes back into the one that runs. */
export const startTalk = (partnerId: number): Promise<void> => {
  const ways =
    partnerId === GroupGuConst.ChairmanId
      ? ['btnTopTalk', 'btnTopTalking']
      : ['btnTalk', 'nodeTalking', 'btnFinish'].map(name => inRowOf(partnerId, name));
  return press(ways.find(isShown)!);
};

/** In a talk: watches videos until it ends. */
export const raiseStakes = async (): Promise<void> => {
  while (isShown('GroupGuTalkView/btnAd')) await press('GroupGuTalkView/btnAd');
};

/** From the rich district and back to it: wins the partners over, the smallest first, until so many percent are his. */
export const takeOver = async (percent: number): Promise<void> => {
  await press('btnGroupGu');
  for (const { id } of tbl.GroupGuPartnerTable.VOList.toReversed()) {
    if (qel.GroupGuMgr.isControl(id) || qel.GroupGuMgr.getMyStockPrecent() >= percent / 100) continue;
    await startTalk(id);
    await raiseStakes();
    await press('GroupGuTalkView/btnFinish', 'WarnView/btnSure');
  }
  await press('GroupGuView/btnClose');
};
