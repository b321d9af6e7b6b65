/*
 * Keeps two saved lists of ids, one in each class, which are asked only whether they hold an id.
 */
import { DataLemb, listOf } from '#framework';

/** Lines that were marked as read. */
export class ChatHedReadContentMgr extends DataLemb {
  onMade(): void {
    this.init('ChatHedReadContentMgr');
  }
  get #read(): number[] {
    return this.getValue('info', { hadReadContentIdList: listOf(0) }).hadReadContentIdList;
  }
  markContentIdHadRead(contentId: number): void {
    // Pushes without a look at the list: an id that is marked twice stands there twice, which
    // changes nothing for includes.
    this.#read.push(contentId);
    this.saveData();
  }
  isContentIdHadRead(contentId: number): boolean {
    return this.#read.includes(contentId);
  }
}

/** Dialogs whose animation has played. */
export class ChatAnimationMgr extends DataLemb {
  onMade(): void {
    this.init('ChatAnimationMgr');
  }
  get #played(): number[] {
    return this.getValue('ChatAnimationMgr_info', { hadPlayAnimationIdList: listOf(0) }).hadPlayAnimationIdList;
  }
  markDialogHadPlayAnimation(id: number): void {
    // The push goes straight into the record's own list, so saveData has to follow.
    this.#played.push(id);
    this.saveData();
  }
  isDialogHadPlayAnimation(id: number): boolean {
    return this.#played.includes(id);
  }
}
