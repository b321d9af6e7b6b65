import { type EventSingleton, GuideConst, MainTaskConst, qel, type UIData, ViewInfo, WEvent } from '#framework';
import { holdsFirewood, holdsWatch } from './holds.ts';

const { ID } = GuideConst;
const { TaskId } = MainTaskConst;

const isShowing = (row: UIData): boolean => !!qel.PopupLemb.isViewShowing(row);
const report = (id: number): void => qel.GuideCtrl.requireReportGuide(id);
/** The step that something came between shows again, if it is still due. */
const retry = (): void => qel.GuideCtrl.getCurrGuideData().guideCb?.();

/** Tells the guide what happens in the game. */
export class GuideEventMgr {
  /** The subscriptions are the owner's. */
  listen(owner: EventSingleton): void {
    owner.eventOn('StoryTalkFinishLazy', this.#talkEnded, this);
    owner.eventOn(WEvent.ShowViewBegin, this.#viewComes, this);
    owner.eventOn(WEvent.ShowViewFinish, this.#viewStands, this);
    owner.eventOn(WEvent.HideViewBegin, this.#viewGoes, this);
    owner.eventOn(WEvent.CloseView, this.#viewClosed, this);
    owner.eventOn(WEvent.MainTaskTaskFinish, this.#taskFinished, this);
    owner.eventOn(WEvent.BagItemBNChange, this.#bagChanged, this);
  }

  #talkEnded(storyId: number): void {
    const steps = qel.GuideConditionMgr;
    if (storyId === TaskId.TaskFirsId) report(ID.G104);
    if (storyId === TaskId.TaskIdChangeLight)
      steps.guideHallViewFinihsedPlotFixLight(() => steps.playGuidePlotFixLightGoToStoreView());
  }

  /** A new place has steps of its own; only the phone and the task button are the same everywhere. */
  #viewComes(row: UIData): void {
    const { id } = qel.GuideCtrl.getCurrGuideData();
    const isPlace = row === ViewInfo.HallHouseView || row === ViewInfo.HallOutsideView;
    if (isPlace && id !== ID.G301 && id !== ID.G405 && isShowing(ViewInfo.GuideView))
      qel.PopupLemb.closeView(ViewInfo.GuideView);
  }

  #viewStands(row: UIData): void {
    const steps = qel.GuideConditionMgr;
    switch (row) {
      case ViewInfo.HallTopUIView:
        return steps.guideHallViewShowPlotLineView(
          () => qel.PopupLemb.showView(ViewInfo.StoryLineView),
          () => this.#resume(),
        );
      case ViewInfo.HallOutsideView:
        report(ID.G206);
        steps.playGuidePlotFixLightClickStoreView();
        steps.playGuidePlotFixLightBackHome();
        return steps.markPlayGuideFinishedClickTVGoToStreeStallWith1();
      case ViewInfo.HallHouseView:
        if (holdsFirewood()) {
          // a new start brings the player home without a tap
          steps.guidePlotFixLightBackHome();
          report(ID.G209);
        }
        return retry();
      case ViewInfo.StoreView:
        return report(ID.G210);
      case ViewInfo.StreetStallView:
        return steps.playGuidStreeStallClickAddStore();
      case ViewInfo.RubbishView:
        report(ID.G402);
        return steps.playGuideShowRubbishViewArrow();
    }
  }
  /** In the hall again, after a new start or a level. */
  #resume(): void {
    const steps = qel.GuideConditionMgr;
    steps.guideHallViewShowPlotTalk1();
    // whatever was counted: who has lost the record of his tasks must get one too
    qel.MainTaskMgr.requireTriggerFirstTask();
    steps.playGuidePlotFixLightGoToStoreView();
    steps.playGuideFinishedTask2ClickPhone();
    steps.playGuideFinishedTask3ClickVase();
    steps.markPlayGuideFinishedClickTVGoToStreeStallWith0();
    steps.playGuideFinishedTask7ShowRubbishBubble();
  }

  /** The store fills its shelf anew, and so points the guide to the firewood again. */
  #viewGoes(row: UIData): void {
    if (row === ViewInfo.StoreBuyGoodView && !qel.GuideCtrl.isFinisedGuide(ID.G205))
      qel.EventLemb.emit('StoreUpdateItemInfo');
  }

  #viewClosed(row: UIData): void {
    const steps = qel.GuideConditionMgr;
    const stallPopups: UIData[] = [ViewInfo.StreetStallStoreView, ViewInfo.StreetStallEventView];
    if (row === ViewInfo.UIDView || row === ViewInfo.GuideView) return;
    if (row === ViewInfo.StoreView) steps.playGuidePlotFixLightBackHome();
    else if (row === ViewInfo.StoreBuyGoodView) steps.playStoreClickCloseView();
    else if (row === ViewInfo.PhoneView) steps.playGuideFinishedTask3ClickVase();
    else if (stallPopups.includes(row) && !stallPopups.some(isShowing)) steps.playStreeStallClickCloseView();
    if (row !== ViewInfo.StoreBuyGoodView || qel.GuideCtrl.getCurrGuideData().id !== ID.G405) retry();
  }

  #taskFinished(taskId: number): void {
    const steps = qel.GuideConditionMgr;
    if (taskId === TaskId.TaskIdChangeLight) steps.playGuideFinishedTask2ClickPhone();
    else if (taskId === TaskId.TaskIdChatBusinessman) steps.playGuideFinishedTask7ShowRubbishBubble();
    else if (taskId === TaskId.TaskIdFindRubbish) {
      // the arrow has no button
      qel.EventLemb.emit('GuideClickGuideBtnWithID', ID.G401);
      report(ID.G404);
    }
  }

  #bagChanged(): void {
    const steps = qel.GuideConditionMgr;
    if (!holdsWatch()) return steps.guidePlotFixLightClickStoreViewWithBuyLight();
    steps.markPlayGuideFinishedClickTVGoToStreeStallWith0();
    steps.markPlayGuideFinishedClickTVGoToStreeStallWith1();
  }
}
