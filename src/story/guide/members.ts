import type { Node } from '#engine';
import type { Brought, Made } from '#framework';

export const members = {
  // stands in until it is written
  GuideCtrl: {
    requireReportGuide(_id: number): void {},
    dotGuideByGuideId(_id: number): void {},
    isFinisedGuide: (_id: number): boolean => true,
  },
  // stands in until it is written
  GuideConditionMgr: {
    playGuidePlotFixLightClickStoreViewWithBuyLight(_good: Node): void {},
    guideFinishedTask3ClickVase(): void {},
  },
  // stands in until it is written
  GuideShakeMgr: { checkCanShake: (): boolean => true, checkNodeCanShake: (_node: Node): boolean => true },
} satisfies Brought;

declare global {
  interface Members extends Made<typeof members> {}
  interface GameEvents {
    /** A button that the guide may point at was tapped. */
    GuideClickGuideBtnWithID: [stepId: number, button?: Node | null];
  }
}
