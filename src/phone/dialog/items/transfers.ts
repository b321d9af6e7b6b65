/*
 * Shows what changes hands in a chat, in gold or as an item. For a friend's gift, `offer` sets up
 * the head, buttons and received mark and returns the item and amount, which the subclasses then
 * write into their labels. Collecting goes through ChatMgr, and its success event brings the
 * display up to date. What the player handed over has no buttons, only a mark that may come a
 * little later.
 */
import type { ChatContentRow, ChatRow, ItemPair } from '#data';
import { animate } from '#engine';
import { Item2DUtils, LabelUtils, Log, qel, WEvent } from '#framework';
import { AdConst, watchVideo } from '#host';
import { CHAT_DELAY_TIME, CHAT_OVER_FINISH_TIME, MainRoleHeadId } from '../../chats/ChatConst.ts';
import { itemOf } from '../../chats/chatRows.ts';
import { ChatDialogItemBase } from './ChatDialogItemBase.ts';

/** What a friend sends: it is collected once, freely or for a video. */
class ChatDialogItemGift extends ChatDialogItemBase {
  declare dd: Nodes<'ChatDialogItemGift'>;

  /**
   * Subclasses must call this first: `showHead` searches the nodes that their own labels need.
   */
  protected offer(line: ChatContentRow, chat: ChatRow): ReturnType<typeof itemOf> {
    this.showHead(chat.targetId);
    const { btnAd, btnNoAd, nodeHadReceive } = this.dd;
    const collect = () => qel.ChatMgr.requireRewardByChatContentId(line.id);
    // Read from ChatMgr every time, so it is right for a gift collected earlier as well. The video
    // button goes once the gift is fetched; btnNoAd stays as it was set.
    const refresh = () => {
      nodeHadReceive.active = qel.ChatMgr.isRewardChatContentIdHadFetch(line.id);
      btnAd.active = !!line.isNeedAd && !nodeHadReceive.active;
    };
    btnNoAd.active = !line.isNeedAd;
    this.onClick(btnNoAd, collect);
    this.onClick(btnAd, () => watchVideo(AdConst.Type.ChatReward, collect));
    // The event may come from another line's reward; `refresh` asks for this line's id, so that
    // does no harm.
    this.eventOn(WEvent.ChatContentRewardSuccess, refresh);
    refresh();
    return itemOf(line.reward as ItemPair);
  }
}

export class ChatDialogItemOtherRewardMoneyPbs extends ChatDialogItemGift {
  declare dd: Nodes<'ChatDialogItemOtherRewardMoneyPbs'>;

  initialize(line: ChatContentRow, chat: ChatRow): void {
    const [, amount] = this.offer(line, chat);
    LabelUtils.setString(this.dd.labAmount, amount.formatString());
    qel.ChatContentShowMgr.markHadShowOtherRewardMoney(line.id);
  }
}

export class ChatDialogItemOtherRewardItemPbs extends ChatDialogItemGift {
  declare dd: Nodes<'ChatDialogItemOtherRewardItemPbs'>;

  initialize(line: ChatContentRow, chat: ChatRow): void {
    const [id, amount] = this.offer(line, chat);
    LabelUtils.setString(this.dd.labDesc, `${Item2DUtils.getName(id)} * ${amount.formatString()}`);
    qel.IconMgr.loadItemIcon(this.dd.sprIcon, id);
    qel.ChatContentShowMgr.markHadShowOtherRewardItem(line.id);
  }
}

/** What the player handed over to finish a chat. */
export class ChatDialogItemMeUploadRewardPbs extends ChatDialogItemBase {
  declare dd: Nodes<'ChatDialogItemMeUploadRewardPbs'>;

  initialize({ id: chatId, finishRemoveItem }: ChatRow): void {
    // Without a price there is nothing to draw, so it stops before the head is loaded.
    if (!finishRemoveItem) return Log.error('ChatDialogItemMeUploadRewardPbs the chat asks for nothing', chatId);
    this.showHead(MainRoleHeadId);
    const { labGDesc, labYAmount, nodeHadReceive, sprGIcon, sprUploadBgG, sprUploadBgY } = this.dd;
    const [id, amount] = itemOf(finishRemoveItem);
    // Gold gets one background and any other item the other, never both.
    sprUploadBgY.active = Item2DUtils.isGoldByExcelItemConfig(finishRemoveItem);
    sprUploadBgG.active = !sprUploadBgY.active;
    LabelUtils.setString(labYAmount, amount.formatString());
    LabelUtils.setString(labGDesc, `${Item2DUtils.getName(id)}*${amount.formatString()}`);
    qel.IconMgr.loadItemIcon(sprGIcon, id);
    // A chat that finished long enough ago has its mark at once.
    nodeHadReceive.active = qel.ChatMgr.isChatFinishMoreThanSec(chatId, CHAT_OVER_FINISH_TIME);
    // For a fresh payment the mark follows after CHAT_DELAY_TIME; where it is already shown, this
    // changes nothing.
    animate(this.node, CHAT_DELAY_TIME, () => (nodeHadReceive.active = true));
  }
}
