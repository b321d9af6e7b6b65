/*
 * Offers the player the ways on from a chat. The holder looks at the chat's state once, places
 * either the select or the fix chooser in its panel, and drops that panel when a chat finishes.
 * The choosers only ask ChatMgr for a change and keep no state of their own, so what a tap may do
 * depends on what ChatMgr says at that moment.
 */
import type { ChatRow } from '#data';
import { Item2DUtils, LabelUtils, qel, WEvent } from '#framework';
import { AdConst, watchVideo } from '#host';
import { itemOf } from '../chats/chatRows.ts';
import { BaseAppPrefab } from '../shell/BaseApp.ts';
import { ChatAppPnlMgr } from '../shell/ChatAppPnlMgr.ts';
import { ChatDialogItemPbs, placePrefab } from '../shell/prefabs.ts';

/**
 * The manager is looked up at the tap, not while this module loads.
 */
const backToFriends = () => ChatAppPnlMgr.getInstance().backToFriends();

/** Holds the chooser that fits the chat's state. */
export class ChatDialogPlayerReplayPb extends BaseAppPrefab {
  declare dd: Nodes<'ChatDialogPlayerReplayPb'>;

  initialize(chat: ChatRow): void {
    this.autoSearchNode();
    const { id } = chat;
    // A finished chat leaves the holder empty, and without a listener.
    if (qel.ChatMgr.isChatFinish(id)) return;
    const chooser = qel.ChatMgr.isChatDefriend(id)
      ? ChatDialogItemPbs.ChatDialogPlayerReplayFixRelationshipPbs
      : ChatDialogItemPbs.ChatDialogPlayerReplaySelectPbs;
    placePrefab(chooser, this.dd.pnlMain, [chat]);
    // The event's chat is not compared, so any chat's finish removes the chooser.
    this.eventOn(WEvent.ChatFinish, () => this.dd.pnlMain.destroy());
  }
}

/** Finish by a word, a payment or an item; or give the friend up. */
export class ChatDialogPlayerReplaySelectPbs extends BaseAppPrefab {
  declare dd: Nodes<'ChatDialogPlayerReplaySelectPbs'>;

  initialize(chat: ChatRow): void {
    this.autoSearchNode();
    const { dd } = this;
    const { ChatMgr } = qel;
    const { id, finishWord = '', giveUpWord = '', finishRemoveItem: price } = chat;
    // Exactly one skin is active: the word without a price, the money for a price in gold, the
    // item for any other price.
    dd.skinWord.active = !price;
    dd.skinMoney.active = !!price && Item2DUtils.isGoldByExcelItemConfig(price);
    dd.skinItem.active = !!price && !dd.skinMoney.active;
    LabelUtils.setString(dd.labWord, finishWord);
    LabelUtils.setString(dd.labCancel, giveUpWord);
    if (price) {
      const [item, amount] = itemOf(price);
      LabelUtils.setString(dd.labGoldAmount, amount.formatString());
      LabelUtils.setString(dd.labItemName, ` ${Item2DUtils.getName(item)}`);
      LabelUtils.setString(dd.labItemAmount, `*${amount.formatString()}`);
    }
    // a payment that fell short is no choice yet
    const once = (choose: () => void) => () => ChatMgr.isChatFinish(id) || ChatMgr.isChatDefriend(id) || choose();
    // `once` asks ChatMgr at each tap. With 100 in hand and a price of 101 the chat stays
    // unfinished, so the same button works again later; after a finish or a give-up neither choice
    // does anything.
    const finish = () =>
      price ? ChatMgr.requireFinishChatWithCondition(id) : ChatMgr.requireFinishChatNoCondition(id);
    const giveUp = () => ChatMgr.requireDefriend(id);
    this.onClick(dd.btnSure, once(finish));
    this.onClick(dd.btnCancel, once(giveUp));
    this.onClick(dd.btnFriend2, backToFriends);
  }
}

/** A video makes up with a friend who has blocked the player. */
export class ChatDialogPlayerReplayFixRelationshipPbs extends BaseAppPrefab {
  declare dd: Nodes<'ChatDialogPlayerReplayFixRelationshipPbs'>;

  initialize(chat: ChatRow): void {
    this.autoSearchNode();
    // The relationship is mended only in the video's callback, so a tap alone changes nothing.
    this.onClick(this.dd.btnSure, () =>
      watchVideo(AdConst.Type.ChatFixRelationship, () => qel.ChatMgr.requireFixRelationship(chat.id)),
    );
    this.onClick(this.dd.btnFriend2, backToFriends);
  }
}

/**
 * Its button finishes the chat first and then leaves for the friends.
 */
export class ChatDialogPlayerFinishWordPbs extends BaseAppPrefab {
  declare dd: Nodes<'ChatDialogPlayerFinishWordPbs'>;

  initialize(chat: ChatRow): void {
    this.autoSearchNode();
    this.onClick(this.dd.btnFinish, () => {
      qel.ChatMgr.requireFinishChatNoCondition(chat.id);
      backToFriends();
    });
    this.emit('PhoneChatShowFinishWord');
  }
}
