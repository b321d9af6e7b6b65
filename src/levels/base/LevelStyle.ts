/** The orders of levels that are played with the phone on its side, under a bar and panels of their own. */
const sideways = [1004, 1007];

const ownPeripheral = {
  ResFolder: 'LevelOrderStyle_OnlyOne',
  PrefabRes: {
    LevelTopBar: true,
    LevelTipsCards: true,
    LevelTips: true,
    LevelPlayedResult: true,
    LevelPlayedResultLabel: true,
  },
};

/** What differs from one order of levels to another. */
export const LevelStyle = {
  HideLoseTextDataLevels: { Start: 25 },
  SpecificPeripheralForLevelOrder: Object.fromEntries(sideways.map(order => [order, ownPeripheral])),
  getDirectionRotationOfLevelOrder: (order: number): number => (sideways.includes(order) ? 90 : 0),
};
