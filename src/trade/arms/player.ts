import { touch } from '#engine';
import type { qel } from '#framework';
import { find, run, tap } from '../../../tests/player.ts';
import { CarModifyConst } from './CarModifyConst.ts';

export const press = async (...buttons: string[]): Promise<void> => {
  for (const button of buttons) {
    tap(button);
    await run(0.4);
  }
};

/** At the workbench: waits for each part and drags it onto the weapon. */
export const fitParts = async (count: number): Promise<void> => {
  for (let i = 0; i < count; i++) {
    await run(1.6);
    touch.drag(find('btn_part')!, find('icon_vehicle')!);
    await run(1);
  }
};

/** From the street and back to it: buys the cheapest base, assembles it and sells it. A video brings a missing accessory. */
export const assembleWeapon = async (game: { qel: typeof qel }, brand: 'btnGoon' | 'btnBigBrand' = 'btnGoon') => {
  const factory = game.qel.CarModifyMgr;
  const onOffer = () => CarModifyConst.Positions.filter(pos => !factory.isCarHadSellByPos(pos));
  await press('btnFixCar');
  if (!onOffer().length) await press('CarMSelectView/btnVideo');
  const [cheapest] = onOffer().sort((a, b) => factory.getPriceByPos(a).warNum(factory.getPriceByPos(b)));
  await press(`btnCar${cheapest}`, 'btnOk');
  await fitParts(4);
  await press(brand);
  await fitParts(1);
  await press('btn_buy', 'CarMSelectView/btnClose');
};
