/*
 * Keeps on record which talk is waiting and which have been held, and puts the waiting one into
 * the queue. A trigger stores the id, starts loading and queues the talk; the queued moment asks
 * hasStory and isStoryAtRightPlace before it opens; StoryTalkFinish then marks the talk as held
 * and clears the wait. Both facts are saved when they change, so a talk left waiting is queued
 * again at the next start.
 */
import type { StoryTalkRow } from '#data';
import { assets } from '#engine';
import { DataLemb, idOf, Log, listOf, maybe, qel, tbl, ViewInfo, WEvent } from '#framework';
import { QueueStoryTalk } from '../queue.ts';

declare global {
  interface GameEvents {
    StoryTalkFinish: [storyId: number];
    /** A moment later, when everybody has heard the first. */
    StoryTalkFinishLazy: [storyId: number];
  }
}

interface Info {
  talkingStoryId: number | null;
  finishIdList: number[];
}

const anywhere = 0;

/** The talks of the story: which one waits to be held, and which were. */
export class StoryTalkMgr extends DataLemb {
  onMade(): void {
    this.init('StoryTalkMgr');
    this.eventOn(WEvent.GameInitReadyFinishLazy, () => {
      const storyId = qel.MainTaskMgr.getCurTaskStoryId();
      // A talk stored as waiting goes first, even if the current task has its own; otherwise the
      // task's talk is taken unless it was held. 0 means there is nothing to queue.
      const waiting = this.#info.talkingStoryId ?? (this.isStoryFinish(storyId) ? 0 : storyId);
      if (waiting) this.requireTriggerStoryTalk(waiting);
    });
    this.eventOn('StoryTalkFinish', storyId => {
      this.#info.finishIdList.push(storyId);
      this.#info.talkingStoryId = null;
      this.saveData();
    });
  }
  get #info(): Info {
    return this.getValue('info', { talkingStoryId: maybe(idOf('StoryTalkSceneTable')), finishIdList: listOf(0) });
  }

  requireTriggerStoryTalk(storyId: number): void {
    // There is room for one waiting talk: another trigger overwrites the id.
    this.#info.talkingStoryId = storyId;
    this.saveData();
    this.#fetchAhead(storyId);
    qel.QueueLemb.addQueue(new QueueStoryTalk(storyId));
  }
  /** Until its turn comes, its screen and its first speaker can be on their way. */
  #fetchAhead(storyId: number): void {
    const { bundleName, path } = ViewInfo.StoryTalkView;
    assets.load(`${bundleName}/${path}`, 'prefab', () => {});
    const speaker = this.getTalkVO(storyId, 1)?.icon;
    if (speaker) assets.load(`AllView/CommonRes/Portraits/${speaker}`, 'skeleton', () => {});
  }
  hasStory(): boolean {
    return this.#info.talkingStoryId !== null;
  }
  isStoryAtRightPlace(): boolean {
    const { talkingStoryId } = this.#info;
    const row = tbl.StoryTalkSceneTable.findById(talkingStoryId ?? 0);
    if (!row) Log.error('StoryTalkMgr VO == null,storyId = ', talkingStoryId);
    // A talk without a row counts as out of place, so it does not open.
    return !!row && (row.place === anywhere || qel.PlayerPlaceMgr.isPlace(row.place));
  }
  isStoryFinish(storyId: number): boolean {
    return this.#info.finishIdList.includes(storyId);
  }
  isCurTaskStoryFinish(): boolean {
    const storyId = qel.MainTaskMgr.getCurTaskStoryId();
    return !storyId || this.isStoryFinish(storyId);
  }

  /** Its lines by their numbers, up to the first gap. */
  getTalkVOListByStoryId(storyId: number): StoryTalkRow[] {
    const lines: StoryTalkRow[] = [];
    // Line numbers start at 1: with 1, 2 and 4 in the table the talk has two lines.
    for (let line = this.getTalkVO(storyId, 1); line; line = this.getTalkVO(storyId, lines.length + 1))
      lines.push(line);
    return lines;
  }
  getTalkVO(storyId: number, sort: number): StoryTalkRow | undefined {
    return tbl.StoryTalkTable.findFirst(row => row.storyId === storyId && row.sort === sort);
  }
}
