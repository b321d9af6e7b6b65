import { assets } from '#engine';
import { Loader2DUtils, QueueBase, QueueConst, qel, type UIData, ViewInfo, WEvent } from '#framework';

declare global {
  interface GameEvents {
    /** The hall unfolds what the current task asks for. */
    MainTaskShowMainTaskDesc: [];
    /** A talk waits, but the player is elsewhere. */
    StoryExistStoryButSceneWrong: [];
    /** The talk that waited begins. */
    StoryExistStoryAndRight: [];
  }
}

const isCovered = (): boolean => qel.PopupLemb.isHadLevel2ViewIgnoreSomeView();
/** Who comes back from a level stands at home for a moment, and goes on to where he entered it. */
const isBusy = (): boolean => isCovered() || qel.LevelResultMgr.isAway;

/** It may do its work before its turn; its turn then ends at once. */
abstract class StoryMoment extends QueueBase {
  #isDone = false;

  get isDone(): boolean {
    return this.#isDone;
  }
  finish(): void {
    this.#isDone = true;
    super.finish();
  }
  destroy(): void {
    this.#isDone = true;
    super.destroy();
  }
}

export class QueueMainTaskDesc extends StoryMoment {
  name = 'QueueMainTaskDesc';
  priority = QueueConst.Priority.TaskDesc;

  constructor() {
    super();
    this.eventOn(WEvent.CloseViewLazy, (row: UIData) => {
      if (row === ViewInfo.StoryTalkView && !this.isDone) this.do();
    });
  }
  do(): void {
    if (this.isDone) return this.finish();
    if (isCovered() || !qel.StoryTalkMgr.isCurTaskStoryFinish()) return;
    qel.EventLemb.emit('MainTaskShowMainTaskDesc');
    this.finish();
  }
}

export class QueueStoryTalk extends StoryMoment {
  name = 'QueueStoryTalk';
  priority = QueueConst.Priority.StoryTalk;
  readonly storyId: number;
  #isComing = false;

  constructor(storyId: number) {
    super();
    this.storyId = storyId;
    const { UIDView, FeedBackFlyBtnView } = ViewInfo;
    this.eventOn(WEvent.CloseView, (row: UIData) => {
      if (row !== UIDView && row !== FeedBackFlyBtnView) this.#retry();
    });
    this.eventOn(WEvent.PlayerPlaceChange, () => this.#retry());
  }
  do(): void {
    if (this.isDone || !qel.StoryTalkMgr.hasStory()) return this.finish();
    if (!isBusy() && qel.StoryTalkMgr.isStoryAtRightPlace()) this.#open();
  }
  #retry(): void {
    if (this.isDone || !qel.StoryTalkMgr.hasStory() || isBusy()) return;
    if (!qel.StoryTalkMgr.isStoryAtRightPlace()) return qel.EventLemb.emit('StoryExistStoryButSceneWrong');
    qel.EventLemb.emit('StoryExistStoryAndRight');
    this.#open();
  }
  /** When its screen's files have come he may be elsewhere. */
  #open(): void {
    const { bundleName, path } = ViewInfo.StoryTalkView;
    if (assets.get(`${bundleName}/${path}`, 'prefab')) {
      qel.PopupQueueLemb.showView(ViewInfo.StoryTalkView, this.storyId);
      this.finish();
    } else if (!this.#isComing) {
      this.#isComing = true;
      Loader2DUtils.loadPrefabSuc(bundleName, path, () => this.#retry());
    }
  }
}

export class QueueIncident extends StoryMoment {
  name = 'QueueIncident';
  priority = QueueConst.Priority.Incident;
  readonly id: number;

  constructor(id: number) {
    super();
    this.id = id;
    this.eventOn(WEvent.CloseView, (row: UIData) => {
      if (this.isDone) return;
      if (row === ViewInfo.IncidentView) this.finish();
      else this.do();
    });
  }
  do(): void {
    if (this.isDone) return this.finish();
    if (!isCovered()) qel.PopupLemb.show(ViewInfo.IncidentView, this.id);
  }
}
