import { run, tap } from '../../../tests/player.ts';

/** From the street and back to it, with the whole set in the bag: haggles so many times, and delivers. */
export const sellToBuyer = async (raises = 0): Promise<void> => {
  tap('btnNPCCollect');
  await run(0.6);
  for (let i = 0; i < raises; i++) {
    tap('NPCCollectView/btnAdUpPrice');
    await run(2.2);
  }
  tap('NPCCollectView/btnUploadItem');
  await run(0.6);
};
