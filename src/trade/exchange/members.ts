import type { Made } from '#framework';

export { ExchangeHallMgr } from './ExchangeHallMgr.ts';
export { ExchangeHallTableCtrl } from './ExchangeHallTableCtrl.ts';

declare global {
  interface Members extends Made<typeof import('./members.ts')> {}
}
