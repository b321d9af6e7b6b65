import { clock } from '#engine';
import { EventSingleton, MiniTaskType, qel, tbl, WEvent } from '#framework';

/** Lets a friend write when his last chat is finished and the conditions of his next hold. */
export class ChatTriggerMgr extends EventSingleton {
  #triggered: number[] = [];
  #callOff?: () => void;

  onMade(): void {
    this.eventOn(WEvent.ConditionChange, this.checkChatTrigger);
    this.eventOn(WEvent.GameInitReadyFinishLazy, () => {
      this.#callOff = clock.after(500, () => {
        this.checkChatTrigger();
        this.#catchUpWithTask();
      });
    });
  }
  destroy(): void {
    super.destroy();
    this.#callOff?.();
  }

  checkChatTrigger(): void {
    if (!qel.GameInitEventMgr.isGameReady()) return;
    for (const { id, targetId, sortId, triggerConditionList } of tbl.ChatTable.VOList) {
      if (this.#hasBegun(id)) continue;
      const before = qel.ChatFriendChatContentMgr.getChatVOByFriendSortId(targetId, sortId - 1);
      if (before && !qel.ChatMgr.isChatFinish(before.id)) continue;
      if (!qel.ConditionMgr.isConditionEnoughtWithConditionList(triggerConditionList)) continue;
      this.#triggered.push(id);
      qel.ChatMgr.triggerChat(id);
    }
  }
  /** In this run, and by its conditions. */
  isNewTriggerChatId(chatId: number): boolean {
    return this.#triggered.includes(chatId);
  }

  #hasBegun(chatId: number): boolean {
    return qel.ChatMgr.hadTriggerChat(chatId) || qel.ChatMgr.isChatFinish(chatId);
  }
  /** Some chats start only as their task begins: a save that missed that moment would never get on. */
  #catchUpWithTask(): void {
    // else the end of the talk starts it
    if (!qel.StoryTalkMgr.isCurTaskStoryFinish()) return;
    for (const id of tbl.MainTaskTable.findById(qel.MainTaskMgr.getCurrMainTaskId() ?? 0)?.miniTaskIdList ?? []) {
      const task = qel.MainTaskMgr.getMiniTaskById(id);
      if (task?.VO.type === MiniTaskType.FinishChat && !this.#hasBegun(task.numbers[0])) task.handlerTriggerTaskBegin();
    }
  }
}
