import { qel } from '#framework';
import { press } from '../../../tests/player.ts';

/** From the street and back to it, with the whole set in the bag: haggles so many times at most, and delivers. */
export const sellToBuyer = async (raises = 0): Promise<void> => {
  await press('btnNPCCollect');
  for (let i = 0; i < raises && qel.NPCCollectMgr.canAdUpPrice(); i++) await press('NPCCollectView/btnAdUpPrice');
  await press('NPCCollectView/btnUploadItem');
};
