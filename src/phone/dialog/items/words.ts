/*
 * Shows a spoken line in a bubble sized from its letter count, with a sound the first time. `say`
 * does the work for both sides, and the callers mark the line as shown afterwards.
 */
import type { ChatContentRow, ChatRow } from '#data';
import { Label2DUtils, qel } from '#framework';
import { MainRoleHeadId } from '../../chats/ChatConst.ts';
import { ChatDialogItemBase } from './ChatDialogItemBase.ts';

export const bubble = { lettersALine: 14, lineHeight: 37, padding: 24 };

class ChatDialogItemWord extends ChatDialogItemBase {
  declare dd: Nodes<'ChatDialogItemWord'>;

  protected say(roleId: number, word: string, contentId = 0): void {
    this.showHead(roleId);
    const { labWord, sprWordBg } = this.dd;
    // With 14 letters a line, 13 letters give one line of 37 and 14 already give two: 74, and 98
    // with the padding.
    labWord.height = bubble.lineHeight * (Math.floor(word.length / bubble.lettersALine) + 1);
    sprWordBg.height = labWord.height + bubble.padding;
    this.setHeight(sprWordBg.height);
    Label2DUtils.setString(labWord, `<color=#000000>${word}</color>`);
    // The callers' mark must come after this check, or a new line would be silent.
    if (!qel.ChatContentShowMgr.hadShowContentId(contentId)) qel.AudioCtrl.playSound('WXMsgSend');
  }
}

export class ChatDialogItemMeWordPbs extends ChatDialogItemWord {
  initialize(word: string, contentId?: number): void {
    this.say(MainRoleHeadId, word, contentId);
    qel.ChatContentShowMgr.markHadShowMeWord(word, contentId);
  }
}

export class ChatDialogItemOtherWordPbs extends ChatDialogItemWord {
  initialize(line: ChatContentRow, chat: ChatRow): void {
    this.say(chat.targetId, line.word, line.id);
    qel.ChatContentShowMgr.markHadShowOtherWord(line.id);
  }
}
