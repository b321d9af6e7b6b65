import type { Brought, Made } from '#framework';
import { PlantTreeGameMgr } from './PlantTreeGameMgr.ts';
import { PlantTreeMgr } from './PlantTreeMgr.ts';

export const members = { PlantTreeGameMgr, PlantTreeMgr } satisfies Brought;

declare global {
  interface Members extends Made<typeof members> {}
}
