import { qel } from '#framework';
import { isShown, run, tap } from '../../../tests/player.ts';

const press = async (button: string, seconds = 1): Promise<void> => {
  tap(button);
  await run(seconds);
};

/** From the shop to the appraisers' table. */
export const buyAntique = (slot: number): Promise<void> => press(`OldStuffView/stuffBtn${slot}`);

/** Brushes so many layers off, and hears each bid. */
export const brushAntique = async (layers = 4): Promise<void> => {
  for (let i = 0; i < layers; i++) {
    tap('btnClickWash');
    await run(5.4, 0.1);
  }
};

/** From the rich district and back to it: buys until one of each is in the bag, and takes the damages for fakes. */
export const collectAntiques = async (): Promise<void> => {
  const { OldStuffMgr, ItemGameMgr } = qel;
  const missing = () =>
    OldStuffMgr.getAllOldStuffIdList().filter(
      (_, i) => !ItemGameMgr.isItemEngouht(OldStuffMgr.getCareItemIdList()[i], 1),
    );
  await press('btnOldStuff');
  while (missing().length) {
    const slot = OldStuffMgr.getStuffInfoList().findIndex(({ id }) => missing().includes(id!));
    if (slot < 0) {
      await press('btnRefresh', 2.2);
      continue;
    }
    await buyAntique(slot);
    await brushAntique();
    await press(isShown('btnInBag') ? 'btnInBag' : 'btnDouble', 2.2);
  }
  await press('OldStuffView/btnClose');
};
