/*
 * Describes the panels and the levels as plain data that the managers look up by name. The level
 * table is built once, when the module loads, from one merge level, the office levels of the data
 * tables and the numbered screw levels. Each group shares a top bar and a bundle, and all of them
 * are scenes.
 */
import { records, tables } from '#data';
import { BundleConst, type LayerName, Log, Singleton, type UIData, ViewzIndex } from '#framework';

const panel = (name: string, parentName: LayerName = 'MidMiniGameUI'): UIData => ({
  name,
  bundleName: 'AllView',
  path: `MiniGameRes/Panel/${name}`,
  parentName,
  isNeeded: true,
});

/** The bars over a level, and the panels over those. */
export const MiniPanleConfig = {
  MiniGameWinPnl: panel('MiniGameWinPnl'),
  MiniGameFailPnl: panel('MiniGameFailPnl'),
  MiniGameTimeOutPnl: panel('MiniGameTimeOutPnl'),
  MiniGameRevivePnl: panel('MiniGameRevivePnl'),
  MiniGameTipsPnl: {
    ...panel('MiniGameTipsPnl'),
    zIndex: ViewzIndex.HightPlate,
    relyBundleList: ['Script1'],
    isNeeded: false,
  },
  LevelTopBarText: panel('LevelTopBarText', 'MidMiniGameTopBar'),
  LevelTopBarComposeNumber: panel('LevelTopBarComposeNumber', 'MidMiniGameTopBar'),
  LevelTopBarSolt: panel('LevelTopBarSolt', 'MidMiniGameTopBar'),
};

/**
 * A new bar belongs here as well as in MiniPanleConfig: LevelRow takes its allowed names from this
 * list, and closing a level closes just these bars.
 */
export const topBars = ['LevelTopBarText', 'LevelTopBarSolt', 'LevelTopBarComposeNumber'] as const;

export interface LevelRow {
  /** Of its scene and of its script. */
  name: string;
  /** Otherwise it is a view, which lies in the first of its bundles. */
  isScene: boolean;
  /**
   * Without it showTopBar logs an error and opens nothing.
   */
  TopBar?: (typeof topBars)[number];
  relyBundleList?: string[];
}

/**
 * Index 0 gives LevelOxlo423_1 and index 49 gives LevelOxlo423_50.
 */
export const screwLevels = Array.from({ length: 50 }, (_, index) => `LevelOxlo423_${index + 1}`);

const officeLevels = records(tables.OfficeConfig).map(({ levelName }) => levelName);
/**
 * Returns name and row pairs for Object.fromEntries, where a later pair replaces an earlier one of
 * the same name.
 */
const rows = (names: string[], TopBar: LevelRow['TopBar'], bundle: string) =>
  names.map((name): [string, LevelRow] => [name, { name, isScene: true, TopBar, relyBundleList: [bundle] }]);

/** All levels by name. */
export const MiniGameConfig = Object.fromEntries([
  ...rows(['LevelOxlo81_103'], 'LevelTopBarComposeNumber', 'LevelPirn1'),
  ...rows(officeLevels, 'LevelTopBarText', 'LevelPirn1'),
  ...rows(screwLevels, 'LevelTopBarSolt', 'Veruvargame'),
]);

const { LevelsDataExt, LevelsExtRes, LevelMixinClass, LevelsSupport, LevelsSupport2 } = BundleConst.Name;

/** What every level needs before its own bundles. */
// biome-ignore format: one line
export const MiniPanelDefaultRelayBundleList = [
  'Script1', 'AllView', LevelsDataExt, LevelsExtRes, LevelMixinClass, LevelsSupport, LevelsSupport2,
];

export class MiniGameConfigMgr extends Singleton {
  /**
   * An unknown name is logged and answered with an empty object, so callers must expect any field
   * to be undefined.
   */
  getLevelConfig(name: string): Partial<LevelRow> {
    if (!MiniGameConfig[name]) Log.error('MiniGameConfigMgr config == null,name = ', name, ',返回一个{}');
    return MiniGameConfig[name] ?? {};
  }
}
