import type { LayerName, UIData } from '#framework';

/** What a find does to the digger. */
export const PlantTreeEventAffectType = {
  AddMoney: 1,
  RemoveMoney: 2,
  AddPower: 3,
  RemovePower: 4,
  SpeedUp: 5,
  AddProp: 6,
};

/** The finds, by their ids in the table. */
// biome-ignore format: many on a line
export const PlantTreeEventType = {
  Stone: 1, Power1: 2, Power2: 3, Power3: 4, Gold: 5, Thank: 6, ComeInPerson: 7, GreenBead: 8, SpeedUp: 9,
  PoisonousWine: 10, FeiTianShenNian: 11, Rock: 12, PoisonousPill: 13, DaLiWan: 14, BronzeBaoding: 15,
  AnimalRemains: 16, AnimalFossil: 17, TreasureMap: 18, Treasure: 19, MonsterEgg: 20, RadioactiveWaste: 21,
};

/** What happens while digging. */
export type PlantTreeEvent =
  | 'PlantTreereeStatic'
  | 'PlantTreeRequireChangePower'
  | 'PlantTreeSpeedUp'
  | 'PlantTreeTobeChargedPower'
  | 'PlantTreeChargedPower'
  | 'PlantTreeGameIncome'
  | 'PlantTreeReplayGame'
  | 'PlantTreeGameResult'
  | 'PlantTreeCloseGame'
  | 'PlantTreePauseGame'
  | 'PlantTreeResumeGame'
  | 'PlantTreeOpeningTreasureBox';

declare global {
  interface GameEvents extends Record<PlantTreeEvent, []> {}
}

export const PlantTreeViewDefaultRelayBundleList = ['Script1', 'AllView'];

const view = (name: string, parentName: LayerName = 'MidMiniGameUI'): UIData => ({
  name,
  path: `PlantTreeRes/View/${name}`,
  bundleName: 'AllView',
  parentName,
});

/** The digging and the panels over it, whose prefabs the game doesn't have. */
export const PlantTreeViewConfig = {
  PlantTreeGameView: { ...view('PlantTreeGameView', 'MidMiniGame'), isFullMidWindow: true },
  PlantTreePowerView: view('PlantTreePowerView'),
  PlantTreeEventPop: view('PlantTreeEventPop'),
  PlantTreeResultView: view('PlantTreeResultView'),
};
