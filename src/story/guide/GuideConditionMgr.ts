/*
 * Leads the player through the guide step by step. A play method checks that its step is due,
 * shows it and leaves a way to show it again; the matching guide method counts the tap. The counts
 * and the current step live in GuideCtrl, and this class keeps no state. Where the watch has
 * already been sold, the steps about it are counted through without being shown, and most of them
 * hand on to the next.
 */
import type { Node, Point } from '#engine';
import { GuideConst, ItemConst, Log, MainTaskConst, qel, Singleton, ViewInfo } from '#framework';
import type { GuideArgs } from './GuideTaskBase.ts';
import { holdsFirewood, holdsWatch } from './holds.ts';

const { ID } = GuideConst;
const { TaskId } = MainTaskConst;
const { Vase } = ItemConst.ItemId;

/**
 * Due means that the step before is done and this one is not. Once the whole guide is finished,
 * each step counts as finished, so nothing is due any more.
 */
const isDue = (id: number, after: number): boolean =>
  qel.GuideCtrl.isFinisedGuide(after) && !qel.GuideCtrl.isFinisedGuide(id);

/**
 * The view is opened only if it isn't up yet, but the step becomes the current one either way. The
 * retry goes back through the play method, so its conditions are tested again before anything is
 * shown.
 */
const show = (args: GuideArgs, retry?: () => void): void => {
  if (!qel.PopupLemb.isViewShowing(ViewInfo.GuideView)) qel.PopupLemb.show(ViewInfo.GuideView, args);
  qel.GuideCtrl.setCurrGuideData(args.id, retry);
};

/**
 * Makes the method that counts one tap on a step. A tap that doesn't complete the step leaves the
 * current step alone, so it can still be shown again; the completing one clears it with -1.
 * onFinished runs before GuideFinishGuideWithID is emitted. A step that was already done only
 * calls onFinishedBefore.
 */
const counter = (id: number) => (onFinished?: () => void, onFinishedBefore?: () => void) =>
  qel.GuideCtrl.requireClickGuide(
    id,
    isFinished => {
      if (!isFinished) return;
      qel.GuideCtrl.setCurrGuideData(-1);
      onFinished?.();
    },
    onFinishedBefore,
  );

const hasSoldWatch = (): boolean => qel.StreetStallMgr.getSellOutItemCountById(Vase) > 0;
/** A tester's gift can put the player ahead of the guide. */
const logSkip = (id: number, how = ', 并出售了'): void =>
  Log.pError(`引导 ${id} 可能因为GM获取了对应道具Id ${Vase}${how}, 导致需要直接完成该引导`);

/** For each step what shows it when it is due (`play…`), and what counts it (`guide…`). */
export class GuideConditionMgr extends Singleton {
  guideHallViewShowPlotLineView = counter(ID.G102);
  guideHallViewShowPlotTalk1 = counter(ID.G103);
  guideHallViewFinihsedPlotFixLight = counter(ID.G202);
  guidePlotFixLightGoToStoreView = counter(ID.G203);
  guidePlotFixLightClickStoreView = counter(ID.G204);
  guideStoreClickCloseView = counter(ID.G207);
  guidePlotFixLightBackHome = counter(ID.G208);
  guideFinishedTask2ClickPhone = counter(ID.G301);
  guideFinishedTask3ClickVase = counter(ID.G303);
  guideFinishedClickTVGoToStreeStall = counter(ID.G304);
  guideStreeStallClickAddStore = counter(ID.G305);
  guideStreeStallClickSellGood = counter(ID.G306);
  guideStreeStallClickCloseView = counter(ID.G307);
  guideShowRubbishViewArrow = counter(ID.G401);
  guideFinishedTask7ShowRubbishBubble = counter(ID.G405);
  guidePlotFixLightClickStoreViewWithBuyLight(): void {
    // A tap counts only if the firewood is held at that moment; otherwise the step stays open.
    if (holdsFirewood()) counter(ID.G205)();
  }

  playGuidePlotFixLightGoToStoreView(): void {
    if (isDue(ID.G203, ID.G202)) show({ id: ID.G203 }, () => this.playGuidePlotFixLightGoToStoreView());
  }
  playGuidePlotFixLightClickStoreView(): void {
    if (isDue(ID.G204, ID.G203)) show({ id: ID.G204 }, () => this.playGuidePlotFixLightClickStoreView());
  }
  playGuidePlotFixLightClickStoreViewWithBuyLight(guideNode: Node): void {
    // The retry keeps the node, since the step has to point at the same one again.
    if (isDue(ID.G205, ID.G204))
      show({ id: ID.G205, guideNode }, () => this.playGuidePlotFixLightClickStoreViewWithBuyLight(guideNode));
  }
  playStoreClickCloseView(): void {
    // Shown only while the store is open, and without a retry.
    if (isDue(ID.G207, ID.G205) && qel.PopupLemb.isViewShowing(ViewInfo.StoreView)) show({ id: ID.G207 });
  }
  playGuidePlotFixLightBackHome(): void {
    // Follows 205 and not 207, so the way home is shown even if the store's closing was never
    // counted.
    if (isDue(ID.G208, ID.G205) && holdsFirewood()) show({ id: ID.G208 }, () => this.playGuidePlotFixLightBackHome());
  }
  playGuideFinishedTask2ClickPhone(): void {
    if (isDue(ID.G301, ID.G208) && !holdsFirewood())
      show({ id: ID.G301 }, () => this.playGuideFinishedTask2ClickPhone());
  }

  playGuideFinishedTask3ClickVase(): void {
    if (!isDue(ID.G303, ID.G302) || !qel.MainTaskMgr.isTaskFinish(TaskId.TaskIdViewPhone)) return;
    // Shown only while the watch is neither sold nor held. Otherwise the tap is counted here,
    // which must happen before the next step is tried, because that one is due only after this
    // one.
    if (!hasSoldWatch() && !holdsWatch()) return show({ id: ID.G303 }, () => this.playGuideFinishedTask3ClickVase());
    logSkip(ID.G303, '');
    this.guideFinishedTask3ClickVase();
    this.playGuideFinishedClickTVGoToStreeStall();
  }
  /** The first tap on the way to the stall is at home, the second in the street. */
  markPlayGuideFinishedClickTVGoToStreeStallWith0(): void {
    if (!qel.GuideCtrl.getGuideMapDataById(ID.G304) && qel.PopupLemb.isViewShowing(ViewInfo.HallHouseView))
      this.playGuideFinishedClickTVGoToStreeStall();
  }
  markPlayGuideFinishedClickTVGoToStreeStallWith1(): void {
    if (qel.GuideCtrl.getGuideMapDataById(ID.G304) && qel.PopupLemb.isViewShowing(ViewInfo.HallOutsideView))
      this.playGuideFinishedClickTVGoToStreeStall();
  }
  playGuideFinishedClickTVGoToStreeStall(): void {
    // A player who no longer holds the watch gets nothing here, sold or not.
    if (!isDue(ID.G304, ID.G303) || !holdsWatch()) return;
    if (!hasSoldWatch()) return show({ id: ID.G304 }, () => this.playGuideFinishedClickTVGoToStreeStall());
    logSkip(ID.G304);
    // Counted twice because the step takes two taps, one at home and one in the street. After a
    // single count it would still be open and the next step not due.
    this.guideFinishedClickTVGoToStreeStall();
    this.guideFinishedClickTVGoToStreeStall();
    this.playGuidStreeStallClickAddStore();
  }
  playGuidStreeStallClickAddStore(): void {
    if (!isDue(ID.G305, ID.G304) || !holdsWatch()) return;
    if (!hasSoldWatch()) return show({ id: ID.G305 }, () => this.playGuidStreeStallClickAddStore());
    logSkip(ID.G305);
    this.guideStreeStallClickAddStore();
    this.playStreeStallClickSellGood();
  }
  playStreeStallClickSellGood(clickWPos?: Point): void {
    if (!isDue(ID.G306, ID.G305)) return;
    if (!hasSoldWatch()) return show({ id: ID.G306, clickWPos }, () => this.playStreeStallClickSellGood(clickWPos));
    logSkip(ID.G306);
    // Sets the count straight to what the step needs, however many taps that is. The chain of
    // skipped steps ends here.
    qel.GuideCtrl.requireMakeGuideFinishById(ID.G306);
  }
  playStreeStallClickCloseView(): void {
    if (isDue(ID.G307, ID.G306) && qel.PopupLemb.isViewShowing(ViewInfo.StreetStallView)) show({ id: ID.G307 });
  }

  playGuideShowRubbishViewArrow(): void {
    // Waits for the sale in 306 only, not for the closing of the stall in 307.
    if (isDue(ID.G401, ID.G306)) show({ id: ID.G401 }, () => this.playGuideShowRubbishViewArrow());
  }
  playGuideFinishedTask7ShowRubbishBubble(): void {
    if (isDue(ID.G405, ID.G404) && qel.MainTaskMgr.isTaskFinish(TaskId.TaskIdChatBusinessman))
      show({ id: ID.G405 }, () => this.playGuideFinishedTask7ShowRubbishBubble());
  }
}
