export { Vorg as VorgMp } from './mp.ts';
export { Vorg as VorgWeb } from './web.ts';
