export type { Fields, LaunchOptions, MiniGameHost } from './client/host.ts';
export { type AdReport, log } from './log.ts';
export { type Answers, type InitResult, type Zindo, zindo } from './ZindoSDK.ts';
