/*
 * Shows a friend's link and, on a tap, follows it and closes the phone. The place is looked up
 * once in `initialize`, and the tap works with that row.
 */
import type { ChatContentRow, ChatPlaceRow, ChatRow } from '#data';
import { LabelUtils, Log, qel, tbl, type UIData, ViewInfo } from '#framework';
import type { LevelRow } from '#levels/entry/MiniGameConfig.ts';
import { PhoneAppMgr } from '../../shell/PhoneAppMgr.ts';
import { ChatDialogItemBase } from './ChatDialogItemBase.ts';

/** A link may name a screen or a level that the game doesn't have. */
const requireChatJump = ({ jumpType, jumpParam }: ChatPlaceRow): void => {
  // `jumpParam` is used as a key of ViewInfo, and an unknown key opens nothing.
  const view = jumpType === 1 && (ViewInfo as Record<string, UIData>)[jumpParam];
  if (view) qel.PopupLemb.show(view);
  // Other jump types get an empty object, which has no name, so the level step is skipped.
  const level = jumpType === 3 ? qel.MiniGameConfigMgr.getLevelConfig(jumpParam) : {};
  if (level.name) qel.LevelGameMgr.requireEnterLevelScence(level as LevelRow);
};

/** A friend's link to a place. */
export class ChatDialogItemOtherPlacePbs extends ChatDialogItemBase {
  declare dd: Nodes<'ChatDialogItemOtherPlacePbs'>;

  initialize(line: ChatContentRow, chat: ChatRow): void {
    const place = tbl.ChatPlaceTable.findById(line.placeId!);
    // A line whose place is missing hides itself and goes no further.
    this.node.active = !!place;
    if (!place) return Log.error('ChatDialogItemOtherPlacePbs VO == null');
    this.showHead(chat.targetId);
    LabelUtils.setString(this.dd.labName, place.name);
    this.onClick(this.dd.btnJump, () => {
      requireChatJump(place);
      // The phone closes even when the jump found nothing to open.
      PhoneAppMgr.getInstance().closePhone();
    });
    qel.ChatContentShowMgr.markHadShowOtherPlace(line.id);
  }
}
