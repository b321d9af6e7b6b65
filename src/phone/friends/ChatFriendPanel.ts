/*
 * Builds the list of friends when the page starts: the sorted friends become rows of the scroll
 * view, each with a head, a name, a preview and a red point while its chat is unfinished. A tap on
 * a row marks the chat as read, takes this page away and hands the friend and the chat id to the
 * dialog panel. The rows listen to no event, so they show the state at the moment the page opened.
 */
import type { Node } from '#engine';
import { Label2DUtils, Log, nodeMap, qel, ScrollView2DUtils, tbl } from '#framework';
import { chatOf, lineOf } from '../chats/chatRows.ts';
import { BaseAppPnl } from '../shell/BaseApp.ts';
import { ChatAppPnlMgr } from '../shell/ChatAppPnlMgr.ts';
import { ChatAppPnl } from '../shell/prefabs.ts';
import type { FriendInfo } from './ChatFriendMgr.ts';

/** What the friend has just written, else the last that was said. */
const previewOf = ({ friendId, lastChatId }: FriendInfo): string => {
  const { ChatMgr } = qel;
  // `at` counts as in Array.at: 0 is the chat's first line, -1 its last. A null id or a line that
  // isn't found gives an empty text.
  const wordOf = (chatId: number | null, at: number) =>
    (chatId && lineOf(chatOf(chatId)?.chatIdList.at(at))?.word) || '';
  if (ChatMgr.isChatFinish(lastChatId)) return wordOf(lastChatId, -1);
  if (!ChatMgr.isMeTheFirstChatContent(lastChatId)) return wordOf(lastChatId, 0);
  // An open chat that begins with the player has no first line from the friend, so the end of the
  // last finished chat stands in.
  return wordOf(ChatMgr.getLastFinishChatIdByTargetId(friendId), -1);
};

/** The list of friends, with which the messenger opens. */
export class ChatFriendPanel extends BaseAppPnl {
  declare dd: Nodes<'ChatFriendPanel'>;

  onPnlStart(): void {
    const friends = qel.ChatFriendMgr.sortFriendInfoList(qel.ChatFriendMgr.getFriendInfoList());
    if (!friends.length) Log.warn('ChatFriendPanel friendInfoList == 0');
    this.dd.labNobody.active = !friends.length;
    ScrollView2DUtils.loadContent(this.dd.content, friends, (row, friend) => this.#show(row, friend));
  }

  #show(row: Node, friend: FriendInfo): void {
    const { friendId, lastChatId } = friend;
    const role = tbl.ChatRoleTable.findById(friendId);
    if (!role) return Log.error('ChatFriendPanel friendVO == null,info = ', JSON.stringify(friend));
    const { btn, sprHead, labName, labWord, sprRedPoint } = nodeMap(row);
    qel.IconMgr.loadChatRoleHead(sprHead, friendId);
    Label2DUtils.setString(labName, role.name);
    Label2DUtils.setStringPPP(labWord, previewOf(friend));
    sprRedPoint.active = !qel.ChatMgr.isChatFinish(lastChatId);
    this.onClick(btn, () => {
      qel.ChatMgr.requireMarkChatHadRead(lastChatId);
      ChatAppPnlMgr.getInstance().removePnl(ChatAppPnl.Friend);
      ChatAppPnlMgr.getInstance().showPnl(ChatAppPnl.Dialog, friendId, lastChatId);
    });
  }
}
