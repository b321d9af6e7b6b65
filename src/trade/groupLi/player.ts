import { qel } from '#framework';
import { find, run, scrollTo, tap } from '../../../tests/player.ts';

/** Scrolls to an industry and taps one of its buttons. */
export const pressIndustry = async (id: number, button: string): Promise<void> => {
  await scrollTo(find(`industry${id}`)!);
  tap(`industry${id}/${button}`);
  await run(0.3);
};

/** From the rich district and back to it: tries to unlock every industry that is still locked. */
export const unlockIndustries = async (): Promise<void> => {
  tap('btnGroupLi');
  await run(0.8);
  for (const { id } of qel.GroupLiMgr.getVOList())
    if (!qel.GroupLiMgr.isUnLock(id)) await pressIndustry(id, 'btnTouZi');
  tap('GroupLiView/btnClose');
  await run(0.5);
};
