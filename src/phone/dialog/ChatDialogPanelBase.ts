/*
 * Turns a friend's last chats into a list of steps and plays it into a scrolling view. The steps
 * at the head that need no wait are placed in one go; after them each step starts the next through
 * its done callback, and a reply that waits for the player's tap holds the chain until he sends
 * it. The layout orders lines by sort key, so newer ones count up and older ones count down.
 * initialize has to come before onPnlStart, which reads the ids that it sets.
 */
import type { ChatRow } from '#data';
import { type AssetTypes, type Node, settings } from '#engine';
import { LabelUtils, LayoutSortBySlibling, Log, qel, WEvent } from '#framework';
import type { ChatCommand } from '../chats/ChatConst.ts';
import { chatOf } from '../chats/chatRows.ts';
import { BaseAppPnl } from '../shell/BaseApp.ts';
import { ChatAppPnlMgr } from '../shell/ChatAppPnlMgr.ts';
import { PhoneAppMgr } from '../shell/PhoneAppMgr.ts';
import { ChatDialogItemPb, ChatDialogItemPbs, makePrefab, type PrefabRow, placePrefab } from '../shell/prefabs.ts';
import { ChatDialogPanelDataMgr } from './ChatDialogPanelDataMgr.ts';
import { ChatDialogPanelScrollview } from './ChatDialogPanelScrollview.ts';
import { holderOf } from './items/holders.ts';

const chatsShown = 5;
const linesAPull = 10;

/** Plays a friend's chats step by step. It keeps no progress: the lines record themselves as they are shown. */
export class ChatDialogPanelBase extends BaseAppPnl {
  static settings = settings({ PreloadPrefabList: 'prefab' });
  declare dd: Nodes<'ChatDialogPanelBase'>;

  /** They load with the panel, so that a line is there the moment it is due. */
  PreloadPrefabList: AssetTypes['prefab'][] = [];
  protected _friendId = 0;
  protected _lastChatId = 0;
  #chats: ChatRow[] = [];
  #layout!: LayoutSortBySlibling;
  #scroll!: ChatDialogPanelScrollview;
  /** The layout's keys for the next line below all, and above all. */
  #below = 500;
  /**
   * The first line below gets 500 and the next 501; the first above gets 498, because this key is
   * lowered before it is used.
   */
  #above = 499;
  #canFinish = false;
  /**
   * The one reply that is on offer now, or null.
   */
  #reply: Node | null = null;

  initialize(friendId: number, lastChatId: number): this {
    this._friendId = friendId;
    this._lastChatId = lastChatId;
    return this;
  }
  onPnlStart(): void {
    const { btnFinish, content, labTitle, scrollview } = this.dd;
    LabelUtils.setString(labTitle, qel.ChatFriendMgr.getFriendName(this._friendId));
    this.onClick(btnFinish, () => {
      qel.ChatMgr.requireFinishChatNoCondition(this._lastChatId);
      ChatAppPnlMgr.getInstance().backToFriends();
    });
    this.#layout = content.getComponent(LayoutSortBySlibling)!.initialize(content, 1);
    this.#scroll = scrollview.getComponent(ChatDialogPanelScrollview)!;
    // A pull to the top builds no lines: it lets ten more of those already placed be seen.
    this.#scroll.setBounceToTopCallback(() => {
      this.#layout.addVisibleChildrenCount(linesAPull);
      this.#arrange();
    });
    this.eventOn(WEvent.ChatItemSizeChange, this.handlerChatItemSizeChange);
    // With a last chat of 0 no steps are played, and the panel has just the friend's name.
    if (this._lastChatId) this.initScrollviewWithCommandListFast(this.getFriendCommandList());
  }
  /** Who has read to the end finishes the chat, whichever way he leaves. */
  onDestroy(): void {
    if (this.#canFinish) qel.ChatMgr?.requireFinishChatNoCondition(this._lastChatId);
  }

  getFriendCommandList(): ChatCommand[] {
    const list: ChatCommand[] = [];
    this.#chats = ChatDialogPanelDataMgr.getLastChatVOList(this._friendId, this._lastChatId, chatsShown);
    for (const chat of this.#chats) ChatDialogPanelDataMgr.appendCommandListByChatVO(chat, list);
    // Stands at the very end, so the finish button comes only when all steps before it are done,
    // his own replies included.
    ChatDialogPanelDataMgr.appendPlayerFinishWordLastReplayCommandList(this._lastChatId, list);
    return list;
  }

  /** What needs no waiting is history: all there at once, and hidden but for its last line. */
  initScrollviewWithCommandListFast(list: ChatCommand[]): void {
    let index = 0;
    // Stops at the first step with a delay, and at a reply in any case, since that needs a tap.
    // With delays 0, 0, 0.5, 0 the first two are placed here and index 2 is handed on. The
    // callback is empty because nothing waits; the keys are given in the list's order, so it does
    // not matter which line is ready first.
    for (; list[index]?.delay === 0 && list[index].type !== 'PlayerWordReply'; index++)
      this.executeCommand(list[index], this.#below++, () => {}, false);
    this.#arrange();
    this.initScrollviewWithCommandList(list, index);
  }
  /** Each step waits from the end of the one before; the list's first has none to wait for. */
  initScrollviewWithCommandList(list: ChatCommand[], index = 0): void {
    const command = list[index];
    if (!command) return;
    const execute = () =>
      this.executeCommand(command, this.#below++, () => {
        this.handlerChatItemSizeChange();
        this.initScrollviewWithCommandList(list, index + 1);
      });
    // After a fast run of three steps the next one has index 3 and still waits its delay; with
    // nothing before it, it has index 0 and starts at once.
    if (command.delay && index) this.scheduleOnce(execute, command.delay);
    else execute();
  }
  initScrollviewWithCommandListFromHead(list: ChatCommand[]): void {
    // Delays are ignored here. The steps go from last to first because each gets a smaller key
    // than the one before: of three steps the last gets 498, the middle one 497 and the first 496,
    // so they read downwards in order.
    for (const command of list.toReversed()) this.executeCommand(command, --this.#above, () => this.#arrange());
  }
  /** Puts the chat before the oldest one on top. */
  addUpperChat(): void {
    const [oldest] = this.#chats;
    if (!oldest) return Log.error('ChatDialogPanelBase addUpperChat chatVO == null');
    const { targetId, sortId } = oldest;
    if (sortId === 1) return Log.log('ChatDialogPanelBase 这已经是第一个对话了');
    const chat = qel.ChatFriendChatContentMgr.getChatVOByFriendSortId(targetId, sortId - 1);
    if (!chat)
      return Log.error('ChatDialogPanelBase 没有找到可以添加的VO,targetId = ', targetId, ',sortId = ', sortId - 1);
    const list: ChatCommand[] = [];
    // The chat is now the oldest, and the next call goes on from it.
    this.#chats.unshift(chat);
    ChatDialogPanelDataMgr.appendCommandListByChatVO(chat, list);
    this.initScrollviewWithCommandListFromHead(list);
  }

  executeCommand(command: ChatCommand, sortKey: number, done: () => void, countVisible = true): void {
    switch (command.type) {
      case 'CommandListEnd':
      case 'DialogEnd':
      case 'End':
        // Leaves without done, so the chain ends here and later steps of the list are not played.
        return;
      case 'PlayerWordReply':
        return this.#offer(ChatDialogItemPbs.ChatDialogPlayerReplayWordPbs, command.contentStr, () => {
          // Has to come before done: the next step may offer a reply of its own, which a later
          // clearing would destroy.
          this.clearReplayItem();
          done();
          this.emit(WEvent.ChatReplayWord, command);
        });
      case 'ReplayForSelect':
      case 'ReplayForDefriend':
        this.#offer(ChatDialogItemPb.ChatDialogPlayerReplayPb, chatOf(command.chatId));
        // Unlike PlayerWordReply this does not wait for the player; the chain goes on at once.
        return done();
      case 'PlayerFinishWordLastReplay':
        this.showBtnFinish(true);
        // From now on destroying the panel finishes the chat.
        this.#canFinish = true;
        done();
        return this.emit('PhoneChatShowFinishWord');
      default:
        // A new line raises the count of visible lines by one. History passes false and leaves the
        // count as it is.
        if (countVisible) this.#layout.addVisibleChildrenCount(1);
        makePrefab(holderOf(command), this.node, holder => {
          // The line enters the layout before it is initialized, for done arranges the layout and
          // must find it there.
          this.#layout.addChild(holder.node, sortKey);
          holder.initialize(command, done);
        });
    }
  }
  showFinishWordLastReplay({ chatId }: ChatCommand, done: () => void): void {
    qel.ChatMgr.requireFinishChatNoCondition(chatId!);
    this.#offer(ChatDialogItemPbs.ChatDialogPlayerFinishWordPbs, chatOf(chatId));
    done();
  }

  handlerChatItemSizeChange(): void {
    // Arranged first, since the place of the bottom depends on the new sizes.
    this.#arrange();
    this.#scroll.scrollToBottom();
  }
  showBtnFinish(visible: boolean): void {
    this.dd.btnFinish.active = visible;
    this.dd.nodeInput.active = !visible;
  }
  clearReplayItem(): void {
    this.#reply?.destroy();
    this.#reply = null;
  }
  delayClose(seconds: number): void {
    this.scheduleOnce(() => PhoneAppMgr.getInstance().closePhone(), seconds);
  }

  #offer(reply: PrefabRow, ...args: unknown[]): void {
    placePrefab(reply, this.dd.pnlMain, args, node => {
      // The old reply goes only when the new one has been made, so there is no gap between them.
      this.clearReplayItem();
      this.#reply = node;
    });
  }
  #arrange(): void {
    this.#layout.updateLayout();
    this.dd.nodeOlder.active = this.#layout.isVisibleChildrenMoreThanChildren();
  }
}
