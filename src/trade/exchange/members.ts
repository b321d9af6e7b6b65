import type { Brought, Made } from '#framework';
import { ExchangeHallMgr } from './ExchangeHallMgr.ts';
import { ExchangeHallTableCtrl } from './ExchangeHallTableCtrl.ts';

export const members = { ExchangeHallTableCtrl, ExchangeHallMgr } satisfies Brought;

declare global {
  interface Members extends Made<typeof members> {}
}
