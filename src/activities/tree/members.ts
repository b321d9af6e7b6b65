import type { Made } from '#framework';

export { PlantTreeGameMgr } from './PlantTreeGameMgr.ts';
export { PlantTreeMgr } from './PlantTreeMgr.ts';

declare global {
  interface Members extends Made<typeof import('./members.ts')> {}
}
