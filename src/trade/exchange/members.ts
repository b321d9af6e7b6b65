export { ExchangeHallMgr } from './ExchangeHallMgr.ts';
export { ExchangeHallTableCtrl } from './ExchangeHallTableCtrl.ts';
