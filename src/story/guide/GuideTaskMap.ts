import type { Node, Point } from '#engine';
import { GuideConst, qel, type UIData, ViewInfo } from '#framework';
import type { GuideArgs } from './GuideTaskBase.ts';
import { holdsFirewood } from './holds.ts';

/** What a step points at, and how. */
export interface Aim {
  pointer: 'travellingHand' | 'tappingHand' | 'arrow';
  screen: UIData;
  /** The name of a node of that screen, or the node or the place itself. */
  target?: string | Node | Point;
  /** All else is dark, and takes no touch. */
  isForced?: boolean;
  /** The target may come later than its screen. */
  waits?: boolean;
  /** By name, the target or a node in it: one that rocks meanwhile, and one that shows. */
  shakes?: string;
  mark?: string;
  /** Its button was tapped. */
  count?: () => void;
  /** Several buttons tell of this step, and only the target's tap counts. */
  isPicky?: boolean;
}

const { ID } = GuideConst;
const { HallHouseView, HallOutsideView, HallTopUIView, RubbishView, StoreView, StreetStallView } = ViewInfo;

/** The steps that are shown, each as things stand at the moment. */
export const GuideTaskMap: Partial<Record<number, (args: GuideArgs) => Aim>> = {
  [ID.G203]: () => ({
    pointer: 'travellingHand',
    screen: HallTopUIView,
    target: 'btnGoout',
    isForced: true,
    shakes: 'btnGoout',
    count: qel.GuideConditionMgr.guidePlotFixLightGoToStoreView,
  }),
  [ID.G204]: () => ({
    pointer: 'travellingHand',
    screen: HallOutsideView,
    target: 'btnStore',
    isForced: true,
    shakes: 'woyn_dtts',
    count: qel.GuideConditionMgr.guidePlotFixLightClickStoreView,
  }),
  // the purchase counts it
  [ID.G205]: ({ guideNode }) => ({
    pointer: 'travellingHand',
    screen: StoreView,
    target: holdsFirewood() ? undefined : guideNode,
    isForced: true,
  }),
  [ID.G207]: () => ({
    pointer: 'tappingHand',
    screen: StoreView,
    target: 'btnClose',
    waits: true,
    count: qel.GuideConditionMgr.guideStoreClickCloseView,
  }),
  [ID.G208]: () => ({
    pointer: 'travellingHand',
    screen: HallTopUIView,
    target: 'btnBackHome',
    shakes: 'btnBackHome',
    mark: 'scene_tanhao',
    count: qel.GuideConditionMgr.guidePlotFixLightBackHome,
  }),
  [ID.G301]: () => ({
    pointer: 'travellingHand',
    screen: HallTopUIView,
    target: 'btnPhone',
    count: qel.GuideConditionMgr.guideFinishedTask2ClickPhone,
  }),
  [ID.G303]: () => ({
    pointer: 'tappingHand',
    screen: HallHouseView,
    target: 'btnVase',
    waits: true,
    count: qel.GuideConditionMgr.guideFinishedTask3ClickVase,
  }),
  [ID.G304]: () => ({
    pointer: 'tappingHand',
    ...(qel.GuideCtrl.getGuideMapDataById(ID.G304)
      ? { screen: HallOutsideView, target: 'btnStreetStall' }
      : { screen: HallTopUIView, target: 'btnGoout', shakes: 'btnGoout' }),
    count: qel.GuideConditionMgr.guideFinishedClickTVGoToStreeStall,
    isPicky: true,
  }),
  [ID.G305]: () => ({
    pointer: 'tappingHand',
    screen: StreetStallView,
    target: 'guideClickNode',
    count: qel.GuideConditionMgr.guideStreeStallClickAddStore,
  }),
  [ID.G306]: ({ clickWPos }) => ({
    pointer: 'tappingHand',
    screen: StreetStallView,
    target: clickWPos,
    count: () => {
      qel.GuideConditionMgr.guideStreeStallClickSellGood();
      qel.TimeLemb.delayCallback(() => qel.GuideConditionMgr.playStreeStallClickCloseView(), 0.12);
    },
  }),
  [ID.G307]: () => ({
    pointer: 'travellingHand',
    screen: StreetStallView,
    target: 'btnClose',
    waits: true,
    count: qel.GuideConditionMgr.guideStreeStallClickCloseView,
  }),
  [ID.G401]: () => ({
    pointer: 'arrow',
    screen: RubbishView,
    target: 'guideArrowNode',
    count: qel.GuideConditionMgr.guideShowRubbishViewArrow,
  }),
  [ID.G405]: () => ({
    pointer: 'tappingHand',
    screen: HallTopUIView,
    target: 'btnTask',
    count: qel.GuideConditionMgr.guideFinishedTask7ShowRubbishBubble,
  }),
};
