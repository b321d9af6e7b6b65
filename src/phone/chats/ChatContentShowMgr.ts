/*
 * Keeps six saved lists of ids, one for each way in which a piece of a dialog can have been shown.
 * The marking methods all end in #mark, which adds an id and saves at once; the two queries read
 * the same record. A line of the table goes by its content id, a finish word or give-up word by
 * the id of its chat.
 */
import { DataLemb, Log, listOf, qel, tbl } from '#framework';

const saved = {
  contentIdListWithHadShowWordContentId: listOf(0),
  chatIdListWithHadShowFinishWord: listOf(0),
  chatIdListWithHadShowGiveUpWord: listOf(0),
  /** Pictures and place links. */
  contentIdListWithHadShowOtherImage: listOf(0),
  contentIdListWithHadShowOtherRewardItem: listOf(0),
  contentIdListWithHadShowOtherRewardMoney: listOf(0),
};

/** The lines that the player has seen: they come back without pause or sound. */
export class ChatContentShowMgr extends DataLemb {
  onMade(): void {
    this.init('ChatContentShowMgr');
  }
  get #info(): typeof saved {
    return this.getValue('info', saved);
  }

  markHadShowWordContentId(contentId: number): void {
    this.#mark('contentIdListWithHadShowWordContentId', contentId);
  }
  markHadShowOtherWord(contentId: number): void {
    this.markHadShowWordContentId(contentId);
  }
  markHadShowMeWord(word: string, contentId?: number): void {
    // A contentId of 0 counts as none too, and the word is then looked up among the chats.
    if (contentId) return this.markHadShowWordContentId(contentId);
    const chatId = qel.ChatFriendChatContentMgr.getChatIdByWordString(word);
    const chat = tbl.ChatTable.findById(chatId!);
    if (!chat) return Log.error('ChatContentShowMgr VO == null,chatId = ', chatId);
    // Two tests without an else: a chat whose two words are the same gets both marks.
    if (word === chat.finishWord) this.markHadShowFinishWord(chat.id);
    if (word === chat.giveUpWord) this.markHadShowGiveUpWord(chat.id);
  }
  markHadShowFinishWord(chatId: number): void {
    this.#mark('chatIdListWithHadShowFinishWord', chatId);
  }
  markHadShowGiveUpWord(chatId: number): void {
    this.#mark('chatIdListWithHadShowGiveUpWord', chatId);
  }
  markHadShowOtherImage(contentId: number): void {
    this.#mark('contentIdListWithHadShowOtherImage', contentId);
  }
  markHadShowOtherPlace(contentId: number): void {
    this.markHadShowOtherImage(contentId);
  }
  markHadShowOtherRewardItem(contentId: number): void {
    this.#mark('contentIdListWithHadShowOtherRewardItem', contentId);
  }
  markHadShowOtherRewardMoney(contentId: number): void {
    this.#mark('contentIdListWithHadShowOtherRewardMoney', contentId);
  }

  /** As words. */
  hadShowContentId(contentId: number): boolean {
    return this.#info.contentIdListWithHadShowWordContentId.includes(contentId);
  }
  hadShowUploadRewardByContentId(contentId: number): boolean {
    const { contentIdListWithHadShowOtherRewardMoney: money, contentIdListWithHadShowOtherRewardItem: items } =
      this.#info;
    // A line may have brought money or an item; an id in either list is enough.
    return money.includes(contentId) || items.includes(contentId);
  }

  #mark(list: keyof typeof saved, id: number): void {
    // Keeps each id from being added here twice, and spares the save when a line is shown again.
    if (this.#info[list].includes(id)) return;
    this.#info[list].push(id);
    this.saveData();
  }
}
