export { PlantTreeGameMgr } from './PlantTreeGameMgr.ts';
export { PlantTreeMgr } from './PlantTreeMgr.ts';
