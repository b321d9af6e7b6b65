/**
 * Names some modules once and derives the list of those kept from the service from the same map,
 * so a name added here is held back too.
 */
const modules = {
  LVDotNewKey: 'LVDotNew',
  LVDotOldKey: 'LVDotOld',
  LVDotRemoteConfig: 'LVDotRemoteConfig',
  ComSdkLoader: 'ComSdkLoader',
  ComSdkLoaderOlderLoadHall: 'ComSdkLoaderOlderLoadHall',
  ComSdkLoaderNewerLoadHallRes: 'ComSdkLoaderNewerLoadHallRes',
} as const;

export const RecorderConst = {
  ...modules,
  /** These reach the log alone. */
  ForbiddenDotMudule: Object.values(modules),
  NewerGuide: { Begin: 1, FinishRemoteConfig: 11, LoadStoryPlotBegin: 12, LoadStoryPlotFinish: 13 },
};
