/*
 * Turns a chat command into the prefab that shows it. A content holder picks the player's or the
 * friend's side, and that side's holder picks the item by the command's type and the line's
 * fields. Each level copies the height of the one it holds, so a change in an item climbs up to
 * the dialog's list.
 */
import type { ChatContentRow } from '#data';
import { Item2DUtils, Log, qel } from '#framework';
import type { ChatCommand } from '../../chats/ChatConst.ts';
import { chatOf, lineOf } from '../../chats/chatRows.ts';
import { BaseAppPrefab } from '../../shell/BaseApp.ts';
import { ChatDialogItemPb, ChatDialogItemPbs as items, type PrefabRow, placePrefab } from '../../shell/prefabs.ts';

/** A prefab, and what its script is given. */
type Choice = [item: PrefabRow, ...args: unknown[]];

/**
 * A VOContent whose line can't be found counts as the friend's.
 */
export const holderOf = ({ type, contentId }: ChatCommand): PrefabRow => {
  const isFriends = type === 'OtherChatUploadItem' || (type === 'VOContent' && !lineOf(contentId)?.isMe);
  return isFriends ? ChatDialogItemPb.ChatDialogItemOtherPb : ChatDialogItemPb.ChatDialogItemMePb;
};

/** A line's place in the dialog: it picks what shows the line, and is as high as that. */
abstract class ChatDialogItemPeoplePbBase extends BaseAppPrefab {
  protected abstract choose(command: ChatCommand): Choice | null;

  initialize(command: ChatCommand, done = () => {}): void {
    const choice = this.choose(command);
    // With nothing to show, `done` is still called, so a caller that waits for it can go on.
    if (!choice) return done();
    const [item, ...args] = choice;
    placePrefab(item, this.node, args, node => {
      // The listener catches later changes, such as a picture that has loaded; the direct call
      // takes over the height the node already has.
      const follow = () => (this.node.height = node.height);
      node.on('size-changed', follow);
      follow();
      done();
    });
  }
}

export class ChatDialogItemMePb extends ChatDialogItemPeoplePbBase {
  protected choose({ type, chatId, contentId, contentStr }: ChatCommand): Choice {
    if (type === 'PlayerChatUploadItem') return [items.ChatDialogItemMeUploadRewardPbs, chatOf(chatId)];
    // A text in the command itself wins over the line's word.
    return [items.ChatDialogItemMeWordPbs, contentStr ?? lineOf(contentId)?.word ?? '', contentId];
  }
}

/**
 * The order decides: a reward shows only when the command is an upload, and a place wins over a
 * picture. The same line sent as VOContent skips its reward.
 */
const itemOfFriend = ({ reward, placeId, imageName }: ChatContentRow, isGift: boolean): PrefabRow => {
  if (isGift && reward)
    return Item2DUtils.isGoldByExcelItemConfig(reward)
      ? items.ChatDialogItemOtherRewardMoneyPbs
      : items.ChatDialogItemOtherRewardItemPbs;
  if (placeId) return items.ChatDialogItemOtherPlacePbs;
  return imageName ? items.ChatDialogItemOtherImagePbs : items.ChatDialogItemOtherWordPbs;
};

export class ChatDialogItemOtherPb extends ChatDialogItemPeoplePbBase {
  protected choose({ type, contentId }: ChatCommand): Choice | null {
    const line = lineOf(contentId);
    if (line?.isMe) Log.error('ChatDialogPanel 我是不会存在奖励对话的,在设计之外:', contentId);
    if (!line || line.isMe) return null;
    // The chat is found through the line, not through the command's chatId.
    const chat = chatOf(qel.ChatFriendChatContentMgr.getChatIdByContentId(line.id));
    return [itemOfFriend(line, type === 'OtherChatUploadItem'), line, chat];
  }
}

/** Holds a line of either side. */
export class ChatDialogItemContentPb extends ChatDialogItemPeoplePbBase {
  protected choose(command: ChatCommand): Choice {
    // The inner holder is given no `done`, so the outer one doesn't wait for the item; its height
    // follows by size-changed.
    return [holderOf(command), command];
  }
}
