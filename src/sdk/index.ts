export { ask, launchOptionsOf, systemInfoOf } from './ask.ts';
export type { Answer, Asked, HostCall, HostRecorder, LaunchOptions, MiniGameHost } from './client/host.ts';
export { type AdReport, log } from './log.ts';
export {
  type Answers,
  type InitResult,
  initResult,
  labelList,
  longestSilence,
  received,
  type Zindo,
  zindo,
} from './ZindoSDK.ts';
