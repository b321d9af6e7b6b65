import type { AssetKind } from '#engine';

/** What happens in the rooms; nothing travels with it. */
export type HomeEvent =
  | 'Home1TriggerWarming'
  | 'Home1CloseWindowAnimationBegin'
  | 'Home1CloseWindow'
  | 'Home1OpenPlateFire'
  | 'Home1TriggerChangeLight'
  | 'Home1ChangeLight'
  | 'Home1TriggerSellVase'
  | 'Home1FetchVase'
  | 'Home1ShowGoodBed'
  | 'Home1RemoveWangSuc'
  | 'Home1FixChairSuc'
  | 'Home1TriggerBuyBabyBed'
  | 'Home1UseBabyBed'
  | 'Home1BeginFixBed'
  | 'Home2BackHome'
  | 'Home2StartBaoZha'
  | 'Home2UseShuangYangShui'
  | 'Home2UseHongYaoShui'
  | 'Home2UseShaBu'
  | 'Home2FinishBaoZha'
  | 'Home2FinishBaoZhaLazy'
  | 'Home3StartFixHome'
  | 'Home3StartDragMoney'
  | 'Home3AllReplaceFunitureSuc'
  | 'Home3LoseBaby'
  | 'Home3CheckRoomFinish'
  | 'Home3CheckRoomFinishLazy'
  | 'Home3BackHome'
  | 'Home41BackHome'
  | 'Home3StartCheckRoom'
  | 'Home3FinishLegWashing';

declare global {
  interface GameEvents extends Record<HomeEvent, []> {}
}

/** What a room needs besides its prefab: one picture or skeleton, or a folder of pictures. */
interface Relay {
  bundleName: string;
  path: string;
  type: AssetKind;
  isDir: boolean;
}
export interface HomeInfo {
  bundleName: string;
  path: string;
  relayResList: Relay[];
}

const inHouse = (path: string) => ({ bundleName: 'AllView', path: `HallHouseRes/${path}` });
const home = (name: string, folders: string[], figures: string[] = []): HomeInfo => ({
  ...inHouse(`Homes/${name}`),
  relayResList: [
    ...folders.map((path): Relay => ({ ...inHouse(path), type: 'frame', isDir: true })),
    ...figures.map((path): Relay => ({ ...inHouse(`Animation/${path}`), type: 'skeleton', isDir: false })),
  ],
});
const family = ['family/mother', 'family/father'];

export const HomeConst = {
  /** Of a chore: not asked for yet, waiting to be done, done. */
  TaskState: { NoTrigger: 0, Trigger: 1, Finish: 2 },
  /** What the extension of the shelter replaces. */
  Home3Item: {
    Bg: 'bg',
    Window: 'window',
    Bed: 'bed',
    Light: 'light',
    Dresser: 'dresser',
    Chair: 'chair',
    Girl: 'Girl',
  },
  /** The rooms, from the first to the last. */
  Homes: {
    Home1: home('Home1', ['Texture'], ['4053_xiuli', '3966_daoju', '4054_girl']),
    Home2: home('Home2', ['Texture']),
    Home3: home('Home3', ['Extension', 'Texture', 'Texture3'], ['4054_girl', ...family]),
    Home4: home('Home4', ['Texture3'], [...family, '4057_bb']),
    Home41: home('Home41', ['Texture3', 'TextureHome41']),
    Home5: home('Home5', ['Texture5'], [...family, '4057_bb']),
  },
} as const;
