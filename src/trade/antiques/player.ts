import { qel, tbl } from '#framework';
import { isShown, press, run, tap } from '../../../tests/player.ts';

/** From the shop to the appraisers' table. */
export const buyAntique = (slot: number): Promise<void> => press(`OldStuffView/stuffBtn${slot}`);

/** Brushes so many layers off, and hears each bid. */
export const brushAntique = async (layers = 4): Promise<void> => {
  for (let i = 0; i < layers; i++) {
    tap('btnClickWash');
    await run(5.4, 0.1);
  }
};

/** What stands on the shelf, the cheapest first; `isMissing` while none of its kind is in the bag. */
export const antiquesOnOffer = () =>
  qel.OldStuffMgr.getStuffInfoList()
    .flatMap(({ id }, slot) => (id ? { slot, row: tbl.OldStuffTable.findById(id)! } : []))
    .map(({ slot, row }) => ({
      slot,
      price: qel.OldStuffMgr.getStuffBuyPriceByIndex(slot).getSimpleNumber(),
      isMissing: !qel.ItemGameMgr.has(row.realRewardItem[0]),
    }))
    .sort((a, b) => a.price - b.price);

/** In the shop: buys one and has it appraised to the end. A real one is kept; for a fake a video brings the damages. */
export const appraiseAntique = async (slot: number, fakeSale: 'btnDouble' | 'btnGetIt' = 'btnDouble') => {
  await buyAntique(slot);
  await brushAntique();
  await press(isShown('btnInBag') ? 'btnInBag' : fakeSale);
  await run(0.5);
};

/** In the shop: buys one, settles it before a fake can be found out, and triples the bid. Two videos. */
export const resellAntique = async (slot: number): Promise<void> => {
  await buyAntique(slot);
  await brushAntique(2);
  await press('btnPreResult', 'btnDouble');
  await run(0.5);
};

/** From the rich district and back to it: buys until one of each is in the bag. */
export const collectAntiques = async (): Promise<void> => {
  await press('btnOldStuff');
  while (!qel.OldStuffMgr.getCareItemIdList().every(id => qel.ItemGameMgr.has(id))) {
    const missing = antiquesOnOffer().find(({ isMissing }) => isMissing);
    await (missing ? appraiseAntique(missing.slot) : press('btnRefresh'));
  }
  await press('OldStuffView/btnClose');
};
