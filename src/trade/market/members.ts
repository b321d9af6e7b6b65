export { MarketMgr } from './MarketMgr.ts';
