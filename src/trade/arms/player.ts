import { touch } from '#engine';
import { qel } from '#framework';
import { find, press, run } from '../../../tests/player.ts';
import { CarModifyConst } from './CarModifyConst.ts';

/** At the workbench: waits for each part and drags it onto the weapon. */
export const fitParts = async (count: number): Promise<void> => {
  for (let i = 0; i < count; i++) {
    await run(1.6);
    touch.drag(find('btn_part')!, find('icon_vehicle')!);
    await run(1);
  }
};

/** The bases on offer, the cheapest first. */
export const basesOnOffer = () =>
  CarModifyConst.Positions.filter(pos => !qel.CarModifyMgr.isCarHadSellByPos(pos))
    .map(pos => ({ pos, price: qel.CarModifyMgr.getPriceByPos(pos).getSimpleNumber() }))
    .sort((a, b) => a.price - b.price);

/** From the street and back to it. */
export const restockBases = (): Promise<void> =>
  press('btnFixCar', 'CarMSelectView/btnVideo', 'CarMSelectView/btnClose');

/** From the street and back to it: buys a base, assembles it and sells it. A video brings a missing accessory. */
export const assembleWeapon = async (
  brand: 'btnGoon' | 'btnBigBrand' = 'btnGoon',
  sale: 'btn_buy' | 'btn_video2' = 'btn_buy',
  base?: number,
): Promise<void> => {
  if (!basesOnOffer().length) await restockBases();
  await press('btnFixCar', `btnCar${base ?? basesOnOffer()[0].pos}`, 'btnOk');
  await fitParts(4);
  await press(brand);
  await fitParts(1);
  await press(sale, 'CarMSelectView/btnClose');
};
