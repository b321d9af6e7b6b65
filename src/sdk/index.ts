export type { LaunchOptions, MiniGameHost } from './client/host.ts';
export { type AdReport, log } from './log.ts';
export {
  type Answers,
  type InitResult,
  initResult,
  labelList,
  launchOptionsOf,
  longestSilence,
  received,
  type Zindo,
  zindo,
} from './ZindoSDK.ts';
