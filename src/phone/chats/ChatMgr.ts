/*
 * Holds the saved state of the chats as lists of ids. A chat enters through triggerChat, which
 * puts it in the running list and in the list of all that were triggered; #finish takes it out of
 * the first again, and events tell the rest of the game. The moments of finishing and blocking are
 * not saved but stand in two maps beside the record. #add guards a list against doubles and saves,
 * and its answer tells the callers whether the rest of their work is due.
 */
import { clock } from '#engine';
import { DataLemb, Log, listOf, qel, tbl, ViewInfo, WEvent } from '#framework';
import { ChatAppPnl, PhoneApp } from '../shell/prefabs.ts';
import { CHAT_DEFAULT_HAD_TRIGGLE_CHAT_ID_LIST, GUIDE_FIRST_CHAT_ID } from './ChatConst.ts';
import { ChatPushForGuide2 } from './ChatPushForGuide2.ts';
import { chatOf, itemOf, lineOf, linesOf } from './chatRows.ts';

// any number is an id here: the guide's chats have no rows
const chatLists = {
  /** Triggered and not finished. */
  chatList: listOf(0),
  hadTriggerChatIdList: listOf(0),
  defriendChatIdList: listOf(0),
  finishWithConditionChatIdList: listOf(0),
  finishNoConditionChatIdList: listOf(0),
  finishChatIdListTmp: listOf(0),
  hadReadChatIdList: listOf(0),
};
const saved = {
  ...chatLists,
  hadFetchContentIdList: listOf(0),
  hadReadContentImageIdList: listOf(0),
  hadNewChat: false,
};

/**
 * Times are in milliseconds, the limit in seconds: with a limit of 3, an age of 3000 is not yet
 * longer ago, 3001 is. A chat without a time gives true also when it never ended, so the answer
 * does not prove that it did.
 */
const isLongerAgo = (time: number | undefined, seconds: number): boolean =>
  time === undefined || clock.elapsed() - time > seconds * 1000;

/** How far every chat has got, and what its lines have paid. */
export class ChatMgr extends DataLemb {
  /** By chat, of this run only. */
  #finishTimes = new Map<number, number>();
  #defriendTimes = new Map<number, number>();

  onMade(): void {
    this.#read();
    // the host's service may have brought its own copy of the save
    this.eventOn(WEvent.TorvaSdkInitFinish, () => this.registerTimer(this.#read, this, 0, 1));
  }
  get #info(): typeof saved {
    return this.getValue('ChatMgr_info', saved);
  }
  #read(): void {
    // The times belong to the state that was read before, so they go when the save is read anew.
    this.#finishTimes.clear();
    this.#defriendTimes.clear();
    this.init('ChatMgr').fixData();
  }

  /** The record's shape mends all else. */
  fixData(): void {
    // Where the running list and a finish list name the same chat, the finish holds: [3, 4] with 4
    // finished becomes [3].
    this.#info.chatList = this.#info.chatList.filter(id => !this.isChatFinish(id));
    this.saveData();
  }
  fixDataNotExitChatId(): void {
    // Goes over the lists of chat ids alone; the record's other lists hold ids of lines, which
    // would not be found in ChatTable.
    for (const name of Object.keys(chatLists) as (keyof typeof chatLists)[])
      this.#info[name] = this.#info[name].filter(id => this.isChatExist(id));
  }
  syncServerDataFinish(): void {
    this.fixData();
    this.fixDataNotExitChatId();
  }

  /**
   * Does not ask whether the chat was triggered before: a second call would put the id into both
   * lists again. The caller has to check first, as ChatTriggerMgr does.
   */
  triggerChat(chatId: number): void {
    this.#info.chatList.push(chatId);
    this.#info.hadTriggerChatIdList.push(chatId);
    this.#info.hadNewChat = true;
    this.saveData();
    // Comes after the lists and the flag are set, so that listeners already find the new chat.
    qel.EventLemb.emit(WEvent.ChatTriggerNewChat);
    qel.AudioCtrl.playSound('WXMsg');
  }
  markNewChatHadRead(): void {
    this.#info.hadNewChat = false;
    this.saveData();
    qel.EventLemb.emit(WEvent.ChatNewChatMarkOld);
  }
  requireMarkChatHadRead(chatId: number): void {
    this.#add(this.#info.hadReadChatIdList, chatId);
  }
  requireMarkImageHadSee(contentId: number): void {
    this.#add(this.#info.hadReadContentImageIdList, contentId);
  }
  markChatFinishTime(chatId: number): void {
    // A later call overwrites the time, and the pauses that are counted from the end start anew.
    this.#finishTimes.set(chatId, clock.elapsed());
  }

  requireFinishChatNoCondition(chatId: number): void {
    // A repeated call ends at the log, as when the finish button is pressed and the panel is then
    // destroyed; ChatFinish is not sent again from here.
    if (!this.#finish(this.#info.finishNoConditionChatIdList, chatId)) return Log.log('ChatMgr 对话已经完成', chatId);
    qel.EventLemb.emit(WEvent.ChatFinish, chatId);
  }
  requireFinishChatWithCondition(chatId: number): void {
    const finished = this.#info.finishWithConditionChatIdList;
    const price = chatOf(chatId)?.finishRemoveItem;
    // A chat without a price is left as it is. The test for a finished one has to stand before the
    // removal: #finish would refuse it too, but only after the items had been taken a second time.
    if (!price || finished.includes(chatId)) return;
    const [id, amount] = itemOf(price);
    // Too few items change nothing in the record, so the player can try again once he has enough.
    if (!qel.ItemGameMgr.isItemEngouht(id, amount)) return qel.EventLemb.emit(WEvent.ItemNotEnough, id);
    qel.ItemGameMgr.requireRemoveItem(id, amount);
    this.#finish(finished, chatId);
    qel.EventLemb.emit(WEvent.ChatRemoveItem, id, amount);
    qel.EventLemb.emit(WEvent.ChatFinish, chatId);
  }
  requireFinishChatTmp(chatId: number): void {
    // The temporary finish has a list of its own. isChatFinish counts it, but chatList keeps the
    // chat until fixData filters it out, and ConditionChange goes out in place of ChatFinish,
    // which lets ChatTriggerMgr look for the next chat.
    if (!this.#add(this.#info.finishChatIdListTmp, chatId)) return;
    this.markChatFinishTime(chatId);
    qel.EventLemb.emit(WEvent.ConditionChange);
  }

  /** The friend blocks the player in this chat. */
  requireDefriend(chatId: number): void {
    // The chat stays in chatList, and requireFixRelationship can lift the block again.
    if (!this.#add(this.#info.defriendChatIdList, chatId)) return;
    this.#defriendTimes.set(chatId, clock.elapsed());
    qel.EventLemb.emit(WEvent.ChatDefriend, chatId);
  }
  requireFixRelationship(chatId: number): void {
    if (!this.isChatDefriend(chatId)) return Log.log('ChatMgr 这个对话并没有拉黑');
    this.#defriendTimes.delete(chatId);
    this.#remove(this.#info.defriendChatIdList, chatId);
    qel.EventLemb.emit(WEvent.ChatFixRelationship, chatId);
  }

  requireRewardByChatContentId(contentId: number): void {
    // hadFetchContentIdList holds the lines that were paid. A line without a row or without a
    // reward stops below and is not entered there.
    if (this.isRewardChatContentIdHadFetch(contentId)) return Log.warn('ChatMgr 奖励已经领取 ,contentId =', contentId);
    const line = lineOf(contentId);
    if (!line) return;
    if (!line.reward) return Log.error('ChatMgr config.reward == null,', line);
    qel.ItemGameMgr.requireAddItemAndNotify(...itemOf(line.reward));
    this.#add(this.#info.hadFetchContentIdList, contentId);
    qel.EventLemb.emit(WEvent.ChatContentRewardSuccess, contentId);
  }

  requireShowGuideChatPush2(delay = 5): void {
    ChatPushForGuide2.getInstance().requireShowPush(delay);
  }
  /** Calls back also when a load fails. */
  preloadNewHandChatViewResource(callback: () => void): void {
    // The temporary finish of the guide's first chat doubles as the mark that this was done. It is
    // set before the load begins, so a second call gets its callback at once, even while the first
    // load is still running.
    if (this.isChatTmpFinish(GUIDE_FIRST_CHAT_ID)) return callback();
    this.requireFinishChatTmp(GUIDE_FIRST_CHAT_ID);
    if (!qel.NewHandLemb.isNewHand()) return callback();
    Log.log('ChatMgr 这是新手,需要预加载手机引导');
    const rows = [ViewInfo.PhoneQuickChatView, ChatAppPnl.DialogPush, PhoneApp.ChatApp];
    qel.PrefabLoadAss.preloadBundlerInnerResList(
      rows.map(row => ({ ...row, type: 'prefab' })),
      callback,
    );
  }

  isChatFinish(chatId: number): boolean {
    return this.isChatFinishIgnoreTmp(chatId) || this.isChatTmpFinish(chatId);
  }
  isChatFinishIgnoreTmp(chatId: number): boolean {
    const { finishNoConditionChatIdList, finishWithConditionChatIdList } = this.#info;
    return finishNoConditionChatIdList.includes(chatId) || finishWithConditionChatIdList.includes(chatId);
  }
  isChatTmpFinish(chatId: number): boolean {
    return this.#info.finishChatIdListTmp.includes(chatId);
  }
  hadTriggerChat(chatId: number): boolean {
    return CHAT_DEFAULT_HAD_TRIGGLE_CHAT_ID_LIST.includes(chatId) || this.#info.hadTriggerChatIdList.includes(chatId);
  }
  isChatDefriend(chatId: number): boolean {
    return this.#info.defriendChatIdList.includes(chatId);
  }
  isChatHadRead(chatId: number): boolean {
    return this.#info.hadReadChatIdList.includes(chatId);
  }
  isImageHadSee(contentId: number): boolean {
    return this.#info.hadReadContentImageIdList.includes(contentId);
  }
  isRewardChatContentIdHadFetch(contentId: number): boolean {
    return this.#info.hadFetchContentIdList.includes(contentId);
  }
  /** What happened in an earlier run is longer ago than any time. */
  isChatFinishMoreThanSec(chatId: number, seconds: number): boolean {
    return isLongerAgo(this.#finishTimes.get(chatId), seconds);
  }
  isChatDefriendMoreThanSec(chatId: number, seconds: number): boolean {
    return isLongerAgo(this.#defriendTimes.get(chatId), seconds);
  }

  /** Somebody wrote since the phone was last looked at. */
  hasNewChat(): boolean {
    return this.#info.hadNewChat;
  }
  hasHadTriggerChatButNotFinish(): boolean {
    // chatList can still name a chat with a temporary finish, so its length alone would not tell.
    return this.#info.chatList.some(id => !this.isChatFinish(id));
  }
  existNotFinishChat(): boolean {
    // Goes by the last chat of each friend, not by the running list.
    return qel.ChatFriendMgr.getFriendInfoList().some(({ lastChatId }) => !this.isChatFinish(lastChatId));
  }
  getCurChatIdList(): number[] {
    // A copy, so that the caller can change it without touching the record.
    return [...this.#info.chatList];
  }
  getTriggerChatIdList(): number[] {
    return [...this.#info.hadTriggerChatIdList];
  }
  getFinishChatIdList(): number[] {
    const { finishNoConditionChatIdList, finishWithConditionChatIdList, finishChatIdListTmp } = this.#info;
    // A chat that was finished temporarily and later for good stands in two of the lists and is
    // named twice here.
    return [...finishNoConditionChatIdList, ...finishWithConditionChatIdList, ...finishChatIdListTmp];
  }
  getLastFinishChatIdByTargetId(friendId: number): number | null {
    // Ids are added in the order of finishing, so the last match is the friend's latest. Chats
    // finished with a price, or only temporarily, are not looked at.
    return this.#info.finishNoConditionChatIdList.findLast(id => chatOf(id)?.targetId === friendId) ?? null;
  }

  isChatExist(chatId: number): boolean {
    return !!tbl.ChatTable.findById(chatId);
  }
  isMeTheFirstChatContent(chatId: number): boolean {
    const chat = chatOf(chatId);
    return !!chat && !!lineOf(chat.chatIdList[0])?.isMe;
  }
  getMyWordAmountByDialogId(chatId: number): number {
    return linesOf(chatOf(chatId)?.chatIdList).filter(line => line.isMe).length;
  }
  isNoConditionToFinish(chatId: number): boolean {
    const chat = chatOf(chatId);
    // An unknown chat gives false as well, so false does not prove that there is a price.
    return !!chat && !chat.finishRemoveItem;
  }
  isEnoughtConditionToFinish(chatId: number): boolean {
    const chat = chatOf(chatId);
    return !!chat && (!chat.finishRemoveItem || qel.ItemGameMgr.isItemEngouht(...itemOf(chat.finishRemoveItem)));
  }

  /** Tells whether the id was new to the list. */
  #add(list: number[], id: number): boolean {
    if (list.includes(id)) return false;
    list.push(id);
    this.saveData();
    return true;
  }
  #remove(list: number[], id: number): void {
    // Without the test, indexOf would give -1 for an id that is not there, and splice would cut
    // off the last id instead.
    if (list.includes(id)) list.splice(list.indexOf(id), 1);
    this.saveData();
  }
  #finish(list: number[], chatId: number): boolean {
    // A chat that is already in this list stops here, so its finish time is not set anew.
    if (!this.#add(list, chatId)) return false;
    this.#remove(this.#info.chatList, chatId);
    this.markChatFinishTime(chatId);
    return true;
  }
}
